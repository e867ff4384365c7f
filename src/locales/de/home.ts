/*
 * German wording for the home screen, in two groups. The first covers the connection, the weather,
 * and the notices about a timer that is offline, asleep, low on battery, switched off or gone. The
 * second covers pauses in watering, both those the user sets and those caused by rain, wind or
 * frost. Notices usually come as a title and a body under related keys, and a body may use "er" or
 * "sie" for something that the title names, so the two should be changed together.
 */
import type * as english from '../en/home';
import type { TextsOf } from '../languages';

/**
 * Key prefixes do not tell where a text lives: some 'updates.', 'device-details.' and 'for-you.'
 * entries sit here because the home screen needs them. The offline bodies differ by how the timer
 * gets its power and connection. The plain one sends the user to check power and Wi-Fi, the hub
 * one to check the hub, and the dp one to go near and use Bluetooth; the last two promise watering
 * only if the batteries are good. 'home.cellular_sleeping.body' expects a time of day after "Um".
 * The weak-battery text speaks of a few weeks left, the critical one of changing it today.
 */
export const home: TextsOf<'de', typeof english.home> = {
  'switch-devices.title': 'Anderes Gerät wählen',
  'home.switching-device': 'Dein Gerät wird geöffnet\u00A0…',
  'home.connecting': 'Verbinden\u00A0…',
  'home.asleep': 'Ruhezustand',
  'home.no-connection': 'Keine Verbindung',
  'home.connecting-to-tavlo-servers': 'Verbindung zu deinem Garten\u00A0…',
  'control-via-bluetooth': 'Über Bluetooth verbinden',
  'connecting-bluetooth': 'Verbindung über Bluetooth\u00A0…',
  'disconnect-bluetooth': 'Bluetooth-Verbindung trennen',
  'home.about-bluetooth': 'In der Nähe deines Timers geht Bluetooth auch ohne WLAN und Internet.',
  'updates.update-ethernet-settings': 'Kabeleinstellungen',
  'updates.update-cellular-settings': 'Mobilfunkeinstellungen',
  'updates.update-wifi-settings': 'WLAN-Einstellungen',

  'weather-sunny': 'Sonnig',
  'weather-partly-cloudy': 'Leicht bewölkt',
  'weather-cloudy': 'Bewölkt',
  'weather-windy': 'Windig',
  'weather-rain': 'Regen',
  'weather-snow': 'Schnee',
  'weather-unknown': 'Wetter unbekannt',

  'home.water-manually': 'Jetzt bewässern',
  'home-screen.pdg-notice':
    'Um jetzt zu bewässern oder eine Regenpause einzulegen, geh in die Nähe des Timers und verbinde dich über Bluetooth.',
  'for-you.schedule': 'Mein Garten',

  'home.device-offline.title': 'Dein Timer ist offline',
  'home.device-offline.body':
    'Wenn er Strom hat, bewässert er weiter wie geplant. Prüfe erst seinen Strom, dann dein WLAN.',
  'home.device-offline.body-hub':
    'Wenn seine Batterien gut sind, bewässert er weiter wie geplant. Prüfe, ob sein Hub Strom und WLAN hat.',
  'home.device-offline.body-dp':
    'Wenn seine Batterien gut sind, bewässert er weiter wie geplant. Geh in seine Nähe und verbinde dich über Bluetooth, um zu sehen, wie es ihm geht.',
  'home.cellular_connection_activating.title': 'Dein Timer macht sich bereit',
  'home.cellular_connection_activating':
    'Seine Mobilfunkverbindung wird gerade eingerichtet. Das kann bis zu einem Tag dauern; du musst nichts tun.',
  'home.cellular_connection_failed.title': 'Keine Mobilfunkverbindung',
  'home.cellular_connection_failed':
    'Dein Timer bewässert weiter wie geplant, erreicht aber das Mobilfunknetz nicht.',
  'home.cellular.get-help': 'Hilfe holen',
  'home.cellular_sleeping.tittle': 'Dein Timer schläft',
  'home.cellular_sleeping.body':
    'Er spart Strom und bewässert weiter wie geplant. Um %1$s wacht er auf; vorher erreichst du ihn über Bluetooth.',
  'home.device-low-battery.title': 'Zeit für neue Batterien',
  'home.device-low-battery':
    'Die Batterien sind fast leer. Wechsle sie jetzt, damit dein Timer sein Ventil noch schließen kann.',
  'home.no-timers.title': 'Lass uns deinen Garten bewässern',
  'home.no-timers.body': 'Füge deinen ersten Timer hinzu. Das dauert etwa zehn Minuten.',
  'home.no-timers.add-a-timer': 'Timer hinzufügen',
  'device-details.timer-run-mode': 'Die Bewässerung ist aus',
  'home-screen.device-off-mode': 'Deine Programme laufen erst wieder, wenn du die Bewässerung einschaltest.',
  'home-screen.enable-watering': 'Bewässerung einschalten',
  'home-screen.enabling-watering': 'Bewässerung wird eingeschaltet\u00A0…',

  'no-zones.title': 'Noch keine Zonen',
  'home.zones-needed-to-water': 'Richte die Zonen ein, die dein Timer bewässert, und komm dann wieder.',
  'home.more-zones-than-num-stations.title': 'Zu viele Zonen',
  'home.more-zones-than-num-stations':
    'Hier gibt es mehr Zonen, als dein Timer bewässern kann. Lösche die, die er nicht hat.',
  'home.device-removed.title': '%1$s ist nicht mehr da',
  'home.device-removed.body': 'Das Gerät wurde entfernt oder wird nicht mehr mit dir geteilt.',
  'home.next-device.title': 'Jetzt auf der Startseite: %1$s',
  'home.next-device.body': 'Deinen Zugang zum anderen hast du aufgegeben.',
  'modals.low-battery.title': 'Die Batterie wird schwach',
  'modals.low-battery.body': 'Sie hält noch ein paar Wochen. Leg neue Batterien bereit.',
  'modals.critical-low-battery.title': 'Die Batterie ist fast leer',
  'modals.critical-low-battery.body': 'Wechsle sie heute: Ohne sie wird nichts bewässert.',
  'modals.dp41-factory-reset.title': 'Dein Timer muss zurückgesetzt werden',
  'modals.dp41-factory-reset.body':
    'Er nimmt keine Befehle mehr an. Setze ihn auf die Werkseinstellungen zurück und verbinde dich dann neu mit ihm.',
  'modals.dp41-factory-reset.i-have-reset': 'Ist zurückgesetzt',
  'home.admin-user': 'Das ist ein Verwaltungskonto',
  'home.admin-user-message':
    'Die App ist für Menschen und ihre Gärten da. Melde dich bitte mit einem anderen Konto an.',
};

