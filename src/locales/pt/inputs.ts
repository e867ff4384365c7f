/*
 * Provides the Portuguese texts for input controls and for what happens when a change cannot be
 * saved. The save texts follow the possible outcomes: not saved yet, too old to send without
 * asking, refused, place already taken, or target gone. The Wi-Fi security names sit here too,
 * although other keys with the same prefix live in the network table.
 */
import type * as english from '../en/inputs';
import type { TextsOf } from '../languages';

/**
 * A "-of" key is the variant that takes one more value. In 'save-taken.text-of' the first value is
 * what someone else put there and the second is the user's own item, so swapping them would
 * reverse who loses the place. In 'save-old.text-of' the second value follows "no dia" and must be
 * a date. 'save-kept.text' promises that the changes stay on the phone; use 'save-dropped.text'
 * where they do not.
 */
export const inputs: TextsOf<'pt', typeof english.inputs> = {
  date: 'Data',
  time: 'Hora',
  'number-range': 'Digite um número de %1$s a %2$s.',
  'reset-code': 'Código de redefinição',
  'show-password': 'Mostrar a senha',
  'hide-password': 'Ocultar a senha',
  'take-photo': 'Tirar uma foto',
  'camera-refused': 'O app não pode usar a câmera. Você pode permitir isso nas configurações do celular.',
  'range-from': '%1$s, de',
  'range-to': '%1$s, até',
  test: 'Testar',
  stop: 'Parar',
  'page-of': 'Página %1$s de %2$s',
  'program-details.how-long-question': 'Por quanto tempo?',

  'save-failed.title': 'Ainda não foi salvo',
  'save-kept.text': 'Não conseguimos salvar suas alterações. Elas ficam guardadas neste celular.',
  'save-dropped.text': 'Não conseguimos salvar. Se você não tentar de novo, tudo fica como estava.',
  'save-old.title': 'Ainda quer salvar?',
  'save-old.text': 'Não conseguimos salvar o que você mudou em %1$s.',
  'save-old.text-of': 'Não conseguimos salvar o que você mudou em %1$s no dia %2$s.',
  'save-old.drop': 'Não salvar',
  'save-refused.title': 'Não foi aceito',
  'save-refused.text': 'Assim não dá para salvar. Você pode mudar ou desfazer a alteração.',
  'save-refused.field-text': '“%1$s” não pode ser salvo assim. Você pode mudar ou desfazer a alteração.',
  'save-refused.not-allowed':
    'Você não pode mais mudar isso. Se precisar, peça a quem é o dono do dispositivo.',
  'save-refused.undo': 'Desfazer a alteração',
  'save-taken.title': 'O lugar está ocupado',
  'save-taken.text':
    'Alguém pôs “%1$s” ali. Se o seu ficar com o lugar, o outro vai para Programas salvos e não rega mais.',
  'save-taken.text-of':
    'Alguém pôs “%1$s” ali. Se “%2$s” ficar com o lugar, o outro vai para Programas salvos e não rega mais.',
  'save-taken.replace': 'Ficar com o lugar',
  'save-gone.title': 'Não existe mais',
  'save-gone.text': 'Alguém removeu o que você mudou, então não há mais nada para salvar.',

  'onboarding.ap.connect.security': 'Segurança',
  'onboarding.ap.connect.wpa2': 'WPA2',
  'onboarding.ap.connect.wpa3': 'WPA3',
  'onboarding.ap.connect.wpa2-mixed': 'WPA e WPA2 mistos',
  'onboarding.ap.connect.wpa1': 'WPA',
  'onboarding.ap.connect.wep': 'WEP',
  'onboarding.ap.connect.open': 'Nenhuma (rede aberta)',
};
