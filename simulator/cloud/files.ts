import { newId } from './tables';

/** Files and firmware images, each at an address of its own. */
export class Files {
  readonly #files = new Map<string, Uint8Array>();
  readonly #address: string;

  constructor(url: string) {
    this.#address = `${url}/assets/files/`;
  }

  find(name: string): Uint8Array | undefined {
    return this.#files.get(name);
  }

  /** Keeps the file and answers its address; a new photo gets a new one, so that no old copy is shown. */
  keep(file: Uint8Array, name: string = newId()): string {
    this.#files.set(name, file);
    return this.#address + name;
  }

  /** The record, with a photo that came along in `image_data` turned into an address. */
  takePhoto<Item extends object>(record: Item): Item {
    const { image_data: data, ...rest } = record as Item & { readonly image_data?: unknown };
    if (typeof data !== 'string') return record;
    return { ...(rest as unknown as Item), image_url: this.keep(Buffer.from(data, 'base64')) };
  }
}
