/*
 * Words the test in which cups set out in a zone show how much water the sprinklers give and how
 * evenly. The texts follow the user's path: place the cups, water them, enter what each one
 * caught, then read the results. All of it is static text, and only the finished-test message and
 * the numbered cup take values.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

/**
 * The ".meaning" texts explain a figure in everyday words and must stay true to how it is worked
 * out. The hourly rate is described as the height the water would reach if none soaked in: 5 mm
 * caught in 15 minutes would be 20 mm. Evenness is described as 100% when each spot gets the same
 * amount, so a low value points to tilted or blocked sprinklers.
 */
export const catchCups: TextsOf<'pl', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': 'Czy wszędzie trafia tyle samo wody?',
  'smart-attributes.catch-cup.explanation':
    'Kilka kubków pokaże, ile wody dają zraszacze i jak równo. Inteligentne podlewanie lepiej dopasuje się do tej strefy.',
  'smart-attributes.catch-cup.step-1': 'Rozstaw kilka kubków po całej strefie.',
  'smart-attributes.catch-cup.step-2': 'Podlewaj strefę przez kilka minut.',
  'smart-attributes.catch-cup.step-3': 'Wpisz, ile wody zebrał każdy kubek.',
  'smart-attributes.catch-cup.need-walkthrough': 'Zobacz, jak to zrobić',
  'smart-attributes.catch-cup.read-more': 'Gdzie postawić kubki?',
  'smart-attributes.catch-cup.dont-have-cups': 'Nie masz kubków?',
  'catch-cup-help': 'Pomiar kubkami',
  'catch-cups.buy': 'Kubki',

  'catch-cup.test': 'Podlej kubki',
  'smart-attributes.catch-cup.test': 'Kubki stoją na miejscach? Zwykle wystarcza pięć minut.',
  'catch-cup.cups-are-full': 'Już podlane',
  'catch-cup.test-finished': 'Czas podlewania kubków: %1$s. Sprawdź teraz, ile wody jest w każdym.',
  retest: 'Powtórz test',

  'catch-cup-volumes': 'Kubki',
  'catch-cup-volume-selection': 'Ile zebrał każdy kubek?',
  'catch-cup.add': 'Dodaj kubek',
  'catch-cup.remove': 'Dotknij kubków, które chcesz usunąć.',
  'catch-cup.numbered': 'Kubek %1$s, %2$s',
  'catch-cup.one': 'Kubek',
  'catch-cup.how-much': 'Napełnij kubek tak jak twój',

  'catch-cup-results': 'Wynik',
  'smart-attributes.catch-cup.results': 'Tak zraszacze podlewają tę strefę.',
  'catch-cup.application-rate': 'Woda w ciągu godziny',
  'catch-cup.application-rate.meaning': 'Tak wysoko by stała, gdyby nic nie wsiąkło.',
  'zone.cups.distribution-uniformrity': 'Równomierność',
  'zone.cups.distribution-uniformrity.meaning':
    'Przy 100% każde miejsce dostaje tyle samo. Jeśli jest niska, poszukaj przekrzywionych lub zatkanych zraszaczy.',
  'smart-attributes.catch-cup.full-results': 'Wszystkie wartości',
  'catch-cup-full-results': 'Wszystkie wartości',
  'zone.cups.change-run-time': 'Jak długo trwało podlewanie?',
  'zone.cups.number-of-cups': 'Kubki',
  'zone.cups.average-volume': 'Średnio w kubku',
  'zone.cups.average-low-quarter': 'W najmniej pełnej ćwiartce',
};
