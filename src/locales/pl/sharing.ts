/*
 * Holds the Polish wording for the device list and map, for hubs and the devices behind them, for
 * moving a device to another hub, and for sharing access. Sharing works in both directions: the
 * owner can make a code for someone else, or a person can make one and send it to the owner, and
 * the instructions differ accordingly. Managers and guests have parallel texts; by these, both may
 * water and change settings, but only managers let others in.
 */
import type * as english from '../en/sharing';
import type { TextsOf } from '../languages';

/**
 * The `move-failed` texts tell where the device ended up, so they are not interchangeable:
 * `out-of-reach` and `put-back` leave it with the old hub, `unfinished` with neither, and
 * `not-heard` already with the new one. `not-revoked` and `not-saved` say the outcome is unknown,
 * not that it failed. `revoke-info` states a limit of one day for an offline phone and must match
 * how access really expires. Names are followed by a colon, as in "%1$s: odebrać dostęp?", so they
 * stay uninflected. Device counts use one, few and many forms: 1 "urządzenie", 3 "urządzenia", 5
 * "urządzeń".
 */
export const sharing: TextsOf<'pl', typeof english.sharing> = {
  'devices.add': 'Dodaj urządzenie',
  'connect-device': 'Skonfiguruj urządzenie',
  'devices.core.get-access': 'Mam kod',
  map: 'Mapa',
  'devices.count': '%1$s %1$[urządzenie|urządzenia|urządzeń]',
  'devices.not-on-map': 'Bez miejsca na mapie: %1$s',
  'devices.none-on-map': 'Nie ma jeszcze czego pokazać',
  'devices.none-on-map.text': 'Podaj adresy urządzeń, a zobaczysz je tutaj.',

  'device-groups.none': 'Nie ma jeszcze huba',
  'device-groups.none.text': 'Tutaj pojawią się urządzenia, które łączą się przez hub, każde ze swoim hubem.',
  'device-group-name-format': 'Grupa: %1$s',
  'device-group-devices': '%1$s %1$[urządzenie|urządzenia|urządzeń]',
  unbridged: 'Bez huba',
  'device-details.group-devices': 'Grupa urządzeń',
  'device-groups.members': 'Urządzenia przy tym hubie',
  'device-groups.run-mode': 'Podlewanie: %1$s',
  'last-connected': 'Ostatnio online: %1$s',

  'device-details.move-to-device-group': 'Przenieś do innego huba',
  'device-details.choose-device-group': 'Którego huba ma używać?',
  'device-details.choose-device-group-to-join':
    'Najbliższy słyszy je najlepiej. Zostań obok urządzenia podczas przenoszenia.',
  'device-details.no-device-groups': 'Nie ma innego huba',
  'device-details.no-device-groups.text':
    'Najpierw skonfiguruj drugi hub. Potem przeniesiesz tam urządzenie.',
  'device-details.move': 'Przenieś',
  'device-details.moving': 'Przenoszenie do nowego huba…',
  'device-details.moving.text': 'Zostań blisko urządzenia. Potrwa to około minuty.',
  'device-details.move-failed': 'Nie przeniesiono',
  'device-details.move-failed.not-loaded':
    'Nie udało się zapytać chmury o huby. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'device-details.move-failed.no-hub': 'Ten hub nie może niczego przyjąć. Wybierz inny.',
  'device-details.move-failed.watering':
    'Trwa podlewanie. Najpierw zatrzymaj wodę, a potem spróbuj ponownie.',
  'device-details.move-failed.out-of-reach':
    'Urządzenie jest poza zasięgiem telefonu. Stań blisko niego i spróbuj ponownie. Zostaje przy starym hubie.',
  'device-details.move-failed.put-back': 'Po drodze coś poszło nie tak. Urządzenie wróciło do starego huba.',
  'device-details.move-unfinished': 'Jeszcze nie u celu',
  'device-details.move-failed.unfinished':
    'Urządzenie opuściło stary hub, ale nie dotarło do nowego. Stań blisko niego i spróbuj ponownie.',
  'device-details.move-failed.not-heard':
    'Urządzenie jest przeniesione, ale nowy hub go nie słyszy. Zbliż je do siebie.',

  'device-details.device-sharing.you-own-device': '%1$s: to twoje urządzenie.',
  'device-details.device-sharing.who-owns-device': '%1$s: właściciel to %2$s.',
  'device-details.device-sharing.not-yours': '%1$s: ktoś udostępnia ci to urządzenie.',
  'device-details.device-sharing.not-a-manager': 'Nie możesz udostępniać tego urządzenia',
  'device-details.device-sharing.not-a-manager.text': 'Mogą to robić tylko właściciel i opiekunowie.',
  'device-details.device-sharing.managers': 'Opiekunowie',
  'device-details.device-sharing.guests': 'Goście',
  'device-details.device-sharing.grant-access': 'Dodaj kogoś',
  'device-details.device-sharing.add-manager': 'Dodaj opiekuna',
  'device-details.device-sharing.add-guest': 'Dodaj gościa',
  'device-details.device-sharing.request-access': 'Użyj cudzego urządzenia',
  'device-details.device-sharing.waits-for-guest': 'Czeka na gościa. Naciśnij, by skopiować',
  'device-details.device-sharing.revoke-access': 'Odbierz dostęp',
  'device-details.device-sharing.revoke?': '%1$s: odebrać dostęp?',
  'device-details.device-sharing.revoke-info':
    'Ta osoba nie będzie mogła używać urządzenia. Dopóki jej telefon jest offline, może jeszcze łączyć się z nim z bliska, najwyżej przez dobę.',
  'device-details.device-sharing.revoke-code?': 'Wycofać ten kod?',
  'device-details.device-sharing.revoke-code-info': 'Potem nikt go już nie użyje.',
  'device-details.device-sharing.not-revoked': 'Nie wiemy, czy się udało. Spróbuj ponownie za chwilę.',
  'device-details.device-sharing.not-saved': 'Nie wiemy, czy się udało. Spróbuj ponownie za chwilę.',

  'device-details.device-sharing.manger': 'Opiekun',
  'device-details.device-sharing.guest': 'Gość',
  'device-details.device-sharing.manager-can':
    'Opiekunowie podlewają, zmieniają ustawienia i wpuszczają innych.',
  'device-details.device-sharing.guest-can': 'Goście podlewają i zmieniają ustawienia.',
  'device-details.device-sharing.generate-access-code': 'Utwórz kod',
  'device-details.device-sharing.submit-code': 'Wpuść tę osobę',
  'device-details.device-sharing.get-code-instructions':
    'W aplikacji ta osoba naciska „Mam kod od kogoś” i wpisuje go.',
  'device-details.device-sharing.their-code': 'Masz kod od tej osoby? Wpisz go tutaj',
  'device-details.device-sharing.their-code-hint': 'Sześć liter i cyfr',
  'device-details.device-sharing.code-refused':
    'Ten kod nie działa. Być może został już użyty: poproś o nowy.',
  'device-details.device-sharing.not-let-in':
    'Nie udało się wpuścić tej osoby. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'device-details.device-sharing.own-code': 'Nie mam kodu: utwórz go dla właściciela',
  'device-details.device-sharing.own-code-instructions':
    'Wyślij go właścicielowi. Gdy wpisze go tam, gdzie udostępnia urządzenie, możesz z niego korzystać.',
  'access-code.copied': 'Skopiowano. Wyślij go tej osobie.',
  'access-code.press-to-copy': 'Naciśnij, by skopiować',
  'access-code.none-made': 'Kod nie dotarł. Sprawdź połączenie z internetem i spróbuj ponownie.',

  'derovive.share-valve?': 'Udostępnić też zawór wody?',
  'derovive.share-valve': 'Udostępnij',
  'derovive.grant-access-confirmation': 'Ta osoba będzie mogła zamykać i otwierać całą wodę w twoim domu.',
  'device-detials.device-sharing.share-derovive': 'Może też sterować zaworem wody',
};
