/*
 * Runs the simulated cloud and Expo's development server side by side, and prints how to sign in
 * once the app can be opened. The cloud comes first because Expo is handed its address at the
 * start. When Expo ends, this process ends with it.
 */
import { demoPassword, people } from '@simulator/seed/people';
import { freePort, start } from './processes';
import { real } from '@simulator/habits';
import { startSimulator } from '@simulator/start';
import { unbox } from '@simulator/devices/boxes';
import { setTimeout as wait } from 'node:timers/promises';
import { wifi } from '@simulator/wifi/networks';

async function choosePort(setting: string, usual: number): Promise<number> {
  // The environment goes before the usual port. With 8081 and 8082 in use, 8083 is taken and the
  // change is told.
  const wanted = Number(process.env[setting] ?? usual);
  const port = await freePort(wanted);
  if (port !== wanted) console.log(`Port ${wanted} is in use, so ${port} it is. ${setting} names another.`);
  return port;
}

/** What Expo says when all goes well. */
const routine = /^(?:Starting |Waiting on |Logs for |Skipping TypeScript|Web Bundled |\s*$)/;

/**
 * False while nothing listens yet or the answer is an error, so that main asks again.
 */
async function isUp(url: string): Promise<boolean> {
  const response = await fetch(url).catch(() => undefined);
  if (!response?.ok) return false;
  // The first visit would wait for the bundle, so it is built now.
  const [, bundle] = /<script src="([^"]+)"/.exec(await response.text()) ?? [];
  // In HTML an "&" within an address is written "&amp;", which must be undone before fetching. A
  // bundle that can't be fetched doesn't hold up the start.
  if (bundle !== undefined) await fetch(new URL(bundle.replaceAll('&amp;', '&'), url)).catch(() => undefined);
  return true;
}

async function main() {
  const simulator = await startSimulator({
    port: await choosePort('SIMULATOR_PORT', 8090),
    habits: real,
  });
  unbox(simulator, 'rk42');
  const port = await choosePort('PORT', 8081);
  const expo = start('expo', ['start', '--offline', '--port', String(port)], {
    EXPO_PUBLIC_SIMULATOR_URL: simulator.url,
  });
  for (const stream of [expo.stdout, expo.stderr]) {
    stream?.on('data', (text: Buffer) => {
      const lines = text
        .toString()
        .split('\n')
        .filter(line => !routine.test(line));
      if (lines.length > 0) console.log(lines.join('\n'));
    });
  }
  // The code is null when a signal ended Expo; that counts as failure, 1.
  expo.on('exit', code => process.exit(code ?? 1));

  const address = `http://localhost:${port}`;
  while (!(await isUp(address))) await wait(200);
  const { ssid, password } = wifi.home;
  console.log(`${address} · sign in as ${people.demo.email} with ${demoPassword}`);
  console.log(`${people.keeper.email} looks after 25 devices`);
  console.log(`${people.new.email} has none yet, but an outdoor timer (RK42) that waits to be set up`);
  console.log(`The Wi-Fi “${ssid}” has the password ${password}`);
}

void main();
