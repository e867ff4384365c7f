/*
 * Describes a firmware update in French, from the offer and the battery warning through sending
 * and installing to the result. Progress texts take the device's name, and the longer lines
 * beneath them tell the user to stay near and leave it switched on. A failure has one common title
 * and a separate message for each situation, because what the user should do next differs. Other
 * groups cover skipping the update, letting it go on in the background, and resetting a device
 * that lost its settings.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

/**
 * Starting, sending and `updates.progress` share one wording, so the title holds still while the
 * stage changes. Counters put the part done first: 2 and 5 give "Partie 2 sur 5". Among the
 * errors, the plain and `.cloud` texts promise that the device works as before, while `.stuck`
 * says it can't water; mixing them up would give false comfort. `.not-heard` and `.pull-battery`
 * leave the outcome open. The `dp41` reset here ends on a red light, unlike the blinking one in
 * the ordinary reset text, so the two can't be swapped.
 */
export const firmware: TextsOf<'fr', typeof english.firmware> = {
  updates: 'Mise à jour',
  'updates.up-to-date': 'À jour',
  'updates.available': 'Disponible',
  'updates.your-device': 'votre appareil',

  'update-firmware-modal.checking-firmware': 'Recherche d’une mise à jour',
  'updates.device-up-to-date': '%1$s est à jour',
  'updates.starting-update': 'Mise à jour de %1$s',
  'updates.sending-blocks': 'Mise à jour de %1$s',
  'updates.installing': 'Presque fini',
  'updates.finished': '%1$s est à jour',
  'updates.error': 'Mise à jour interrompue',
  'updates.not-begun': 'La mise à jour n’a pas encore commencé',
  'updates.updating-firmware-on-device': 'Pour qu’il sache faire tout ce que fait l’app.',
  'updates.installing-it': 'Il essaie son nouveau logiciel.',
  'updates.firmware-update-complete-message': 'Il continue comme avant.',
  'updates.progress': 'Mise à jour de %1$s',
  'updates.parts': 'Partie %1$s sur %2$s',
  'updates.kilobytes': '%1$s sur %2$s\u00A0Ko',
  'updates.bluetooth-range': 'Restez à côté',
  'updates.do-not-turn-off-device': 'Ne l’éteignez pas',

  'updates.error-message':
    'Rien n’est perdu, il fonctionne comme avant. Placez-vous à côté, gardez l’app ouverte et réessayez.',
  'updates.error-message.cloud':
    'Rien n’est perdu, il fonctionne comme avant. Vérifiez qu’il est en ligne, puis réessayez.',
  'updates.error-message.stuck':
    'Il ne peut pas arroser sans son nouveau logiciel. Placez-vous à côté, gardez l’app ouverte et réessayez.',
  'updates.error-message.no-image':
    'Le nouveau logiciel n’est pas arrivé sur votre téléphone. Vérifiez votre connexion Internet, puis réessayez.',
  'updates.error-message.not-heard':
    'Il ne dit pas encore si tout s’est bien passé. Placez-vous à côté, puis réessayez.',
  'updates.error-message.pull-battery':
    'Il ne dit pas encore si tout s’est bien passé. Retirez ses piles, remettez-les et réessayez.',
  'updates.error-message.interrupted':
    'Votre téléphone a dû se connecter à un autre appareil. Placez-vous à côté de celui-ci, puis réessayez.',
  'updates.skip': 'Passer pour l’instant',
  'updates.set-up-later': 'Le configurer plus tard',

  'updates.update-taking-longer-than-expected': 'Cela prend plus de temps que d’habitude.',
  'updates.you-may-continue-to-use-the-app': 'Vous pouvez continuer à utiliser l’app.',
  'updates.continue-in-background': 'Ne pas attendre',

  'updates.instruct-factory-reset': 'Réinitialisez maintenant votre programmateur',
  'update-firmware-modal.needs-factory-reset.dp41':
    'Il a son nouveau logiciel, mais il a oublié ses réglages. Maintenez son bouton enfoncé 10 secondes, jusqu’à ce que le voyant devienne rouge.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'L’app pourra alors le retrouver.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'Je l’ai réinitialisé',

  'updates.ask-update': 'Une mise à jour est disponible',
  'updates.ask-update.text': '%1$s la reçoit en quelques minutes. Restez à côté jusque-là.',
  'updates.update-now': 'Mettre à jour',
  'updates.not-now': 'Plus tard',
  'updates.low-battery.title': 'Les piles sont faibles',
  'updates.low-battery.body':
    'Si elles se vident pendant la mise à jour, votre appareil s’arrête jusqu’à ce qu’il en ait des neuves. Mieux vaut les changer d’abord.',
  'updates.anyway': 'Mettre à jour quand même',

  'updates.connect-to-enable-updates': 'Il n’est pas connecté',
  'updates.connected-device-can-update-firmware': 'Les mises à jour passent par votre Wi-Fi.',
  'updates.get-connected': 'Le connecter',

  'downgrade-firmware': 'Toutes les versions',
  'updates.version': 'Version %1$s',
  'updates.fake': 'Simuler une mise à jour\u00A0?',
  'updates.fake.text': 'Le logiciel de l’appareil est à jour. Voulez-vous simuler une mise à jour\u00A0?',
  'updates.fake.no': 'Non, laissez-moi tranquille\u00A0!',
  'updates.fake.yes': 'Simuler\u00A0!',

  'background-action.firmware-upgrade-task.title': 'Mises à jour',
};
