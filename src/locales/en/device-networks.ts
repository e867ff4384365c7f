/** A device's ways to the cloud, changed from its page. */
export const deviceNetworks = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'It’ll switch from its old Wi-Fi to this one. Stay close until it’s done.',
  'device-details.update-wi-fi-settings.from-list': 'Choose from the list',

  'device-details.own-wifi.question': 'Get it ready for new Wi-Fi',
  'device-details.own-wifi.why': 'It doesn’t have Bluetooth, so your phone talks to it over its own Wi-Fi.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Go to your timer.\nTurn it off and on again. Its own Wi-Fi will be open for a few minutes.\nTap Next. If your phone asks to join, say yes.',
  'device-details.another-timer':
    'Your phone joined another timer, not %1$s. Turn that one off for a moment, then try again.',

  'device-details.cable.online': 'It’s online by cable',
  'device-details.cable.online.why': 'You can walk away now.',
  'device-details.cable.offline': 'Plug in the network cable',
  'device-details.cable.offline.why': 'One end into the device, the other into your router.',

  'device-details.configure-cellular.title': 'Cellular',
  'device-details.configure-cellular.question': 'Is its SIM card in?',
  'device-details.configure-cellular.body':
    'That’s how it gets online, even where Wi-Fi doesn’t reach. Stay close until it’s done.',
  'device-details.configure-cellular.connect-cellular': 'Connect',
  'device-details.cellular.online': 'It’s online',
  'device-details.cellular.online.why': 'It’s connected over cellular. You can walk away now.',

  'device-details.configure-cellular-sleep.title': 'When it’s online',
  'device-details.cellular-sleep-settings.instructions':
    'The rest of the time, its cellular connection sleeps to save the battery. It still waters as planned.',
  'device-details.cellular-sleep-settings.always-connected': 'Always',
  'device-details.cellular-sleep-settings.once-daily': 'Once a day',
  'device-details.cellular-sleep-settings.twice-daily': 'Twice a day',
  'device-details.cellular-sleep-settings.half-day': 'Half the day',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Uses the most battery',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Uses the least battery',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Uses little battery',
  'device-details.cellular-sleep-settings.half-day.battery': 'Uses a lot of battery',
  'device-details.cellular-sleep-settings.online': 'Online',
  'device-details.cellular-sleep-settings.from': 'From %1$s',
  'device-details.cellular-sleep-settings.until': 'until %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'Changes you make in between reach it when it’s back online, or right away with Bluetooth.',
} as const;
