/*
 * Runs the help pages and the manual's cache against a simulated server, which is reset and gets a
 * newly started app before each test. The manual test goes through one document in order, and each
 * step needs the file that the step before it left: a first load, a corrected edition, then an
 * answer that is no PDF.
 */
import { addressOfHelp, openHelp, readHelpSections } from '.';
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { fileOfManual } from './manual';
import { read } from '@/db/core';
import { readFile } from '@/lib/rn-fs';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const log = vi.spyOn(console, 'log').mockReturnValue();

beforeEach(async () => {
  simulator.reset();
  await startApp(simulator);
});

it('knows where its pages come from', async () => {
  await openHelp('rk42');
  expect(readHelpSections('rk42')).toHaveLength(2);
  expect(addressOfHelp('rk42_pause_for_rain')).toBe(
    `${simulator.url}/help/categories/rk42_pause_for_rain.json`,
  );
  expect(read('forms.help.loading?')).toBe(false);
});

it('opens the manual that the phone has at once, and a corrected one the next time', async () => {
  const uri = `${simulator.url}/help/manual.pdf`;
  const open = async () => atob(await readFile((await fileOfManual(uri)).replace('file://', '')));
  const answer = (body: string) =>
    simulator.faults.add({ path: '/help/manual.pdf', fault: 'answers', status: 200, body });
  const first = await open();
  expect(first).toContain('%PDF-');
  await open();
  const asked = () => simulator.requests.filter(({ path }) => path === '/help/manual.pdf');
  // The first open awaits its HEAD and GET. The second returns the kept file while its own HEAD is
  // still under way, hence the wait.
  await vi.waitFor(() => expect(asked().map(({ method }) => method)).toEqual(['HEAD', 'GET', 'HEAD']));
  const correct = answer('%PDF-corrected');
  expect(await open()).toBe(first);
  await vi.waitFor(async () => expect(await open()).toBe('%PDF-corrected'));
  correct();
  answer('<h1>Log in to our Wi-Fi</h1>');
  const refusals = () => log.mock.calls.filter(said => said.join(' ').includes('The manual stays as it is'));
  for (let times = 1; times <= 3; times += 1) {
    expect(await open()).toContain('%PDF-');
    // While one search is under way another open starts none, so each round waits for its own
    // refusal.
    await vi.waitFor(() => expect(refusals().length).toBeGreaterThanOrEqual(times));
  }
});
