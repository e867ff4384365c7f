/*
 * Contains the Spanish text for two outside accounts a user can link: a water meter, and valves
 * that cut the water to a whole house. The meter needs little more than connect, disconnect and
 * failure messages. The valve part is larger: linking the account, choosing which devices it works
 * with, deciding what triggers it, opening or closing it by hand, and unlinking. A few general
 * keys such as 'setup', 'water' and 'are-you-sure?' sit among them without a partner prefix. As in
 * the sibling tables, the annotation is the only link to the English texts.
 */
import type * as english from '../en/partners';
import type { TextsOf } from '../languages';

/**
 * The trigger labels run in two directions. The two 'shutoff-on' keys close the valve because of a
 * sensor or a timer, whereas 'derovive.off-mode-on-shutoff' switches the timer off because the
 * water is cut. Unlinking also has two scopes: 'derovive.remove-device-confirm' speaks of one
 * valve, 'derovive.unlink-account-info' of all of them and adds that they stay as they are, so an
 * open valve remains open. 'derovive.main-shut-off-confirm' must keep saying that the whole house
 * loses water until the valve is reopened, since that is the consequence being confirmed. The one
 * placeholder is in 'flume.last-seen', where "ayer" would give "Visto: ayer".
 */
export const partners: TextsOf<'es', typeof english.partners> = {
  flume: 'Flume',
  'flume.integration': 'Medidor de agua',
  'flume.connect': 'Conectar un medidor Flume',
  'flume.disconnect': 'Desconectar Flume',
  'flume.meter': 'Medidor de agua',
  'flume.last-seen': 'Visto: %1$s',
  'flume.not-reached':
    'No pudimos abrir la página de Flume. Revisa tu conexión a internet e inténtalo de nuevo.',
  'flume.not-disconnected': 'Flume sigue conectado. Revisa tu conexión a internet e inténtalo de nuevo.',

  'my-tavlo.integrations.derovive.account-integration': 'Válvulas de agua',
  'my-tavlo.integrations.derovive.settings': 'Válvulas Derovive',
  'my-tavlo.integrations.derovive.connect': 'Conectar válvulas Derovive',
  'my-tavlo.integrations.derovive.devices': 'Tus válvulas',
  'my-tavlo.integrations.derovive.no-devices.message.title': 'Aún no hay válvulas',
  'my-tavlo.integrations.derovive.no-devices.message.text':
    'Agrega primero tu válvula en la app de Derovive; después aparecerá aquí.',
  'my-tavlo.integrations.derovive.no-devices.message.button': 'Obtener la app de Derovive',
  'my-tavlo.integrations.derovive.select-devices-to-connect': '¿Con qué dispositivos debe funcionar?',
  'my-tavlo.integrations.derovive.devices-events': 'Funciona con',
  'my-tavlo.integrations.derovive.edit': 'Elegir dispositivos',
  'derovive.no-devices': 'Aún con ninguno de tus dispositivos. Solo se cierra cuando tú se lo pides.',
  setup: 'Configurar',
  water: 'Agua',
  'save-anyways': 'Guardar de todos modos',
  'are-you-sure?': '¿Seguro?',
  'derovive.connected': 'Conectado',
  'derovive.setup': 'Válvula de agua',
  'derovive.your-derovive-connected': 'Ahora tu válvula cuida el agua',
  'derovive.visible-in-switch-device': 'También la encuentras entre tus dispositivos.',
  'derovive.trigger-events': '¿Qué debe pasar?',
  'derovive.shutoff-on-flood-alert': 'Cortar el agua cuando este sensor detecte agua',
  'derovive.shutoff-on-water-failure': 'Cortar el agua cuando la válvula de este programador no cierre',
  'derovive.off-mode-on-shutoff': 'Apagar este programador mientras el agua esté cortada',
  'derovive.switch-water-source-info': 'Para toda la casa',
  'derovive.main-shut-off-confirm':
    'Entonces no habrá agua en toda la casa hasta que vuelvas a abrir la válvula.',
  'derovive.shut': 'Cortar el agua',
  'derovive.updating-derovive-valve': 'Válvula de agua',
  'derovive.opening-valve': 'La válvula se está abriendo…',
  'derovive.closing-valve': 'La válvula se está cerrando…',
  'derovive.valve-silent': 'La válvula no giró. Revisa que tenga corriente e inténtalo de nuevo.',
  'derovive.unlink': 'Desconectar',
  'derovive.unlink-device': 'Desconectar esta válvula',
  'derovive.remove-device-confirm': 'Ningún dispositivo volverá a cerrar esta válvula.',
  'derovive.unlink-account': 'Desconectar Derovive',
  'derovive.unlink-account-info':
    'Tus válvulas se quedan como están, y ningún dispositivo volverá a cerrarlas.',
  'derovive.not-unlinked': 'Sigue conectado. Revisa tu conexión a internet e inténtalo de nuevo.',
  'derovive.not-reached':
    'No pudimos abrir la página de Derovive. Revisa tu conexión a internet e inténtalo de nuevo.',
  'derovive.warnings.timer-not-connected-title': 'Un dispositivo está fuera de alcance',
  'derovive.warnings.timer-not-connected-message':
    'Uno de los dispositivos elegidos no tiene conexión. Mientras siga así, la válvula no puede funcionar con él.',
};
