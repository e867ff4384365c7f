/** What people are about to do at home. */
export interface HomeForm {
  /** How many hours a rain delay is to last, while people choose. */
  readonly 'rain-delay-hours'?: number;
  /** What the choice of several days stands at, also while another one is chosen. */
  readonly 'rain-delay-days'?: number;
  /** Notices about a delay that were read, each with the start of the run that it was about. */
  readonly 'dismissed-delays'?: Readonly<Partial<Record<'pump' | 'rain', string>>>;
  /** The name of the device that was removed while people worked with it. */
  readonly 'removed-device'?: string;
}
