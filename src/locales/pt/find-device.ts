/*
 * Guides someone in Portuguese through finding a new device nearby, checking its label, choosing
 * how it goes online and resetting it if it was in use. The same table covers the other route, for
 * early timers without Bluetooth, where the phone joins the timer's own Wi-Fi. Texts on both
 * routes refer to physical things such as lights, buttons and labels, so they are only right as
 * long as the hardware behaves as described. The English table determines the type.
 */
import type * as english from '../en/find-device';
import type { TextsOf } from '../languages';

/**
 * Reset steps have one entry per model because the button differs: round on the rk models, on the
 * side for tl1, under the lid for the flood sensor. Identical wording, as for dp5x and dp41, still
 * needs its own key. A \n starts a new step; the Wi-Fi instructions have four, and the third tells
 * people to stay on the network although the phone reports no internet, since leaving it cuts the
 * link to the timer. Their %1$s is the beginning of the network name, not the whole name. “Rede
 * Local” quotes a phone setting and must match its label there.
 */
export const findDevice: TextsOf<'pt', typeof english.findDevice> = {
  'onboarding.find-device.title': 'Encontrar',
  'onboarding.device.before-setup-is-device-on': 'Ele está ligado?',
  'onboarding.device.is-hose-timer-on': 'O temporizador de torneira também está ligado?',
  'onboarding.device.is-device-on-and-ready?': 'Então fique ao lado dele.',
  'onboarding.device.my-device-is-on': 'Sim, está ligado',
  'onboarding.device.searching-for-tavlo-device': 'Procurando.\nFique por perto.',
  'onboarding.device.could-not-find': 'Não encontrado',
  'onboarding.device.device-is-powered-on':
    'Fique a no máximo três passos, veja se a luz dele está acesa e tente de novo. Outro celular pode estar conectado a ele.',

  'onboarding.device.taken-meanwhile':
    'Outra pessoa acabou de configurá-lo. Peça um código a ela para usá-lo também.',
  'onboarding.device.only-yours-near':
    'Só ouvimos “%1$s”, que você já tem. Veja se a luz do novo está acesa e tente de novo.',
  'onboarding.device.set-up-anew': 'Configurar esse de novo',

  'onboarding.device-found.title': 'Encontrado',
  'onboarding.device.we-found-device': 'Encontramos',
  'onboarding.device.now-hose-timer': 'Agora o temporizador de torneira',
  'onboarding.device.confirm-mac-address-matches': 'A etiqueta diz a mesma coisa?',
  'onboarding.device.mac-address': 'MAC',
  'onboarding.device.matches-my-device': 'Sim, é o meu',
  'onboarding.device.not-my-device': 'Não, mostrar outros',

  'onboarding.device-id.jnv.connection-types.description': 'Como ele fica online?',
  'onboarding.device-id.jnv.connection-types.wifi': 'Por Wi-Fi',
  'onboarding.device-id.jnv.connection-types.cellular': 'Pelo cartão SIM',
  'onboarding.device-id.jnv.connection-types.ethernet': 'Por cabo',
  'onboarding.device-id.jnv.connection-types.bluetooth-only': 'Sem internet',
  'onboarding.device-id.jnv.bluetooth-only-hint': 'Você pode usá-lo de perto, por Bluetooth',

  'onboarding.device.select-device-wish-to-pair': 'Qual é o seu?',
  'onboarding.device.see-label': 'Veja a etiqueta do seu.',
  'onboarding.device.near-you': 'Perto de você',
  'onboarding.device.none-near': 'Nenhum ainda',
  'onboarding.flood-sensors.rescan-for-devices': 'Buscar de novo',
  'onboarding.device.searching': 'Buscando…',

  'device-reset': 'Redefinir',
  'onboarding.device-id.reset.title': 'Ele já estava em uso?',
  'onboarding.device-id.reset.instruction':
    'Então redefina-o, e ele fica livre para o seu jardim. Se alguém ainda o usa, peça um código a essa pessoa, senão ela o perde.',
  'onboarding.device-id.reset.pairing-mode-required': 'Precisa ser redefinido',
  'onboarding.device-id.reset.is-yours': 'Em uso como “%1$s”',
  'onboarding.device-id.reset.is-in-pairing-mode': 'Já redefini',
  'onboarding.device-id.reset.pairing-mode-confirm':
    'Ele ainda não foi redefinido. Segure o botão até a luz piscar e tente de novo.',
  'more-help': 'Mais ajuda',
  'device-reset.how': 'Como redefinir',
  'device-reset.dp5x.instructions': 'Segure o botão por 10 segundos.\nSolte quando a luz piscar.',
  'device-reset.dp41.instructions': 'Segure o botão por 10 segundos.\nSolte quando a luz piscar.',
  'device-reset.rk40.instructions': 'Segure o botão redondo por 10 segundos.\nSolte quando a luz piscar.',
  'device-reset.rk41.instructions': 'Segure o botão redondo por 10 segundos.\nSolte quando a luz piscar.',
  'device-reset.rk42.instructions': 'Segure o botão redondo por 10 segundos.\nSolte quando a luz piscar.',
  'device-reset.tl1.instructions': 'Segure o botão da lateral por 10 segundos.\nSolte quando a luz piscar.',
  'device-reset.flood-sensor.instructions':
    'Segure o botão embaixo da tampa por 10 segundos.\nSolte quando a luz piscar.',

  'onboarding.device.still-cant-see-device?': 'Os primeiros programadores Wi-Fi não têm Bluetooth.',
  'onboarding.device.cant-see-device': 'Usar o Wi-Fi do programador',
  'onboarding.timer-wifi.title': 'O Wi-Fi dele',
  'onboarding.timer-wifi.joining': 'Entrando no Wi-Fi do programador…',
  'onboarding.timer-wifi.question': 'Entre no Wi-Fi do programador',
  'onboarding.timer-wifi.why': 'Ele fica aberto por alguns minutos depois que você liga o programador.',
  'onboarding.device.begin-pairing-process':
    'Abra as configurações de Wi-Fi do celular.\nEscolha a rede que começa com “%1$s”.\nFique nela, mesmo que o celular diga que não há internet.\nVolte para cá.',
  'onboarding.timer-wifi.open-settings': 'Abrir o Wi-Fi do celular',
  'onboarding.device.im-connected': 'Já entrei',
  'onboarding.timer-wifi.no-answer':
    'O programador não responde. Veja se o celular ainda está no Wi-Fi dele e tente de novo.',
  'onboarding.timer-wifi.local-network':
    'Veja também as configurações do celular: o app precisa da opção “Rede Local”.',
};
