/*
 * Connects home to manual watering, program details and the details of a running program. Where
 * the header depends on the program, title and screen receive the same params.
 */
import {
  ActiveProgramDetailsScreen,
  ActiveProgramSign,
  ActiveProgramTitle,
} from '@/views/home/watering/active-program-details';
import { ProgramDetailsScreen, ProgramDetailsTitle } from '@/views/home/programs/program-details';
import { ManualWateringScreen } from '@/views/home/manual/manual-watering-screen';
import { ProgramSlotsButton } from '@/views/home/manual/program-slots-modal';
import type { SomeRoutes } from '../route';

/** The screens that home opens. */
export const homeRoutes = {
  'home.manual-watering-multiple-stations': {
    title: 'home.choose-what-to-water',
    // Rendered without params, so the button cannot see what the screen was opened with.
    headerRight: () => <ProgramSlotsButton />,
    screen: params => <ManualWateringScreen {...params} />,
  },
  'home.program-details': {
    headerTitle: params => <ProgramDetailsTitle {...params} />,
    screen: params => <ProgramDetailsScreen {...params} />,
  },
  'home.active-program-details': {
    headerTitle: params => <ActiveProgramTitle {...params} />,
    headerRight: params => <ActiveProgramSign {...params} />,
    // Hands over the device_id of this route, so the value follows the device whose program is
    // shown.
    stops: ({ device_id }) => device_id,
    screen: params => <ActiveProgramDetailsScreen {...params} />,
  },
} satisfies SomeRoutes;
