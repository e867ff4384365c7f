import { beforeEach, expect, it, vi } from 'vitest';
import { destroyAllMmkvInstances, findDbInstances, initMmkv, readMmkv, writeMmkv } from './mmkv';

/** The library's native half: what it keeps, and what it does with a file that was deleted under its hands. */
const phone = vi.hoisted(() => {
  class NativeFile {
    readonly values = new Map<string, string>();
    isFreed = false;
  }
  const files = new Map<string, NativeFile>();
  // Holds a check for each handle ever made, also those from earlier tests, because handles to a
  // file stay in use after their instance is forgotten.
  const handles: (() => NativeFile)[] = [];

  function createMMKV({ id }: { readonly id: string }) {
    const file = files.get(id) ?? new NativeFile();
    files.set(id, file);
    const native = () => {
      if (file.isFreed) throw new Error('The app has crashed');
      return file;
    };
    handles.push(native);
    return {
      getString: (key: string) => native().values.get(key),
      set: (key: string, value: string) => void native().values.set(key, value),
      remove: (key: string) => native().values.delete(key),
      getAllKeys: () => [...native().values.keys()],
      clearAll: () => native().values.clear(),
    };
  }
  function deleteMMKV(id: string) {
    const file = files.get(id);
    if (file !== undefined) file.isFreed = true;
    return files.delete(id);
  }
  return {
    files,
    /** Every handle then asks its file whether another process has changed it. */
    comesToFront: () => handles.forEach(native => native()),
    mmkv: { createMMKV, deleteMMKV },
  };
});

vi.mock('react-native-mmkv', () => phone.mmkv);
vi.mock('expo-crypto', () => ({ getRandomBytes: (count: number) => new Uint8Array(count) }));
vi.mock('expo-file-system', () => ({ Directory: class {}, Paths: {} }));
vi.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    AFTER_FIRST_UNLOCK: 0,
    getItem: (name: string) => kept.get(name) ?? null,
    setItem: (name: string, value: string) => void kept.set(name, value),
  };
});
// Without this the tests would load the default module, and the mocked libraries above would not
// be put to use.
vi.mock('@/platform/key-value', () => vi.importActual('@/platform/key-value.native'));

const devices = Array.from({ length: 300 }, (_, index) => `d${index}`);

function useTheApp(): void {
  writeMmkv('common', 'session', { user_id: 'ann' });
  for (const id of devices) {
    writeMmkv(['devices', id], ['devices', id], { id });
    writeMmkv(['last-accessed', id], ['last-accessed', id], { id });
  }
}

beforeEach(() => {
  destroyAllMmkvInstances();
  initMmkv();
});

it('keeps what belongs to 300 devices apart, in fewer files than an iPhone opens', () => {
  useTheApp();
  initMmkv();
  // useTheApp writes to 601 instances: two for each of the 300 devices, and common. The names come
  // from the registry, not from the files, so many instances may share one file.
  expect(findDbInstances(/^devices/)).toHaveLength(devices.length);
  expect(readMmkv('devices.d12', 'devices.d12')).toEqual({ id: 'd12' });
  expect(phone.files.size).toBeLessThan(20);
});

it('leaves nothing on the phone after a log-out, and goes on when the app comes to the front', () => {
  useTheApp();
  destroyAllMmkvInstances();
  expect([...phone.files.values()].flatMap(({ values }) => [...values.keys()])).toEqual([]);
  // Throws if the log-out deleted a file that a handle still points to. Files therefore have to be
  // emptied and left in place.
  phone.comesToFront();

  writeMmkv('common', 'session', { user_id: 'kim' });
  initMmkv();
  expect(readMmkv('common', 'session')).toEqual({ user_id: 'kim' });
  expect(findDbInstances(/^/)).toEqual(['common']);
});
