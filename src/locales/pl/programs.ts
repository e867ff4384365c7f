/*
 * Carries the Polish wording for listing, placing, editing and deleting watering programs, and for
 * weather-based watering. Many entries are fragments meant to be joined with others, so their
 * case, capitals and spaces matter as much as their meaning. Lower-case texts such as "w dni
 * parzyste" fit inside a line, while the capitalised "Dni parzyste" stands alone as a choice. The
 * sets of places exist in two sizes, A to C and A to D, and in two joinings: "lub" for picking one
 * place and "i" for naming them all.
 */
import type * as english from '../en/programs';
import type { TextsOf } from '../languages';

/**
 * Intervals of one have their own keys without a number ("co godzinę"), while longer ones pick a
 * plural form: 3 gives "co 3 godziny", 6 gives "co 6 godzin". In `[dzień|dni|dni]` the repeated
 * form must stay, since each position stands for a number class. `budget-format` starts with a
 * space so it can follow other text, and `%%` is a literal percent sign: 80 reads " (80%)". The
 * missing parts of an incomplete program are in the genitive that "brakuje" demands. An hourly
 * program counts on from its single start: 6:00 every 4 hours gives 10:00, then 14:00.
 */
export const programs: TextsOf<'pl', typeof english.programs> = {
  program: 'Program',
  'new-program': 'Nowy program',
  'saved-programs': 'Zapisane programy',
  'programs.programming': 'Strefy do podlania',

  'programs.smart-watering-program': 'Według pogody',
  'programs.timed-watering': 'Według zegara',
  'programs.tap-to-set': 'Dotknij, by zaplanować',
  'programs.not-saved-yet': 'Jeszcze niezapisane',
  'programs.pending': 'W drodze do sterownika',
  'programs.start-time': 'Start o',
  'programs.watering': 'Podlewa',
  'programs.zone': 'Strefa',
  'programs.zones': 'Strefy',
  'programs.budget': 'Ilość wody',
  'programs.every-interval-hour': 'co godzinę',
  'programs.every-interval-hours': 'co %1$s %1$[godzinę|godziny|godzin]',
  'programs.every-interval-day': 'codziennie',
  'programs.every-interval-days': 'co %1$s %1$[dzień|dni|dni]',
  'programs.even-days': 'w dni parzyste',
  'programs.odd-days': 'w dni nieparzyste',
  'programs.smart-is': 'Stan',
  'programs.off': 'wyłączone',
  'programs.not-schedule-zone': 'Żaden program nie podlewa strefy\u00A0%1$s',
  'programs.not-schedule-zones': 'Żaden program nie podlewa stref %1$s',
  'programs.none-yet': 'Nie ma jeszcze programów',

  'programs.program-slot': 'Zmień program',
  'programs.fill': 'Wybierz jeden ze swoich programów na miejsce %1$s albo ułóż nowy.',
  'programs.modify': 'Jeśli inny zajmie jego miejsce, program %1$s zaczeka w zapisanych programach.',
  'programs.place-abc': 'A, B lub\u00A0C',
  'programs.place-abcd': 'A, B, C lub\u00A0D',
  'programs.waits':
    'Ten program czeka wśród zapisanych. Zacznie podlewać dopiero, gdy wstawisz go w miejsce %1$s.',
  'programs.not-watering': 'Nie podlewa · %1$s',
  'programs.moves-from': 'Przejdzie tu z %1$s',
  'programs.pick-program': 'Wybierz program',
  pick: 'Wybierz',
  replace: 'Użyj innego',
  new: 'Ułóż nowy',

  'programs.zones-needed-for-programming':
    'Skonfiguruj strefy, które podlewa sterownik, a potem zaplanuj dla nich podlewanie.',
  'programs.custom-programs-intro.title': 'Zaplanuj podlewanie',
  'programs.custom-programs-intro.message':
    'Sterownik mieści programy %1$s. Każdy ma własne strefy, dni i godziny.',
  'programs.custom-programs-intro.abc': 'A, B i\u00A0C',
  'programs.custom-programs-intro.abcd': 'A, B, C i\u00A0D',

  'discard-changes': 'Zapisać zmiany?',
  'discard-changes-message': 'Ten program nie jest jeszcze zapisany.',
  discard: 'Odrzuć',
  'programs.delete-program?': 'Usunąć „%1$s”?',
  'programs.delete-program-message': 'Nie będzie już podlewać i nie da się go przywrócić.',
  'programs.saving-program.message': 'Przekazywanie sterownikowi…',
  'programs.deleting-program.message': 'Usuwanie…',
  'programs.updating': 'Aktualizowanie…',

  'program-edit.program-name': 'Nazwa',
  'program-edit.add-start-time': 'Dodaj godzinę startu',
  'programs.multiple-start-time-warning.title': 'Podlać jeszcze raz?',
  'programs.multiple-start-time-warning.message':
    'O każdej godzinie startu program podlewa od nowa wszystkie swoje strefy.',
  'dont-ask': 'Nie pytaj więcej',

  'programs.modify-add-zones': 'Dodaj lub zmień strefy',
  'programs.clear-all': 'Wyczyść',
  'budget-format': ' (%1$s%%)',

  'watering-days': 'Dni',
  weekdays: 'Dni tygodnia',
  even: 'Dni parzyste',
  'even.example': '2., 4., 6. …',
  odd: 'Dni nieparzyste',
  'odd.example': '1., 3., 5. …',
  interval: 'Co kilka dni',
  'interval-start': 'Od',
  'program-edit.program-schedule': 'Sezon',
  'program-edit.start-date': 'Początek',
  'program-edit.end-date': 'Koniec',

  'program-edit.overlapping-watering.title': 'W tym samym czasie',
  'program-edit.overlapping-watering.allow': 'Podlewaj razem z innymi',
  'program-edit.overlapping-watering.select': '%1$s może podlewać razem z:',
  'program-edit.overlapping-watering.number-zones': 'Strefy: %1$s',
  'program-edit.overlapping-watering.about.title': 'Podlewanie w tym samym czasie',
  'program-edit.overlapping-watering.about.message':
    'Zwykle programy czekają na siebie. Wybrane tutaj nie czekają: upewnij się, że wody wystarczy dla obu.',
  'got-it': 'Rozumiem',

  'watering-budget': 'Ilość wody',
  'program-edit.budget-note':
    'Więcej w czasie suszy, mniej, gdy jest chłodno. Zmienia wszystkie czasy podlewania w tym programie.',

  'programs.suggested-start-time': 'Godzina startu',
  'programs.smart.set-time': 'Dowolna',
  'programs.smart.zones': 'Strefy pod jego opieką',
  'programs.smart.watering-all-zones': 'Wszystkie strefy',
  'zone.smart-zone-details': 'Gleba, rośliny, słońce',
  'what-is-smart-watering?': 'Inteligentne podlewanie',
  'programs.smart.watch-video': 'Obejrzyj film',
  'programs.smart.how-it-works-modal-title': 'Podlewa, gdy rośliny tego potrzebują',
  'programs.smart.how-it-works-modal-body':
    'Podaj, co rośnie w strefie i na jakiej glebie. Inteligentne podlewanie śledzi pogodę, oblicza, ile wody zostało w glebie, i w porę ją uzupełnia.',

  'programs.incomplete-program': 'Już prawie',
  'programs.incomplete-program-message': 'W tym programie brakuje jeszcze: %1$s.',
  'programs.incomplete-program.start-times': 'godziny startu',
  'programs.incomplete-program.run-times': 'strefy do podlania',
  'programs.incomplete-program.frequency': 'dni podlewania',
  'programs.incomplete-program.interval-hours':
    'Program, który podlewa co kilka godzin, ma jedną godzinę startu: od niej liczy dalej.',
};
