/*
 * Supplies the Spanish wording for form fields, for the dialogs shown when a save does not go
 * through, and for the Wi-Fi security choices. It is one constant table from text key to sentence,
 * with no logic of its own. The English table is imported as a type only, so it shapes the
 * compile-time check and adds no import at run time.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * Numbered placeholders belong to a key, not to a meaning. In 'save-old.text' the date is %1$s,
 * but in 'save-old.text-of' the thing changed takes %1$s and the date moves to %2$s. In
 * 'save-taken.text-of' %1$s is the occupant and %2$s the user's own item; swapping them would name
 * the wrong one as the program that stops watering. With 1 and 60, 'number-range' reads "Escribe
 * un número del 1 al 60." 'save-kept.text' promises the changes stay on the phone while
 * 'save-dropped.text' says they are lost unless retried, so the two must not be interchanged.
 */
export const inputs: TextsOf<'es', typeof english.inputs> = {
  date: 'Fecha',
  time: 'Hora',
  'number-range': 'Escribe un número del %1$s al %2$s.',
  'reset-code': 'Código del correo',
  'show-password': 'Mostrar contraseña',
  'hide-password': 'Ocultar contraseña',
  'take-photo': 'Tomar una foto',
  'camera-refused': 'La app no puede usar tu cámara. Puedes permitirlo en los ajustes de tu celular.',
  'range-from': '%1$s, desde',
  'range-to': '%1$s, hasta',
  test: 'Probar',
  stop: 'Detener',
  'page-of': 'Página %1$s de %2$s',
  'program-details.how-long-question': '¿Cuánto tiempo?',

  'save-failed.title': 'Aún no se ha guardado',
  'save-kept.text': 'No pudimos guardar tus cambios. Se conservan en este celular.',
  'save-dropped.text': 'No pudimos guardar esto. Si no lo intentas de nuevo, todo queda como estaba.',
  'save-old.title': '¿Todavía quieres guardarlo?',
  'save-old.text': 'No pudimos guardar lo que cambiaste el %1$s.',
  'save-old.text-of': 'No pudimos guardar lo que cambiaste en %1$s el %2$s.',
  'save-old.drop': 'No guardar',
  'save-refused.title': 'No se aceptó',
  'save-refused.text': 'Esto no se puede guardar así. Puedes corregirlo o deshacer el cambio.',
  'save-refused.field-text': '“%1$s” no se puede guardar así. Puedes corregirlo o deshacer el cambio.',
  'save-refused.not-allowed':
    'Ya no puedes cambiar esto. Si lo necesitas, pídeselo al dueño del dispositivo.',
  'save-refused.undo': 'Deshacer el cambio',
  'save-taken.title': 'El lugar está ocupado',
  'save-taken.text':
    'Alguien puso ahí “%1$s”. Si el tuyo ocupa su lugar, el otro pasa a Programas guardados y deja de regar.',
  'save-taken.text-of':
    'Alguien puso ahí “%1$s”. Si “%2$s” ocupa su lugar, el otro pasa a Programas guardados y deja de regar.',
  'save-taken.replace': 'Ocupar su lugar',
  'save-gone.title': 'Ya no existe',
  'save-gone.text': 'Alguien eliminó lo que cambiaste, así que ya no hay nada que guardar.',

  'onboarding.ap.connect.security': 'Seguridad',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA y WPA2 mixto',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'Ninguna (red abierta)',
};
