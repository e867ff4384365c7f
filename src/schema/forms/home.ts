/** What people are about to do at home. */
export interface HomeForm {
  /** The choices of how long a rain delay lasts are open. */
  readonly 'show-rain-buttons'?: boolean;
  /** The days of a longer delay, while they are chosen. */
  readonly 'rain-delay-days'?: number;
  /** Notices about a delay that were read, each with the start of the run that it was about. */
  readonly 'dismissed-delays'?: Readonly<Partial<Record<'pump' | 'rain', string>>>;
  /** The name of the device that was removed while people worked with it. */
  readonly 'removed-device'?: string;
}
