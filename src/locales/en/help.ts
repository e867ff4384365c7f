/** What people read when they don't know how to go on. */
export const help = {
  'help.core.this-is-active-device': 'It’s the one on Home',
  'help.core.is-this-the-device?': 'Do you need help with %1$s?',
  'help.select-device.header': 'Which device do you need help with?',
  'help.hi-how-can-we-help': 'How can we help?',
  'help.content-not-found': 'Nothing to read here yet',
  'help.sorry-content-not-found': 'We couldn’t find this page.',
  'help.not-found-check-internet': 'Check your internet connection, then open Help again.',
  'help.back-to-help-center': 'Back to Help',
  'help.loading-manual': 'Opening the manual…',
  'help.model.rk42': 'Outdoor timer, second generation',
  'help.model.rk41': 'Wi-Fi timer',
  'help.model.dp41': 'Hose timer with a flow meter',
  'help.model.dp5x': 'Hose timer',
  'help.model.jnv': 'Controller',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Flood sensor',
};
