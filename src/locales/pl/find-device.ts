/*
 * Guides the user in Polish through finding a new device: checking that it is on, searching
 * nearby, comparing the label, resetting a used one and, for timers without Bluetooth, joining the
 * timer's own Wi-Fi. The strings follow that path but hold no logic, so the caller picks the step.
 * Many of them say only "je" or "jego" for the device, which works because the neuter word
 * "urządzenie" is meant. A text that speaks of a "sterownik" needs masculine forms instead, as in
 * "włączony" beside "włączone".
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

/**
 * Reset steps are keyed by model, since the button differs: a round one for the rk models, one on
 * the side for tl1, one under a cover for the flood sensor. Each has two lines, hold for 10
 * seconds and let go when the lamp blinks. The reset question warns that another user would lose
 * the device, so a code is offered as the other way in. The connection answers, such as "Kablem"
 * or "Wcale", make sense only beneath their question. In begin-pairing-process the placeholder is
 * the start of a network name, and the four steps are separated by line breaks.
 */
export const findDevice: TextsOf<'pl', typeof english.findDevice> = {
  'onboarding.find-device.title': 'Szukanie',
  'onboarding.device.before-setup-is-device-on': 'Czy urządzenie jest włączone?',
  'onboarding.device.is-hose-timer-on': 'Czy sterownik kranowy też jest włączony?',
  'onboarding.device.is-device-on-and-ready?': 'Jeśli tak, stań obok niego.',
  'onboarding.device.my-device-is-on': 'Tak, jest włączone',
  'onboarding.device.searching-for-tavlo-device': 'Szukamy urządzenia.\nZostań blisko.',
  'onboarding.device.could-not-find': 'Nie znaleziono',
  'onboarding.device.device-is-powered-on':
    'Stań najwyżej trzy kroki od urządzenia, sprawdź, czy świeci jego lampka, i spróbuj ponownie. Być może jest z nim połączony inny telefon.',

  'onboarding.device.taken-meanwhile':
    'Ktoś inny właśnie je skonfigurował. Poproś o kod, aby też z niego korzystać.',
  'onboarding.device.only-yours-near':
    'Słyszymy tylko „%1$s”, a to urządzenie już masz. Sprawdź, czy świeci lampka nowego, i spróbuj ponownie.',
  'onboarding.device.set-up-anew': 'Skonfiguruj je od nowa',

  'onboarding.device-found.title': 'Znalezione',
  'onboarding.device.we-found-device': 'Mamy je',
  'onboarding.device.now-hose-timer': 'Teraz sterownik kranowy',
  'onboarding.device.confirm-mac-address-matches': 'Czy na etykiecie jest to samo?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Tak, to moje',
  'onboarding.device.not-my-device': 'Nie, pokaż inne',

  'onboarding.device-id.jnv.connection-types.description': 'Jak ma łączyć się z internetem?',
  'onboarding.device-id.jnv.connection-types.wifi': 'Przez Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'Przez kartę SIM',
  'onboarding.device-id.jnv.connection-types.ethernet': 'Kablem',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'Wcale',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'Obsłużysz je z bliska, przez Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'Które jest twoje?',
  'onboarding.device.see-label': 'Sprawdź etykietę na swoim.',
  'onboarding.device.near-you': 'W pobliżu',
  'onboarding.device.none-near': 'Jeszcze nic',
  'onboarding.flood-sensors.rescan-for-devices': 'Szukaj ponownie',
  'onboarding.device.searching': 'Szukanie…',

  'device-reset': 'Reset',
  'onboarding.device-id.reset.title': 'Czy było już używane?',
  'onboarding.device-id.reset.instruction':
    'Zresetuj je, a będzie gotowe dla twojego ogrodu. Jeśli ktoś jeszcze go używa, poproś o kod, inaczej ta osoba je straci.',
  'onboarding.device-id.reset.pairing-mode-required': 'Wymaga resetu',
  'onboarding.device-id.reset.is-yours': 'Używane jako „%1$s”',
  'onboarding.device-id.reset.is-in-pairing-mode': 'Już po resecie',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'Reset jeszcze się nie udał. Przytrzymaj przycisk, aż lampka zacznie migać, i spróbuj ponownie.',
  'more-help': 'Więcej pomocy',
  'device-reset.how': 'Jak zresetować',
  'device-reset.dp5x.instructions': 'Przytrzymaj przycisk przez 10 sekund.\nPuść, gdy lampka zacznie migać.',
  'device-reset.dp41.instructions': 'Przytrzymaj przycisk przez 10 sekund.\nPuść, gdy lampka zacznie migać.',
  'device-reset.rk40.instructions':
    'Przytrzymaj okrągły przycisk przez 10 sekund.\nPuść, gdy lampka zacznie migać.',
  'device-reset.rk41.instructions':
    'Przytrzymaj okrągły przycisk przez 10 sekund.\nPuść, gdy lampka zacznie migać.',
  'device-reset.rk42.instructions':
    'Przytrzymaj okrągły przycisk przez 10 sekund.\nPuść, gdy lampka zacznie migać.',
  'device-reset.tl1.instructions':
    'Przytrzymaj przycisk z boku przez 10 sekund.\nPuść, gdy lampka zacznie migać.',
  'device-reset.flood-sensor.instructions':
    'Przytrzymaj przycisk pod pokrywką przez 10 sekund.\nPuść, gdy lampka zacznie migać.',

  'onboarding.device.still-cant-see-device?': 'Pierwsze sterowniki Wi-Fi nie mają Bluetooth.',
  'onboarding.device.cant-see-device': 'Użyj Wi-Fi sterownika',
  'onboarding.timer-wifi.title': 'Wi-Fi sterownika',
  'onboarding.timer-wifi.joining': 'Łączenie z Wi-Fi sterownika…',
  'onboarding.timer-wifi.question': 'Połącz się z Wi-Fi sterownika',
  'onboarding.timer-wifi.why': 'Działa przez kilka minut po włączeniu sterownika.',
  'onboarding.device.begin-pairing-process':
    'Otwórz ustawienia Wi-Fi w telefonie.\nWybierz sieć, której nazwa zaczyna się od „%1$s”.\nZostań w niej, nawet jeśli telefon zgłosi brak internetu.\nWróć tutaj.',
  'onboarding.timer-wifi.open-settings': 'Otwórz ustawienia Wi-Fi',
  'onboarding.device.im-connected': 'Telefon jest połączony',
  'onboarding.timer-wifi.no-answer':
    'Sterownik nie odpowiada. Sprawdź, czy telefon jest nadal w jego Wi-Fi, i spróbuj ponownie.',
  'onboarding.timer-wifi.local-network':
    'Sprawdź też ustawienia telefonu: aplikacja potrzebuje opcji „Sieć lokalna”.',
};
