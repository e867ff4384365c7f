/*
 * Words a device's software update in Polish: the offer, the progress, the ways it can stop and a
 * reset that may be needed afterwards. Progress texts put the device's name before a colon, so it
 * needs no case ending. Some stages share the same wording, such as starting-update and
 * sending-blocks, yet keep separate keys so that either can change alone. Nothing is decided here;
 * the caller chooses the key that fits the state of the update.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

/**
 * The error texts make different promises. The general and cloud ones say the device works as
 * before, which must not be shown for a device that cannot water without the new software; that
 * case has the stuck text. After not-heard and pull-battery the outcome is still unknown, so
 * neither claims success or failure. In the kilobytes text the unit appears once, so both numbers
 * must be in KB: 120 and 480 give "120 z 480 KB". The fake texts offer a pretended update when the
 * software is already current.
 */
export const firmware: TextsOf<'pl', typeof english.firmware> = {
  updates: 'Aktualizacja',
  'updates.up-to-date': 'Aktualne',
  'updates.available': 'Dostępna',
  'updates.your-device': 'urządzenie',

  'update-firmware-modal.checking-firmware': 'Szukanie aktualizacji',
  'updates.device-up-to-date': '%1$s: oprogramowanie jest aktualne',
  'updates.starting-update': '%1$s: trwa aktualizacja',
  'updates.sending-blocks': '%1$s: trwa aktualizacja',
  'updates.installing': 'Prawie gotowe',
  'updates.finished': '%1$s: oprogramowanie jest aktualne',
  'updates.error': 'Aktualizacja została przerwana',
  'updates.not-begun': 'Aktualizacja jeszcze się nie zaczęła',
  'updates.updating-firmware-on-device': 'By urządzenie umiało wszystko, co aplikacja.',
  'updates.installing-it': 'Urządzenie sprawdza nowe oprogramowanie.',
  'updates.firmware-update-complete-message': 'Działa dalej jak wcześniej.',
  'updates.progress': 'Aktualizacja: %1$s',
  'updates.parts': 'Część %1$s z %2$s',
  'updates.kilobytes': '%1$s z %2$s KB',
  'updates.bluetooth-range': 'Zostań blisko urządzenia',
  'updates.do-not-turn-off-device': 'Nie wyłączaj go',

  'updates.error-message':
    'Nic nie przepadło, urządzenie działa jak wcześniej. Stań obok niego, nie zamykaj aplikacji i spróbuj ponownie.',
  'updates.error-message.cloud':
    'Nic nie przepadło, urządzenie działa jak wcześniej. Sprawdź, czy jest online, i spróbuj ponownie.',
  'updates.error-message.stuck':
    'Bez nowego oprogramowania urządzenie nie może podlewać. Sprawdź jego zasilanie, stań obok niego i spróbuj ponownie.',
  'updates.error-message.no-image':
    'Nowe oprogramowanie nie dotarło do telefonu. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'updates.error-message.not-heard':
    'Urządzenie jeszcze nie podało, jak poszło. Stań obok niego i spróbuj ponownie.',
  'updates.error-message.pull-battery':
    'Urządzenie jeszcze nie podało, jak poszło. Wyjmij baterie, włóż je z powrotem i spróbuj ponownie.',
  'updates.error-message.interrupted':
    'Telefon musiał połączyć się z innym urządzeniem. Stań obok tego i spróbuj ponownie.',
  'updates.skip': 'Na razie pomiń',
  'updates.set-up-later': 'Skonfiguruj później',

  'updates.update-taking-longer-than-expected': 'Trwa to dłużej niż zwykle.',
  'updates.you-may-continue-to-use-the-app': 'Możesz dalej używać aplikacji.',
  'updates.continue-in-background': 'Nie czekaj',

  'updates.instruct-factory-reset': 'Teraz zresetuj sterownik',
  'update-firmware-modal.needs-factory-reset.dp41':
    'Ma nowe oprogramowanie, ale zapomniał ustawienia. Przytrzymaj przycisk przez 10 sekund, aż lampka zaświeci się na czerwono.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Wtedy aplikacja znów go znajdzie.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'Już po resecie',

  'updates.ask-update': 'Jest aktualizacja',
  'updates.ask-update.text': '%1$s: aktualizacja potrwa kilka minut. Zostań w tym czasie blisko.',
  'updates.update-now': 'Aktualizuj',
  'updates.not-now': 'Nie teraz',
  'updates.low-battery.title': 'Bateria jest słaba',
  'updates.low-battery.body':
    'Jeśli rozładuje się podczas aktualizacji, urządzenie przestanie działać do czasu wymiany baterii. Lepiej wymień je najpierw.',
  'updates.anyway': 'Aktualizuj mimo to',

  'updates.connect-to-enable-updates': 'Nie ma połączenia',
  'updates.connected-device-can-update-firmware': 'Aktualizuje się przez Wi-Fi.',
  'updates.get-connected': 'Połącz',

  'downgrade-firmware': 'Wszystkie wersje',
  'updates.version': 'Wersja %1$s',
  'updates.fake': 'Udawać aktualizację?',
  'updates.fake.text': 'Oprogramowanie urządzenia jest aktualne. Chcesz udawać aktualizację?',
  'updates.fake.no': 'Nie, daj mi spokój!',
  'updates.fake.yes': 'Udawaj!',

  'background-action.firmware-upgrade-task.title': 'Aktualizacje oprogramowania',
};
