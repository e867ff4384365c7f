/*
 * Holds French text for a user's set of devices: the map, hubs and the devices they connect,
 * moving a device to another hub, and sharing access. Sharing runs in two directions. Someone who
 * may share can create a code for another person to enter, or a person without a code can create
 * one and send it to the owner, who enters it. Managers and guests differ in one stated right:
 * managers can also give access to others. Sharing a water valve is asked separately, because it
 * lets the other person cut water to the whole house.
 */
import type * as english from '../en/sharing';
import type { TextsOf } from '../languages';

/**
 * In device-group-devices the bracket offers singular and plural for the same first argument: 1
 * reads "1 appareil", 3 reads "3 appareils". The move messages describe different end states and
 * must not be swapped: out-of-reach means it stayed with the old hub, put-back that it returned
 * there, unfinished that it left without finding the new one, and not-heard that it changed but
 * the new hub does not hear it. In who-owns-device the device comes first and its owner second.
 * Limits such as six characters, about a minute and one day are written as words, so they need
 * editing if the behaviour changes.
 */
export const sharing: TextsOf<'fr', typeof english.sharing> = {
  'devices.add': 'Ajouter un appareil',
  'connect-device': 'Configurer un appareil',
  'devices.core.get-access': 'J’ai un code',
  map: 'Carte',
  'devices.count': '%1$s appareils',
  'devices.not-on-map': 'Sans place sur la carte\u00A0: %1$s',
  'devices.none-on-map': 'Rien à montrer pour l’instant',
  'devices.none-on-map.text': 'Donnez une adresse à vos appareils, et vous les verrez ici.',

  'device-groups.none': 'Pas encore de hub',
  'device-groups.none.text': 'Les appareils connectés par un hub s’affichent ici, chacun avec son hub.',
  'device-group-name-format': 'Groupe de %1$s',
  'device-group-devices': '%1$s %1$[appareil|appareils]',
  unbridged: 'Sans hub',
  'device-details.group-devices': 'Groupe d’appareils',
  'device-groups.members': 'Appareils sur ce hub',
  'device-groups.run-mode': 'Arrosage\u00A0: %1$s',
  'last-connected': 'Dernière connexion\u00A0: %1$s',

  'device-details.move-to-device-group': 'Passer à un autre hub',
  'device-details.choose-device-group': 'Quel hub doit-il utiliser\u00A0?',
  'device-details.choose-device-group-to-join':
    'Le plus proche est celui qui l’entend le mieux. Restez à côté pendant le changement.',
  'device-details.no-device-groups': 'Pas d’autre hub',
  'device-details.no-device-groups.text': 'Configurez d’abord un autre hub. Il pourra ensuite y passer.',
  'device-details.move': 'Changer de hub',
  'device-details.moving': 'Passage à son nouveau hub…',
  'device-details.moving.text': 'Restez à côté. Cela prend environ une minute.',
  'device-details.move-failed': 'Il n’a pas changé de hub',
  'device-details.move-failed.not-loaded':
    'Impossible de charger ses hubs. Vérifiez votre connexion Internet, puis réessayez.',
  'device-details.move-failed.no-hub': 'Ce hub ne peut rien accueillir. Choisissez-en un autre.',
  'device-details.move-failed.watering': 'Il arrose en ce moment. Arrêtez d’abord l’eau, puis réessayez.',
  'device-details.move-failed.out-of-reach':
    'Votre téléphone n’arrive pas à le joindre. Placez-vous à côté, puis réessayez. Il reste avec son ancien hub.',
  'device-details.move-failed.put-back': 'Un problème est survenu en route. Il est revenu à son ancien hub.',
  'device-details.move-unfinished': 'Pas tout à fait fini',
  'device-details.move-failed.unfinished':
    'Il a quitté son ancien hub, mais n’a pas encore trouvé le nouveau. Placez-vous à côté, puis réessayez.',
  'device-details.move-failed.not-heard':
    'Il a changé de hub, mais le nouveau ne l’entend pas. Rapprochez-les l’un de l’autre.',

  'device-details.device-sharing.you-own-device': '%1$s est à vous.',
  'device-details.device-sharing.who-owns-device': '%1$s appartient à %2$s.',
  'device-details.device-sharing.not-yours': '%1$s est partagé avec vous.',
  'device-details.device-sharing.not-a-manager': 'Vous ne pouvez pas partager cet appareil',
  'device-details.device-sharing.not-a-manager.text':
    'Seuls son propriétaire et ses gestionnaires le peuvent.',
  'device-details.device-sharing.managers': 'Gestionnaires',
  'device-details.device-sharing.guests': 'Invités',
  'device-details.device-sharing.grant-access': 'Ajouter quelqu’un',
  'device-details.device-sharing.add-manager': 'Ajouter un gestionnaire',
  'device-details.device-sharing.add-guest': 'Ajouter un invité',
  'device-details.device-sharing.request-access': 'Utiliser l’appareil de quelqu’un',
  'device-details.device-sharing.waits-for-guest': 'Attend son invité. Touchez pour copier',
  'device-details.device-sharing.revoke-access': 'Retirer l’accès',
  'device-details.device-sharing.revoke?': 'Retirer l’accès de %1$s\u00A0?',
  'device-details.device-sharing.revoke-info':
    'Cette personne ne pourra plus utiliser l’appareil. Tant que son téléphone est hors ligne, il peut encore l’atteindre de près, pendant un jour au plus.',
  'device-details.device-sharing.revoke-code?': 'Annuler ce code\u00A0?',
  'device-details.device-sharing.revoke-code-info': 'Ensuite, personne ne pourra plus l’utiliser.',
  'device-details.device-sharing.not-revoked':
    'Nous ne savons pas si cela a fonctionné. Réessayez dans un instant.',
  'device-details.device-sharing.not-saved':
    'Nous ne savons pas si cela a fonctionné. Réessayez dans un instant.',

  'device-details.device-sharing.manger': 'Gestionnaire',
  'device-details.device-sharing.guest': 'Invité',
  'device-details.device-sharing.manager-can':
    'Les gestionnaires arrosent, changent les réglages et donnent accès à d’autres.',
  'device-details.device-sharing.guest-can': 'Les invités arrosent et changent les réglages.',
  'device-details.device-sharing.generate-access-code': 'Créer un code',
  'device-details.device-sharing.submit-code': 'Donner accès',
  'device-details.device-sharing.get-code-instructions':
    'Dans l’app, la personne appuie sur «\u00A0On m’a donné un code\u00A0» et le saisit.',
  'device-details.device-sharing.their-code': 'Si on vous a donné un code, saisissez-le ici',
  'device-details.device-sharing.their-code-hint': 'Six lettres et chiffres',
  'device-details.device-sharing.code-refused':
    'Ce code ne fonctionne pas. Il a peut-être déjà servi\u00A0: demandez-en un autre.',
  'device-details.device-sharing.not-let-in':
    'Impossible de donner accès. Vérifiez votre connexion Internet, puis réessayez.',
  'device-details.device-sharing.own-code': 'Je n’en ai pas\u00A0: en créer un pour le propriétaire',
  'device-details.device-sharing.own-code-instructions':
    'Envoyez-le au propriétaire. Il le saisit là où il partage son appareil, et vous pourrez l’utiliser.',
  'access-code.copied': 'Copié. Envoyez-le.',
  'access-code.press-to-copy': 'Touchez pour copier',
  'access-code.none-made':
    'Nous n’avons pas reçu de code. Vérifiez votre connexion Internet, puis réessayez.',

  'derovive.share-valve?': 'Partager aussi la vanne d’eau\u00A0?',
  'derovive.share-valve': 'La partager',
  'derovive.grant-access-confirmation':
    'Cette personne pourra alors couper toute l’eau de votre maison, et la rouvrir.',
  'device-detials.device-sharing.share-derovive': 'Peut aussi manœuvrer la vanne d’eau',
};
