/*
 * Measures the work and memory that loading an account costs the app as its number of devices
 * grows. The script runs as two processes: started plainly it measures, and it forks itself with
 * the argument "cloud" to serve the simulated accounts. The child sends its address once it is up,
 * and only then does the parent load the app's modules and sign in to one account after another.
 */
import type { Session } from '@/schema/app-db';
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { performance } from 'node:perf_hooks';
import { runInNewContext } from 'node:vm';
import { setFlagsFromString } from 'node:v8';
import { startSimulator } from '@simulator/start';

/** How many devices the accounts have. */
const sizes = [75, 150, 300, 600];
const password = 'green-garden';
const emailOf = (size: number) => `owner-of-${size}@tavlo.test`;
const zones = Array.from({ length: 12 }, (_, i) => ({ station: i + 1, name: `Zone ${i + 1}` }));

/** The cloud has a process of its own, so that its work is not counted. */
async function runCloud() {
  const { url } = await startSimulator({
    seed: ({ accounts, tables }) => {
      for (const size of sizes) {
        const user_id = `owner${size}`;
        accounts.create({ email: emailOf(size), password }, user_id);
        for (let number = 0; number < size; number++) {
          // An id holds its owner and a number, such as owner75x0, so ids of different accounts
          // never clash.
          const id = `${user_id}x${number}`;
          tables.devices.put({ id, type: 'sprinkler_timer', name: id, user_id, zones });
          tables.device_authorizations.put({ id, device_id: id, user_id });
        }
      }
    },
  });
  process.send?.(url);
}

async function measure() {
  const cloud = fork(process.argv[1] ?? '', ['cloud']);
  // The child would go on serving after the measurement; the process.exit() at the end of
  // measure() brings this about.
  process.on('exit', () => cloud.kill());
  const [url] = await once(cloud, 'message');
  // Must be set before the imports below, which are dynamic so that modules reading the address as
  // they load find it.
  process.env.EXPO_PUBLIC_SIMULATOR_URL = String(url);
  const { fetch } = await import('@/data/fetch');
  const { startApp } = await import('@/data/testing/app');
  const { create } = await import('@/lib/http');
  const { read } = await import('@/db/core');

  setFlagsFromString('--expose-gc');
  // A flag set while running doesn't add gc to the global object that exists already, but a new
  // context gets it.
  const collectGarbage: () => void = runInNewContext('gc');
  const heapInUse = () => {
    collectGarbage();
    return process.memoryUsage().heapUsed;
  };
  // Kept for the results, as console.log is emptied on the next line.
  const print = console.log;
  console.log = () => {};

  const signIn = async (email: string): Promise<Session> => {
    const success = (session: unknown) => session as Session;
    const session = await create('session', { email, password }, { success });
    if (session === undefined || session instanceof Error) throw new Error(`${email} can't sign in`);
    return session;
  };

  async function load(size: number) {
    await startApp({ accounts: { signIn } }, emailOf(size));
    // Taken after signing in, so that the difference holds what the two fetches leave behind and
    // not the session.
    const heap = heapInUse();
    const start = performance.eventLoopUtilization();
    await fetch('all-devices');
    await fetch('device-authorizations-for-device-ids');
    // Milliseconds in which the event loop was busy; the time spent waiting for the cloud is idle
    // and not in it.
    const { active } = performance.eventLoopUtilization(start);
    const found = Object.keys(read('records.device_authorizations', {})).length;
    if (found !== size) throw new Error(`${found} of ${size} devices came`);
    // The requests are worked out, not counted: pages of 20 devices and one request for each
    // device, so 75 devices make 3 + 1 + 75 = 79.
    return { requests: Math.floor(size / 20) + 1 + size, active, bytes: heapInUse() - heap };
  }

  // A first round whose results are dropped, so that loading and compiling code doesn't weigh on
  // the sizes printed below.
  for (const size of sizes) await load(size);
  print('An account is loaded: the pages of its devices, and who may use each');
  for (const size of sizes) {
    const { requests, active, bytes } = await load(size);
    const shares = `${(active / size).toFixed(2)} ms and ${(bytes / size / 1024).toFixed(1)} KB a device`;
    print(`${size} devices: ${requests} requests, ${active.toFixed(0)} ms of work, ${shares}`);
  }
  process.exit();
}

void (process.argv[2] === 'cloud' ? runCloud() : measure());
