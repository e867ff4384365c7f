import type { Behaviour, SimulatedDevice } from '../device';
import { sayHello } from './hello';

const size = 4_096;
const blockSize = 256;
const blockMs = 400;
/** With the last block the device restarts; until it is back it is what it was. */
const restartMs = 5_000;

function receive(device: SimulatedDevice, version: string, offset: number) {
  if (offset > 0) device.say({ event: 'firmware_update_progress', offset, size });
  if (offset < size)
    return device.later('firmware', blockMs, () => receive(device, version, offset + blockSize));
  return device.later('firmware', restartMs, () => {
    device.change({ firmware_version: version });
    sayHello(device);
  });
}

/** The cloud sends it new firmware, block by block; told again, it begins anew. */
export const takesFirmware: Behaviour = {
  hears: { update_firmware: (device, { firmware_version }) => receive(device, firmware_version, 0) },
};
