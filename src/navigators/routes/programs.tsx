/*
 * Describes the program editor, its helper screens and the questions for a basic program. Every
 * screen takes the route params as props, so a program in the making can travel from question to
 * question that way. The basic program questions have fixed titles; only the editor builds its
 * header and its id from the params.
 */
import {
  BasicProgramFrequencyScreen,
  BasicProgramHowLongScreen,
  BasicProgramNameScreen,
  BasicProgramStartTimeScreen,
} from '@/views/basic-programs/questions';
import { EditProgramButtons, EditProgramScreen, EditProgramTitle } from '@/views/programs/edit';
import { AddZonesScreen } from '@/views/programs/add-zones';
import { ProgramTypeScreen } from '@/views/basic-programs/basic-program-type';
import { SavedProgramsScreen } from '@/views/programs/saved-programs';
import { SmartWateringScreen } from '@/views/programs/smart-watering';
import type { SomeRoutes } from '../route';
import { nameOfProgram } from '@/data/program';

/** The Programs tab and what it opens. */
export const programsRoutes = {
  'programs.edit': {
    // The id comes from the program that the params name, so opening the same program twice gives
    // the same id, and another program gives another.
    getId: params => nameOfProgram(params),
    headerTitle: params => <EditProgramTitle {...params} />,
    // Title, buttons and screen are three separate components fed with the same params, so they
    // agree on which program is being edited.
    headerRight: params => <EditProgramButtons {...params} />,
    screen: params => <EditProgramScreen {...params} />,
  },
  'programs.edit.add-zones': {
    title: 'programs.programming',
    // Has no getId of its own, unlike the editor it belongs to.
    screen: params => <AddZonesScreen {...params} />,
  },
  'programs.smart-watering': {
    title: 'smart-watering',
    screen: params => <SmartWateringScreen {...params} />,
  },
  'programs.saved-programs': {
    title: 'saved-programs',
    screen: params => <SavedProgramsScreen {...params} />,
  },
  'basic-programs.basic-program-type': {
    title: 'new-program',
    screen: params => <ProgramTypeScreen {...params} />,
  },
  'basic-programs.basic-program-name': {
    title: 'program-edit.program-name',
    screen: params => <BasicProgramNameScreen {...params} />,
  },
  'basic-programs.basic-program-start-time': {
    title: 'program-edit.program-start-time',
    screen: params => <BasicProgramStartTimeScreen {...params} />,
  },
  'basic-programs.basic-program-frequency': {
    title: 'basic-programs.program-frequency',
    screen: params => <BasicProgramFrequencyScreen {...params} />,
  },
  'basic-programs.basic-program-how-long': {
    title: 'program-edit.how-long',
    screen: params => <BasicProgramHowLongScreen {...params} />,
  },
} satisfies SomeRoutes;
