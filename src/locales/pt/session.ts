/*
 * Words the way into and out of an account: signing in, creating an account, resetting a password
 * with an emailed code, loading the garden, changing the password and logging out. The failure
 * texts separate causes that call for different steps, such as a wrong email and password pair, a
 * service that does not answer, and a session that has ended. The logout texts likewise tell apart
 * a plain exit, an exit that breaks off a device update and one that loses unsaved edits.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

/**
 * The consent line is cut into pieces, prefix, first link, 'e' and second link, and none carries a
 * space at its edge, so spacing has to come from where they are joined. The minimum password
 * length is an argument, not part of the wording: with 8, the rule reads 'Pelo menos 8 caracteres,
 * com um número.', and the too-short error needs the same number to agree with it.
 * 'session-code.enter-code' asks for the code and a new password, 'session-code.enter-it' for the
 * code alone. The update warning must keep its consequence: the device may not water until it is
 * updated.
 */
export const session: TextsOf<'pt', typeof english.session> = {
  'log-out': 'Sair',
  'log-out-without-saving': 'Sair sem salvar',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Quer mesmo sair? Seus programadores continuam regando como programado.',
  'modals.logout-modal.ends-update':
    'Este celular está atualizando um dispositivo. Se você sair, a atualização será interrompida, e ele pode não regar até ser atualizado.',
  'modals.logout-modal.loses-edits':
    'Algumas das suas alterações ainda não foram salvas. Se você sair, elas se perdem.',

  'session.create-account': 'Criar conta',
  'session.forgot-password': 'Esqueceu a senha?',
  'session.password-reset-success': 'Sua nova senha foi salva. Agora você pode entrar com ela.',
  'session.account-created': 'Sua conta está pronta. Agora você pode entrar.',
  'session.enter-email': 'Digite seu e-mail.',
  'session.enter-password': 'Digite sua senha.',
  'session.login-failure-title': 'Não conseguimos entrar',
  'session.login-failure': 'Este e-mail e esta senha não combinam. Confira os dois.',
  'session.cloud-trouble':
    'Nosso serviço não está respondendo como deveria. Tente de novo em alguns minutos.',
  'session.server': 'Servidor',

  'create-account': 'Criar conta',
  agreements: 'Termos',
  'first-name': 'Nome',
  'last-name': 'Sobrenome',
  'session-create.confirm-email': 'Repita seu e-mail',
  'session-create.email-match-error': 'Os dois e-mails não são iguais.',
  'session-create.email-unique-error': 'Já existe uma conta com este e-mail.',
  'session-create.email-refused': 'Este e-mail não pode ser usado. Ele está completo?',
  'session-create.account-refused': 'Não conseguimos criar sua conta. Confira o que você digitou.',
  'session-create.terms-prefix': 'Ao criar a conta, você aceita:',
  'session-create.terms-of-service': 'Termos de uso',
  'session-create.terms-and': 'e',
  'session-create.privacy-policy': 'Como usamos seus dados',

  'confirm-password': 'Repita sua senha',
  'password-rules': 'Pelo menos %1$s caracteres, com um número.',
  'password-match-error': 'As duas senhas não são iguais.',
  'password-needs-digit': 'Falta um número.',
  'tavlo-account.errors.password-too-short': 'São necessários pelo menos %1$s caracteres.',

  'session-forgot.reset-code-email':
    'Com qual e-mail você entra? Vamos enviar um código para você criar uma nova senha.',
  'session-forgot.send-email': 'Enviar o código',
  'session-forgot.email-not-found': 'Não existe conta com este e-mail.',
  'session-forgot.have-a-code?': 'Já tenho um código',
  'session-code.enter-code': 'Digite o código que enviamos por e-mail e escolha uma nova senha.',
  'session-code.enter-it': 'Digite o código que enviamos por e-mail.',
  'session-code.check-code': 'Este código não está certo ou é antigo demais.',
  'session-code.password-weak': 'Esta senha é fácil demais de adivinhar. Escolha uma mais longa.',
  'session-code.reset-password': 'Salvar a nova senha',

  'sesson-noficiations.explain-notifications': 'Quer que a gente avise quando seu jardim precisar de você?',
  'session-notifications.turn-on': 'Sim, me avisem',

  'session.welcome-to-tavlo': 'Boas-vindas à Tavlo',
  'session.download-data.please-wait': 'Estamos preparando seu jardim.',
  'session.loading-user': 'Carregando sua conta…',
  'session.loading-devices': 'Carregando seus dispositivos…',
  'session.login-over': 'Sua sessão terminou. Entre de novo para ver seu jardim.',
  'session.log-in-again': 'Entrar de novo',
  'session.not-loaded':
    'Não conseguimos carregar seu jardim. Verifique sua conexão com a internet e tente de novo. Se não adiantar, saia e entre de novo.',

  'password-dialog.change-password': 'Mudar a senha',
  'password-dialog.please-enter-new-password': 'A partir daí, você entra com a nova.',
  'password-dialog.new-password': 'Nova senha',
  'password-dialog.not-saved': 'Não conseguimos salvar sua nova senha. Tente de novo.',
};
