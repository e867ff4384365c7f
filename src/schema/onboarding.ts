import type { Address, DeviceRecord, WateringRestrictions, Zone } from './device';
import type { LandscapeDescription } from './landscape';
import type { NetworkStep } from './network';

/** Each can also be set up for Bluetooth alone. */
type Family = 'rk40' | 'rk41' | 'rk42' | 'dp41' | 'dp41g2' | 'dp5x' | 'jnv' | 'pdg';

/** What people set up, and how it gets connected. `models/onboarding` tells which flow is a narrower form of which. */
export type Flow = `onboarding/${
  | Family
  | `${Family}-bt-only`
  | `jnv-${'wifi' | 'ethernet' | 'cellular'}`
  | 'dp41-tl1'
  | 'tl1'
  | 'flood-sensor'
  | 'bt-only'
  | 'cellular'
  | 'ethernet'
  | 'hub'
  | 'irrigation'}-flow`;

/** The steps of a set-up, in the order in which they come. Those that don't concern a device are passed over. */
export const stepIds = [
  'setup-onboarding',
  'preinstruction',
  'device-id',
  'bootloader-recovery',
  'network-connect',
  'firmware-updater',
  'device-name',
  'device-location',
  'zone-connect',
  'pump-connect',
  'rain-sensor-connect',
  'flow-meter-connect',
  'zone-test',
  'smart-setup',
  'flood-sensor-setup',
  'finish-setup',
] as const;

export type StepId = (typeof stepIds)[number];

/** The device that is being set up: the cloud's record as far as it is known, which has an id once it was saved. */
export interface OnboardingDevice extends Partial<DeviceRecord> {
  /** How the app talks to it meanwhile. */
  readonly 'socket-type'?: 'ble' | 'tcp' | 'websocket';
}

/** Work between two steps, which a dialog shows. */
export interface Interstep {
  readonly 'show-modal'?: boolean;
  readonly status?: string;
  readonly error?: string;
  readonly 'retry-fn'?: () => void;
  /** Opens the phone's settings where they may be to blame. */
  readonly 'open-settings'?: (() => Promise<void>) | undefined;
}

/** A zone as people describe it for smart watering. The device's own zone learns of it once they are through with it. */
export interface SmartSetupZone extends Zone {
  readonly landscape_description?: Partial<LandscapeDescription>;
  readonly 'setup-complete'?: boolean;
  /** It began with another zone's answers: there is nothing left to ask, only to look through. */
  readonly 'answered?'?: boolean;
}

/** What a controller's zones are asked about, one question for all of them. */
export type ZoneTrait = 'soil' | 'plant' | 'sprinkler' | 'sunlight' | 'rainfall' | 'slope';

/** The figures that a type stands for. */
export type TraitFigures = Partial<LandscapeDescription> & Pick<Zone, 'slope_grade'>;

export interface SmartSetup {
  readonly zones?: Readonly<Record<number, SmartSetupZone>>;
  /** The zones that smart watering looked after before anybody was asked. */
  readonly 'smart-before'?: readonly number[];
  readonly 'watering-restrictions'?: WateringRestrictions;
  /** The types that are in the garden, each with its figures as people have adjusted them. */
  readonly 'selected-types'?: {
    readonly [Trait in ZoneTrait]?: Readonly<Record<string, TraitFigures>>;
  };
}

export interface Place {
  readonly latitude: number;
  readonly longitude: number;
}

/** What each step notes while people are in it. It is gone before the next device of the pass. */
export interface StepState {
  readonly interstep?: Interstep;
  readonly 'device-id'?: {
    /** What the label of a box lists. */
    readonly 'scanned-devices'?: readonly { readonly mac_address: string; readonly device_model: string }[];
    /** The addresses of those that people want to set up. */
    readonly 'selected-devices'?: readonly string[];
  };
  readonly 'network-connect'?: NetworkStep;
  /** The address being typed, or the middle of the map. */
  readonly 'device-location'?: {
    readonly location?: { readonly address?: Address; readonly region?: Place };
  };
  /** The temperatures being typed at which a flood sensor warns. */
  readonly 'flood-sensor-setup'?: DeviceRecord['temp_alarm_thresholds'];
  readonly 'smart-setup'?: SmartSetup;
  /** The zones that people have taken out. */
  readonly 'zone-connect'?: readonly Zone[];
  readonly [step: string]: unknown;
}

/** One pass of a set-up. It is there only while somebody sets something up. */
export interface Onboarding {
  readonly flow?: Flow;
  readonly 'current-device'?: OnboardingDevice;
  /** Found together with the current one, and still to come. */
  readonly 'devices-to-onboard'?: readonly OnboardingDevice[];
  readonly 'devices-onboarded'?: readonly OnboardingDevice[];
  readonly 'step-state'?: StepState;
  /** A step saves the device and moves on: pressing again does nothing. */
  readonly 'navigating?'?: boolean;
  readonly 'preloading?'?: boolean;
  /** People have put the phone away since it began. */
  readonly 'was-put-away?'?: boolean;
  /** The addresses of the device that people chose on the page about resetting it, and of one that keeps silent. */
  readonly reset?: { readonly selected?: string; readonly silent?: string };
}
