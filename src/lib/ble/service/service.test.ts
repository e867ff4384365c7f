/*
 * Runs the real services against `LinkPeer`, which plays the device at the other end of the link,
 * and checks both what reaches that device and what the app's subscribers hear. `meet` puts a
 * device into the store and builds its service, and `connect` also brings its link up. From there
 * a test calls `service.write` and looks at `peer.heard`, or passes frames from `peer.say` to
 * `hear` and looks at `heard`. The clock is a fake one, so whatever sleeps or times out goes on
 * only while `pass` moves it. A promise that needs time is therefore started first, then time
 * passes, and only then is it awaited.
 */
import type { BleDeviceRecord, BleMessage, IBLEService } from '../service';
import { type SocketEvent, subscribe } from '@/lib/socket';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { read, write } from '@/db/core';
import { LinkPeer } from './testing';
import type { MeshMessageId } from '@/lib/protocol/mesh';
import { buildService } from './core';
import { bytesToBase64 } from '@/util/bytes';
import { encode as encodeMesh } from '@/lib/serialize/mesh/core';
import { encode as encodeProto } from '@/lib/serialize/proto/core';
import fc from 'fast-check';
import { getService } from './common';
import { messageFlags } from '@/lib/protocol/ble';

const mac = 'aa01ff000001';
const key = Uint8Array.from({ length: 16 }, (_, i) => i * 7);
const protobuf = messageFlags.protobuf;

const devicePath = ['sockets', 'ble', 'devices', mac] as const;

let heard: SocketEvent[] = [];
/** Where the numbers begin that nobody can foresee. */
let drawn = 0;
/**
 * Events without a payload, such as `error-writing`, show up here as undefined.
 */
const said = () => heard.map(({ payload }) => payload?.event);

