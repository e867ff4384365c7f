import type { DeviceFleet } from './devices/fleet';
import type { DeviceRecord } from '@/schema/device';
import type { Incoming } from './http/respond';
import type { Sockets } from './cloud/sockets';
import type { Tables } from './cloud/tables';

/** A field that the app knows nothing of: whoever sends a record back sends it along. */
const field = 'remark';
const before = 'Bought in spring';
const after = 'To be winterised';

const withRemark = <Item extends object>(item: Item, text: string) => ({ ...item, [field]: text });
const isRemarked = (item: object, text: string) => Reflect.get(item, field) === text;

interface Parts {
  readonly tables: Tables;
  readonly devices: DeviceFleet;
  readonly sockets: Sockets;
}

/**
 * Somebody else with the same devices. As soon as an app knows one, they change something about it, its zones and its
 * programs, and look how it is. What they changed has to stand, whatever the app saves.
 */
export class Company {
  readonly #parts: Parts;
  readonly #seen = new Set<string>();

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  /** What everything carries before somebody changes it. */
  prepare(): void {
    const { devices, sprinkler_timer_programs: programs } = this.#parts.tables;
    for (const record of devices.all) this.#remark(record, before);
    for (const program of programs.all) programs.put(withRemark(program, before));
  }

  /** The cloud has answered that to an app. */
  readAlong({ method, url }: Incoming, answer: unknown): void {
    if (method !== 'GET' || !/^\/api\/devices(?:\/|$)/.test(url.pathname)) return;
    const told = this.#parts.tables.devices.all.filter(device => [answer].flat().includes(device));
    for (const device of told) if (!this.#seen.has(device.id)) this.#visit(device);
  }

  /** The names of what carries an old remark again: the app has undone a change of somebody else. */
  get undone(): readonly string[] {
    const { devices, sprinkler_timer_programs: programs } = this.#parts.tables;
    return [
      ...devices.all
        .filter(({ id }) => this.#seen.has(id))
        .flatMap(device => [device, ...(device.zones ?? [])]),
      ...programs.all.filter(({ device_id }) => this.#seen.has(device_id ?? '')),
    ]
      .filter(one => isRemarked(one, before))
      .map(({ name = '' }) => name);
  }

  #visit(device: DeviceRecord) {
    const { tables, devices, sockets } = this.#parts;
    this.#seen.add(device.id);
    this.#remark(device, after);
    for (const one of tables.sprinkler_timer_programs.all.filter(
      ({ device_id }) => device_id === device.id,
    )) {
      const program = tables.sprinkler_timer_programs.put(withRemark(one, after));
      sockets.tell(device, { event: 'program_changed', program, lifecycle_phase: 'update' });
    }
    devices.pass(device, { event: 'get_device_status_info' }, () => {});
  }

  #remark(device: DeviceRecord, text: string) {
    const zones = device.zones?.map(zone => withRemark(zone, text));
    this.#parts.tables.devices.put({ ...withRemark(device, text), ...(zones && { zones }) });
  }
}
