/*
 * Provides the French wording for getting a device online by Wi-Fi, cable, mobile network or a
 * hub, including the progress, failure and fallback texts of each route. The texts form short
 * conversations: a step is announced, a failure names what was reached, and a companion text gives
 * the next thing to try. Since these parts sit under separate keys, their pronouns and tone depend
 * on being shown together. The table itself holds no order or state; the calling code decides
 * which text follows which. The sole value inserted here is a network name, always as argument 1.
 */
import type * as english from '../en/network';
import type { TextsOf } from '../languages';

/**
 * Throughout, 'il' and 'l’' stand for the device, so a sentence about something else has to name
 * it. 'fixed-address' begins 'Si elle n’attribue pas', where 'elle' is the 'box' named in
 * 'restart-router'; shown alone or reordered, it loses its subject. Progress steps are infinitives
 * without a full stop ('S’y connecter', 'Le présenter à votre hub'), so a new step should keep
 * that form. Failure texts mark how far the device got: refused by the network, inside it but
 * finding nothing on the Internet, or unable to reach the service. Merging them would send users
 * to check the wrong thing.
 */
export const network: TextsOf<'fr', typeof english.network> = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Restez à côté. Cela prend jusqu’à une minute.',
  'onboarding.network-connected.loading-network-info': 'Tout préparer',
  'onboarding.network-connected.connecting-to-device': 'S’y connecter',
  'onboarding.network-connected.retrieving-device-info': 'Demander ce qu’il sait faire',
  'onboarding.network-connected.scanning-for-wi-fi': 'Chercher des réseaux Wi-Fi',
  'onboarding.network-connect.failed-title': 'Pas encore connecté',
  'onboarding.network-connected.loading-network-error':
    'Votre téléphone n’a pas pu joindre notre service. Rien n’est perdu.',
  'onboarding.network-connect.check-internet': 'Vérifiez que votre téléphone a Internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'Il ne répond pas. Rien n’est perdu.',
  'onboarding.network-connect.stand-near': 'Placez-vous à moins de trois pas.',
  'onboarding.network-connect.check-light': 'Vérifiez que son voyant est allumé.',
  'onboarding.network-connect.or-reset': 'Toujours pas de réponse\u00A0? Réinitialisez-le, puis continuez.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'Il n’a pas pu chercher de réseaux Wi-Fi. Restez à côté, puis relancez la recherche.',

  'onboarding.ap.connect.choose-network': 'Quel Wi-Fi peut-il utiliser\u00A0?',
  'onboarding.ap.connect.why': 'Vous pourrez alors vous en occuper de partout.',
  'onboarding.ap.connect.no-password': 'Sans mot de passe',
  'onboarding.ap.connect.strongest': 'Le plus fort à proximité',
  'onboarding.ap.connect.none-found':
    'Il ne capte aucun Wi-Fi ici. Rapprochez-le de votre box, ou saisissez le nom vous-même.',
  'onboarding.ap.connect.search-again': 'Chercher encore',
  'onboarding.ap.connect.searching': 'Recherche de réseaux Wi-Fi…',
  'onboarding.ap.connect.advanced': 'Saisir moi-même',
  'onboarding.ap.connect.connect-to-network': 'Connecter',
  'onboarding.ap.connect.password-required': 'Ce Wi-Fi demande son mot de passe.',
  'onboarding.ap.connect.which-by-name': 'Comment s’appelle votre Wi-Fi\u00A0?',
  'onboarding.ap.connect.network-ssid': 'Nom du Wi-Fi',
  'onboarding.ap.connect.use-dhcp': 'Adresse donnée par la box',
  'onboarding.ap.connect.use-dhcp-help': 'Laissez activé, sauf si votre réseau n’attribue pas d’adresses.',
  'onboarding.ap.connect.ip-address': 'Adresse',
  'onboarding.ap.connect.subnet-mask': 'Masque de sous-réseau',
  'onboarding.ap.connect.gateway': 'Passerelle',
  'onboarding.ap.connect.primary-dns': 'Premier serveur DNS',
  'onboarding.ap.connect.secondary-dns': 'Second serveur DNS',
  'onboarding.ap.connect.not-an-address': 'Quatre nombres jusqu’à 255, comme 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Choisir un Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Le retenir pour mon prochain appareil',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Continuer sans Wi-Fi\u00A0?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'Vous ne pourrez alors l’utiliser que de près, en Bluetooth. Vous pourrez le connecter à votre Wi-Fi plus tard.',
  'onboarding.network-connect.without-wifi': 'Continuer sans Wi-Fi',
  'onboarding.network-connect.skip-wifi': 'Sans Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Choisir un Wi-Fi',

  'onboarding.network-connect.back-online': 'En attente de sa connexion…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'Votre téléphone n’a pas Internet. Vérifiez qu’il est revenu sur votre propre Wi-Fi, puis réessayez.',
  'onboarding.network-connect.joining': 'Il rejoint «\u00A0%1$s\u00A0». Cela prend jusqu’à une minute.',
  'onboarding.network-connect.not-in-wifi': 'Pas encore sur le Wi-Fi',
  'onboarding.network-connected.unable-to-join-check-password':
    '«\u00A0%1$s\u00A0» ne l’a pas laissé entrer. Le plus souvent, c’est une faute de frappe dans le mot de passe.',
  'onboarding.network-connect.see-password':
    'Touchez l’œil pour voir ce que vous tapez. Les majuscules comptent.',
  'onboarding.network-connected.unable-to-join-check-configuration':
    'Il n’a pas pu rejoindre «\u00A0%1$s\u00A0».',
  'onboarding.network-connect.restart-router': 'Éteignez votre box, rallumez-la et attendez deux minutes.',
  'onboarding.network-connect.fixed-address':
    'Si elle n’attribue pas d’adresses, saisissez-en une vous-même.',
  'onboarding.network-connect.no-cable': 'Aucun câble réseau n’est branché.',
  'onboarding.network-connect.no-cable-help': 'Enfoncez les deux bouts jusqu’au clic, puis réessayez.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'Il est dans votre réseau, mais ne trouve rien sur Internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'Il est dans votre réseau, mais n’arrive pas à joindre notre service.',
  'onboarding.network-connect.check-internet-there': 'Vérifiez que d’autres appareils y ont Internet.',
  'onboarding.network-connected.check-wifi-router': 'Il n’est pas arrivé en ligne en une minute.',

  'onboarding.network-connect.your-network': 'votre réseau',
  'onboarding.network-connect.ethernet.connecting-description':
    'Il se connecte par son câble. Cela prend jusqu’à une minute.',
  'onboarding.network-connect.ethernet.configure-manually': 'Saisir une adresse',
  'onboarding.network-connect.ethernet-nav-title': 'Câble réseau',
  'onboarding.network-connect.ethernet.address-question': 'Quelle adresse peut-il utiliser\u00A0?',
  'onboarding.network-connect.ethernet.address-why': 'Utile seulement si le réseau n’en attribue pas.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'Il est en ligne',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'Son câble le relie à Internet. Vous pouvez vous en occuper de partout.',
  'onboarding.network-connect.configure-ip-address': 'Lui donner une adresse fixe',

  'onboarding.network-connect.connecting-to-cellular':
    'Il cherche son réseau mobile. Cela prend jusqu’à une minute.',
  'onboarding.network-connect.without-cellular': 'Continuer sans',
  'onboarding.network-connect.cellular-not-installed': 'Le module de réseau mobile n’est pas en place',
  'onboarding.network-connect.cellular-not-installed-help': 'Enfoncez-le jusqu’au clic, puis réessayez.',
  'onboarding.preinstruction.pdg.insert-sim': 'Aucune carte SIM trouvée',
  'onboarding.network-connect.insert-sim-help':
    'Enfoncez la carte dans son module jusqu’au clic, puis réessayez.',
  'onboarding.network-connect.cellular-unknown-error':
    'Le module de réseau mobile ne fonctionne pas comme il faut',
  'onboarding.network-connect.cellular-unknown-error-help': 'Retirez-le et remettez-le, puis réessayez.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'Son logiciel est trop ancien pour le réseau mobile. Connectez-le d’abord en Wi-Fi ou par câble, et mettez-le à jour.',

  'onboarding.connect-mesh.how-to-connect': 'Voulez-vous l’utiliser de partout\u00A0?',
  'onboarding.connect-mesh.why': 'Votre hub peut le connecter à Internet.',
  'onboarding.connect-mesh.connect-wifi': 'Oui, par mon hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Seulement de près, en Bluetooth',
  'onboarding.connect-mesh.select-group': 'Quel hub doit-il utiliser\u00A0?',
  'onboarding.connect-mesh.select-group-help': 'Le plus proche est celui qui l’entend le mieux.',
  'onboarding.connect-mesh.must-be-in-range': 'Vous ne pourrez l’utiliser qu’à proximité.',
  'onboarding.connect-mesh.i-understand': 'Bluetooth seul',
  'onboarding.connect-mesh.bluetooth-only': 'Seulement en Bluetooth\u00A0?',
  'onboarding.connect-mesh.connecting': 'S’y connecter',
  'onboarding.connect-mesh.joining': 'Le présenter à votre hub',
  'onboarding.connect-mesh.saving-device-group': 'L’enregistrer avec votre hub',
  'onboarding.connect-mesh.success-title': 'Il fait maintenant équipe avec votre hub',
  'onboarding.connect-mesh.success-text': 'Vous pouvez arroser de partout.',
  'onboarding.connect-mesh.configure-device': 'Suivant',

  'onboarding.network-connect.connecting-hub': 'Votre hub tend l’oreille…',
  'onboarding.network-connect.bt-connected': 'Votre hub l’entend à peine',
  'onboarding.network-connect.topology-wifi': 'Rapprochez-les l’un de l’autre pour l’utiliser de partout.',
  'onboarding.network-connect.connect-via-wifi': 'Trouver une meilleure place',
  'onboarding.network-connect.continue-via-bt': 'L’utiliser en Bluetooth seul',
  'onboarding.network-connect.improve-dp-signal': 'Rapprochez-les',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Déplacez votre hub, ou l’appareil, jusqu’à ce que le signal soit bon. Les murs épais l’affaiblissent.',
  'onboarding.device.connection-strength-good': 'Votre hub l’entend bien',
  'onboarding.device.connection-strength-bad': 'Votre hub l’entend à peine',
  'onboarding.device.connection-strength-unknown': 'Écoute…',
  'onboarding.network-connected.dp-connected-success': 'Il est prêt pour le Bluetooth',
  'onboarding.network-connected.add-a-hub': 'Avec un hub, vous pourriez aussi l’utiliser de partout.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Votre hub l’entend bien',
  'onboarding.network-connected.wifi-dp-connected-message': 'Vous pouvez l’utiliser de partout.',
  'onboarding.network-connected.sensor-connected-message': 'Il peut vous prévenir partout.',
};
