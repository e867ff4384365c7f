import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { Navigator } from '@/lib/navigation';

type Navigation = NavigationProp<ParamListBase>;

/** The stack that holds all screens; a tab reaches it through its group. */
function stackOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent();
  return parent === undefined ? navigation : stackOf(parent);
}

/** The way between screens as seen from one of them. */
export function navigatorOf(navigation: Navigation, name: string): Navigator {
  const stack = stackOf(navigation);
  // A move is the stack's own: it counts also when the screen that it began on has left meanwhile.
  const move = (
    action: CommonActions.Action | ReturnType<(typeof StackActions)[keyof typeof StackActions]>,
  ) => stack.dispatch({ ...action, source: undefined });
  return {
    route: { name },
    stack: () => stack.getState().routes,
    navigate: (to, params) =>
      move(CommonActions.navigate(to, params, { pop: true, merge: params === undefined })),
    push: (to, params) => move(StackActions.push(to, params)),
    replace: (to, params) => move(StackActions.replace(to, params)),
    startOver: (to, params) => move(CommonActions.reset({ index: 0, routes: [{ name: to, params }] })),
    pop: count => move(StackActions.pop(count)),
    popToTop: () => move(StackActions.popToTop()),
    goBack: () => {
      const isPossible = navigation.canGoBack();
      if (isPossible) navigation.goBack();
      return isPossible;
    },
    dispatch: action => navigation.dispatch(action),
  };
}
