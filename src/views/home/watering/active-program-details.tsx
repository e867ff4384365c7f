/*
 * Shows the run of one device zone by zone, together with the title and the sign that go with it;
 * all three find the device in the store by its id. The page has three forms: the run with its
 * controls, a warning while water may still flow, or the word that the run is over. While people
 * look at the screen, a listener on the events of the device goes back when the run ends. Leaving
 * the screen ends the flow data.
 */
import { Button, HeaderTitle, Notice, Page, Screen, Text } from '@/components/core';
import { findMany, useRead, useTracked } from '@/db/core';
import { useNow, useRun } from '@/components/live';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import { FinishedCard } from '../states/state-cards';
import { ProgramCircle } from '@/components/svg';
import { RunCard } from './watering-card';
import { WateringControls } from './watering-controls';
import { ZoneRuns } from '../zone-runs';
import { endFlow } from '@/data/flow-data';
import { getStations } from '@/data/watering-status';
import { goBack } from '@/lib/navigation';
import { hearDevice } from '@/data/socket/hear-device';
import { humanizeDuration } from '@/util/time';
import { mayBeWatering } from '@/data/water';
import { nameAndStreet } from '@/data/device';
import { reported } from '@/data/water/reported';
import { runningProgramName } from './program-name';
import { useT } from '@/locales/core';
import { zoneTimes } from '@/data/watering-status/zone-times';

interface ActiveProgramProps {
  readonly device_id: string;
}

/** Goes back once the device says that it has finished, as long as people look at it. */
function returnWhenFinished(deviceId: string, visit: AbortSignal): void {
  // A second signal beside that of the visit lets the listener end itself. Without it, another
  // such event in the same visit would call goBack again and leave one screen too many.
  const finished = new AbortController();
  const hear = (event: DeviceEvent) => {
    // Only an event from which a run is reported as a string counts as the end. After any other
    // the listener stays.
    if (typeof reported(event, undefined).run !== 'string') return;
    finished.abort();
    goBack();
  };
  // Listening stops with whichever comes first, the end of the visit or the end of the run.
  hearDevice(deviceId, hear, AbortSignal.any([visit, finished.signal]));
}

/**
 * Flood sensors and hubs don't count here. With a single timer there is no doubt whose water it
 * is, and the heading is left out.
 */
const isOneOfMany = () => findMany('records.devices', { type: 'sprinkler_timer' }).length > 1;

/** Whose water it is: the drop leads here from wherever people are, perhaps to another of their timers. */
function Whose({ device }: { readonly device: DeviceRecord }) {
  return (
    useTracked(isOneOfMany) && (
      <Text accessibilityRole="header" style="h2">
        {nameAndStreet(device)}
      </Text>
    )
  );
}

function ActiveProgram({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const run = useRun(device);
  const { finished, next } = useTracked(() => zoneTimes(device));
  // Asked apart from the run, because the two can differ: the run may be over while the device may
  // still be watering.
  const mayWater = useNow(() => mayBeWatering(device.id));
  // Has to come before the page for a finished run. The other way round, people would read that
  // all is over and lose the controls while water may still flow.
  if (!run.isWatering && mayWater) {
    return (
      <Page footer={<WateringControls deviceId={device.id} />}>
        <Whose device={device} />
        <Notice look="warning">{t('manual-watering-status-modal.may-still-water')}</Notice>
      </Page>
    );
  }
  // People who open the screen after the end may get no event that leads them back, so this page
  // has a button for it.
  if (!run.isWatering) {
    return (
      <Page
        footer={
          <Button logId="home" onPress={goBack}>
            {t('home')}
          </Button>
        }
      >
        <Whose device={device} />
        <FinishedCard device={device} />
      </Page>
    );
  }
  return (
    <Page focusable footer={<WateringControls deviceId={device.id} />}>
      <Whose device={device} />
      <RunCard device={device} run={run} />
      <ZoneRuns title={t('home.watering-next')} device={device} runs={next} />
      <ZoneRuns title={t('home.finished-watering')} device={device} runs={finished} />
    </Page>
  );
}

/** The run in progress zone by zone: what waters now, what comes next and what has had its water. */
export function ActiveProgramDetailsScreen({ device_id }: ActiveProgramProps) {
  // As long as the store has no such device the page stays empty, but focus and blur still do
  // their work, as they need only the id.
  const device = useRead(['records', 'devices', device_id]);
  return (
    <Screen focus={signal => returnWhenFinished(device_id, signal)} blur={() => endFlow(device_id)}>
      {device && <ActiveProgram device={device} />}
    </Screen>
  );
}

/** What the run is called, over how long it takes. */
export function ActiveProgramTitle({ device_id }: ActiveProgramProps) {
  const t = useT();
  const device = useRead(['records', 'devices', device_id]);
  const name = useTracked(() => device && runningProgramName(device));
  // Adds up the minutes of all stations: 10, 5 and 15 give 30. A missing device or a run without
  // stations gives 0, and then the note is left out.
  const minutes = useTracked(() =>
    device === undefined ? 0 : getStations(device).reduce((sum, { run_time }) => sum + run_time, 0),
  );
  return (
    <HeaderTitle note={minutes > 0 ? t('total-runtime', humanizeDuration({ minutes })) : undefined}>
      {name}
    </HeaderTitle>
  );
}

export function ActiveProgramSign({ device_id }: ActiveProgramProps) {
  // Reads this one field by its path and not the whole record, so the sign depends on nothing else
  // in the device.
  const program = useRead(['records', 'devices', device_id, 'status', 'watering_status', 'program']);
  return <ProgramCircle program={program} size={32} style="mr-10" />;
}
