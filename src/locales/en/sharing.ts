/** All devices on one page and on a map, the groups they belong to, and who else may use them. */
export const sharing = {
  'devices.add': 'Add a device',
  'connect-device': 'Set up a device',
  'devices.core.get-access': 'I have a code',
  map: 'Map',
  'devices.count': '%1$s devices',
  'devices.not-on-map': 'Without a place on the map: %1$s',
  'devices.none-on-map': 'Nothing to show yet',
  'devices.none-on-map.text': 'Give your devices an address, and you see them here.',

  'device-groups.none': 'No hub yet',
  'device-groups.none.text': 'Devices that go online through a hub show here, each with its hub.',
  'device-group-name-format': 'Group of %1$s',
  'device-group-devices': 'Devices: %1$s',
  unbridged: 'Without a hub',
  'device-details.group-devices': 'Device group',
  'device-groups.members': 'Online through it',
  'device-groups.run-mode': 'Watering: %1$s',
  'last-connected': 'Last online: %1$s',

  'device-details.move-to-device-group': 'Move to another hub',
  'device-details.choose-device-group': 'Which hub shall it use?',
  'device-details.choose-device-group-to-join':
    'The nearest one hears it best. Stay beside it while it moves.',
  'device-details.no-device-groups': 'No other hub',
  'device-details.no-device-groups.text': 'Set up another hub first. Then it can move there.',
  'device-details.move': 'Move it',
  'device-details.moving': 'Moving to its new hub…',
  'device-details.moving.text': 'Stay close to it. It takes about a minute.',
  'device-details.move-failed': 'It hasn’t moved',
  'device-details.move-failed.not-loaded':
    'We couldn’t ask the cloud about its hubs. Check your internet connection, then try again.',
  'device-details.move-failed.no-hub': 'This hub can’t take anything in. Choose another one.',
  'device-details.move-failed.watering': 'It waters right now. Stop the water first, then try again.',
  'device-details.move-failed.out-of-reach':
    'Your phone doesn’t reach it. Stand close to it, then try again. It stays with its old hub.',
  'device-details.move-failed.put-back': 'Something went wrong on the way. It is with its old hub again.',
  'device-details.move-unfinished': 'Not quite there yet',
  'device-details.move-failed.unfinished':
    'It has left its old hub, but hasn’t met the new one. Stand close to it, then try again.',
  'device-details.move-failed.not-heard':
    'It has moved, but its new hub doesn’t hear it. Bring the two closer together.',

  'device-details.device-sharing.you-own-device': '%1$s is yours.',
  'device-details.device-sharing.who-owns-device': '%1$s belongs to %2$s.',
  'device-details.device-sharing.not-yours': '%1$s is shared with you.',
  'device-details.device-sharing.not-a-manager': 'You can’t share this device',
  'device-details.device-sharing.not-a-manager.text': 'Only its owner and its managers can.',
  'device-details.device-sharing.managers': 'Managers',
  'device-details.device-sharing.guests': 'Guests',
  'device-details.device-sharing.grant-access': 'Add someone',
  'device-details.device-sharing.add-manager': 'Add a manager',
  'device-details.device-sharing.add-guest': 'Add a guest',
  'device-details.device-sharing.request-access': 'Use someone’s device',
  'device-details.device-sharing.waits-for-guest': 'Waits for its guest. Tap to copy',
  'device-details.device-sharing.revoke-access': 'End access',
  'device-details.device-sharing.revoke?': 'End the access of %1$s?',
  'device-details.device-sharing.revoke-info': 'They can’t use the device any more from now on.',
  'device-details.device-sharing.revoke-code?': 'Take this code back?',
  'device-details.device-sharing.revoke-code-info': 'It then lets nobody in.',
  'device-details.device-sharing.not-revoked':
    'They still have access. Check your internet connection, then try again.',
  'device-details.device-sharing.not-saved':
    'Nothing has changed. Check your internet connection, then try again.',

  'device-details.device-sharing.manger': 'Manager',
  'device-details.device-sharing.guest': 'Guest',
  'device-details.device-sharing.manager-can': 'Managers water, change settings, and let others in.',
  'device-details.device-sharing.guest-can': 'Guests water and change settings.',
  'device-details.device-sharing.generate-access-code': 'Make a code',
  'device-details.device-sharing.submit-code': 'Let them in',
  'device-details.device-sharing.get-code-instructions':
    'In the app, your guest presses “Someone gave me a code” and types it in.',
  'device-details.device-sharing.their-code': 'If they gave you a code, type it here',
  'device-details.device-sharing.their-code-hint': 'Six letters and digits',
  'device-details.device-sharing.code-refused':
    'This code doesn’t work. It may have been used already: ask for a new one.',
  'device-details.device-sharing.not-let-in':
    'We couldn’t let them in. Check your internet connection, then try again.',
  'device-details.device-sharing.own-code': 'I have none: make one for the owner',
  'device-details.device-sharing.own-code-instructions':
    'Send it to the owner. They type it in where they share their device, and you can use it.',
  'access-code.copied': 'Copied. Send it to them.',
  'access-code.press-to-copy': 'Tap to copy',
  'access-code.none-made': 'We got no code. Check your internet connection, then try again.',

  'derovive.share-valve?': 'Share the water valve, too?',
  'derovive.share-valve': 'Share it',
  'derovive.grant-access-confirmation': 'They can then shut off all the water of your home, and turn it on.',
  'device-detials.device-sharing.share-derovive': 'May turn the water valve, too',
};
