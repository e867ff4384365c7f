/*
 * Holds the Italian wording for getting a device online, over Wi-Fi, cable, a mobile network or a
 * hub, or for going on with Bluetooth alone. The texts follow the user's path: preparing, choosing
 * a network, waiting, then success or a failure with things to check. Failure texts first say what
 * happened, and separate short hints say what to try, so one hint can serve several failures. The
 * device is mostly left as an unnamed masculine subject, which lets one sentence fit different
 * products. A new text should keep to that form.
 */
import type * as english from '../en/network';
import type { TextsOf } from '../languages';

/**
 * Several texts depend on each other. The waiting texts promise at most a minute, and the
 * 'check-wifi-router' failure speaks of the same minute, so change them together. "Il tuo hub lo
 * sente bene" and "lo sente appena" each stand under two keys and should stay alike.
 * 'scanning-for-wi-fi-failed' tells the user to search again in the words of the 'search-again'
 * button. Network names go inside curly quotes already in the template, so the value must come
 * without quotes: Orto gives “Orto”. 'your-network' starts in lower case because it is a phrase,
 * not a sentence.
 */
export const network: TextsOf<'it', typeof english.network> = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Restagli vicino. Ci vuole al massimo un minuto.',
  'onboarding.network-connected.loading-network-info': 'Preparazione',
  'onboarding.network-connected.connecting-to-device': 'Connessione al dispositivo',
  'onboarding.network-connected.retrieving-device-info': 'Verifica delle sue funzioni',
  'onboarding.network-connected.scanning-for-wi-fi': 'Ricerca delle reti Wi-Fi',
  'onboarding.network-connect.failed-title': 'Non ancora connesso',
  'onboarding.network-connected.loading-network-error':
    'Il telefono non è riuscito a raggiungere il nostro servizio. Non si è perso niente.',
  'onboarding.network-connect.check-internet': 'Controlla che il telefono sia connesso a internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'Non risponde. Non si è perso niente.',
  'onboarding.network-connect.stand-near': 'Mettiti a non più di tre passi.',
  'onboarding.network-connect.check-light': 'Controlla che la sua luce sia accesa.',
  'onboarding.network-connect.or-reset': 'Ancora nessuna risposta? Ripristinalo, poi continua.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'Non è riuscito a cercare le reti Wi-Fi. Restagli vicino e cerca di nuovo.',

  'onboarding.ap.connect.choose-network': 'Quale Wi-Fi può usare?',
  'onboarding.ap.connect.why': 'Così puoi seguirlo da ovunque.',
  'onboarding.ap.connect.no-password': 'Non serve la password',
  'onboarding.ap.connect.strongest': 'Il segnale più forte',
  'onboarding.ap.connect.none-found': 'Qui non sente nessun Wi-Fi. Avvicinalo al router o scrivi tu il nome.',
  'onboarding.ap.connect.search-again': 'Cerca di nuovo',
  'onboarding.ap.connect.searching': 'Ricerca delle reti Wi-Fi…',
  'onboarding.ap.connect.advanced': 'Scrivo io il nome',
  'onboarding.ap.connect.connect-to-network': 'Connetti',
  'onboarding.ap.connect.password-required': 'Per questo Wi-Fi serve la password.',
  'onboarding.ap.connect.which-by-name': 'Qual è il tuo Wi-Fi?',
  'onboarding.ap.connect.network-ssid': 'Nome del Wi-Fi',
  'onboarding.ap.connect.use-dhcp': 'Indirizzo dal router',
  'onboarding.ap.connect.use-dhcp-help': 'Lascialo attivo, a meno che la tua rete non assegni indirizzi.',
  'onboarding.ap.connect.ip-address': 'Indirizzo',
  'onboarding.ap.connect.subnet-mask': 'Subnet mask',
  'onboarding.ap.connect.gateway': 'Gateway',
  'onboarding.ap.connect.primary-dns': 'Primo server DNS',
  'onboarding.ap.connect.secondary-dns': 'Secondo server DNS',
  'onboarding.ap.connect.not-an-address': 'Quattro numeri fino a 255, come in 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Scegli un Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Ricordalo per il prossimo dispositivo',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Continuare senza Wi-Fi?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'In questo caso puoi usarlo solo da vicino, via Bluetooth. Puoi connetterlo al Wi-Fi più tardi.',
  'onboarding.network-connect.without-wifi': 'Continua senza Wi-Fi',
  'onboarding.network-connect.skip-wifi': 'Senza Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Scegli un Wi-Fi',

  'onboarding.network-connect.back-online': 'Aspettiamo che vada online…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Il telefono non è connesso a internet. Controlla che sia tornato nel tuo Wi-Fi, poi riprova.',
  'onboarding.network-connect.joining': 'Si sta connettendo a “%1$s”. Ci vuole al massimo un minuto.',
  'onboarding.network-connect.not-in-wifi': 'Non è ancora nel Wi-Fi',
  'onboarding.network-connected.unable-to-join-check-password':
    '“%1$s” non l’ha fatto entrare. Di solito c’è un errore nella password.',
  'onboarding.network-connect.see-password': 'Premi l’occhio per vedere cosa scrivi. Le maiuscole contano.',
  'onboarding.network-connected.unable-to-join-check-configuration': 'Non è riuscito a connettersi a “%1$s”.',
  'onboarding.network-connect.restart-router': 'Spegni e riaccendi il router, e aspetta due minuti.',
  'onboarding.network-connect.fixed-address': 'Se il router non assegna indirizzi, inseriscine uno tu.',
  'onboarding.network-connect.no-cable': 'Non c’è nessun cavo di rete collegato.',
  'onboarding.network-connect.no-cable-help': 'Spingi i due connettori finché non scattano, poi riprova.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'È nella tua rete, ma non trova niente su internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'È nella tua rete, ma non raggiunge il nostro servizio.',
  'onboarding.network-connect.check-internet-there':
    'Controlla che gli altri dispositivi in quella rete vadano su internet.',
  'onboarding.network-connected.check-wifi-router': 'Non è andato online entro un minuto.',

  'onboarding.network-connect.your-network': 'la tua rete',
  'onboarding.network-connect.ethernet.connecting-description':
    'Va online con il suo cavo. Ci vuole al massimo un minuto.',
  'onboarding.network-connect.ethernet.configure-manually': 'Inserisci un indirizzo',
  'onboarding.network-connect.ethernet-nav-title': 'Cavo di rete',
  'onboarding.network-connect.ethernet.address-question': 'Quale indirizzo può usare?',
  'onboarding.network-connect.ethernet.address-why': 'Serve solo se la rete non ne assegna.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'È online',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Il cavo lo connette a internet. Puoi seguirlo da ovunque.',
  'onboarding.network-connect.configure-ip-address': 'Assegna un indirizzo fisso',

  'onboarding.network-connect.connecting-to-cellular':
    'Cerca la sua rete mobile. Ci vuole al massimo un minuto.',
  'onboarding.network-connect.without-cellular': 'Continua senza',
  'onboarding.network-connect.cellular-not-installed': 'Il modulo di rete mobile non è al suo posto',
  'onboarding.network-connect.cellular-not-installed-help': 'Inseriscilo finché non scatta, poi riprova.',
  'onboarding.preinstruction.pdg.insert-sim': 'Nessuna scheda SIM trovata',
  'onboarding.network-connect.insert-sim-help':
    'Inserisci la scheda nel modulo finché non scatta, poi riprova.',
  'onboarding.network-connect.cellular-unknown-error': 'Il modulo di rete mobile non funziona come dovrebbe',
  'onboarding.network-connect.cellular-unknown-error-help': 'Toglilo e rimettilo, poi riprova.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Il suo software è troppo vecchio per la rete mobile. Prima connettilo via Wi-Fi o via cavo e aggiornalo.',

  'onboarding.connect-mesh.how-to-connect': 'Vuoi usarlo da ovunque?',
  'onboarding.connect-mesh.why': 'Il tuo hub può connetterlo a internet.',
  'onboarding.connect-mesh.connect-wifi': 'Sì, tramite il mio hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Solo da vicino, via Bluetooth',
  'onboarding.connect-mesh.select-group': 'Quale hub deve usare?',
  'onboarding.connect-mesh.select-group-help': 'Il più vicino lo sente meglio.',
  'onboarding.connect-mesh.must-be-in-range': 'Potrai usarlo solo da vicino.',
  'onboarding.connect-mesh.i-understand': 'Solo Bluetooth',
  'onboarding.connect-mesh.bluetooth-only': 'Solo via Bluetooth?',
  'onboarding.connect-mesh.connecting': 'Connessione al dispositivo',
  'onboarding.connect-mesh.joining': 'Presentazione al tuo hub',
  'onboarding.connect-mesh.saving-device-group': 'Salvataggio insieme al tuo hub',
  'onboarding.connect-mesh.success-title': 'Ora è collegato al tuo hub',
  'onboarding.connect-mesh.success-text': 'Puoi irrigare da ovunque.',
  'onboarding.connect-mesh.configure-device': 'Avanti',

  'onboarding.network-connect.connecting-hub': 'Verifichiamo se il tuo hub lo sente…',
  'onboarding.network-connect.bt-connected': 'Il tuo hub lo sente appena',
  'onboarding.network-connect.topology-wifi': 'Avvicinali l’uno all’altro per usarlo da ovunque.',
  'onboarding.network-connect.connect-via-wifi': 'Trova un posto migliore',
  'onboarding.network-connect.continue-via-bt': 'Usalo solo via Bluetooth',
  'onboarding.network-connect.improve-dp-signal': 'Avvicinali l’uno all’altro',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Sposta l’hub, o il dispositivo, finché il segnale non è buono. I muri spessi lo indeboliscono.',
  'onboarding.device.connection-strength-good': 'Il tuo hub lo sente bene',
  'onboarding.device.connection-strength-bad': 'Il tuo hub lo sente appena',
  'onboarding.device.connection-strength-unknown': 'In ascolto…',
  'onboarding.network-connected.dp-connected-success': 'È pronto per il Bluetooth',
  'onboarding.network-connected.add-a-hub': 'Con un hub potresti usarlo anche da ovunque.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Il tuo hub lo sente bene',
  'onboarding.network-connected.wifi-dp-connected-message': 'Puoi usarlo da ovunque.',
  'onboarding.network-connected.sensor-connected-message': 'Può avvisarti ovunque.',
};
