import { AddFab, EmptyList, Page, Row, Screen, Section } from '@/components/core';
import { DeleteProgramModal, showDeleteProgramModal } from './dialogs';
import { getProgramName, ownPrograms } from '@/data/program';
import { Picture } from '@/components/art/picture';
import { ProgramMark } from './components/program-mark';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { deleteProgram } from './saving';
import { navigate } from '@/navigators/core';
import { numListToStringRange } from '@/util/strings';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ProgramRowProps {
  readonly program: SprinklerTimerProgram;
  readonly onDelete: () => void;
}

function ProgramRow({ program, onDelete }: ProgramRowProps) {
  const t = useT();
  const { id, device_id = '', program: slot, run_times = [] } = program;
  const stations = run_times.map(({ station }) => station);
  const zones = stations.length === 1 ? 'programs.zone' : 'programs.zones';
  return (
    <Row
      logId="saved-program"
      left={<ProgramMark program={program} />}
      title={getProgramName(program)}
      text={stations.length === 0 ? t('programs.no-zones') : `${t(zones)} ${numListToStringRange(stations)}`}
      onPress={() => navigate('programs.edit', { id, device_id, 'program-letter': slot ?? undefined })}
      onRemove={onDelete}
    />
  );
}

interface SavedProgramsScreenProps {
  readonly device_id: string;
}

/** All programs of a device, also those that wait outside of its slots. */
export function SavedProgramsScreen({ device_id }: SavedProgramsScreenProps) {
  const t = useT();
  const [asked, setAsked] = useState<SprinklerTimerProgram>();
  const programs = useTracked(() => ownPrograms(device_id)).toSorted((one, other) =>
    getProgramName(one).localeCompare(getProgramName(other)),
  );
  const ask = (program: SprinklerTimerProgram) => {
    setAsked(program);
    showDeleteProgramModal();
  };
  return (
    <Screen>
      <Page contentStyle={{ paddingBottom: 100 }}>
        {programs.length === 0 ? (
          <EmptyList picture={<Picture name="programs" size={120} />} title={t('programs.none-yet')} />
        ) : (
          <Section>
            {programs.map(program => (
              <ProgramRow key={program.id} program={program} onDelete={() => ask(program)} />
            ))}
          </Section>
        )}
      </Page>
      <AddFab
        accessibilityLabel={t('new-program')}
        onPress={() => navigate('programs.edit', { device_id })}
      />
      <DeleteProgramModal
        name={asked === undefined ? '' : getProgramName(asked)}
        onDelete={() => asked && void deleteProgram(asked)}
      />
    </Screen>
  );
}
