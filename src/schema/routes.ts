import type { LinkPath } from './forms/my-tavlo';
import type { OnboardingRoute } from './onboarding-routes';
import type { ProgramParams } from './forms/programs';
import type { ZoneQuestion } from './landscape';
import type { ZoneTrait } from './onboarding';

/** What a screen is opened with. */
export type RouteParams = Readonly<Record<string, unknown>>;

type Routes<Name extends string> = Readonly<Record<Name, RouteParams>>;

/** The screens that lie side by side in a group of tabs. */
export type TabName =
  | 'calendar.core'
  | 'programs.core'
  | 'home.core'
  | 'zones.core'
  | 'my-tavlo.core'
  | 'fs-alerts.core';

/** The two groups of tabs, and the tabs in them. */
type TabRoutes = Routes<'sprinkler-timer' | 'flood-sensor' | TabName>;

/** A page of the web by its address, or one that comes with the app as its whole text. */
export interface PageParams extends RouteParams {
  readonly uri?: string;
  readonly html?: string;
  readonly title?: string;
}

/** A partner's page, with the place that says what follows once people have agreed there. */
export interface LinkParams extends PageParams {
  readonly 'on-auth-finished-path'?: LinkPath;
}

type PageRoutes = Readonly<
  Record<'help-screen' | 'session.html-screen' | 'my-tavlo.html-screen', PageParams> &
    Record<'my-tavlo.html-screen-with-auth', LinkParams>
>;

interface SharedRoutes {
  /** `on-capture` in the store holds under this name what is to be done with the photo. */
  readonly 'camera-screen': { readonly 'on-capture-key'?: string };
}

type SessionRoutes = Routes<`session.${
  | 'login'
  | 'create-account'
  | 'forgot-password'
  | 'forgot-password.reset-code'
  | 'download-data-screen'
  | 'notification-settings'}`>;

type HomeRoutes = Routes<'fs-home.switch-device' | 'home.switch-device'> & {
  readonly 'home.manual-watering-multiple-stations': { readonly device_id: string };
  readonly 'home.program-details': { readonly program_id: string };
  readonly 'home.active-program-details': { readonly device_id: string };
};

type ProgramRoutes = Readonly<
  Record<
    | 'programs.edit'
    | `basic-programs.basic-program-${'type' | 'name' | 'start-time' | 'frequency' | 'how-long'}`,
    ProgramParams
  > &
    Record<`programs.${'smart-watering' | 'saved-programs'}`, { readonly device_id?: string }> & {
      readonly 'programs.edit.add-zones': { readonly device_id: string };
    }
>;

/** A zone of a device. */
export interface ZoneParams extends RouteParams {
  readonly device_id: string;
  readonly station: number;
}

type SmartAttributeRoutes = Readonly<
  Record<
    | 'zones.smart-attributes'
    | `zones.smart-attributes.${
        | ZoneQuestion
        | 'drought-settings'
        | 'advanced-details'
        | 'schedule-adjustments'
        | 'schedule-adjustments.adjust-interval-days'
        | 'schedule-adjustments.adjust-run-time'}`,
    ZoneParams
  >
>;

/** One of a zone's measuring cups; without its place in the list, a new one. */
export interface CatchCupParams extends ZoneParams {
  readonly index?: number;
}

type CatchCupRoutes = Readonly<
  Record<
    `zones.smart-attributes.catch-cup.catch-cup-${'explanation' | 'test' | 'volumes' | 'results' | 'full-results'}`,
    ZoneParams
  > &
    Record<'zones.smart-attributes.catch-cup.catch-cup-volume-view', CatchCupParams>
>;

type ZoneRoutes = Readonly<
  Record<`zones.${'zone-details' | 'soil-moisture-override' | 'recalibrate-flow'}`, ZoneParams>
>;

