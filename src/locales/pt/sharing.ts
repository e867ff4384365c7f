/*
 * Words the device list and map, the grouping of devices under hubs, the move of a device to
 * another hub, and the sharing of a device with other people. Sharing knows an owner, managers and
 * guests: managers may also let others in, while guests water and change settings. Access can be
 * arranged from either side, with a code that one person makes and the other types in. A separate
 * set of texts asks whether the water valve is shared too, since that gives control of the water
 * for the whole home.
 */
import type * as english from '../en/sharing';
import type { TextsOf } from '../languages';

/**
 * The move failures say where the device now is, so they can't stand in for one another:
 * 'out-of-reach' and 'put-back' leave it on the old hub, 'unfinished' means it left but has not
 * found the new one, and 'not-heard' means it moved but the new hub can't hear it. 'not-revoked'
 * and 'not-saved' say the outcome is unknown, not that it failed. Ending a person's access may lag
 * by up to a day while their phone is offline; cancelling a code has no such delay in its text.
 * 'device-group-devices' uses argument 1 twice, as the number and for the
 * 'dispositivo|dispositivos' pair.
 */
export const sharing: TextsOf<'pt', typeof english.sharing> = {
  'devices.add': 'Adicionar um dispositivo',
  'connect-device': 'Configurar um dispositivo',
  'devices.core.get-access': 'Tenho um código',
  map: 'Mapa',
  'devices.count': '%1$s dispositivos',
  'devices.not-on-map': 'Sem lugar no mapa: %1$s',
  'devices.none-on-map': 'Nada para mostrar ainda',
  'devices.none-on-map.text': 'Dê um endereço aos seus dispositivos e eles aparecem aqui.',

  'device-groups.none': 'Nenhum hub ainda',
  'device-groups.none.text': 'Os dispositivos que ficam online por um hub aparecem aqui, cada um com o seu.',
  'device-group-name-format': 'Grupo de %1$s',
  'device-group-devices': '%1$s %1$[dispositivo|dispositivos]',
  unbridged: 'Sem hub',
  'device-details.group-devices': 'Grupo de dispositivos',
  'device-groups.members': 'Dispositivos neste hub',
  'device-groups.run-mode': 'Rega: %1$s',
  'last-connected': 'Última vez online: %1$s',

  'device-details.move-to-device-group': 'Mudar para outro hub',
  'device-details.choose-device-group': 'Qual hub ele deve usar?',
  'device-details.choose-device-group-to-join':
    'O mais próximo o ouve melhor. Fique ao lado dele durante a mudança.',
  'device-details.no-device-groups': 'Nenhum outro hub',
  'device-details.no-device-groups.text': 'Configure primeiro outro hub. Depois ele pode mudar para lá.',
  'device-details.move': 'Mudar',
  'device-details.moving': 'Mudando para o novo hub…',
  'device-details.moving.text': 'Fique perto dele. Isso leva cerca de um minuto.',
  'device-details.move-failed': 'Ele não mudou',
  'device-details.move-failed.not-loaded':
    'Não conseguimos perguntar à nuvem sobre os hubs dele. Verifique sua conexão com a internet e tente de novo.',
  'device-details.move-failed.no-hub': 'Este hub não pode receber mais nada. Escolha outro.',
  'device-details.move-failed.watering': 'Ele está regando agora. Pare a água primeiro e tente de novo.',
  'device-details.move-failed.out-of-reach':
    'O celular não o alcança. Fique perto dele e tente de novo. Ele continua no hub antigo.',
  'device-details.move-failed.put-back': 'Algo deu errado no caminho. Ele está de novo no hub antigo.',
  'device-details.move-unfinished': 'Ainda não chegou lá',
  'device-details.move-failed.unfinished':
    'Ele saiu do hub antigo, mas ainda não encontrou o novo. Fique perto dele e tente de novo.',
  'device-details.move-failed.not-heard': 'Ele mudou, mas o novo hub não o ouve. Aproxime um do outro.',

  'device-details.device-sharing.you-own-device': '%1$s é seu.',
  'device-details.device-sharing.who-owns-device': '%1$s é de %2$s.',
  'device-details.device-sharing.not-yours': '%1$s é compartilhado com você.',
  'device-details.device-sharing.not-a-manager': 'Você não pode compartilhar este dispositivo',
  'device-details.device-sharing.not-a-manager.text': 'Só o dono e os gerentes dele podem.',
  'device-details.device-sharing.managers': 'Gerentes',
  'device-details.device-sharing.guests': 'Convidados',
  'device-details.device-sharing.grant-access': 'Adicionar alguém',
  'device-details.device-sharing.add-manager': 'Adicionar um gerente',
  'device-details.device-sharing.add-guest': 'Adicionar um convidado',
  'device-details.device-sharing.request-access': 'Usar o dispositivo de alguém',
  'device-details.device-sharing.waits-for-guest': 'Esperando o convidado. Toque para copiar',
  'device-details.device-sharing.revoke-access': 'Encerrar o acesso',
  'device-details.device-sharing.revoke?': 'Encerrar o acesso de %1$s?',
  'device-details.device-sharing.revoke-info':
    'Essa pessoa não poderá mais usar o dispositivo. Enquanto o telefone dela estiver offline, ainda poderá alcançá-lo de perto, por no máximo um dia.',
  'device-details.device-sharing.revoke-code?': 'Cancelar este código?',
  'device-details.device-sharing.revoke-code-info': 'Depois disso, ninguém poderá usá-lo.',
  'device-details.device-sharing.not-revoked': 'Não sabemos se funcionou. Tente de novo em um instante.',
  'device-details.device-sharing.not-saved': 'Não sabemos se funcionou. Tente de novo em um instante.',

  'device-details.device-sharing.manger': 'Gerente',
  'device-details.device-sharing.guest': 'Convidado',
  'device-details.device-sharing.manager-can': 'Gerentes regam, mudam configurações e dão acesso a outros.',
  'device-details.device-sharing.guest-can': 'Convidados regam e mudam configurações.',
  'device-details.device-sharing.generate-access-code': 'Criar um código',
  'device-details.device-sharing.submit-code': 'Dar acesso',
  'device-details.device-sharing.get-code-instructions':
    'No app, a pessoa toca em “Recebi um código” e digita o código.',
  'device-details.device-sharing.their-code': 'Se a pessoa deu um código a você, digite-o aqui',
  'device-details.device-sharing.their-code-hint': 'Seis letras e números',
  'device-details.device-sharing.code-refused':
    'Este código não funciona. Talvez já tenha sido usado: peça um novo.',
  'device-details.device-sharing.not-let-in':
    'Não conseguimos dar o acesso. Verifique sua conexão com a internet e tente de novo.',
  'device-details.device-sharing.own-code': 'Não tenho: criar um para o dono',
  'device-details.device-sharing.own-code-instructions':
    'Envie-o ao dono. Ele o digita onde compartilha o dispositivo, e você pode usá-lo.',
  'access-code.copied': 'Copiado. Agora envie.',
  'access-code.press-to-copy': 'Toque para copiar',
  'access-code.none-made': 'Não recebemos um código. Verifique sua conexão com a internet e tente de novo.',

  'derovive.share-valve?': 'Compartilhar também a válvula de água?',
  'derovive.share-valve': 'Compartilhar',
  'derovive.grant-access-confirmation': 'A pessoa poderá fechar e abrir toda a água da sua casa.',
  'device-detials.device-sharing.share-derovive': 'Também pode usar a válvula de água',
};
