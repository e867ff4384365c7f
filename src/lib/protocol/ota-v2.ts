/** Unsigned integers, lowest byte first, by their bytes; raw bytes take all that is left. */
export const fieldTypeBytes = { uint8: 1, uint16: 2, uint32: 4, raw: undefined } as const;

type OtaField = readonly [name: string, type: keyof typeof fieldTypeBytes];

interface OtaMessage {
  /** The type byte of frames that carry the message. */
  readonly 'message-flag': number;
  /** In their order on the way. */
  readonly fields: readonly OtaField[];
}

/**
 * The messages by which a device takes new firmware while it goes on working. ASSUMED, until the firmware confirms
 * them: the type bytes, the order of the fields and their widths.
 */
export const otaV2Spec = {
  'start-update': {
    'message-flag': 32,
    fields: [
      ['ota-image-id', 'uint8'],
      ['ota-image-version', 'uint32'],
      ['ota-image-size', 'uint32'],
      ['ota-image-crc', 'uint16'],
    ],
  },
  /** The only one that the device sends: it says which part of the image it wants next. */
  'ota-block-request': {
    'message-flag': 33,
    fields: [
      ['ota-image-id', 'uint8'],
      ['ota-image-version', 'uint32'],
      ['ota-image-size', 'uint32'],
      ['block-offset', 'uint32'],
      ['max-block-size', 'uint16'],
    ],
  },
  'ota-block-header': {
    'message-flag': 34,
    fields: [
      ['ota-image-version', 'uint32'],
      ['ota-image-id', 'uint8'],
      ['block-offset', 'uint32'],
      ['block-size', 'uint16'],
      ['block-crc', 'uint16'],
    ],
  },
  /** At most 128 bytes each. */
  'ota-block-chunk': { 'message-flag': 35, fields: [['block-chunk', 'raw']] },
} as const satisfies Readonly<Record<string, OtaMessage>>;
