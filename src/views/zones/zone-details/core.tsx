import { FlowSensorData } from './flow-sensor-data';
import { Page, Section } from '@/components/core';
import { PhotoAndName } from './photo-and-name';
import { ScheduledRunTimes } from './scheduled-runtimes';
import { SmartRow, SmartWateringSwitch } from './smart-watering';
import { SoilMoisture } from './soil-moisture';
import { StationFault } from './station-fault';
import { WateringEvents } from './watering-events';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from '../zone-screen';
import { fetchSprinklerTimerData } from '@/data/active-device';
import { readDevice } from '@/db/core';
import { stationHasFlowSensor } from '@/data/device';
import { useAskedZone, useShownZone } from '../shown-zone';

/** All about one zone, and the way to everything that people can do with it. */
export function ZoneDetailsScreen(asked: Partial<ZoneParams>) {
  const shown = useAskedZone(asked);
  const part = useShownZone(shown);
  if (part === undefined) return null;
  return (
    <ZoneScreen
      {...shown}
      focus={signal => void fetchSprinklerTimerData(readDevice(shown.device_id), signal)}
    >
      <Page>
        <PhotoAndName {...part} />
        <StationFault {...part} />
        <Section>
          <SmartWateringSwitch {...part} />
          <SmartRow {...part} />
        </Section>
        <ScheduledRunTimes {...part} />
        <WateringEvents {...part} />
        {stationHasFlowSensor(part.device, shown.station) && <FlowSensorData {...part} />}
        <SoilMoisture {...part} />
      </Page>
    </ZoneScreen>
  );
}
