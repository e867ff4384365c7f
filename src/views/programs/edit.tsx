/*
 * Shows the editor for one program, with the title and buttons that go with it. On focus the
 * screen turns the shared form to the program in its params and fetches the device's programs; the
 * body appears once the form reports that program as opened. Screen and buttons share no props or
 * callbacks: both read the form and the records from the store, and the delete button merely shows
 * the dialog that the screen mounts. Leaving passes through askBeforeLeaving, and unmounting
 * closes the form.
 */
import {
  ActivityIndicator,
  HeaderTitle,
  Icon,
  NavRightButton,
  Pressable,
  Screen,
  Settable,
  Text,
  View,
} from '@/components/core';
import {
  DeleteProgramModal,
  DiscardChangesModal,
  IncompleteProgramModal,
  showDeleteProgramModal,
} from './dialogs';
import { closeProgram, openProgram } from '@/data/program/form';
import { deleteOpenProgram, saveProgram } from './saving';
import { getProgramName, nameOfProgram } from '@/data/program';
import { useEffect, useId } from 'react';
import { useRead, useTracked } from '@/db/core';
import { AdvancedProgram } from './components/advanced-program';
import { BasicAdvancedHeader } from './components/basic-advanced-header';
import { BasicProgram } from '@/views/basic-programs/basic-program';
import { ProgramCircle } from '@/components/svg';
import type { ProgramParams } from '@/schema/forms/programs';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { askBeforeLeaving } from './leaving';
import { fetch } from '@/data/fetch';
import { mayOnlyLook } from '@/data/device/access';
import { useLargestInBar } from '@/components/header';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/** The program that the screen is about, once the form has turned to it. */
function useOpenProgram(params: ProgramParams) {
  // The form is shared, so it may still hold another program when this screen first renders. Until
  // the names match, the result is undefined and the editor stays blank instead of showing the
  // wrong program.
  const name = useRead('forms.sprinkler-timer-program.state.opened-as');
  const program = useRead('forms.sprinkler-timer-program.data');
  return name === nameOfProgram(params) ? program : undefined;
}

/** What people can delete: the program as the cloud has it, or a new one that they have saved and that still waits. */
function useDeletable({ id = '' }: Pick<ProgramParams, 'id'>): SprinklerTimerProgram | undefined {
  // A new program has no id; the default keeps the path complete, so that the hook can run on
  // every render.
  const stored = useRead(['records', 'sprinkler_timer_programs', id]);
  const { data, state } = useRead('forms.sprinkler-timer-program') ?? {};
  // While a save is under way a new program doesn't count as waiting, so it can't be deleted until
  // that save has ended.
  const isWaiting = data?.['saved-at'] !== undefined && state?.saving === undefined;
  return stored ?? (isWaiting ? data : undefined);
}

/** Where people make and change a program, all on one page. */
export function EditProgramScreen(params: ProgramParams) {
  const { device_id } = params;
  const device = useRead(['records', 'devices', device_id]);
  const deletable = useDeletable(params);
  const program = useOpenProgram(params);
  // Names this mounted screen to both openProgram and closeProgram. The id stays the same between
  // renders, so the cleanup below runs when the screen unmounts, not on each render.
  const owner = useId();
  useEffect(() => () => closeProgram(owner), [owner]);

  // The form opens from what the phone already has; the fetch isn't awaited, and its signal comes
  // from the screen's focus.
  const arrive = (signal: AbortSignal) => {
    openProgram(params, owner);
    void fetch('sprinkler_timer_programs', device_id, { signal });
  };
  return (
    <Screen focus={signal => arrive(signal)} beforeRemove={askBeforeLeaving}>
      {device && program && (
        <Settable device={device}>
          <BasicAdvancedHeader device={device} program={program} />
          {/* A basic program waters the outlet of its place, so one that waits shows all that it has. */}
          {program.is_basic_program === true && (program.program ?? '') !== '' ? (
            <BasicProgram device={device} program={program} />
          ) : (
            <AdvancedProgram device={device} program={program} />
          )}
        </Settable>
      )}
      {deletable && (
        <DeleteProgramModal
          name={getProgramName(deletable)}
          onDelete={() => void deleteOpenProgram(deletable)}
        />
      )}
      <DiscardChangesModal />
      <IncompleteProgramModal />
    </Screen>
  );
}

export function EditProgramTitle({ id, 'program-letter': slot }: ProgramParams) {
  const t = useT();
  const { width = 390, fontScale = 1 } = useRead('system.dimensions') ?? {};
  const scale = Math.min(fontScale, useLargestInBar());
  // What the signs and "Save" leave: the word stands beside the letter, small above it, or the letter says it alone.
  const room = width - (width < 330 ? 156 : 190) - t('save').length * 9 * scale;
  const letters = t('program').length * scale;
  // Take a seven-letter word on a width of 320. At a scale of 1.5 the room is 110: 10.5 * 11 + 36
  // = 151.5 doesn't fit, but 10.5 * 8 = 84 does, so the small word stands above the letter. At a
  // scale of 2 the room is 92 and 14 * 8 = 112 is too much, so the letter stands alone. The
  // accessibility label names the program in both cases.
  if (slot !== undefined && letters * 11 + 36 > room) {
    return (
      <View
        accessible
        accessibilityRole="header"
        accessibilityLabel={t('program-name', slot.toUpperCase())}
        style={{ alignItems: 'flex-start', gap: 2 }}
      >
        {letters * 8 <= room && (
          <Text maxFontSizeMultiplier={scale} style={['fs-13', 'semibold', 'text-white']}>
            {t('program')}
          </Text>
        )}
        <ProgramCircle program={slot} size={letters * 8 <= room ? 20 : 26} />
      </View>
    );
  }
  return (
    <View style={['row', 'align-center', { gap: 10 }]}>
      <HeaderTitle>{t(id === undefined ? 'new-program' : 'program')}</HeaderTitle>
      {slot !== undefined && <ProgramCircle program={slot} size={26} />}
    </View>
  );
}

/** Deletes the program, or saves it. */
export function EditProgramButtons({ id, device_id }: ProgramParams) {
  const t = useT();
  const { colors } = useTheme();
  // The same test decides whether the screen mounts the delete dialog, so the button doesn't
  // appear without a dialog to open.
  const isThere = useDeletable({ id }) !== undefined;
  const isSaving = useRead('forms.sprinkler-timer-program.state.saving') !== undefined;
  // This hook runs on every render, and no hook may follow it, because the return would skip it.
  if (useTracked(() => mayOnlyLook(device_id))) return null;
  return (
    <>
      {isThere && (
        <Pressable fades logId="delete-program" disabled={isSaving} onPress={showDeleteProgramModal}>
          <Icon name="delete" style="color-white" accessibilityLabel={t('delete')} />
        </Pressable>
      )}
      {isSaving ? (
        <View style={['target', 'center-center']}>
          <ActivityIndicator size="small" color={colors.sun} accessibilityLabel={t('saving')} />
        </View>
      ) : (
        <NavRightButton logId="save-program" onPress={() => void saveProgram()}>
          {t('save')}
        </NavRightButton>
      )}
    </>
  );
}
