import { type Habits, calm, real } from './habits';
import { Bytes } from './http/routes';

/** What a person can switch off and on again: a fault, and what is so as long as there is none. */
const ofDevices = [
  ['offline', 'Cloud'],
  ['outOfReach', 'In reach of the phone'],
  ['wrongKey', 'Knows its Bluetooth key'],
  ['silent', 'Answers'],
] as const;

const ofPhones = [
  ['bluetoothOff', 'Bluetooth is on'],
  ['refusesBluetooth', 'The app may use Bluetooth'],
  ['locationOff', 'Location is on'],
  ['joinsNoWifi', 'The app may join a Wi-Fi'],
  ['noMobileData', 'Mobile data is on'],
] as const;

/** What is so in a calm world. */
const ofCloud = {
  answersAfterMs: 'Answers at once',
  noticesLossAfterMs: 'Notices at once who is gone',
  hasCompany: 'Nobody else changes anything',
} satisfies Readonly<Record<keyof Habits, string>>;

const script = `
const send = (method, what, body) =>
  fetch('/control/' + what, { method, body: JSON.stringify(body) }).then(show);
function line(label, checked, change) {
  const line = document.createElement('label');
  const input = Object.assign(document.createElement('input'), { type: 'checkbox', checked });
  input.onchange = () => change(input.checked);
  line.append(input, ' ' + label);
  return line;
}
function box(fault, label, faults) {
  const isFine = !faults.some(one => one.fault === fault.fault && one.device === fault.device);
  return line(label, isFine, checked => send(checked ? 'DELETE' : 'POST', 'faults', fault));
}
const habit = ([name, label], habits) =>
  line(label, habits[name] === calm[name], checked => send('POST', 'habits', { [name]: (checked ? calm : real)[name] }));
const wifi = (device, joined) =>
  line('The phones are in its Wi-Fi', device === joined, checked => send('POST', 'wifi', checked ? { device } : {}));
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
    part('The phones', ofPhones.map(([fault, label]) => box({ fault }, label, faults))),
    ...devices.map(({ name, mac_address: device, has_own_wifi }) =>
      part(name, [
        ...ofDevices.map(([fault, label]) => box({ device, fault }, label, faults)),
        ...(has_own_wifi ? [wifi(device, joined)] : []),
        ...deeds.map(deed => button('Kim ' + deed, () => send('POST', 'kim', { device, deed }))),
        button('Reset it by its button', () => send('POST', 'button', { device })),
      ])),
  );
}
show();
setInterval(show, 2000);
`;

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
</style>
<h1>The garden</h1>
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
