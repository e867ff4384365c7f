/*
 * Sets the gallery's dials, gauge, cup and slider by touch, keyboard or mouse, and reads the
 * result from their ARIA values. For touch, a path is worked out from the widget's box on the
 * screen and sent to the browser as a start, some moves and an end. Values carry over from one
 * gesture to the next within a test, so the order of the steps matters.
 */
import { type Locator, type Page, expect } from '@playwright/test';
import { test } from './fixtures';

type Spot = readonly [x: number, y: number];

test.beforeEach(async ({ app }) => {
  await app.page.goto(`${app.simulator.url}/gallery`);
});

/** Moves a finger over the page, from the first spot to the last. */
async function drag(page: Page, [start = [0, 0], ...moves]: readonly Spot[]): Promise<void> {
  // Playwright's own touchscreen can only tap, so the moves go through the DevTools protocol,
  // which needs Chromium.
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', spots: readonly Spot[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: spots.map(([x, y]) => ({ x, y })) });
  await touch('touchStart', [start]);
  for (const spot of moves) await touch('touchMove', [spot]);
  await touch('touchEnd', []);
}

async function boxOf(widget: Locator) {
  // Touches are placed in viewport coordinates, so the widget must be in view before its box is
  // measured.
  await widget.scrollIntoViewIfNeeded();
  const box = await widget.boundingBox();
  if (box === null) throw new Error('The widget is not on the page');
  return box;
}

/** Turns a ring from one angle to another, clockwise when that is larger. */
async function turn(ring: Locator, from: number, to: number): Promise<void> {
  const { x, y, width, height } = await boxOf(ring);
  // No step is larger than 15 degrees, so the direction stays clear even over several turns: 180
  // to 380 takes 14 steps. The two angles must differ, since equal ones would mean a division by
  // zero steps.
  const steps = Math.ceil(Math.abs(to - from) / 15);
  const spots = Array.from({ length: steps + 1 }, (_, step): Spot => {
    const angle = ((from + ((to - from) * step) / steps) * Math.PI) / 180;
    // Zero points straight up and angles grow clockwise, so 90 lies to the right of the centre.
    return [x + width / 2 + 0.43 * width * Math.sin(angle), y + height / 2 - 0.43 * width * Math.cos(angle)];
  });
  await drag(ring.page(), spots);
}

/** Drags up or down through the middle of a widget, by shares of its height. */
async function pull(widget: Locator, from: number, to: number): Promise<void> {
  const { x, y, width, height } = await boxOf(widget);
  // Eight equal moves. 0 is the top edge and 1 the bottom; shares outside that range go past the
  // widget.
  const spots = Array.from({ length: 9 }, (_, step): Spot => [
    x + width / 2,
    y + height * (from + ((to - from) * step) / 8),
  ]);
  await drag(widget.page(), spots);
}

test('a run time is set by turning its ring in hours, minutes or seconds', async ({ app }) => {
  const { page } = app;
  const dial = page.getByRole('slider', { name: 'Run time' }).last();
  const says = (text: string) => expect(dial).toHaveAttribute('aria-valuetext', text);
  const setBy = (unit: string) =>
    page
      .getByRole('radio', { name: `Set the ${unit}` })
      .last()
      .click();
  await says('1 hour, 5 minutes');

  await turn(dial, 180, 380);
  await says('1 hour, 6 minutes');
  await setBy('minutes');
  // A full turn is 60 minutes here: 96 degrees back take 16 off the 66.
  await turn(dial, 36, -60);
  await says('50 minutes');
  // 1200 degrees would add 200 minutes and make 4 hours 10, but the dial stops at 4 hours. The
  // next turn back counts from that limit, not from where the finger would have got to: 29 degrees
  // take off about 5 minutes.
  await turn(dial, 300, 1500);
  await says('4 hours');
  await turn(dial, 359, 330);
  await says('3 hours, 55 minutes');
  await setBy('hours');
  await turn(dial, 270, 100);
  await says('1 hour, 55 minutes');
});

test('a dial can be set without a finger', async ({ app }) => {
  const dial = app.page.getByRole('slider', { name: 'Run time' }).first();
  await dial.focus();
  for (const key of ['ArrowUp', 'PageUp', 'PageUp', 'ArrowLeft', 'ArrowDown'])
    await app.page.keyboard.press(key);
  await expect(dial).toHaveAttribute('aria-valuetext', '34 minutes');
  await expect(dial).toBeFocused();
});

test('gauge and cup follow the finger, and the page stays where it is', async ({ app }) => {
  const gauge = app.page.getByRole('slider', { name: 'Soil moisture' });
  const cup = app.page.getByRole('slider', { name: 'Water in the cup' });
  const says = (widget: Locator, text: string) => expect(widget).toHaveAttribute('aria-valuetext', text);
  await pull(gauge, 0.5, 0.2);
  await says(gauge, '80%');
  await pull(gauge, 0.5, 1.2);
  await says(gauge, '0%');

  await pull(cup, 0.5, -0.1);
  await says(cup, '50\u00A0mL');
  // Taken between the two pulls, to show that the second one does not scroll the page along with
  // the finger.
  const before = await cup.boundingBox();
  await pull(cup, 0.5, 1.05);
  await says(cup, '0\u00A0mL');
  expect(await cup.boundingBox()).toEqual(before);
});

test('what one finger sets stays so while another one lies on the screen', async ({ app }) => {
  const { page } = app;
  const gauge = page.getByRole('slider', { name: 'Soil moisture' });
  const { x, y, width, height } = await boxOf(gauge);
  const session = await page.context().newCDPSession(page);
  // The ids tell the fingers apart: 0 sets the gauge, while 1 rests near the left edge of the
  // screen and rolls by 5 pixels.
  const at = (share: number) => ({ x: x + width / 2, y: y + height * share, id: 0 });
  const hand = (rolled: number) => ({ x: 5, y: y + rolled, id: 1 });
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: object[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: touchPoints as ReturnType<typeof at>[] });
  await touch('touchStart', at(0.5));
  await touch('touchMove', at(0.2));
  await touch('touchStart', at(0.2), hand(0));
  await touch('touchMove', at(0.2), hand(5));
  await touch('touchEnd', hand(5));
  await touch('touchEnd');
  await expect(gauge).toHaveAttribute('aria-valuetext', '80%');
});

test('a slider that can’t be set now stays where it is under a finger', async ({ app }) => {
  const slider = app.page.getByRole('slider', { name: 'Not possible now' });
  const { x, y, width, height } = await boxOf(slider);
  await app.page.mouse.move(x + width / 2, y + height / 2);
  await app.page.mouse.down();
  await app.page.mouse.move(x + width / 2 + 60, y + height / 2);
  // Read while the button is still down: neither the press at the middle nor the 60 pixels to the
  // right may change the value.
  await expect(slider).toHaveAttribute('aria-valuenow', '0.3');
  await app.page.mouse.up();
});
