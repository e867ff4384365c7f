import * as files from '@/lib/rn-fs';
import type { FirmwareRecord, UpdateMethod } from '@/schema/firmware';
import { findOne, requestAt } from '@/lib/http';
import { flag, list, number, record, text } from '@/db/reader';
import type { DeviceRecord } from '@/schema/device';
import { NoImage } from './failures';
import { base64ToBytes } from '@/util/bytes';
import { error } from '@/util/log';
import { isStuck } from '@/data/device/stuck';
import { read } from '@/db/core';
import { within } from '@/util/waiting';

const folder = 'firmware';

/** All devices that are updated in their bootloader run the same. */
const bootloaderHardware = 'dp41-0001';

const loadWithinMs = 180_000;

/** Versions are whole numbers, with or without leading zeros. */
export const isSameVersion = (one: string | undefined, other: string | undefined): boolean =>
  one !== undefined && other !== undefined && Number(one) === Number(other);

async function answerTo<Answer>(asked: Promise<Answer | Error | undefined>): Promise<Answer> {
  const answer = await asked;
  if (answer instanceof Error || answer === undefined)
    throw new NoImage('The cloud names no firmware', { cause: answer });
  return answer;
}

type Release = Omit<FirmwareRecord, 'buffer'>;

const fields = { firmware_version: text, url: text, firmware_file: text, firmware_file_size: number };
const release = record<Release>(fields);
const releaseOrNone = record<Release & { readonly up_to_date?: boolean }>({ ...fields, up_to_date: flag });

interface Asked {
  readonly device: DeviceRecord;
  readonly method: UpdateMethod;
  readonly signal?: AbortSignal;
}

/** The release that the device should run; nothing when it does already. Rejects when the cloud doesn't say. */
export async function findUpdate({ device, method, signal }: Asked): Promise<FirmwareRecord | undefined> {
  const options = {
    reads: releaseOrNone,
    success: (answer: Release & { readonly up_to_date?: boolean }) => answer,
    ...(signal && { signal }),
    logTag: 'device-update',
  };
  const found = await answerTo(
    method === 'ota-v1'
      ? findOne('device_updates/hardware_version', bootloaderHardware, options)
      : findOne('device_updates', device.id, options),
  );
  if (found.up_to_date === true) return undefined;
  if (found.firmware_version === undefined) throw new NoImage('The cloud names no version');
  // In its bootloader it runs nothing, whatever it ran before.
  const isLeft = method === 'ota-v1' && isStuck(device);
  return !isLeft && isSameVersion(found.firmware_version, device.firmware_version) ? undefined : found;
}

/** All releases for that build of device, the newest first. */
export async function findVersions(
  hardware: string,
  signal?: AbortSignal,
): Promise<readonly FirmwareRecord[]> {
  const path = `firmware_versions?hardware_version=${encodeURIComponent(hardware.toLowerCase())}`;
  const all = await answerTo(
    requestAt(path, { reads: list(release), success: answer => answer, ...(signal && { signal }) }),
  );
  return all.toSorted((one, other) => Number(other.firmware_version) - Number(one.firmware_version));
}

/** Nobody can check the image itself, so it has to come from where the cloud says. */
const isSafe = (url: string) => url.startsWith('https://') || read('config.env') === 'dev';

const isFileName = (name: string) => !['', '.', '..'].includes(name) && !/[/\\\0]/.test(name);

function isUsable(release: FirmwareRecord): release is Required<FirmwareRecord> {
  const { firmware_version: version, url, firmware_file: name, firmware_file_size: size } = release;
  return (
    typeof version === 'string' &&
    Number.isInteger(Number(version)) &&
    typeof url === 'string' &&
    isSafe(url) &&
    typeof name === 'string' &&
    isFileName(name) &&
    typeof size === 'number' &&
    size > 0
  );
}

async function load({ url, firmware_file: name, firmware_file_size: size }: Required<FirmwareRecord>) {
  const path = `${folder}/${name}`;
  await files.mkdir(folder);
  await files.downloadFile(url, path);
  const bytes = base64ToBytes(await files.readFile(path));
  if (bytes.length !== size) throw new Error(`The image has ${bytes.length} bytes in place of ${size}`);
  return bytes;
}

/** The release with its image. Rejects unless all of it has arrived. */
export async function withImage(release: FirmwareRecord, signal: AbortSignal): Promise<FirmwareRecord> {
  if (release.buffer !== undefined) return release;
  if (!isUsable(release)) {
    error('Firmware failed schema validation!', release.firmware_version);
    throw new NoImage('The release can’t be used');
  }
  try {
    return { ...release, buffer: await within(load(release), { timeoutMs: loadWithinMs, signal }) };
  } catch (cause) {
    signal.throwIfAborted();
    error('Failed to download file! URL: ', release.url, cause);
    throw new NoImage('The image did not arrive', { cause });
  }
}
