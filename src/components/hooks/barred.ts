import { showsNotifications } from '@/platform/permissions';
import { useFreshScreen } from './fresh';
import { useState } from 'react';

/** Whether people have told their phone to show nothing of this app. Phones ask that once, at the first log-in. */
export function useIsBarred(): boolean {
  const [isBarred, setBarred] = useState(false);
  useFreshScreen(async signal => {
    const isShown = await showsNotifications();
    if (!signal.aborted) setBarred(!isShown);
  });
  return isBarred;
}
