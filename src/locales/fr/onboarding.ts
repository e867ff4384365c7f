/*
 * Gives the French wording for adding a device, from the list of things to have at hand to the
 * closing message. Two routes begin here: setting up a new device, or opening someone else's with
 * a code. The first continues through choosing the product, preparing the hardware, saving, naming
 * and locating it. Later texts come in variants for gardens, hubs and water detectors, because a
 * phrase such as 'votre jardin' would not fit a device that watches over a house. No entry takes
 * an argument, so these strings can be shown as they stand, without placeholder substitution.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

export const onboarding: TextsOf<'fr', typeof english.onboarding> = {
  onboarding: 'Votre appareil',
  'lets-get-started': 'Configurons-le ensemble',
  'onboarding.ten-minutes': 'Une dizaine de minutes, étape par étape.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'À avoir sous la main',
  'onboarding.at-hand.device': 'Le nouvel appareil, allumé',
  'onboarding.at-hand.bluetooth': 'Votre téléphone, Bluetooth activé',
  'onboarding.at-hand.wifi': 'Le mot de passe de votre Wi-Fi',
  'onboarding.getting-started.this-is-a-new-device': 'Configurer un appareil',
  'onboarding.getting-started.i-have-a-code': 'On m’a donné un code',

  'onboarding.sharing.question': 'Quel est ce code\u00A0?',
  'onboarding.sharing.why': 'Le propriétaire de l’appareil le trouve dans «\u00A0Partage\u00A0».',
  'access-code': 'Code',
  submit: 'Ouvrir l’appareil',
  'onboarding.getting-started.code-refused':
    'Ce code ne fonctionne pas. Il a peut-être déjà servi\u00A0: demandez-en un autre au propriétaire.',
  'onboarding.getting-started.acquire-access-error':
    'Impossible d’ouvrir l’appareil. Vérifiez votre connexion Internet, puis réessayez.',
  'derovive.grant-access-finished':
    'Vous pouvez aussi ouvrir et fermer la vanne qui coupe l’eau de cette maison.',

  'onboarding.select-product': 'Lequel avez-vous\u00A0?',
  'onboarding.code-on-label': 'Son code est sur l’étiquette, au dos.',
  'device.name.rk42': 'Programmateur d’extérieur',
  'device.name.rk40': 'Programmateur d’intérieur',
  'device.name.rk41': 'Programmateur Wi-Fi',
  'device.name.dp41+tl1': 'Programmateur de robinet et hub',
  'device.name.dp41': 'Programmateur de robinet avec débitmètre',
  'device.name.dp41g2': 'Programmateur de robinet avec débitmètre',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Programmateur de robinet',
  'device.name.flood-sensors': 'Détecteurs d’eau',
  'device.name.jnv': 'Contrôleur',
  'device.name.pdg': 'Système de surveillance',

  'onboarding.preinstruction.pdg.insert-cellular': 'Enfoncez le module de réseau mobile jusqu’au clic',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Branchez les modules de vos vannes et capteurs',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Raccordez les fils de chaque vanne',
  'onboarding.preinstruction.pdg.install-batteries': 'Mettez les piles et fermez le couvercle',
  'onboarding.preinstruction.jnv.using-cellular?': 'A-t-il une carte SIM\u00A0?',
  'onboarding.preinstruction.jnv.why-cellular': 'Il se connecte alors par le réseau mobile.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Enfoncez le module de réseau mobile jusqu’au clic, puis allumez le contrôleur',

  'onboarding.step-failed': 'Cela n’a pas marché. Rien n’est perdu\u00A0: réessayez.',
  'onboarding.saving-device': 'Enregistrement de votre appareil…',
  'onboarding.opening-garden': 'Ouverture de votre jardin…',
  'device.save.error':
    'Impossible d’enregistrer votre appareil. Vérifiez votre connexion Internet, puis réessayez.',

  'device-name': 'Nom',
  'onboarding.device-name.question': 'Comment l’appelez-vous\u00A0?',
  'onboarding.steps.device-name': 'Par exemple «\u00A0Jardin de devant\u00A0».',
  'onboarding.device-name.hub-example': 'Par exemple «\u00A0Salon\u00A0».',
  'onboarding.device-name.photo': 'Photo de l’appareil',

  'factory-reset': 'Réinitialiser',
  'device-location': 'Lieu',
  'onboarding.location.question': 'Où est le jardin\u00A0?',
  'onboarding.location.question-home': 'Où habitez-vous\u00A0?',
  'onboarding.location.why-we-need-location': 'Pour votre météo, le code postal suffit.',
  'onboarding.location.minimum-location': 'Il faut le code postal\u00A0: il donne la météo.',
  'onboarding.location.hub': 'Le code postal suffit.',
  'onboarding.location.hub-missing': 'Saisissez le code postal.',
  'onboarding.location.reuse-address': 'Au même endroit que la dernière fois\u00A0?',
  set: 'Valider',

  'congratulations!': 'C’est prêt',
  'onboarding.finish-setup.congrats-all-setup': 'Tout est configuré',
  'onboarding.congrats-all-done.text': 'Votre jardin est entre de bonnes mains.',
  'onboarding.congrats-all-done.sensor.text': 'Votre maison est entre de bonnes mains.',
  'onboarding.congrats-all-done.program-timer.text': 'Choisissez maintenant quand il arrose.',
  'onboarding.congrats-all-done.hub.text': 'Configurez maintenant ce que votre hub va connecter.',
  'onboarding.congrats-all-done.hub-sensors.text': 'Vos détecteurs sont maintenant connectés.',
  'onboarding.congrats-all-done.some-dry.text': 'Il ne manque qu’un programme aux autres zones.',
  'onboarding.congrats-all-done.program-timer': 'Planifier l’arrosage',
  'onboarding.congrats-all-done.setup-another-device': 'Configurer un autre appareil',
  'onboarding.congrats-all-done.done': 'Voir mon jardin',
  'onboarding.congrats-all-done.sensor.done': 'Voir mes détecteurs',
};
