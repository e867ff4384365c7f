/** Tells how a fault goes away. */
export function FaultDismissModal() {
  return null;
}
