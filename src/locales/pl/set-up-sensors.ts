/*
 * Guides the user in Polish through setting up flood sensors: waking them, scanning or picking
 * them, adding the hub, naming the room of each and choosing when they warn. The texts move
 * between plural and singular on purpose of sense: "je" and "wszystkie" speak of the whole set,
 * "Gdzie leży?" of the one sensor now blinking. Room names are ready-made answers to that
 * question, with "Gdzie indziej" leading to a name of the user's own.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

/**
 * In `fs-steps` and `place-steps` the `\n` separates two steps, so each must remain a full
 * sentence on its own line. `count` takes the current sensor first and the total second: 2 and 5
 * read "Czujnik 2 z 5". `not-heard` and `needs-reset` append a state to the name passed in, after
 * a middle dot, so the name needs no inflection. `ensure-temp-order` demands that the second limit
 * be higher than the first: 5 and 30 satisfy it, 30 and 5 or two equal values do not.
 * `auto-shut-off` carries its condition, a linked water valve, in a separate description.
 */
export const setUpSensors: TextsOf<'pl', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'Czujniki zalania',
  'onboarding.flood-sensors.get-ready': 'Obudź je',
  'onboarding.flood-sensors.get-ready-why': 'Na razie trzymaj wszystkie blisko telefonu.',
  'onboarding.preinstruction.fs-steps':
    'Podłącz hub do prądu w pobliżu routera Wi-Fi.\nWyciągnij pasek z każdego czujnika, aż jego lampka zacznie migać.',
  'onboarding.preinstruction.find-good-spot': 'Połóż każdy czujnik na miejscu',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'Musi leżeć tam, gdzie woda zbierze się najpierw.',
  'onboarding.preinstruction.place-steps':
    'Połóż go płasko na podłodze, w najniższym miejscu.\nNajlepiej obok pralki, bojlera lub pod zlewem.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Zeskanuj kod na pudełku',
  'onboarding.flood-sensors.select-manually': 'Wybierz z listy',
  'onboarding.flood-sensors.qr-code-error': 'Ten kod należy do czegoś innego.',
  'onboarding.flood-sensors.select-device-from-list': 'Czy te są twoje?',
  'onboarding.flood-sensors.all-device-on': 'Zaznaczone zostaną skonfigurowane po kolei.',
  'onboarding.flood-sensors.not-heard': '%1$s · jeszcze nie słychać',
  'onboarding.flood-sensors.needs-reset': '%1$s · wymaga resetu',
  'onboarding.flood-sensors.reset-ends-alarms': 'Jeśli już kogoś ostrzegają, po resecie przestaną.',
  'onboarding.flood-sensors.saving-details': 'Zapisywanie urządzeń…',
  'onboarding.flood-sensors.error-saving-details':
    'Nie udało się zapisać wszystkich. Sprawdź połączenie z internetem i spróbuj ponownie.',

  'onboarding.flood-sensors.now-sensors': 'Teraz czujniki',
  'onboarding.flood-sensors.need-hub': 'Teraz potrzebują huba',
  'onboarding.flood-sensors.mute': 'Bez huba nie mogą cię ostrzec.',
  'onboarding.flood-sensors.set-up-hub': 'Skonfiguruj hub',
  'onboarding.flood-sensors.by-label': 'To ten z etykietą %1$s.',
  'onboarding.flood-sensors.count': 'Czujnik %1$s z %2$s',
  'flood-sensor.settings.select-location': 'Gdzie leży?',
  'onboarding.flood-sensors.locate-blinking-sensor': 'Teraz miga. Alarm poda ci pomieszczenie.',
  'onboarding.flood-sensors.blink-again': 'Niech mignie jeszcze raz',
  'flood-sensor.default-room.basement': 'Piwnica',
  'flood-sensor.default-room.bathroom': 'Łazienka',
  'flood-sensor.default-room.bedroom': 'Sypialnia',
  'flood-sensor.default-room.furnace-room': 'Kotłownia',
  'flood-sensor.default-room.kitchen': 'Kuchnia',
  'flood-sensor.default-room.laundry-room': 'Pralnia',
  'flood-sensor.default-room.living-room': 'Salon',
  'flood-sensor.settings.custom-location': 'Gdzie indziej',
  'flood-sensor.settings.custom-location-name': 'Jakie pomieszczenie?',

  'flood-sensor.settings.title': 'Alarmy',
  'flood-sensor.settings.question': 'Kiedy ma cię ostrzegać?',
  'flood-sensor.settings.always-when-wet': 'Gdy zrobi się mokro, ostrzega zawsze.',
  'temp-alert-settings': 'Temperatura',
  'flood-sensor.settings.low-temp': 'Zimniej niż',
  'flood-sensor.settings.high-temp': 'Cieplej niż',
  'flood-sensor.settings.set-temp-settings': 'Mróz może rozsadzić rurę.',
  'flood-sensor.settings.ensure-temp-order': 'Druga wartość musi być wyższa od pierwszej.',
  'flood-sensor.settings.when-wet': 'Gdy zrobi się mokro',
  'flood-sensor.settings.auto-shut-off': 'Odetnij wodę',
  'flood-sensor.settings.auto-shut-off-description': 'Wymaga połączonego zaworu wody',
};
