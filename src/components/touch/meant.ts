import type { GestureResponderEvent } from 'react-native';
import { isPressedAgain } from '@/platform/double-press';
import { stayHere } from '@/lib/navigation';

let last: { readonly target: unknown; readonly does: string; readonly isHere: () => boolean } | undefined;

/**
 * Whether a press is for what it hits. A new screen can be pressed while it still moves in, and so can a dialog: the
 * second half of a double press is not for what the first one has brought under the finger, such as Stop in the place of
 * Test. The name says what the button does.
 */
export function isMeant(event: GestureResponderEvent, does: string): boolean {
  const target: unknown = event.currentTarget;
  const isOther = last !== undefined && (last.target !== target || last.does !== does || !last.isHere());
  if (isPressedAgain(event) && isOther) return false;
  last = { target, does, isHere: stayHere() };
  return true;
}
