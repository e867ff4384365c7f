/*
 * Supplies the Polish wording around smart watering: what it needs before it can run (a connected
 * timer or a hub, a location, weather delays), the local limits on watering times, and the weekday
 * names. The texts are plain constants without placeholders, so each can be shown exactly as it
 * stands.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * The time limit is worded as a pair. Two empty fields allow any time of day, while a start of
 * 10:00 without an end gets the message asking to set both or remove the one that is set; keep
 * those two texts in agreement. Weekdays come in two lengths under separate keys, 'weekday.Sunday'
 * for "Niedziela" and 'weekday.Su' for "nd". The Polish short forms can't be cut from the full
 * names: "Niedziela" would give "Ni".
 */
export const smartWatering: TextsOf<'pl', typeof english.smartWatering> = {
  'smart-watering': 'Inteligentne podlewanie',
  'learn-about-smart-watering': 'Jak to działa',
  'smart-connected-modal-disconnected.title': 'Sterownik jest offline',
  'smart-connected-modal-disconnected.message':
    'Inteligentne podlewanie musi mieć łączność ze sterownikiem. Sprawdź jego zasilanie i Wi-Fi, a potem spróbuj ponownie.',
  'programs.smart.watering-disabled': 'Do inteligentnego podlewania potrzebny jest hub',
  'smart-connected-modal-disconnected-hub.message':
    'Sterownik sam nie połączy się z internetem. Hub łączy go z siecią, by mógł śledzić pogodę.',
  'buy-now': 'Zobacz huby',
  'location-required-modal.title': 'Gdzie jest twój ogród?',
  'location-required-modal.message':
    'Inteligentne podlewanie śledzi tamtejszą pogodę. Podaj, gdzie jest sterownik.',
  'location-required-modal.set-location': 'Podaj miejsce',
  'device-details.weather-delays.smart-message':
    'Inteligentne podlewanie liczy na przerwy pogodowe. Bez nich może podlewać w deszczu.',

  'smart-watering-restrictions': 'Ograniczenia',
  'watering-restrictions': 'Przestrzegaj ograniczeń',
  'device-details.watering-restrictions.note':
    'Gmina może określać, kiedy wolno podlewać. Inteligentne podlewanie się tego trzyma.',
  'device-details.community-water-restrictions': 'Bez wody między',
  'device-details.watering-restrictions.do-not-water':
    'Zostaw oba pola puste, by zezwolić na każdą porę dnia.',
  'start-time': 'Początek',
  'end-time': 'Koniec',
  'watering-restrictions.not-set': 'Nie ustawiono',
  'watering-restrictions.allowed-days': 'Dni podlewania',
  'watering-restrictions.no-day-left': 'Nie został żaden dzień na inteligentne podlewanie.',
  'smart-watering-restrictions.time-restriction-issue':
    'Pora bez wody musi mieć początek i koniec. Ustaw oba albo usuń ten, który jest ustawiony.',

  'weekday.Sunday': 'Niedziela',
  'weekday.Monday': 'Poniedziałek',
  'weekday.Tuesday': 'Wtorek',
  'weekday.Wednesday': 'Środa',
  'weekday.Thursday': 'Czwartek',
  'weekday.Friday': 'Piątek',
  'weekday.Saturday': 'Sobota',
  'weekday.Su': 'nd',
  'weekday.Mo': 'pn',
  'weekday.Tu': 'wt',
  'weekday.We': 'śr',
  'weekday.Th': 'cz',
  'weekday.Fr': 'pt',
  'weekday.Sa': 'sb',
};