export const rainDelay: TextsOf<'de', typeof english.rainDelay> = {
  'home.rain-delay': 'Regenpause',
  'home.rain-delay-x-hours': '%1$s Stunden',
  'home.rain-delay-x-days': '%1$s Tage',
  'home.rain-delay-until': 'Bis %1$s, %2$s, bewässert kein Programm.',
  'home-screen.delay.manual': 'Regenpause',
  'home-screen.delay.rain': 'Pause wegen Regen',
  'home-screen.delay.wind': 'Pause wegen Wind',
  'home-screen.delay.freeze': 'Pause wegen Frost',
  'home-screen.delay.left': 'noch %1$s',
  'home-screen.change-delay-sensitivity': 'Pausiert zu oft?',
  'device-details.weather-adjustments': 'Wetter\u00ADpausen',

  'home.clear-rain-delay': 'Regenpause beenden',
  'home.clear-wind-delay': 'Windpause beenden',
  'home.clear-freeze-delay': 'Frostpause beenden',
  'manual-watering-status-modal.setting-rain-delay': 'Die Regenpause beginnt\u00A0…',
  'manual-watering-status-modal.clearing-rain-delay': 'Die Regenpause wird beendet\u00A0…',
  'manual-watering-status-modal.clearing-wind-delay': 'Die Windpause wird beendet\u00A0…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Die Frostpause wird beendet\u00A0…',
};
