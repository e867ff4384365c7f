/** Says how a command to the device is going: starting, stopping, skipping, setting or ending a rain delay. */
export function CommandModal() {
  return null;
}
