/*
 * Turns the focus of a screen into a visit: it sets the navigator, logs the screen, stores its
 * parameters and then runs the screen's own handler. It draws nothing. `startVisit` makes sure
 * that the visit before has ended first, and losing focus, unmounting or a changed dependency ends
 * this one.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { clear, read, readActiveDevice, write } from '@/db/core';
import { useCallback, useLayoutEffect, useRef } from 'react';
import type { RouteParams } from '@/schema/routes';
import { identify } from '@/models/device-models';
import { logScreen } from '@/lib/analytics';
import { navigatorOf } from './navigator';
import { onBackPress } from '@/platform/back-button';
import { setNavigator } from '@/lib/navigation';
import { startVisit } from './current-visit';

interface VisitHandlers {
  readonly focus?: (signal: AbortSignal) => void;
  readonly blur?: () => void;
  readonly onHardwareBackPress?: () => boolean;
}

interface VisitProps extends VisitHandlers {
  readonly params: RouteParams;
}

const deviceOf = ({ id }: RouteParams) =>
  typeof id === 'string' ? read(['records', 'devices', id]) : readActiveDevice();

/** The chat lies over every screen, so the back button closes it first. */
function closeChat(): boolean {
  const isOpen = read('forms.drawer.open?') === true;
  if (isOpen) clear('forms.drawer.open?');
  return isOpen;
}

/** People's stay on a screen, each time they come to it, with one set of parameters. */
export function Visit({ params, ...handlers }: VisitProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { name } = useRoute();
  // The handlers are read through this ref and kept out of the dependencies below. Otherwise a
  // screen that passes new functions on each render would leave and begin its visit again each
  // time.
  const latest = useRef<VisitHandlers>(handlers);
  useLayoutEffect(() => {
    latest.current = handlers;
  });

  useFocusEffect(
    useCallback(() => {
      // A press that closes the chat counts as dealt with, so the screen's handler is not asked.
      const stopListening = onBackPress(() => closeChat() || latest.current.onHardwareBackPress?.() === true);
      const leave = startVisit({
        begin: signal => {
          // The navigator is set before `focus` runs, so that the handler can already move on from
          // this screen.
          setNavigator(navigatorOf(navigation, name));
          logScreen(name, { ...params, device_type: identify(deviceOf(params)) });
          write('common.params', params);
          latest.current.focus?.(signal);
        },
        end: () => latest.current.blur?.(),
      });
      return () => {
        stopListening();
        leave();
      };
    }, [navigation, name, params]),
  );
  return null;
}
