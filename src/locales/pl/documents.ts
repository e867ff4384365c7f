/*
 * Builds the Polish terms of use and the privacy statement from HTML passages, with the operator's
 * details filled in from the settings. Each document has a title and an ordered list of parts,
 * where a string is running HTML and an object is a set of labelled rows. The operator's values
 * are read once, when the module loads, so they must be in place by then. They land in the markup
 * unchanged and therefore have to be written as HTML.
 */
import type { Documents } from '../documents';
import { operator } from '@/config/settings';

/**
 * The order of the parts carries meaning: the first string of dataUse ends with the heading for
 * the rows that follow, and the third leads into the contact rows. Row labels are the object's
 * keys, so two rows in one object cannot share a label. Where a long value is split with +, the
 * space before the closing quote keeps the words apart: 'z każdego ' + 'miejsca.' gives "z każdego
 * miejsca." The type also allows undefined, so importers must handle a missing set of documents.
 * The last-changed lines are literal text and need updating by hand in each document.
 */
export const documents: Documents | undefined = {
  terms: {
    title: 'Warunki korzystania',
    parts: [
      `
<p>Te warunki to umowa między tobą a nami (${operator.name}). Akceptujesz je, gdy zakładasz konto.</p>

<h2>Co ci wolno</h2>
<p>Możesz używać aplikacji i stojącej za nią usługi, by obsługiwać własne urządzenia i te, które udostępniają ci inni.
Aplikacja pozostaje nasza: nie sprzedawaj jej, nie zmieniaj i nie rozkładaj na części, chyba że pozwala na to prawo.</p>

<h2>Twoje konto</h2>
<p>Podaj nam prawdziwy adres e-mail, żebyśmy mogli się z tobą skontaktować. Hasło zachowaj dla siebie. Każdy, komu
udostępnisz urządzenie, może podlewać twój ogród, więc dobrze się zastanów, kto to ma być; udostępnianie możesz zakończyć
w każdej chwili.</p>

<h2>Twój ogród</h2>
<p>To ty decydujesz, kiedy i ile podlewać, także wtedy, gdy planuje to za ciebie inteligentne podlewanie. Przestrzegaj
miejscowych zasad podlewania i co jakiś czas zaglądaj do urządzeń, rur i zraszaczy. Sieci, baterie i czujniki mogą zawieść:
w ochronie przed zalaniem, mrozem czy ogniem nie polegaj tylko na tej aplikacji.</p>

<h2>Nasza usługa</h2>
<p>Staramy się, by usługa działała, ale nie możemy obiecać, że będzie działać zawsze. Od czasu do czasu ma przerwę, gdy nad nią
pracujemy. Twoje sterowniki podlewają wtedy dalej według planów, które znają. Możemy zmieniać usługę, a zanim usuniemy z niej
coś ważnego, damy ci znać.</p>

<h2>Usługi innych firm</h2>
<p>Możesz połączyć aplikację z usługami innych firm. Obowiązują w nich warunki tych firm.</p>

<h2>Gdy coś pójdzie nie tak</h2>
<p>Odpowiadamy za szkody, które wyrządzimy umyślnie lub przez rażące niedbalstwo, oraz wszędzie tam, gdzie wymaga tego prawo.
Poza tym nie ponosimy odpowiedzialności. Nic w tych warunkach nie odbiera ci praw, które prawo daje konsumentom.</p>

<h2>Jak to się kończy</h2>
<p>Możesz usunąć konto w każdej chwili, w aplikacji w zakładce „Konto”. Możemy zamknąć konto, które szkodzi innym lub usłudze,
i powiemy ci, dlaczego.</p>

<h2>Jak się z nami skontaktować</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Ostatnia zmiana: 1 stycznia 2027.</p>
`,
    ],
  },
  dataUse: {
    title: 'Co robimy z twoimi danymi',
    parts: [
      `
<p>Zbieramy dane (${operator.name}), by usługa działała i stawała się lepsza. Tutaj przeczytasz, jakie to dane, po co nam są, kto
jeszcze je widzi i co możesz zrobić.</p>

<h2>Co robimy z twoimi danymi</h2>
`,
      {
        'Produkt lub usługa':
          'Aplikacja i chmura, która łączy ją z twoimi sterownikami i czujnikami, by można było zajrzeć do ogrodu z każdego ' +
          'miejsca.',
        'Dane osobowe':
          'Twoje imię i nazwisko, adres e-mail i hasło. Twoje urządzenia, miejsce, w którym są, i ich ustawienia. Twoje strefy ' +
          'z glebą, roślinami i zdjęciami. Kiedy i ile podlewano oraz co zmierzyły czujniki. Jaki masz telefon i których części ' +
          'aplikacji używasz. Co piszesz do naszej pomocy.',
        'Czyje dane': 'Osób, które mają konto, i tych, którym udostępniają urządzenia.',
        'Po co':
          'By podlewać zgodnie z twoim planem, dostosowywać podlewanie do pogody, zgłaszać ci wycieki i usterki, pomagać, gdy ' +
          'pytasz, oraz znajdować i usuwać błędy w aplikacji.',
        'Podstawa prawna':
          'Umowa z tobą, w zakresie potrzebnym do działania usługi. Twoja zgoda, na powiadomienia w telefonie i na połączenia ' +
          'z usługami innych firm.',
        'Przetwarzanie automatyczne':
          'Tak, w sprawach ogrodu: inteligentne podlewanie decyduje, kiedy strefa potrzebuje wody. Nie tworzymy twojego profilu.',
        'Jak to działa':
          'Liczy się gleba, rośliny i zraszacze zgodnie z twoim opisem oraz pogoda w miejscu, gdzie jest urządzenie. Możesz zmienić ' +
          'każdy plan albo wyłączyć inteligentne podlewanie.',
        'Decyzje o skutkach prawnych': 'Brak.',
        'Kto jeszcze dostaje dane':
          'Firmy, które dla nas pracują i nie mogą używać danych do niczego innego: te, które prowadzą nasze serwery, dostarczają ' +
          'powiadomienia na twój telefon, liczą, jak używana jest aplikacja, i zapewniają czat z pomocą. Serwisy pogodowe wiedzą, ' +
          'gdzie stoi urządzenie, ale nie wiedzą, do kogo należy. Usługi, z którymi łączysz aplikację, dostają to, czego wymaga ' +
          'połączenie. Nie sprzedajemy danych.',
        'Gdzie są przechowywane': operator.dataLocation,
        'Jak długo je przechowujemy':
          'Dopóki masz konto. Gdy je usuniesz, usuniemy też twoje dane, poza tymi, które musimy zachować zgodnie z prawem.',
      },
      `
<h2>Twoje prawa</h2>
<p>Możesz zapytać, jakie dane o tobie mamy, i dostać ich kopię. Możesz poprosić o ich poprawienie lub usunięcie. Możesz zażądać,
byśmy przestali ich używać albo używali ich mniej. Odpowiadamy w ciągu miesiąca.</p>

<h2>Jak skorzystać z praw</h2>
<p>Wiele zrobisz od razu w aplikacji: swój profil znajdziesz w zakładce „Konto” i tam możesz też usunąć konto. W każdej innej
sprawie napisz do nas.</p>
`,
      {
        Organizacja: `${operator.name}<br>${operator.address}`,
        'Kontakt w sprawie danych': `${operator.address}<br>${operator.email}`,
      },
      `
<h2>Jeśli zmienisz zdanie</h2>
<p>Zgodę możesz wycofać w każdej chwili. Wyłącz powiadomienia w zakładce „Konto”, „Powiadomienia”, rozłącz w profilu inne usługi
albo napisz do nas. To, co zrobiliśmy wcześniej, pozostaje zgodne z prawem.</p>

<h2>Jeśli chcesz złożyć skargę</h2>
<p>Najpierw powiedz o tym nam, byśmy mogli to naprawić. Możesz też zwrócić się do organu ochrony danych tam, gdzie mieszkasz lub
pracujesz.</p>

<h2>Gdy ta strona się zmieni</h2>
<p>Najnowsza wersja przychodzi z aplikacją. Jeśli zmiana jest dla ciebie ważna, damy ci znać, zanim zacznie obowiązywać.</p>
<p>Ostatnia zmiana: 1 stycznia 2027.</p>
`,
    ],
  },
};
