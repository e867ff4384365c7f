/*
 * Supplies the Portuguese wording for account settings: notifications, units, voice assistants,
 * legal pages and deleting the account. The deletion texts run from the first question through the
 * consequences to a last warning, and then cover two unclear outcomes. Neither of those claims
 * success or failure, because in both cases the app can't tell whether the account still exists.
 */
import type * as english from '../en/account';
import type { TextsOf } from '../languages';

/**
 * 'Imperiais' and 'Métricas' are feminine plurals because they agree with 'Unidades'; with another
 * heading noun both would have to change. The session-ended text gives the user a way to find out:
 * if signing in works again, the account is still there. The wording is Brazilian, with "celular"
 * and "você", so keep new texts in that variety.
 */
export const account: TextsOf<'pt', typeof english.account> = {
  'enable-notifications': 'Mensagens do meu jardim',
  'specific-notifications': 'Quero saber de',
  'notifications.no-alarms': 'Ative as notificações, senão você não receberá alarmes de inundação.',
  'notifications.not-allowed':
    'Seu celular não mostra nossas notificações. Permita-as nas configurações dele.',
  'notifications.choose-some': 'Por enquanto, não vamos avisar de nada. Ative pelo menos uma destas opções.',
  'my-tavlo.account-settings.freeze-delay': 'Pausa por geada',
  'notifications.watering-in-progress': 'Início da rega',
  'watering-complete': 'Fim da rega',
  'device-fault': 'Problemas',
  'notifications.mode-change': 'Rega automática ligada ou desligada',

  'business-name': 'Empresa',
  units: 'Unidades',
  imperial: 'Imperiais',
  metric: 'Métricas',
  'my-tavlo.account-settings.measures': 'Unidades de medida',
  'my-tavlo.account-settings.voice-assistants': 'Assistentes de voz',
  'my-tavlo.account-settings.alexa-device': 'Amazon Alexa',
  'my-tavlo.account-settings.google-device': 'Google Home',
  'my-tavlo.account-settings.no-timers': 'Nenhum programador ainda',
  'my-tavlo.account-settings.agreements': 'Sua conta',
  'my-tavlo.account-settings.terms-of-service': 'Termos de uso',
  'my-tavlo.account-settings.privacy-policy': 'Como usamos seus dados',
  'my-tavlo.account-settings.delete-account': 'Excluir minha conta',
  'my-tavlo.account-settings.confirm-delete-account': 'Excluir para sempre?',
  'my-tavlo.account-settings.delete-my-account': 'Excluir',
  'my-tavlo.account-settings.delete-account-modal.delete-account-content':
    'Você e as pessoas com quem compartilha seus dispositivos não poderão mais controlá-los pelo app.',
  'my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content':
    'Seus dispositivos guardam os últimos programas. Tudo o que o app sabe do seu jardim some.',
  'my-tavlo.account-settings.delete-account-modal.last-warning': 'Isso não pode ser desfeito.',
  'my-tavlo.account-settings.delete-account-modal.login-over':
    'Sua sessão terminou, então não sabemos se a conta foi excluída. Se você conseguir entrar de novo, ela ainda existe.',
  'my-tavlo.account-settings.delete-account-modal.failed':
    'Não sabemos se a conta foi excluída. Tente de novo.',
};
