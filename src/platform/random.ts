/** Bytes that nobody can foresee, for keys and nonces. */
export const randomBytes = (count: number): Uint8Array<ArrayBuffer> =>
  crypto.getRandomValues(new Uint8Array(count));

/** A new random id, in the 36 characters of a version 4 UUID. */
export const randomUuid = (): string => crypto.randomUUID();
