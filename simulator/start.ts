/*
 * Binds an HTTP server to the loopback address, builds a simulator around the address it got, and
 * lets plain requests and websocket upgrades reach it through that one server. The port has to be
 * known first, because the simulator is made with its own URL. The caller gets the simulator
 * itself with two functions added: one shuts the server down, the other hands out an in-process
 * stream that the server takes for an accepted connection.
 */
import { Simulator, type SimulatorOptions } from './simulator';
import { type WebSocket, WebSocketServer } from 'ws';
import { respond, visitOf } from './http/respond';
import type { AddressInfo } from 'node:net';
import { controlRoutes } from './control';
import { createServer } from 'node:http';
import { duplexPair } from 'node:stream';
import { once } from 'node:events';

type Opens = (simulator: Simulator, socket: WebSocket, query: URLSearchParams) => void;

/** What a websocket is for, by its path. */
const socketPaths: Readonly<Record<string, Opens>> = {
  '/socket': (simulator, socket) => simulator.sockets.add(socket),
  '/radio': (simulator, socket) => simulator.radios.add(socket),
  '/tcp': (simulator, socket, query) => simulator.ownWifi.add(socket, query),
  '/push': (simulator, socket) => simulator.pushes.add(socket),
  '/support': (simulator, socket, query) => simulator.support.connect(socket, query),
};

/** Starts a simulator on this machine; without a port it takes a free one. */
export async function startSimulator({ port = 0, ...options }: SimulatorOptions & { port?: number } = {}) {
  const server = createServer();
  server.listen(port, '127.0.0.1');
  // With port 0 the system picks the port, so it can be read only once the server listens.
  await once(server, 'listening');
  const { port: taken } = server.address() as AddressInfo;
  const simulator = new Simulator(`http://127.0.0.1:${taken}`, { control: controlRoutes, ...options });

  server.on('request', (request, response) => void respond(request, response, simulator));
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '', simulator.url);
    const open = socketPaths[pathname];
    // While the simulator is cut off only these two paths are refused; `/radio`, `/tcp` and
    // `/push` still open.
    const isLost = ['/socket', '/support'].includes(pathname) && simulator.isCutOff;
    if (!open || isLost || simulator.isOver(visitOf(request))) socket.destroy();
    else sockets.handleUpgrade(request, socket, head, opened => open(simulator, opened, searchParams));
  });

  const close = async () => {
    simulator.stop();
    server.closeAllConnections();
    server.close();
    await once(server, 'close');
  };
  /** A line within this process, on which nothing takes time. */
  const connect = () => {
    const [here, there] = duplexPair();
    // Whichever half closes first takes the other along, so that neither side waits on a line that
    // is gone.
    here.once('close', () => there.destroy());
    there.once('close', () => here.destroy());
    server.emit('connection', there);
    return here;
  };
  return Object.assign(simulator, { close, connect });
}
