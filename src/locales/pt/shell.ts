/*
 * Words the frame around the screens: tabs, account menu, version details, the notices shown when
 * data or the service can't be reached, and the leak alarm dialog.
 */
import type * as english from '../en/shell';
import type { TextsOf } from '../languages';

/**
 * The three service states differ in what the user can do: under maintenance nothing can be
 * changed, in partial trouble some things fail, and when unavailable the service is down. All
 * three first say that controllers keep watering as scheduled, so an outage is not read as a dry
 * garden. 'session.system-status.eta' ends with its own full stop, so the argument brings none:
 * '14:00' gives 'Previsão de término: 14:00.'
 */
export const shell: TextsOf<'pt', typeof english.shell> = {
  back: 'Voltar',
  home: 'Início',
  calendar: 'Calendário',
  alerts: 'Alertas',
  'my-tvalo': 'Conta',

  'my-tavlo.tavlo-account': 'Perfil',
  devices: 'Dispositivos',
  'device-groups': 'Grupos de dispositivos',
  'watering-history': 'Histórico de rega',
  notifications: 'Notificações',
  help: 'Ajuda',
  feedback: 'Opinião',
  'version-format': 'Versão %1$s',
  'build-format': 'Build %1$s',
  'env-format': 'Servidor: %1$s',
  dev: 'Desenvolvimento',
  alpha: 'Alfa',
  rc: 'Versão candidata',
  prod: 'Produção',
  'getting-started': 'Primeiros passos',

  'splash.unable-to-load-data':
    'Não conseguimos alcançar o seu jardim. Verifique sua conexão com a internet e tente de novo.',
  'session.system-status.maintenance.title': 'Estamos em manutenção',
  'session.system-status.maintenance.message':
    'Seus programadores continuam regando como programado. Você não pode mudar nada até terminarmos.',
  'session.system-status.partially-available.title': 'Algumas coisas não funcionam agora',
  'session.system-status.partially-available.message':
    'Seus programadores continuam regando como programado. Estamos cuidando do resto.',
  'session.system-status.unavailable.title': 'Estamos fora do ar no momento',
  'session.system-status.unavailable.message':
    'Seus programadores continuam regando como programado. Estamos trabalhando para voltar logo.',
  'session.system-status.eta': 'Previsão de término: %1$s.',
  'log-in': 'Entrar',

  'flood-sensor.modal.title': 'Alarme de vazamento',
  'flood-sensor.modal.see-alert': 'Ver alertas',
};
