import type * as setUp from './set-up';
import { type Page, pages } from './pages';
import type { Flow } from '@/schema/onboarding';
import type { SimulatedDevice } from '@simulator/devices/device';
import type { Simulator } from '@simulator/simulator';
import { hasOwnWifi } from '@simulator/own-wifi/own-wifi';
import { resetByHand } from '@simulator/devices/boxes';
import { vi } from 'vitest';
import { wifi } from '@simulator/wifi/networks';

/* Somebody sets up what they have bought, page by page. The test has to mock `@/lib/navigation` with `navigation`. */

export type App = typeof setUp;

export interface Person {
  readonly app: App;
  readonly flow: Flow;
  readonly devices: readonly SimulatedDevice[];
  readonly mac_address: string | undefined;
  /** Fires when they leave the page. */
  readonly visit: AbortSignal;
}

const isOwn = ({ devices }: Person, mac: string) => devices.some(device => device.mac === mac);

async function find(person: Person): Promise<void> {
  const { app, devices, visit } = person;
  // Some have no Bluetooth, but a Wi-Fi of their own.
  if (devices.some(hasOwnWifi)) return app.connectToTimerAp();
  const found = await app.findDevice(visit);
  if (found.outcome === 'found') app.showFound(found.device);
  if (found.outcome === 'in-use') pages.navigate('onboarding.device-id.reset');
  // They read that they have it already, and go on with the next one or home.
  const [own] = app.heardDevices(app.modelToFind()).flatMap(record => app.ownRecordOf(record) ?? []);
  if (found.outcome !== 'not-found' || own === undefined) return;
  if (app.hasNext()) app.passOver(own);
  else pages.navigate('onboarding.finish.congrats-all-done');
}

/** Holds the button of a device that doesn't know its new owner, and looks for it again. */
async function reset(person: Person): Promise<void> {
  const { app, devices, visit } = person;
  app.clearDiscoveredDevices();
  await app.scan().catch(() => {});
  const chosen = app.heardToReset().find(({ mac_address }) => isOwn(person, mac_address));
  const device = devices.find(({ mac }) => mac === chosen?.mac_address);
  if (chosen === undefined || device === undefined) return void pages.goBack();
  if (!app.isFree(chosen)) resetByHand(device);
  const found = await app.findReset(device.mac, visit);
  if (found.outcome === 'found') await app.pickDevice(found.device);
}

async function chooseSensors({ app, devices }: Person): Promise<void> {
  const look = () => {
    app.clearDiscoveredDevices();
    return app.scan().catch(() => {});
  };
  await look();
  const inUse = app.devicesNear().filter(record => !app.isFree(record));
  for (const { mac_address } of inUse) {
    for (const device of devices) if (device.mac === mac_address) resetByHand(device);
  }
  // Only then does the phone hear that they can be set up.
  if (inUse.length > 0) await look();
  const near = app.devicesNear().filter(app.isFree);
  if (near.length > 0) await app.setupAll(near);
}

const next = (step: Parameters<App['nextStep']>[0]) => (person: Person) => person.app.nextStep(step);
const online = next('network-connect');

