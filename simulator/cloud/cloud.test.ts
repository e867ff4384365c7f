/*
 * Plays the cloud's interface from outside, as people with different rights: the owner of the
 * devices, a guest with access to one of them, a stranger and somebody who is not signed in. One
 * simulator serves the whole file and is reset before each test, so no test sees what another has
 * changed. Most checks go through requests and their answers; a few look into the simulator's
 * tables, mails and request log for what an answer does not show.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { DeviceDay } from '@/schema/records';
import type { Simulator } from '../simulator';
import { person } from '../testing';
import { startSimulator } from '../start';

let simulator: Simulator & { close: () => Promise<void> };
beforeAll(async () => {
  // With speed 0 the simulated time stands still, so nothing falls due while a test is running.
  simulator = await startSimulator({ clock: { speed: 0 } });
});
beforeEach(() => simulator.reset());
afterAll(() => simulator.close());

/**
 * These are functions because the table of refusals below is built before beforeAll has started
 * the simulator; a person can be made only once a test runs.
 */
const owner = () => person(simulator, 'demo@tavlo.test');
const guest = () => person(simulator, 'kim@tavlo.test');
const stranger = () => person(simulator, 'new@tavlo.test');
const nobody = () => person(simulator);

/**
 * Refusals come in two shapes: a single message for the whole request, or a list that names the
 * field and what is wrong with it.
 */
const refused = (message: string) => ({ errors: { message } });
const wrongField = (attribute: string, message: string) => ({ errors: [{ attribute, messages: [message] }] });
const login = (email: string, password: string) => ({ session: { email, password } });
const account = { email: 'ada@tavlo.test', password: 'long enough 1', first_name: 'Ada' };

describe('the cloud refuses', () => {
  test.for([
    [
      'a wrong password',
      nobody,
      'POST session',
      login('demo@tavlo.test', 'x'),
      401,
      refused('not authorized'),
    ],
    ['whoever has no key', nobody, 'GET devices', undefined, 401, refused('not authorized')],
    ['a device that is not there', owner, 'GET devices/none', undefined, 404, refused('not found')],
    [
      'a device of someone else',
      stranger,
      'GET devices/front_garden',
      undefined,
      403,
      refused('not authorized'),
    ],
    [
      'a search for it',
      stranger,
      'GET devices?mac_address=0a1b2c000001',
      undefined,
      403,
      refused('not authorized'),
    ],
    ['its history', stranger, 'GET watering_events/front_garden', undefined, 403, refused('not authorized')],
    [
      'its programs',
      stranger,
      'DELETE sprinkler_timer_programs/front_garden_a',
      undefined,
      403,
      refused('not authorized'),
    ],
    [
      'a guest who removes it',
      guest,
      'DELETE devices/front_garden',
      undefined,
      403,
      refused('not authorized'),
    ],
    ['someone else’s account', stranger, 'GET users/demo', undefined, 403, refused('not authorized')],
    [
      'a record without its name',
      owner,
      'PUT devices/front_garden',
      { name: 'x' },
      422,
      wrongField('device', "can't be blank"),
    ],
    [
      'a taken e-mail',
      nobody,
      'POST users',
      { user: { ...account, email: 'Demo@tavlo.test' } },
      422,
      wrongField('email', 'must be unique'),
    ],
    [
      'a device that has an owner',
      stranger,
      'POST devices',
      { device: { mac_address: '0a1b2c000001' } },
      422,
      wrongField('mac_address', 'must be unique'),
    ],
    [
      'a reset code that it never sent',
      nobody,
      'POST users/reset_password',
      { password: 'long enough 1', password_reset_token: '1' },
      404,
      refused('not found'),
    ],
  ] as const)('%s', async ([, who, request, body, status, answer]) => {
    // Compares the whole answer, so a refusal that gave away anything more, such as part of the
    // device, would fail here.
    expect(await who().ask(request, body)).toEqual({ status, answer });
  });

  test('a body that is no JSON, and still answers in JSON', async () => {
    // A lone brace cannot be parsed, so the request is sent by hand with its raw text.
    const response = await fetch(`${simulator.url}/api/session`, { method: 'POST', body: '{' });
    expect([response.status, await response.json()]).toEqual([400, refused('bad request')]);
  });
});

test('a new account is signed in at once, and its password can be changed with a code from the mail', async () => {
  const { answer } = await nobody().ask('POST users', { user: account });
  // The answer holds the record and the login together, so the app needs no second request to sign
  // in.
  expect(answer).toMatchObject({
    email: account.email,
    user_id: expect.any(String),
    nebix_api_key: expect.any(String),
  });
  expect(answer).not.toHaveProperty('password');

  await nobody().ask('POST users/send_password_reset_token', { email: account.email });
  // The code is read from the kept mails, since no answer contains it.
  const [mail] = simulator.accounts.mails;
  const reset = { password: 'even longer 2', password_reset_token: mail?.password_reset_token };
  expect(await nobody().ask('POST users/reset_password', reset)).toEqual({ status: 200, answer: {} });
  // Wrapped in a function because person itself throws when signing in is refused, which shows
  // that the old password has stopped working.
  expect(() => person(simulator, account.email, account.password)).toThrow('refused');
  expect(person(simulator, account.email, reset.password).id).toBeDefined();
  // The same code again: the first use removed its mail, so the cloud no longer knows it.
  expect((await nobody().ask('POST users/reset_password', reset)).status).toBe(404);
  // The log is searched as one text, so the password would be found however deep in a request it
  // was kept.
  expect(JSON.stringify(simulator.requests)).not.toContain(reset.password);
});

