/*
 * Covers, in Spanish, the device list and map, moving a device to another hub, and sharing a
 * device with other people. Access codes work in both directions: someone who may share creates a
 * code for a guest or manager, or the person who wants access creates one and sends it to the
 * owner. The texts describe what managers and guests may do, so they have to follow the rights the
 * app really grants. Giving access to the water valve is asked separately, because it affects the
 * whole house.
 */
import type * as english from '../en/sharing';
import type { TextsOf } from '../languages';

/**
 * '%1$[dispositivo|dispositivos]' picks a word by the same argument that prints the count: 1 reads
 * "1 dispositivo", 3 reads "3 dispositivos". The move failures differ in where the device ends up:
 * out-of-reach and put-back leave it with its old hub, unfinished leaves it between hubs, and
 * not-heard means it did move. Mixing them up would send the user to the wrong hub. 'not-revoked'
 * and 'not-saved' claim no failure, only an unknown outcome. "Seis letras y números" and the
 * one-day limit in 'revoke-info' are fixed in the text, so they must change along with the
 * behaviour they describe.
 */
export const sharing: TextsOf<'es', typeof english.sharing> = {
  'devices.add': 'Agregar un dispositivo',
  'connect-device': 'Configurar un dispositivo',
  'devices.core.get-access': 'Tengo un código',
  map: 'Mapa',
  'devices.count': '%1$s dispositivos',
  'devices.not-on-map': 'Sin lugar en el mapa: %1$s',
  'devices.none-on-map': 'Aún no hay nada que mostrar',
  'devices.none-on-map.text': 'Ponles una dirección a tus dispositivos y los verás aquí.',

  'device-groups.none': 'Aún no hay ningún hub',
  'device-groups.none.text':
    'Aquí aparecen los dispositivos que se conectan por un hub, cada uno con el suyo.',
  'device-group-name-format': 'Grupo de %1$s',
  'device-group-devices': '%1$s %1$[dispositivo|dispositivos]',
  unbridged: 'Sin hub',
  'device-details.group-devices': 'Grupo de dispositivos',
  'device-groups.members': 'Dispositivos en este hub',
  'device-groups.run-mode': 'Riego: %1$s',
  'last-connected': 'Última conexión: %1$s',

  'device-details.move-to-device-group': 'Pasar a otro hub',
  'device-details.choose-device-group': '¿Qué hub debe usar?',
  'device-details.choose-device-group-to-join':
    'El más cercano lo escucha mejor. Quédate a su lado mientras se cambia.',
  'device-details.no-device-groups': 'No hay otro hub',
  'device-details.no-device-groups.text': 'Configura primero otro hub. Después podrá pasarse a él.',
  'device-details.move': 'Pasarlo',
  'device-details.moving': 'Pasando a su nuevo hub…',
  'device-details.moving.text': 'Quédate cerca. Tarda más o menos un minuto.',
  'device-details.move-failed': 'No se pasó',
  'device-details.move-failed.not-loaded':
    'No pudimos consultar sus hubs. Revisa tu conexión a internet e inténtalo de nuevo.',
  'device-details.move-failed.no-hub': 'Este hub no puede recibir nada. Elige otro.',
  'device-details.move-failed.watering': 'Ahora está regando. Detén primero el agua e inténtalo de nuevo.',
  'device-details.move-failed.out-of-reach':
    'Tu celular no lo alcanza. Ponte a su lado e inténtalo de nuevo. Se queda con su hub anterior.',
  'device-details.move-failed.put-back': 'Algo salió mal en el camino. Está otra vez con su hub anterior.',
  'device-details.move-unfinished': 'Falta un poco',
  'device-details.move-failed.unfinished':
    'Dejó su hub anterior, pero aún no encuentra el nuevo. Ponte a su lado e inténtalo de nuevo.',
  'device-details.move-failed.not-heard': 'Se pasó, pero su nuevo hub no lo escucha. Acerca uno al otro.',

  'device-details.device-sharing.you-own-device': '%1$s es tuyo.',
  'device-details.device-sharing.who-owns-device': '%1$s es de %2$s.',
  'device-details.device-sharing.not-yours': '%1$s se comparte contigo.',
  'device-details.device-sharing.not-a-manager': 'No puedes compartir este dispositivo',
  'device-details.device-sharing.not-a-manager.text': 'Solo pueden su dueño y sus encargados.',
  'device-details.device-sharing.managers': 'Encargados',
  'device-details.device-sharing.guests': 'Invitados',
  'device-details.device-sharing.grant-access': 'Agregar a alguien',
  'device-details.device-sharing.add-manager': 'Agregar encargado',
  'device-details.device-sharing.add-guest': 'Agregar invitado',
  'device-details.device-sharing.request-access': 'Usar el dispositivo de alguien',
  'device-details.device-sharing.waits-for-guest': 'Espera a su invitado. Toca para copiar',
  'device-details.device-sharing.revoke-access': 'Quitar el acceso',
  'device-details.device-sharing.revoke?': '¿Quitar el acceso de %1$s?',
  'device-details.device-sharing.revoke-info':
    'Ya no podrá usar el dispositivo. Mientras su teléfono siga sin conexión, todavía puede alcanzarlo de cerca, un día como máximo.',
  'device-details.device-sharing.revoke-code?': '¿Anular este código?',
  'device-details.device-sharing.revoke-code-info': 'Después, nadie podrá usarlo.',
  'device-details.device-sharing.not-revoked': 'No sabemos si funcionó. Inténtalo de nuevo en un momento.',
  'device-details.device-sharing.not-saved': 'No sabemos si funcionó. Inténtalo de nuevo en un momento.',

  'device-details.device-sharing.manger': 'Encargado',
  'device-details.device-sharing.guest': 'Invitado',
  'device-details.device-sharing.manager-can': 'Los encargados riegan, cambian ajustes y dan acceso a otros.',
  'device-details.device-sharing.guest-can': 'Los invitados riegan y cambian ajustes.',
  'device-details.device-sharing.generate-access-code': 'Crear un código',
  'device-details.device-sharing.submit-code': 'Dar acceso',
  'device-details.device-sharing.get-code-instructions':
    'En la app, esa persona presiona “Me dieron un código” y lo escribe.',
  'device-details.device-sharing.their-code': 'Si te dieron un código, escríbelo aquí',
  'device-details.device-sharing.their-code-hint': 'Seis letras y números',
  'device-details.device-sharing.code-refused': 'Este código no funciona. Quizá ya se usó: pide uno nuevo.',
  'device-details.device-sharing.not-let-in':
    'No pudimos dar el acceso. Revisa tu conexión a internet e inténtalo de nuevo.',
  'device-details.device-sharing.own-code': 'No tengo: crear uno para el dueño',
  'device-details.device-sharing.own-code-instructions':
    'Envíaselo al dueño. Lo escribe donde comparte su dispositivo, y ya puedes usarlo.',
  'access-code.copied': 'Copiado. Ahora envíalo.',
  'access-code.press-to-copy': 'Toca para copiar',
  'access-code.none-made': 'No recibimos ningún código. Revisa tu conexión a internet e inténtalo de nuevo.',

  'derovive.share-valve?': '¿Compartir también la válvula de agua?',
  'derovive.share-valve': 'Compartirla',
  'derovive.grant-access-confirmation': 'Entonces podrá cortar toda el agua de tu casa y volver a abrirla.',
  'device-detials.device-sharing.share-derovive': 'También puede abrir y cerrar la válvula de agua',
};
