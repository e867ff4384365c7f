/*
 * Holds the German wording for getting a device online by Wi-Fi, by the timer's own network, by
 * cable or by mobile network, and for choosing when its mobile connection rests. Many texts tell
 * the person whether to stay near the device or may leave, so they have to fit the moment at which
 * they are shown.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * The own-network texts say `er` for the timer, while most others say `es` for the device, so a
 * text moved between the two groups needs its pronouns changed. `another-timer` takes the name of
 * the timer that was expected, not of the one the phone has reached. The quoted `Weiter` refers to
 * a button and must match its label. Each of the four online choices has a label and a second key
 * ending in `.battery`; a new choice needs both. `bis` is lower case because it continues the
 * phrase begun by `Von`.
 */
export const deviceNetworks: TextsOf<'de', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'WLAN',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'Es wechselt aus seinem alten WLAN in dieses. Bleib solange in der Nähe.',
  'device-details.update-wi-fi-settings.from-list': 'Aus der Liste wählen',

  'device-details.own-wifi.question': 'Mach ihn bereit für ein neues WLAN',
  'device-details.own-wifi.why': 'Er hat kein Bluetooth. Dein Handy spricht in seinem eigenen WLAN mit ihm.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Geh zu deinem Timer.\nSchalte ihn aus und wieder ein: Sein eigenes WLAN ist dann ein paar Minuten lang offen.\nDrücke auf „Weiter“. Dein Handy fragt vielleicht, ob es beitreten soll.',
  'device-details.another-timer':
    'Dein Handy ist mit einem anderen Timer verbunden, nicht mit %1$s. Schalte den anderen kurz aus und versuche es dann noch einmal.',

  'device-details.cable.online': 'Es ist über Kabel online',
  'device-details.cable.online.why': 'Du kannst jetzt weggehen.',
  'device-details.cable.offline': 'Stecke das Netzwerkkabel ein',
  'device-details.cable.offline.why': 'Ein Ende ins Gerät, das andere in deinen Router.',

  'device-details.configure-cellular.title': 'Mobilfunk',
  'device-details.configure-cellular.question': 'Hat es seine SIM-Karte?',
  'device-details.configure-cellular.body':
    'Damit geht es auch dort online, wo kein WLAN hinreicht. Bleib solange in der Nähe.',
  'device-details.configure-cellular.connect-cellular': 'Verbinden',
  'device-details.cellular.online': 'Es ist online',
  'device-details.cellular.online.why': 'Sein Mobilfunknetz verbindet es. Du kannst jetzt weggehen.',

  'device-details.configure-cellular-sleep.title': 'Wann es online ist',
  'device-details.cellular-sleep-settings.instructions':
    'Zwischen diesen Zeiten ruht sein Mobilfunk, das schont die Batterie. Es bewässert trotzdem wie geplant.',
  'device-details.cellular-sleep-settings.always-connected': 'Immer',
  'device-details.cellular-sleep-settings.once-daily': 'Einmal am Tag',
  'device-details.cellular-sleep-settings.twice-daily': 'Zweimal am Tag',
  'device-details.cellular-sleep-settings.half-day': 'Den halben Tag',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Braucht am meisten Batterie',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Braucht am wenigsten Batterie',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Braucht wenig Batterie',
  'device-details.cellular-sleep-settings.half-day.battery': 'Braucht viel Batterie',
  'device-details.cellular-sleep-settings.online': 'Online',
  'device-details.cellular-sleep-settings.from': 'Von %1$s',
  'device-details.cellular-sleep-settings.until': 'bis %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'Was du dazwischen änderst, erreicht es, sobald es wieder online ist, oder sofort über Bluetooth.',
};
