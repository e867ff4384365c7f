/*
 * Holds the Spanish texts for starting, following and stopping watering by hand or by program. Its
 * wording follows a run from opening the water through the current and next zone to the finished
 * message, with separate texts for pump and rain sensor delays. Texts with names or amounts carry
 * numbered placeholders in the syntax that formatLocaleString fills, while the others are complete
 * as they are.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

/**
 * Placeholder numbers count from one: 'home.next-zone' filled with "Patio" and "5 min" becomes
 * "Después: Patio, 5 min". A missing argument makes formatLocaleString throw, whereas one passed
 * as undefined leaves a gap in the sentence. Values such as '%1$s usados' or 'Unos %1$s' name no
 * unit, so the argument has to bring its own. 'home.minutes-left' has no placeholder, so a number
 * passed to it would be dropped without an error.
 */
export const watering: TextsOf<'es', typeof english.watering> = {
  'manual-watering': 'Riego manual',
  'home.choose-what-to-water': 'Regar',
  'scheduled-watering': 'Riego programado',

  'manual-watering-status-modal.starting-manual-watering': 'Abriendo el agua…',
  'manual-watering-status-modal.stopping-manual-watering': 'Cerrando el agua…',
  'stopping-scheduled-watering': 'Cerrando el agua…',
  'manual-watering-status-modal.skipping-station': 'Pasando a la siguiente zona…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s no responde. Revisa que tenga corriente y conexión, e inténtalo de nuevo.',
  'manual-watering-status-modal.error-updating':
    '%1$s se está actualizando y ahora no puede hacerlo. Déjalo encendido e inténtalo de nuevo en unos minutos.',
  'may-only-look': 'Puedes ver %1$s, pero no controlarlo. Si quieres hacerlo, pídeselo a su dueño.',
  'manual-watering-status-modal.may-still-water':
    'Tal vez el agua siga corriendo. También puedes cerrarla en el programador.',
  'your-timer': 'Tu programador',
  'stop-watering': 'Detener el riego',
  'water-drop': '%1$s está regando. Mostrar.',
  'stop-named': 'Detener %1$s',

  add: 'Más zonas',
  all: 'Todas',
  clear: 'Vaciar',
  'all-stations': 'Todas las zonas',
  'home.water-all-zones': 'Regar todas las zonas',
  'home.water-zones': 'Regar %1$s',
  'home.water-manually.each-zone': 'Para cada zona',
  'home.water-manually.estimated-volume': 'Unos %1$s',
  'home.leave-out': 'Omitir %1$s',
  'programs.save-program': 'Crear un programa',
  'programs.run-now': 'Iniciar un programa',
  'programs.manual-program-message': 'Empieza de inmediato, diga lo que diga su calendario.',

  'home.skip-zone': 'Saltar zona',
  'home.minutes-left': 'min restantes',
  'home.next-zone': 'Después: %1$s, %2$s',
  'home.pump-delay-message': 'Las zonas esperan un momento a su bomba.',
  'home.rain-sensor-delay-message': 'Un sensor de lluvia detiene algunas zonas.',

  'home.zone-photo': 'Foto de %1$s',
  'home.zone-progress': 'Avance de esta zona',
  'home.water-used': '%1$s usados',
  'home.measuring-flow': 'Midiendo el caudal…',
  'home.of-time': 'de %1$s',
  'home.active-rain-sensor.numbered': 'El sensor de lluvia %1$s detecta lluvia',
  'home.active-rain-sensor.message': 'Por ahora detiene esta zona.',
  'home.active-rain-sensor.suspended': 'En pausa por lluvia',
  start: 'Inicio',
  end: 'Termina',
  'pump-numbered': 'Bomba %1$s',
  'device-details.master-pump-assigned': 'Bomba %1$s',
  'sprinkler-type-format': 'Aspersor: %1$s',
  'plant-type-format': 'Plantas: %1$s',
  'total-runtime': '%1$s en total',

  'home.watering-next': 'Siguiente',
  'home.finished-watering': 'Terminado',
  'home.finished-watering.title': 'Todo listo',
  'home.finished-watering.message': '%1$s terminó de regar.',
};
