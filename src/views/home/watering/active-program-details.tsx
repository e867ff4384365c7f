import { Button, HeaderTitle, Screen, ScrollView, Text, View } from '@/components/core';
import { useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { HomeScreenCard } from '../home-screen-card';
import { ProgramCircle } from '@/components/svg';
import { RainDelayControls } from '../rain-delay/rain-delay-controls';
import { RunCard } from './watering-cards';
import { WateringButtons } from './watering-buttons';
import { ZoneRuns } from '../zone-runs';
import { endFlow } from '@/data/home/links';
import { getStations, useWateringStatus } from '@/data/watering-status';
import { goBack } from '@/navigators/core';
import { humanizeDuration } from '@/util/time';
import { runningProgramName } from './program-name';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';
import { waitFor } from '@/lib/socket';
import { zoneTimes } from '@/data/watering-status/zone-times';

interface ActiveProgramProps {
  readonly device_id: string;
}

/** Goes back once the device says that it has finished, as long as people look at it. */
const returnWhenFinished = (deviceId: string, signal: AbortSignal) =>
  waitFor(deviceId, 'watering_complete', { signal }).then(goBack, () => {});

function Finished({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  return (
    <HomeScreenCard
      title={t('home.finished-watering.title')}
      footer={
        <Button logId="Home" onPress={goBack}>
          {t('home')}
        </Button>
      }
    >
      {t('home.finished-watering.message', device.name ?? t('your-timer'))}
    </HomeScreenCard>
  );
}

function ActiveProgram({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const run = useWateringStatus(device, useIsShown());
  const { finished, next } = useTracked(() => zoneTimes(device));
  if (!run.isWatering) {
    return (
      <View style="p-16">
        <Finished device={device} />
      </View>
    );
  }
  return (
    <>
      <ScrollView style="flex-1" contentContainerStyle={['ph-16', 'pv-16', { gap: 16 }]}>
        <RunCard device={device} run={run} />
        <ZoneRuns title={t('home.watering-next')} device={device} runs={next} />
        <ZoneRuns title={t('home.finished-watering')} device={device} runs={finished} />
      </ScrollView>
      <View style={['ph-16', 'pv-10', { gap: 10 }]}>
        <WateringButtons deviceId={device.id} />
        <RainDelayControls deviceId={device.id} />
      </View>
    </>
  );
}

/** The run in progress zone by zone: what waters now, what comes next and what has had its water. */
export function ActiveProgramDetailsScreen({ device_id }: ActiveProgramProps) {
  const device = useRead(['records', 'devices', device_id]);
  return (
    <Screen
      focus={(_params, signal) => void returnWhenFinished(device_id, signal)}
      blur={() => endFlow(device_id)}
    >
      {device && <ActiveProgram device={device} />}
    </Screen>
  );
}

/** What the run is called, over how long it takes. */
export function ActiveProgramTitle({ device_id }: ActiveProgramProps) {
  const t = useT();
  const device = useRead(['records', 'devices', device_id]);
  const name = useTracked(() => device && runningProgramName(device));
  const minutes = useTracked(() =>
    device === undefined ? 0 : getStations(device).reduce((sum, { run_time }) => sum + run_time, 0),
  );
  return (
    <>
      <HeaderTitle>{name}</HeaderTitle>
      {minutes > 0 && (
        <Text style={['fs-13', 'text-header-muted']}>
          {t('total-runtime', humanizeDuration({ minutes }))}
        </Text>
      )}
    </>
  );
}

export function ActiveProgramSign({ device_id }: ActiveProgramProps) {
  const program = useRead(['records', 'devices', device_id, 'status', 'watering_status', 'program']);
  return <ProgramCircle program={program} size={32} style="mr-10" />;
}
