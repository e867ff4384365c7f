/*
 * Asks in Polish what is wired to a controller, and which zones belong to it: pumps, rain sensors
 * and flow meters. Each kind has its questions, a short reason for asking, and a summary or a text
 * for having none. A master valve counts as a pump here, which `attached.pump.why` has to tell
 * people before they answer. The closing messages say that changes made while disconnected are
 * allowed and reach the device later.
 */
import type * as english from '../en/attached';
import type { TextsOf } from '../languages';

export const attached: TextsOf<'pl', typeof english.attached> = {
  'attached.press-to-change': 'Naciśnij to, co chcesz zmienić.',
  'attached.count': '%1$s z %2$s',
  'attached.zones': 'Strefy %1$s',
  'attached.no-zones': 'Jeszcze bez stref',
  'attached.not-set-up': 'Nieskonfigurowane',
  'onboarding.pump-connect.jnv.select-pumps': 'Wybierz ponownie',

  'device-details.master-valve-pump-start-setting': 'Pompy',
  'device-details.master-valve-with-zones': 'Każda pompa i jej strefy',
  'onboarding.pump-connect.jnv.device-has-pumps?': 'Czy podłączona jest pompa?',
  'attached.pump.why': 'Liczy się też zawór główny, który puszcza wodę do wszystkich pozostałych.',
  'attached.pump.zones': 'Które strefy potrzebują pompy\u00A0%1$s?',
  'attached.without-pump': 'Te strefy nie mają pompy',
  'onboarding.pump-connect.jnv.missing-pumps-description':
    'To w porządku, jeśli woda ma tam dość ciśnienia sama z siebie.',
  'attached.zones-without-pump': 'Strefy bez pompy: %1$s',
  'device-details.pump-zone-delay-settings': 'Opóźnienia pomp',
  'device-details.pump-zone-delay-start': 'Ile czasu potrzebują pompy?',
  'attached.pump.start-delay': 'Na rozruch',
  'attached.pump.start-delay-info': 'Tyle czeka pierwsza strefa.',
  'attached.pump.zone-delay': 'Między strefami',
  'attached.pump.zone-delay-info': 'Tyle czeka następna strefa.',
  'attached.pump.no-delay': 'Brak',

  'device-details.rain-sensors.rain-sensor-settings': 'Czujniki deszczu',
  'device-details.rain-sensors.rain-sensors-summary': 'Każdy czujnik deszczu i jego strefy',
  'attached.rain-sensor.one': 'Czujnik deszczu %1$s',
  'attached.rain-sensor.has-any': 'Czy podłączony jest czujnik deszczu?',
  'attached.rain-sensor.why': 'Dopóki jest mokry, jego strefy nie są podlewane.',
  'attached.rain-sensor.zones': 'Które strefy czekają na czujnik deszczu\u00A0%1$s?',

  'device-details.flow-meter.flow-meter-setup': 'Przepływomierze',
  'device-details.flow-meter.flow-meter-summary': 'Jakie ma przepływo\u00ADmierze?',
  'device-details.flow-meter.flow-meter-count': 'Przepływomierz %1$s',
  'attached.flow-meter.none': 'Bez przepływomierzy',
  'device-details.flow-meter.model': 'Model',
  'device-details.flow-meter.what-flow-meter-model': 'Jaki model ma przepływo\u00ADmierz\u00A0%1$s?',
  'attached.flow-meter.where-model': 'Model jest podany na etykiecie.',
  'device-details.flow-meter.enter-custom-values': 'Inny',
  'device-details.flow-meter.input-note': 'Aplikacja potrzebuje wtedy dwóch wartości z instrukcji.',
  'device-details.flow-meter.k-value': 'Współczynnik K',
  'device-details.flow-meter.offset-value': 'Przesunięcie',
  'device-details.flow-meter.k-value-offset': 'Współczynnik K %1$s, przesunięcie %2$s',
  'device-details.flow-meter.select-zones': 'Które strefy mierzy przepływo\u00ADmierz\u00A0%1$s?',
  'device-details.flow-meter.delete-flow-meter': 'Usunąć przepływomierz\u00A0%1$s?',
  'attached.flow-meter.delete-info': 'Jego strefy nie będą już mierzone.',

  'settings-disconnected-modal.title': 'Nie ma teraz połączenia',
  'settings-disconnected-modal.message':
    'Mimo to możesz to zmienić. Kontroler dowie się o tym, gdy znów będzie połączony.',
  'settings-cloud-disconnected-modal.message':
    'Mimo to możesz to zmienić. Sterownik dowie się o tym, gdy znów będzie online.',
};
