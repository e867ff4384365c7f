import { type ReactNode, useSyncExternalStore } from 'react';

/** Something that lies over the whole app. */
export interface Layer {
  readonly id: string;
  /** What a screen reader calls it. */
  readonly label?: string;
  readonly content: ReactNode;
  readonly onRequestClose: () => void;
}

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Layer[]): void {
  layers = next;
  for (const listener of listeners) listener();
}

/** Lays it on top, or puts it in the place of its earlier version. */
export function showLayer(layer: Layer): void {
  const isShown = layers.some(({ id }) => id === layer.id);
  change(isShown ? layers.map(other => (other.id === layer.id ? layer : other)) : [...layers, layer]);
}

export function hideLayer(id: string): void {
  if (layers.some(layer => layer.id === id)) change(layers.filter(layer => layer.id !== id));
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useLayers = () => useSyncExternalStore(subscribe, () => layers);
