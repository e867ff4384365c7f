import type { Phone } from '../phone';
import { people } from '@simulator/seed/people';
import { test } from '../fixtures';
import { setTimeout as wait } from 'node:timers/promises';

/** Each run presses the same. `SEED=7` presses others. */
const seed = Number(process.env.SEED ?? 1);
const seconds = Number(process.env.RANDOM_SECONDS ?? 20);

/** Numbers from 0 to below 1, always the same for a seed. */
function randomFrom(start: number): () => number {
  let state = (start * 7_919 + 1) % 2_147_483_647;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

/** Goes back as people do: by Android's own way, or by what the screen offers. */
function goBack({ platform, app }: Phone): void {
  if (platform === 'ios') {
    if (!app.press(/^(?:Back|Cancel|Close)$/)) app.press('Home');
    return;
  }
  app.goBack();
  if (app.appState() !== 'active') app.comeBack();
}

const texts = ['12', 'Rose', '', '7.5', '-3', 'ä€'];
const anyDigits = /\d+/g;

test(`whatever people press, with the seed ${seed}, the app goes on`, async ({ phone }) => {
  test.setTimeout((seconds + 90) * 1_000);
  const random = randomFrom(seed);
  const way: string[] = [];
  const presses = new Map<string, number>();
  const choose = <T>(among: readonly T[]): T | undefined => among[Math.floor(random() * among.length)];

  await phone.logIn(people.demo.email);
  await phone.until('Front garden');
  const end = performance.now() + seconds * 1_000;
  while (performance.now() < end) {
    const screen = phone.text.replaceAll(anyDigits, '#').slice(0, 70);
    const timesOf = (name: string) => presses.get(screen + name.replaceAll(anyDigits, '#')) ?? 0;
    // What was pressed least comes first, so that the way leads on. Nobody logs out here.
    const names = phone.app.pressables().filter(name => name !== '' && !/log out|delete/i.test(name));
    const least = Math.min(...names.map(timesOf));
    const name = choose(names.filter(one => timesOf(one) === least));
    const field = random() < 0.2 ? choose(phone.app.fields()) : undefined;
    if (field !== undefined) phone.app.type(field, choose(texts) ?? '');
    if (name === undefined || least > 1) {
      way.push('(back)');
      goBack(phone);
    } else {
      way.push(name);
      presses.set(screen + name.replaceAll(anyDigits, '#'), least + 1);
      phone.app.press(name);
    }
    await wait(100);
    if (phone.faults.length > 0) throw new Error(`${way.slice(-12).join(' > ')}\n${phone.faults.join('\n')}`);
  }
});
