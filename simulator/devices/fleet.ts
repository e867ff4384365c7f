import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceRecord } from '@/schema/device';
import type { Clock } from '../clock';
import type { Tables } from '../cloud/tables';
import type { Faults } from '../faults';
import { SimulatedDevice, type DeviceState } from './device';
import { behavioursOf } from './families';

interface Parts {
  readonly clock: Clock;
  readonly faults: Faults;
  readonly tables: Tables;
  /** Brings people what a device said. */
  readonly tell: (device: DeviceRecord, event: DeviceEvent) => void;
}

const stateOf = (record: DeviceRecord): DeviceState => ({
  mac_address: record.mac_address ?? '',
  hardware_version: record.hardware_version ?? '',
  firmware_version: record.firmware_version ?? '',
  num_stations: record.num_stations ?? 0,
  status: record.status ?? {},
});

/** All devices there are, and their way to the cloud. */
export class DeviceFleet {
  readonly #devices = new Map<string, SimulatedDevice>();
  readonly #parts: Parts;

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  find(mac: string | undefined): SimulatedDevice | undefined {
    return this.#devices.get(mac ?? '');
  }

  /** Switches a device on; whether someone owns it already is the cloud's business. */
  add(state: DeviceState): SimulatedDevice {
    const device = new SimulatedDevice(this.#parts, state, behavioursOf(state.hardware_version));
    this.#devices.set(device.mac, device);
    device.connect({ send: event => this.#report(device, event), drop: () => {} });
    return device;
  }

  /** The cloud passes a command on to a device; one that is offline never gets it. */
  pass(record: DeviceRecord, command: DeviceCommand, drop: () => void): void {
    const device = this.find(record.mac_address);
    if (device && this.#isOnline(device)) device.hear(command, { drop });
  }

  /** The cloud notices who has come or gone. Whoever comes, or comes back, says hello. */
  follow(): void {
    for (const record of this.#parts.tables.devices.all) {
      const device = this.find(record.mac_address) ?? this.add(stateOf(record));
      const isConnected = this.#isOnline(device);
      if (record.is_connected === isConnected) continue;
      const since = isConnected ? { last_connected_at: this.#parts.clock.iso() } : {};
      this.#parts.tables.devices.put({ ...record, ...since, is_connected: isConnected });
      if (isConnected) device.wake();
    }
  }

  #isOnline(device: SimulatedDevice): boolean {
    return !this.#parts.faults.has(device.mac, 'offline');
  }

  #recordOf(device: SimulatedDevice): DeviceRecord | undefined {
    return this.#parts.tables.devices.all.find(record => record.mac_address === device.mac);
  }

  /** The cloud keeps the last that it heard of a device's state. */
  #report(device: SimulatedDevice, event: DeviceEvent) {
    const record = this.#recordOf(device);
    if (!record || !this.#isOnline(device)) return;
    const { status, firmware_version, num_stations } = device.state;
    this.#parts.tables.devices.put({ ...record, firmware_version, num_stations, status });
    this.#parts.tell(record, event);
  }
}