/** A device with a service of its dialect, whose link is ready once `init` is over. */
function meet(device: Partial<BleDeviceRecord> = {}): { peer: LinkPeer; service: IBLEService } {
  // Counts as provisioned unless a test says otherwise, so `init` goes straight to the session and
  // writes no key.
  const record = { mac_address: mac, 'ble-id': 'p1', provisioned: true, 'network-key': bytesToBase64(key) };
  write([
    [devicePath, { ...record, ...device }],
    ['sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: mac }],
  ]);
  const peer = new LinkPeer(key);
  // A bootloader service leaves bodies unciphered, so the peer has to do the same or neither would
  // understand the other.
  peer.isClear = device['bootloader-mode'] === true;
  const service = buildService(mac, peer.central);
  // `getService` finds the service in the device's record, where `buildService` itself doesn't put
  // it.
  write([...devicePath, 'service'], service);
  return { peer, service };
}

/** Lets a time pass that is short for people and long for the link. */
const pass = (ms = 500) => vi.advanceTimersByTimeAsync(ms);

/**
 * `init` must not be awaited before `pass`: its sleeps, such as the one after provisioning, would
 * never end on a clock that stands still.
 */
async function connect(device?: Partial<BleDeviceRecord>) {
  const met = meet(device);
  const ready = met.service.init();
  await pass();
  await ready;
  const hear = (payload: Uint8Array) => met.service.notify({ 'ble-id': 'p1', char: 'read', payload });
  return { ...met, hear };
}

const mesh = { 'device-model': 'device-model/dp41' } as const;
const battery = encodeProto({ batteryStatus: { mv: 3000 } });
const idle = encodeProto({ wateringComplete: {} });

beforeEach(() => {
  // Replaces `Date` as well as the timers. The wait for the device's part of the nonce measures
  // its limit with `Date.now()`, so `pass` moves that limit along, too.
  vi.useFakeTimers({ now: Date.parse('2026-06-01T10:00:00Z') });
  vi.spyOn(console, 'log').mockReturnValue();
  // The same in each run, so that a seed brings a failure back.
  drawn = 0;
  vi.spyOn(crypto, 'getRandomValues').mockImplementation(bytes => {
    const view = bytes as Uint8Array<ArrayBuffer>;
    // The first bytes are 89, 178 and 16, since 267 - 251 = 16. The sequence runs on from one
    // request to the next, so two sessions of a test don't start from the same bytes.
    for (let i = 0; i < view.length; i += 1) view[i] = (drawn += 89) % 251;
    return bytes;
  });
  // On Android the messages of an update go out unconfirmed, and the ids of characteristics keep
  // their case. Tests below count on the former.
  write([
    ['sockets', {}],
    ['pipeline', {}],
    ['system', { os: 'android' }],
  ]);
  heard = [];
  // The callback looks `heard` up at each event, so a test may put a new array in its place and
  // still hear what follows.
  subscribe('ble', 'test', event => heard.push(event));
});

describe('the set-up of a link', () => {
  it('gives a new device its key and its number once, and agrees on a session', async () => {
    const { peer, service } = await connect({ provisioned: false, 'mesh-device-id': 258, ...mesh });
    // The number goes low byte first: 258 = 2 + 1 * 256 gives 2, 1, and the key follows.
    expect(peer.provisioned).toEqual([[2, 1, ...key]]);
    expect(read([...devicePath, 'provisioned'])).toBe(true);
    expect(peer.requests[0]).toHaveLength(20);
    // Byte 11 of the request carries the service's `tx-delay-ms`, which is 100 for the mesh. It is
    // also the last byte of the session's `iv`.
    expect(peer.requests[0]?.[11]).toBe(100);
    expect(getService({ mac_address: mac })).toBe(service);

    // A second service reads the record that the first `init` marked as provisioned. It sets up a
    // session of its own but doesn't hand out the key again.
    const again = buildService(mac, peer.central).init();
    await pass();
    await expect(again).resolves.toBe('ready');
    expect(peer.provisioned).toHaveLength(1);
  });

  it('calls a device without a number 1, and waits for a slow answer', async () => {
    const { peer, service } = meet({ provisioned: false });
    // An answer that isn't complete yet makes the service read again after a sleep of 0 ms, so it
    // takes several turns of the clock to get there.
    peer.slowAnswers = 3;
    const ready = service.init();
    await pass();
    await expect(ready).resolves.toBe('ready');
    expect(peer.provisioned[0]?.slice(0, 2)).toEqual([1, 0]);
  });

  it('does nothing without a whole key', async () => {
    const { peer, service } = meet({ 'network-key': '' });
    await expect(service.init()).resolves.toBe('network-key-needed');
    // Four characters of base64 make three bytes, where sixteen are needed. The length is checked
    // before provisioning, so the device is never given a key that is too short.
    const half = meet({ 'network-key': 'AAAA', provisioned: false });
    await expect(half.service.init()).rejects.toThrow('wrong length');
    expect([peer.requests, half.peer.provisioned]).toEqual([[], []]);
  });

  // The first device takes its key but never completes the nonce, so the polling gives up after
  // ten seconds. The other two already fail at provisioning: one write rejects at once, the other
  // never settles and is ended by the time limit of `callCentral`.
  it.each<[string, (peer: LinkPeer) => void, string]>([
    ['never answers', peer => (peer.slowAnswers = Infinity), 'init-aes.failed'],
    [
      'refuses',
      peer => vi.spyOn(peer.central, 'write').mockRejectedValue('no'),
      'device-provisioning-failed',
    ],
    [
      'is silent',
      peer => vi.spyOn(peer.central, 'write').mockReturnValue(new Promise(() => {})),
      'device-prov',
    ],
  ])('fails with a device that %s', async (_what, spoil, message) => {
    const { peer, service } = meet({ provisioned: false });
    spoil(peer);
    // The expectation is attached before the time passes. Otherwise the promise would reject while
    // nobody handles it, and the run would report that.
    const failure = expect(service.init()).rejects.toThrow(message);
    await pass(25_000);
    await failure;
    const log = vi.mocked(console.log).mock.calls.join('\n');
    expect(log).not.toContain(bytesToBase64(key));
  });
});

// The last case has the model of a mesh timer as well, which shows that the bootloader is asked
// about before the model.
it.each<[string, Partial<BleDeviceRecord>, IBLEService['service-type']]>([
  ['a mesh timer', mesh, 'mesh-service'],
  ['any other device', { 'device-model': 'device-model/rk42' }, 'proto-service'],
  ['a device in its bootloader, whatever it is', { ...mesh, 'bootloader-mode': true }, 'ota-v1-service'],
])('speaks with %s as it does', (_which, device, type) =>
  expect(meet(device).service['service-type']).toBe(type),
);

describe('what is written', () => {
  const chunk = (size: number): BleMessage => ({
    event: 'ota-block-chunk',
    'block-chunk': new Uint8Array(size).fill(7),
  });

  // Seven bytes of each MTU go to the protocol, so 247 leaves 240. At 517 the body stops at 255,
  // the most that the single length byte of a frame can say. Without an MTU the smallest one
  // counts, with 16 bytes for the body: 37 * 16 + 8 = 600.
  it.each<[number | undefined, readonly number[]]>([
    [undefined, [...Array<number>(37).fill(16), 8]],
    [247, [240, 240, 120]],
    [517, [255, 255, 90]],
  ])('fits the frames of an MTU of %s', async (mtu, sizes) => {
    const { peer, service } = await connect({ ...(mtu !== undefined && { mtu }) });
    const done = service.write(chunk(600));
    await pass();
    await done;
    expect(peer.heard.map(({ body }) => body.length)).toEqual(sizes);
  });

  it('goes out in its own kind of frame, in the order of the calls', async () => {
    const { peer, service } = await connect();
    // The first call starts the flush and the others only join the queue. An unconfirmed chunk
    // therefore can't overtake the confirmed command before it.
    const done = Promise.all([
      service.write(chunk(4)),
      service.write({ event: 'stop_watering' }),
      service.write(chunk(2)),
    ]);
    await pass();
    await done;
    // Matches these two bytes at any place in the body and leaves the rest open.
    const envelope = expect.arrayContaining([0x31, 0x50]);
    expect(peer.heard).toEqual([
      { type: 35, body: [7, 7, 7, 7], isConfirmed: false },
      { type: protobuf, body: envelope, isConfirmed: true },
      { type: 35, body: [7, 7], isConfirmed: false },
    ]);
  });

  it('is refused unless the link is ready, and when it says nothing to the device', async () => {
    const { service } = await connect();
    await expect(service.write({ event: 'no_such_thing' })).rejects.toThrow('no field');
    // Being connected is not enough: of the states tried here, `writeEvent` accepts `device-ready`
    // and `syncing`. The check comes before the queue, so a refused message leaves nothing there.
    write('sockets.ble.state-machine.state', 'ble-state/ready-to-sync');
    await expect(service.write({ event: 'stop_watering' })).rejects.toThrow('is not ready to write');
    write('sockets.ble.state-machine.state', 'ble-state/syncing');
    const done = service.write({ event: 'stop_watering' });
    await pass();
    await expect(done).resolves.toBeUndefined();
  });

  it.each(['refused', 'never'] as const)(
    'fails with all behind it when a frame is %s, and the next goes well',
    async how => {
      const { peer, service } = await connect();
      // The first frame of the first message arrives, its second does not.
      peer.mishaps.push('ok', how);
      // With the smallest MTU 20 bytes make two frames, of 16 and 4 bytes.
      const writes = [service.write(chunk(20)), service.write({ event: 'stop_watering' })];
      const outcome = Promise.allSettled(writes);
      // Longer than the ten seconds after which a call that never settles is given up. The rest is
      // time for the new session that such a timeout begins.
      await pass(11_000);
      expect((await outcome).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
      // A message leaves the queue only once it is written in full. The one that failed is
      // therefore still in it and is rejected and reported together with the one behind it.
      expect(heard.filter(({ event }) => event === 'error-writing')).toHaveLength(2);

      const before = peer.heard.length;
      const next = service.write({ event: 'stop_watering' });
      await pass();
      await next;
      // A frame of type 35 here would be a leftover of the chunk that was given up.
      expect(peer.heard.slice(before).every(({ type }) => type === protobuf)).toBe(true);
      expect(peer.heard.length).toBeGreaterThan(before);
    },
  );

  it('goes on over a new link when the device agrees on no new session', async () => {
    const { peer, service } = await connect();
    const disconnect = vi.spyOn(peer.central, 'disconnect');
    // Nothing gets through any more, neither the command nor the request for a new session.
    // `stop_watering` goes out confirmed, so replacing `write` alone is enough.
    vi.spyOn(peer.central, 'write').mockReturnValue(new Promise(() => {}));
    const failure = expect(service.write({ event: 'stop_watering' })).rejects.toThrow('Timed out');
    await pass(11_000);
    await failure;
    // The command timed out at ten seconds, and the request that followed has ten seconds of its
    // own. At eleven seconds it is still open; at twenty-two it has failed as well, and the link
    // is dropped.
    expect(disconnect).not.toHaveBeenCalled();
    await pass(11_000);
    expect(disconnect).toHaveBeenCalledExactlyOnceWith('p1');
  });

  it('fails when the connection ends', async () => {
    const { peer, service } = await connect();
    peer.mishaps.push('never');
    const failures = [
      service.write({ event: 'stop_watering' }),
      service.write({ event: 'stop_watering' }),
    ].map(written => expect(written).rejects.toThrow('The Bluetooth connection has ended'));
    // Lets the first command get as far as the device, so that `end` meets one write under way and
    // one in the queue.
    await pass(0);
    service.end();
    await Promise.all(failures);
    // The state still says that the device is ready. It is the aborted signal that stops this one,
    // before the phone's Bluetooth is called.
    await expect(service.write({ event: 'stop_watering' })).rejects.toThrow('has ended');
  });
});

describe('what is heard', () => {
  it('is published, also when it comes in pieces', async () => {
    const { peer, hear } = await connect();
    // Nine bytes are only the beginning of the message. They wait under the type of their frame,
    // so the frame of type 33 that follows neither completes nor spoils them.
    hear(peer.say(protobuf, battery.subarray(0, 9)));
    expect(heard).toEqual([]);
    // A message of another kind comes between them.
    hear(peer.say(33, [0, 1, 0, 0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 128, 0]));
    hear(peer.say(protobuf, [...battery.subarray(9), ...idle]));
    expect(said()).toEqual(['ota-block-request', 'battery_status', 'watering_complete']);
    expect(heard[0]).toMatchObject({ event: 'notify', 'ble-id': 'p1', mac_address: mac });
    expect(heard[0]?.payload).toMatchObject({ 'ota-image-version': 1, 'max-block-size': 128 });
  });

  it('catches up with a lost frame, and begins a new session where it can not', async () => {
    const { peer, hear } = await connect();
    // `say` moves the peer's counter on even when nobody passes the frame to `hear`: that is how a
    // frame gets lost here.
    peer.say(protobuf, battery);
    hear(peer.say(protobuf, idle));
    expect(said()).toEqual(['watering_complete']);

    // Each of these takes 16 blocks, as 255 / 16 rounds up. Together they put the peer 32 steps
    // ahead, while the app tries no more than 16; a single one would still be within its reach.
    peer.say(protobuf, new Uint8Array(255));
    peer.say(protobuf, new Uint8Array(255));
    const unread = [peer.say(protobuf, idle), peer.say(protobuf, idle)];
    for (const frame of unread) hear(frame);
    await pass();
    // One request from `init` and one for both unread frames: the second frame finds a set-up
    // under way and doesn't begin another.
    expect(peer.requests).toHaveLength(2);
    hear(peer.say(protobuf, idle));
    expect(said()).toEqual(['watering_complete', 'watering_complete']);
  });

  it('reports a notification without anything in it', async () => {
    const { hear } = await connect();
    hear(new Uint8Array());
    expect(vi.mocked(console.log).mock.calls.join()).toContain('handle-notify payload is not a seq');
  });

  // Sent as `read-ack`, because a `write` would make the service answer with a receipt.
  const inMesh = (id: MeshMessageId, payload: Readonly<Record<string, unknown>>) =>
    encodeMesh({ command: 'read-ack', 'mesh-device-id': 5, 'message-id': id, payload });
  const runs = { stationInfo: [{ stationId: 3, runTimeSec: 60 }] };

  // The keys are the events that the app must publish for the bytes beside them, so the property
  // can compare names alone.
  it.each([
    {
      device: { 'device-model': 'device-model/rk42' },
      flag: protobuf,
      messages: {
        battery_status: battery,
        watering_complete: idle,
        change_mode: encodeProto({ timerMode: { mode: 'manualMode', manualModeParams: runs } }),
      },
    },
    {
      device: mesh,
      flag: messageFlags.mesh,
      messages: {
        battery_status: inMesh('device-health', { 'battery-level-mv': 2_900 }),
        watering_complete: inMesh('device-control', { command: 'stop-watering' }),
        rain_delay: inMesh('rain-delay', { 'delay-secs': 86_400 }),
      },
    },
  ])(
    'is never what nobody said, and ends in a link that works: $device',
    async ({ device, flag, messages }) => {
      // One step is a message, the size of the pieces it is cut into, and an accident that befalls
      // each of its pieces.
      const step = fc.record({
        message: fc.constantFrom(...Object.entries(messages)),
        // Messages of the mesh are never split.
        size: flag === protobuf ? fc.integer({ min: 4, max: 60 }) : fc.constant(60),
        accident: fc.constantFrom('none', 'lost', 'twice', 'cut', 'turned', 'late'),
        place: fc.nat(),
      });
      await fc.assert(
        fc.asyncProperty(fc.array(step, { maxLength: 6 }), async steps => {
          const { peer, hear, service } = await connect(device);
          // All runs share one `beforeEach`, so what an earlier run heard has to go here.
          heard = [];
          const late: Uint8Array[] = [];
          for (const { message, size, accident, place } of steps) {
            const [, bytes] = message;
            for (let at = 0; at < bytes.length; at += size) {
              // The peer says each piece whatever becomes of it, since a real device would count
              // it, too.
              const frame = peer.say(flag, bytes.subarray(at, at + size));
              // Always less than the length, so a cut frame lacks at least its last byte and may
              // be empty, and a turned one has exactly one bit changed.
              const index = place % frame.length;
              if (accident === 'late') late.push(frame);
              else if (accident === 'cut') hear(frame.subarray(0, index));
              else if (accident === 'turned') hear(frame.with(index, frame[index]! ^ (1 << (place % 8))));
              else if (accident !== 'lost') hear(frame);
              if (accident === 'twice') hear(frame);
            }
            // Time for a new session, if this step made one necessary. Frames kept as late may
            // then belong to a session that is over.
            await pass(20);
          }
          for (const frame of late) hear(frame);
          await pass();
          const given = new Set<string | undefined>(steps.map(({ message: [name] }) => name));
          // With the end of a run the timer of a mesh tells its mode.
          if (given.has('watering_complete') && flag !== protobuf) given.add('change_mode');
          // Messages may get lost, but none may turn up that wasn't among the steps. A wrong guess
          // at the counter that passed the checksum would show here.
          expect(said().filter(event => !given.has(event))).toEqual([]);

          // At the latest the second answer after all this is heard, and commands arrive.
          for (let i = 0; i < 2; i += 1) {
            // The first may still be unreadable and only begin the new session. The peer makes the
            // second after that, with the counters both sides then share.
            hear(peer.say(flag, messages.watering_complete));
            await pass();
          }
          expect(said().at(-1)).toBe('watering_complete');
          peer.heard.length = 0;
          const written = service.write({ event: 'stop_watering' });
          await pass();
          await written;
          expect(peer.heard).toHaveLength(1);
        }),
        { numRuns: 150 },
      );
    },
    30_000,
  );

  it('costs only itself when it makes no sense', async () => {
    const { peer, hear } = await connect();
    // The frame itself is sound, so the counter moves on behind it. Only the decoding of its two
    // bytes fails, and `takeIn` answers that with no messages instead of a new session.
    hear(peer.say(33, [1, 2]));
    hear(peer.say(protobuf, idle));
    expect(said()).toEqual(['watering_complete']);
    expect(peer.requests).toHaveLength(1);
  });
});

describe('a mesh timer', () => {
  const from = (command: 'read-ack' | 'write', seq: number) =>
    encodeMesh({
      command,
      seq,
      'mesh-device-id': 5,
      'message-id': 'device-status',
      payload: { status: 'idle' },
    });

  it('gets each message with the next number, and its own back as confirmed', async () => {
    const { peer, service, hear } = await connect({ ...mesh, 'mesh-device-id': 5 });
    const send = async () => {
      const done = service.write({ event: 'stop_watering' });
      await pass();
      await done;
    };
    await send();
    // The receipt repeats the number 17 of the message it confirms, and the service counts on from
    // there: its next command gets 18. The `read-ack` with 40 is neither confirmed nor counted.
    hear(peer.say(messageFlags.mesh, from('write', 17)));
    await pass();
    hear(peer.say(messageFlags.mesh, from('read-ack', 40)));
    await send();
    // The sequence number with the command above it: 2 is `write`, 3 is `write-ack`.
    expect(peer.heard.map(({ body }) => body[2])).toEqual([1 + 2 * 64, 17 + 3 * 64, 18 + 2 * 64]);
    expect(said()).toEqual(['change_mode', 'device_idle', 'change_mode', 'device_idle']);
    expect(heard[0]).toMatchObject({ event: 'notify', seq: 17, command: 'write', mac_address: mac });
  });

  it('tells whether it is switched on also while it pauses for rain, and not before its status', async () => {
    const { peer, hear } = await connect({ ...mesh, 'mesh-device-id': 5 });
    const tell = (command: 'write' | 'write-ack', id: MeshMessageId, payload: object) =>
      hear(
        peer.say(
          messageFlags.mesh,
          encodeMesh({ command, seq: 1, 'mesh-device-id': 5, 'message-id': id, payload: { ...payload } }),
        ),
      );
    const pauses = { status: 'rain-delay', 'delay-remaining-mins': 60 };
    // The receipt publishes nothing by itself; its mode is kept until a status comes.
    tell('write-ack', 'device-control', { command: 'set-run-mode', 'run-mode': 'off' });
    expect(said()).toEqual([]);
    // The first status brings the kept mode out, ahead of its own events, and uses it up. The
    // second one therefore tells no mode.
    for (let times = 0; times < 2; times += 1) tell('write', 'device-status', pauses);
    expect(said()).toEqual(['change_mode', 'rain_delay', 'device_idle', 'rain_delay', 'device_idle']);
  });

  it('fails when the device can not be told, and takes no notice of what it does not know', async () => {
    const { peer, service } = await connect(mesh);
    // Nothing in the mesh corresponds to this event, so it becomes no messages at all, and the
    // write resolves without a frame.
    await expect(service.write({ event: 'sync_request' })).resolves.toBeUndefined();
    peer.mishaps.push('refused');
    const failure = expect(service.write({ event: 'stop_watering' })).rejects.toThrow('gone');
    await pass();
    await failure;
  });
});

describe('a device in its bootloader', () => {
  it('gets blocks at once and commands in their turn, all in the clear', async () => {
    const { peer, service, hear } = await connect({ 'bootloader-mode': true, 'network-key': '' });
    expect(peer.requests).toEqual([]);
    const written: Uint8Array[] = [];
    // Kept before the spy takes its place, so that the frames are recorded and still reach the
    // peer.
    const { write: writeFrame } = peer.central;
    vi.spyOn(peer.central, 'write').mockImplementation((...args) => {
      written.push(args[3]);
      return writeFrame(...args);
    });
    const done = Promise.all([
      service.write({ event: 'ota-update-block', payload: new Uint8Array(16).fill(1) }),
      service.write({ event: 'ota-command', command: 'start-update', 'ota-version': 43, 'ota-size': 4096 }),
    ]);
    await pass();
    await done;
    // Sorted by length, 20 bytes before 11, so the test doesn't depend on which of the two went
    // out first.
    const [block, command] = written.toSorted((a, b) => b.length - a.length);
    // The checksum adds type, length and body: 2 + 16 + 16 * 1 = 34, low byte first.
    expect([...block!]).toEqual([2, 16, ...Array<number>(16).fill(1), 34, 0]);
    expect([...command!]).toEqual([1, 7, 0xb1, 2, 0, 0, 1, 0, 0, 1 + 7 + 0xb1 + 3, 0]);

    hear(peer.say(messageFlags.default, [0x23]));
    // The payload has no `event`, so `said` would show only undefined here.
    expect(heard[0]?.payload).toEqual({ command: 'ota-reply', status: 'image-validation-passed' });

    await expect(service.write({ event: 'stop_watering' })).rejects.toThrow('does not know stop_watering');
    // The refusal comes from `transcode`, before anything is queued, so no third frame went out.
    expect(written).toHaveLength(2);
  });
});
