/*
 * Covers the Polish wording for signing in and out, creating an account, resetting or changing a
 * password, and loading the garden after login. The logout texts differ by what the user stands to
 * lose: nothing, a device update in progress, or unsaved edits. The plain question reassures that
 * controllers keep watering to plan, while the update warning says the device may not water until
 * it is updated, so the two must not be swapped.
 */
import type * as english from '../en/session';
import type { TextsOf } from '../languages';

/**
 * `password-rules` and `password-too-short` both print the minimum length and should receive the
 * same number. Their fixed form "znaków" suits 8 or 12; a minimum of 2 to 4, or 22, would need
 * "znaki". The terms texts are pieces of one sentence: prefix, document name, "oraz", document
 * name. The colon in the prefix lets both names stay in the nominative, so they can also serve as
 * link labels. `login-failure` says the email and password do not match without telling which one
 * is wrong. Polish past tense shows the user's gender, which impersonal forms such as "Wylogowano
 * cię" avoid.
 */
export const session: TextsOf<'pl', typeof english.session> = {
  'log-out': 'Wyloguj się',
  'log-out-without-saving': 'Wyloguj się bez zapisywania',
  'modals.logout-modal.do-you-really-want-to-log-out?':
    'Na pewno chcesz się wylogować? Sterowniki podlewają dalej zgodnie z planem.',
  'modals.logout-modal.ends-update':
    'Ten telefon aktualizuje teraz urządzenie. Wylogowanie przerwie aktualizację i urządzenie może nie podlewać, dopóki nie zostanie zaktualizowane.',
  'modals.logout-modal.loses-edits':
    'Niektóre twoje zmiany nie są jeszcze zapisane. Po wylogowaniu przepadną.',

  'session.create-account': 'Załóż konto',
  'session.forgot-password': 'Nie pamiętasz hasła?',
  'session.password-reset-success': 'Nowe hasło jest zapisane. Możesz się nim teraz zalogować.',
  'session.account-created': 'Konto jest gotowe. Możesz się teraz zalogować.',
  'session.enter-email': 'Podaj adres e-mail.',
  'session.enter-password': 'Podaj hasło.',
  'session.login-failure-title': 'Logowanie nie powiodło się',
  'session.login-failure': 'Ten adres e-mail i hasło do siebie nie pasują. Sprawdź jedno i drugie.',
  'session.cloud-trouble': 'Nasz serwis nie odpowiada tak, jak powinien. Spróbuj ponownie za kilka minut.',
  'session.server': 'Serwer',

  'create-account': 'Załóż konto',
  agreements: 'Zgody',
  'first-name': 'Imię',
  'last-name': 'Nazwisko',
  'session-create.confirm-email': 'Powtórz adres e-mail',
  'session-create.email-match-error': 'Te dwa adresy e-mail się różnią.',
  'session-create.email-unique-error': 'Konto z tym adresem e-mail już istnieje.',
  'session-create.email-refused': 'Tego adresu e-mail nie można użyć. Czy jest kompletny?',
  'session-create.account-refused': 'Nie udało się założyć konta. Sprawdź wpisane dane.',
  'session-create.terms-prefix': 'Zakładając konto, akceptujesz:',
  'session-create.terms-of-service': 'Regulamin',
  'session-create.terms-and': 'oraz',
  'session-create.privacy-policy': 'Zasady prywatności',

  'confirm-password': 'Powtórz hasło',
  'password-rules': 'Co najmniej %1$s znaków, w tym cyfra.',
  'password-match-error': 'Te dwa hasła się różnią.',
  'password-needs-digit': 'Hasło musi zawierać cyfrę.',
  'tavlo-account.errors.password-too-short': 'Hasło musi mieć co najmniej %1$s znaków.',

  'session-forgot.reset-code-email':
    'Jakim adresem e-mail się logujesz? Wyślemy ci kod, którym ustawisz nowe hasło.',
  'session-forgot.send-email': 'Wyślij kod',
  'session-forgot.email-not-found': 'Nie ma konta z tym adresem e-mail.',
  'session-forgot.have-a-code?': 'Mam już kod',
  'session-code.enter-code': 'Wpisz kod z naszego e-maila i wybierz nowe hasło.',
  'session-code.enter-it': 'Wpisz kod z naszego e-maila.',
  'session-code.check-code': 'Ten kod jest błędny albo już wygasł.',
  'session-code.password-weak': 'To hasło zbyt łatwo odgadnąć. Wybierz dłuższe.',
  'session-code.reset-password': 'Zapisz nowe hasło',

  'sesson-noficiations.explain-notifications': 'Dać ci znać, gdy ogród będzie cię potrzebował?',
  'session-notifications.turn-on': 'Tak, chcę wiedzieć',

  'session.welcome-to-tavlo': 'Witamy w Tavlo',
  'session.download-data.please-wait': 'Przygotowujemy twój ogród.',
  'session.loading-user': 'Wczytywanie konta…',
  'session.loading-devices': 'Wczytywanie urządzeń…',
  'session.login-over': 'Wylogowano cię. Zaloguj się ponownie, aby zobaczyć swój ogród.',
  'session.log-in-again': 'Zaloguj się ponownie',
  'session.not-loaded':
    'Nie udało się wczytać ogrodu. Sprawdź połączenie z internetem i spróbuj ponownie. Jeśli to nie pomoże, wyloguj się i zaloguj jeszcze raz.',

  'password-dialog.change-password': 'Zmień hasło',
  'password-dialog.please-enter-new-password': 'Od tej pory będziesz się logować nowym hasłem.',
  'password-dialog.new-password': 'Nowe hasło',
  'password-dialog.not-saved': 'Nie udało się zapisać nowego hasła. Spróbuj ponownie.',
};
