/*
 * Keeps accounts, passwords and keys for signing in. The users live in a table that is handed in,
 * while passwords and keys stay in maps here, both tied to the user's id. Signing in and creating
 * an account both end by giving out a fresh key, which later leads back to its user. A forgotten
 * password goes through a kept mail, whose code is good for one change.
 */
import { type Fields, textOf } from '../http/fields';
import { Refusal, badField, notAuthorized, notFound } from './refusal';
import { type Table, newId } from './tables';
import { randomInt, randomUUID } from 'node:crypto';
import type { User } from '@/schema/records';

export interface Login {
  readonly user_id: string;
  readonly nebix_api_key: string;
  readonly roles: readonly string[];
}

/** A message that the cloud would send by e-mail. */
export interface Mail {
  readonly to: string;
  readonly password_reset_token: string;
}

/** The cloud takes no shorter password. */
const shortestPassword = 6;

/** What a new account is told about until its owner says otherwise. */
const preferences = {
  units: 'imperial',
  push_notifications: false,
  notify_rain_delay: false,
  notify_freeze_delay: false,
  notify_watering_in_progress: false,
  notify_watering_complete: false,
  notify_device_fault: false,
  notify_mode_change: false,
};

/** Who may sign in, and who is signed in. */
export class Accounts {
  readonly mails: Mail[] = [];
  readonly #users: Table<User>;
  readonly #passwords = new Map<string, string>();
  readonly #keys = new Map<string, string>();

  constructor(users: Table<User>) {
    this.#users = users;
  }

  /** The person whose key that is. */
  userOf(key: string | undefined): User | undefined {
    return this.#users.find(this.#keys.get(key ?? '') ?? '');
  }

  signIn(email: unknown, password: unknown): Login {
    const user = this.#withEmail(email);
    // An unknown e-mail and a wrong password get the same refusal, so the answer does not tell
    // which of them was wrong.
    if (!user || this.#passwords.get(user.id) !== password) throw notAuthorized(401);
    return this.#login(user);
  }

  create({ password, ...fields }: Fields, id: string = newId()): User & Login {
    const email = textOf(fields.email).trim();
    if (!/^[^@\s]+@[^@\s]+$/.test(email)) throw badField('email', 'is not valid');
    if (this.#withEmail(email)) throw badField('email', 'must be unique');
    // Checked before the record is written, although setPassword checks again: otherwise a short
    // password would leave an account that nobody can sign in to.
    this.#mustHold(password);
    const user = this.#users.merge(id, { roles: ['user'], preferences, ...fields, email });
    this.setPassword(id, password);
    return { ...user, ...this.#login(user) };
  }

  setPassword(id: string, password: unknown): void {
    this.#mustHold(password);
    this.#passwords.set(id, textOf(password));
  }

  sendResetToken(email: unknown): void {
    const user = this.#withEmail(email);
    if (!user) throw notFound();
    // The upper limit is exclusive, so the code has six digits, from 100000 to 999999.
    this.mails.push({ to: textOf(user.email), password_reset_token: String(randomInt(100_000, 1_000_000)) });
  }

  resetPassword(token: unknown, password: unknown): void {
    const mail = this.mails.findLast(one => one.password_reset_token === token);
    const user = this.#withEmail(mail?.to);
    if (!mail || !user) throw notFound();
    this.setPassword(user.id, password);
    // Taken away only after the new password was accepted: one that is too short throws above and
    // leaves the code usable.
    this.mails.splice(this.mails.indexOf(mail), 1);
  }

  /** The account is gone, and with it every key. */
  remove(id: string): void {
    this.#users.remove(id);
    this.#passwords.delete(id);
    for (const [key, owner] of this.#keys) if (owner === id) this.#keys.delete(key);
  }

  #mustHold(password: unknown) {
    if (textOf(password).length < shortestPassword)
      throw new Refusal(422, { message: 'password is too short' });
  }

  #withEmail(email: unknown): User | undefined {
    // Both sides are compared in lower case, so an address that differs only in capitals counts as
    // the same account.
    const wanted = textOf(email).trim().toLowerCase();
    return this.#users.all.find(user => user.email?.toLowerCase() === wanted);
  }

  #login(user: User): Login {
    const key = randomUUID();
    this.#keys.set(key, user.id);
    return { user_id: user.id, nebix_api_key: key, roles: user.roles ?? [] };
  }
}
