/*
 * Holds the Polish wording for adding a device, from the opening checklist through access codes,
 * product choice, preparation, naming and location to the closing message. It is plain data: a
 * flat map from text key to string, with no logic of its own. The dots in a key are part of its
 * name and not nesting, so a text is read as `onboarding['device-name']`. Both imports are
 * type-only and vanish on compilation, so loading this module does not load the English one. The
 * English table serves only as the type that this one is checked against.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

/**
 * None of these texts takes an argument. Several lean on their neighbour's grammar: "Skonfigurujmy
 * je razem", "Jak je nazwiesz?" and "Jego oznaczenie…" point back to the neuter noun "urządzenie",
 * so changing that noun means changing the pronouns too. "Wtedy łączy się…" only makes sense right
 * after the question about the SIM card. The text "Mam kod od kogoś" is quoted word for word in
 * the sharing table's `get-code-instructions`, which tells another person what to press; reword
 * both together. Location and closing texts come in garden, home and hub variants, so a change to
 * one usually needs a look at its siblings.
 */
export const onboarding: TextsOf<'pl', typeof english.onboarding> = {
  onboarding: 'Nowe urządzenie',
  'lets-get-started': 'Skonfigurujmy je razem',
  'onboarding.ten-minutes': 'Około dziesięciu minut, krok po kroku.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'Przygotuj',
  'onboarding.at-hand.device': 'Nowe urządzenie, włączone',
  'onboarding.at-hand.bluetooth': 'Telefon z włączonym Bluetooth',
  'onboarding.at-hand.wifi': 'Hasło do domowego Wi-Fi',
  'onboarding.getting-started.this-is-a-new-device': 'Dodaj nowe urządzenie',
  'onboarding.getting-started.i-have-a-code': 'Mam kod od kogoś',

  'onboarding.sharing.question': 'Jaki to kod?',
  'onboarding.sharing.why': 'Właściciel urządzenia widzi go w sekcji „Udostępnianie”.',
  'access-code': 'Kod',
  submit: 'Otwórz urządzenie',
  'onboarding.getting-started.code-refused':
    'Ten kod nie działa. Być może został już użyty: poproś właściciela o nowy.',
  'onboarding.getting-started.acquire-access-error':
    'Nie udało się otworzyć urządzenia. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'derovive.grant-access-finished': 'Możesz też otwierać i zamykać zawór, który odcina wodę w tym domu.',

  'onboarding.select-product': 'Które urządzenie masz?',
  'onboarding.code-on-label': 'Jego oznaczenie jest na etykiecie z tyłu.',
  'device.name.rk42': 'Sterownik zewnętrzny',
  'device.name.rk40': 'Sterownik wewnętrzny',
  'device.name.rk41': 'Sterownik Wi-Fi',
  'device.name.dp41+tl1': 'Sterownik kranowy i hub',
  'device.name.dp41': 'Sterownik kranowy z licznikiem',
  'device.name.dp41g2': 'Sterownik kranowy z licznikiem',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Sterownik kranowy',
  'device.name.flood-sensors': 'Czujniki zalania',
  'device.name.jnv': 'Kontroler',
  'device.name.pdg': 'System monitoringu',

  'onboarding.preinstruction.pdg.insert-cellular': 'Wsuń moduł sieci komórkowej, aż kliknie',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Podłącz moduły zaworów i czujników',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Podłącz przewody każdego zaworu',
  'onboarding.preinstruction.pdg.install-batteries': 'Włóż baterie i zamknij pokrywę',
  'onboarding.preinstruction.jnv.using-cellular?': 'Czy ma kartę SIM?',
  'onboarding.preinstruction.jnv.why-cellular': 'Wtedy łączy się przez sieć komórkową.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Wsuń moduł sieci komórkowej, aż kliknie, a potem włącz kontroler',

  'onboarding.step-failed': 'To się nie udało. Nic nie przepadło: spróbuj ponownie.',
  'onboarding.saving-device': 'Zapisywanie urządzenia…',
  'onboarding.opening-garden': 'Otwieranie ogrodu…',
  'device.save.error':
    'Nie udało się zapisać urządzenia. Sprawdź połączenie z internetem i spróbuj ponownie.',

  'device-name': 'Nazwa',
  'onboarding.device-name.question': 'Jak je nazwiesz?',
  'onboarding.steps.device-name': 'Na przykład „Ogród przed domem”.',
  'onboarding.device-name.hub-example': 'Na przykład „Salon”.',
  'onboarding.device-name.photo': 'Zdjęcie urządzenia',

  'factory-reset': 'Reset',
  'device-location': 'Miejsce',
  'onboarding.location.question': 'Gdzie jest ogród?',
  'onboarding.location.question-home': 'Gdzie jest twój dom?',
  'onboarding.location.why-we-need-location': 'Aby znać twoją pogodę, wystarczy kod pocztowy.',
  'onboarding.location.minimum-location': 'Kod pocztowy jest konieczny: dzięki niemu znamy pogodę.',
  'onboarding.location.hub': 'Wystarczy kod pocztowy.',
  'onboarding.location.hub-missing': 'Wpisz kod pocztowy.',
  'onboarding.location.reuse-address': 'To samo miejsce co ostatnio?',
  set: 'Ustaw',

  'congratulations!': 'Gotowe',
  'onboarding.finish-setup.congrats-all-setup': 'Wszystko skonfigurowane',
  'onboarding.congrats-all-done.text': 'Twój ogród jest w dobrych rękach.',
  'onboarding.congrats-all-done.sensor.text': 'Twój dom jest w dobrych rękach.',
  'onboarding.congrats-all-done.program-timer.text': 'Teraz wybierz, kiedy podlewać.',
  'onboarding.congrats-all-done.hub.text': 'Teraz skonfiguruj urządzenia, które połączy hub.',
  'onboarding.congrats-all-done.hub-sensors.text': 'Twoje czujniki są już połączone.',
  'onboarding.congrats-all-done.some-dry.text': 'Pozostałym strefom brakuje tylko programu.',
  'onboarding.congrats-all-done.program-timer': 'Zaplanuj podlewanie',
  'onboarding.congrats-all-done.setup-another-device': 'Dodaj kolejne urządzenie',
  'onboarding.congrats-all-done.done': 'Zobacz mój ogród',
  'onboarding.congrats-all-done.sensor.done': 'Zobacz moje czujniki',
};
