import { type AppState, appState } from '@/platform/app-state';
import { publish, topicSub, unsub } from './pipeline';

const topic = 'app-state';

interface AppStateEvent {
  readonly event: { readonly 'app-state': AppState };
}

export const isActive = (): boolean => appState() === 'active';
export const isBackground = (): boolean => appState() === 'background';

export const publishAppState = (state: AppState): void =>
  publish(topic, { event: { 'app-state': state } } satisfies AppStateEvent);

/** Runs the function each time the app gets into that state. The same id replaces its earlier function. */
export const pipelineSubAppState = (id: string, state: AppState, run: () => void): void =>
  topicSub<AppStateEvent>(topic, id, ({ event }) => {
    if (event['app-state'] === state) run();
  });

let waits = 0;

/** Resolves once the app is in that state, or when the signal fires. */
export async function untilApp(state: AppState, signal: AbortSignal): Promise<void> {
  if (appState() === state || signal.aborted) return;
  waits += 1;
  const id = `until-app ${waits}`;
  await new Promise<void>(resolve => {
    pipelineSubAppState(id, state, resolve);
    signal.addEventListener('abort', () => resolve(), { once: true });
  });
  unsub(id);
}

let absences = 0;

/** Notes whether people put the app away from now on, until `stop`. */
export function followAbsence(): { readonly isBack: () => Promise<boolean>; readonly stop: () => void } {
  absences += 1;
  const id = `absence ${absences}`;
  let wasAway = isBackground();
  let welcome = () => {};
  topicSub<AppStateEvent>(topic, id, ({ event }) => {
    if (event['app-state'] === 'active') welcome();
    else if (event['app-state'] === 'background') wasAway = true;
  });
  return {
    /** Whether they were away. While they are, it waits for them. */
    isBack: async () => {
      if (isBackground()) await new Promise<void>(resolve => (welcome = resolve));
      return wasAway;
    },
    stop: () => unsub(id),
  };
}
