/*
 * Checks what people read: texts, counted words, numbers and units in the locale that the store
 * holds, and that the tables of the languages fit together. Tests choose a locale in one of two
 * ways: `setLocale` also sets the locale of dates and falls back to English where a language is
 * not offered, while `showIn` writes the store alone and so reaches the others, too. Before each
 * test the locale is en_US and the records are empty, which means feet and gallons.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, readMmkv, watchTracked, write } from '@/db/core';
import { formatLocaleString, setLocale, t, tDecimals, translate } from './core';
import { getLocale, getLocaleStrings, isOffered, localeSetting, textIn } from './common';
import { invertLocalizeUnit, localizeUnit, unitConversions } from './units';
import { documentsIn } from './common';
import { format } from '@/util/time';
import { gapsIn } from './gaps';
import { languages } from './every-language';
import { mirroredLanguages } from '@/platform/mirrored-languages';
import { readdirSync } from 'node:fs';

const useUnits = (units: 'imperial' | 'metric') => write('records.user', { id: 'u', preferences: { units } });

/** Also in a language that is not offered yet. */
const showIn = (locale: string) => write('system.locale-state', { locale });

beforeEach(() => {
  // Starts the count of log calls afresh, which the test of the half-filled text needs.
  vi.spyOn(console, 'log').mockReset();
  clear('records');
  setLocale('en_US');
});

