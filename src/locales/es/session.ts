/*
 * Carries the Spanish texts of an account's life: signing up, logging in, resetting or changing a
 * password, loading the garden and logging out. The messages separate causes that call for
 * different actions, such as a mistyped password, a service that doesn't answer and a session that
 * has ended. Resetting goes from an email address to a mailed code and then to a new password, and
 * the texts name those steps in that order. Several sentences are put together from short entries
 * or filled with a value at run time.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

/**
 * The minimum password length comes in as %1$s in both 'password-rules' and the too-short error,
 * so the two agree only if they get the same number: 8 gives "Al menos 8 caracteres, con un
 * número." The terms entries read as one line, "Al crear tu cuenta aceptas: Condiciones de uso y
 * Cómo usamos tus datos", which is why "y" stands alone. The logout warnings name different
 * losses, an interrupted update and unsaved edits, so neither can replace the other. "celular" is
 * listed in regions.ts with "móvil" for es_ES; another word here would have no pair there.
 */
export const session: TextsOf<'es', typeof english.session> = {
  'log-out': 'Cerrar sesión',
  'log-out-without-saving': 'Cerrar sesión sin guardar',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    '¿De verdad quieres cerrar sesión? Tus programadores siguen regando como estaba previsto.',
  'modals.logout-modal.ends-update':
    'Este celular está actualizando un dispositivo. Si cierras sesión, la actualización se interrumpe y quizá no riegue hasta completarla.',
  'modals.logout-modal.loses-edits':
    'Algunos de tus cambios aún no se han guardado. Si cierras sesión, se pierden.',

  'session.create-account': 'Crear cuenta',
  'session.forgot-password': '¿Olvidaste tu contraseña?',
  'session.password-reset-success': 'Tu nueva contraseña está guardada. Ya puedes iniciar sesión con ella.',
  'session.account-created': 'Tu cuenta está lista. Ya puedes iniciar sesión.',
  'session.enter-email': 'Escribe tu correo.',
  'session.enter-password': 'Escribe tu contraseña.',
  'session.login-failure-title': 'No pudimos iniciar sesión',
  'session.login-failure': 'Este correo y esta contraseña no coinciden. Revisa los dos.',
  'session.cloud-trouble': 'Nuestro servicio no responde como debería. Inténtalo de nuevo en unos minutos.',
  'session.server': 'Servidor',

  'create-account': 'Crear cuenta',
  agreements: 'Condiciones',
  'first-name': 'Nombre',
  'last-name': 'Apellido',
  'session-create.confirm-email': 'Repite tu correo',
  'session-create.email-match-error': 'Las dos direcciones de correo no son iguales.',
  'session-create.email-unique-error': 'Ya hay una cuenta con este correo.',
  'session-create.email-refused': 'Este correo no se puede usar. ¿Está completo?',
  'session-create.account-refused': 'No pudimos crear tu cuenta. Revisa lo que escribiste.',
  'session-create.terms-prefix': 'Al crear tu cuenta aceptas:',
  'session-create.terms-of-service': 'Condiciones de uso',
  'session-create.terms-and': 'y',
  'session-create.privacy-policy': 'Cómo usamos tus datos',

  'confirm-password': 'Repite tu contraseña',
  'password-rules': 'Al menos %1$s caracteres, con un número.',
  'password-match-error': 'Las dos contraseñas no son iguales.',
  'password-needs-digit': 'Necesita un número.',
  'tavlo-account.errors.password-too-short': 'Necesita al menos %1$s caracteres.',

  'session-forgot.reset-code-email':
    '¿Con qué correo inicias sesión? Te enviaremos un código para elegir una contraseña nueva.',
  'session-forgot.send-email': 'Enviar el código',
  'session-forgot.email-not-found': 'No hay ninguna cuenta con este correo.',
  'session-forgot.have-a-code?': 'Ya tengo un código',
  'session-code.enter-code': 'Escribe el código que te enviamos por correo y elige una contraseña nueva.',
  'session-code.enter-it': 'Escribe el código que te enviamos por correo.',
  'session-code.check-code': 'Este código no es correcto o ya venció.',
  'session-code.password-weak': 'Esta contraseña es demasiado fácil de adivinar. Elige una más larga.',
  'session-code.reset-password': 'Guardar la contraseña',

  'sesson-noficiations.explain-notifications': '¿Te avisamos cuando tu jardín te necesite?',
  'session-notifications.turn-on': 'Sí, avísenme',

  'session.welcome-to-tavlo': 'Te damos la bienvenida a Tavlo',
  'session.download-data.please-wait': 'Estamos preparando tu jardín.',
  'session.loading-user': 'Cargando tu cuenta…',
  'session.loading-devices': 'Cargando tus dispositivos…',
  'session.login-over': 'Se cerró tu sesión. Inicia sesión de nuevo para ver tu jardín.',
  'session.log-in-again': 'Iniciar sesión de nuevo',
  'session.not-loaded':
    'No pudimos cargar tu jardín. Revisa tu conexión a internet e inténtalo de nuevo. Si no sirve, cierra sesión y vuelve a entrar.',

  'password-dialog.change-password': 'Cambiar contraseña',
  'password-dialog.please-enter-new-password': 'A partir de entonces inicias sesión con la nueva.',
  'password-dialog.new-password': 'Nueva contraseña',
  'password-dialog.not-saved': 'No pudimos guardar tu nueva contraseña. Inténtalo de nuevo.',
};