type AccountRoutes = Routes<`my-tavlo.${
  | 'tavlo-account.core'
  | 'devices'
  | 'device-groups'
  | 'notifications'
  | 'help'
  | 'help.select-device'
  | 'feedback'}`> & {
  /** These devices; without ids all that fit the text. */
  readonly 'my-tavlo.map-devices': { readonly ids?: readonly string[]; readonly text?: string };
  readonly 'my-tavlo.device-groups.details': { readonly id: string };
};

/** What somebody may do with a device that isn't theirs. */
export type AccessLevel = 'manager' | 'guest';

interface SharingRoutes {
  readonly 'my-tavlo.device-detail.device-sharing': { readonly id: string };
  /** Without a device for those who want to use one of somebody else. */
  readonly 'my-tavlo.device-detail.device-sharing.grant-access': {
    readonly 'device-id'?: string;
    readonly level?: AccessLevel;
  };
}

/** A valve, and whether it is being set up for the first time. */
interface ValveParams extends RouteParams {
  readonly 'derovive-device-id': string;
  readonly 'in-setting-up-path'?: boolean;
}

type ValveRoutes = Routes<`my-tavlo.tavlo-account.derovive-${'location-setup' | 'done'}`> &
  Readonly<Record<`my-tavlo.tavlo-account.derovive-${'connect-devices' | 'event-devices'}`, ValveParams>>;

interface HistoryRoutes {
  readonly 'my-tavlo.watering-history': RouteParams;
  readonly 'my-tavlo.watering-history.zone-history': {
    readonly 'device-id': string;
    readonly station: number;
  };
  /** Without a device it is about the active one. */
  readonly 'my-tavlo.alerts': { readonly 'device-id'?: string };
  readonly 'my-tavlo.alerts.alert-details': {
    readonly 'device-id': string;
    readonly 'alert-index': number;
    readonly type: 'active' | 'history';
  };
}

interface HelpRoutes {
  readonly 'my-tavlo.help.device': { readonly hw_match: string };
  readonly 'my-tavlo.help.category': { readonly id: string };
  readonly 'my-tavlo.help.help-item': { readonly category_id: string; readonly index: number };
}

type DeviceRoutes = Routes<`my-tavlo.device-detail.${
  | 'device-location'
  | 'system-on-off-date'
  | 'move-to-device-group'
  | 'dp41-led-blink-codes'
  | 'smart-accessory-configuration'
  | 'weather-adjustments'
  | 'weather-station-selection'}`> & {
  readonly 'my-tavlo.device-detail': { readonly id: string };
  readonly 'my-tavlo.device-detail.device-location': { readonly id: string };
  readonly 'my-tavlo.device-detail.update-firmware': { readonly device_id: string };
  readonly 'my-tavlo.device-detail.downgrade-firmware': { readonly device_id: string };
  readonly 'my-tavlo.device-detail.system-on-off-date': { readonly 'device-id': string };
  readonly 'my-tavlo.device-detail.smart-accessory-configuration': { readonly 'device-id': string };
  readonly 'my-tavlo.device-detail.weather-adjustments': { readonly 'device-id': string };
  readonly 'my-tavlo.device-detail.weather-station-selection': {
    readonly 'device-id': string;
    /** The station that the device goes by now. */
    readonly current?: string;
  };
  readonly 'my-tavlo.device-detail.move-to-device-group': { readonly 'device-id': string };
  readonly 'my-tavlo.device-detail.smart-water-restrictions': { readonly 'device-id': string };
};

/** What connects a device to the cloud. */
type NetworkRoutes = Readonly<
  Record<
    `my-tavlo.device-detail.${
      | `update-wifi${'' | '-g1-step1' | '-g1-step2'}`
      | `configure-ethernet.${'configure' | 'advanced'}`
      | `configure-cellular${'' | '-power'}.configure`}`,
    { readonly 'device-id': string }
  >
>;

/** The screens that say what is attached to a controller: the zones of one thing, what is left over, all of a kind. */
export type AttachedScreen = 'zones' | 'left-over' | 'summary' | 'delays' | 'model';

