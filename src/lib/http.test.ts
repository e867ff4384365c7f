import * as http from './http';
import { type RequestListener, type Server, createServer } from 'node:http';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import type { AddressInfo } from 'node:net';
import { once } from 'node:events';

interface Asked {
  readonly line: string;
  readonly headers: Readonly<Record<string, unknown>>;
  readonly body: string;
}

let server: Server;
let base: string;
let asked: Asked[];
let answer: RequestListener;

const json =
  (status: number, body?: unknown): RequestListener =>
  (_request, response) => {
    response.writeHead(status).end(body === undefined ? undefined : JSON.stringify(body));
  };

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  asked = [];
  server = createServer((request, response) => {
    let body = '';
    request.on('data', chunk => (body += chunk));
    request.on('end', () => {
      asked.push({ line: `${request.method} ${request.url}`, headers: request.headers, body });
      answer(request, response);
    });
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  clear('records');
  write([
    ['config.web-service-url', base],
    ['config.credential-hosts', [new URL(base).host]],
    ['common', { 'nebix-app-id': 'app-1', session: { nebix_api_key: 'key-1' } }],
  ]);
});

afterEach(() => {
  vi.useRealTimers();
  server.closeAllConnections();
  server.close();
});

const handlers = () => ({
  success: vi.fn((_answer: unknown) => 'fine'),
  error: vi.fn((_refusal: unknown, _answer?: unknown) => 'told'),
});

describe('how requests end', () => {
  const dropped: RequestListener = request => request.socket.destroy();
  const cutOff: RequestListener = (request, response) => {
    response.writeHead(200, { 'content-length': 100 }).write('{"id"', () => request.socket.destroy());
  };
  const message = (text: string) => expect.objectContaining({ message: text });
  const noJson = [message('Failed to parse JSON')];
  const noNetwork = [message('Network request failed')];

  it.each<[string, RequestListener, 'success' | 'error', unknown[], boolean | undefined]>([
    ['an answer', json(200, { id: 7 }), 'success', [{ id: 7 }], true],
    [
      'an answer with empty fields',
      json(200, { id: 7, a: null, b: { c: null }, d: [1, null, 3] }),
      'success',
      [{ id: 7, b: {}, d: [1, null, 3] }],
      true,
    ],
    ['an empty answer', json(204), 'error', noJson, undefined],
    ['a page that is no JSON', (_request, response) => response.end('<html>'), 'error', noJson, undefined],
    [
      'not found',
      json(404, { message: 'gone' }),
      'error',
      [{ message: 'gone' }, { message: 'gone' }, 404],
      undefined,
    ],
    ['a refusal', json(422, { errors: ['name'] }), 'error', [['name'], { errors: ['name'] }, 422], undefined],
    ['a dropped connection', dropped, 'error', noNetwork, false],
    ['half an answer', cutOff, 'error', noNetwork, false],
  ])('%s', async (_name, listener, called, args, connected) => {
    answer = listener;
    const { success, error } = handlers();
    const result = await http.findOne('mesh', 7, { success, error });
    expect(result).toBe(called === 'success' ? 'fine' : 'told');
    expect({ success, error }[called].mock.calls).toEqual([args]);
    expect(success.mock.calls.length + error.mock.calls.length).toBe(1);
    expect(read('common.network-connected')).toBe(connected);
    expect(asked.map(({ line }) => line)).toEqual(['GET /meshes/7']);
  });

  it('asks again while the cloud is unavailable, but makes nothing twice', async () => {
    answer = (...args) => json(asked.length < 3 ? 503 : 200, { tries: asked.length })(...args);
    expect(await http.search('devices', {}, { success: (found: unknown) => found })).toEqual({ tries: 3 });
    answer = json(502, {});
    expect(await http.create('device', {}, { error: () => asked.length })).toBe(4);
    expect(await http.update('device', { id: 1 }, { error: () => asked.length })).toBe(7);
  });

  it('ends a request that nobody answers like a lost network', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const arrived = new Promise<void>(resolve => (answer = () => resolve()));
    const { success, error } = handlers();
    const result = http.findOne('device', 'a', { success, error });
    await arrived;
    vi.advanceTimersByTime(30_000);
    expect(await result).toBe('told');
    expect(read('common.network-connected')).toBe(false);
    expect(vi.getTimerCount()).toBe(0);
  });

  it('tells nobody when its owner has left, before or while it runs', async () => {
    const leaving = new AbortController();
    answer = () => leaving.abort();
    const options = { ...handlers(), signal: leaving.signal, responsePath: ['records', 'user'] };
    expect(await http.findOne('user', 'u', options)).toBeUndefined();
    expect(await http.findOne('user', 'u', options)).toBeUndefined();
    expect(options.success).not.toHaveBeenCalled();
    expect(options.error).not.toHaveBeenCalled();
    expect(read('common.network-connected')).toBeUndefined();
  });

  it('keeps what somebody asked for from whoever signs in after them', async () => {
    write('common.session', { user_id: 'last' });
    answer = (...call) => {
      write('common.session', { user_id: 'next' });
      json(200, { id: 'u' })(...call);
    };
    const options = { ...handlers(), responsePath: ['records', 'user'] };
    expect(await http.findOne('user', 'u', options)).toBeUndefined();
    expect(options.success).not.toHaveBeenCalled();
    expect(read('records.user')).toBeUndefined();
  });

  it('resolves with the failure when nobody handles it, and with nothing when a handler breaks', async () => {
    answer = json(204);
    expect(await http.requestAt('flume/u/locations')).toEqual(new Error('Failed to parse JSON'));
    answer = json(422, { errors: ['taken'] });
    expect(await http.create('user_feedback', {})).toBeInstanceOf(Error);
    answer = json(200, []);
    const { error } = handlers();
    const success = async () => {
      await Promise.reject(new TypeError('broken'));
    };
    expect(await http.requestAt('flume/u/locations', { success, error })).toBeUndefined();
    expect(error).not.toHaveBeenCalled();
  });
});

