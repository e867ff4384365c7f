/*
 * Tries out the faults that the simulator can be given, for a device, for its link and for the
 * cloud's HTTP answers, and then the control routes that do the same from outside. The tests share
 * one running simulator and start from a reset. Those about devices connect over a real socket,
 * send a status question, and count the frames that come back.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Simulator } from './simulator';
import { person } from './testing';
import { startSimulator } from './start';

let simulator: Simulator & { close: () => Promise<void> };
beforeAll(async () => {
  // With speed 0 the tests move time themselves through advance, so a single millisecond can
  // decide a result.
  simulator = await startSimulator({ clock: { speed: 0 } });
});
// Some tests end with a fault still in place, such as dropsLink, and one compares the whole list
// of requests. Without the reset they would disturb each other.
beforeEach(() => simulator.reset());
afterAll(() => simulator.close());

const ask = { event: 'get_device_status_info', device_id: 'front_garden' };
const mac = '0a1b2c000001';

/** Someone who is connected, asks the front garden how it is, and counts the answers. */
async function askingPerson(email = 'demo@tavlo.test') {
  // Sending waits until the simulator has heard one more message, so a later check for no frames
  // isn't made before the question has even arrived. The count is taken before sending and must
  // rise by exactly one, so two people shouldn't send at the same time.
  const { socket, frames, send } = await person(simulator, email).connect();
  const sent = async (message: object = ask) => {
    const before = simulator.sockets.heard.length;
    send(message);
    await vi.waitFor(() => expect(simulator.sockets.heard.length).toBe(before + 1));
  };
  // Waits for the exact number of frames since connecting, not for new ones; a frame too many
  // fails as well.
  const answers = (count: number) => vi.waitFor(() => expect(frames).toHaveLength(count));
  return { socket, frames, sent, answers };
}

test('a device answers whoever may use it, and nobody else', async () => {
  const [owner, guest, stranger] = await Promise.all(
    ['demo@tavlo.test', 'kim@tavlo.test', 'new@tavlo.test'].map(askingPerson),
  );
  // The stranger asks first. Owner and guest then have one frame each, which shows that the
  // owner's question was answered to both and the stranger's to nobody.
  await stranger?.sent();
  await owner?.sent();
  await owner?.answers(1);
  await guest?.answers(1);
  expect(stranger?.frames).toEqual([]);
  expect(JSON.parse(owner?.frames[0] ?? '')).toMatchObject({
    event: 'device_status',
    device_id: 'front_garden',
    run_mode: 'auto',
    status_updated_at: simulator.clock.iso(),
  });
});

test('a silent device says nothing until the fault is taken back; a lost answer is lost once', async () => {
  const { sent, answers, frames } = await askingPerson();
  const heal = simulator.faults.add({ device: mac, fault: 'silent' });
  await sent();
  await sent();
  heal();
  // Of the four questions, two fall to the silence and the third to this fault. The fourth brings
  // the only frame.
  simulator.faults.add({ device: mac, fault: 'losesNextAnswer' });
  await sent();
  expect(frames).toEqual([]);
  await sent();
  await answers(1);
});

test('a late answer comes when its time has come', async () => {
  const { sent, answers, frames } = await askingPerson();
  simulator.faults.add({ device: mac, fault: 'answersLate', ms: 9_000 });
  await sent();
  simulator.clock.advance(8_999);
  // At 8,999 ms the front garden still owes its answer. The back garden has no fault and answers
  // at once, so the first frame has to be its own.
  await sent({ ...ask, device_id: 'back_garden' });
  await answers(1);
  expect(frames[0]).toContain('back_garden');
  // This makes it 9,000 ms, and the late answer becomes the second frame.
  simulator.clock.advance(1);
  await answers(2);
});

test('half of a cut frame arrives, and a dropped link is closed', async () => {
  const { sent, answers, frames, socket } = await askingPerson();
  simulator.faults.add({ device: mac, fault: 'cutsFrame' });
  await sent();
  await answers(1);
  // The cut frame is no longer valid JSON. The next one parses again, so the fault spends itself
  // on one frame.
  expect(() => JSON.parse(frames[0] ?? '')).toThrow(SyntaxError);
  await sent();
  await answers(2);
  expect(JSON.parse(frames[1] ?? '')).toHaveProperty('device_id');

  simulator.faults.add({ device: mac, fault: 'dropsLink' });
  await sent();
  await vi.waitFor(() => expect(socket.readyState).toBe(socket.CLOSED));
});

