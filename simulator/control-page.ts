/*
 * A single HTML page lets a person drive the simulator with checkboxes and buttons. The switches
 * are plain tables here; they are written into the page as JSON, and the script in the browser
 * turns each row into a checkbox. The page keeps no state of its own about the garden: it draws
 * what /control/garden answers and draws again after each request it sends. A checked box stands
 * for the untroubled state, so unchecking adds a fault or sets a habit to its real value, and
 * checking takes the fault away or restores the calm value.
 */
import { type Habits, calm, real } from './habits';
import { Bytes } from './http/routes';

/** A fault that a person can switch on and off: what is so as long as there is none, and what becomes of it else. */
type Switch = readonly [fault: string, label: string, otherwise: string];

/**
 * The first text of each row is sent as the fault's name, so it has to be one that the server
 * knows for devices, or the request is refused. The page repeats these rows for every device and
 * sends its MAC address along: unchecking "offline" posts that address with the fault "offline"
 * and leaves the other devices as they are.
 */
const ofDevices: readonly Switch[] = [
  [
    'offline',
    'Reaches the cloud',
    'lost at once, but the cloud, and so the app, notices only after 5 minutes',
  ],
  ['outOfReach', 'Is near the phones', 'Bluetooth breaks off at once'],
  ['wrongKey', 'Has the Bluetooth key that the cloud knows', 'the next link over Bluetooth fails'],
  ['silent', 'Does what it is told', 'it ignores the next command, and the app waits for it in vain'],
];

/**
 * These rows are sent without a device, because they hold for all phones at once. A box finds its
 * fault by comparing both name and device, and here the device is undefined on both sides, so the
 * name alone decides. A name that the server does not count among the phone faults would be taken
 * for a fault of the cloud and refused for lack of a path.
 */
const ofPhones: readonly Switch[] = [
  ['bluetoothOff', 'Bluetooth is on', 'all links break at once'],
  ['refusesBluetooth', 'The app may use Bluetooth', 'the app learns of it when it needs Bluetooth next'],
  ['locationOff', 'Location is on', 'Android then finds no devices'],
  ['joinsNoWifi', 'The app may join a Wi-Fi', 'people have to do it in the phone’s settings'],
  ['noMobileData', 'Mobile data is on', 'no cloud while the phone is in a timer’s own Wi-Fi'],
];

/** What is so in a calm world, and what in the real one. */
const ofCloud = {
  answersAfterMs: ['Answers at once', 'it takes 0.4 seconds, as the real one does'],
  noticesLossAfterMs: ['Notices at once when a device is gone', 'it takes 5 minutes, as the real one does'],
  hasCompany: [
    'Nobody else changes anything',
    'somebody changes a little of all that the app has read, and that has to stand',
  ],
} satisfies Readonly<Record<keyof Habits, readonly [label: string, otherwise: string]>>;

/** What stands above the switches. */
const about =
  'Switches show how things are; a switch that is off does what stands below it. Kim is a neighbor with the app on ' +
  'another phone: Robin (demo@tavlo.test) shares the front garden with kim@tavlo.test. What Kim does shows at once.';

/**
 * This text runs in the browser, so the type checker sees nothing of it: renaming a field in the
 * answer of /control/garden or a constant that it uses breaks the page only when it is opened.
 * Each request ends in show, and a timer calls show every two seconds as well, so changes made
 * elsewhere appear too. The content of main is replaced each time, while the shop is filled only
 * while it is empty; otherwise a model just picked would jump back to the first. A habit counts as
 * off whenever it differs from the calm value, even if it is not the real one either.
 */
