/*
 * Provides the Italian wording for adding a device, from the welcome page to the closing
 * congratulations. There are two ways in: setting up a new device, or entering a code received
 * from its owner. The setup texts then run through product choice, preparation, saving, name and
 * place. Closing texts vary with the product, since a timer still needs a schedule, a hub needs
 * its devices, and sensors need nothing more.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

export const onboarding: TextsOf<'it', typeof english.onboarding> = {
  onboarding: 'Il tuo dispositivo',
  'lets-get-started': 'Configuriamolo insieme',
  'onboarding.ten-minutes': 'Circa dieci minuti, passo per passo.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'Tieni a portata di mano',
  'onboarding.at-hand.device': 'Il nuovo dispositivo, acceso',
  'onboarding.at-hand.bluetooth': 'Il telefono, con il Bluetooth attivo',
  'onboarding.at-hand.wifi': 'La password del tuo Wi-Fi',
  'onboarding.getting-started.this-is-a-new-device': 'Configura un dispositivo',
  'onboarding.getting-started.i-have-a-code': 'Ho ricevuto un codice',

  'onboarding.sharing.question': 'Cosa dice il codice?',
  'onboarding.sharing.why': 'Il proprietario del dispositivo lo vede in “Condivisione”.',
  'access-code': 'Codice',
  submit: 'Apri il dispositivo',
  'onboarding.getting-started.code-refused':
    'Questo codice non funziona. Forse è già stato usato: chiedine uno nuovo al proprietario.',
  'onboarding.getting-started.acquire-access-error':
    'Non siamo riusciti ad aprire il dispositivo. Controlla la connessione a internet e riprova.',
  'derovive.grant-access-finished':
    'Puoi anche aprire e chiudere la valvola che toglie l’acqua a questa casa.',

  'onboarding.select-product': 'Quale hai?',
  'onboarding.code-on-label': 'Il suo codice è sull’etichetta sul retro.',
  'device.name.rk42': 'Programmatore da\u00A0esterno',
  'device.name.rk40': 'Programmatore da\u00A0interno',
  'device.name.rk41': 'Programmatore Wi-Fi',
  'device.name.dp41+tl1': 'Programmatore da\u00A0rubinetto e hub',
  'device.name.dp41': 'Programmatore da\u00A0rubinetto con contatore',
  'device.name.dp41g2': 'Programmatore da\u00A0rubinetto con contatore',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Programmatore da\u00A0rubinetto',
  'device.name.flood-sensors': 'Sensori di allagamento',
  'device.name.jnv': 'Centralina',
  'device.name.pdg': 'Sistema di monitoraggio',

  'onboarding.preinstruction.pdg.insert-cellular': 'Inserisci il modulo di rete mobile finché non scatta',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Collega i moduli per le valvole e i sensori',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Collega i fili di ogni valvola',
  'onboarding.preinstruction.pdg.install-batteries': 'Inserisci le batterie e chiudi il coperchio',
  'onboarding.preinstruction.jnv.using-cellular?': 'Ha una scheda SIM?',
  'onboarding.preinstruction.jnv.why-cellular': 'In quel caso va online con la rete mobile.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Inserisci il modulo di rete mobile finché non scatta, poi accendi la centralina',

  'onboarding.step-failed': 'Non ha funzionato. Non si è perso niente: riprova.',
  'onboarding.saving-device': 'Salvataggio del dispositivo…',
  'onboarding.opening-garden': 'Apertura del tuo giardino…',
  'device.save.error':
    'Non siamo riusciti a salvare il dispositivo. Controlla la connessione a internet e riprova.',

  'device-name': 'Nome',
  'onboarding.device-name.question': 'Come vuoi chiamarlo?',
  'onboarding.steps.device-name': 'Per esempio “Giardino davanti”.',
  'onboarding.device-name.hub-example': 'Per esempio “Soggiorno”.',
  'onboarding.device-name.photo': 'Foto del dispositivo',

  'factory-reset': 'Ripristina',
  'device-location': 'Luogo',
  'onboarding.location.question': 'Dov’è il giardino?',
  'onboarding.location.question-home': 'Dov’è casa tua?',
  'onboarding.location.why-we-need-location': 'Per il tuo meteo basta il CAP.',
  'onboarding.location.minimum-location': 'Serve il CAP: da lì si ricava il meteo.',
  'onboarding.location.hub': 'Basta il CAP.',
  'onboarding.location.hub-missing': 'Inserisci il CAP.',
  'onboarding.location.reuse-address': 'Lo stesso luogo dell’ultima volta?',
  set: 'Imposta',

  'congratulations!': 'Tutto fatto',
  'onboarding.finish-setup.congrats-all-setup': 'È tutto configurato',
  'onboarding.congrats-all-done.text': 'Il tuo giardino è in buone mani.',
  'onboarding.congrats-all-done.sensor.text': 'La tua casa è in buone mani.',
  'onboarding.congrats-all-done.program-timer.text': 'Ora scegli quando irrigare.',
  'onboarding.congrats-all-done.hub.text': 'Ora configura i dispositivi che l’hub connette.',
  'onboarding.congrats-all-done.hub-sensors.text': 'I tuoi sensori ora sono connessi.',
  'onboarding.congrats-all-done.some-dry.text': 'Alle altre zone manca solo un programma.',
  'onboarding.congrats-all-done.program-timer': 'Pianifica l’irrigazione',
  'onboarding.congrats-all-done.setup-another-device': 'Configura un altro dispositivo',
  'onboarding.congrats-all-done.done': 'Vai al mio giardino',
  'onboarding.congrats-all-done.sensor.done': 'Vai ai miei sensori',
};
