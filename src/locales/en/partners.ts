/** Water meters, valves and voice assistants. */
export const partners = {
  flume: 'Flume',
  'flume.integration': 'Water meter',
  'flume.connect': 'Connect a Flume meter',
  'flume.disconnect': 'Disconnect Flume',
  'flume.meter': 'Water meter',
  'flume.last-seen': 'Last seen %1$s',
  'flume.not-reached': 'We couldn’t open the page of Flume. Check your internet connection, then try again.',
  'flume.not-disconnected': 'Flume is still connected. Check your internet connection, then try again.',
};
