/** New software for devices. What each is called stands for %1$s. */
export const firmware = {
  updates: 'Update',
  'updates.up-to-date': 'Up to date',
  'updates.available': 'Available',
  'updates.your-device': 'your device',

  'update-firmware-modal.checking-firmware': 'Checking for updates',
  'updates.device-up-to-date': '%1$s is up to date',
  'updates.starting-update': 'Updating %1$s',
  'updates.sending-blocks': 'Updating %1$s',
  'updates.installing': 'Almost done',
  'updates.finished': '%1$s is up to date',
  'updates.error': 'The update didn’t finish',
  'updates.not-begun': 'The update hasn’t started yet',
  'updates.updating-firmware-on-device': 'So it can do everything the app can.',
  'updates.installing-it': 'It’s trying out its new software.',
  'updates.firmware-update-complete-message': 'It’s back to work.',
  'updates.progress': 'Updating %1$s',
  'updates.parts': 'Part %1$s of %2$s',
  'updates.kilobytes': '%1$s of %2$s KB',
  'updates.bluetooth-range': 'Stay close to it',
  'updates.do-not-turn-off-device': 'Don’t turn it off',

  'updates.error-message':
    'Nothing is lost, and it still works. Stand next to it, keep the app open and try again.',
  'updates.error-message.cloud':
    'Nothing is lost, and it still works. Check that it’s online, then try again.',
  'updates.error-message.stuck':
    'It can’t water until it’s updated. Check that it has power, stand next to it and try again.',
  'updates.error-message.no-image':
    'Your phone couldn’t download the update. Check your internet connection, then try again.',
  'updates.error-message.not-heard': 'We don’t know yet if it worked. Stand next to it, then try again.',
  'updates.error-message.pull-battery':
    'We don’t know yet if it worked. Take its batteries out, put them back in and try again.',
  'updates.error-message.interrupted':
    'Your phone had to connect to another device. Stand next to this one, then try again.',
  'updates.skip': 'Skip for now',
  'updates.set-up-later': 'Set it up later',

  'updates.update-taking-longer-than-expected': 'This takes longer than usual.',
  'updates.you-may-continue-to-use-the-app': 'You can keep using the app.',
  'updates.continue-in-background': 'Don’t wait for it',

  'updates.instruct-factory-reset': 'Now reset your timer',
  'update-firmware-modal.needs-factory-reset.dp41':
    'It’s updated, but it lost its settings. Hold its button for 10 seconds, until the light turns red.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Then the app can find it again.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'I’ve reset it',

  'updates.ask-update': 'An update is ready',
  'updates.ask-update.text': 'Updating %1$s takes a few minutes. Stay close to it until it’s done.',
  'updates.update-now': 'Update',
  'updates.not-now': 'Not now',
  'updates.low-battery.title': 'The battery is low',
  'updates.low-battery.body':
    'If it dies during the update, your device won’t work until it gets new batteries. It’s best to change them first.',
  'updates.anyway': 'Update anyway',

  'updates.connect-to-enable-updates': 'It isn’t connected',
  'updates.connected-device-can-update-firmware': 'It gets updates over your Wi-Fi.',
  'updates.get-connected': 'Connect it',

  'downgrade-firmware': 'All versions',
  'updates.version': 'Version %1$s',
  'updates.fake': 'Fake a firmware update?',
  'updates.fake.text': 'The device’s firmware is up-to-date.  Do you want to fake an upgrade?',
  'updates.fake.no': 'No, leave me alone!',
  'updates.fake.yes': 'Fake it!',

  'background-action.firmware-upgrade-task.title': 'Software updates',
} as const;
