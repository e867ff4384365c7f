import type { AttachedParams } from '@/schema/routes';
import { AttachedSummaryScreen } from '@/views/attached/summary';
import { AttachedZonesScreen } from '@/views/attached/zones';
import { HasAttachedScreen } from '@/views/onboarding/steps/zones/attached';
import { MeterModelScreen } from '@/views/attached/meter-model';
import { PumpDelaysScreen } from '@/views/attached/delays';
import type { SomeRoutes } from '../route';
import { WithoutPumpScreen } from '@/views/attached/left-over';
import { newDeviceFlow as flow } from '@/data/onboarding/zones/attached';
import { settingsFlow } from '@/views/my-tavlo/devices/device-detail/attached';

/** Each pump, sensor and meter has a screen of its own: the way back leads to the one before. */
const getId = ({ index }: AttachedParams) => String(index);

const pumps = { title: 'device-details.master-valve-pump-start-setting' } as const;
const rainSensors = { title: 'device-details.rain-sensors.rain-sensor-settings' } as const;
const flowMeters = { title: 'device-details.flow-meter.flow-meter-setup' } as const;
const delays = { title: 'device-details.pump-zone-delay-settings' } as const;

/** The pumps, rain sensors and flow meters of a controller: of a new one, and of one that is in use. */
export const attachedRoutes = {
  'onboarding.pump-connect.jnv.select-pumps': { ...pumps, screen: () => <HasAttachedScreen kind="pump" /> },
  'onboarding.pump-connect.jnv.select-zones': {
    ...pumps,
    getId,
    screen: params => <AttachedZonesScreen {...params} flow={flow} kind="pump" />,
  },
  'onboarding.pump-connect.jnv.missing-zones': { ...pumps, screen: () => <WithoutPumpScreen flow={flow} /> },
  'onboarding.pump-connect.jnv.zones-summary': {
    ...pumps,
    screen: () => <AttachedSummaryScreen flow={flow} kind="pump" />,
  },
  'onboarding.pump-connect.jnv.pump-delays': { ...delays, screen: () => <PumpDelaysScreen flow={flow} /> },
  'onboarding.rain-sensors-connect.jnv.rain-sensors': {
    ...rainSensors,
    screen: () => <HasAttachedScreen kind="rain-sensor" />,
  },
  'onboarding.rain-sensors-connect.jnv.select-zones': {
    ...rainSensors,
    getId,
    screen: params => <AttachedZonesScreen {...params} flow={flow} kind="rain-sensor" />,
  },
  'onboarding.rain-sensors-connect.jnv.zones-summary': {
    ...rainSensors,
    screen: () => <AttachedSummaryScreen flow={flow} kind="rain-sensor" />,
  },
  'onboarding.flow-meters-connect.jnv.flow-meters': {
    ...flowMeters,
    screen: () => <AttachedSummaryScreen flow={flow} kind="flow-meter" />,
  },
  'onboarding.flow-meters-connect.jnv.setup-flow-meters': {
    ...flowMeters,
    getId,
    screen: params => <MeterModelScreen {...params} flow={flow} />,
  },
  'onboarding.flow-meters-connect.jnv.select-zones': {
    ...flowMeters,
    getId,
    screen: params => <AttachedZonesScreen {...params} flow={flow} kind="flow-meter" />,
  },

  'my-tavlo.device-detail.master-valve-summary': {
    ...pumps,
    screen: ({ 'device-id': id }) => <AttachedSummaryScreen flow={settingsFlow(id)} kind="pump" />,
  },
  'my-tavlo.device-detail.master-valve-selection': {
    ...pumps,
    getId,
    screen: ({ 'device-id': id, ...place }) => (
      <AttachedZonesScreen back="summary" {...place} flow={settingsFlow(id)} kind="pump" />
    ),
  },
  'my-tavlo.device-detail.pump-delays': {
    ...delays,
    screen: ({ 'device-id': id }) => <PumpDelaysScreen flow={settingsFlow(id)} />,
  },
  'my-tavlo.device-detail.rain-sensors.rain-sensors-summary-screen': {
    ...rainSensors,
    screen: ({ 'device-id': id }) => <AttachedSummaryScreen flow={settingsFlow(id)} kind="rain-sensor" />,
  },
  'my-tavlo.device-detail.rain-sensors.rain-sensors-zones-screen': {
    ...rainSensors,
    getId,
    screen: ({ 'device-id': id, ...place }) => (
      <AttachedZonesScreen back="summary" {...place} flow={settingsFlow(id)} kind="rain-sensor" />
    ),
  },
  'my-tavlo.device-detail.flow-meter-setup': {
    ...flowMeters,
    screen: ({ 'device-id': id }) => <AttachedSummaryScreen flow={settingsFlow(id)} kind="flow-meter" />,
  },
  'my-tavlo.device-detail.flow-meter-setup.brands': {
    ...flowMeters,
    getId,
    screen: ({ 'device-id': id, ...place }) => <MeterModelScreen {...place} flow={settingsFlow(id)} />,
  },
  'my-tavlo.device-detail.flow-meter-setup.zones': {
    ...flowMeters,
    getId,
    screen: ({ 'device-id': id, ...place }) => (
      <AttachedZonesScreen back="summary" {...place} flow={settingsFlow(id)} kind="flow-meter" />
    ),
  },
} satisfies SomeRoutes;