/** What the buttons do that lead on, page by page. */
const ways: Readonly<Record<string, (person: Person) => unknown>> = {
  'onboarding.core': ({ app, flow }) => app.setupFlow(flow),
  'onboarding.device-id.find-device': find,
  'onboarding.device-id.device-found': ({ app, mac_address = '' }) => {
    const record = app.read(['sockets', 'ble', 'devices', mac_address]);
    return record === undefined ? pages.goBack() : app.chooseDevice(record);
  },
  'onboarding.device-id.jnv-found': ({ app, mac_address = '' }) => {
    const record = app.read(['sockets', 'ble', 'devices', mac_address]);
    return record === undefined ? pages.goBack() : app.chooseDevice(record, 'onboarding/jnv-wifi-flow');
  },
  'onboarding.device-id.wifi-pairing': ({ app }) => app.confirmTimerWifi(),
  'onboarding.device-id.reset': reset,
  'onboarding.device-id.fs-qr-scan': chooseSensors,
  'onboarding.factory-reset-required': ({ app, devices }) => {
    const current = app.read('onboarding.current-device.mac_address');
    for (const device of devices) if (device.mac === current) resetByHand(device);
    return app.nextStep('preinstruction');
  },
  'onboarding.network-connect.wifi-ap-list': ({ app }) => app.connectAp({ ...wifi.home }),
  'onboarding.network-connect.mesh-client-how-to-connect': ({ app }) =>
    app.joinHub(app.getBridgedMeshes()[0]!),
  'onboarding.network-connect.mesh-client-success': online,
  'onboarding.network-connect.network-topology-client-success': online,
  'onboarding.network-connect.network-topology-client-how-to-connect': ({ app }) => app.goOnWithoutNetwork(),
  'onboarding.firmware-updater': next('firmware-updater'),
  'onboarding.device-name.device-name': next('device-name'),
  'onboarding.device-location.address': ({ app }) => app.saveAddress({ country: 'US', postal_code: '93101' }),
  'onboarding.device-location.map': ({ app }) => {
    app.write('onboarding.step-state.device-location.location.region', { latitude: 34, longitude: -119 });
    return app.saveRegion();
  },
  'onboarding.device-location.fs-device-location': ({ app }) => app.saveRoom('Kitchen'),
  'onboarding.zone-connect': ({ app }) => {
    app.setWiredStations([1]);
    return app.nextStep('zone-connect');
  },
  'onboarding.pump-connect.jnv.select-pumps': ({ app }) => app.goOnWithout('pump'),
  'onboarding.rain-sensors-connect.jnv.rain-sensors': ({ app }) => app.goOnWithout('rain-sensor'),
  'onboarding.flow-meters-connect.jnv.flow-meters': ({ app }) => app.goOnWithout('flow-meter'),
  // Where only Bluetooth leads, whoever chose smart watering would wait for it in vain.
  'onboarding.smart-setup.custom-or-smart': ({ app }) =>
    app.isCloudCapable({ id: '', ...app.read('onboarding.current-device') })
      ? app.chooseCustom()
      : pages.navigate('onboarding.core'),
  'onboarding.flood-sensor-setup.settings': ({ app }) => app.saveLimits(false),
};

function wayOn(name: string): (person: Person) => unknown {
  if (name.startsWith('onboarding.preinstruction')) return next('preinstruction');
  if (name.startsWith('onboarding.zone-connect')) return ways['onboarding.zone-connect']!;
  if (name.startsWith('onboarding.zone-test')) return next('zone-test');
  return ways[name] ?? (() => pages.navigate('onboarding.core'));
}

/** Each time it is another phone, or one with the app installed anew. */
export async function openApp(simulator: Simulator): Promise<App> {
  vi.resetModules();
  const app = await import('./set-up');
  await app.startApp(simulator, 'new@tavlo.test');
  app.write('system.os', 'android');
  app.setLocale('en_US');
  pages.startOver('home.core');
  await app.fetch('devices');
  return app;
}

/** Nothing of what the phone was doing goes on, and nothing is taken back. */
export async function switchOff(app: App): Promise<void> {
  app.write('common.session', {});
  await app.disconnect();
}

export const lastPage = 'onboarding.finish.congrats-all-done';

/** One set-up: what people see, and what they press. */
export class Walk {
  readonly #flow: Flow;
  readonly #devices: readonly SimulatedDevice[];
  #visit = new AbortController();
  #page: Page | undefined;
  #isBusy = false;
  /** The pages that they came by, and what went wrong there. */
  readonly log: string[] = [];

  constructor(flow: Flow, devices: readonly SimulatedDevice[]) {
    this.#flow = flow;
    this.#devices = devices;
  }

  note(line: string): void {
    if (this.log.at(-1) !== line) this.log.push(line);
  }

  /** They look at that phone. */
  look(app: App): Person {
    if (this.#page !== pages.top()) {
      this.#visit.abort();
      this.#visit = new AbortController();
      this.#isBusy = false;
    }
    this.#page = pages.top();
    const [, { mac_address } = {}] = this.#page;
    return { app, flow: this.#flow, devices: this.#devices, mac_address, visit: this.#visit.signal };
  }

  /** They press what leads on, if the app waits for that. After a failure they try again, unless they give up. */
  press(person: Person, givesUp: () => boolean = () => false): void {
    const { app, visit } = person;
    const [name] = pages.top();
    const { trouble } = app.read(app.attemptPath) ?? {};
    const between = app.read(app.interstepModalPath);
    if (trouble !== undefined) {
      this.note(`${name}: reads "${trouble.text}"`);
      if (trouble.main === undefined || givesUp()) {
        app.cancelAttempt();
        void trouble.other?.run();
      } else void trouble.main.run();
    } else if (between?.error !== undefined) {
      this.note(`${name}: reads "${between.error}"`);
      between['retry-fn']?.();
    } else if (app.read(app.attemptPath) === undefined && between === undefined && !this.#isBusy) {
      this.note(name);
      this.#isBusy = true;
      void Promise.resolve(wayOn(name)(person))
        .catch(failure => this.note(`fails: ${String(failure)}`))
        .finally(() => {
          if (!visit.aborted) this.#isBusy = false;
        });
    }
  }
}
