/*
 * Holds the French wording for getting a device online by Wi-Fi, network cable or mobile network,
 * and for choosing how long a battery-powered one stays online. Titles and questions pair with a
 * `.why` or body text that explains them, so the two are best changed together. Much of the
 * wording says only "il" or "le" for the device; this works because "appareil" and "programmateur"
 * are both masculine, and a feminine noun on the same screen would break the agreement.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * Line breaks written as `\n` split the own-Wi-Fi instructions into three steps, and the last one
 * quotes the button "Suivant", whose label must match. In `device-details.another-timer` the name
 * is that of the timer being sought, not the one the phone joined. The sleep labels `from` and
 * `until` form one phrase: 06:00 and 18:00 give "De 06:00" then "à 18:00", hence the small "à".
 * The battery notes rank the choices from most to least use: always, half the day, twice daily,
 * once daily.
 */
export const deviceNetworks: TextsOf<'fr', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'Il quitte son ancien Wi-Fi pour celui-ci. Restez à côté pendant ce temps.',
  'device-details.update-wi-fi-settings.from-list': 'Choisir dans la liste',

  'device-details.own-wifi.question': 'Préparez-le à un nouveau Wi-Fi',
  'device-details.own-wifi.why': 'Il n’a pas de Bluetooth. Votre téléphone lui parle par son propre Wi-Fi.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Allez à votre programmateur.\nÉteignez-le et rallumez-le\u00A0: son propre Wi-Fi reste alors ouvert quelques minutes.\nAppuyez sur Suivant. Votre téléphone demandera peut-être s’il doit rejoindre ce réseau.',
  'device-details.another-timer':
    'Votre téléphone a rejoint un autre programmateur, pas %1$s. Éteignez l’autre un instant, puis réessayez.',

  'device-details.cable.online': 'Il est en ligne par câble',
  'device-details.cable.online.why': 'Vous pouvez le laisser.',
  'device-details.cable.offline': 'Branchez le câble réseau',
  'device-details.cable.offline.why': 'Un bout dans l’appareil, l’autre dans votre box.',

  'device-details.configure-cellular.title': 'Réseau mobile',
  'device-details.configure-cellular.question': 'A-t-il sa carte SIM\u00A0?',
  'device-details.configure-cellular.body':
    'Elle le connecte même là où aucun Wi-Fi n’arrive. Restez à côté pendant ce temps.',
  'device-details.configure-cellular.connect-cellular': 'Connecter',
  'device-details.cellular.online': 'Il est en ligne',
  'device-details.cellular.online.why': 'Son réseau mobile le connecte. Vous pouvez le laisser.',

  'device-details.configure-cellular-sleep.title': 'Quand il est en ligne',
  'device-details.cellular-sleep-settings.instructions':
    'Entre ces heures, son réseau mobile est en veille, ce qui économise les piles. Il arrose quand même comme prévu.',
  'device-details.cellular-sleep-settings.always-connected': 'Toujours',
  'device-details.cellular-sleep-settings.once-daily': 'Une fois par jour',
  'device-details.cellular-sleep-settings.twice-daily': 'Deux fois par jour',
  'device-details.cellular-sleep-settings.half-day': 'La moitié du jour',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Use le plus les piles',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Use le moins les piles',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Use peu les piles',
  'device-details.cellular-sleep-settings.half-day.battery': 'Use beaucoup les piles',
  'device-details.cellular-sleep-settings.online': 'En ligne',
  'device-details.cellular-sleep-settings.from': 'De %1$s',
  'device-details.cellular-sleep-settings.until': 'à %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'Ce que vous changez entre-temps lui parvient quand il revient en ligne, ou tout de suite en Bluetooth.',
};
