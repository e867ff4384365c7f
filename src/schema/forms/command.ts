/** What the dialog says about the command that people gave last. */
export interface CommandForm {
  readonly state?: {
    readonly device_id: string;
    readonly title: string;
    readonly body: string;
    /** How far it is. It has failed when the device does not say that it is done. */
    readonly step: 'sent' | 'failed';
    /** Its water may run meanwhile: people can stop that. */
    readonly mayWater: boolean;
  };
}
