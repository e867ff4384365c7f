import type { Records, SystemStatus } from './records';
import type { Address } from './device';
import type { AppConfig } from './config';
import type { FirmwareUpdateState } from './firmware';
import type { Forms } from './forms';
import type { HeldProgram } from './watering';
import type { Onboarding } from './onboarding';
import type { Sockets } from './sockets';
import type { WindowDimensions } from './system';

/** The signed-in session; the phone keeps its user id, key and time of sign-in. */
export interface Session {
  readonly user_id?: string;
  readonly nebix_api_key?: string;
  readonly created_at?: string;
  readonly loading?: boolean;
  readonly 'system-status'?: SystemStatus;
}

export interface SystemInfo {
  readonly os?: 'ios' | 'android';
  readonly platform_version?: string;
  readonly timezone?: string;
  readonly dimensions?: WindowDimensions;
  readonly phone_brand?: string;
  readonly phone_os_version?: string;
  readonly system_device_id?: string;
  readonly system_device_type?: string;
  readonly variant?: 'pro' | 'retail';
  readonly color_scheme?: 'light' | 'dark';
  /** The language and region that texts are shown in, such as "en_US". */
  readonly 'locale-state'?: { readonly locale?: string };
}

/** How far a device is with a firmware that it gets from the cloud, and when it counts as stuck. */
export interface DeviceUpdateProgress {
  readonly percent: number;
  readonly event_timeout_at: string;
  readonly total_timeout_at: string;
}

/** What a flood sensor warns of. The last one is about a temperature of which this version knows no more. */
export type Alarm = 'flood' | 'high-temp' | 'low-temp' | 'temp';

/** When each alarm of a flood sensor began, as it tells, in epoch milliseconds; 0 where it doesn't. */
export type AlarmTimes = Readonly<Partial<Record<Alarm, number>>>;

export interface Common {
  readonly session?: Session;
  readonly 'nebix-app-id'?: string;
  readonly 'network-connected'?: boolean;
  readonly 'active-device-id'?: string;
  readonly 'modal-stack'?: readonly string[];
  readonly 'showing-modal'?: string;
  /** Offered for the next device. */
  readonly 'last-used-address'?: Address;
  readonly params?: Readonly<Record<string, unknown>>;
  /** The alarms that people were shown and have put aside: since when each was on, by sensor. */
  readonly 'alarms-put-aside'?: Readonly<Record<string, AlarmTimes>>;
  readonly 'device-update-progress'?: Readonly<Record<string, DeviceUpdateProgress>>;
  /** How far new software is on its way to each device. */
  readonly 'firmware-update'?: Readonly<Record<string, FirmwareUpdateState>>;
  /** Home has asked whether there is new software, since the app or the Bluetooth link was started. */
  readonly 'checked-firmware-on-homescreen'?: boolean;
  /** True while the advanced part is open, on all screens about what a zone is like. */
  readonly 'smart-attributes'?: { readonly 'advanced-collapsed?'?: boolean };
  readonly editable?: { readonly 'smart-attributes-advanced-details-items'?: boolean };
}

/** The record of one completed fetch. */
export interface FetchMeta {
  readonly page?: number;
  readonly 'per-page'?: number;
  readonly at?: number;
}

/** A named repeating timer that runs. */
export interface DurableInterval {
  readonly ms: number;
  readonly run: () => void;
  readonly handle: ReturnType<typeof setInterval>;
}

export interface PipelineSubscription {
  readonly handler: (event: never) => unknown;
}

/** Whether people follow a device's flow on its dial, and wait for the first report. */
export interface FlowRecord {
  readonly 'show?'?: boolean;
  readonly 'loading?'?: boolean;
}

/** All state of the app. */
export interface AppDb {
  readonly system?: SystemInfo;
  readonly common?: Common;
  readonly config?: AppConfig;
  readonly records?: Records;
  readonly fetch?: Readonly<Record<string, Readonly<Record<string, FetchMeta>>>>;
  /** How often each thing is being asked for right now. */
  readonly fetching?: Readonly<Record<string, number>>;
  /** The days of a device's history that are still on their way, by what was asked for; none before the cloud has listed them. */
  readonly 'days-to-come'?: Readonly<Record<string, readonly string[]>>;
  readonly forms?: Forms;
  readonly programs?: {
    /** The slot that people chose on the Programs tab, while they decide what to do with it. */
    readonly 'program-letter-being-edited'?: string;
    /** What each timer is known to hold, by the letters of its places. */
    readonly held?: Readonly<Record<string, Readonly<Record<string, HeldProgram>>>>;
  };
  readonly flow?: Readonly<Record<string, FlowRecord>>;
  readonly onboarding?: Onboarding;
  readonly sockets?: Sockets;
  readonly intervals?: Readonly<Record<string, DurableInterval>>;
  readonly pipeline?: Readonly<Record<string, Readonly<Record<string, PipelineSubscription>>>>;
  readonly navigation?: { readonly tab?: string };
  /** What screens want to be done with the photo that the camera takes for them. */
  readonly 'on-capture'?: Readonly<Record<string, (photo: string) => void>>;
}
