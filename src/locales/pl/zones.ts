/*
 * Supplies the Polish wording for a zone's own page, its flow measurement, its soil moisture, its
 * photo, and adding or removing zones. The flow texts follow one test from its instructions to one
 * of three ends: a measured rate, a run that was too short, or too little water. The removal
 * warnings list what disappears along with a zone and say that nothing happens until the user
 * saves, so they hold only while removal stays a pending change.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

/**
 * A doubled percent sign stands for a single one next to a placeholder: 'przy %1$s%%' with 80
 * reads "przy 80%". In '%1$s, %2$s razy dziennie' the word "razy" fits counts from 2 upward, since
 * Polish says "raz" for one. The three zone test instructions promise the same half minute, but
 * the pump version counts it from when the pump starts, and the hose tap version asks for the tap
 * to be fully open instead of other water to be shut. If the test length changes, change all
 * three. Flow values and the lower limit in the "too little" message bring their own unit, as the
 * texts name none.
 */
export const zones: TextsOf<'pl', typeof english.zones> = {
  'zone.no-zones': 'Dodaj strefy',
  'zone.soil-moisture': 'Wilgotność gleby',
  'zone.serial-number': 'Moduł %1$s',
  'zone.zone-fault': 'Problem z przewodami',
  'zone.potentially-over-watering': 'Podwójne podlewanie',
  'smart-watering-enabled': 'Inteligentne podlewanie włączone',

  'zone.gone': 'Tej strefy już nie ma',
  'zone.detail': 'Strefa',
  'zone.change-photo': 'Zmień zdjęcie',
  'zone.edit-name': 'Zmień nazwę',
  'zone.zone-fault.message':
    '%1$s: problem z przewodami. Sprawdź przewody przy zaworze i w sterowniku, a potem przetestuj strefę.',
  'zone.scheduled-run-times': 'Czasy podlewania',
  'zone.detail.runtime-format': '%1$s, %2$s razy dziennie',
  'budget-label-format': 'przy %1$s%%',
  'zone.potentially-over-watering-message':
    'Inteligentne podlewanie daje tej strefie tyle, ile trzeba. Te programy podlewają ją dodatkowo.',
  'zone.delete-program': 'Usunąć „%1$s”?',
  'zone.delete-program.message': 'Ten program nie podlewa żadnej innej strefy.',
  'watering-events': 'Podlewanie',
  'zone.last-watering': 'Ostatnie',
  'zone.next-watering': 'Następne',
  'zone.not-watered': 'Jeszcze nie było',
  'zone.smart-next': 'Gdy gleba tego potrzebuje',
  'zone.not-scheduled': 'Niezaplanowane',
  'zone.flow-sensor-data': 'Przepływ wody',
  'zone.flow-rate': 'Przepływ',
  'zone.recalibrate-flow-rate': 'Zmierz ponownie',
  'zone.correct-moisture': 'Dotknij, by poprawić',
  'zone.test-time': 'Przetestuj strefę',

  'zone.flow-calibration': 'Pomiar przepływu',
  'zone.flow-volume': 'Do tej pory',
  'zone.recalibration.start': 'Zmierz',
  'zone.recalibration.test-finished': 'Gotowe: przez tę strefę płynie %1$s.',
  'zone.recalibration.too-short':
    'To było za krótko, by zmierzyć. Zmierz jeszcze raz i pozwól strefie podlewać do końca.',
  'zone.recalibration.flow-too-low-message':
    'Popłynęło mniej niż %1$s. Sprawdź, czy woda jest odkręcona i czy zawór strefy się otwiera, a potem zmierz ponownie.',
  'onboarding.zone-test.help-message':
    'Strefa podlewa przez pół minuty. Zakręć w tym czasie całą inną wodę, by liczyła się tylko ta strefa.',
  'onboarding.zone-test.help-message-pump':
    'Gdy ruszy pompa, strefa podlewa przez pół minuty. Zakręć w tym czasie całą inną wodę, by liczyła się tylko ta strefa.',
  'onboarding.zone-test.help-message-hose-tap':
    'Strefa podlewa przez pół minuty. Odkręć kran do końca i puść wodę przez wąż tak jak zwykle.',

  'soil-moisture-level': 'Wilgotność gleby',
  'zone.soil-moisture.accuracy':
    'Tak oceniamy wilgotność gleby – %1$s. Wbij palec w ziemię: jeśli czujesz co innego, popraw to.',
  'zone.soil-moisture.good-start-value':
    'Po porządnym deszczu jest pełna. Gdy rośliny zaczynają więdnąć, jest pusta.',
  'zone.soil-moisture.drag-to-adjust': 'Przeciągnij wodę w górę lub w dół',

  photo: 'Zdjęcie',
  'choose-from-library': 'Wybierz zdjęcie',
  'modals.image-picker.enable-permissions': 'Aparat jest zablokowany',
  'modals.image-picker.enable-camera-permissions':
    'Zezwól na aparat w ustawieniach telefonu, a potem zrób zdjęcie.',
  'app-settings': 'Otwórz ustawienia',

  'add-all': 'Dodaj wszystkie',
  'remove-all': 'Usuń wszystkie',
  'zones.number-unknown': 'Ile jest stref?',
  'zones.number-unknown.message': 'Sterownik jeszcze tego nie podał. Sprawdź, czy ma zasilanie i połączenie.',
  'zone.now-watering': '%1$s: trwa podlewanie',
  'zone.add': 'Dodaj: %1$s',
  'zone.delete-zone': 'Usunąć „%1$s”?',
  'zones.delete-one-zones-warning':
    'Znikną też nazwa, zdjęcie i ustawienia, a żaden program nie będzie jej już podlewać. Stanie się to dopiero po zapisaniu.',
  'zone.delete-all-zones': 'Usunąć wszystkie strefy?',
  'zones.delete-all-zones-warning':
    'Znikną też ich nazwy, zdjęcia i ustawienia oraz wszystkie programy. Stanie się to dopiero po zapisaniu.',
  'zones.choose-all': 'Wybierz wszystkie',
  'zones.choose-none': 'Odznacz wszystkie',
};
