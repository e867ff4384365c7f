/*
 * Gives the help centre its Spanish texts: choosing the device in question, messages for pages
 * that cannot be shown, and a readable name for each model.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

/**
 * An empty topic and a page that was not found have different messages, and only the
 * check-internet one suggests trying again. Model names hang on the code at the end of the key;
 * the flood sensor is wd1 here, while its reset instructions use flood-sensor.
 */
export const help: TextsOf<'es', typeof english.help> = {
  'help.core.this-is-active-device': 'Es el que está en Inicio',
  'help.core.is-this-the-device?': '¿Necesitas ayuda con %1$s?',
  'help.select-device.header': '¿Con qué dispositivo necesitas ayuda?',
  'help.hi-how-can-we-help': '¿Cómo podemos ayudarte?',
  'help.content-not-found': 'Aquí no hay nada que leer todavía',
  'help.sorry-content-not-found': 'No encontramos esta página.',
  'help.not-found-check-internet': 'Revisa tu conexión a internet y abre la ayuda de nuevo.',
  'help.back-to-help-center': 'Volver a la ayuda',
  'help.loading-manual': 'Abriendo el manual…',
  'help.model.rk42': 'Programador exterior, segunda generación',
  'help.model.rk41': 'Programador Wi-Fi',
  'help.model.dp41': 'Programador de manguera con medidor de caudal',
  'help.model.dp5x': 'Programador de manguera',
  'help.model.jnv': 'Controlador',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Sensor de inundación',
};
