export type AnalyticsParams = Readonly<Record<string, unknown>>;

type Call = readonly [kind: 'event' | 'user-id' | 'user-property', ...args: unknown[]];

declare global {
  /** What was sent, the newest last: for tests, and for developers to look at in the browser's console. */
  var sentToAnalytics: Call[];
}
globalThis.sentToAnalytics = [];

function keep(...call: Call): void {
  sentToAnalytics.push(call);
  if (sentToAnalytics.length > 500) sentToAnalytics.shift();
}

/** Records that something happened; a screen that is looked at is the event "screen_view". */
export async function sendEvent(name: string, params: AnalyticsParams): Promise<void> {
  keep('event', name, params);
}

/** Whose events follow; nobody's without an id. */
export async function sendUserId(id: string | undefined): Promise<void> {
  keep('user-id', id);
}

/** A fact about the person's phone or app that goes with all later events. */
export async function sendUserProperty(name: string, value: string): Promise<void> {
  keep('user-property', name, value);
}
