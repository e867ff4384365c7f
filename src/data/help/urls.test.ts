/*
 * Starts the app against the simulator and asks for the pages of all topics in the English help
 * links at once. Topics without a successful answer are listed, so a failure names them.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { helpLinks } from '@/locales/en/help-links';
import { helpUrl } from './urls';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

it('finds a page for every question that the app answers', async () => {
  await startApp(simulator);
  const topics = Object.keys(helpLinks).map(key => key.replace('help-on.', ''));
  const pages = await Promise.all(topics.map(topic => fetch(helpUrl(topic))));
  expect(topics.filter((_, index) => pages[index]?.ok !== true)).toEqual([]);
});
