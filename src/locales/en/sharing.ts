/** All devices on one page and on a map, the groups they belong to, and who else may use them. */
export const sharing = {
  'devices.add': 'Add a device',
  'connect-device': 'Set up a device',
  'devices.core.get-access': 'I have a code',
  map: 'Map',
  'devices.count': '%1$s devices',
  'devices.not-on-map': 'Not on the map yet: %1$s',
  'devices.none-on-map': 'Nothing to show yet',
  'devices.none-on-map.text': 'Give your devices an address, and they’ll show up here.',

  'device-groups.none': 'No hub yet',
  'device-groups.none.text': 'Devices that go online through a hub show up here, each with its hub.',
  'device-group-name-format': 'Group of %1$s',
  'device-group-devices': '%1$s %1$[device|devices]',
  unbridged: 'Without a hub',
  'device-details.group-devices': 'Device group',
  'device-groups.members': 'Devices on this hub',
  'device-groups.run-mode': 'Watering: %1$s',
  'last-connected': 'Last online: %1$s',

  'device-details.move-to-device-group': 'Move to another hub',
  'device-details.choose-device-group': 'Which hub should it use?',
  'device-details.choose-device-group-to-join':
    'The closest one usually works best. Stay next to the device while it switches.',
  'device-details.no-device-groups': 'No other hub',
  'device-details.no-device-groups.text': 'Set up another hub first. Then it can move there.',
  'device-details.move': 'Move it',
  'device-details.moving': 'Moving to its new hub…',
  'device-details.moving.text': 'Stay close to it. It takes about a minute.',
  'device-details.move-failed': 'It hasn’t moved',
  'device-details.move-failed.not-loaded':
    'We couldn’t load its hubs. Check your internet connection, then try again.',
  'device-details.move-failed.no-hub': 'This hub can’t take any devices. Choose another one.',
  'device-details.move-failed.watering': 'It’s watering right now. Stop the water first, then try again.',
  'device-details.move-failed.out-of-reach':
    'Your phone can’t reach it. Stand close to it, then try again. For now, it stays with its old hub.',
  'device-details.move-failed.put-back': 'Something went wrong on the way. It’s back with its old hub.',
  'device-details.move-unfinished': 'Not quite there yet',
  'device-details.move-failed.unfinished':
    'It left its old hub, but it hasn’t found the new one. Stand close to it, then try again.',
  'device-details.move-failed.not-heard':
    'It switched, but its new hub can’t hear it. Move the two closer together.',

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
  'device-details.device-sharing.waits-for-guest': 'Not used yet. Tap to copy',
  'device-details.device-sharing.revoke-access': 'End access',
  'device-details.device-sharing.revoke?': 'End access for %1$s?',
  'device-details.device-sharing.revoke-info':
    'They won’t be able to use the device anymore. Until their phone is back online, it can still reach the device from nearby, for up to a day.',
  'device-details.device-sharing.revoke-code?': 'Cancel this code?',
  'device-details.device-sharing.revoke-code-info': 'Nobody can use it after that.',
  'device-details.device-sharing.not-revoked': 'We couldn’t tell if that worked. Try again in a moment.',
  'device-details.device-sharing.not-saved': 'We couldn’t tell if that worked. Try again in a moment.',

  'device-details.device-sharing.manger': 'Manager',
  'device-details.device-sharing.guest': 'Guest',
  'device-details.device-sharing.manager-can': 'Managers can water, change settings and let others in.',
  'device-details.device-sharing.guest-can': 'Guests can water and change settings.',
  'device-details.device-sharing.generate-access-code': 'Make a code',
  'device-details.device-sharing.submit-code': 'Let them in',
  'device-details.device-sharing.get-code-instructions':
    'In the app, they tap “Someone gave me a code” and type it in.',
  'device-details.device-sharing.their-code': 'If they gave you a code, type it here',
  'device-details.device-sharing.their-code-hint': 'Six letters and numbers',
  'device-details.device-sharing.code-refused':
    'This code doesn’t work. It may have been used already: ask for a new one.',
  'device-details.device-sharing.not-let-in':
    'We couldn’t let them in. Check your internet connection, then try again.',
  'device-details.device-sharing.own-code': 'No code? Make one for the owner',
  'device-details.device-sharing.own-code-instructions':
    'Send it to the owner. Once they type it in where they share their device, you can use it.',
  'access-code.copied': 'Copied. Send it to them.',
  'access-code.press-to-copy': 'Tap to copy',
  'access-code.none-made': 'We couldn’t make a code. Check your internet connection, then try again.',

  'derovive.share-valve?': 'Share the water valve, too?',
  'derovive.share-valve': 'Share it',
  'derovive.grant-access-confirmation': 'They’ll be able to turn all the water in your home off and on.',
  'device-detials.device-sharing.share-derovive': 'Can use the water valve, too',
};