describe('texts', () => {
  it('shows the language, English below it, and the key of a text that nobody wrote', () => {
    showIn('de_DE');
    expect(t('cancel')).toBe('Abbrechen');
    expect(t('units/ft', 3)).toBe('3\u00A0ft');
    showIn('la_VA');
    expect(t('cancel')).toBe('Cancel');
    // Plain objects inherit a `constructor`, so a careless lookup in a table would find a function
    // here.
    expect(translate('constructor')).toBe(':constructor');
    expect(t(undefined)).toBe('');
    clear('system.locale-state');
    expect(t('cancel')).toBe('');
  });

  it.each(['de_DE', 'es_MX', 'fr_FR', 'it_IT', 'iw_IL', 'pl_PL', 'pt_BR', 'la_VA', 'en_GB'])(
    'and dates are in one language: that of %s if it is offered, else English',
    name => {
      setLocale(name);
      const isEnglish = !isOffered(name) || name.startsWith('en');
      expect(t('cancel') === 'Cancel').toBe(isEnglish);
      expect(format('2026-06-12', 'MMMM') === 'June').toBe(isEnglish);
      if (name === 'iw_IL') expect(mirroredLanguages.length > 0).toBe(isOffered(name));
    },
  );

  it('has a door to every language that has a folder', () => {
    const entries = readdirSync(new URL('.', import.meta.url), { withFileTypes: true });
    const folders = entries.filter(entry => entry.isDirectory()).map(({ name }) => name);
    expect(Object.keys(languages).toSorted()).toEqual(folders.toSorted());
  });

  it.each(Object.keys(languages))(
    'in "%s" have the placeholders of English, and are whole if it is offered',
    language => {
      // `maximize` adds the likely script to a bare language: `iw` gives `Hebr`, so it has to be
      // among the mirrored ones.
      const { script = '' } = new Intl.Locale(language).maximize();
      expect(mirroredLanguages.includes(language)).toBe(['Arab', 'Hebr'].includes(script));
      const gaps = [...gapsIn(language)];
      // A missing text is forgiven while a language is not offered, as English fills in; another
      // fault counts in either case.
      expect(gaps.filter(([, fault]) => isOffered(language) || fault !== 'is missing')).toEqual([]);
      if (isOffered(language) && language !== 'en')
        expect(documentsIn(language), 'Write its documents.ts').toBeDefined();
    },
  );

  it.each([
    ['en_US', '%1$s %1$[zone|zones]', ['0 zones', '1 zone', '2 zones', '5 zones']],
    [
      'fr_FR',
      '%1$s %1$[zone|zones]',
      ['0 zone', '1 zone', '2 zones', '5 zones', '12 zones', '22 zones', '1,5 zone'],
    ],
    [
      'pl_PL',
      '%1$s %1$[strefa|strefy|stref]',
      ['0 stref', '1 strefa', '2 strefy', '5 stref', '12 stref', '22 strefy', '1,5 strefy', '1, 3 stref'],
    ],
    ['iw_IL', '%1$[יום אחד|יומיים|%1$s ימים]', ['0 ימים', 'יום אחד', 'יומיים', '5 ימים']],
  ])('%s counts', (name, text, counted) => {
    showIn(name);
    const counts = [0, 1, 2, 5, 12, 22, 1.5, '1, 3'];
    // Pairs by position, so a short list checks only the first counts. 22 takes the Polish form of
    // 2, but 12 that of 5; French keeps the singular for 1.5; the string `1, 3` takes the last
    // form.
    expect(counts.slice(0, counted.length).map(count => formatLocaleString(text, count))).toEqual(counted);
  });

  it.each([
    ['en_US', '2.5', '3,048'],
    ['de_DE', '2,5', '3.048'],
    ['es_MX', '2.5', '3,048'],
    ['pt_BR', '2,5', '3.048'],
  ])('%s writes numbers as people there do', (name, small, large) => {
    showIn(name);
    // A key with a single unit is not converted, so metres stay metres although the units are
    // imperial here.
    expect([t('units/cm', 2.5), t('units/m', 3048)]).toEqual([`${small}\u00A0cm`, `${large}\u00A0m`]);
  });

  // `%1$d` cuts 49.9 to 49 and `%%` is one percent sign. `$1` and `$&`, which `String.replace`
  // would expand in a replacement, must come out as they are.
  it.each([
    ['%2$s before %1$s', ['a', 'b'], 'b before a'],
    ['%s of %s', [1, 'two'], '1 of two'],
    ['%1$d%% at %2$.1f', [49.9, 2], '49% at 2.0'],
    ['%1$s, %1$s$&', ['$1'], '$1, $1$&'],
    ['no %1$s here', [undefined], 'no  here'],
    ['plain', [], 'plain'],
  ])('fills "%s" with %j', (text, args, filled) => {
    expect(formatLocaleString(text, ...args)).toBe(filled);
  });

  it.each([
    ['es_ES', 'es_MX', /celular|agreg|jala|recámara|boiler|enciman/i],
    ['pt_PT', 'pt_BR', /celular|\bCEP\b|exclu|registro/i],
  ])('in %s are in the words of that country, unlike those in %s', (name, other, elsewhere) => {
    const texts = (locale: string) =>
      Object.keys(getLocaleStrings('en') ?? {}).filter(key => elsewhere.test(textIn(locale, key) ?? ''));
    expect(texts(name)).toEqual([]);
    // Without this, a pattern that matches nothing at all would let the check above pass.
    expect(texts(other).length).toBeGreaterThan(20);
  });

  it('keeps a sign before its number in Hebrew, too', () => {
    showIn('iw_IL');
    // U+2066 and U+2069 enclose the number as a left-to-right run; without them a right-to-left
    // line could put the sign on the other side.
    expect(t('units/cm', -2)).toBe('\u2066-2\u2069\u00A0ס״מ');
    expect(tDecimals('units/cm', 2, 1, '+')).toBe('\u2066+2.0\u2069\u00A0ס״מ');
  });

  it('gives no sign to nothing, also where it only rounds to that', () => {
    showIn('en_US');
    const shown = [0, 0.004, -0.004, 0.02].map(depth => tDecimals('units/in', depth, 2, '+'));
    // Five characters hold `+0.02` whole; after `0.00` the fifth is a space, which `trim` removes.
    // A sign on a rounded zero would show up as `-0.00`.
    expect(shown.map(text => text.slice(0, 5).trim())).toEqual(['0.00', '0.00', '0.00', '+0.02']);
  });

  it('shows nothing rather than a half-filled text', () => {
    expect(t('percent-format')).toBe('');
    expect(console.log).toHaveBeenCalledTimes(2);
  });

  // The tag ends at `@`; `C` is too short for one and gives the default; `he` becomes `iw`.
  it.each([
    ['en-US@posix', 'en_US'],
    ['C', 'en_US'],
    ['', 'en_US'],
    ['de-AT', 'de_AT'],
    ['he-IL', 'iw_IL'],
    ['zh-Hans-CN', 'zh_Hans_CN'],
  ])('a phone that says "%s" is in %s, and can write dates', (language, name) => {
    vi.stubGlobal('navigator', { language });
    expect(getLocale()).toBe(name);
    setLocale(getLocale());
    expect(format('2026-06-12', 'd')).toBe('12');
    vi.unstubAllGlobals();
  });

  it('finds the table by the language alone and keeps the choice on the phone', () => {
    expect(getLocale()).toMatch(/^[a-z]+(_[A-Z]+)?$/);
    expect(getLocaleStrings('pt_PT')?.cancel).toBe('Cancelar');
    expect(getLocaleStrings('la_VA')).toBeUndefined();
    setLocale('fr_FR');
    // What is kept is the name asked for, even where English is shown in its stead.
    expect(readMmkv(...localeSetting, 'string')).toBe('fr_FR');
  });

  it('holds every area of English texts, none of them twice', async () => {
    const files = readdirSync(new URL('en', import.meta.url)).map(name => name.replace('.ts', ''));
    const areas = await Promise.all(
      files.map(async name => Object.values((await import(`./en/${name}.ts`)) as Record<string, object>)),
    );
    const keys = areas.flat().flatMap(area => Object.keys(area));
    // Areas are merged with `Object.assign`, where the later of two equal keys would win without a
    // word.
    expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([]);
    expect(keys.toSorted()).toEqual(Object.keys(getLocaleStrings('en') ?? {}).toSorted());
  });
});

