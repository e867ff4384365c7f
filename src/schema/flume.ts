/** A water meter, or something else, of the linked meter service. */
export interface FlumeDevice {
  readonly id: string;
  readonly type?: number;
  readonly name?: string;
  readonly last_seen?: string;
}

export interface FlumeLocation {
  readonly id: string;
  readonly name?: string;
  readonly devices?: readonly FlumeDevice[];
}
