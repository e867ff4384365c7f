/*
 * Carries the Polish texts of the home screen in two tables: home for connection states, weather,
 * device problems and battery dialogs, and rainDelay for watering pauses. Problem messages mostly
 * come as a title and a body under related keys, and the body says whether watering goes on and
 * what to do next. The strings are inert; values reach them only when a caller fills the numbered
 * placeholders. Both tables take their types from the same English module, so a key has to sit in
 * the table that matches its English counterpart.
 */
import type * as english from '../en/home';
import type { TextsOf } from '../languages';

/**
 * The offline bodies differ by how the timer is powered and reached: the plain one checks mains
 * power and then Wi-Fi, the hub one checks batteries and then the hub, and the dp one sends the
 * reader to the timer with Bluetooth. Swapping them would give useless advice. Titles such as "Nie
 * ma już: %1$s" put the name after a colon, since the negation would otherwise need the genitive
 * of an arbitrary device name. "Już po resecie" avoids a first-person past verb, which would
 * reveal gender. The low-battery dialog promises weeks, the critical one asks for action today.
 */
export const home: TextsOf<'pl', typeof english.home> = {
  'switch-devices.title': 'Inne urządzenie',
  'home.switching-device': 'Otwieranie urządzenia…',
  'home.connecting': 'Łączenie…',
  'home.asleep': 'Uśpienie',
  'home.no-connection': 'Brak połączenia',
  'home.connecting-to-tavlo-servers': 'Łączenie z twoim ogrodem…',
  'control-via-bluetooth': 'Połącz przez Bluetooth',
  'connecting-bluetooth': 'Łączenie przez Bluetooth…',
  'disconnect-bluetooth': 'Rozłącz Bluetooth',
  'home.about-bluetooth': 'W pobliżu sterownika Bluetooth działa też bez Wi-Fi i internetu.',
  'updates.update-ethernet-settings': 'Ustawienia kabla',
  'updates.update-cellular-settings': 'Ustawienia sieci komórkowej',
  'updates.update-wifi-settings': 'Ustawienia Wi-Fi',

  'weather-sunny': 'Słońce',
  'weather-partly-cloudy': 'Trochę chmur',
  'weather-cloudy': 'Chmury',
  'weather-windy': 'Wiatr',
  'weather-rain': 'Deszcz',
  'weather-snow': 'Śnieg',
  'weather-unknown': 'Pogoda nieznana',

  'home.water-manually': 'Podlej teraz',
  'home-screen.pdg-notice':
    'Aby podlać teraz albo ustawić przerwę na deszcz, podejdź do sterownika i połącz się przez Bluetooth.',
  'for-you.schedule': 'Mój ogród',

  'home.device-offline.title': 'Sterownik jest offline',
  'home.device-offline.body':
    'Jeśli ma zasilanie, nadal podlewa zgodnie z planem. Sprawdź najpierw jego zasilanie, potem domową sieć Wi-Fi.',
  'home.device-offline.body-hub':
    'Jeśli baterie są w porządku, nadal podlewa zgodnie z planem. Sprawdź, czy jego hub ma prąd i Wi-Fi.',
  'home.device-offline.body-dp':
    'Jeśli baterie są w porządku, nadal podlewa zgodnie z planem. Podejdź do niego i połącz się przez Bluetooth, by zobaczyć, co u niego.',
  'home.cellular_connection_activating.title': 'Sterownik przygotowuje się do pracy',
  'home.cellular_connection_activating':
    'Trwa uruchamianie połączenia z siecią komórkową. Może to potrwać do doby; nie musisz nic robić.',
  'home.cellular_connection_failed.title': 'Brak sieci komórkowej',
  'home.cellular_connection_failed':
    'Sterownik podlewa dalej zgodnie z planem, ale nie może połączyć się z siecią komórkową.',
  'home.cellular.get-help': 'Uzyskaj pomoc',
  'home.cellular_sleeping.tittle': 'Sterownik śpi',
  'home.cellular_sleeping.body':
    'Oszczędza energię i podlewa dalej zgodnie z planem. Obudzi się o %1$s; wcześniej możesz się z nim połączyć przez Bluetooth.',
  'home.device-low-battery.title': 'Czas na nowe baterie',
  'home.device-low-battery':
    'Baterie są prawie rozładowane. Wymień je teraz, by sterownik mógł jeszcze zamknąć zawór.',
  'home.no-timers.title': 'Zadbajmy o wodę dla ogrodu',
  'home.no-timers.body': 'Dodaj pierwszy sterownik. Zajmie to około dziesięciu minut.',
  'home.no-timers.add-a-timer': 'Dodaj sterownik',
  'device-details.timer-run-mode': 'Podlewanie jest wyłączone',
  'home-screen.device-off-mode': 'Programy ruszą dopiero, gdy znów włączysz podlewanie.',
  'home-screen.enable-watering': 'Włącz podlewanie',
  'home-screen.enabling-watering': 'Włączanie podlewania…',

  'no-zones.title': 'Nie ma jeszcze stref',
  'home.zones-needed-to-water': 'Skonfiguruj strefy, które podlewa sterownik, i wróć tutaj.',
  'home.more-zones-than-num-stations.title': 'Za dużo stref',
  'home.more-zones-than-num-stations':
    'Jest tu więcej stref, niż sterownik może podlewać. Usuń te, których nie ma.',
  'home.device-removed.title': 'Nie ma już: %1$s',
  'home.device-removed.body': 'Urządzenie zostało usunięte albo nikt ci go już nie udostępnia.',
  'home.next-device.title': 'Teraz na stronie głównej: %1$s',
  'home.next-device.body': 'Nie masz już dostępu do poprzedniego urządzenia.',
  'modals.low-battery.title': 'Bateria słabnie',
  'modals.low-battery.body': 'Wystarczy jeszcze na kilka tygodni. Przygotuj nowe baterie.',
  'modals.critical-low-battery.title': 'Bateria prawie pusta',
  'modals.critical-low-battery.body': 'Wymień ją dzisiaj: bez niej nic nie zostanie podlane.',
  'modals.dp41-factory-reset.title': 'Sterownik wymaga resetu',
  'modals.dp41-factory-reset.body':
    'Nie przyjmuje już poleceń. Przywróć jego ustawienia fabryczne, a potem połącz się z nim ponownie.',
  'modals.dp41-factory-reset.i-have-reset': 'Już po resecie',
  'home.admin-user': 'To konto administratora',
  'home.admin-user-message': 'Ta aplikacja jest dla ludzi i ich ogrodów. Zaloguj się na inne konto.',
};