/** One of the pumps, sensors or meters, counted from 0. Who came from an overview returns there. */
export interface AttachedParams extends RouteParams {
  readonly index: number;
  readonly back?: AttachedScreen;
}

type AttachedRoutes = Readonly<
  Record<
    `my-tavlo.device-detail.${
      | 'pump-delays'
      | 'master-valve-summary'
      | 'flow-meter-setup'
      | 'rain-sensors.rain-sensors-summary-screen'}`,
    { readonly 'device-id': string }
  > &
    Record<
      `my-tavlo.device-detail.${
        | 'master-valve-selection'
        | 'rain-sensors.rain-sensors-zones-screen'
        | `flow-meter-setup.${'brands' | 'zones'}`}`,
      AttachedParams & { readonly 'device-id': string }
    >
>;

type ChosenRoute =
  | `onboarding.${'pump-connect' | 'rain-sensors-connect' | 'flow-meters-connect'}.jnv.select-zones`
  | 'onboarding.flow-meters-connect.jnv.setup-flow-meters';

type FoundRoute = 'onboarding.device-id.device-found' | 'onboarding.device-id.jnv-found';

/** A zone of the device that is being set up. */
export interface NewZoneParams extends RouteParams {
  readonly station: number;
  /** People came from the zone's summary to change this one answer. */
  readonly 'back-to-summary?'?: boolean;
}

type SmartSetupRoutes = Readonly<
  Record<`onboarding.smart-setup.${ZoneQuestion | 'zone-summary'}`, NewZoneParams> &
    Record<`onboarding.smart-setup.jnv.${ZoneTrait}-type.select-zones`, { readonly type: string }>
>;

type ZoneTestRoute = `onboarding.zone-test.${'zone-test' | 'zone-name'}`;

type OnboardingRoutes = Routes<
  Exclude<
    OnboardingRoute,
    FoundRoute | ChosenRoute | ZoneTestRoute | keyof SmartSetupRoutes | 'onboarding.finish.congrats-all-done'
  >
> &
  SmartSetupRoutes &
  Readonly<Record<ChosenRoute, AttachedParams>> & {
    /** The address of the device that was found. */
    readonly [Name in FoundRoute]: { readonly mac_address: string };
  } & {
    readonly [Name in ZoneTestRoute]: { readonly station: number };
  } & {
    readonly 'onboarding.finish.congrats-all-done': {
      /** The zones that nobody waters yet, and whether those are all. */
      readonly dry?: readonly number[];
      readonly 'all-dry?'?: boolean;
      /** It was a hub, which alone waters nothing. */
      readonly 'hub?'?: boolean;
      /** Its sensors were there first, and are reached through it from now on. */
      readonly 'has-sensors?'?: boolean;
      /** It was a flood sensor, which looks after a home. */
      readonly 'sensor?'?: boolean;
      /** No hub hears it: it can warn nobody. */
      readonly 'mute?'?: boolean;
    };
  };

/** Only builds for development have these. */
type DevelopmentRoutes = Routes<'gallery'>;

/**
 * Every screen by its name, with what it is opened with. An area that knows its parameters better says so here,
 * and a call that lacks one no longer compiles. The device goes by `id` where a page is its own, else by `device_id` or
 * `device-id`, as the names were given; what is new says `device_id`.
 */
export interface RouteTable
  extends
    TabRoutes,
    PageRoutes,
    SharedRoutes,
    SessionRoutes,
    HomeRoutes,
    ProgramRoutes,
    ZoneRoutes,
    SmartAttributeRoutes,
    CatchCupRoutes,
    AccountRoutes,
    HelpRoutes,
    HistoryRoutes,
    ValveRoutes,
    DeviceRoutes,
    SharingRoutes,
    NetworkRoutes,
    AttachedRoutes,
    OnboardingRoutes,
    DevelopmentRoutes {}

export type RouteName = keyof RouteTable;
