/*
 * Guides the Polish reader through setting up zones: picking the numbers that have a wire, testing
 * whether each one waters, measuring its flow and naming it. The test asks its question in three
 * tenses, before, during and after the run, and has a parallel set without a zone number for a
 * device with a single outlet. The jnv keys word a shorter version that lists zones together, with
 * states such as waiting, working and faulty.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

/**
 * Some texts quote button labels: "Test" in the instructions and "Coś nie tak?" in
 * 'onboarding.zone-test.if-not'. Rename a button and its quotation together, or the reader will
 * look for something that is not there. "Podlewała" agrees with the feminine "strefa"; without
 * that noun the neuter "podlewało" is used. 'onboarding.zone-test.flow-too-low-message' has no
 * unit, so its argument must bring one: "2 l" gives "mniej niż 2 l". The wiring help and the hose
 * tap help are not interchangeable, as one speaks of valves and wires, the other of a tap and a
 * kinked hose.
 */
export const newZones: TextsOf<'pl', typeof english.newZones> = {
  'onboarding.zone-connect': 'Strefy',
  'zone.connect': 'Które numery mają przewód?',
  'onboarding.zone-connect.select-zones':
    'Otwórz pokrywę i zobacz. Każdy przewód podlewa jedną część ogrodu.',
  'onboarding.zone-connect.select-at-least-one': 'Wybierz strefy, które mają przewód.',
  'onboarding.zone-connect.no-zones': 'Kontroler jeszcze nie podał, ile ma stref.',
  'onboarding.zone-connect.none': 'Nie wybrano strefy',
  'onboarding.zone-connect.go-on-without': 'Kontynuuj bez stref',

  'zone-test': 'Test stref',
  'zone-test-one-station': 'Test',
  'zone-test.count': '%1$s z %2$s stref',
  'onboarding.zone-test.question': 'Czy strefa %1$s podlewa?',
  'onboarding.zone-test.press-test': 'Naciśnij „Test” i idź zobaczyć, które zraszacze działają.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'Test mierzy też, ile wody płynie, więc pozwól mu dobiec końca.',
  'onboarding.zone-test.does-it-water': 'Czy strefa %1$s teraz podlewa?',
  'onboarding.zone-test.go-and-look': 'Idź i zobacz. Powinny działać tylko jej zraszacze.',
  'onboarding.zone-test.did-it-water': 'Czy strefa %1$s podlewała?',
  'onboarding.zone-test.if-not': 'Jeśli nic nie popłynęło, zobacz „Coś nie tak?”.',
  'onboarding.zone-test.only-question': 'Czy podlewa?',
  'onboarding.zone-test.does-only-water': 'Czy teraz podlewa?',
  'onboarding.zone-test.go-and-look-only': 'Idź i zobacz.',
  'onboarding.zone-test.did-only-water': 'Czy podlewało?',
  'onboarding.zone-test.stops-by-itself': 'Potem samo się zatrzyma',
  'onboarding.zone-test.photo': 'Zdjęcie strefy',
  'onboarding.zone-test.photo-of': 'Zdjęcie: %1$s',
  'onboarding.zone-test.not-right': 'Coś nie tak?',
  'onboarding.zone-test.help':
    'Jeśli nic nie podlewa, sprawdź, czy główny dopływ wody jest otwarty i czy oba przewody strefy siedzą mocno w sterowniku i przy zaworze. Jeśli działają inne zraszacze, dwa przewody są zamienione.',
  'onboarding.zone-test.help-hose-tap':
    'Jeśli nic nie płynie, odkręć kran do końca i sprawdź, czy wąż nie jest zagięty lub zamknięty na końcu.',
  'onboarding.zone-test.fault': 'Strefa %1$s: problem z przewodami. Sprawdź przewody, a potem powtórz test.',
  'onboarding.zone-test.not-measured': 'Przepływ nie jest jeszcze zmierzony',
  'onboarding.zone-test.measure-later': 'Zmierz później',
  'zone-test.still-measuring': 'Pomiar jeszcze trwa. Zostało %1$s.',
  'onboarding.zone-test.let-it-run': 'Niech podlewa dalej',
  'onboarding.zone-test.skip-calibration-warning':
    'Przetestuj strefę i pozwól jej podlewać, aż sama się zatrzyma. Przepływ możesz też zmierzyć później, na jej stronie.',
  'onboarding.zone-test.flow-too-low-title': 'Za mało wody',
  'onboarding.zone-test.flow-too-low-message':
    'Popłynęło mniej niż %1$s. Sprawdź, czy woda jest odkręcona i czy zawór strefy się otwiera, a potem powtórz test.',
  'zone-test.test-again': 'Powtórz test',

  'onboarding.zone-name.question': 'Co podlewa strefa %1$s?',
  'onboarding.zone-test.name-photo-zone': 'Nazwa mówi więcej niż numer.',
  'onboarding.zone-name.name': 'Nazwa',

  'zone-test.jnv.question': 'Czy każda strefa podlewa?',
  'zone-test.jnv.instruct-test-zones': 'Naciśnij „Test” i idź zobaczyć.',
  'zone-test.jnv.edit-name': 'Zmień nazwę: %1$s',
  'zone-test.jnv.what-is-it-called': '%1$s: jaka nazwa?',
  'zone-test.test': 'Test',
  'zone-test.test-all': 'Testuj wszystkie',
  'zone-test.stop-all': 'Zatrzymaj wszystkie',
  'clear-all': 'Wyczyść',
  'zone-test.waiting': 'Czeka',
  'zone-test.works': 'Działa',
  'zone-test.fault': 'Problem',
  'zone-test.check-wire': 'Sprawdź przewód',
};
