/** New software for devices. What each is called stands for %1$s. */
export const firmware = {
  updates: 'Update',
  'updates.up-to-date': 'Up to date',
  'updates.available': 'New software',
  'updates.your-device': 'Your device',

  'update-firmware-modal.checking-firmware': 'Looking for new software',
  'updates.device-up-to-date': '%1$s is up to date',
  'updates.starting-update': '%1$s gets new software',
  'updates.sending-blocks': '%1$s gets new software',
  'updates.installing': 'Nearly done',
  'updates.finished': '%1$s is up to date',
  'updates.error': 'The update broke off',
  'updates.updating-firmware-on-device': 'So that it can do all that the app can.',
  'updates.installing-it': 'It tries out its new software.',
  'updates.firmware-update-complete-message': 'It goes on as before.',
  'updates.progress': 'Update of %1$s',
  'updates.parts': 'Part %1$s of %2$s',
  'updates.kilobytes': '%1$s of %2$s KB',
  'updates.bluetooth-range': 'Stay close to it',
  'updates.do-not-turn-off-device': 'Don’t switch it off',

  'updates.error-message':
    'Nothing is lost, it works as before. Stand next to it, keep the app open, and try again.',
  'updates.error-message.cloud':
    'Nothing is lost, it works as before. Check that it is online, then try again.',
  'updates.error-message.stuck':
    'It can’t water until it has its new software. Check that it has power, stand next to it, and try again.',
  'updates.error-message.no-image':
    'The new software didn’t get to your phone. Check your internet connection, then try again.',
  'updates.error-message.not-heard': 'It doesn’t say yet how it went. Stand next to it, then try again.',
  'updates.error-message.pull-battery':
    'It doesn’t say yet how it went. Take its batteries out, put them back in, and try again.',
  'updates.error-message.interrupted':
    'Your phone had to connect to another device. Stand next to this one, then try again.',
  'updates.skip': 'Skip for now',
  'updates.set-up-later': 'Set it up later',

  'updates.update-taking-longer-than-expected': 'This takes longer than usual.',
  'updates.you-may-continue-to-use-the-app': 'You can go on using the app.',
  'updates.continue-in-background': 'Don’t wait for it',

  'updates.instruct-factory-reset': 'Now reset your timer',
  'update-firmware-modal.needs-factory-reset.dp41':
    'It has its new software, but it forgot its settings. Hold its button for 10 seconds, until the light turns red.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Then the app can find it again.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'I’ve reset it',

  'updates.ask-update': 'There is new software',
  'updates.ask-update.text': '%1$s gets it within a few minutes. Stay close to it until then.',
  'updates.update-now': 'Update',
  'updates.not-now': 'Not now',
  'updates.low-battery.title': 'The battery is low',
  'updates.low-battery.body':
    'If it runs empty during the update, your device stops working until it gets new batteries. Better change them first.',
  'updates.anyway': 'Update anyway',

  'updates.connect-to-enable-updates': 'It isn’t connected',
  'updates.connected-device-can-update-firmware': 'New software comes through your Wi-Fi.',
  'updates.get-connected': 'Connect it',

  'downgrade-firmware': 'All versions',
  'updates.version': 'Version %1$s',
  'updates.fake': 'Fake a firmware update?',
  'updates.fake.text': 'The device’s firmware is up-to-date.  Do you want to fake an upgrade?',
  'updates.fake.no': 'No, leave me alone!',
  'updates.fake.yes': 'Fake it!',

  'background-action.firmware-upgrade-task.title': 'Software updates',
} as const;
