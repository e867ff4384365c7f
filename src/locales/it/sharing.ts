/*
 * Supplies the Italian texts for adding devices, seeing them on a map, grouping them by hub and
 * sharing them with other people. Moving a device to another hub has a progress text and a
 * separate message for each way it can fail. Sharing knows an owner, managers and guests; managers
 * and guests both water and change settings, but the text gives only managers the right to let
 * others in. Access is passed by a code, which can start from either side: the owner hands one
 * out, or the other person makes one and sends it to the owner to enter.
 */
import type * as english from '../en/sharing';
import type { TextsOf } from '../languages';

/**
 * "device-group-devices" uses one value twice, as the number and to pick the noun in brackets: 1
 * gives "1 dispositivo", 4 gives "4 dispositivi". In "who-owns-device" the device is value 1 and
 * the owner value 2. The move failures must stay distinct because the device ends up in different
 * places: still with the old hub when out of reach, returned there by "put-back", with neither in
 * "unfinished", and moved but unheard in "not-heard". Revoking is not instant either: a phone that
 * is offline can still reach the device from nearby for up to a day, and the text has to say so.
 */
export const sharing: TextsOf<'it', typeof english.sharing> = {
  'devices.add': 'Aggiungi un dispositivo',
  'connect-device': 'Configura un dispositivo',
  'devices.core.get-access': 'Ho un codice',
  map: 'Mappa',
  'devices.count': '%1$s dispositivi',
  'devices.not-on-map': 'Senza un posto sulla mappa: %1$s',
  'devices.none-on-map': 'Ancora niente da mostrare',
  'devices.none-on-map.text': 'Dai un indirizzo ai tuoi dispositivi e li vedrai qui.',

  'device-groups.none': 'Ancora nessun hub',
  'device-groups.none.text': 'Qui vedi i dispositivi che vanno online tramite un hub, ognuno con il suo.',
  'device-group-name-format': 'Gruppo di %1$s',
  'device-group-devices': '%1$s %1$[dispositivo|dispositivi]',
  unbridged: 'Senza hub',
  'device-details.group-devices': 'Gruppo di dispositivi',
  'device-groups.members': 'Dispositivi su questo hub',
  'device-groups.run-mode': 'Irrigazione: %1$s',
  'last-connected': 'Ultima volta online: %1$s',

  'device-details.move-to-device-group': 'Passa a un altro hub',
  'device-details.choose-device-group': 'Quale hub deve usare?',
  'device-details.choose-device-group-to-join':
    'Il più vicino lo sente meglio. Restagli accanto durante il passaggio.',
  'device-details.no-device-groups': 'Nessun altro hub',
  'device-details.no-device-groups.text': 'Prima configura un altro hub. Poi potrai spostarlo lì.',
  'device-details.move': 'Sposta',
  'device-details.moving': 'Passaggio al nuovo hub…',
  'device-details.moving.text': 'Restagli vicino. Ci vuole circa un minuto.',
  'device-details.move-failed': 'Non si è spostato',
  'device-details.move-failed.not-loaded':
    'Non siamo riusciti a chiedere al cloud i suoi hub. Controlla la connessione a internet e riprova.',
  'device-details.move-failed.no-hub': 'Questo hub non può accogliere niente. Scegline un altro.',
  'device-details.move-failed.watering': 'In questo momento sta irrigando. Prima ferma l’acqua, poi riprova.',
  'device-details.move-failed.out-of-reach':
    'Il telefono non lo raggiunge. Mettiti lì vicino e riprova. Resta con il vecchio hub.',
  'device-details.move-failed.put-back':
    'Qualcosa è andato storto durante il passaggio. È di nuovo con il vecchio hub.',
  'device-details.move-unfinished': 'Non è ancora arrivato',
  'device-details.move-failed.unfinished':
    'Ha lasciato il vecchio hub, ma non ha ancora trovato quello nuovo. Mettiti lì vicino e riprova.',
  'device-details.move-failed.not-heard':
    'Si è spostato, ma il nuovo hub non lo sente. Avvicinali l’uno all’altro.',

  'device-details.device-sharing.you-own-device': '%1$s è tuo.',
  'device-details.device-sharing.who-owns-device': '%1$s è di %2$s.',
  'device-details.device-sharing.not-yours': '%1$s è condiviso con te.',
  'device-details.device-sharing.not-a-manager': 'Non puoi condividere questo dispositivo',
  'device-details.device-sharing.not-a-manager.text': 'Possono farlo solo il proprietario e i gestori.',
  'device-details.device-sharing.managers': 'Gestori',
  'device-details.device-sharing.guests': 'Ospiti',
  'device-details.device-sharing.grant-access': 'Aggiungi una persona',
  'device-details.device-sharing.add-manager': 'Aggiungi un gestore',
  'device-details.device-sharing.add-guest': 'Aggiungi un ospite',
  'device-details.device-sharing.request-access': 'Usa il dispositivo di qualcuno',
  'device-details.device-sharing.waits-for-guest': 'In attesa dell’ospite. Premi per copiare',
  'device-details.device-sharing.revoke-access': 'Termina l’accesso',
  'device-details.device-sharing.revoke?': 'Terminare l’accesso di %1$s?',
  'device-details.device-sharing.revoke-info':
    'Non potrà più usare il dispositivo. Finché il suo telefono è offline, può ancora raggiungerlo da vicino, per un giorno al massimo.',
  'device-details.device-sharing.revoke-code?': 'Ritirare questo codice?',
  'device-details.device-sharing.revoke-code-info': 'Poi nessuno potrà più usarlo.',
  'device-details.device-sharing.not-revoked': 'Non sappiamo se ha funzionato. Riprova tra un momento.',
  'device-details.device-sharing.not-saved': 'Non sappiamo se ha funzionato. Riprova tra un momento.',

  'device-details.device-sharing.manger': 'Gestore',
  'device-details.device-sharing.guest': 'Ospite',
  'device-details.device-sharing.manager-can':
    'I gestori irrigano, cambiano le impostazioni e fanno entrare altri.',
  'device-details.device-sharing.guest-can': 'Gli ospiti irrigano e cambiano le impostazioni.',
  'device-details.device-sharing.generate-access-code': 'Crea un codice',
  'device-details.device-sharing.submit-code': 'Fai entrare',
  'device-details.device-sharing.get-code-instructions':
    'Nell’app, l’altra persona preme “Ho ricevuto un codice” e lo inserisce.',
  'device-details.device-sharing.their-code': 'Se ti ha dato un codice, inseriscilo qui',
  'device-details.device-sharing.their-code-hint': 'Sei lettere e cifre',
  'device-details.device-sharing.code-refused':
    'Questo codice non funziona. Forse è già stato usato: chiedine uno nuovo.',
  'device-details.device-sharing.not-let-in':
    'Non siamo riusciti a dare l’accesso. Controlla la connessione a internet e riprova.',
  'device-details.device-sharing.own-code': 'Non ne ho: creane uno per il proprietario',
  'device-details.device-sharing.own-code-instructions':
    'Mandalo al proprietario. Lo inserisce dove condivide il suo dispositivo, e tu puoi usarlo.',
  'access-code.copied': 'Copiato. Invialo.',
  'access-code.press-to-copy': 'Premi per copiare',
  'access-code.none-made': 'Non abbiamo ricevuto un codice. Controlla la connessione a internet e riprova.',

  'derovive.share-valve?': 'Condividere anche la valvola dell’acqua?',
  'derovive.share-valve': 'Condividila',
  'derovive.grant-access-confirmation': 'Potrà chiudere tutta l’acqua di casa tua, e riaprirla.',
  'device-detials.device-sharing.share-derovive': 'Può usare anche la valvola dell’acqua',
};
