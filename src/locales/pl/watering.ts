/*
 * Supplies the Polish wording for watering by hand and for following a run: choosing zones,
 * opening and closing the water, what is running now, what comes next and why a zone is waiting.
 * Failure texts name the device first and then say what the user can do, and a separate text warns
 * that water may still be flowing when the outcome is unknown.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

/**
 * Verbs are parted from names by a colon, as in 'Podlej: %1$s', because a name placed directly
 * after the verb would need another case ending. Some texts are only fragments: 'min do końca', 'z
 * %1$s' and 'Koniec o' need a number or a time next to them, so they make no sense alone. Units
 * come with the value, so 'Zużyto %1$s' needs "12 l" and not just 12. Two keys share 'Zamykanie
 * wody…', one for manual and one for scheduled watering; reword them together.
 */
export const watering: TextsOf<'pl', typeof english.watering> = {
  'manual-watering': 'Podlewanie ręczne',
  'home.choose-what-to-water': 'Wybierz, co podlać',
  'scheduled-watering': 'Zaplanowane podlewanie',

  'manual-watering-status-modal.starting-manual-watering': 'Otwieranie wody…',
  'manual-watering-status-modal.stopping-manual-watering': 'Zamykanie wody…',
  'stopping-scheduled-watering': 'Zamykanie wody…',
  'manual-watering-status-modal.skipping-station': 'Przechodzenie do następnej strefy…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s: brak odpowiedzi. Sprawdź zasilanie i połączenie, a potem spróbuj ponownie.',
  'manual-watering-status-modal.error-updating':
    '%1$s: trwa aktualizacja, teraz to niemożliwe. Nie wyłączaj urządzenia i spróbuj ponownie za kilka minut.',
  'may-only-look':
    '%1$s: widzisz to urządzenie, ale nie możesz nim sterować. Jeśli chcesz, zapytaj właściciela.',
  'manual-watering-status-modal.may-still-water':
    'Woda może jeszcze płynąć. Możesz ją też zamknąć na samym sterowniku.',
  'your-timer': 'Sterownik',
  'stop-watering': 'Zatrzymaj wodę',
  'water-drop': '%1$s podlewa. Pokaż.',
  'stop-named': 'Zatrzymaj: %1$s',

  add: 'Więcej stref',
  all: 'Wszystkie',
  clear: 'Wyczyść',
  'all-stations': 'Wszystkie strefy',
  'home.water-all-zones': 'Podlej wszystkie strefy',
  'home.water-zones': 'Podlej: %1$s',
  'home.water-manually.each-zone': 'Na każdą strefę',
  'home.water-manually.estimated-volume': 'Około %1$s',
  'home.leave-out': 'Pomiń: %1$s',
  'programs.save-program': 'Zapisz jako program',
  'programs.run-now': 'Uruchom program',
  'programs.manual-program-message': 'Ruszy od razu, niezależnie od swojego harmonogramu.',

  'home.skip-zone': 'Pomiń strefę',
  'home.minutes-left': 'min do końca',
  'home.next-zone': 'Następnie: %1$s, %2$s',
  'home.pump-delay-message': 'Strefy czekają chwilę na swoją pompę.',
  'home.rain-sensor-delay-message': 'Czujnik deszczu wstrzymuje niektóre strefy.',

  'home.zone-photo': 'Zdjęcie: %1$s',
  'home.zone-progress': 'Postęp podlewania tej strefy',
  'home.water-used': 'Zużyto %1$s',
  'home.measuring-flow': 'Pomiar przepływu…',
  'home.of-time': 'z %1$s',
  'home.active-rain-sensor.numbered': 'Czujnik deszczu %1$s zgłasza deszcz',
  'home.active-rain-sensor.message': 'Na razie wstrzymuje tę strefę.',
  'home.active-rain-sensor.suspended': 'Przerwa: deszcz',
  start: 'Start',
  end: 'Koniec o',
  'pump-numbered': 'Pompa %1$s',
  'device-details.master-pump-assigned': 'Pompa %1$s',
  'sprinkler-type-format': 'Zraszacz: %1$s',
  'plant-type-format': 'Rośliny: %1$s',
  'total-runtime': 'razem %1$s',

  'home.watering-next': 'Następna',
  'home.finished-watering': 'Podlane',
  'home.finished-watering.title': 'Gotowe',
  'home.finished-watering.message': '%1$s: podlewanie zakończone.',
};
