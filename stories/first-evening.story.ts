/*
 * Plays one whole evening in six languages, from the empty home screen to a saved program. Buttons
 * and questions are found through the app's own text files, so a text that is missing in a
 * language stops its test. The names typed on the way are compared at the end with the home screen
 * and with the cloud's records of the timer and its program.
 */
import { expect, test } from './fixtures';
import { heading, press, until } from './screen';
import type { TextName } from '@/locales/en-us';
import { formatLocaleString } from '@/locales/format';
import { getLocaleStrings } from '@/locales/common';
import { recordOf } from './new-device';
import { unbox } from '@simulator/devices/boxes';
import { wifi } from '@simulator/wifi/networks';

/** What somebody in each country calls the timer, its first zone and the first program. */
const evenings = {
  'de-DE': { timer: 'Garten', zone: 'Rasen', program: 'Abends' },
  'pl-PL': { timer: 'Ogród', zone: 'Trawnik', program: 'Wieczorem' },
  'fr-FR': { timer: 'Jardin', zone: 'Pelouse', program: 'Le soir' },
  'it-IT': { timer: 'Giardino', zone: 'Prato', program: 'Sera' },
  'pt-BR': { timer: 'Jardim', zone: 'Gramado', program: 'Noite' },
  'he-IL': { timer: 'הגינה', zone: 'מדשאה', program: 'ערב' },
};

// The invented language comes with all others.
test.use({ language: 'en-XA' });

/** Finds texts in that language's own files: English ones below them would help nobody. */
function textsOf(locale: string) {
  // 'de-DE' becomes 'de_DE', and 'he-IL' becomes 'iw_IL', after the older code for Hebrew. If a
  // language has no file, every lookup yields a text such as 'No "home" in de-DE', which nothing
  // on the screen matches, and the failure names what is missing.
  const texts = getLocaleStrings(locale.replace('-', '_').replace('he', 'iw')) ?? {};
  return (name: TextName, ...args: readonly (string | number)[]) =>
    formatLocaleString(texts[name] ?? `No "${name}" in ${locale}`, ...args);
}

for (const [locale, names] of Object.entries(evenings)) {
  const t = textsOf(locale);

  test.describe(locale, () => {
    // Sets the language of the browser, apart from the setting language above, which decides how
    // the app is built.
    test.use({ locale });

    test('a first evening leads from the box to the first program', async ({ app }) => {
      const { page, simulator } = app;
      const device = unbox(simulator, 'rk42');
      // Should several fields bear the same name, the last one in the page is filled.
      const fill = (name: TextName, value: string) =>
        page
          .getByRole('textbox', { name: t(name), exact: true })
          .last()
          .fill(value);
      // Comes before the app opens, so that its timers run on the installed clock from the start.
      await page.clock.install();
      await app.openAs('new@tavlo.test');
      await press(
        page,
        t('home.no-timers.add-a-timer'),
        t('onboarding.getting-started.this-is-a-new-device'),
      );
      await press(page, t('device.name.rk42'), t('onboarding.device.my-device-is-on'));
      await until(app, t('onboarding.device.we-found-device'));
      await press(page, t('onboarding.device.matches-my-device'));
      await until(app, t('onboarding.ap.connect.choose-network'));
      await fill('password', wifi.home.password);
      await press(page, t('onboarding.ap.connect.connect-to-network'));
      await until(app, t('onboarding.device-name.question'));
      await fill('device-name', names.timer);
      await press(page, t('next'));
      await fill('address.postal_code', '93101');
      await press(page, t('next'));

      await until(app, t('zone.connect'));
      // A pair of role and name serves where the text alone won't do. The word boundaries let 1
      // match by itself, but not 10 or 12.
      await press(page, ['checkbox', /\b1\b/], t('next'));
      await until(app, t('onboarding.zone-test.question', 1));
      await press(page, t('test'));
      await until(app, t('onboarding.zone-test.does-it-water', 1));
      await press(page, t('next'));
      await until(app, t('onboarding.zone-name.question', 1));
      await fill('onboarding.zone-name.name', names.zone);
      await press(page, t('next'));
      await until(app, t('onboarding.smart-setup.how-would-you-like-to-water?'));
      await press(page, t('onboarding.smart-setup.traditional'));
      await until(app, t('onboarding.finish-setup.congrats-all-setup'));
      await press(page, t('onboarding.congrats-all-done.program-timer'));

      // Matches a button whose name starts with A as a word of its own, so 'A' or 'A …' but not a
      // longer word that begins with it.
      await press(page, t('ok'), ['button', /^A\b/]);
      await fill('program-edit.program-name', names.program);
      await press(page, t('program-edit.add-start-time'));
      // A time input takes its value as 24-hour 'HH:MM' in every language, however it is
      // displayed.
      await page.locator('input[type=time]').fill('19:30');
      await press(page, t('done'), t('programs.modify-add-zones'));
      await press(page, t('done'), ['radio', t('interval')], t('save'));

      const home = page.getByRole('tab', { name: t('home') });
      await home.click();
      await expect(heading(page, names.program)).toBeVisible();
      await expect(page.getByText('19:30')).toBeVisible();
      // The id comes from the cloud's record and links the program to this timer.
      const id = recordOf(app, device)?.id;
      expect(recordOf(app, device)).toMatchObject({ name: names.timer, zones: [{ name: names.zone }] });
      // Lists must match in length, so there is exactly one start time and one zone. Nobody typed
      // the 10 for run_time; it is what the app fills in for a zone that was just added.
      expect(
        simulator.tables.sprinkler_timer_programs.all.find(({ device_id }) => device_id === id),
      ).toMatchObject({
        name: names.program,
        start_times: ['19:30'],
        run_times: [{ station: 1, run_time: 10 }],
      });
    });
  });
}
