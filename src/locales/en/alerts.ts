/** What is wrong, and what to do about it. */
export const alerts = {
  'alerts.now': 'Now',
  'event-history': 'Earlier',
  'no-active-alerts': 'No alerts',
  'no-history-alerts': 'No problems so far',
  'faults.smart_accessory.numbered': 'Serial number: %1$s',
};
