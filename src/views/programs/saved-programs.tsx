/*
 * Lists the programs of one device and lets people open, add or delete them. Drafts without a
 * stored program come first, then the stored programs by name; both use the same row, which opens
 * the editor with the program's params. Deleting goes through a single dialog for the whole list:
 * a row's remove action remembers its program in state and shows the dialog, and confirming
 * deletes the one remembered. Who may only look gets neither remove actions nor the add button.
 */
import { AddFab, EmptyList, NotLoaded, Page, Row, Screen, Section, Text } from '@/components/core';
import { DeleteProgramModal, showDeleteProgramModal } from './dialogs';
import { draftIn, getProgramName, loneDrafts, nameOfProgram, ownPrograms, paramsOf } from '@/data/program';
import { ProgramMark } from './components/program-mark';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { UnsavedPill } from './components/unsaved-pill';
import { areProgramsKnown } from '@/data/fetch';
import { deleteProgram } from './saving';
import { mayOnlyLook } from '@/data/device/access';
import { navigate } from '@/lib/navigation';
import { numListToStringRange } from '@/util/strings';
import { useDeviceId } from './use-device-id';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ProgramRowProps {
  readonly program: SprinklerTimerProgram;
  /** None for who may only look. */
  readonly onDelete?: (() => void) | undefined;
}

function ProgramRow({ program, onDelete }: ProgramRowProps) {
  const t = useT();
  const { id, device_id = '', program: slot, run_times = [] } = program;
  // A program without an id exists only as a draft, so it is unsaved by definition; a stored one
  // is unsaved when a draft of it exists.
  const isUnsaved = useTracked(() => id === undefined || draftIn(device_id, program) !== undefined);
  const stations = run_times.map(({ station }) => station);
  // Zero stations would pick the plural here, which is why the next step handles an empty list by
  // itself.
  const label = stations.length === 1 ? 'programs.zone' : 'programs.zones';
  const zones =
    stations.length === 0 ? t('programs.no-zones') : `${t(label)} ${numListToStringRange(stations)}`;
  // A program without a slot still names its zones, but wrapped in the text that says it isn't
  // watering.
  return (
    <Row
      logId="saved-program"
      left={<ProgramMark program={program} />}
      title={getProgramName(program)}
      text={
        <>
          <Text style="text-muted">{(slot ?? '') === '' ? t('programs.not-watering', zones) : zones}</Text>
          {isUnsaved && <UnsavedPill />}
        </>
      }
      onPress={() => navigate('programs.edit', paramsOf(program))}
      onRemove={onDelete}
    />
  );
}

interface SavedProgramsScreenProps {
  readonly device_id?: string;
}

/** All programs of a device, also those that wait outside of its slots. */
export function SavedProgramsScreen({ device_id }: SavedProgramsScreenProps) {
  const t = useT();
  // Keeps its program after the dialog has closed. It is undefined until the first question, hence
  // the blank name and the check before deleting.
  const [asked, setAsked] = useState<SprinklerTimerProgram>();
  const deviceId = useDeviceId(device_id);
  const isFixed = useTracked(() => mayOnlyLook(deviceId));
  const areKnown = useTracked(() => areProgramsKnown(deviceId));
  // toSorted makes a new array, so the tracked list keeps its own order. Sorting goes by the names
  // that the rows show.
  const programs = useTracked(() => ownPrograms(deviceId)).toSorted((one, other) =>
    getProgramName(one).localeCompare(getProgramName(other)),
  );
  // These may lack an id, so their rows take their key from the params instead.
  const drafts = useTracked(() => loneDrafts(deviceId));
  // Remembers the program along with showing the dialog, so that the question names the row that
  // was touched.
  const ask = (program: SprinklerTimerProgram) => {
    setAsked(program);
    showDeleteProgramModal();
  };
  return (
    <Screen>
      <Page contentStyle={{ paddingBottom: 100 }}>
        {!areKnown ? (
          <Section>
            <NotLoaded type="sprinkler_timer_programs" params={deviceId} />
          </Section>
        ) : programs.length === 0 && drafts.length === 0 ? (
          <EmptyList picture="programs" title={t('programs.none-yet')} />
        ) : (
          <Section>
            {drafts.map(draft => (
              <ProgramRow
                key={nameOfProgram(paramsOf(draft))}
                program={draft}
                onDelete={isFixed ? undefined : () => ask(draft)}
              />
            ))}
            {programs.map(program => (
              <ProgramRow
                key={program.id}
                program={program}
                onDelete={isFixed ? undefined : () => ask(program)}
              />
            ))}
          </Section>
        )}
      </Page>
      {!isFixed && (
        <AddFab
          accessibilityLabel={t('new-program')}
          onPress={() => navigate('programs.edit', { device_id: deviceId })}
        />
      )}
      <DeleteProgramModal
        name={asked === undefined ? '' : getProgramName(asked)}
        onDelete={() => asked && void deleteProgram(asked)}
      />
    </Screen>
  );
}
