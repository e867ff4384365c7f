/*
 * Supplies the Spanish wording for smart watering: what it needs before it can run, the hours and
 * days on which it must not water, and the names of the weekdays. The import is type-only, so the
 * English table serves the compiler and is not loaded at run time through this line. The table is
 * plain constant data without placeholders, so a text can be shown just as it stands.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * Keys stay in English and are what callers look up; only the values are translated. Start and end
 * of the dry period belong together: both empty allows any hour, and one without the other is what
 * the time-restriction-issue text reports. The weekdays come in two sets, full names such as
 * 'weekday.Sunday' and two-letter ones such as 'weekday.Su', so 'weekday.Tu' gives "Ma" and
 * 'weekday.Tuesday' gives "Martes".
 */
export const smartWatering: TextsOf<'es', typeof english.smartWatering> = {
  'smart-watering': 'Riego inteligente',
  'learn-about-smart-watering': 'Cómo funciona',
  'smart-connected-modal-disconnected.title': 'Tu programador no tiene conexión',
  'smart-connected-modal-disconnected.message':
    'El riego inteligente necesita comunicarse con tu programador. Revisa que tenga corriente y tu Wi-Fi, e inténtalo de nuevo.',
  'programs.smart.watering-disabled': 'El riego inteligente necesita un hub',
  'smart-connected-modal-disconnected-hub.message':
    'Tu programador no llega a internet por sí solo. Un hub lo conecta para que pueda seguir el clima.',
  'buy-now': 'Ver hubs',
  'location-required-modal.title': '¿Dónde está tu jardín?',
  'location-required-modal.message':
    'El riego inteligente sigue el clima de ahí. Dile dónde está tu programador.',
  'location-required-modal.set-location': 'Indicar el lugar',
  'device-details.weather-delays.smart-message':
    'El riego inteligente cuenta con las pausas por clima. Sin ellas puede regar mientras llueve.',

  'smart-watering-restrictions': 'Restricciones de riego',
  'watering-restrictions': 'Respetar restricciones',
  'device-details.watering-restrictions.note':
    'Tu municipio puede decir cuándo se permite regar. El riego inteligente lo respeta.',
  'device-details.community-water-restrictions': 'Sin agua entre',
  'device-details.watering-restrictions.do-not-water': 'Deja los dos vacíos para permitir cualquier hora.',
  'start-time': 'Hora de inicio',
  'end-time': 'Hora de fin',
  'watering-restrictions.not-set': 'Sin definir',
  'watering-restrictions.allowed-days': 'Días de riego',
  'watering-restrictions.no-day-left': 'No queda ningún día para el riego inteligente.',
  'smart-watering-restrictions.time-restriction-issue':
    'Un horario sin agua necesita un inicio y un fin. Indica los dos o quita el que está puesto.',

  'weekday.Sunday': 'Domingo',
  'weekday.Monday': 'Lunes',
  'weekday.Tuesday': 'Martes',
  'weekday.Wednesday': 'Miércoles',
  'weekday.Thursday': 'Jueves',
  'weekday.Friday': 'Viernes',
  'weekday.Saturday': 'Sábado',
  'weekday.Su': 'Do',
  'weekday.Mo': 'Lu',
  'weekday.Tu': 'Ma',
  'weekday.We': 'Mi',
  'weekday.Th': 'Ju',
  'weekday.Fr': 'Vi',
  'weekday.Sa': 'Sa',
};
