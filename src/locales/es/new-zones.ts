/*
 * Carries the Spanish text for marking which zones have a wire, test-running them, and naming
 * them. The test wording follows a run in time: a question beforehand, one while water flows, and
 * one after it stops, backed by troubleshooting advice and messages about measuring flow. A second
 * group, under 'zone-test.jnv' and the short 'zone-test' keys, words a list where zones are tested
 * singly or all together. The entries are constants with no behaviour, so timing and choice of
 * text rest with whatever looks them up.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

/**
 * Some sentences quote other labels in this table and must change with them: "Presiona Probar"
 * repeats the text of 'zone-test-one-station' and 'zone-test.test', and
 * 'onboarding.zone-test.if-not' quotes 'onboarding.zone-test.not-right'. The "only" keys drop the
 * zone number, so "¿Regó la zona 3?" becomes "¿Regó?". What %1$s means varies: a zone number after
 * "la zona", a name in 'edit-name', the remaining time in 'still-measuring', a water amount in
 * 'flow-too-low-message'. 'zone-test.count' takes two values, so 3 and 8 give "3 de 8 zonas".
 * 'help-hose-tap' speaks of a tap and hose, where 'help' speaks of wires and a valve.
 */
export const newZones: TextsOf<'es', typeof english.newZones> = {
  'onboarding.zone-connect': 'Zonas',
  'zone.connect': '¿Qué números tienen un cable?',
  'onboarding.zone-connect.select-zones': 'Abre la tapa y mira. Cada cable riega una parte del jardín.',
  'onboarding.zone-connect.select-at-least-one': 'Elige las zonas que tienen un cable.',
  'onboarding.zone-connect.no-zones': 'Tu controlador aún no ha dicho cuántas zonas tiene.',
  'onboarding.zone-connect.none': 'No hay ninguna zona elegida',
  'onboarding.zone-connect.go-on-without': 'Continuar sin zonas',

  'zone-test': 'Prueba de zonas',
  'zone-test-one-station': 'Probar',
  'zone-test.count': '%1$s de %2$s zonas',
  'onboarding.zone-test.question': '¿Riega la zona %1$s?',
  'onboarding.zone-test.press-test': 'Presiona Probar y ve a ver qué aspersores funcionan.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'La prueba también mide cuánta agua pasa, así que deja que termine.',
  'onboarding.zone-test.does-it-water': '¿Está regando la zona %1$s?',
  'onboarding.zone-test.go-and-look': 'Ve a ver. Solo deben funcionar sus aspersores.',
  'onboarding.zone-test.did-it-water': '¿Regó la zona %1$s?',
  'onboarding.zone-test.if-not': 'Si no salió nada, mira “¿Algo anda mal?”.',
  'onboarding.zone-test.only-question': '¿Riega?',
  'onboarding.zone-test.does-only-water': '¿Está regando?',
  'onboarding.zone-test.go-and-look-only': 'Ve a ver.',
  'onboarding.zone-test.did-only-water': '¿Regó?',
  'onboarding.zone-test.stops-by-itself': 'Después se detiene sola',
  'onboarding.zone-test.photo': 'Foto de la zona',
  'onboarding.zone-test.photo-of': 'Foto de %1$s',
  'onboarding.zone-test.not-right': '¿Algo anda mal?',
  'onboarding.zone-test.help':
    'Si no riega nada, revisa que la toma de agua esté abierta y que los dos cables de la zona estén firmes en el programador y en la válvula. Si funcionan otros aspersores, hay dos cables cambiados.',
  'onboarding.zone-test.help-hose-tap':
    'Si no sale nada, abre la llave por completo y revisa que la manguera no esté doblada ni cerrada en la punta.',
  'onboarding.zone-test.fault':
    'La zona %1$s tiene un problema de cableado. Revisa sus cables y pruébala de nuevo.',
  'onboarding.zone-test.not-measured': 'El caudal aún no se ha medido',
  'onboarding.zone-test.measure-later': 'Medir después',
  'zone-test.still-measuring': 'Todavía está midiendo. Faltan %1$s.',
  'onboarding.zone-test.let-it-run': 'Dejar que riegue',
  'onboarding.zone-test.skip-calibration-warning':
    'Prueba la zona y deja que riegue hasta que se detenga sola. O mide su caudal después, en su página.',
  'onboarding.zone-test.flow-too-low-title': 'Muy poca agua',
  'onboarding.zone-test.flow-too-low-message':
    'Pasaron menos de %1$s. Revisa que el agua esté abierta y que la válvula de la zona se abra, y pruébala de nuevo.',
  'zone-test.test-again': 'Probar de nuevo',

  'onboarding.zone-name.question': '¿Qué riega la zona %1$s?',
  'onboarding.zone-test.name-photo-zone': 'Un nombre dice más que un número.',
  'onboarding.zone-name.name': 'Nombre',

  'zone-test.jnv.question': '¿Riegan todas las zonas?',
  'zone-test.jnv.instruct-test-zones': 'Presiona Probar y ve a ver.',
  'zone-test.jnv.edit-name': 'Cambiar el nombre de %1$s',
  'zone-test.jnv.what-is-it-called': '¿Cómo se llama %1$s?',
  'zone-test.test': 'Probar',
  'zone-test.test-all': 'Probar todas',
  'zone-test.stop-all': 'Detener todas',
  'clear-all': 'Vaciar todo',
  'zone-test.waiting': 'En espera',
  'zone-test.works': 'Funciona',
  'zone-test.fault': 'Problema',
  'zone-test.check-wire': 'Revisa su cable',
};
