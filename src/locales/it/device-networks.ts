/*
 * Words, in Italian, how a device is brought online or moved to another network: over Wi-Fi, by
 * cable or through its own mobile connection. A further group describes the hours in which a
 * battery device keeps its mobile network awake. Several texts tell the user to stay near or that
 * they may now walk away, so showing one at the wrong stage could send them off before the device
 * is online.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * The step-by-step Wi-Fi text holds three steps separated by `\n`, and names the "Avanti" button,
 * so that word must follow the button's label. For the online hours, every choice has a label and
 * a matching `.battery` text; from highest to lowest use they run always, half the day, twice
 * daily, once daily. The hours are split in two: "Dalle %1$s" and "alle %1$s" join as "Dalle 6:00
 * alle 18:00", which is why the second starts in lower case.
 */
export const deviceNetworks: TextsOf<'it', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'Lascia il vecchio Wi-Fi per questo. Intanto restagli vicino.',
  'device-details.update-wi-fi-settings.from-list': 'Scegli dall’elenco',

  'device-details.own-wifi.question': 'Preparalo per un nuovo Wi-Fi',
  'device-details.own-wifi.why': 'Non ha il Bluetooth. Il telefono gli parla nel suo Wi-Fi.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Vai al programmatore.\nSpegnilo e riaccendilo: il suo Wi-Fi resta aperto per qualche minuto.\nPremi Avanti. Il telefono può chiederti se connettersi.',
  'device-details.another-timer':
    'Il telefono si è connesso a un altro programmatore, non a %1$s. Spegni quello per un momento, poi riprova.',

  'device-details.cable.online': 'È online via cavo',
  'device-details.cable.online.why': 'Ora puoi allontanarti.',
  'device-details.cable.offline': 'Collega il cavo di rete',
  'device-details.cable.offline.why': 'Un’estremità nel dispositivo, l’altra nel router.',

  'device-details.configure-cellular.title': 'Rete mobile',
  'device-details.configure-cellular.question': 'Ha la sua scheda SIM?',
  'device-details.configure-cellular.body':
    'Con quella va online anche dove non arriva il Wi-Fi. Intanto restagli vicino.',
  'device-details.configure-cellular.connect-cellular': 'Connetti',
  'device-details.cellular.online': 'È online',
  'device-details.cellular.online.why': 'Lo connette la sua rete mobile. Ora puoi allontanarti.',

  'device-details.configure-cellular-sleep.title': 'Quando è online',
  'device-details.cellular-sleep-settings.instructions':
    'Negli altri orari la sua rete mobile è in standby, e la batteria dura di più. Irriga comunque come previsto.',
  'device-details.cellular-sleep-settings.always-connected': 'Sempre',
  'device-details.cellular-sleep-settings.once-daily': 'Una volta al giorno',
  'device-details.cellular-sleep-settings.twice-daily': 'Due volte al giorno',
  'device-details.cellular-sleep-settings.half-day': 'Metà della giornata',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Consumo massimo di batteria',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Consumo minimo di batteria',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Basso consumo di batteria',
  'device-details.cellular-sleep-settings.half-day.battery': 'Alto consumo di batteria',
  'device-details.cellular-sleep-settings.online': 'Online',
  'device-details.cellular-sleep-settings.from': 'Dalle %1$s',
  'device-details.cellular-sleep-settings.until': 'alle %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'Quello che cambi nel frattempo gli arriva quando torna online, o subito via Bluetooth.',
};