/**
 * Hours and days use argument 1 twice, first as the number and then to pick the noun: 1 gives "1
 * godzina", 3 gives "3 godziny", 5 gives "5 godzin". The pause set by hand is "Przerwa na deszcz",
 * while "Przerwa: deszcz" names a cause, so the two must stay distinguishable. After a colon the
 * cause is nominative (wiatr, mróz), but after "z powodu" it is genitive (wiatru, mrozu); one word
 * cannot serve both. 'home.rain-delay-until' needs two values, joined by a comma.
 */
export const rainDelay: TextsOf<'pl', typeof english.rainDelay> = {
  'home.rain-delay': 'Przerwa na deszcz',
  'home.rain-delay-x-hours': '%1$s %1$[godzina|godziny|godzin]',
  'home.rain-delay-x-days': '%1$s %1$[dzień|dni|dni]',
  'home.rain-delay-until': 'Programy czekają. Koniec przerwy: %1$s, %2$s.',
  'home-screen.delay.manual': 'Przerwa na deszcz',
  'home-screen.delay.rain': 'Przerwa: deszcz',
  'home-screen.delay.wind': 'Przerwa: wiatr',
  'home-screen.delay.freeze': 'Przerwa: mróz',
  'home-screen.delay.left': 'jeszcze %1$s',
  'home-screen.change-delay-sensitivity': 'Za dużo przerw?',
  'device-details.weather-adjustments': 'Przerwy pogodowe',

  'home.clear-rain-delay': 'Zakończ przerwę na deszcz',
  'home.clear-wind-delay': 'Zakończ przerwę z powodu wiatru',
  'home.clear-freeze-delay': 'Zakończ przerwę z powodu mrozu',
  'manual-watering-status-modal.setting-rain-delay': 'Ustawianie przerwy na deszcz…',
  'manual-watering-status-modal.clearing-rain-delay': 'Kończenie przerwy na deszcz…',
  'manual-watering-status-modal.clearing-wind-delay': 'Kończenie przerwy z powodu wiatru…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Kończenie przerwy z powodu mrozu…',
};
