/*
 * Covers in Polish how a new device gets online, by Wi-Fi, network cable, cellular module or a
 * hub, and how it is used when only Bluetooth is left. Texts follow the course of each route:
 * progress steps, a choice of network, waiting, then success or a failure with its remedy.
 * Failures are split by where the connection stopped: the phone could not reach the service, the
 * device did not answer, the network refused it, or it joined but found no internet. Each remedy
 * fits only its own stage, so title and help texts have to be kept paired.
 */
import type * as english from '../en/network';
import type { TextsOf } from '../languages';

/**
 * Several waiting texts promise "najwyżej minutę", and
 * 'onboarding.network-connected.check-wifi-router' reports that a minute has passed; a changed
 * time limit must be carried into all of them. Progress steps are noun phrases ("Połączenie z
 * urządzeniem", "Zapisanie razem z hubem"), so they read well whether pending or done. Pronouns
 * such as "niego" and "je" stand for the neuter "urządzenie"; replacing that noun with a masculine
 * one would mean rewriting dependent sentences. The hub's good and weak signal wordings each occur
 * under two keys and should change together. An address is described as four numbers up to 255,
 * which is the IPv4 form.
 */
export const network: TextsOf<'pl', typeof english.network> = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Zostań blisko urządzenia. Potrwa to najwyżej minutę.',
  'onboarding.network-connected.loading-network-info': 'Przygotowanie',
  'onboarding.network-connected.connecting-to-device': 'Połączenie z urządzeniem',
  'onboarding.network-connected.retrieving-device-info': 'Sprawdzenie, co potrafi',
  'onboarding.network-connected.scanning-for-wi-fi': 'Szukanie sieci Wi-Fi',
  'onboarding.network-connect.failed-title': 'Jeszcze nie połączono',
  'onboarding.network-connected.loading-network-error':
    'Telefon nie mógł połączyć się z naszym serwisem. Nic nie przepadło.',
  'onboarding.network-connect.check-internet': 'Sprawdź, czy telefon ma internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'Urządzenie nie odpowiada. Nic nie przepadło.',
  'onboarding.network-connect.stand-near': 'Stań najwyżej trzy kroki od niego.',
  'onboarding.network-connect.check-light': 'Sprawdź, czy świeci jego lampka.',
  'onboarding.network-connect.or-reset': 'Nadal nie odpowiada? Zresetuj go i kontynuuj.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'Urządzenie nie mogło poszukać sieci Wi-Fi. Zostań blisko niego i szukaj ponownie.',

  'onboarding.ap.connect.choose-network': 'Z którego Wi-Fi ma korzystać?',
  'onboarding.ap.connect.why': 'Wtedy zadbasz o ogród z każdego miejsca.',
  'onboarding.ap.connect.no-password': 'Bez hasła',
  'onboarding.ap.connect.strongest': 'Najsilniejsza w pobliżu',
  'onboarding.ap.connect.none-found':
    'Urządzenie nie widzi tu żadnego Wi-Fi. Przesuń je bliżej routera albo wpisz nazwę sieci.',
  'onboarding.ap.connect.search-again': 'Szukaj ponownie',
  'onboarding.ap.connect.searching': 'Szukanie sieci Wi-Fi…',
  'onboarding.ap.connect.advanced': 'Wpisz ręcznie',
  'onboarding.ap.connect.connect-to-network': 'Połącz',
  'onboarding.ap.connect.password-required': 'To Wi-Fi wymaga hasła.',
  'onboarding.ap.connect.which-by-name': 'Jak się nazywa Wi-Fi?',
  'onboarding.ap.connect.network-ssid': 'Nazwa Wi-Fi',
  'onboarding.ap.connect.use-dhcp': 'Adres z routera',
  'onboarding.ap.connect.use-dhcp-help': 'Zostaw włączone, chyba że twoja sieć nie przydziela adresów.',
  'onboarding.ap.connect.ip-address': 'Adres',
  'onboarding.ap.connect.subnet-mask': 'Maska podsieci',
  'onboarding.ap.connect.gateway': 'Brama',
  'onboarding.ap.connect.primary-dns': 'Pierwszy DNS',
  'onboarding.ap.connect.secondary-dns': 'Drugi DNS',
  'onboarding.ap.connect.not-an-address': 'Cztery liczby do 255, np. 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Wybierz Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Pamiętaj dla kolejnych urządzeń',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Kontynuować bez Wi-Fi?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'Będzie można używać urządzenia tylko z bliska, przez Bluetooth. Z Wi-Fi możesz je połączyć później.',
  'onboarding.network-connect.without-wifi': 'Kontynuuj bez Wi-Fi',
  'onboarding.network-connect.skip-wifi': 'Bez Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Wybierz Wi-Fi',

  'onboarding.network-connect.back-online': 'Czekamy, aż będzie online…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Telefon nie ma internetu. Sprawdź, czy wrócił do domowego Wi-Fi, i spróbuj ponownie.',
  'onboarding.network-connect.joining': 'Urządzenie łączy się z „%1$s”. Potrwa to najwyżej minutę.',
  'onboarding.network-connect.not-in-wifi': 'Jeszcze nie w sieci Wi-Fi',
  'onboarding.network-connected.unable-to-join-check-password':
    'Sieć „%1$s” go nie wpuściła. Najczęściej to literówka w haśle.',
  'onboarding.network-connect.see-password':
    'Naciśnij oko, by zobaczyć, co wpisujesz. Wielkość liter ma znaczenie.',
  'onboarding.network-connected.unable-to-join-check-configuration':
    'Urządzenie nie mogło połączyć się z „%1$s”.',
  'onboarding.network-connect.restart-router': 'Wyłącz i włącz router, a potem odczekaj dwie minuty.',
  'onboarding.network-connect.fixed-address': 'Jeśli nie przydziela adresów, wpisz adres ręcznie.',
  'onboarding.network-connect.no-cable': 'Kabel sieciowy nie jest podłączony.',
  'onboarding.network-connect.no-cable-help': 'Wciśnij oba końce, aż klikną, i spróbuj ponownie.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'Urządzenie jest w twojej sieci, ale niczego nie znajduje w internecie.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'Urządzenie jest w twojej sieci, ale nie może połączyć się z naszym serwisem.',
  'onboarding.network-connect.check-internet-there': 'Sprawdź, czy inne urządzenia mają tam internet.',
  'onboarding.network-connected.check-wifi-router': 'Urządzenie nie połączyło się w ciągu minuty.',

  'onboarding.network-connect.your-network': 'twoja sieć',
  'onboarding.network-connect.ethernet.connecting-description':
    'Urządzenie łączy się kablem. Potrwa to najwyżej minutę.',
  'onboarding.network-connect.ethernet.configure-manually': 'Wpisz adres',
  'onboarding.network-connect.ethernet-nav-title': 'Kabel sieciowy',
  'onboarding.network-connect.ethernet.address-question': 'Jakiego adresu ma używać?',
  'onboarding.network-connect.ethernet.address-why':
    'Potrzebne tylko tam, gdzie sieć nie przydziela adresów.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'Jest online',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Kabel łączy je z internetem. Możesz nim sterować z każdego miejsca.',
  'onboarding.network-connect.configure-ip-address': 'Nadaj stały adres',

  'onboarding.network-connect.connecting-to-cellular':
    'Urządzenie szuka swojej sieci komórkowej. Potrwa to najwyżej minutę.',
  'onboarding.network-connect.without-cellular': 'Kontynuuj bez niej',
  'onboarding.network-connect.cellular-not-installed': 'Modułu sieci komórkowej nie ma na miejscu',
  'onboarding.network-connect.cellular-not-installed-help': 'Wsuń go, aż kliknie, i spróbuj ponownie.',
  'onboarding.preinstruction.pdg.insert-sim': 'Nie ma karty SIM',
  'onboarding.network-connect.insert-sim-help': 'Wsuń kartę do modułu, aż kliknie, i spróbuj ponownie.',
  'onboarding.network-connect.cellular-unknown-error': 'Moduł sieci komórkowej nie działa jak powinien',
  'onboarding.network-connect.cellular-unknown-error-help': 'Wyjmij go, włóż z powrotem i spróbuj ponownie.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Oprogramowanie jest za stare na sieć komórkową. Najpierw połącz urządzenie przez Wi-Fi lub kabel i je zaktualizuj.',

  'onboarding.connect-mesh.how-to-connect': 'Chcesz sterować z każdego miejsca?',
  'onboarding.connect-mesh.why': 'Hub może połączyć urządzenie z internetem.',
  'onboarding.connect-mesh.connect-wifi': 'Tak, przez mój hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Tylko z bliska, przez Bluetooth',
  'onboarding.connect-mesh.select-group': 'Którego huba ma używać?',
  'onboarding.connect-mesh.select-group-help': 'Najbliższy słyszy je najlepiej.',
  'onboarding.connect-mesh.must-be-in-range': 'Będzie można go używać tylko z bliska.',
  'onboarding.connect-mesh.i-understand': 'Tylko Bluetooth',
  'onboarding.connect-mesh.bluetooth-only': 'Tylko przez Bluetooth?',
  'onboarding.connect-mesh.connecting': 'Połączenie z urządzeniem',
  'onboarding.connect-mesh.joining': 'Przedstawienie hubowi',
  'onboarding.connect-mesh.saving-device-group': 'Zapisanie razem z hubem',
  'onboarding.connect-mesh.success-title': 'Należy już do twojego huba',
  'onboarding.connect-mesh.success-text': 'Możesz podlewać z każdego miejsca.',
  'onboarding.connect-mesh.configure-device': 'Dalej',

  'onboarding.network-connect.connecting-hub': 'Sprawdzanie, czy hub słyszy urządzenie…',
  'onboarding.network-connect.bt-connected': 'Hub ledwo słyszy urządzenie',
  'onboarding.network-connect.topology-wifi': 'Zbliż je do siebie, by sterować z każdego miejsca.',
  'onboarding.network-connect.connect-via-wifi': 'Znajdź lepsze miejsce',
  'onboarding.network-connect.continue-via-bt': 'Używaj tylko Bluetooth',
  'onboarding.network-connect.improve-dp-signal': 'Zbliż je do siebie',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Przesuwaj hub lub urządzenie, aż sygnał będzie dobry. Osłabiają go grube ściany.',
  'onboarding.device.connection-strength-good': 'Hub dobrze słyszy urządzenie',
  'onboarding.device.connection-strength-bad': 'Hub ledwo słyszy urządzenie',
  'onboarding.device.connection-strength-unknown': 'Nasłuchiwanie…',
  'onboarding.network-connected.dp-connected-success': 'Gotowe do pracy przez Bluetooth',
  'onboarding.network-connected.add-a-hub': 'Z hubem możesz też sterować z każdego miejsca.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Hub dobrze słyszy urządzenie',
  'onboarding.network-connected.wifi-dp-connected-message': 'Możesz sterować z każdego miejsca.',
  'onboarding.network-connected.sensor-connected-message': 'Ostrzeże cię, gdziekolwiek jesteś.',
};
