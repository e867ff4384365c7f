import { dismissKeyboard } from '@/platform/keyboard';
import { logButton } from '@/lib/analytics';

/** Every press goes this way: the keyboard leaves, the press is recorded once, then it does what it is for. */
export function press(logId: string, onPress: (() => void) | undefined, keepKeyboard = false): void {
  const act = () => {
    logButton(logId);
    onPress?.();
  };
  if (keepKeyboard) act();
  else dismissKeyboard(act);
}
