/*
 * Times the app's Bluetooth path without a radio, one direction after the other, for three kinds
 * of message. A linked service turns a message into encrypted frames until a megabyte has
 * gathered, then the same frames are fed back through the notify handler. Both directions share
 * one session, whose counters must move in step with the frames. A direction that takes too long
 * sets a failing exit code.
 */
import { type ProtoService, writeFlagsOf } from '@/lib/ble/service/proto-service';
import type { BleMessage } from '@/lib/ble/service';
import { buildFrame } from '@/lib/ble/service/frame';
import { handleNotify } from '@/lib/ble/service/common';
import { linkedService } from '../linked-service';
import { performCrypto } from '@/lib/ble/service/crypto';
import { performance } from 'node:perf_hooks';
import { silence } from '@/util/log';
import { subscribe } from '@/lib/socket';
import { write } from '@/db/core';

/*
 * Codes and ciphers a megabyte of messages, and reads it again. The air takes 50 seconds for as much; the processor
 * of a phone, thought four times slower than this one, may need a twentieth of that.
 */
const size = 1_000_000;
const airBytesPerSecond = 20_000;
const slowdown = 4;
/**
 * 1,000,000 / 20,000 is 50 s of air, a twentieth is 2,500 ms, and a quarter of that leaves 625 ms
 * on this machine.
 */
const allowedMs = ((size / airBytesPerSecond / 20) * 1000) / slowdown;
const frameBody = 240;

/**
 * Taken before silence() runs, so that the results are printed through the console's own function.
 */
const { log } = console;
silence();

const stations = Array.from({ length: 16 }, (_, i) => ({ station: i + 1, run_time: 10 }));
const messages: Readonly<Record<string, BleMessage>> = {
  programs: {
    event: 'set_program',
    program: 'a',
    name: 'Vegetables and roses',
    frequency: { type: 'days', days: [1, 3, 5] },
    start_times: ['05:30', '21:00'],
    run_times: stations,
  },
  'runs by hand': { event: 'change_mode', mode: 'manual', stations },
  firmware: { event: 'ota-block-chunk', 'block-chunk': new Uint8Array(128).fill(9) },
};

/** A service that stands at both ends: it reads with the counter with which it writes. */
async function loop(): Promise<ProtoService> {
  const service = await linkedService('aa01ff000001');
  const session = service.session!;
  // Copied before anything is written: framesOf then assigns enc-ctr alone, and dec-ctr still
  // stands at the first frame when reading begins.
  session['dec-ctr'] = session['enc-ctr'];
  return service;
}

function framesOf(service: ProtoService, message: BleMessage): readonly Uint8Array[] {
  const stream = service.transcode(message);
  const type = writeFlagsOf(message)['message-flag'];
  // A stream of 500 bytes becomes frames with bodies of 240, 240 and 20. The order matters, as
  // each frame is encrypted with the counter that the one before has left.
  return Array.from({ length: Math.ceil(stream.length / frameBody) }, (_, i) => {
    const plain = stream.subarray(i * frameBody, (i + 1) * frameBody);
    const [counter, body] = performCrypto(service, service.session!['enc-ctr'], plain);
    service.session!['enc-ctr'] = counter;
    return buildFrame(type, body, plain);
  });
}

async function measure(message: BleMessage) {
  const service = await loop();
  const frames: Uint8Array[] = [];
  const started = performance.now();
  let sent = 0;
  // The size is checked between messages, so the last one is whole and the total may pass a
  // megabyte a little.
  for (let bytes = 0; bytes < size; sent += 1) {
    for (const frame of framesOf(service, message)) {
      frames.push(frame);
      bytes += frame.length;
    }
  }
  const written = performance.now();
  let heard = 0;
  subscribe('ble', 'bench', () => (heard += 1));
  for (const payload of frames) handleNotify(service, { 'ble-id': 'p', char: '', payload });
  // Nothing is awaited since the loop, so a message counts only if handleNotify has delivered it
  // before returning.
  if (heard !== sent) throw new Error(`${heard} of ${sent} messages were read`);
  return { writing: written - started, reading: performance.now() - written };
}

async function main() {
  write('system', { os: 'android' });
  log(`Milliseconds for a megabyte over Bluetooth, of which ${allowedMs} are allowed:`);
  for (const [name, message] of Object.entries(messages)) {
    const { writing, reading } = await measure(message);
    log(`${name}: writing ${writing.toFixed(0)}, reading ${reading.toFixed(0)}`);
    if (Math.max(writing, reading) > allowedMs) process.exitCode = 1;
  }
}

void main();
