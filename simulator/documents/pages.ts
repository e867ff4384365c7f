import { Bytes, type Call, type Routes } from '../http/routes';

/** A web page with a few plain lines. */
export const page = (title: string, text: string): Bytes =>
  new Bytes(
    `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title>` +
      `<body style="font: 18px system-ui; margin: 2em; max-width: 32em"><h1>${title}</h1>${text}</body></html>`,
    'text/html; charset=utf-8',
  );

/**
 * Where a partner sends people back to. It has no title, and tells a browser that shows it in a frame where it has
 * arrived, as the web view of a phone does by itself.
 */
export const returnPage = (text: string): Bytes =>
  new Bytes(
    `<!doctype html><p>${text}</p><script>parent.postMessage({ url: location.href, title: '' }, '*')</script>`,
    'text/html; charset=utf-8',
  );

/** The maker's pages that the app leads to, each by its address. */
const pages: Readonly<Record<string, readonly [title: string, text: string]>> = {
  '/help/support': ['Support', '<p>Tell us what happened, and we write back within a day.</p>'],
  '/help/flume': ['Flume', '<p>A meter that you strap to your water pipe.</p>'],
  '/help/forum': ['Forum', '<p>Gardeners help gardeners.</p>'],
  '/for-you/shop': ['Shop', '<p>Timers, hubs and sensors.</p>'],
  '/for-you/shop/tl1g1': ['Hub', '<p>The first hub. It brings your hose timers online.</p>'],
  '/for-you/shop/tl1g2': ['Hub, second generation', '<p>It brings hose timers and flood sensors online.</p>'],
  '/for-you/early-watering': [
    'Water before the sun is up',
    '<p>At noon up to half of the water never reaches the roots. Let programs start between four and seven.</p>',
  ],
  '/for-you/check-a-zone': [
    'Check a zone',
    '<p>Let it water for two minutes. Look for tilted heads, for mist, and for water on the path.</p>',
  ],
  '/for-you/test-the-alarm': [
    'Test the alarm',
    '<p>Lay a wet cloth over the two contacts. Dry them afterwards, and the alarm ends.</p>',
  ],
  '/apps/ios': ['Tavlo for iPhone', '<p>Here the App Store would open.</p>'],
  '/apps/android': ['Tavlo for Android', '<p>Here the Play Store would open.</p>'],
};

/** How dry it is, in all of the country or in one state. */
const droughts = (state: string) =>
  page('Drought', `<p>How dry it is ${state === '' ? 'in the country' : `in ${state}`}, week by week.</p>`);

export const pageRoutes: Routes<Call> = {
  ...Object.fromEntries(
    Object.entries(pages).map(([address, [title, text]]) => [`GET ${address}`, () => page(title, text)]),
  ),
  'GET /help/drought': () => droughts(''),
  'GET /help/drought/CurrentMap/StateDroughtMonitor.aspx': ({ query }) =>
    droughts([...query.keys()].join('')),
  'GET /for-you/shop/:shelf': () => page('Shop', '<p>All that is on this shelf.</p>'),
};
