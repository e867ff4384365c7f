/** What the dialog says about the command that people gave last. */
export interface CommandForm {
  readonly state?: {
    readonly title: string;
    readonly body: string;
    /** How far it is. It has failed when the device does not say that it is done. */
    readonly step: 'sent' | 'failed';
    /** The device whose water may run meanwhile. */
    readonly stop?: string;
  };
}
