export type EnvironmentName = 'dev' | 'alpha' | 'rc' | 'prod';

/** Where the cloud of one environment is; the login screen may choose another one. */
export interface ServerConfig {
  readonly server: EnvironmentName;
  readonly 'web-service-url': string;
  readonly 'web-socket-url': string;
  readonly 'system-status-url': string;
  readonly 'for-you-url': string;
  readonly 'help-content-url': string;
  /** The names that a device is told when it shall find the cloud by itself. */
  readonly 'device-gateway-urls': readonly string[];
  /** The hosts that may see the session's key. */
  readonly 'credential-hosts': readonly string[];
}

/** The settings of the environment that the app runs in. */
export interface AppConfig extends ServerConfig {
  readonly env: EnvironmentName;
  /** Hosts to which partners may send people back; none for any. */
  readonly 'redirect-hosts': readonly string[];
  readonly 'device-page-size': number;
  /** Where each of the first timers with Wi-Fi is found in its own network. */
  readonly 'timer-host': string;
  readonly 'timer-port': number;
  readonly app_version: string;
  readonly app_build_number: number;
  readonly 'app-store-url': string;
  readonly 'play-store-url': string;
  /** Where the maker explains things, each topic on a page of its own. */
  readonly 'help-url': string;
  readonly 'support-url': string;
  /** Where people read about the water meter that the app can be linked with. */
  readonly 'flume-url': string;
  /** Where people get the app of the valve service. */
  readonly 'derovive-app-ios-url': string;
  readonly 'derovive-app-android-url': string;
  readonly 'forum-url': string;
  /** The site that watches how dry it is, without a slash at its end. */
  readonly 'drought-url': string;
  readonly 'shop-url': string;
  readonly 'tl1g1-purchase-url': string;
  readonly 'tl1g2-purchase-url': string;
  /** The prefix of the app ids that this build makes. */
  readonly 'nebix-app-id': string;
  /** Where beta builds come from; absent in builds that get their updates from a store. */
  readonly 'update-info'?: { readonly url: string; readonly email: string; readonly password: string };
  readonly 'geocoding-url': string;
  readonly 'google-api-key': string;
  readonly 'chat-api-url': string;
  readonly 'chat-region': string;
  readonly 'chat-app': string;
  readonly 'pdg-enabled?': boolean;
  readonly 'can-skip-onboarding-firmware-updates?': boolean;
  readonly 'can-fake-firmware-downgrades?': boolean;
  readonly 'group-programming-enabled?': boolean;
  readonly 'overlap-enabled?': boolean;
  readonly 'show-pending?': boolean;
}
