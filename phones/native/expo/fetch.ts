/*
 * Carries the app's requests to `host.fetch`. A request is made with the response it will fill:
 * `start` sends the question, puts the host's answer into that response and resolves with the same
 * object. Until then the response has the status -1 and no content.
 */
import { SharedObject, expoModule } from './modules-core';
import type { Answer } from '../../host';
import { host } from '../given';

/* expo 59.0, ExpoFetchModule.kt and .swift: what `fetch` is to the app. */

interface Init {
  readonly method: string;
  readonly headers: readonly (readonly [string, string])[];
}

class NativeResponse extends SharedObject {
  answer: Answer = { headers: [], status: -1, statusText: '', url: '', bytes: '' };

  /**
   * The content stays in `answer`, so it can be read again and never counts as used up.
   */
  get bodyUsed(): boolean {
    return false;
  }
  get _rawHeaders(): Answer['headers'] {
    return this.answer.headers;
  }
  get status(): number {
    return this.answer.status;
  }
  get statusText(): string {
    return this.answer.statusText;
  }
  get url(): string {
    return this.answer.url;
  }
  get redirected(): boolean {
    return false;
  }
  async startStreaming(): Promise<Uint8Array> {
    // Each character of the string is one byte, so its codes have to lie between 0 and 255.
    return Uint8Array.from(this.answer.bytes, char => char.charCodeAt(0));
  }
  cancelStreaming(): void {}
  async arrayBuffer(): Promise<ArrayBufferLike> {
    return (await this.startStreaming()).buffer;
  }
  async text(): Promise<string> {
    return new TextDecoder().decode(await this.startStreaming());
  }
}

class NativeRequest extends SharedObject {
  readonly #response: NativeResponse;
  #stop = () => {};

  constructor(response: NativeResponse) {
    super();
    this.#response = response;
  }
  start(url: string, { method, headers }: Init, body: Uint8Array | null): Promise<NativeResponse> {
    return new Promise((resolve, reject) => {
      const hear = (answer: Answer) => {
        this.#response.answer = answer;
        resolve(this.#response);
      };
      const question = { method, headers, body: body ?? undefined };
      // The host returns the function that stops this request. Before `start`, `cancel` does
      // nothing.
      this.#stop = host.fetch(url, question, hear, reason => reject(new Error(reason)));
    });
  }
  cancel(): void {
    this.#stop();
  }
}

export const fetchModule = expoModule('ExpoFetchModule', { NativeRequest, NativeResponse });
