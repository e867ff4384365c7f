/*
 * Gives the Spanish wording for the setup path around the network step: what to have at hand,
 * opening a shared device with a code, picking a product, preparing its hardware, saving, naming,
 * locating, and the closing page. It is a flat lookup table in which related screens sit together
 * and closely similar situations get separate keys. None of its texts contains a placeholder, so
 * each is shown as written. The closing page has the most variants, since what remains to be done
 * differs between a sensor, a timer without a program, a hub, and a garden with some zones still
 * unprogrammed.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

/**
 * Product names are not unique: 'device.name.dp41' and 'device.name.dp41g2' both read "Programador
 * de manguera con medidor", so a name cannot be turned back into its key. 'device.name.dp41+tl1'
 * is a single key for the pair, not a combination of two entries. The location texts ask for the
 * garden or for the home, and the hub has its own hint and its own message for a missing postal
 * code. 'derovive.grant-access-finished' sits here because it belongs to accepting a code,
 * although the other 'derovive' texts are in the partners table. Typographic quotes inside
 * sentences mark quoted words and examples and need no escaping in single-quoted strings.
 */
export const onboarding: TextsOf<'es', typeof english.onboarding> = {
  onboarding: 'Tu dispositivo',
  'lets-get-started': 'Vamos a configurarlo juntos',
  'onboarding.ten-minutes': 'Unos diez minutos, paso a paso.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'Ten esto a la mano',
  'onboarding.at-hand.device': 'El dispositivo nuevo, encendido',
  'onboarding.at-hand.bluetooth': 'Tu celular, con Bluetooth activado',
  'onboarding.at-hand.wifi': 'La contraseña de tu Wi-Fi',
  'onboarding.getting-started.this-is-a-new-device': 'Configurar uno nuevo',
  'onboarding.getting-started.i-have-a-code': 'Me dieron un código',

  'onboarding.sharing.question': '¿Qué dice el código?',
  'onboarding.sharing.why': 'El dueño del dispositivo lo ve en “Compartir”.',
  'access-code': 'Código',
  submit: 'Abrir el dispositivo',
  'onboarding.getting-started.code-refused':
    'Este código no funciona. Quizá ya se usó: pídele uno nuevo al dueño.',
  'onboarding.getting-started.acquire-access-error':
    'No pudimos abrir el dispositivo. Revisa tu conexión a internet e inténtalo de nuevo.',
  'derovive.grant-access-finished':
    'También puedes abrir y cerrar la válvula que corta el agua de esta casa.',

  'onboarding.select-product': '¿Cuál tienes?',
  'onboarding.code-on-label': 'Su código está en la etiqueta de atrás.',
  'device.name.rk42': 'Programador exterior',
  'device.name.rk40': 'Programador interior',
  'device.name.rk41': 'Programador Wi-Fi',
  'device.name.dp41+tl1': 'Programador de manguera y hub',
  'device.name.dp41': 'Programador de manguera con medidor',
  'device.name.dp41g2': 'Programador de manguera con medidor',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Programador de manguera',
  'device.name.flood-sensors': 'Sensores de inundación',
  'device.name.jnv': 'Controlador',
  'device.name.pdg': 'Sistema de monitoreo',

  'onboarding.preinstruction.pdg.insert-cellular': 'Empuja el módulo de red celular hasta que haga clic',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Conecta los módulos de tus válvulas y sensores',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Conecta los cables de cada válvula',
  'onboarding.preinstruction.pdg.install-batteries': 'Pon las pilas y cierra la tapa',
  'onboarding.preinstruction.jnv.using-cellular?': '¿Tiene una tarjeta SIM?',
  'onboarding.preinstruction.jnv.why-cellular': 'Entonces se conecta por la red celular.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Empuja el módulo de red celular hasta que haga clic y luego enciende el controlador',

  'onboarding.step-failed': 'No funcionó. No se perdió nada: inténtalo de nuevo.',
  'onboarding.saving-device': 'Guardando tu dispositivo…',
  'onboarding.opening-garden': 'Abriendo tu jardín…',
  'device.save.error':
    'No pudimos guardar tu dispositivo. Revisa tu conexión a internet e inténtalo de nuevo.',

  'device-name': 'Nombre',
  'onboarding.device-name.question': '¿Cómo lo llamas?',
  'onboarding.steps.device-name': 'Por ejemplo, “Jardín delantero”.',
  'onboarding.device-name.hub-example': 'Por ejemplo, “Sala”.',
  'onboarding.device-name.photo': 'Foto del dispositivo',

  'factory-reset': 'Restablecer',
  'device-location': 'Lugar',
  'onboarding.location.question': '¿Dónde está el jardín?',
  'onboarding.location.question-home': '¿Dónde está tu casa?',
  'onboarding.location.why-we-need-location': 'Para saber tu clima, basta el código postal.',
  'onboarding.location.minimum-location': 'Se necesita el código postal: indica el clima.',
  'onboarding.location.hub': 'Basta con el código postal.',
  'onboarding.location.hub-missing': 'Escribe el código postal.',
  'onboarding.location.reuse-address': '¿El mismo lugar que la última vez?',
  set: 'Fijar',

  'congratulations!': 'Todo listo',
  'onboarding.finish-setup.congrats-all-setup': 'Todo está configurado',
  'onboarding.congrats-all-done.text': 'Tu jardín está en buenas manos.',
  'onboarding.congrats-all-done.sensor.text': 'Tu casa está en buenas manos.',
  'onboarding.congrats-all-done.program-timer.text': 'Ahora elige cuándo riega.',
  'onboarding.congrats-all-done.hub.text': 'Ahora configura lo que tu hub va a conectar.',
  'onboarding.congrats-all-done.hub-sensors.text': 'Tus sensores ya están conectados.',
  'onboarding.congrats-all-done.some-dry.text': 'A las otras zonas solo les falta un programa.',
  'onboarding.congrats-all-done.program-timer': 'Programar el riego',
  'onboarding.congrats-all-done.setup-another-device': 'Configurar otro dispositivo',
  'onboarding.congrats-all-done.done': 'Ver mi jardín',
  'onboarding.congrats-all-done.sensor.done': 'Ver mis sensores',
};
