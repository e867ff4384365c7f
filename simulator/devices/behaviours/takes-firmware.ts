import type { Behaviour, SimulatedDevice } from '../device';
import { sayHello } from './hello';
import { versionIn } from '../image';

const blockSize = 256;
const blockMs = 400;
/** With the last block the device restarts; until it is back it is what it was. */
const restartMs = 5_000;
const bootloaderMs = 300;

/** Without a way to the cloud it waits for one. What gets lost or spoilt on the way is sent again unasked. */
function receive(device: SimulatedDevice, image: Uint8Array, offset: number) {
  const size = image.length;
  const goOn = (next: number) => device.later('firmware', blockMs, () => receive(device, image, next));
  if (device.has('offline')) return goOn(offset);
  const fate = device.fateOf(offset / blockSize);
  if (fate === 'hangsAtBlock') return undefined;
  if (fate === 'batteryDiesAtBlock') return device.switchOff();
  if (offset > 0) device.say({ event: 'firmware_update_progress', offset: Math.min(offset, size), size });
  if (offset < size) return goOn(offset + blockSize);
  return device.later('firmware', restartMs, () => {
    device.change({ firmware_version: versionIn(image) ?? device.state.firmware_version, image });
    sayHello(device);
  });
}

/** The cloud sends it new firmware, block by block; told again, it begins anew. */
export const takesFirmware: Behaviour = {
  hears: {
    // It makes room for a file of that name and size first.
    update_firmware: (device, { url, firmware_file, firmware_file_size }) => {
      const image = device.download(url);
      const hasRoom = url.endsWith(`/${firmware_file}`) && image?.length === firmware_file_size;
      if (image !== undefined && hasRoom) receive(device, image, 0);
    },
  },
};

/** Takes new firmware only in its bootloader, in which it does nothing else. */
export const hasBootloader: Behaviour = {
  hears: {
    set_bootloader_mode: device =>
      device.later('bootloader', bootloaderMs, () =>
        device.restart({ ...device.state, is_in_bootloader: true, run: undefined, waiting: [] }),
      ),
  },
};
