import type { Faults, blockFaults } from '../faults';
import type { SimulatedDevice } from '../devices/device';

type BlockFault = (typeof blockFaults)[number];

/** The phone's end of the link, as far as a fault can break it. */
interface Phone {
  readonly drop: () => void;
}

const spoilt = (bytes: Buffer): Buffer =>
  Buffer.from(bytes.map((byte, at) => (at === 0 ? byte ^ 0xff : byte)));

/** The phone hears that its write has failed before it hears that the link is gone. */
function breakLink(phone: Phone): never {
  phone.drop();
  throw new Error('Device disconnected');
}

interface Arriving {
  readonly device: SimulatedDevice;
  readonly faults: Faults;
  readonly phone: Phone;
  /** The number of the block. */
  readonly block: number;
  readonly bytes: Buffer;
  readonly take: (bytes: Buffer) => void;
  /** From now on it neither hears nor says anything, until it has another link. */
  readonly hang: () => void;
}

const fates: Readonly<Record<BlockFault, (arriving: Arriving) => void>> = {
  losesBlock: () => {},
  spoilsBlock: ({ take, bytes }) => take(spoilt(bytes)),
  hangsAtBlock: ({ hang }) => hang(),
  dropsLinkAtBlock: ({ phone }) => breakLink(phone),
  dropsLinkAfterBlock: ({ take, bytes, phone }) => {
    take(bytes);
    breakLink(phone);
  },
  batteryDiesAtBlock: ({ device, phone }) => {
    device.switchOff();
    breakLink(phone);
  },
};

/** A block of new firmware comes to the device, or what a fault makes of it. */
export function arrive(arriving: Arriving): void {
  const fault = arriving.faults.strikeBlock(arriving.device.mac, arriving.block);
  if (fault === undefined) arriving.take(arriving.bytes);
  else fates[fault](arriving);
}
