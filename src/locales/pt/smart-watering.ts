/*
 * Holds the Portuguese texts for smart watering, as a plain object that maps text keys to finished
 * sentences. The first group covers what smart watering depends on: a timer that can be reached, a
 * hub, a known place and the pauses for weather. The second covers the hours and days on which
 * watering is allowed, and the third names the weekdays. The imports are types and vanish at build
 * time, so this module does not load the English texts.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * The type is built from 'pt' and the English object, so the keys here have to be kept in step
 * with that one. The two texts about hours without water state one rule together: both ends empty
 * allows the whole day, both set blocks the time between them, and a single one, say a start
 * without an end, is what the issue text asks people to complete or remove. Weekdays have two sets
 * of keys, full names and two-letter ones, so 'weekday.Su' gives 'dom' while 'weekday.Sunday'
 * gives 'Domingo'.
 */
export const smartWatering: TextsOf<'pt', typeof english.smartWatering> = {
  'smart-watering': 'Rega inteligente',
  'learn-about-smart-watering': 'Como funciona',
  'smart-connected-modal-disconnected.title': 'Seu programador está offline',
  'smart-connected-modal-disconnected.message':
    'A rega inteligente precisa alcançar o programador. Verifique a energia dele e o seu Wi-Fi e tente de novo.',
  'programs.smart.watering-disabled': 'A rega inteligente precisa de um hub',
  'smart-connected-modal-disconnected-hub.message':
    'Seu programador não chega à internet sozinho. Um hub o conecta, para que ele possa acompanhar o tempo.',
  'buy-now': 'Ver hubs',
  'location-required-modal.title': 'Onde fica o seu jardim?',
  'location-required-modal.message':
    'A rega inteligente acompanha o tempo do lugar. Diga onde está o programador.',
  'location-required-modal.set-location': 'Definir o local',
  'device-details.weather-delays.smart-message':
    'A rega inteligente conta com as pausas pelo tempo. Sem elas, pode regar enquanto chove.',

  'smart-watering-restrictions': 'Restrições de rega',
  'watering-restrictions': 'Respeitar as restrições',
  'device-details.watering-restrictions.note':
    'Sua cidade pode dizer quando é permitido regar. A rega inteligente respeita isso.',
  'device-details.community-water-restrictions': 'Sem água entre',
  'device-details.watering-restrictions.do-not-water':
    'Deixe os dois vazios para permitir qualquer hora do dia.',
  'start-time': 'Início',
  'end-time': 'Fim',
  'watering-restrictions.not-set': 'Não definido',
  'watering-restrictions.allowed-days': 'Dias permitidos',
  'watering-restrictions.no-day-left': 'Não sobra nenhum dia para a rega inteligente.',
  'smart-watering-restrictions.time-restriction-issue':
    'Um período sem água precisa de início e fim. Defina os dois ou remova o que está definido.',

  'weekday.Sunday': 'Domingo',
  'weekday.Monday': 'Segunda-feira',
  'weekday.Tuesday': 'Terça-feira',
  'weekday.Wednesday': 'Quarta-feira',
  'weekday.Thursday': 'Quinta-feira',
  'weekday.Friday': 'Sexta-feira',
  'weekday.Saturday': 'Sábado',
  'weekday.Su': 'dom',
  'weekday.Mo': 'seg',
  'weekday.Tu': 'ter',
  'weekday.We': 'qua',
  'weekday.Th': 'qui',
  'weekday.Fr': 'sex',
  'weekday.Sa': 'sáb',
};
