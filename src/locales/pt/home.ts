/*
 * Holds the Portuguese texts of the home screen in two flat tables, one for the device's state and
 * one for watering pauses. The index lists the two separately, so each export has to stay
 * available under its own name. The first table runs from connection progress through weather and
 * offline notices to empty states and battery warnings; the second names a pause, says how long it
 * lasts and words its ending. Nothing is computed here: numbered placeholders mark where the
 * caller's values go.
 */
import type * as english from '../en/home';
import type { TextsOf } from '../languages';

/**
 * Keys are flat strings and the dots carry no nesting, which is why 'home.device-low-battery' can
 * hold a body while 'home.device-low-battery.title' holds its heading. The offline notice has one
 * title and three bodies, because the advice depends on the power source and the way back in:
 * check the power and Wi-Fi, check the hub, or walk up and use Bluetooth. The sleeping notice puts
 * its placeholder after "Volta às", so the value has to be a clock time that fits there, as in
 * "Volta às 14:00". Battery wording has two levels, some weeks left and replace today.
 */
export const home: TextsOf<'pt', typeof english.home> = {
  'switch-devices.title': 'Escolher outro dispositivo',
  'home.switching-device': 'Abrindo seu dispositivo…',
  'home.connecting': 'Conectando…',
  'home.asleep': 'Em repouso',
  'home.no-connection': 'Sem conexão',
  'home.connecting-to-tavlo-servers': 'Conectando ao seu jardim…',
  'control-via-bluetooth': 'Conectar por Bluetooth',
  'connecting-bluetooth': 'Conectando por Bluetooth…',
  'disconnect-bluetooth': 'Desconectar o Bluetooth',
  'home.about-bluetooth': 'Perto do programador, o Bluetooth funciona mesmo sem Wi-Fi e sem internet.',
  'updates.update-ethernet-settings': 'Configurações do cabo',
  'updates.update-cellular-settings': 'Configurações da rede móvel',
  'updates.update-wifi-settings': 'Configurações do Wi-Fi',

  'weather-sunny': 'Sol',
  'weather-partly-cloudy': 'Sol e nuvens',
  'weather-cloudy': 'Nublado',
  'weather-windy': 'Vento',
  'weather-rain': 'Chuva',
  'weather-snow': 'Neve',
  'weather-unknown': 'Sem previsão',

  'home.water-manually': 'Regar agora',
  'home-screen.pdg-notice':
    'Para regar agora ou definir uma pausa por chuva, chegue perto do programador e conecte-se por Bluetooth.',
  'for-you.schedule': 'Meu jardim',

  'home.device-offline.title': 'Seu programador está offline',
  'home.device-offline.body':
    'Se tiver energia, ele continua regando como programado. Verifique a energia dele e depois o seu Wi-Fi.',
  'home.device-offline.body-hub':
    'Se as pilhas estiverem boas, ele continua regando como programado. Veja se o hub dele tem energia e Wi-Fi.',
  'home.device-offline.body-dp':
    'Se as pilhas estiverem boas, ele continua regando como programado. Chegue perto e conecte-se por Bluetooth para ver como ele está.',
  'home.cellular_connection_activating.title': 'Seu programador está se preparando',
  'home.cellular_connection_activating':
    'A conexão móvel dele está sendo ativada. Isso pode levar até um dia; você não precisa fazer nada.',
  'home.cellular_connection_failed.title': 'Sem rede móvel',
  'home.cellular_connection_failed':
    'Seu programador continua regando como programado, mas não alcança a rede móvel.',
  'home.cellular.get-help': 'Pedir ajuda',
  'home.cellular_sleeping.tittle': 'Seu programador está em repouso',
  'home.cellular_sleeping.body':
    'Ele economiza energia e continua regando como programado. Volta às %1$s; antes disso, você o alcança por Bluetooth.',
  'home.device-low-battery.title': 'Hora de trocar as pilhas',
  'home.device-low-battery':
    'As pilhas estão quase no fim. Troque agora, para que o programador ainda consiga fechar a válvula.',
  'home.no-timers.title': 'Vamos regar o seu jardim',
  'home.no-timers.body': 'Adicione seu primeiro programador. Leva uns dez minutos.',
  'home.no-timers.add-a-timer': 'Adicionar um programador',
  'device-details.timer-run-mode': 'A rega está desligada',
  'home-screen.device-off-mode': 'Seus programas não começam até você ligar a rega de novo.',
  'home-screen.enable-watering': 'Ligar a rega',
  'home-screen.enabling-watering': 'Ligando a rega…',

  'no-zones.title': 'Nenhuma zona ainda',
  'home.zones-needed-to-water': 'Configure as zonas que o programador rega e volte aqui.',
  'home.more-zones-than-num-stations.title': 'Zonas demais',
  'home.more-zones-than-num-stations':
    'Há mais zonas aqui do que o programador consegue regar. Exclua as que ele não tem.',
  'home.device-removed.title': '%1$s não está mais aqui',
  'home.device-removed.body': 'Foi removido ou não é mais compartilhado com você.',
  'home.next-device.title': 'Agora no Início: %1$s',
  'home.next-device.body': 'Você abriu mão do acesso ao outro.',
  'modals.low-battery.title': 'A bateria está acabando',
  'modals.low-battery.body': 'Ela ainda dura algumas semanas. Tenha pilhas novas à mão.',
  'modals.critical-low-battery.title': 'A bateria está quase no fim',
  'modals.critical-low-battery.body': 'Troque hoje: sem ela, nada é regado.',
  'modals.dp41-factory-reset.title': 'Seu programador precisa ser redefinido',
  'modals.dp41-factory-reset.body':
    'Ele não aceita mais comandos. Volte às configurações de fábrica e conecte-se a ele de novo.',
  'modals.dp41-factory-reset.i-have-reset': 'Já redefini',
  'home.admin-user': 'Esta é uma conta de administrador',
  'home.admin-user-message': 'O app é para as pessoas e seus jardins. Entre com outra conta.',
};

