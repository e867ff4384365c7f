/*
 * Maps the routes for pumps, rain sensors and flow meters to a small set of shared screens. Four
 * builders make the recurring entries, a zones and a summary one for a new controller and the same
 * pair for one in use; each takes the kind of thing attached. What tells the two groups apart is
 * the flow: new controllers share `newDeviceFlow`, while the others get theirs from `settingsFlow`
 * with the device id in the route's parameters.
 */
import type { AttachedParams, RouteParams } from '@/schema/routes';
import { AttachedTitle, AttachedZonesScreen } from '@/views/attached/zones';
import type { AttachedKind } from '@/data/attached/kinds';
import { AttachedSummaryScreen } from '@/views/attached/summary';
import { HasAttachedScreen } from '@/views/onboarding/steps/zones/attached';
import { MeterModelScreen } from '@/views/attached/meter-model';
import { PumpDelaysScreen } from '@/views/attached/delays';
import type { SomeRoutes } from '../route';
import { WithoutPumpScreen } from '@/views/attached/left-over';
import { kindTexts } from '@/views/attached/texts';
import { newDeviceFlow } from '@/data/onboarding/zones/attached';
import { settingsFlow } from '@/views/my-tavlo/devices/device-detail/attached';

/** Each pump, sensor and meter has a screen of its own: the way back leads to the one before. */
const getId = ({ index }: AttachedParams) => String(index);

/**
 * `as const` keeps the title a literal key; widened to a plain string, it would not pass the
 * `satisfies` check below.
 */
const delays = { title: 'device-details.pump-zone-delay-settings' } as const;

/** What is attached to a new controller. */
const newZonesOf = (kind: AttachedKind) => ({
  getId,
  // The title gets the same place, flow and kind as the screen, so both speak of the same pump,
  // sensor or meter.
  headerTitle: (place: AttachedParams) => <AttachedTitle {...place} flow={newDeviceFlow} kind={kind} />,
  screen: (place: AttachedParams) => <AttachedZonesScreen {...place} flow={newDeviceFlow} kind={kind} />,
});
const newSummaryOf = (kind: AttachedKind) => ({
  title: kindTexts[kind].all,
  screen: () => <AttachedSummaryScreen flow={newDeviceFlow} kind={kind} />,
});

interface OfDevice extends RouteParams {
  readonly 'device-id': string;
}
/**
 * Where a zones screen in the settings stands: the index picks the attached thing, the device id
 * the controller it belongs to.
 */
type PlaceAt = AttachedParams & OfDevice;

/** What is attached to one that is in use. */
const zonesOf = (kind: AttachedKind) => ({
  getId,
  // The id is taken out first because it goes into the flow; only the rest of the parameters is
  // passed on as props.
  headerTitle: ({ 'device-id': id, ...place }: PlaceAt) => (
    <AttachedTitle {...place} flow={settingsFlow(id)} kind={kind} />
  ),
  // `back` stands before the spread, so it is a default: a `back` among the parameters would
  // replace it.
  screen: ({ 'device-id': id, ...place }: PlaceAt) => (
    <AttachedZonesScreen back="summary" {...place} flow={settingsFlow(id)} kind={kind} />
  ),
});
/**
 * There is no `getId` here, as a summary covers all of a kind and has no index to tell one from
 * another.
 */
const summaryOf = (kind: AttachedKind) => ({
  title: kindTexts[kind].all,
  screen: ({ 'device-id': id }: OfDevice) => <AttachedSummaryScreen flow={settingsFlow(id)} kind={kind} />,
});

/** The pumps, rain sensors and flow meters of a controller: of a new one, and of one that is in use. */
export const attachedRoutes = {
  'onboarding.pump-connect.jnv.select-pumps': {
    title: kindTexts.pump.all,
    screen: () => <HasAttachedScreen kind="pump" />,
  },
  'onboarding.pump-connect.jnv.select-zones': newZonesOf('pump'),
  'onboarding.pump-connect.jnv.missing-zones': {
    title: kindTexts.pump.all,
    screen: () => <WithoutPumpScreen flow={newDeviceFlow} />,
  },
  'onboarding.pump-connect.jnv.zones-summary': newSummaryOf('pump'),
  'onboarding.pump-connect.jnv.pump-delays': {
    ...delays,
    screen: () => <PumpDelaysScreen flow={newDeviceFlow} />,
  },
  'onboarding.rain-sensors-connect.jnv.rain-sensors': {
    title: kindTexts['rain-sensor'].all,
    screen: () => <HasAttachedScreen kind="rain-sensor" />,
  },
  'onboarding.rain-sensors-connect.jnv.select-zones': newZonesOf('rain-sensor'),
  'onboarding.rain-sensors-connect.jnv.zones-summary': newSummaryOf('rain-sensor'),
  'onboarding.flow-meters-connect.jnv.flow-meters': newSummaryOf('flow-meter'),
  'onboarding.flow-meters-connect.jnv.setup-flow-meters': {
    ...newZonesOf('flow-meter'),
    // This has to come after the spread: it replaces the zones screen from `newZonesOf`, while the
    // title and `getId` stay. In the other order the zones screen would win and the meter's model
    // could not be chosen here.
    screen: place => <MeterModelScreen {...place} flow={newDeviceFlow} />,
  },
  'onboarding.flow-meters-connect.jnv.select-zones': newZonesOf('flow-meter'),

  'my-tavlo.device-detail.master-valve-summary': summaryOf('pump'),
  'my-tavlo.device-detail.master-valve-selection': zonesOf('pump'),
  'my-tavlo.device-detail.pump-delays': {
    ...delays,
    screen: ({ 'device-id': id }) => <PumpDelaysScreen flow={settingsFlow(id)} />,
  },
  'my-tavlo.device-detail.rain-sensors.rain-sensors-summary-screen': summaryOf('rain-sensor'),
  'my-tavlo.device-detail.rain-sensors.rain-sensors-zones-screen': zonesOf('rain-sensor'),
  'my-tavlo.device-detail.flow-meter-setup': summaryOf('flow-meter'),
  'my-tavlo.device-detail.flow-meter-setup.brands': {
    ...zonesOf('flow-meter'),
    // As for a new controller, only the screen is replaced. The index still sets the identity, so
    // opening index 1 from index 0 puts a new screen on top instead of reusing the open one.
    screen: ({ 'device-id': id, ...place }) => <MeterModelScreen {...place} flow={settingsFlow(id)} />,
  },
  'my-tavlo.device-detail.flow-meter-setup.zones': zonesOf('flow-meter'),
} satisfies SomeRoutes;
