/*
 * Supplies the French wording for two linked water services: a flow meter and shut-off valves. The
 * object is plain data looked up by string key, and both imports are type-only, so they vanish at
 * compile time and bring no English text along at run time. The valve strings follow a user's
 * path: connect the account, choose which devices work with a valve, decide what makes it shut,
 * open or close it by hand, then unlink. The failure texts for opening a page or disconnecting
 * tell the reader to check the Internet connection and try again.
 */
import type * as english from '../en/partners';
import type { TextsOf } from '../languages';

export const partners: TextsOf<'fr', typeof english.partners> = {
  flume: 'Flume',
  'flume.integration': 'Compteur d’eau',
  'flume.connect': 'Connecter un compteur Flume',
  'flume.disconnect': 'Déconnecter Flume',
  'flume.meter': 'Compteur d’eau',
  'flume.last-seen': 'Vu\u00A0: %1$s',
  'flume.not-reached':
    'Impossible d’ouvrir la page de Flume. Vérifiez votre connexion Internet, puis réessayez.',
  'flume.not-disconnected': 'Flume est toujours connecté. Vérifiez votre connexion Internet, puis réessayez.',

  'my-tavlo.integrations.derovive.account-integration': 'Vannes d’eau',
  'my-tavlo.integrations.derovive.settings': 'Vannes Derovive',
  'my-tavlo.integrations.derovive.connect': 'Connecter des vannes Derovive',
  'my-tavlo.integrations.derovive.devices': 'Vos vannes',
  'my-tavlo.integrations.derovive.no-devices.message.title': 'Pas encore de vannes',
  'my-tavlo.integrations.derovive.no-devices.message.text':
    'Ajoutez d’abord votre vanne dans l’app Derovive\u00A0; elle apparaîtra ensuite ici.',
  'my-tavlo.integrations.derovive.no-devices.message.button': 'Obtenir l’app Derovive',
  'my-tavlo.integrations.derovive.select-devices-to-connect':
    'Avec quels appareils doit-elle fonctionner\u00A0?',
  'my-tavlo.integrations.derovive.devices-events': 'Fonctionne avec',
  'my-tavlo.integrations.derovive.edit': 'Choisir des appareils',
  'derovive.no-devices':
    'Aucun de vos appareils pour l’instant. Elle ne se ferme que quand vous le demandez.',
  setup: 'Configurer',
  water: 'Eau',
  'save-anyways': 'Enregistrer quand même',
  'are-you-sure?': 'Vous confirmez\u00A0?',
  'derovive.connected': 'Connecté',
  'derovive.setup': 'Vanne d’eau',
  'derovive.your-derovive-connected': 'Votre vanne veille maintenant sur l’eau',
  'derovive.visible-in-switch-device': 'Vous la trouvez aussi parmi vos appareils.',
  'derovive.trigger-events': 'Que doit-il se passer\u00A0?',
  'derovive.shutoff-on-flood-alert': 'Couper l’eau quand ce détecteur trouve de l’eau',
  'derovive.shutoff-on-water-failure': 'Couper l’eau quand la vanne de ce programmateur ne se ferme pas',
  'derovive.off-mode-on-shutoff': 'Désactiver ce programmateur tant que l’eau est coupée',
  'derovive.switch-water-source-info': 'Pour toute la maison',
  'derovive.main-shut-off-confirm':
    'Il n’y aura plus d’eau dans toute la maison jusqu’à ce que vous rouvriez la vanne.',
  'derovive.shut': 'Couper l’eau',
  'derovive.updating-derovive-valve': 'Vanne d’eau',
  'derovive.opening-valve': 'La vanne s’ouvre…',
  'derovive.closing-valve': 'La vanne se ferme…',
  'derovive.valve-silent': 'La vanne n’a pas tourné. Vérifiez qu’elle est alimentée, puis réessayez.',
  'derovive.unlink': 'Déconnecter',
  'derovive.unlink-device': 'Déconnecter cette vanne',
  'derovive.remove-device-confirm': 'Plus aucun appareil ne fermera cette vanne.',
  'derovive.unlink-account': 'Déconnecter Derovive',
  'derovive.unlink-account-info':
    'Vos vannes restent comme elles sont, et plus aucun appareil ne les fermera.',
  'derovive.not-unlinked': 'La connexion existe toujours. Vérifiez votre connexion Internet, puis réessayez.',
  'derovive.not-reached':
    'Impossible d’ouvrir la page de Derovive. Vérifiez votre connexion Internet, puis réessayez.',
  'derovive.warnings.timer-not-connected-title': 'Un appareil est injoignable',
  'derovive.warnings.timer-not-connected-message':
    'L’un des appareils choisis n’est pas connecté. Tant que c’est le cas, la vanne ne peut pas fonctionner avec lui.',
};
