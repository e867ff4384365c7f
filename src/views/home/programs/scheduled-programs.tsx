/*
 * Lists what a device waters next, below the card for a weather delay. The current minute and the
 * tracked records decide the list. If it has entries, they go into a grid or into pages, depending
 * on the device; if it is empty, a card takes their place. The alternatives take the same props,
 * so each is picked as a component first and written once in the markup.
 */
import { Carousel, SectionTitle, View } from '@/components/core';
import { type NextProgram, nextPrograms } from '@/data/home/next-programs';
import { NoProgramsCard, UnknownProgramsCard } from './no-programs-card';
import type { DeviceRecord } from '@/schema/device';
import { NextProgramCard } from './next-program-card';
import { SmallProgramCard } from './small-program-card';
import { WeatherDelayCard } from '../rain-delay/weather-delay-card';
import { areProgramsKnown } from '@/data/fetch';
import { deviceIsa } from '@/models/device-models';
import { minuteMs } from '@/util/wall-clock';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ProgramsProps {
  readonly device: DeviceRecord;
  readonly programs: readonly NextProgram[];
}

/**
 * Cards are told apart by program and not by position, so one keeps its identity when a program
 * before it drops out. This needs each program to be in the list no more than once.
 */
const keyOf = ({ program }: NextProgram) => program.id ?? '';

/** The pages reach to the edges of the screen, each card within its margins. */
const ProgramPages = ({ device, programs }: ProgramsProps) => (
  <View style={{ marginHorizontal: -16 }}>
    <Carousel
      inset={16}
      data={programs}
      keyExtractor={keyOf}
      renderItem={next => (
        <View style="pb-4">
          <NextProgramCard device={device} next={next} />
        </View>
      )}
    />
  </View>
);

/**
 * The cards bring their own base width, and the row breaks where the next one no longer fits.
 */
const ProgramGrid = ({ device, programs }: ProgramsProps) => (
  <View style={['row', 'wrap', { gap: 12 }]}>
    {programs.map(next => (
      <SmallProgramCard key={keyOf(next)} device={device} next={next} />
    ))}
  </View>
);

/** What the timer waters next. It stands there while the timer is reached, switched on and not watering. */
export function ScheduledPrograms({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // Programs start and delays run out on the minute.
  const minute = useNow(now => Math.floor(now / minuteMs));
  // Turned back into milliseconds, the time is the start of the minute: 10:00:45 counts as
  // 10:00:00. The list is therefore worked out for the same moment throughout a minute.
  const programs = useTracked(() => nextPrograms(device, minute * minuteMs));
  // An empty list alone does not prove that nothing is planned, so this check chooses between
  // saying so and offering to load. Programs that are in the list are shown whatever it says.
  const NothingNext = useTracked(() => areProgramsKnown(device.id)) ? NoProgramsCard : UnknownProgramsCard;
  const Programs = deviceIsa(device, 'device-feature/many-zones') ? ProgramGrid : ProgramPages;
  return (
    <>
      <WeatherDelayCard device={device} />
      {programs.length === 0 ? (
        <NothingNext device={device} />
      ) : (
        <>
          <SectionTitle>{t('scheduled-programs')}</SectionTitle>
          <Programs device={device} programs={programs} />
        </>
      )}
    </>
  );
}