/**
 * Pauses are worded by cause, since a manual pause, rain, wind and frost each get their own label,
 * while the texts for ending one cover rain, wind and frost. The hour and day entries have a fixed
 * plural noun, so 24 gives "24 horas" and 3 gives "3 dias". The "until" text takes two values
 * separated by a comma, and both must be supplied. 'home-screen.delay.left' adds no unit after
 * "Mais", so its value must arrive with the unit already in it, such as "3 dias".
 */
export const rainDelay: TextsOf<'pt', typeof english.rainDelay> = {
  'home.rain-delay': 'Pausa por chuva',
  'home.rain-delay-x-hours': '%1$s horas',
  'home.rain-delay-x-days': '%1$s dias',
  'home.rain-delay-until': 'Nenhum programa rega até %1$s, %2$s.',
  'home-screen.delay.manual': 'Pausa por chuva',
  'home-screen.delay.rain': 'Em pausa pela chuva',
  'home-screen.delay.wind': 'Em pausa pelo vento',
  'home-screen.delay.freeze': 'Em pausa pela geada',
  'home-screen.delay.left': 'Mais %1$s',
  'home-screen.change-delay-sensitivity': 'Pausas demais?',
  'device-details.weather-adjustments': 'Ajustes do tempo',

  'home.clear-rain-delay': 'Terminar a pausa por chuva',
  'home.clear-wind-delay': 'Terminar a pausa por vento',
  'home.clear-freeze-delay': 'Terminar a pausa por geada',
  'manual-watering-status-modal.setting-rain-delay': 'Definindo a pausa por chuva…',
  'manual-watering-status-modal.clearing-rain-delay': 'Terminando a pausa por chuva…',
  'manual-watering-status-modal.clearing-wind-delay': 'Terminando a pausa por vento…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Terminando a pausa por geada…',
};
