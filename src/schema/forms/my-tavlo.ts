import type { DeroviveDeviceConfig } from '../derovive';
import type { EditedRecord } from './edited-record';
import type { User } from '../records';

/** Where it is noted what follows once somebody has agreed on a partner's page. */
export type LinkPath = `forms.my-tavlo.${'flume' | 'derovive'}-auth.state`;

interface PartnerLink {
  readonly state?: (signal: AbortSignal) => Promise<void>;
}

/** What people enter in the area of their account. */
export interface MyTavloForms {
  readonly 'tavlo-account'?: EditedRecord<User>;
  readonly 'flume-auth'?: PartnerLink;
  readonly 'derovive-auth'?: PartnerLink;
  /** What makes one of the linked valves shut the water off. */
  readonly 'derovive-config'?: EditedRecord<DeroviveDeviceConfig>;
}