describe('what is sent', () => {
  it.each([
    [
      'PUT /devices/5',
      { device: { id: 5, name: 'Lawn' } },
      () => http.update('device', { id: 5, name: 'Lawn' }),
    ],
    [
      'PUT /device_authorizations',
      { device_authorization: {} },
      () => http.update('device_authorization', {}),
    ],
    ['DELETE /meshes/a%2F..%3Fb', { mesh: { id: 'a/..?b' } }, () => http.delete('mesh', { id: 'a/..?b' })],
    ['DELETE /meshes/%252E%252E', { mesh: { id: '..' } }, () => http.delete('mesh', { id: '..' })],
    ['POST /session', { session: { email: 'e' } }, () => http.create('session', { email: 'e' })],
    ['POST /users/reset_password', { email: 'e' }, () => http.post('users/reset_password', { email: 'e' })],
    ['POST /graph2', { query: ['devices'] }, () => http.graphQuery(['devices'])],
    ['PUT /graph2', { mutation: 1 }, () => http.graphMutate(1)],
    [
      'GET /devices?name=a%26b&page=0',
      undefined,
      () => http.search('device', { name: 'a&b', page: 0, id: undefined }),
    ],
  ])('%s', async (line, body, send) => {
    answer = json(200, {});
    await send();
    expect(asked).toMatchObject([{ line, headers: { 'nebix-api-key': 'key-1', 'nebix-app-id': 'app-1' } }]);
    expect(asked[0]?.body).toBe(body === undefined ? '' : JSON.stringify(body));
  });

  it.each([
    ['hosts that are not ours', 'config.credential-hosts', ['cloud.example']],
    ['whoever reads along on the way', 'config.web-service-url', 'https://cloud.example/api'],
  ] as const)('keeps the key of the session from %s', async (_whom, path, value) => {
    answer = json(200, {});
    write([[path, value]]);
    await http.fetch(`${base}/cloud.example`, {
      headers: { 'Nebix-Api-Key': 'key-1', ...http.makeHeaders() },
    });
    expect(JSON.stringify(asked[0]?.headers)).not.toMatch(/nebix|key-1/i);
    expect(asked[0]?.headers.accept).toBe('application/json');
  });
});

it('has the answer in the store before the handler runs', async () => {
  answer = json(200, { id: 7, name: 'Garden' });
  const success = () => [
    read('records.meshes'),
    read('common.params.saved'),
    read('common.network-connected'),
  ];
  const saved = { id: 7, name: 'Garden' };
  const options = { success, storeRecord: true, responsePath: 'common.params.saved' };
  expect(await http.create('mesh', {}, options)).toEqual([{ 7: saved }, saved, true]);
  answer = json(422, { errors: 'taken' });
  const error = () => read('common.params.refused');
  expect(await http.create('mesh', {}, { error, errorPath: 'common.params.refused' })).toBe('taken');
});

it.each([
  ['application/octet-stream', 'AP8B'],
  ['image/png', 'data:image/png;base64,AP8B'],
])('downloads a picture served as %s', async (type, text) => {
  answer = (_request, response) => {
    response.writeHead(200, { 'content-type': type }).end(Buffer.from([0, 255, 1]));
  };
  expect(await http.downloadImageAsBase64String(`${base}/a.png`)).toBe(text);
  answer = json(404, {});
  await expect(http.downloadImageAsBase64String(`${base}/a.png`)).rejects.toThrow('404');
});

it.each([
  ['device', 'devices'],
  ['devices', 'devices'],
  ['mesh', 'meshes'],
  ['network_topology', 'network_topologies'],
  ['system-status', 'system-statuses'],
  ['zone-images', 'zone-images'],
  ['user_feedback', 'user_feedback'],
  ['firmware_versions?hardware_version=x', 'firmware_versions?hardware_version=x'],
])('finds the resource of %s', (type, resource) => {
  expect(http.normalizedRecordType(type)).toBe(resource);
});
