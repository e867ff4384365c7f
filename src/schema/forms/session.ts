/** What went wrong on one of the screens around signing in. */
export type SessionProblem =
  | 'no-network'
  /** The cloud answers, but not as it should. */
  | 'cloud-trouble'
  /** Fields that are needed are empty. */
  | 'incomplete'
  | 'login-refused'
  | 'email-must-be-unique'
  | 'email-refused'
  | 'account-refused'
  | 'email-not-found'
  | 'password-mismatch'
  | 'code-not-found'
  | 'password-weak';

/** What people enter on the screens around signing in. They share it: an e-mail is typed once. */
export interface SessionData {
  readonly email?: string;
  readonly 'email-confirm'?: string;
  readonly 'first-name'?: string;
  readonly 'last-name'?: string;
  readonly password?: string;
  readonly 'password-confirm'?: string;
  readonly 'reset-token'?: string;
}

export interface SessionForm {
  readonly data?: SessionData;
  readonly state?: {
    readonly errors?: SessionProblem;
    /** The cloud has not answered yet. */
    readonly 'busy?'?: boolean;
  };
  /** What the cloud has made for the person, who can log in with it now. */
  readonly done?: 'password-reset' | 'account-created';
}

/** How far the first load after a login is. */
export interface DownloadForm {
  readonly state?:
    | 'session.loading-user'
    | 'session.loading-devices'
    | 'session.not-loaded'
    | 'session.login-over';
}
