/*
 * Plays the Wi-Fi of a phone: it lists the networks in the air and moves the phone onto a timer's
 * own network or off it. The other networks are listed but can't be joined here, because `join`
 * looks among the timers only. Where the phone is gets handed to the shared `OwnWifi`, not kept
 * here.
 */
import { type OwnWifi, hasOwnWifi, ownSsid } from '../own-wifi/own-wifi';
import type { DeviceFleet } from '../devices/fleet';
import type { Faults } from '../faults';
import type { SimulatedDevice } from '../devices/device';
import { heardNetworks } from './networks';
import { setTimeout as wait } from 'node:timers/promises';

interface Parts {
  readonly devices: DeviceFleet;
  readonly faults: Faults;
  readonly ownWifi: OwnWifi;
}

/** How long a phone takes to look around, and to join. */
const slowMs = 300;

/** The Wi-Fi of the phones: what they hear, and where they are. */
export class PhoneWifi {
  readonly #parts: Parts;

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  async list() {
    if (this.#parts.faults.hasPhone('joinsNoWifi')) throw new Error('No such module');
    await wait(slowMs);
    return [
      ...heardNetworks().map(({ ssid: SSID, rssi: level }) => ({ SSID, level })),
      ...this.#timers().map(timer => ({ SSID: ownSsid(timer), level: timer.state.status.rssi ?? -60 })),
    ];
  }

  async join(ssid: string): Promise<void> {
    await wait(slowMs);
    // Looked up after the wait, so a timer that closed its network meanwhile isn't found.
    const timer = this.#timers().find(one => ownSsid(one) === ssid);
    if (timer === undefined) throw new Error('Network not found');
    this.#parts.ownWifi.join(timer);
  }

  leave(): void {
    this.#parts.ownWifi.join();
  }

  #timers(): readonly SimulatedDevice[] {
    // A device that says nothing about `is_wifi_open` counts as open.
    return this.#parts.devices.all.filter(
      device => hasOwnWifi(device) && device.state.is_wifi_open !== false && !device.has('outOfReach'),
    );
  }
}
