import type { GestureResponderEvent } from 'react-native';
import { isPressedAgain } from '@/platform/double-press';
import { stayHere } from '@/lib/navigation';

let last: { readonly target: unknown; readonly isHere: () => boolean } | undefined;

/**
 * Whether a press is for what it hits. A new screen can be pressed while it still moves in, and so can a dialog: the
 * second half of a double press is not for what the first one has brought under the finger.
 */
export function isMeant(event: GestureResponderEvent): boolean {
  const target: unknown = event.currentTarget;
  const isElsewhere = last !== undefined && (last.target !== target || !last.isHere());
  if (isPressedAgain(event) && isElsewhere) return false;
  last = { target, isHere: stayHere() };
  return true;
}