const script = `
const send = (method, what, body) =>
  fetch('/control/' + what, { method, body: JSON.stringify(body) }).then(show);
function line(label, otherwise, checked, change) {
  const line = document.createElement('label');
  const input = Object.assign(document.createElement('input'), { type: 'checkbox', checked });
  input.onchange = () => change(input.checked);
  const note = Object.assign(document.createElement('small'), { textContent: 'Off: ' + otherwise });
  line.append(input, ' ' + label, note);
  return line;
}
function box(fault, label, otherwise, faults) {
  const isFine = !faults.some(one => one.fault === fault.fault && one.device === fault.device);
  return line(label, otherwise, isFine, checked => send(checked ? 'DELETE' : 'POST', 'faults', fault));
}
const habit = ([name, [label, otherwise]], habits) =>
  line(label, otherwise, habits[name] === calm[name], checked =>
    send('POST', 'habits', { [name]: (checked ? calm : real)[name] }));
const wifi = (device, joined) =>
  line('The phones are in its Wi-Fi', 'they are in the Wi-Fi at home', device === joined, checked => send('POST', 'wifi', checked ? { device } : {}));
function button(label, press) {
  return Object.assign(document.createElement('button'), { textContent: label, onclick: press });
}
function choice(names) {
  const select = document.createElement('select');
  select.append(...names.map(name => new Option(name.replaceAll('-', ' '), name)));
  return select;
}
function shop(models, conditions) {
  const [model, condition] = [choice(models), choice(conditions)];
  const unpack = () => send('POST', 'box', { device: model.value + ':' + condition.value });
  return [model, ' ', condition, ' ', button('Put it beside the phone', unpack)];
}
function part(title, boxes) {
  const section = document.createElement('section');
  section.append(Object.assign(document.createElement('h2'), { textContent: title }), ...boxes);
  return section;
}
async function show() {
  const { deeds, devices, faults, habits, joined, models, conditions, wifi: networks } =
    await (await fetch('/control/garden')).json();
  if (document.querySelector('#shop').childElementCount === 0) {
    document.querySelector('#shop').append(...shop(models, conditions));
    document.querySelector('#wifi').textContent =
      networks.map(({ ssid, password }) => ssid + (password ? ' (' + password + ')' : '')).join(' · ');
  }
  document.querySelector('main').replaceChildren(
    part('The cloud', Object.entries(ofCloud).map(entry => habit(entry, habits))),
    part('The phones', ofPhones.map(([fault, ...texts]) => box({ fault }, ...texts, faults))),
    ...devices.map(({ name, mac_address: device, has_own_wifi }) =>
      part(name, [
        ...ofDevices.map(([fault, ...texts]) => box({ device, fault }, ...texts, faults)),
        ...(has_own_wifi ? [wifi(device, joined)] : []),
        ...deeds.map(deed => button('Kim ' + deed, () => send('POST', 'kim', { device, deed }))),
        button('Reset it by its button', () => send('POST', 'button', { device })),
      ])),
  );
}
show();
setInterval(show, 2000);
`;

/**
 * The keys of this object become the names of constants in the browser, so they have to match
 * those that the script uses. A JSON value is also a valid JavaScript expression, so each entry
 * turns into a line such as const calm = {…}; and needs no parsing there. Only what JSON can carry
 * arrives: a function or an undefined value in these tables would be lost on the way.
 */
const constants = Object.entries({ ofDevices, ofPhones, ofCloud, calm, real })
  .map(([name, value]) => `const ${name} = ${JSON.stringify(value)};`)
  .join('\n');

/** Where a person switches things off in the garden, and on again. */
export const controlPage = (): Bytes =>
  new Bytes(
    `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>The garden</title>
<style>
  body { font: 16px system-ui; margin: 2em; color-scheme: light dark }
  main { display: grid; gap: 1em; grid-template-columns: repeat(auto-fill, minmax(15em, 1fr)) }
  section { border: 1px solid #8888; border-radius: 12px; padding: 0 1em 1em }
  h2 { font-size: 18px }
  label { display: block; padding: .4em 0 }
  small { display: block; margin-left: 1.8em; opacity: .7 }
  p { max-width: 45em }
</style>
<h1>The garden</h1>
<p>${about}</p>
<p>A new device: <span id="shop"></span></p>
<p>Wi-Fi, with the passwords: <span id="wifi"></span></p>
<main></main>
<p>
  <a href="/control/mails">Mails</a> with the codes for a new password · <a href="/control/garden">what there is</a>,
  with the states that can be sent to /control/state · <a href="/control/requests">requests</a> ·
  <a href="/control/commands">commands</a>
</p>
<script>${constants}${script}</script></html>`,
    'text/html; charset=utf-8',
  );
