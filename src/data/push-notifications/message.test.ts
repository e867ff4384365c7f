/*
 * Checks how the data of a push message turns into a notification in the person's language, and
 * how its event is read from JSON text or an object. A last test holds all offered languages
 * against the English push texts, because a message whose text is missing isn't shown.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eventOf, notificationOf } from './message';
import { clearMmkv } from '@/db/core';
import { getLocaleStrings } from '@/locales/common';
import { logError } from '@/lib/analytics';
import { offered } from '@/locales/languages';
import { push } from '@/locales/en/push';
import { setLocale } from '@/locales/core';

vi.mock('@/lib/analytics');
beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.mocked(logError).mockClear();
});

const leak = { title_loc_key: 'push.leak.title', body_loc_key: 'push.leak.body', body_loc_args: '["Roses"]' };
const faulty = { ...leak, body_loc_key: 'push.zone-fault.body', body_loc_args: '["Roses","1, 4"]' };

// A language without texts falls back to English. A title or message in the data itself wins; the
// arguments are then never parsed, so the broken `x` does no harm.
it.each([
  ['de_DE', leak, 'Leck', 'Roses: Es fließt Wasser, obwohl alle Ventile geschlossen sind.'],
  ['la_VA', leak, 'Leak', 'Roses: water is flowing even though every valve is closed.'],
  [undefined, leak, 'Leak', 'Roses: water is flowing even though every valve is closed.'],
  ['fr_CA', faulty, 'Fuite', 'Roses a un problème de câblage. Zones à vérifier\u00A0: 1, 4.'],
  ['de_DE', { ...leak, title: 'Hi', message: '100 %', body_loc_args: 'x' }, 'Hi', '100 %'],
  ['de_DE', { ...leak, title_loc_key: 'calendar' }, 'Kalender', /^Roses/],
])('says in %s what %j means', (locale, data, title, body) => {
  setLocale(locale ?? 'en_US');
  // With no stored language, `getLocale()` has to decide.
  if (locale === undefined) void clearMmkv('common', 'locale');
  expect(notificationOf({ id: 'm', data })).toEqual({
    id: 'm',
    title,
    body: expect.stringMatching(body),
    data: { event: {} },
  });
  expect(logError).not.toHaveBeenCalled();
});

it('reports a text that no language has, and shows no notification without a body', () => {
  setLocale('de_DE');
  // Plain objects inherit a `constructor`, so a careless lookup would find something that isn't a
  // text. Lacking a title is reported, but doesn't stop the notification.
  const untitled = notificationOf({ id: 'm', data: { ...leak, title_loc_key: 'constructor' } });
  expect(untitled).toMatchObject({ title: undefined, body: expect.stringMatching(/^Roses/) });
  expect(
    notificationOf({ id: 'm', data: { ...leak, body_loc_key: 'push.new', message: 'Hi' } }),
  ).toBeUndefined();
  expect(vi.mocked(logError).mock.calls).toEqual([
    [expect.objectContaining({ 'title-loc-key': 'constructor', 'used-locale': 'de_DE' })],
    [expect.objectContaining({ 'body-loc-key': 'push.new', body: undefined })],
  ]);
});

// Values that aren't texts are left out, and JSON that breaks off gives an empty event.
it.each([
  ['{"device_id":"roses","count":3,"inner":{"a":"b"}}', { device_id: 'roses' }],
  [{ device_id: 'roses', at: null }, { device_id: 'roses' }],
  ['{"device_id":', {}],
  [undefined, {}],
])('reads the event %j', (event, read) => {
  expect(eventOf({ event })).toEqual(read);
});

/**
 * Sorted, as a translation may name `%2$s` before `%1$s`.
 */
const placeholders = (text = '') => (text.match(/%\d\$s/g) ?? []).toSorted();

it.each(offered)('has all texts of the cloud in "%s"', language => {
  const texts: Readonly<Record<string, string | undefined>> = getLocaleStrings(language) ?? {};
  for (const [key, english] of Object.entries(push)) {
    expect(texts[key], key).toBeTypeOf('string');
    expect(placeholders(texts[key]), key).toEqual(placeholders(english));
  }
});
