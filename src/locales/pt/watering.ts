/*
 * Holds the Portuguese texts for watering that is being started, is running or has just ended.
 * They follow a run: choosing zones or a program, waiting while the water is opened or shut,
 * errors when the timer does not answer or is updating, then progress, delays by pump or rain
 * sensor, and the end. It is data without logic, and its only ties to other modules are types.
 */
import type * as english from '../en/watering';
import type { TextsOf } from '../languages';

/**
 * Marks such as %1$s are places for values and must stay in the text, though they may move within
 * the sentence, since the number says which value goes there. 'home.next-zone' takes two: with
 * 'Horta' and '10 min' it reads 'Depois: Horta, 10 min'. 'home.minutes-left' has no such place, so
 * the number has to be shown beside it. Words like 'Todas' and 'Concluídas' are feminine plural to
 * agree with 'zonas', and would read wrongly for programs or timers, which are masculine.
 */
export const watering: TextsOf<'pt', typeof english.watering> = {
  'manual-watering': 'Rega manual',
  'home.choose-what-to-water': 'Escolha o que regar',
  'scheduled-watering': 'Rega programada',

  'manual-watering-status-modal.starting-manual-watering': 'Abrindo a água…',
  'manual-watering-status-modal.stopping-manual-watering': 'Fechando a água…',
  'stopping-scheduled-watering': 'Fechando a água…',
  'manual-watering-status-modal.skipping-station': 'Passando para a próxima zona…',
  'manual-watering-status-modal.error-no-response-within-30-sec':
    '%1$s não responde. Verifique se tem energia e está conectado e tente de novo.',
  'manual-watering-status-modal.error-updating':
    '%1$s está recebendo novo software e não pode fazer isso agora. Deixe o aparelho ligado e tente de novo em alguns minutos.',
  'may-only-look': 'Você pode ver %1$s, mas não controlar. Se quiser, peça a quem é o dono.',
  'manual-watering-status-modal.may-still-water':
    'A água ainda pode estar correndo. Você também pode fechá-la no programador.',
  'your-timer': 'Seu programador',
  'stop-watering': 'Parar a rega',
  'water-drop': '%1$s está regando. Mostrar.',
  'stop-named': 'Parar %1$s',

  add: 'Mais zonas',
  all: 'Todas',
  clear: 'Limpar',
  'all-stations': 'Todas as zonas',
  'home.water-all-zones': 'Regar todas as zonas',
  'home.water-zones': 'Regar %1$s',
  'home.water-manually.each-zone': 'Para cada zona',
  'home.water-manually.estimated-volume': 'Cerca de %1$s',
  'home.leave-out': 'Deixar %1$s de fora',
  'programs.save-program': 'Salvar como programa',
  'programs.run-now': 'Iniciar um programa',
  'programs.manual-program-message': 'Ele começa na hora, seja qual for a agenda dele.',

  'home.skip-zone': 'Pular a zona',
  'home.minutes-left': 'min restantes',
  'home.next-zone': 'Depois: %1$s, %2$s',
  'home.pump-delay-message': 'As zonas esperam um momento pela bomba.',
  'home.rain-sensor-delay-message': 'Um sensor de chuva está segurando algumas zonas.',

  'home.zone-photo': 'Foto de %1$s',
  'home.zone-progress': 'Progresso desta zona',
  'home.water-used': 'Consumo: %1$s',
  'home.measuring-flow': 'Medindo a vazão…',
  'home.of-time': 'de %1$s',
  'home.active-rain-sensor.numbered': 'O sensor de chuva %1$s indica chuva',
  'home.active-rain-sensor.message': 'Por enquanto, ele segura esta zona.',
  'home.active-rain-sensor.suspended': 'Em pausa pela chuva',
  start: 'Início',
  end: 'Fim',
  'pump-numbered': 'Bomba %1$s',
  'device-details.master-pump-assigned': 'Bomba %1$s',
  'sprinkler-type-format': 'Aspersor: %1$s',
  'plant-type-format': 'Plantas: %1$s',
  'total-runtime': '%1$s no total',

  'home.watering-next': 'A seguir',
  'home.finished-watering': 'Concluídas',
  'home.finished-watering.title': 'Tudo pronto',
  'home.finished-watering.message': '%1$s terminou de regar.',
};
