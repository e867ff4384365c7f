/*
 * Supplies the Polish wording for linking outside water hardware: a water meter account and
 * shut-off valves. For the valves it runs from connecting an account, through picking the devices
 * they work with and opening or closing the water, to unlinking. The failure texts say what state
 * things are left in, for example that the link still exists, so the user knows whether to repeat
 * the step.
 */
import type * as english from '../en/partners';
import type { TextsOf } from '../languages';

/**
 * Only `flume.last-seen` takes an argument, and it stands after a colon so that any date or phrase
 * fits without being inflected. Some entries are read as a pair: `derovive.no-devices` begins
 * "Jeszcze z żadnym urządzeniem", which completes the heading "Współpracuje z" and would read
 * oddly under another one. Keep `unlink-device` and `unlink-account` distinct: the first speaks of
 * one valve, the second of all of them, and adds that they stay in their present position. The
 * confirmation for shutting off warns that the whole home loses water, a consequence the short
 * button "Odetnij wodę" does not spell out.
 */
export const partners: TextsOf<'pl', typeof english.partners> = {
  flume: 'Flume',
  'flume.integration': 'Licznik wody',
  'flume.connect': 'Połącz licznik Flume',
  'flume.disconnect': 'Odłącz Flume',
  'flume.meter': 'Licznik wody',
  'flume.last-seen': 'Ostatni kontakt: %1$s',
  'flume.not-reached':
    'Nie udało się otworzyć strony Flume. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'flume.not-disconnected': 'Flume jest nadal połączone. Sprawdź połączenie z internetem i spróbuj ponownie.',

  'my-tavlo.integrations.derovive.account-integration': 'Zawory wody',
  'my-tavlo.integrations.derovive.settings': 'Zawory Derovive',
  'my-tavlo.integrations.derovive.connect': 'Połącz zawory Derovive',
  'my-tavlo.integrations.derovive.devices': 'Twoje zawory',
  'my-tavlo.integrations.derovive.no-devices.message.title': 'Nie ma jeszcze zaworów',
  'my-tavlo.integrations.derovive.no-devices.message.text':
    'Najpierw dodaj zawór w aplikacji Derovive; potem pojawi się tutaj.',
  'my-tavlo.integrations.derovive.no-devices.message.button': 'Pobierz aplikację Derovive',
  'my-tavlo.integrations.derovive.select-devices-to-connect': 'Z jakimi urządzeniami ma współpracować?',
  'my-tavlo.integrations.derovive.devices-events': 'Współpracuje z',
  'my-tavlo.integrations.derovive.edit': 'Wybierz urządzenia',
  'derovive.no-devices': 'Jeszcze z żadnym urządzeniem. Zamyka się tylko na twoje polecenie.',
  setup: 'Skonfiguruj',
  water: 'Woda',
  'save-anyways': 'Zapisz mimo to',
  'are-you-sure?': 'Na pewno?',
  'derovive.connected': 'Połączono',
  'derovive.setup': 'Zawór wody',
  'derovive.your-derovive-connected': 'Zawór pilnuje teraz wody',
  'derovive.visible-in-switch-device': 'Znajdziesz go też wśród swoich urządzeń.',
  'derovive.trigger-events': 'Co ma się dziać?',
  'derovive.shutoff-on-flood-alert': 'Odetnij wodę, gdy ten czujnik wykryje wodę',
  'derovive.shutoff-on-water-failure': 'Odetnij wodę, gdy zawór tego sterownika się nie zamknie',
  'derovive.off-mode-on-shutoff': 'Wyłącz ten sterownik, gdy woda jest odcięta',
  'derovive.switch-water-source-info': 'Dla całego domu',
  'derovive.main-shut-off-confirm': 'W całym domu nie będzie wody, dopóki znów nie otworzysz zaworu.',
  'derovive.shut': 'Odetnij wodę',
  'derovive.updating-derovive-valve': 'Zawór wody',
  'derovive.opening-valve': 'Zawór się otwiera…',
  'derovive.closing-valve': 'Zawór się zamyka…',
  'derovive.valve-silent': 'Zawór się nie obrócił. Sprawdź, czy ma zasilanie, i spróbuj ponownie.',
  'derovive.unlink': 'Odłącz',
  'derovive.unlink-device': 'Odłącz ten zawór',
  'derovive.remove-device-confirm': 'Żadne urządzenie nie będzie już zamykać tego zaworu.',
  'derovive.unlink-account': 'Odłącz Derovive',
  'derovive.unlink-account-info':
    'Zawory zostaną w obecnym położeniu i żadne urządzenie nie będzie ich już zamykać.',
  'derovive.not-unlinked': 'Połączenie nadal istnieje. Sprawdź internet i spróbuj ponownie.',
  'derovive.not-reached':
    'Nie udało się otworzyć strony Derovive. Sprawdź połączenie z internetem i spróbuj ponownie.',
  'derovive.warnings.timer-not-connected-title': 'Brak łączności z urządzeniem',
  'derovive.warnings.timer-not-connected-message':
    'Jedno z wybranych urządzeń nie ma połączenia. Dopóki tak jest, zawór nie może z nim współpracować.',
};
