import type { EditedRecord } from './edited-record';
import type { User } from '../records';

/** A partner's page that somebody agrees on: what follows once they have. */
export interface PartnerLink {
  readonly state?: () => Promise<void>;
}

/** What people enter in the area of their account. */
export interface MyTavloForms {
  readonly 'tavlo-account'?: EditedRecord<User>;
  readonly 'flume-auth'?: PartnerLink;
  readonly 'derovive-auth'?: PartnerLink;
}
