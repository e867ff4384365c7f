/** A Wi-Fi network that a device hears. */
export interface AccessPoint {
  readonly ssid: string;
  readonly sec_type?: string;
  readonly rssi: number;
}

/** A fixed address in dotted form, for networks that hand out none. A field that was never filled is absent. */
export interface Ipv4Config {
  readonly ipv4_address?: string | undefined;
  readonly ipv4_subnet_mask?: string | undefined;
  readonly ipv4_gateway?: string | undefined;
  readonly ipv4_primary_dns?: string | undefined;
  readonly ipv4_secondary_dns?: string | undefined;
}

/** The network that a device shall join, as people enter it. */
export interface WifiForm extends Ipv4Config {
  readonly ssid?: string | undefined;
  readonly sec_type?: string | undefined;
  /** What the first timers with Wi-Fi tell in its place, and want to hear again as it was. */
  readonly sec?: unknown;
  readonly password?: string | undefined;
  /** False for a fixed address. */
  readonly use_dhcp?: boolean;
}

/** Something that people can choose to do. */
export interface WayOn {
  readonly label: string;
  readonly run: () => unknown;
}

/** What came of an attempt that went otherwise than people wanted, and what they can do about it. */
export interface TroubleWording {
  readonly title?: string;
  readonly text: string;
  /** The likeliest first. */
  readonly hints?: readonly string[];
  /** What it is about, in place of a warning sign. */
  readonly picture?: 'sim-card' | 'network-cable';
  /** Opens the phone's settings where they are to blame. */
  readonly 'open-settings'?: () => Promise<void>;
  /** What else they can do. */
  readonly other?: WayOn;
  /** The likeliest way on. Without one, people change something first. */
  readonly main?: WayOn;
}

/** An attempt to bring the device online, as its dialog tells of it. */
export interface NetworkAttempt {
  readonly status?: string;
  /** What it consists of, and how much of that is done. */
  readonly stages?: readonly string[];
  readonly done?: number;
  /** What people can do in place of waiting. */
  readonly other?: WayOn;
  readonly trouble?: TroubleWording;
}

/** What the set-up of a device's network notes. */
export interface NetworkStep {
  /** What opens the device: base64, and the same for all attempts of one pass. */
  readonly 'network-key'?: string;
  readonly 'mesh-device-id'?: number;
  /** People want to use it by Bluetooth only, though they have a hub. */
  readonly 'alone?'?: boolean;
  readonly 'wifi-ap-list'?: { readonly 'ap-list'?: readonly AccessPoint[]; readonly ap?: WifiForm };
  readonly 'wifi-ap-advanced'?: { readonly ap?: WifiForm };
  readonly 'ethernet-advanced'?: Ipv4Config;
}
