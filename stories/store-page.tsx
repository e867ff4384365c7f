/*
 * Mounts a few components that read the store in different ways and count how often they are
 * drawn, so that a story can write from outside and compare the counts.
 */
import { clear, read, useCursor, useRead, useTracked, write } from '@/db/core';
import { createRoot } from 'react-dom/client';
import { useEffect } from 'react';

/** How often each component was drawn. */
const draws = { session: 0, device: 0 };

const useCount = (name: keyof typeof draws) =>
  useEffect(() => {
    // Without a list of dependencies the effect runs after every drawing that reaches the page.
    draws[name] += 1;
  });

function Session() {
  useCount('session');
  const user = useRead('common.session.user_id');
  const isOnline = useRead('common.network-connected');
  const isLoading = useTracked(() => read('common.session.loading') === true);
  return <p id="session">{[user, isOnline, isLoading].join(' ')}</p>;
}

function Device({ id }: { readonly id: string }) {
  useCount('device');
  const [name, setName] = useCursor(['records', 'devices', id, 'name']);
  const zones = useTracked(() => read(['records', 'devices', id])?.zones?.length ?? 0);
  return <button onClick={() => setName(`${name}!`)}>{`${name} ${zones}`}</button>;
}

function ActiveDevice() {
  const id = useRead('common.active-device-id');
  return id === undefined ? undefined : <Device id={id} />;
}

createRoot(document.body.appendChild(document.createElement('div'))).render(
  <>
    <Session />
    <ActiveDevice />
  </>,
);

export const store = { clear, draws, write };
// Functions that a story evaluates in the page can't reach this module's exports, only its
// globals.
Object.assign(globalThis, { store });
