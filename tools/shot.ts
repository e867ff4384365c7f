import { type Page, chromium } from '@playwright/test';
import { conditions, unboxByName } from '@simulator/devices/boxes';
import { isStateName, showState, states } from '@simulator/devices/states';
import { phones, setTextSize, signInBeforehand, touch } from './phone';
import { shiftTime, startMorning } from './time';
import { buildWeb } from './web-build';
import { findBrowser } from './browser';
import { parseArgs } from 'node:util';
import { startSimulator } from '@simulator/start';

const usage = `npm run shot -- [route] [options]
  --account demo   whose phone it is: demo, new, kim (a neighbour), or none for someone signed out
  --state watering what the garden is at: ${Object.keys(states).join(', ')}
  --second 30      for how long it has been so
  --new rk42       a device beside the phone that is to be set up; may come several times, and in a state of
                   its own, such as jnv:no-sim (${Object.keys(conditions).join(', ')})
  --press "Next"   presses what is called so, once the screen is there; may come several times
  --size large     or small, the smallest phone that people still have
  --font 1.3       larger texts, as the phone's settings offer them
  --language he-IL the phone's language; Hebrew mirrors the layout
  --dark           the dark theme
  --pro            the edition for professionals
  --out file.png   where the picture goes; else shots/<route>.png`;

const options = {
  account: { type: 'string', default: 'demo' },
  state: { type: 'string', default: 'scheduled' },
  second: { type: 'string' },
  new: { type: 'string', multiple: true },
  press: { type: 'string', multiple: true },
  size: { type: 'string', default: 'large' },
  font: { type: 'string', default: '1' },
  language: { type: 'string', default: 'en-US' },
  dark: { type: 'boolean', default: false },
  pro: { type: 'boolean', default: false },
  out: { type: 'string' },
  help: { type: 'boolean', default: false },
} as const;

/** Whatever is called so: a button, a row, a tab. */
async function press(page: Page, name: string): Promise<void> {
  const named = page.getByRole('button', { name }).or(page.getByText(name)).filter({ visible: true });
  await named.first().click();
  await page.waitForLoadState('networkidle');
  // The next screen slides in.
  await page.waitForTimeout(600);
}

async function main() {
  const { values, positionals } = parseArgs({ options, allowPositionals: true });
  const { account, state, second, font, language, dark, pro, help } = values;
  const [route = ''] = positionals;
  if (help) return console.log(usage);
  const phone = Object.entries(phones).find(([name]) => name === values.size)?.[1];
  if (!phone) throw new Error(`There is no size "${values.size}".\n${usage}`);
  if (!isStateName(state)) throw new Error(`There is no state "${state}".\n${usage}`);

  const folder = await buildWeb(pro ? 'pro' : 'retail');
  const timeShift = startMorning();
  const simulator = await startSimulator({ folder });
  const deviceId = showState(simulator, state, { second: second === undefined ? undefined : Number(second) });
  for (const device of values.new ?? []) unboxByName(simulator, device);
  const browser = await chromium.launch(await findBrowser());
  const colorScheme = dark ? 'dark' : 'light';
  const context = await browser.newContext({ ...phone, ...touch, colorScheme, locale: language });
  // What compiles this file leaves a call of its own in functions.
  await context.addInitScript('globalThis.__name = run => run');
  await context.addInitScript(shiftTime, timeShift);
  const page = await context.newPage();
  page.on('pageerror', error => console.error(error));
  await setTextSize(page, Number(font));
  const shown = account === 'demo' ? deviceId : undefined;
  if (account !== 'none') await signInBeforehand(page, simulator, `${account}@tavlo.test`, shown);
  await page.goto(`${simulator.url}/${route}`, { waitUntil: 'networkidle' });

  for (const name of values.press ?? []) await press(page, name);

  const file = values.out ?? `shots/${route === '' ? 'start' : route}${dark ? '-dark' : ''}.png`;
  await page.screenshot({ path: file, animations: 'disabled' });
  console.log(file);
  await browser.close();
  await simulator.close();
}

void main();
