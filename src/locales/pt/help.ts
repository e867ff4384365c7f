/*
 * Offers the Portuguese texts of the help centre: picking the device in question, opening its
 * manual and explaining when a page cannot be found.
 */
import type * as english from '../en/help';
import type { TextsOf } from '../languages';

/**
 * The last part of a 'help.model.' key is a model code, and its value describes that model by
 * kind. Where two models are alike the text adds what sets them apart: dp41 has "com medidor de
 * vazão", dp5x does not.
 */
export const help: TextsOf<'pt', typeof english.help> = {
  'help.core.this-is-active-device': 'É o que está no Início',
  'help.core.is-this-the-device?': 'Precisa de ajuda com %1$s?',
  'help.select-device.header': 'Com qual dispositivo você precisa de ajuda?',
  'help.hi-how-can-we-help': 'Como podemos ajudar?',
  'help.content-not-found': 'Ainda não há nada para ler aqui',
  'help.sorry-content-not-found': 'Não conseguimos encontrar esta página.',
  'help.not-found-check-internet': 'Verifique sua conexão com a internet e abra a ajuda de novo.',
  'help.back-to-help-center': 'Voltar à ajuda',
  'help.loading-manual': 'Abrindo o manual…',
  'help.model.rk42': 'Programador externo, segunda geração',
  'help.model.rk41': 'Programador Wi-Fi',
  'help.model.dp41': 'Temporizador de torneira com medidor de vazão',
  'help.model.dp5x': 'Temporizador de torneira',
  'help.model.jnv': 'Controlador',
  'help.model.tl1': 'Hub',
  'help.model.wd1': 'Sensor de vazamento',
};
