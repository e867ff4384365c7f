import { type AppState, appState } from '@/platform/app-state';
import { publish, topicSub } from './pipeline';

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
