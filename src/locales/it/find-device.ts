/*
 * Guides the user in Italian through finding a device to set up. The main path asks whether it is
 * on, searches nearby, and has the user compare the code on the label before going on. Side paths
 * cover a device that was already in use and must be reset, one that somebody else has just set
 * up, and early Wi-Fi controllers without Bluetooth, which are reached by joining their own
 * network. Instructions of several steps are single strings with `\n` between the steps, so the
 * breaks must survive translation.
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

/**
 * The reset instructions differ only in which button to hold: the plain one, the round one, the
 * one on the side or the one under the cover. Each asks for 10 seconds and release when the light
 * flashes, and `pairing-mode-confirm` relies on that same flashing. `begin-pairing-process` takes
 * the start of a network name, not the whole: "Abc" gives “Abc” inside the quotes already in the
 * text. “Rete locale” must match the phone's own Italian name for that permission, or the user
 * cannot find it. The reset question warns that a current user would lose the device, so that
 * warning should stay ahead of the reset.
 */
export const findDevice: TextsOf<'it', typeof english.findDevice> = {
  'onboarding.find-device.title': 'Cerca',
  'onboarding.device.before-setup-is-device-on': 'È acceso?',
  'onboarding.device.is-hose-timer-on': 'È acceso anche il programmatore da rubinetto?',
  'onboarding.device.is-device-on-and-ready?': 'Allora mettiti lì accanto.',
  'onboarding.device.my-device-is-on': 'Sì, è acceso',
  'onboarding.device.searching-for-tavlo-device': 'Lo stiamo cercando.\nResta vicino.',
  'onboarding.device.could-not-find': 'Non trovato',
  'onboarding.device.device-is-powered-on':
    'Mettiti a non più di tre passi e controlla che la sua luce sia accesa, poi riprova. Potrebbe essere connesso a un altro telefono.',

  'onboarding.device.taken-meanwhile':
    'Qualcun altro l’ha appena configurato. Chiedigli un codice per usarlo anche tu.',
  'onboarding.device.only-yours-near':
    'Sentiamo solo “%1$s”, che hai già. Controlla che la luce di quello nuovo sia accesa, poi riprova.',
  'onboarding.device.set-up-anew': 'Configura di nuovo quello',

  'onboarding.device-found.title': 'Trovato',
  'onboarding.device.we-found-device': 'L’abbiamo trovato',
  'onboarding.device.now-hose-timer': 'Ora il programmatore da rubinetto',
  'onboarding.device.confirm-mac-address-matches': 'L’etichetta riporta lo stesso codice?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Sì, è il mio',
  'onboarding.device.not-my-device': 'No, mostrami gli altri',

  'onboarding.device-id.jnv.connection-types.description': 'Come va online?',
  'onboarding.device-id.jnv.connection-types.wifi': 'Via Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'Con la sua SIM',
  'onboarding.device-id.jnv.connection-types.ethernet': 'Via cavo',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'Non va online',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'Puoi usarlo da vicino, via Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'Qual è il tuo?',
  'onboarding.device.see-label': 'Guarda l’etichetta del tuo.',
  'onboarding.device.near-you': 'Vicino a te',
  'onboarding.device.none-near': 'Ancora nessuno',
  'onboarding.flood-sensors.rescan-for-devices': 'Cerca di nuovo',
  'onboarding.device.searching': 'Ricerca…',

  'device-reset': 'Ripristino',
  'onboarding.device-id.reset.title': 'Era già in uso?',
  'onboarding.device-id.reset.instruction':
    'Allora ripristinalo, così è libero per il tuo giardino. Se qualcuno lo usa ancora, chiedigli piuttosto un codice, altrimenti lo perderà.',
  'onboarding.device-id.reset.pairing-mode-required': 'Da ripristinare',
  'onboarding.device-id.reset.is-yours': 'In uso come “%1$s”',
  'onboarding.device-id.reset.is-in-pairing-mode': 'L’ho ripristinato',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'Non è ancora ripristinato. Tieni premuto il pulsante finché la luce non lampeggia, poi riprova.',
  'more-help': 'Altro aiuto',
  'device-reset.how': 'Come ripristinarlo',
  'device-reset.dp5x.instructions':
    'Tieni premuto il pulsante per 10 secondi.\nLascialo quando la luce lampeggia.',
  'device-reset.dp41.instructions':
    'Tieni premuto il pulsante per 10 secondi.\nLascialo quando la luce lampeggia.',
  'device-reset.rk40.instructions':
    'Tieni premuto il pulsante rotondo per 10 secondi.\nLascialo quando la luce lampeggia.',
  'device-reset.rk41.instructions':
    'Tieni premuto il pulsante rotondo per 10 secondi.\nLascialo quando la luce lampeggia.',
  'device-reset.rk42.instructions':
    'Tieni premuto il pulsante rotondo per 10 secondi.\nLascialo quando la luce lampeggia.',
  'device-reset.tl1.instructions':
    'Tieni premuto il pulsante sul lato per 10 secondi.\nLascialo quando la luce lampeggia.',
  'device-reset.flood-sensor.instructions':
    'Tieni premuto il pulsante sotto il coperchio per 10 secondi.\nLascialo quando la luce lampeggia.',

  'onboarding.device.still-cant-see-device?': 'I primi programmatori Wi-Fi non hanno il Bluetooth.',
  'onboarding.device.cant-see-device': 'Usa il Wi-Fi del programmatore',
  'onboarding.timer-wifi.title': 'Il suo Wi-Fi',
  'onboarding.timer-wifi.joining': 'Connessione al Wi-Fi del programmatore…',
  'onboarding.timer-wifi.question': 'Entra nel Wi-Fi del programmatore',
  'onboarding.timer-wifi.why': 'Resta aperto per qualche minuto dopo l’accensione del programmatore.',
  'onboarding.device.begin-pairing-process':
    'Apri le impostazioni Wi-Fi del telefono.\nScegli la rete che comincia con “%1$s”.\nRestaci, anche se il telefono dice che non c’è internet.\nTorna qui.',
  'onboarding.timer-wifi.open-settings': 'Apri le impostazioni Wi-Fi',
  'onboarding.device.im-connected': 'Sono connesso',
  'onboarding.timer-wifi.no-answer':
    'Il programmatore non risponde. Controlla che il telefono sia ancora nel suo Wi-Fi, poi riprova.',
  'onboarding.timer-wifi.local-network':
    'Controlla anche le impostazioni del telefono: l’app ha bisogno di “Rete locale”.',
};
