/*
 * German wording for getting a device online during setup or later, by Wi-Fi, network cable,
 * mobile network, or a hub that reaches it over Bluetooth. Entries run in the order of the steps:
 * connect to the device, let it look for networks, choose one and enter its password, wait, then
 * report success or explain what went wrong. Failures are split into what happened and what to
 * try, so a screen can combine a title, a cause and one or more pieces of advice. Ways to carry on
 * without Wi-Fi or mobile network have their own texts.
 */
import type * as english from '../en/network';
import type { TextsOf } from '../languages';

/**
 * Some texts lean on the one before them. "Wenn er keine Adressen vergibt" in
 * 'onboarding.network-connect.fixed-address' means the router named in
 * 'onboarding.network-connect.restart-router', and "die beiden" in the topology text means the hub
 * and the device. 'onboarding.network-connect.your-network' is in the dative, so it fits after
 * "mit" but not as the subject of a sentence. The two DNS and service messages both say that the
 * device has joined the network, which sets them apart from a wrong password. The address hint
 * describes IPv4: four numbers, none above 255. Waiting texts promise up to a minute, matching the
 * wording of 'onboarding.network-connected.check-wifi-router'.
 */
export const network: TextsOf<'de', typeof english.network> = {
  'wi-fi': 'WLAN',

  'onboarding.network-connect.stay-close': 'Bleib in der Nähe. Das dauert bis zu einer Minute.',
  'onboarding.network-connected.loading-network-info': 'Alles vorbereiten',
  'onboarding.network-connected.connecting-to-device': 'Damit verbinden',
  'onboarding.network-connected.retrieving-device-info': 'Fragen, was es kann',
  'onboarding.network-connected.scanning-for-wi-fi': 'WLANs suchen',
  'onboarding.network-connect.failed-title': 'Noch nicht verbunden',
  'onboarding.network-connected.loading-network-error':
    'Dein Handy konnte unseren Dienst nicht erreichen. Es ist nichts verloren.',
  'onboarding.network-connect.check-internet': 'Prüfe, ob dein Handy Internet hat.',
  'onboarding.network-connected.failed-fetch-device-info': 'Es antwortet nicht. Es ist nichts verloren.',
  'onboarding.network-connect.stand-near': 'Stell dich höchstens drei Schritte entfernt hin.',
  'onboarding.network-connect.check-light': 'Prüfe, ob sein Licht an ist.',
  'onboarding.network-connect.or-reset': 'Noch keine Antwort? Setz es zurück, dann geht es weiter.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'Es konnte nicht nach WLANs suchen. Bleib in der Nähe und suche dann noch einmal.',

  'onboarding.ap.connect.choose-network': 'Welches WLAN darf es benutzen?',
  'onboarding.ap.connect.why': 'Dann kannst du von überall danach sehen.',
  'onboarding.ap.connect.no-password': 'Braucht kein Passwort',
  'onboarding.ap.connect.strongest': 'Das stärkste in seiner Nähe',
  'onboarding.ap.connect.none-found':
    'Es empfängt hier kein WLAN. Stell es näher an deinen Router oder gib den Namen selbst ein.',
  'onboarding.ap.connect.search-again': 'Noch einmal suchen',
  'onboarding.ap.connect.searching': 'WLANs werden gesucht\u00A0…',
  'onboarding.ap.connect.advanced': 'Selbst eingeben',
  'onboarding.ap.connect.connect-to-network': 'Verbinden',
  'onboarding.ap.connect.password-required': 'Dieses WLAN braucht sein Passwort.',
  'onboarding.ap.connect.which-by-name': 'Wie heißt dein WLAN?',
  'onboarding.ap.connect.network-ssid': 'Name des WLANs',
  'onboarding.ap.connect.use-dhcp': 'Adresse vom Router',
  'onboarding.ap.connect.use-dhcp-help': 'Lass das an, außer wenn dein Netz keine Adressen vergibt.',
  'onboarding.ap.connect.ip-address': 'Adresse',
  'onboarding.ap.connect.subnet-mask': 'Subnetzmaske',
  'onboarding.ap.connect.gateway': 'Gateway',
  'onboarding.ap.connect.primary-dns': 'Erster DNS-Server',
  'onboarding.ap.connect.secondary-dns': 'Zweiter DNS-Server',
  'onboarding.ap.connect.not-an-address': 'Vier Zahlen bis 255, wie in 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'WLAN wählen',
  'device-details.update-wifi-settings.remember-credentials.title': 'Für mein nächstes Gerät merken',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Ohne WLAN weitermachen?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'Du kannst es dann nur aus der Nähe benutzen, über Bluetooth. Mit deinem WLAN verbinden kannst du es auch später.',
  'onboarding.network-connect.without-wifi': 'Ohne WLAN weitermachen',
  'onboarding.network-connect.skip-wifi': 'Ohne WLAN',
  'onboarding.network-connect.choose-wifi': 'WLAN wählen',

  'onboarding.network-connect.back-online': 'Gleich ist es online\u00A0…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Dein Handy hat kein Internet. Prüfe, ob es wieder in deinem eigenen WLAN ist, und versuche es dann noch einmal.',
  'onboarding.network-connect.joining': 'Es verbindet sich mit „%1$s“. Das dauert bis zu einer Minute.',
  'onboarding.network-connect.not-in-wifi': 'Noch nicht im WLAN',
  'onboarding.network-connected.unable-to-join-check-password':
    '„%1$s“ hat es nicht hereingelassen. Meistens ist das Passwort vertippt.',
  'onboarding.network-connect.see-password':
    'Tippe auf das Auge, um zu sehen, was du eingibst. Großbuchstaben zählen.',
  'onboarding.network-connected.unable-to-join-check-configuration':
    'Es konnte sich nicht mit „%1$s“ verbinden.',
  'onboarding.network-connect.restart-router':
    'Schalte deinen Router aus und wieder ein und warte zwei Minuten.',
  'onboarding.network-connect.fixed-address': 'Wenn er keine Adressen vergibt, gib selbst eine ein.',
  'onboarding.network-connect.no-cable': 'Es steckt kein Netzwerkkabel.',
  'onboarding.network-connect.no-cable-help':
    'Drücke beide Enden hinein, bis sie einrasten, und versuche es dann noch einmal.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'Es ist in deinem Netz, findet aber nichts im Internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'Es ist in deinem Netz, erreicht aber unseren Dienst nicht.',
  'onboarding.network-connect.check-internet-there': 'Prüfe, ob andere Geräte dort Internet haben.',
  'onboarding.network-connected.check-wifi-router': 'Es kam innerhalb einer Minute nicht online.',

  'onboarding.network-connect.your-network': 'deinem Netz',
  'onboarding.network-connect.ethernet.connecting-description':
    'Es geht über sein Kabel online. Das dauert bis zu einer Minute.',
  'onboarding.network-connect.ethernet.configure-manually': 'Adresse eingeben',
  'onboarding.network-connect.ethernet-nav-title': 'Netzwerkkabel',
  'onboarding.network-connect.ethernet.address-question': 'Welche Adresse darf es benutzen?',
  'onboarding.network-connect.ethernet.address-why': 'Nur nötig, wo das Netz keine vergibt.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'Es ist online',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Sein Kabel verbindet es mit dem Internet. Du kannst von überall danach sehen.',
  'onboarding.network-connect.configure-ip-address': 'Feste Adresse geben',

  'onboarding.network-connect.connecting-to-cellular':
    'Es sucht sein Mobilfunknetz. Das dauert bis zu einer Minute.',
  'onboarding.network-connect.without-cellular': 'Ohne weitermachen',
  'onboarding.network-connect.cellular-not-installed': 'Das Mobilfunkmodul sitzt nicht an seinem Platz',
  'onboarding.network-connect.cellular-not-installed-help':
    'Drücke es hinein, bis es einrastet, und versuche es dann noch einmal.',
  'onboarding.preinstruction.pdg.insert-sim': 'Keine SIM-Karte gefunden',
  'onboarding.network-connect.insert-sim-help':
    'Drücke die Karte in ihr Modul, bis sie einrastet, und versuche es dann noch einmal.',
  'onboarding.network-connect.cellular-unknown-error': 'Das Mobilfunkmodul arbeitet nicht, wie es soll',
  'onboarding.network-connect.cellular-unknown-error-help':
    'Nimm es heraus, setze es wieder ein und versuche es dann noch einmal.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Seine Software ist zu alt für Mobilfunk. Verbinde es zuerst über WLAN oder Kabel und aktualisiere es.',

  'onboarding.connect-mesh.how-to-connect': 'Möchtest du es von überall benutzen?',
  'onboarding.connect-mesh.why': 'Dein Hub kann es mit dem Internet verbinden.',
  'onboarding.connect-mesh.connect-wifi': 'Ja, über meinen Hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Nur in der Nähe, über Bluetooth',
  'onboarding.connect-mesh.select-group': 'Welchen Hub soll es benutzen?',
  'onboarding.connect-mesh.select-group-help': 'Der nächste empfängt es am besten.',
  'onboarding.connect-mesh.must-be-in-range': 'Du kannst es dann nur aus der Nähe benutzen.',
  'onboarding.connect-mesh.i-understand': 'Nur Bluetooth',
  'onboarding.connect-mesh.bluetooth-only': 'Nur über Bluetooth?',
  'onboarding.connect-mesh.connecting': 'Damit verbinden',
  'onboarding.connect-mesh.joining': 'Mit deinem Hub bekannt machen',
  'onboarding.connect-mesh.saving-device-group': 'Bei deinem Hub speichern',
  'onboarding.connect-mesh.success-title': 'Es gehört jetzt zu deinem Hub',
  'onboarding.connect-mesh.success-text': 'Du kannst von überall bewässern.',
  'onboarding.connect-mesh.configure-device': 'Weiter',

  'onboarding.network-connect.connecting-hub': 'Hört dein Hub es? Einen Moment\u00A0…',
  'onboarding.network-connect.bt-connected': 'Dein Hub hört es kaum',
  'onboarding.network-connect.topology-wifi':
    'Stell die beiden näher zusammen, um es von überall zu benutzen.',
  'onboarding.network-connect.connect-via-wifi': 'Besseren Platz suchen',
  'onboarding.network-connect.continue-via-bt': 'Nur über Bluetooth benutzen',
  'onboarding.network-connect.improve-dp-signal': 'Bring sie näher zusammen',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Stell deinen Hub oder das Gerät um, bis das Signal gut ist. Dicke Wände schwächen es.',
  'onboarding.device.connection-strength-good': 'Dein Hub hört es gut',
  'onboarding.device.connection-strength-bad': 'Dein Hub hört es kaum',
  'onboarding.device.connection-strength-unknown': 'Einen Moment\u00A0…',
  'onboarding.network-connected.dp-connected-success': 'Es ist bereit für Bluetooth',
  'onboarding.network-connected.add-a-hub': 'Mit einem Hub könntest du es auch von überall benutzen.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Dein Hub hört es gut',
  'onboarding.network-connected.wifi-dp-connected-message': 'Du kannst es von überall benutzen.',
  'onboarding.network-connected.sensor-connected-message': 'Er kann dich überall warnen.',
};
