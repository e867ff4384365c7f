const handlers: (() => boolean)[] = [];

function press(event: KeyboardEvent): void {
  if (event.key === 'Escape' && !event.defaultPrevented) handlers.findLast(handler => handler());
}

/**
 * Hears the phone's back button; in a browser Escape plays it. The newest handler comes first, and the one that
 * returns true keeps the press from the others. Returns how to stop it.
 */
export function onBackPress(handler: () => boolean): () => void {
  if (handlers.length === 0) window.addEventListener('keydown', press);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) window.removeEventListener('keydown', press);
  };
}
