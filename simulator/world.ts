/*
 * Builds one full set of the simulator's parts and wires them together around a shared clock,
 * shared tables and shared faults. Several parts need each other, so they get callbacks that name
 * constants declared further down. What a device tells goes from the fleet to the sockets, the
 * pushes and the valves, in that order.
 */
import { Clock, type ClockOptions } from './clock';
import { type Tables, emptyTables } from './cloud/tables';
import { type Weather, weatherFrom } from './cloud/weather';
import { Accounts } from './cloud/accounts';
import { Company } from './company';
import { DeviceFleet } from './devices/fleet';
import { Faults } from './faults';
import { Files } from './cloud/files';
import type { Habits } from './habits';
import { OwnWifi } from './own-wifi/own-wifi';
import { PhoneWifi } from './wifi/phone';
import { Pushes } from './cloud/pushes';
import { Radios } from './bluetooth/radios';
import { SmartWatering } from './cloud/smart-watering';
import { Sockets } from './cloud/sockets';
import { SupportDesk } from './support/desk';
import { shutValves } from './cloud/valves';

/** Everything that is there between one reset and the next. */
export interface World {
  /** Where the simulator is reached, without a slash at the end. */
  readonly url: string;
  readonly clock: Clock;
  readonly weather: Weather;
  readonly faults: Faults;
  readonly tables: Tables;
  readonly accounts: Accounts;
  readonly files: Files;
  readonly devices: DeviceFleet;
  readonly sockets: Sockets;
  readonly radios: Radios;
  readonly ownWifi: OwnWifi;
  readonly pushes: Pushes;
  readonly support: SupportDesk;
  readonly company: Company;
  readonly smartWatering: SmartWatering;
}

export function createWorld(url: string, habits: Habits, time: ClockOptions | undefined): World {
  const clock = new Clock(time);
  const tables = emptyTables();
  const accounts = new Accounts(tables.users);
  const pushes = new Pushes(tables);
  const files = new Files(url);
  // The four constants named here don't exist yet. The callback may run only after `createWorld`
  // has passed their declarations; called from within the constructor it would throw.
  const faults = new Faults(() => {
    devices.follow();
    sockets.follow();
    radios.follow();
    ownWifi.follow();
  });
  // The type is spelt out because the callbacks name `devices` within its own initializer, which
  // can keep TypeScript from inferring it.
  const devices: DeviceFleet = new DeviceFleet({
    clock,
    faults,
    tables,
    habits,
    // Files are found by the last part of the address: `x/y/a.bin` looks up `a.bin`, and an
    // address without a slash is taken whole.
    download: address => files.find(address.slice(address.lastIndexOf('/') + 1)),
    moved: () => {
      devices.follow();
      ownWifi.follow();
    },
    tell: (device, message) => {
      sockets.tell(device, message);
      pushes.report(device, message);
      shutValves(tables, device, message);
    },
  });
  const sockets: Sockets = new Sockets({ tables, accounts, faults, devices });
  const ownWifi = new OwnWifi(faults);
  // The phones get the same `ownWifi` that the world holds, so a network joined there counts for
  // the whole world.
  const radios = new Radios({ clock, devices, faults, wifi: new PhoneWifi({ devices, faults, ownWifi }) });
  // The first ten characters of the ISO time are the day without the hour. It is read once, so
  // this weather belongs to the day on which the world begins.
  const weather = weatherFrom(clock.iso().slice(0, 10));
  const smartWatering = new SmartWatering({
    clock,
    tables,
    weather,
    tell: (device, event) => sockets.tell(device, event),
    instruct: () => devices.follow(),
  });
  return {
    url,
    clock,
    weather,
    faults,
    tables,
    accounts,
    files,
    devices,
    sockets,
    radios,
    ownWifi,
    pushes,
    smartWatering,
    support: new SupportDesk(clock),
    company: new Company({ tables, devices, sockets }),
  };
}
