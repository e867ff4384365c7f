/*
 * Guides the user in Spanish through finding a new device nearby and claiming it. The texts follow
 * the order of the steps: check that it is on, search, compare the label, choose how it reaches
 * the internet and, if it was used before, reset it. A separate branch serves the first Wi-Fi
 * timers, which have no Bluetooth and are reached by joining the network they open themselves.
 * Button texts are written as answers to the question on the same step, so a question and its
 * answers must be changed together.
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

/**
 * “De ninguna forma” only makes sense as a reply to “¿Cómo se conecta a internet?”, and “Sí, es el
 * mío” to the question about the label. Some keys end in a question mark, which is part of the key
 * and needed to look it up. The reset instructions have one entry per model, even where the
 * wording is equal, because the button differs: round, on the side or under the cover. All of them
 * ask for 10 seconds and use \n to separate holding from letting go. For the timer's own Wi-Fi,
 * %1$s is just the beginning of the network name.
 */
export const findDevice: TextsOf<'es', typeof english.findDevice> = {
  'onboarding.find-device.title': 'Encontrarlo',
  'onboarding.device.before-setup-is-device-on': '¿Está encendido?',
  'onboarding.device.is-hose-timer-on': '¿Tu programador de manguera también está encendido?',
  'onboarding.device.is-device-on-and-ready?': 'Entonces ponte a su lado.',
  'onboarding.device.my-device-is-on': 'Sí, está encendido',
  'onboarding.device.searching-for-tavlo-device': 'Lo estamos buscando.\nQuédate cerca.',
  'onboarding.device.could-not-find': 'No lo encontramos',
  'onboarding.device.device-is-powered-on':
    'Párate a menos de tres pasos y revisa que su luz esté encendida; luego inténtalo de nuevo. Quizá otro celular esté conectado a él.',

  'onboarding.device.taken-meanwhile':
    'Otra persona acaba de configurarlo. Pídele un código para usarlo tú también.',
  'onboarding.device.only-yours-near':
    'Solo escuchamos “%1$s”, que ya tienes. Revisa que la luz del nuevo esté encendida e inténtalo de nuevo.',
  'onboarding.device.set-up-anew': 'Configurar ese de nuevo',

  'onboarding.device-found.title': 'Encontrado',
  'onboarding.device.we-found-device': 'Lo encontramos',
  'onboarding.device.now-hose-timer': 'Ahora, tu programador de manguera',
  'onboarding.device.confirm-mac-address-matches': '¿Su etiqueta dice lo mismo?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Sí, es el mío',
  'onboarding.device.not-my-device': 'No, ver otros',

  'onboarding.device-id.jnv.connection-types.description': '¿Cómo se conecta a internet?',
  'onboarding.device-id.jnv.connection-types.wifi': 'Por Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'Con su tarjeta SIM',
  'onboarding.device-id.jnv.connection-types.ethernet': 'Por cable',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'De ninguna forma',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'Puedes usarlo de cerca, por Bluetooth',

  'onboarding.device.select-device-wish-to-pair': '¿Cuál es el tuyo?',
  'onboarding.device.see-label': 'Mira la etiqueta del tuyo.',
  'onboarding.device.near-you': 'Cerca de ti',
  'onboarding.device.none-near': 'Ninguno todavía',
  'onboarding.flood-sensors.rescan-for-devices': 'Buscar de nuevo',
  'onboarding.device.searching': 'Buscando…',

  'device-reset': 'Restablecer',
  'onboarding.device-id.reset.title': '¿Ya se había usado?',
  'onboarding.device-id.reset.instruction':
    'Entonces restablécelo y quedará libre para tu jardín. Si alguien todavía lo usa, mejor pídele un código; si no, lo perderá.',
  'onboarding.device-id.reset.pairing-mode-required': 'Hay que restablecerlo',
  'onboarding.device-id.reset.is-yours': 'En uso como “%1$s”',
  'onboarding.device-id.reset.is-in-pairing-mode': 'Ya lo restablecí',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'Aún no está restablecido. Mantén presionado su botón hasta que la luz parpadee e inténtalo de nuevo.',
  'more-help': 'Más ayuda',
  'device-reset.how': 'Cómo restablecerlo',
  'device-reset.dp5x.instructions':
    'Mantén presionado su botón durante 10 segundos.\nSuéltalo cuando su luz parpadee.',
  'device-reset.dp41.instructions':
    'Mantén presionado su botón durante 10 segundos.\nSuéltalo cuando su luz parpadee.',
  'device-reset.rk40.instructions':
    'Mantén presionado su botón redondo durante 10 segundos.\nSuéltalo cuando su luz parpadee.',
  'device-reset.rk41.instructions':
    'Mantén presionado su botón redondo durante 10 segundos.\nSuéltalo cuando su luz parpadee.',
  'device-reset.rk42.instructions':
    'Mantén presionado su botón redondo durante 10 segundos.\nSuéltalo cuando su luz parpadee.',
  'device-reset.tl1.instructions':
    'Mantén presionado el botón del costado durante 10 segundos.\nSuéltalo cuando su luz parpadee.',
  'device-reset.flood-sensor.instructions':
    'Mantén presionado el botón bajo la tapa durante 10 segundos.\nSuéltalo cuando su luz parpadee.',

  'onboarding.device.still-cant-see-device?': 'Los primeros programadores Wi-Fi no tienen Bluetooth.',
  'onboarding.device.cant-see-device': 'Usar su propio Wi-Fi',
  'onboarding.timer-wifi.title': 'Su propio Wi-Fi',
  'onboarding.timer-wifi.joining': 'Entrando al Wi-Fi del programador…',
  'onboarding.timer-wifi.question': 'Conéctate al Wi-Fi del programador',
  'onboarding.timer-wifi.why': 'Está abierto unos minutos después de encender el programador.',
  'onboarding.device.begin-pairing-process':
    'Abre los ajustes de Wi-Fi de tu celular.\nElige la red que empieza con “%1$s”.\nQuédate en ella, aunque tu celular diga que no tiene internet.\nRegresa aquí.',
  'onboarding.timer-wifi.open-settings': 'Abrir los ajustes de Wi-Fi',
  'onboarding.device.im-connected': 'Ya me conecté',
  'onboarding.timer-wifi.no-answer':
    'El programador no responde. Revisa que tu celular siga en su Wi-Fi e inténtalo de nuevo.',
  'onboarding.timer-wifi.local-network':
    'Revisa también los ajustes de tu celular: la app necesita “Red local”.',
};
