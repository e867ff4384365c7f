import { appState, onAppState } from '@/platform/app-state';
import { getLocale, setLocale } from '@/locales/common';
import { init, write } from '@/db/core';
import { Appearance } from 'react-native';
import { appLaunchSetup } from '@/data/app-launch';
import { build } from '@/config/settings';
import { receiveNotifications } from '@/data/push-notifications';
import { silence } from '@/util/log';

const colorScheme = () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');
const followColorScheme = () => write('system.color_scheme', colorScheme());

/** A message can start the app with nobody there to see it. Then the launch waits until somebody comes. */
function launchWhenSeen(): void {
  if (appState() !== 'background') {
    void appLaunchSetup();
    return;
  }
  const stop = onAppState(state => {
    if (state !== 'active') return;
    stop();
    void appLaunchSetup();
  });
}

/**
 * Gets the app going before anything is drawn: the first picture knows the phone's colours and language and who
 * is signed in, and what their home shows is already on its way.
 */
export function start(): void {
  if (build.environment === 'prod') silence();
  void init(build.environment);
  write('system.variant', build.variant);
  setLocale(getLocale());
  followColorScheme();
  Appearance.addChangeListener(followColorScheme);
  receiveNotifications();
  launchWhenSeen();
}
