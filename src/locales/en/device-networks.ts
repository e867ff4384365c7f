/** A device's ways to the cloud, changed from its page. */
export const deviceNetworks = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'It leaves its old Wi-Fi for this one. Stay close to it meanwhile.',
  'device-details.update-wi-fi-settings.from-list': 'Choose from the list',

  'device-details.own-wifi.question': 'Make it ready for a new Wi-Fi',
  'device-details.own-wifi.why': 'It has no Bluetooth. Your phone talks to it in its own Wi-Fi.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Go to your timer.\nSwitch it off and on again: its own Wi-Fi is then open for a few minutes.\nTap Next. Your phone may ask whether it shall join.',
  'device-details.another-timer':
    'Your phone has joined another timer, not %1$s. Switch that one off for a moment, then try again.',

  'device-details.cable.online': 'It is online by cable',
  'device-details.cable.online.why': 'You can leave it now.',
  'device-details.cable.offline': 'Plug in the network cable',
  'device-details.cable.offline.why': 'One end into the device, the other into your router.',

  'device-details.configure-cellular.title': 'Mobile network',
  'device-details.configure-cellular.question': 'Does it have its SIM card?',
  'device-details.configure-cellular.body':
    'It goes online with that, also where no Wi-Fi reaches. Stay close to it meanwhile.',
  'device-details.configure-cellular.connect-cellular': 'Connect',
  'device-details.cellular.online': 'It is online',
  'device-details.cellular.online.why': 'Its mobile network connects it. You can leave it now.',

  'device-details.configure-cellular-sleep.title': 'When it is online',
  'device-details.cellular-sleep-settings.instructions':
    'Between these times its mobile network sleeps, which saves the battery. It waters as planned all the same.',
  'device-details.cellular-sleep-settings.always-connected': 'Always',
  'device-details.cellular-sleep-settings.once-daily': 'Once a day',
  'device-details.cellular-sleep-settings.twice-daily': 'Twice a day',
  'device-details.cellular-sleep-settings.half-day': 'Half of the day',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Needs the most battery',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Needs the least battery',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Needs little battery',
  'device-details.cellular-sleep-settings.half-day.battery': 'Needs much battery',
  'device-details.cellular-sleep-settings.online': 'Online',
  'device-details.cellular-sleep-settings.from': 'From %1$s',
  'device-details.cellular-sleep-settings.until': 'until %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'What you change in between reaches it when it is online again, or at once by Bluetooth.',
} as const;
