/*
 * Phrases the links to help topics in Spanish as the question a user would have at that point,
 * several of them in the first person.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

/**
 * The key names the topic and the value is the link's whole text, so a question can be reworded
 * without touching the key. The last entry is a statement, “No sé cuál”, because it serves as a
 * way out for someone who cannot pick a device.
 */
export const helpLinks: TextsOf<'es', typeof english.helpLinks> = {
  'help-on.programming': '¿Cómo funcionan los programas?',
  'help-on.sprinkler-type': '¿Qué aspersores tengo?',
  'help-on.soil-type': '¿Qué suelo tengo?',
  'help-on.plant-type': '¿Qué plantas elijo?',
  'help-on.slope-type': '¿Qué tan inclinado está mi jardín?',
  'help-on.sunlight': '¿Cuánto sol hay?',
  'help-on.rainfall': '¿Qué parte de la lluvia cuenta?',
  'help-on.drought-settings': '¿Qué cambia un nivel de sequía?',
  'help-on.advanced-details': '¿Qué significan estos valores?',
  'help-on.schedule-adjustments': '¿Qué puedo ajustar?',
  'help-on.adjust-run-time': '¿Cómo se elige la duración?',
  'help-on.adjust-interval-days': '¿Cómo se eligen los días?',
  'help-on.device-group': '¿Qué es un grupo de dispositivos?',
  'help-on.device-sharing': '¿Cómo funciona compartir?',
  'help-on.which-device': 'No sé cuál',
};
