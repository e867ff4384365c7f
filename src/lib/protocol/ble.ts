/*
 * What the app and the devices have agreed on for the Bluetooth link. ASSUMED marks values that only the devices'
 * firmware can confirm: put the real ones here, and everything follows.
 */

/** ASSUMED. The one service that every device offers, and its four characteristics. */
export const serviceUuid = '7a1e0001-5b7c-4c6e-9d35-2f0c8f6b1d40';
/** Provisioning: the device's number in its mesh and the network key are written here. */
export const networkCharUuid = '7a1e0002-5b7c-4c6e-9d35-2f0c8f6b1d40';
/** Where both sides agree on the cipher's session. */
export const aesCharUuid = '7a1e0003-5b7c-4c6e-9d35-2f0c8f6b1d40';
/** Frames from the device, as notifications. */
export const readCharUuid = '7a1e0004-5b7c-4c6e-9d35-2f0c8f6b1d40';
/** Frames to the device. */
export const writeCharUuid = '7a1e0005-5b7c-4c6e-9d35-2f0c8f6b1d40';

/** The MTU that every Bluetooth link has, and the one to ask for. Some phones accept none above 185. */
export const minMtu = 23;
export const requestMtu = 247;
/** What a frame adds to its body: 3 bytes of the Bluetooth write, its type, its length and its checksum. */
export const totalProtocolOverhead = 7;
/** The length of a body is told in one byte. */
export const maxFrameBody = 255;

/** The cipher works in blocks of so many bytes, one step of the counter each. */
export const encryptionFrameSize = 16;

/** The first byte of a frame says how to read its body. ASSUMED, but for the mesh's; no two may be the same. */
export const messageFlags = {
  /** Commands of the bootloader and its replies. */
  default: 1,
  otaUpdateBlock: 2,
  mesh: 16,
  protobuf: 17,
} as const;

/** ASSUMED. Each envelope of the protobuf stream begins with it, lowest byte first. */
export const magicHeader = 0x4e_42_50_31;

/** ASSUMED. The rule from which the 256 entries of the checksum's table follow. */
export const crcPolynomial = 0x10_21;