describe('units', () => {
  it.each([
    ['units/ft:m', 10, 'units/m', 3.048, '10 ft', '3.05 m'],
    ['units/f:c', 212, 'units/c', 100, '212°F', '100°C'],
    ['units/mi:m', 1, 'units/m', 1610.31, '1 mi', '1,610 m'],
    ['units/gpm:lpm', 2, 'units/lpm', 7.571, '2 gal/min', '7.57 L/min'],
    ['units/in-hr:cm-hr', 0, 'units/cm-hr', 0, '0 in/hr', '0 cm/hr'],
    ['units/ml', 12.5, 'units/ml', 12.5, '13 mL', '13 mL'],
  ] as const)('shows %s of %d in the units of the person', (key, stored, unit, local, imperial, metric) => {
    useUnits('imperial');
    expect(t(key, stored).replace('\u00A0', ' ')).toBe(imperial);
    expect(invertLocalizeUnit(key, stored)[1]).toBe(stored);
    useUnits('metric');
    expect(t(key, stored).replace('\u00A0', ' ')).toBe(metric);
    const [shownIn, value] = localizeUnit(key, stored);
    expect([shownIn, value]).toEqual([unit, expect.closeTo(local, 2)]);
    // Metric input goes back to the stored unit: 3.048 m becomes `units/ft` and 10, so showing and
    // storing a value again does not shift it.
    expect(invertLocalizeUnit(key, value)).toEqual([key.split(':')[0], expect.closeTo(stored, 9)]);
  });

  it('converts every pair both ways', () => {
    for (const [key, convert] of Object.entries(unitConversions)) {
      const [from, to] = key.slice('units/'.length).split(':');
      const back = (unitConversions as Record<string, typeof convert>)[`units/${to}:${from}`];
      // Where the reverse pair is lacking, `back` is undefined and the expectation fails, with the
      // key as its message.
      expect(back?.(convert(12.3)), key).toBeCloseTo(12.3, 9);
    }
  });

  it('tells whoever shows a text when the units or the language change', () => {
    const shown = vi.fn();
    const stop = watchTracked(() => `${t('cancel')} ${t('units/ft:m', 10)}`, shown);
    useUnits('metric');
    showIn('de_DE');
    write('common.network-connected', false);
    // One call for each change that the text depends on: neither the first showing nor the
    // network's state brings one.
    expect(shown.mock.calls).toEqual([['Cancel 3.05\u00A0m'], ['Abbrechen 3,05\u00A0m']]);
    stop();
  });
});
