/*
 * Sends screen reader actions to a control and checks what onChange gets.
 */
import { expect, it } from 'vitest';
import type { AccessibilityActionEvent } from 'react-native';
import { adjustable } from './adjustable';

// 10 + 5 is cut to 12 and 2 - 5 to 0; an unknown action leaves changed undefined.
it.each([
  ['increment', 10, 12],
  ['decrement', 2, 0],
  ['decrement', 7, 2],
  ['activate', 7, undefined],
])('%s at %s gives %s', (actionName, value, expected) => {
  let changed: number | undefined;
  const props = adjustable({
    value,
    minimum: 0,
    maximum: 12,
    step: 5,
    onChange: next => {
      changed = next;
    },
  });
  props.onAccessibilityAction({ nativeEvent: { actionName } } as AccessibilityActionEvent);
  expect(changed).toBe(expected);
});
