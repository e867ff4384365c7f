/** What is wrong, and what to do about it. */
export const alerts = {
  'alerts.now': 'Now',
  'event-history': 'Earlier',
  'no-active-alerts': 'All is well',
  'no-history-alerts': 'There was no fault yet',
  'faults.smart_accessory.numbered': 'Serial number: %1$s',
};
