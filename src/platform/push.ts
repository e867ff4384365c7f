import { simulatorUrl } from './simulator';

/** What the cloud sends to a phone. */
export interface PushMessage {
  /** Names the notification that comes of it, so that the same message never shows twice. */
  readonly id: string;
  readonly data: Readonly<Record<string, string>>;
}

type Handler = (message: PushMessage) => unknown;

let handle: Handler = () => {};

/**
 * Says what becomes of messages; a new handler takes the place of the last. An Android phone starts the app out of
 * sight when a message comes, so set it while the app loads. iOS shows messages by itself.
 */
export function setMessageHandler(handler: Handler): void {
  handle = handler;
}

interface Installation {
  readonly socket: WebSocket;
  readonly token: string;
}

let installation: Promise<Installation> | undefined;

const register = (): Promise<Installation> =>
  new Promise((resolve, reject) => {
    const socket = new WebSocket(`${simulatorUrl.replace(/^http/, 'ws')}/push`);
    socket.onmessage = ({ data }: MessageEvent<string>) => {
      const message: { readonly token: string } | PushMessage = JSON.parse(data);
      if ('token' in message) resolve({ socket, token: message.token });
      else handle(message);
    };
    socket.onclose = () => {
      installation = undefined;
      reject(new Error('The push service is out of reach'));
    };
  });

/** The address at which the phone's push service finds this installation of the app. Keep it out of the log. */
export async function pushToken(): Promise<string> {
  installation ??= register();
  return (await installation).token;
}

/** Gives the address up: what is still sent there reaches nobody. */
export async function deletePushToken(): Promise<void> {
  const given = installation;
  installation = undefined;
  (await given?.catch(() => undefined))?.socket.close();
}
