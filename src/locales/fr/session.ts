/*
 * Covers the French text around an account: creating it, logging in, resetting a password by
 * e-mailed code, loading the user's data, changing the password and logging out. Messages separate
 * what the user can correct, such as mismatched entries or an old code, from trouble on the
 * service side, where the advice is to wait and retry. Keeping those apart matters, because a user
 * told to check a password during an outage would retype a correct one.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

/**
 * The minimum password length is an argument in both password-rules and password-too-short, so the
 * two need the same number: 8 gives "Au moins 8 caractères, dont un chiffre." and "Il faut au
 * moins 8 caractères." The digit requirement is written into the text, so a change to that rule
 * means editing it here. The terms entries join into one line, prefix, first title, "et", second
 * title; the colon ending the prefix lets the titles stand without articles. The logout warnings
 * name different losses: an interrupted update may leave a device unable to water, while unsaved
 * edits are simply gone.
 */
export const session: TextsOf<'fr', typeof english.session> = {
  'log-out': 'Se déconnecter',
  'log-out-without-saving': 'Se déconnecter sans enregistrer',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Voulez-vous vraiment vous déconnecter\u00A0? Vos programmateurs continuent d’arroser comme prévu.',
  'modals.logout-modal.ends-update':
    'Ce téléphone est en train de mettre un appareil à jour. Si vous vous déconnectez, la mise à jour s’interrompt, et l’appareil risque de ne plus arroser avant d’être à jour.',
  'modals.logout-modal.loses-edits':
    'Certaines de vos modifications ne sont pas encore enregistrées. Si vous vous déconnectez, elles seront perdues.',

  'session.create-account': 'Créer un compte',
  'session.forgot-password': 'Mot de passe oublié\u00A0?',
  'session.password-reset-success':
    'Votre nouveau mot de passe est enregistré. Vous pouvez vous connecter avec.',
  'session.account-created': 'Votre compte est prêt. Vous pouvez vous connecter.',
  'session.enter-email': 'Saisissez votre e-mail.',
  'session.enter-password': 'Saisissez votre mot de passe.',
  'session.login-failure-title': 'Connexion impossible',
  'session.login-failure': 'Cet e-mail et ce mot de passe ne vont pas ensemble. Vérifiez les deux.',
  'session.cloud-trouble': 'Notre service ne répond pas comme il devrait. Réessayez dans quelques minutes.',
  'session.server': 'Serveur',

  'create-account': 'Créer un compte',
  agreements: 'Conditions',
  'first-name': 'Prénom',
  'last-name': 'Nom',
  'session-create.confirm-email': 'Répétez votre e-mail',
  'session-create.email-match-error': 'Les deux adresses e-mail ne sont pas identiques.',
  'session-create.email-unique-error': 'Il existe déjà un compte avec cet e-mail.',
  'session-create.email-refused': 'Cette adresse e-mail ne peut pas être utilisée. Est-elle complète\u00A0?',
  'session-create.account-refused': 'Impossible de créer votre compte. Vérifiez ce que vous avez saisi.',
  'session-create.terms-prefix': 'En créant votre compte, vous acceptez\u00A0:',
  'session-create.terms-of-service': 'Conditions d’utilisation',
  'session-create.terms-and': 'et',
  'session-create.privacy-policy': 'Utilisation de vos données',

  'confirm-password': 'Répétez votre mot de passe',
  'password-rules': 'Au moins %1$s caractères, dont un chiffre.',
  'password-match-error': 'Les deux mots de passe ne sont pas identiques.',
  'password-needs-digit': 'Il faut un chiffre.',
  'tavlo-account.errors.password-too-short': 'Il faut au moins %1$s caractères.',

  'session-forgot.reset-code-email':
    'Avec quel e-mail vous connectez-vous\u00A0? Nous y enverrons un code pour choisir un nouveau mot de passe.',
  'session-forgot.send-email': 'Envoyer le code',
  'session-forgot.email-not-found': 'Il n’y a pas de compte avec cet e-mail.',
  'session-forgot.have-a-code?': 'J’ai déjà un code',
  'session-code.enter-code': 'Saisissez le code reçu par e-mail et choisissez un nouveau mot de passe.',
  'session-code.enter-it': 'Saisissez le code reçu par e-mail.',
  'session-code.check-code': 'Ce code n’est pas le bon, ou il est trop ancien.',
  'session-code.password-weak': 'Ce mot de passe est trop facile à deviner. Choisissez-en un plus long.',
  'session-code.reset-password': 'Enregistrer',

  'sesson-noficiations.explain-notifications':
    'Faut-il vous prévenir quand votre jardin a besoin de vous\u00A0?',
  'session-notifications.turn-on': 'Oui, prévenez-moi',

  'session.welcome-to-tavlo': 'Bienvenue chez Tavlo',
  'session.download-data.please-wait': 'Nous préparons votre jardin.',
  'session.loading-user': 'Chargement de votre compte…',
  'session.loading-devices': 'Chargement de vos appareils…',
  'session.login-over': 'Vous avez été déconnecté. Reconnectez-vous pour voir votre jardin.',
  'session.log-in-again': 'Se reconnecter',
  'session.not-loaded':
    'Impossible de charger votre jardin. Vérifiez votre connexion Internet, puis réessayez. Si rien n’y fait, déconnectez-vous et reconnectez-vous.',

  'password-dialog.change-password': 'Changer de mot de passe',
  'password-dialog.please-enter-new-password': 'Vous vous connecterez ensuite avec le nouveau.',
  'password-dialog.new-password': 'Nouveau mot de passe',
  'password-dialog.not-saved': 'Impossible d’enregistrer votre nouveau mot de passe. Réessayez.',
};
