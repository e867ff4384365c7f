import { Page, Section, Settable } from '@/components/core';
import { type PartProps, useAskedZone, useShownZone } from '../shown-zone';
import { fetch, fetchOnce } from '@/data/fetch';
import { FlowSensorData } from './flow-sensor-data';
import { GoneZone } from '../gone-zone';
import { PhotoAndName } from './photo-and-name';
import { ScheduledRunTimes } from './scheduled-runtimes';
import { SmartRow } from './smart-row';
import { SmartWateringSwitch } from '../smart-watering-switch';
import { SoilMoisture } from './soil-moisture';
import { StationFault } from './station-fault';
import { WateringEvents } from './watering-events';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { isSoilTold } from '@/data/zones';
import { mayOnlyLook } from '@/data/device/access';
import { stationHasFlowSensor } from '@/data/device';
import { useFresh } from '@/components/hooks/fresh';
import { useIsWatering } from '@/components/live';
import { useTracked } from '@/db/core';

/** Brings up to date what the screen tells of the zone's water. */
function fetchAbout(deviceId: string, signal: AbortSignal): void {
  void fetch('sprinkler_timer_programs', deviceId, { signal });
  void fetchOnce('device_assets', { device_id: deviceId }, { signal, minutes: 1 });
  void fetchOnce('watering_events', deviceId, { signal });
}

/** The end of a run is news, and so is a new day: it has a soil moisture of its own. */
function Freshness({ device }: PartProps) {
  useFresh(device, signal => fetchAbout(device.id, signal), useIsWatering(device));
  return null;
}

/** All about one zone, and the way to everything that people can do with it. */
export function ZoneDetailsScreen(asked: Partial<ZoneParams>) {
  const shown = useAskedZone(asked);
  const part = useShownZone(shown);
  const isFixed = useTracked(() => mayOnlyLook(shown.device_id));
  if (part === undefined) return <GoneZone {...shown} />;
  return (
    <ZoneScreen {...shown}>
      <Freshness {...part} />
      <Page>
        <Settable device={part.device}>
          <PhotoAndName {...part} />
          <StationFault {...part} />
          <Section>
            <SmartWateringSwitch zone={part.zone} style={['pv-10', { minHeight: 60 }]} />
            {!isFixed && <SmartRow {...part} />}
          </Section>
          <ScheduledRunTimes {...part} />
          <WateringEvents {...part} />
          {stationHasFlowSensor(part.device, shown.station) && <FlowSensorData {...part} />}
          {isSoilTold(part.zone) && <SoilMoisture {...part} />}
        </Settable>
      </Page>
    </ZoneScreen>
  );
}