test('the cloud notices that a device goes offline, and the device says hello when it is back', async () => {
  const { sent, answers, frames } = await askingPerson();
  const isConnected = () => simulator.tables.devices.find('front_garden')?.is_connected;
  const heal = simulator.faults.add({ device: mac, fault: 'offline' });
  expect(isConnected()).toBe(false);
  await sent();
  // The question was heard by the cloud, yet nobody answered it. It isn't answered later either:
  // the first frame after healing is the hello.
  expect(frames).toEqual([]);
  heal();
  expect(isConnected()).toBe(true);
  await answers(1);
  expect(JSON.parse(frames[0] ?? '')).toMatchObject({ event: 'device_connected', num_stations: 6 });
});

test('the cloud fails as asked, for the paths that were named and as often as was said', async () => {
  const { url, faults } = simulator;
  const status = () => fetch(`${url}/status/system-status.json`);

  // With times at 1 the fault is used up by one request, and the next gets the real answer.
  faults.add({ path: '/status/*', fault: 'answers', status: 502, body: '<h1>Bad gateway</h1>', times: 1 });
  const page = await status();
  expect([page.status, await page.text()]).toEqual([502, '<h1>Bad gateway</h1>']);
  expect(await (await status()).json()).toEqual({ status: 'ok' });

  // A body given as an object arrives as JSON, while the string above arrived as it was.
  faults.add({ path: '/status/*', fault: 'answers', status: 200, body: { status: 'maintenance' }, times: 1 });
  expect(await (await status()).json()).toEqual({ status: 'maintenance' });

  // No times here, so it holds until clear is called.
  faults.add({ path: '/status/*', fault: 'dropsConnection' });
  await expect(status()).rejects.toThrow('fetch failed');
  faults.clear();
  expect((await status()).status).toBe(200);
  // In order: the bad gateway, the real answer, the maintenance notice, the dropped connection,
  // which is logged as 0, and the answer after clearing.
  expect(simulator.requests.map(request => request.status)).toEqual([502, 200, 200, 0, 200]);
});

test('people control it over HTTP as tests do by hand', async () => {
  const control = async (request: string, body?: object) => {
    // 'POST /faults' is split at the space into method and path.
    const [method = '', path = ''] = request.split(' ');
    const sent = body && JSON.stringify(body);
    return (await fetch(`${simulator.url}/control${path}`, { method, body: sent ?? null })).json();
  };
  await control('POST /faults', { device: 'Front garden', fault: 'offline' });
  // Two refusals: a fault for the cloud that names no path, and a fault for devices that is given
  // one.
  expect(await control('POST /faults', { fault: 'dropsConnection' })).toHaveProperty('errors');
  expect(await control('POST /faults', { path: '/api/*', fault: 'offline' })).toHaveProperty('errors');
  await control('POST /clock', { advance: 60_000 });
  expect(await control('GET /garden')).toMatchObject({
    now: simulator.clock.iso(),
    devices: expect.arrayContaining([{ name: 'Front garden', mac_address: mac, is_connected: false }]),
  });
  // The device is named as people see it, and the garden reports the joined one by its mac. An
  // empty object leaves it again, and the field disappears.
  await control('POST /wifi', { device: 'Orchard' });
  expect(await control('GET /garden')).toHaveProperty('joined', simulator.device('orchard').mac);
  expect(await control('POST /wifi', { device: 'Front garden' })).toHaveProperty('errors');
  await control('POST /wifi', {});
  expect(await control('GET /garden')).not.toHaveProperty('joined');
  // The record is merged: the name changes and the six stations stay.
  await control('POST /records/devices', { id: 'front_garden', name: 'Lawn' });
  expect(simulator.tables.devices.find('front_garden')).toMatchObject({ name: 'Lawn', num_stations: 6 });
  expect(await control('POST /state', { state: 'watering', second: 90 })).toEqual({
    device_id: 'front_garden',
  });
  expect(simulator.device('front_garden').state.run?.program).toBe('a');
  expect(await control('POST /state', { state: 'flying' })).toMatchObject({
    errors: [{ attribute: 'state' }],
  });
  // Takes back the new name too, so records changed through control don't outlast a reset.
  await control('POST /reset');
  expect(simulator.tables.devices.find('front_garden')).toMatchObject({ name: 'Front garden' });
});