test('devices come in pages, by type and by several MAC addresses', async () => {
  const names = async (query: string) => {
    const { answer } = await owner().ask(`GET devices?${query}`);
    // Anything but a list is handed back as it is, so a failing comparison shows the refusal
    // itself.
    return Array.isArray(answer) ? answer.map(device => device.name) : answer;
  };
  expect(await names('page=1&per-page=3')).toEqual(['Front garden', 'Back garden', 'Garden hub']);
  // Pages count from 1. With three to a page, the third starts at the seventh device, and the two
  // names here are the last of eight.
  expect(await names('page=3&per-page=3')).toEqual(['Cellar', 'Allotment']);
  expect(await names('type=flood_sensor&page=1&per-page=20')).toEqual(['Laundry room', 'Cellar']);
  // The %7C is an encoded vertical bar, which separates the addresses.
  expect(await names('mac_address=0a1b2c000003%7C0a1b2c000007')).toEqual(['Garden hub', 'Cellar']);
  // The guest sees the one shared device and no other: a list matches only if it has the same
  // length.
  expect(await guest().ask('GET devices')).toMatchObject({ answer: [{ name: 'Front garden' }] });
});

test('a saved device keeps what was not sent, and its new zones get a landscape of their own', async () => {
  const photo = Buffer.from('a picture').toString('base64');
  const zones = [
    { station: 1, name: 'Lawn', image_data: photo, set_landscape_description: { root_depth: 9 } },
  ];
  // The body leaves out the device's name and tries to hand it to another user. The name must
  // survive, and the owner must stay who it was.
  const { answer } = await owner().ask('PUT devices/balcony', { device: { zones, user_id: 'new' } });
  expect(answer).toMatchObject({ name: 'Balcony', user_id: 'demo', zones: [{ station: 1, name: 'Lawn' }] });

  const address = simulator.tables.devices.find('balcony')?.zones?.[0]?.image_url ?? '';
  // The picture went in as base64 text and has to come back from its own address as the original
  // bytes.
  expect(await (await fetch(address)).text()).toBe('a picture');
  const landscapes = await owner().ask('GET landscape_descriptions/balcony');
  // The root depth was sent with the zone; the available water was not, so the cloud must have
  // filled it in.
  expect(landscapes.answer).toMatchObject([{ station: 1, root_depth: 9, readily_available_water: 0.72 }]);
});

test('a code made by the owner lets someone else in, once', async () => {
  const abilities = { manage_users: false, control_device: true };
  const made = await owner().ask('POST device_authorizations', {
    device_authorizations: { device_id: 'cellar', abilities },
  });
  // The newest authorization is the last in the table, so this is the one just made.
  const [open] = simulator.tables.device_authorizations.all.slice(-1);
  expect(made.answer).toMatchObject({ authorization_code: open?.authorization_code });

  const entered = { device_authorizations: { authorization_code: open?.authorization_code } };
  const granted = await stranger().ask('PUT device_authorizations', entered);
  expect(granted.answer).toMatchObject({ device_id: 'cellar', user_id: 'new', first_name: 'Sam', abilities });
  expect((await stranger().ask('GET devices/cellar')).status).toBe(200);
  // Entering the code used it up, so a second attempt finds nothing, even for the person it let
  // in.
  expect((await stranger().ask('PUT device_authorizations', entered)).status).toBe(404);
});

test('a search takes expressions, and shows only the fields that were asked for', async () => {
  const search = (text: string) => {
    // One match in any of the three fields is enough, and the "i" option makes capitals
    // irrelevant.
    const $or = ['mac_address', 'name', 'address'].map(field => ({
      [field]: { $regex: text, $options: 'i' },
    }));
    const query = ['devices', { $or, sort: 'name', page: 1, 'per-page': 20 }, 'name', ['user', 'first_name']];
    return owner().ask('POST graph2', { query });
  };
  // An exact comparison: any field beyond the name and the user's first name would make it fail.
  expect((await search('GARDEN')).answer).toEqual({
    devices: ['Back garden', 'Front garden', 'Garden hub'].map(name => ({
      name,
      user: { first_name: 'Robin' },
    })),
  });
  // The anchor leaves out "Back garden" and "Front garden", which contain the word but do not
  // begin with it.
  expect((await search('^gard.n')).answer).toMatchObject({ devices: [{ name: 'Garden hub' }] });
  // An open bracket alone is no valid expression, and has to be answered as a bad request.
  expect((await search('(')).status).toBe(400);
});

test('the day files tell what ran and how the weather was', async () => {
  const { answer } = await owner().ask('GET device_assets/front_garden');
  const index: { entries: { date: string; url: string }[] } = await fetch(
    (answer as { url: string }).url,
  ).then(response => response.json());
  expect(index.entries.length).toBeGreaterThan(365);
  // The index was fetched without a key, but a day's file is refused to whoever sends none.
  expect((await fetch(index.entries[2]?.url ?? '')).status).toBe(401);
  const days = await Promise.all(
    [2, 3].map(ago => owner().ask(`GET ../assets/days/front_garden/${index.entries[ago]?.date}`)),
  );
  const [day, before] = days.map(({ answer: file }) => file as DeviceDay);
  expect(day?.weather).toMatchObject({ weather: expect.any(String), temp_high: expect.any(Number) });
  expect(day?.zone_reports).toHaveLength(6);
  // What the soil holds in the evening is there the next morning.
  const water = day?.zone_reports?.map(({ starting_moisture }) => starting_moisture);
  // The index runs from newest to oldest, so entry 3 is the day before entry 2, and its evening
  // values must equal the next morning's, zone by zone.
  expect(water).toEqual(before?.zone_reports?.map(({ ending_moisture }) => ending_moisture));
});
