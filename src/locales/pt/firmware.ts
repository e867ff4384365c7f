/*
 * Accompanies a software update in Portuguese, from the offer and the low-battery warning through
 * progress to success, failure or a needed reset. Failure has one general text and several
 * narrower ones, chosen by key, which differ in what they say about the device and what to do
 * next. Progress comes in two measures, parts and kilobytes. Some keys share their wording, such
 * as 'updates.starting-update' and 'updates.sending-blocks', yet stay separate stages.
 */
import type * as english from '../en/firmware';
import type { TextsOf } from '../languages';

/**
 * The error texts must not be swapped freely. The general and '.cloud' ones say the device works
 * as before, but '.stuck' says it cannot water until the new software is on it; '.not-heard' and
 * '.pull-battery' leave the result open, and only the latter asks for the batteries to be taken
 * out. In the counters the first argument is the progress and the second the total: 2 and 5 give
 * "Parte 2 de 5", 128 and 512 give "128 de 512 KB". 'updates.your-device' is lowercase so that it
 * can follow a word, as in "Atualizando seu dispositivo".
 */
export const firmware: TextsOf<'pt', typeof english.firmware> = {
  updates: 'Atualização',
  'updates.up-to-date': 'Atualizado',
  'updates.available': 'Disponível',
  'updates.your-device': 'seu dispositivo',

  'update-firmware-modal.checking-firmware': 'Procurando atualizações',
  'updates.device-up-to-date': '%1$s: atualizado',
  'updates.starting-update': 'Atualizando %1$s',
  'updates.sending-blocks': 'Atualizando %1$s',
  'updates.installing': 'Quase pronto',
  'updates.finished': '%1$s: atualizado',
  'updates.error': 'A atualização parou no meio',
  'updates.not-begun': 'A atualização ainda não começou',
  'updates.updating-firmware-on-device': 'Para que ele faça tudo o que o app permite.',
  'updates.installing-it': 'Ele está testando o novo software.',
  'updates.firmware-update-complete-message': 'Ele continua como antes.',
  'updates.progress': 'Atualização de %1$s',
  'updates.parts': 'Parte %1$s de %2$s',
  'updates.kilobytes': '%1$s de %2$s KB',
  'updates.bluetooth-range': 'Fique perto dele',
  'updates.do-not-turn-off-device': 'Não o desligue',

  'updates.error-message':
    'Nada se perdeu, ele funciona como antes. Fique ao lado dele, deixe o app aberto e tente de novo.',
  'updates.error-message.cloud':
    'Nada se perdeu, ele funciona como antes. Veja se ele está online e tente de novo.',
  'updates.error-message.stuck':
    'Ele não pode regar enquanto não tiver o novo software. Veja se ele tem energia, fique ao lado dele e tente de novo.',
  'updates.error-message.no-image':
    'O novo software não chegou ao celular. Verifique sua conexão com a internet e tente de novo.',
  'updates.error-message.not-heard': 'Ele ainda não diz como foi. Fique ao lado dele e tente de novo.',
  'updates.error-message.pull-battery':
    'Ele ainda não diz como foi. Tire as pilhas, coloque-as de novo e tente outra vez.',
  'updates.error-message.interrupted':
    'O celular teve que se conectar a outro dispositivo. Fique ao lado deste e tente de novo.',
  'updates.skip': 'Pular por enquanto',
  'updates.set-up-later': 'Configurar mais tarde',

  'updates.update-taking-longer-than-expected': 'Está demorando mais que o normal.',
  'updates.you-may-continue-to-use-the-app': 'Você pode continuar usando o app.',
  'updates.continue-in-background': 'Não esperar',

  'updates.instruct-factory-reset': 'Agora redefina o programador',
  'update-firmware-modal.needs-factory-reset.dp41':
    'Ele tem o novo software, mas esqueceu as configurações. Segure o botão por 10 segundos, até a luz ficar vermelha.',
  'onboarding.bootloader-recovery.press-next-after-reset': 'Assim o app consegue encontrá-lo de novo.',
  'onboarding.bootloader-recovery.i-reset-my-device': 'Já redefini',

  'updates.ask-update': 'Há uma atualização',
  'updates.ask-update.text': '%1$s o recebe em poucos minutos. Até lá, fique por perto.',
  'updates.update-now': 'Atualizar',
  'updates.not-now': 'Agora não',
  'updates.low-battery.title': 'A bateria está fraca',
  'updates.low-battery.body':
    'Se ela acabar durante a atualização, o dispositivo para de funcionar até receber pilhas novas. É melhor trocá-las antes.',
  'updates.anyway': 'Atualizar assim mesmo',

  'updates.connect-to-enable-updates': 'Ele não está conectado',
  'updates.connected-device-can-update-firmware': 'Ele se atualiza pelo seu Wi-Fi.',
  'updates.get-connected': 'Conectar',

  'downgrade-firmware': 'Todas as versões',
  'updates.version': 'Versão %1$s',
  'updates.fake': 'Simular uma atualização de firmware?',
  'updates.fake.text': 'O firmware do dispositivo está atualizado. Quer simular uma atualização?',
  'updates.fake.no': 'Não, me deixe em paz!',
  'updates.fake.yes': 'Simular!',

  'background-action.firmware-upgrade-task.title': 'Atualizações de software',
};
