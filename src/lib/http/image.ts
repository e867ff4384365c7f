import { bytesToBase64 } from '@/util/bytes';
import { error } from '@/util/log';
import { transfer } from './transport';

const octetStream = 'application/octet-stream';

/** A picture as base64; one that is served as a picture comes as a data URL, ready to be shown. */
export async function downloadImageAsBase64String(url: string): Promise<string> {
  try {
    const { ok, status, type, bytes } = await transfer(url, { method: 'GET' }, async response => ({
      ok: response.ok,
      status: response.status,
      type: response.headers.get('content-type') ?? octetStream,
      bytes: await response.arrayBuffer(),
    }));
    if (!ok) throw new Error(`No picture: status ${status}`);
    const base64 = bytesToBase64(new Uint8Array(bytes));
    return type.toLowerCase() === octetStream ? base64 : `data:${type};base64,${base64}`;
  } catch (failure) {
    error('Error downloading image as Base64 string!', failure);
    throw failure;
  }
}
