/*
 * Words the Polish screens for getting a device online: moving it to another Wi-Fi network,
 * plugging in a cable or using a SIM card, and choosing the hours in which the cellular link is
 * awake. Headings and questions mostly come with a separate text that explains them or says what
 * to do next. The table only stores strings; which one is shown is decided by the caller.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * The four cellular schedules each have a battery text, and together these form a scale: once a
 * day uses least, twice a day little, half a day a lot and always the most. A new schedule needs a
 * text that fits between them. "Od %1$s" and "do %1$s" differ in capitals because they read on as
 * one phrase, such as "Od 6:00 do 18:00". The own-Wi-Fi steps are divided by line breaks and quote
 * the button „Dalej”, so that word must match the button's label.
 */
export const deviceNetworks: TextsOf<'pl', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'Urządzenie przejdzie ze starej sieci Wi-Fi do tej. Zostań w tym czasie blisko.',
  'device-details.update-wi-fi-settings.from-list': 'Wybierz z listy',

  'device-details.own-wifi.question': 'Przygotuj sterownik na nowe Wi-Fi',
  'device-details.own-wifi.why': 'Nie ma Bluetooth. Telefon łączy się z nim przez jego własne Wi-Fi.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Podejdź do sterownika.\nWyłącz go i włącz ponownie: przez kilka minut działa wtedy jego własne Wi-Fi.\nNaciśnij „Dalej”. Telefon może zapytać, czy ma się połączyć.',
  'device-details.another-timer':
    'Telefon połączył się z innym sterownikiem niż „%1$s”. Wyłącz tamten na chwilę i spróbuj ponownie.',

  'device-details.cable.online': 'Urządzenie jest online przez kabel',
  'device-details.cable.online.why': 'Możesz już od niego odejść.',
  'device-details.cable.offline': 'Podłącz kabel sieciowy',
  'device-details.cable.offline.why': 'Jeden koniec do urządzenia, drugi do routera.',

  'device-details.configure-cellular.title': 'Sieć komórkowa',
  'device-details.configure-cellular.question': 'Czy ma kartę SIM?',
  'device-details.configure-cellular.body':
    'Dzięki niej łączy się także tam, gdzie nie sięga Wi-Fi. Zostań w tym czasie blisko.',
  'device-details.configure-cellular.connect-cellular': 'Połącz',
  'device-details.cellular.online': 'Jest online',
  'device-details.cellular.online.why': 'Łączy się przez sieć komórkową. Możesz już odejść.',

  'device-details.configure-cellular-sleep.title': 'Kiedy jest online',
  'device-details.cellular-sleep-settings.instructions':
    'Poza tymi godzinami łączność komórkowa śpi, co oszczędza baterię. Podlewanie i tak działa zgodnie z planem.',
  'device-details.cellular-sleep-settings.always-connected': 'Zawsze',
  'device-details.cellular-sleep-settings.once-daily': 'Raz dziennie',
  'device-details.cellular-sleep-settings.twice-daily': 'Dwa razy dziennie',
  'device-details.cellular-sleep-settings.half-day': 'Przez pół dnia',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Zużywa najwięcej baterii',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Zużywa najmniej baterii',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Zużywa mało baterii',
  'device-details.cellular-sleep-settings.half-day.battery': 'Zużywa dużo baterii',
  'device-details.cellular-sleep-settings.online': 'Online',
  'device-details.cellular-sleep-settings.from': 'Od %1$s',
  'device-details.cellular-sleep-settings.until': 'do %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'Zmiany wprowadzone w międzyczasie dotrą, gdy znów będzie online, albo od razu przez Bluetooth.',
};
