/** A water valve of the linked valve service. */
export interface DeroviveValve {
  readonly uid: string;
  readonly name?: string;
  readonly motor_state?: string;
  readonly active?: boolean;
  /** How many alerts nobody has dealt with. */
  readonly alert_count?: number;
  readonly [field: string]: unknown;
}

export interface DeroviveLocation {
  readonly uid: string;
  readonly name?: string;
  readonly user_id?: string;
  readonly devices?: readonly DeroviveValve[];
  readonly [field: string]: unknown;
}

/** One of the person's devices that a valve listens to, with a switch for each event. */
export interface DeroviveLinkedDevice {
  readonly device_id: string;
  readonly valve_shutoff_failure?: boolean;
  readonly off_mode_on_shutoff?: boolean;
  readonly flood_alert?: boolean;
}

export interface DeroviveDeviceConfig {
  readonly derovive_location_id?: string;
  readonly derovive_location_name?: string;
  readonly derovive_device_id?: string;
  readonly derovive_device_name?: string;
  readonly devices?: readonly DeroviveLinkedDevice[];
}

export interface DeroviveConfig {
  readonly id: string;
  readonly user_id?: string;
  readonly derovive_device_config?: readonly DeroviveDeviceConfig[];
}
