import { type News, newsOf } from './news';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { Tables } from './tables';
import type { User } from '@/schema/records';
import type { WebSocket } from 'ws';
import { mayUse } from './access';
import { randomUUID } from 'node:crypto';

/** A message as the phones' push services carry it. */
type PushData = Readonly<Record<string, string>>;

const wants = ({ preferences = {} }: User, { preference = 'push_notifications' }: News) =>
  preferences.push_notifications === true && preferences[preference] === true;

/** The phones' push service, and what the cloud writes to people through it. */
export class Pushes {
  /** The phones by the token under which the cloud finds them. */
  readonly #phones = new Map<string, WebSocket>();
  readonly #tables: Tables;

  constructor(tables: Tables) {
    this.#tables = tables;
  }

  add(phone: WebSocket): void {
    const token = randomUUID();
    this.#phones.set(token, phone);
    phone.on('close', () => this.#phones.delete(token));
    phone.send(JSON.stringify({ token }));
  }

  closeAll(): void {
    for (const phone of this.#phones.values()) phone.terminate();
  }

  /** Writes to whoever wants to know of such an event. */
  report(device: DeviceRecord, event: DeviceEvent): void {
    const news = newsOf(event, device.status);
    if (news) this.tell(device, news, {}, user => wants(user, news));
  }

  /** Writes to those who may use the device, and answers how many phones that reached. */
  tell(
    device: DeviceRecord,
    { text, words = [] }: News,
    more: PushData = {},
    isMeant: (user: User) => boolean = () => true,
  ): number {
    const { users, mobile_push_subscriptions: subscriptions } = this.#tables;
    const people = users.all.filter(user => mayUse(this.#tables, user, device) && isMeant(user));
    const data = {
      title_loc_key: `push.${text}.title`,
      body_loc_key: `push.${text}.body`,
      body_loc_args: JSON.stringify([device.name, ...words]),
      event: JSON.stringify({ device_id: device.id }),
      ...more,
    };
    const theirs = subscriptions.all.filter(({ user_id }) => people.some(({ id }) => id === user_id));
    return theirs.filter(({ id, token }) => {
      const isThere = this.#send(token, data);
      // A token that the push service no longer knows will never be good again.
      if (!isThere) subscriptions.remove(id);
      return isThere;
    }).length;
  }

  #send(token: string, data: PushData): boolean {
    const phone = this.#phones.get(token);
    phone?.send(JSON.stringify({ id: randomUUID(), data }));
    return phone !== undefined;
  }
}
