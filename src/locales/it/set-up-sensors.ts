/*
 * Supplies the Italian texts that lead a user through setting up flood sensors and their hub. The
 * user wakes the devices near the phone, scans the code on the box or picks from a list, and the
 * ticked ones are set up one after another. A hub is needed before the sensors can warn anyone.
 * Each sensor then blinks so that the user can tell which one it is and name its room, which an
 * alarm later reports. The closing texts choose the temperature limits and whether a wet sensor
 * shuts off the water.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

/**
 * In the two "-steps" texts, \n separates one instruction from the next, so a translation has to
 * keep the same breaks. In "onboarding.flood-sensors.count" the position comes before the total: 2
 * and 5 give "Sensore 2 di 5". The temperature limits must rise: 5 then 30 fits the rule, while 30
 * then 5 does not, nor do two equal values, since the second has to be higher. Those limits do not
 * affect the wet alarm, which the text promises in every case. Resetting a sensor ends the alarms
 * it already sends to others, so that warning must stay clear.
 */
export const setUpSensors: TextsOf<'it', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'Sensori',
  'onboarding.flood-sensors.get-ready': 'Svegliali',
  'onboarding.flood-sensors.get-ready-why': 'Per ora tienili tutti vicino al telefono.',
  'onboarding.preinstruction.fs-steps':
    'Collega l’hub alla presa, vicino al router Wi-Fi.\nTira la linguetta di ogni sensore finché la luce non lampeggia.',
  'onboarding.preinstruction.find-good-spot': 'Metti ogni sensore al suo posto',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'Deve stare dove l’acqua si raccoglie per prima.',
  'onboarding.preinstruction.place-steps':
    'Appoggialo in piano sul pavimento, nel punto più basso.\nMeglio accanto alla lavatrice o alla caldaia, o sotto un lavandino.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Scansiona il codice sulla scatola',
  'onboarding.flood-sensors.select-manually': 'Scegli da un elenco',
  'onboarding.flood-sensors.qr-code-error': 'Questo codice è di qualcos’altro.',
  'onboarding.flood-sensors.select-device-from-list': 'Sono questi i tuoi?',
  'onboarding.flood-sensors.all-device-on': 'Quelli con la spunta vengono configurati uno dopo l’altro.',
  'onboarding.flood-sensors.not-heard': '%1$s · non ancora rilevato',
  'onboarding.flood-sensors.needs-reset': '%1$s · da ripristinare',
  'onboarding.flood-sensors.reset-ends-alarms':
    'Se avvisano già qualcuno, dopo il ripristino non lo faranno più.',
  'onboarding.flood-sensors.saving-details': 'Salvataggio dei dispositivi…',
  'onboarding.flood-sensors.error-saving-details':
    'Non siamo riusciti a salvarli tutti. Controlla la connessione a internet e riprova.',

  'onboarding.flood-sensors.now-sensors': 'Ora tocca ai sensori',
  'onboarding.flood-sensors.need-hub': 'Ora serve un hub',
  'onboarding.flood-sensors.mute': 'Senza un hub non possono avvisarti.',
  'onboarding.flood-sensors.set-up-hub': 'Configura un hub',
  'onboarding.flood-sensors.by-label': 'È quello con l’etichetta %1$s.',
  'onboarding.flood-sensors.count': 'Sensore %1$s di %2$s',
  'flood-sensor.settings.select-location': 'Dove si trova?',
  'onboarding.flood-sensors.locate-blinking-sensor':
    'Ora lampeggia. In caso di allarme saprai in quale stanza.',
  'onboarding.flood-sensors.blink-again': 'Fallo lampeggiare di nuovo',
  'flood-sensor.default-room.basement': 'Cantina',
  'flood-sensor.default-room.bathroom': 'Bagno',
  'flood-sensor.default-room.bedroom': 'Camera da letto',
  'flood-sensor.default-room.furnace-room': 'Locale caldaia',
  'flood-sensor.default-room.kitchen': 'Cucina',
  'flood-sensor.default-room.laundry-room': 'Lavanderia',
  'flood-sensor.default-room.living-room': 'Soggiorno',
  'flood-sensor.settings.custom-location': 'Da un’altra parte',
  'flood-sensor.settings.custom-location-name': 'In quale stanza?',

  'flood-sensor.settings.title': 'Allarmi',
  'flood-sensor.settings.question': 'Quando deve avvisarti?',
  'flood-sensor.settings.always-when-wet': 'Quando si bagna ti avvisa sempre.',
  'temp-alert-settings': 'Temperatura',
  'flood-sensor.settings.low-temp': 'Più freddo di',
  'flood-sensor.settings.high-temp': 'Più caldo di',
  'flood-sensor.settings.set-temp-settings': 'Il gelo può far scoppiare un tubo.',
  'flood-sensor.settings.ensure-temp-order': 'Il secondo valore deve essere più alto del primo.',
  'flood-sensor.settings.when-wet': 'Quando si bagna',
  'flood-sensor.settings.auto-shut-off': 'Chiudi l’acqua',
  'flood-sensor.settings.auto-shut-off-description': 'Serve una valvola dell’acqua collegata',
};
