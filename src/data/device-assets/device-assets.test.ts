/*
 * Checks the daily records of a device from both ends: what is requested from a simulated cloud
 * and kept, and what is read back by day, week, month or year. The first group runs downloads
 * against the simulator and goes by the requests that reach it. The second writes days straight
 * into the store, so that time zones and gaps can be chosen exactly. Both start from a reset
 * simulator and a newly started app.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, loadDaysOfDevice, readActiveDeviceId, writeEntries, writeMmkv } from '@/db/core';
import { earliestDeviceAssetDate, getDeviceAsset, getDeviceAssets, todaysDeviceAsset } from '.';
import { fetch, fetchOnce } from '@/data/fetch';
import { restartApp, startApp } from '@/data/testing/app';
import { fromIso } from '@/util/time';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
});

describe('the days that are downloaded', () => {
  const device_id = 'front_garden';
  const daysAgo = (days: number) => simulator.clock.iso(-days * 86_400_000).slice(0, 10);
  const device = { id: device_id, timezone: { timezone_id: 'UTC' } };
  // One call covers a calendar year at most, so three years are joined, the newest first. That is
  // why the dates are sorted before they are compared.
  const known = () =>
    [0, 1, 2].flatMap(years =>
      Object.keys(getDeviceAssets(device, fromIso(daysAgo(0), 'UTC').minus({ years }), 'year')),
    );

  // Gives the dates at the end of the request paths sent meanwhile, in the order of sending. A
  // request for index.json ends in no date and drops out.
  async function download(first?: number, last?: number): Promise<readonly string[]> {
    const before = simulator.requests.length;
    const date_range = {
      $gte: first === undefined ? null : daysAgo(first),
      $lte: last === undefined ? null : daysAgo(last),
    };
    await fetch('device_assets', { device_id, date_range });
    return simulator.requests.slice(before).flatMap(({ path }) => /\d{4}-\d\d-\d\d$/.exec(path) ?? []);
  }

  it('are those of the range that are new or have changed, and they outlast a restart', async () => {
    expect(await download(12, 10)).toEqual([daysAgo(10), daysAgo(11), daysAgo(12)]);
    // Days 10 to 12 are known and unchanged, so widening the range by one day costs one request.
    expect(await download(13, 10)).toEqual([daysAgo(13)]);
    // The week past, today, and the days whose weather is foretold.
    expect(await download()).toHaveLength(11);
    expect(todaysDeviceAsset(device)?.zone_reports).toHaveLength(6);
    simulator.clock.advance(1000);
    expect(await download()).toEqual([daysAgo(0)]);
    const before = known().toSorted();
    // Four days from the first two downloads and eleven from the third, whose range doesn't reach
    // back to the others.
    expect(before).toHaveLength(15);
    writeMmkv('common', 'active-device-id', device_id);
    await restartApp();
    expect(readActiveDeviceId()).toBe(device_id);
    // The end 9999 lies past every date here, so that the days to come are loaded too.
    loadDaysOfDevice(device_id, daysAgo(13), '9999');
    expect(known().toSorted()).toEqual(before);
  });

  it('are all that could be had; what failed is asked for again', async () => {
    const ask = () => fetchOnce('device_assets', { device_id });
    // The fault strikes once: ten of eleven days arrive, the second call gets the missing one, and
    // the third sends nothing, not even for the index.
    simulator.faults.add({ path: `/assets/days/*/${daysAgo(3)}`, fault: 'answers', status: 500, times: 1 });
    await ask();
    expect(known()).toHaveLength(10);
    await ask();
    expect(known()).toHaveLength(11);
    const before = simulator.requests.length;
    await ask();
    expect(simulator.requests).toHaveLength(before);
  });

  it.each([
    ['newer text, older form', { format_version: 0, version: '2999-01-01T00:00:00Z' }, 1],
    ['older text, newer form', { format_version: 2, version: '2001-01-01T00:00:00Z' }, 1],
    ['the same', { format_version: 1 }, 0],
  ])('are replaced by %s', async (_name, change, count) => {
    await download(5, 5);
    const date = daysAgo(5);
    const entry = { date, url: `${simulator.url}/assets/days/${device_id}/${date}` };
    const entries = [{ ...entry, version: `${date}T23:59:59.999Z`, ...change }];
    // From here on the index lists just this one day, which is already stored by the download
    // above.
    simulator.faults.add({
      path: '/assets/days/*/index.json',
      fault: 'answers',
      status: 200,
      body: { entries },
    });
    expect(await download(5, 5)).toHaveLength(count);
  });
});

describe('the days that are read', () => {
  function store(days: Readonly<Record<string, readonly string[]>>, minutes: object = { run_time: 5 }): void {
    clear('records');
    const paths = Object.entries(days).map(([date, starts]) => ({
      path: ['records', 'device-assets', 'd', ...date.split('-')],
      value: {
        date,
        device_id: 'd',
        watering_events: { irrigation: starts.map(start_time => ({ station: 1, start_time, ...minutes })) },
      },
    }));
    writeEntries(paths);
  }
  const startsOn = (timezone_id: string, date: string) =>
    getDeviceAsset(
      { id: 'd', timezone: { timezone_id } },
      fromIso(date, timezone_id),
    )?.watering_events?.irrigation?.map(({ start_time }) => start_time);

  // In May, Denver is six hours behind UTC, so its 4 May lasts until 06:00Z on the 5th: 05:30Z
  // belongs to it and 06:00Z does not. Auckland is twelve hours ahead, so its 6 May begins at
  // 12:00Z on the 5th and has a run although no file bears that date.
  it.each([
    ['UTC', '2024-05-04', ['2024-05-04T00:00:00Z', '2024-05-04T23:30:00Z']],
    ['America/Denver', '2024-05-04', ['2024-05-04T23:30:00Z', '2024-05-05T05:30:00Z']],
    ['Pacific/Auckland', '2024-05-04', ['2024-05-03T12:00:00Z', '2024-05-04T00:00:00Z']],
    ['Pacific/Auckland', '2024-05-06', ['2024-05-05T12:00:00Z']],
    ['UTC', '2024-05-06', undefined],
  ])('hold what ran on the day in %s', (zone, date, starts) => {
    store({
      '2024-05-03': ['2024-05-03T11:59:59Z', '2024-05-03T12:00:00Z'],
      '2024-05-04': ['2024-05-04T00:00:00Z', '2024-05-04T23:30:00Z'],
      '2024-05-05': ['2024-05-05T05:30:00Z', '2024-05-05T06:00:00Z', '2024-05-05T12:00:00Z'],
    });
    expect(startsOn(zone, date)).toEqual(starts);
  });

  it('count a run that was recorded without its minutes, or without its start, as none', () => {
    // Without its minutes the first run stays and gets 0. A start of "soon" can't be read as a
    // time, so the second is left out.
    store({ '2024-05-04': ['2024-05-04T06:00:00Z', 'soon'] }, {});
    const runs = getDeviceAsset({ id: 'd', timezone: { timezone_id: 'UTC' } }, fromIso('2024-05-04', 'UTC'))
      ?.watering_events?.irrigation;
    expect(runs).toEqual([expect.objectContaining({ start_time: '2024-05-04T06:00:00Z', run_time: 0 })]);
  });

  it('come by week, month and year, from the first that is known', () => {
    store({ '2023-11-30': [], '2023-12-31': [], '2024-01-05': [], '2024-01-07': [], '2024-10-01': [] });
    const dates = (period: 'week' | 'month' | 'year') =>
      Object.keys(getDeviceAssets({ id: 'd' }, fromIso('2024-01-03'), period));
    // 3 January 2024 is a Wednesday. Its week runs from Sunday 31 December to Saturday 6 January,
    // which leaves out the 7th.
    expect(dates('week')).toEqual(['2023-12-31', '2024-01-05']);
    expect(dates('month')).toEqual(['2024-01-05', '2024-01-07']);
    expect(dates('year').toSorted()).toEqual(['2024-01-05', '2024-01-07', '2024-10-01']);
    expect(earliestDeviceAssetDate('d')).toBe('2023-11-30');
    expect(earliestDeviceAssetDate('e')).toBeUndefined();
  });

  it('belong to one month each, also where clocks are set back as a month begins', () => {
    // Midnight comes twice in Havana on 1 November 2026. The last day of a month is counted back
    // from the start of the next, so 31 October and 1 November land in one month each.
    store({ '2026-10-31': [], '2026-11-01': [] });
    const device = { id: 'd', timezone: { timezone_id: 'America/Havana' } };
    const dates = (day: string) =>
      Object.keys(getDeviceAssets(device, fromIso(day, 'America/Havana'), 'month'));
    expect([dates('2026-10-15'), dates('2026-11-15')]).toEqual([['2026-10-31'], ['2026-11-01']]);
  });
});
