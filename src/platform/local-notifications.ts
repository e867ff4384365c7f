/** Comes back when the notification is pressed. */
export type NotificationData = Readonly<Record<string, unknown>>;

export interface LocalNotification {
  /** A notification takes the place of an earlier one with the same id. */
  readonly id: string;
  readonly title?: string | undefined;
  readonly body: string;
  readonly data: NotificationData;
}

type Handler = (data: NotificationData) => unknown;

/*
 * A browser has no place of its own for an app's notifications, so they lie on top of the page. As on a phone they
 * outlast the app: they are still there when the page is loaded anew.
 */
const storageKey = 'notifications';

const shown = new Map<string, LocalNotification>(
  typeof document === 'undefined' ? [] : JSON.parse(sessionStorage.getItem(storageKey) ?? '[]'),
);
let handle: Handler = () => {};

function press({ id, data }: LocalNotification): void {
  shown.delete(id);
  draw();
  handle(data);
}

function drawOne(notification: LocalNotification): HTMLElement {
  const card = document.createElement('button');
  card.style.cssText =
    'display:block;width:100%;margin-top:8px;padding:12px 16px;border:0;border-radius:16px;text-align:start;' +
    'font:15px/1.4 system-ui;color:#fff;background:#222e;cursor:pointer';
  const title = document.createElement('b');
  title.textContent = notification.title ?? '';
  card.append(title, document.createElement('br'), notification.body);
  card.onclick = () => press(notification);
  return card;
}

const tray = typeof document === 'undefined' ? undefined : document.createElement('section');

function draw(): void {
  if (tray === undefined) return;
  sessionStorage.setItem(storageKey, JSON.stringify([...shown]));
  tray.ariaLabel = 'Notifications of the phone';
  tray.style.cssText = 'position:fixed;z-index:99999;top:0;inset-inline:8px';
  tray.replaceChildren(...[...shown.values()].map(drawOne));
  if (shown.size > 0) document.body.append(tray);
  else tray.remove();
}
draw();

/**
 * Gives them their name in Android's settings, where people choose how they may disturb. Others have no such list.
 */
export async function prepareNotifications(_name: string): Promise<void> {}

/** Shows it on the phone, outside the app, with the phone's usual sound. */
export async function showLocalNotification(notification: LocalNotification): Promise<void> {
  shown.set(notification.id, notification);
  draw();
}

/** Takes away all that the app has shown and nobody has pressed. */
export async function clearNotifications(): Promise<void> {
  shown.clear();
  draw();
}

/**
 * Says what happens when somebody presses a notification, also when that started the app. A new handler takes the
 * place of the last.
 */
export function setInteractionHandler(handler: Handler): void {
  handle = handler;
}
