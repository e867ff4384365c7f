export type AnalyticsParams = Readonly<Record<string, unknown>>;

/** Each call as it was made, the newest last: what tests and developers look at in place of a report. */
const sent: (readonly [call: string, ...args: unknown[]])[] = [];
Object.assign(globalThis, { sentToAnalytics: sent });

function keep(...call: (typeof sent)[number]): void {
  sent.push(call);
  if (sent.length > 500) sent.shift();
}

/** Records that something happened; a screen that is looked at is the event "screen_view". */
export async function sendEvent(name: string, params: AnalyticsParams): Promise<void> {
  keep('event', name, params);
}

export async function sendUserId(id: string): Promise<void> {
  keep('user-id', id);
}

/** A fact about the person's phone or app that goes with all later events. */
export async function sendUserProperty(name: string, value: string): Promise<void> {
  keep('user-property', name, value);
}
