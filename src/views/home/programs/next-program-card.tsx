import { Text, View } from '@/components/core';
import { WeatherDelay, WeatherDelayFooter } from './weather-delay';
import { isForecastDelay, weatherDelayText } from '@/data/home/weather-delay';
import type { DeviceRecord } from '@/schema/device';
import { HomeScreenCard } from '../cards/home-screen-card';
import type { NextProgram } from '@/data/home/next-programs';
import { ZoneImage } from '@/components/zone-image';
import { extentOf } from './program-texts';
import { formatDayAndTime } from '@/data/next-start-time';
import { getProgramName } from '@/data/program';
import { navigate } from '@/navigators/core';

export interface ProgramCardProps {
  readonly device: DeviceRecord;
  readonly next: NextProgram;
}

export const openProgram = ({ program }: NextProgram): void =>
  navigate('home.program-details', { program_id: program.id });

/** A program on the full width: what it is called, when it starts and how long it takes, then the first zone. */
export function NextProgramCard({ device, next }: ProgramCardProps) {
  const delay = weatherDelayText(device);
  const [first] = next.runTimes;
  return (
    <HomeScreenCard
      title={getProgramName(next.program)}
      program={next.program}
      footer={delay !== undefined && isForecastDelay(device) && <WeatherDelayFooter device={device} />}
      logId="NextProgram"
      onPress={() => openProgram(next)}
    >
      <Text style="h2">{formatDayAndTime(device, next.start)}</Text>
      <Text style="text-muted">{extentOf(next, device)}</Text>
      <View style="mt-10">
        {delay !== undefined && <WeatherDelay device={device} text={delay} />}
        {delay === undefined && first !== undefined && (
          <ZoneImage device={device} zone={first.station} style={{ width: '100%', height: 150 }} />
        )}
      </View>
    </HomeScreenCard>
  );
}
