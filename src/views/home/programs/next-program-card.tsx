import { Text, ZoneImage } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { HomeScreenCard } from './home-screen-card';
import type { NextProgram } from '@/data/home/next-programs';
import { extentOf } from './program-texts';
import { formatDayAndTime } from '@/data/next-start-time';
import { getProgramName } from '@/data/program';
import { navigate } from '@/lib/navigation';
import { useHeightInTexts } from '@/components/hooks/short-window';

export interface ProgramCardProps {
  readonly device: DeviceRecord;
  readonly next: NextProgram;
}

export const showProgram = ({ program: { id = '' } }: NextProgram): void =>
  navigate('home.program-details', { program_id: id });

/** A program on the full width: what it is called, when it starts and how long it takes, then its first zone. */
export function NextProgramCard({ device, next }: ProgramCardProps) {
  const [first] = next.runTimes;
  // Below it, the dots of the other programs stay in sight.
  const photoHeight = Math.min(150, useHeightInTexts() - 562);
  return (
    <HomeScreenCard
      title={getProgramName(next.program)}
      program={next.program}
      logId="next-program"
      onPress={() => showProgram(next)}
    >
      <Text style="h2">{formatDayAndTime(device, next.start)}</Text>
      <Text style="text-muted">{extentOf(next, device)}</Text>
      {first !== undefined && photoHeight > 40 && (
        <ZoneImage
          device={device}
          zone={first.station}
          style={['mt-10', { width: '100%', height: photoHeight }]}
        />
      )}
    </HomeScreenCard>
  );
}
