/*
 * Supplies the Italian texts for updating a device's software: the offer, the progress, the
 * possible failures and what to do afterwards. The wording depends on how far an update got, so
 * the code showing it has to pick the entry that fits the state. Separate states sometimes share a
 * sentence, as starting and sending do, yet keep their own keys so that each can be reworded
 * alone. Texts about staying close or keeping the device on apply while the update is running.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

/**
 * The error texts make different promises. The general and `.cloud` ones say nothing was lost, so
 * neither fits `.stuck`, where the device cannot water until it has the new software. `.no-image`
 * means the software never reached the phone, while `.not-heard` and `.pull-battery` leave the
 * outcome open. Progress texts take the current value, then the total: 2 and 3 give "Parte 2 di
 * 3", and 120 and 480 give "120 di 480 KB", so the unit must not be passed in. `updates.progress`
 * has no unit, so its argument must bring one.
 */
export const firmware: TextsOf<'it', typeof english.firmware> = {
  updates: 'Aggiornamento',
  'updates.up-to-date': 'Aggiornato',
  'updates.available': 'Disponibile',
  'updates.your-device': 'il tuo dispositivo',

  'update-firmware-modal.checking-firmware': 'Ricerca di aggiornamenti',
  'updates.device-up-to-date': '%1$s: aggiornato',
  'updates.starting-update': '%1$s si aggiorna',
  'updates.sending-blocks': '%1$s si aggiorna',
  'updates.installing': 'Quasi finito',
  'updates.finished': '%1$s: aggiornato',
  'updates.error': 'L’aggiornamento si è interrotto',
  'updates.not-begun': 'L’aggiornamento non è ancora iniziato',
  'updates.updating-firmware-on-device': 'Così può fare tutto quello che può fare l’app.',
  'updates.installing-it': 'Sta provando il nuovo software.',
  'updates.firmware-update-complete-message': 'Continua come prima.',
  'updates.progress': 'Aggiornamento: %1$s',
  'updates.parts': 'Parte %1$s di %2$s',
  'updates.kilobytes': '%1$s di %2$s KB',
  'updates.bluetooth-range': 'Restagli vicino',
  'updates.do-not-turn-off-device': 'Non spegnerlo',

  'updates.error-message':
    'Non si è perso niente, funziona come prima. Mettiti lì accanto, tieni aperta l’app e riprova.',
  'updates.error-message.cloud':
    'Non si è perso niente, funziona come prima. Controlla che sia online, poi riprova.',
  'updates.error-message.stuck':
    'Finché non ha il nuovo software non può irrigare. Controlla che sia alimentato, mettiti lì accanto e riprova.',
  'updates.error-message.no-image':
    'Il nuovo software non è arrivato al telefono. Controlla la connessione a internet e riprova.',
  'updates.error-message.not-heard': 'Non dice ancora com’è andata. Mettiti lì accanto e riprova.',
  'updates.error-message.pull-battery':
    'Non dice ancora com’è andata. Togli le batterie, rimettile e riprova.',
  'updates.error-message.interrupted':
    'Il telefono ha dovuto connettersi a un altro dispositivo. Mettiti accanto a questo e riprova.',
  'updates.skip': 'Per ora salta',
  'updates.set-up-later': 'Configura più tardi',

  'updates.update-taking-longer-than-expected': 'Ci vuole più del solito.',
  'updates.you-may-continue-to-use-the-app': 'Puoi continuare a usare l’app.',
  'updates.continue-in-background': 'Non aspettare',

  'updates.instruct-factory-reset': 'Ora ripristina il programmatore',
  'update-firmware-modal.needs-factory-reset.dp41':
    'Ha il nuovo software, ma ha perso le impostazioni. Tieni premuto il pulsante per 10 secondi, finché la luce non diventa rossa.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Poi l’app può ritrovarlo.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'L’ho ripristinato',

  'updates.ask-update': 'C’è un aggiornamento',
  'updates.ask-update.text': '%1$s lo riceve in pochi minuti. Fino ad allora restagli vicino.',
  'updates.update-now': 'Aggiorna',
  'updates.not-now': 'Non ora',
  'updates.low-battery.title': 'La batteria è scarica',
  'updates.low-battery.body':
    'Se si esaurisce durante l’aggiornamento, il dispositivo smette di funzionare finché non ha batterie nuove. Meglio cambiarle prima.',
  'updates.anyway': 'Aggiorna comunque',

  'updates.connect-to-enable-updates': 'Non è connesso',
  'updates.connected-device-can-update-firmware': 'Si aggiorna tramite il tuo Wi-Fi.',
  'updates.get-connected': 'Connettilo',

  'downgrade-firmware': 'Tutte le versioni',
  'updates.version': 'Versione %1$s',
  'updates.fake': 'Fingere un aggiornamento del firmware?',
  'updates.fake.text': 'Il firmware del dispositivo è aggiornato. Vuoi fingere un aggiornamento?',
  'updates.fake.no': 'No, lasciami in pace!',
  'updates.fake.yes': 'Fingi!',

  'background-action.firmware-upgrade-task.title': 'Aggiornamenti software',
};
