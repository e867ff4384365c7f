/*
 * Holds the Portuguese wording for two linked services, a water meter and a set of water valves,
 * as a plain table from key to text. The meter's texts come first and cover linking, last contact
 * and unlinking. The valve texts then follow the user from linking an account, through choosing
 * devices and what should shut the water, to turning and unlinking a valve. Some general keys
 * without a partner prefix, such as 'setup' and 'water', sit among them. Both imports are types
 * only, so this table loads nothing from the English one at run time.
 */
import type * as english from '../en/partners';
import type { TextsOf } from '../languages';

/**
 * The type is built from the English table and 'pt', so a key is changed in both tables together.
 * 'Ela', 'Conectada' and 'fechá-las' are feminine because they refer to 'válvula'; another noun
 * would change them too. Failure texts tell what still holds: after a failed unlink the partner is
 * still connected, and 'valve-silent' says the valve did not turn, so nobody takes the water for
 * shut. Unlinking one valve and unlinking the account have separate texts, and both warn that no
 * device will close the valves afterwards. The last-seen text ends in its argument: '10:30' gives
 * 'Visto pela última vez: 10:30'.
 */
export const partners: TextsOf<'pt', typeof english.partners> = {
  flume: 'Flume',
  'flume.integration': 'Medidor de água',
  'flume.connect': 'Conectar um medidor Flume',
  'flume.disconnect': 'Desconectar o Flume',
  'flume.meter': 'Medidor de água',
  'flume.last-seen': 'Visto pela última vez: %1$s',
  'flume.not-reached':
    'Não conseguimos abrir a página da Flume. Verifique sua conexão com a internet e tente de novo.',
  'flume.not-disconnected':
    'O Flume ainda está conectado. Verifique sua conexão com a internet e tente de novo.',

  'my-tavlo.integrations.derovive.account-integration': 'Válvulas de água',
  'my-tavlo.integrations.derovive.settings': 'Válvulas Derovive',
  'my-tavlo.integrations.derovive.connect': 'Conectar válvulas Derovive',
  'my-tavlo.integrations.derovive.devices': 'Suas válvulas',
  'my-tavlo.integrations.derovive.no-devices.message.title': 'Nenhuma válvula ainda',
  'my-tavlo.integrations.derovive.no-devices.message.text':
    'Adicione primeiro a válvula no app da Derovive; depois ela aparece aqui.',
  'my-tavlo.integrations.derovive.no-devices.message.button': 'Baixar o app da Derovive',
  'my-tavlo.integrations.derovive.select-devices-to-connect': 'Com quais dispositivos ela deve funcionar?',
  'my-tavlo.integrations.derovive.devices-events': 'Funciona com',
  'my-tavlo.integrations.derovive.edit': 'Escolher dispositivos',
  'derovive.no-devices': 'Ainda com nenhum dos seus dispositivos. Ela só fecha quando você manda.',
  setup: 'Configurar',
  water: 'Água',
  'save-anyways': 'Salvar assim mesmo',
  'are-you-sure?': 'Tem certeza?',
  'derovive.connected': 'Conectada',
  'derovive.setup': 'Válvula de água',
  'derovive.your-derovive-connected': 'Agora a válvula cuida da água',
  'derovive.visible-in-switch-device': 'Você também a encontra entre os seus dispositivos.',
  'derovive.trigger-events': 'O que deve acontecer?',
  'derovive.shutoff-on-flood-alert': 'Fechar a água quando este sensor encontrar água',
  'derovive.shutoff-on-water-failure': 'Fechar a água quando a válvula deste programador não fechar',
  'derovive.off-mode-on-shutoff': 'Desligar este programador enquanto a água estiver fechada',
  'derovive.switch-water-source-info': 'Para a casa toda',
  'derovive.main-shut-off-confirm': 'A casa toda fica sem água até você abrir a válvula de novo.',
  'derovive.shut': 'Fechar a água',
  'derovive.updating-derovive-valve': 'Válvula de água',
  'derovive.opening-valve': 'A válvula está abrindo…',
  'derovive.closing-valve': 'A válvula está fechando…',
  'derovive.valve-silent': 'A válvula não girou. Veja se ela tem energia e tente de novo.',
  'derovive.unlink': 'Desconectar',
  'derovive.unlink-device': 'Desconectar esta válvula',
  'derovive.remove-device-confirm': 'Nenhum dispositivo vai mais fechar esta válvula.',
  'derovive.unlink-account': 'Desconectar a Derovive',
  'derovive.unlink-account-info': 'Suas válvulas ficam como estão, e nenhum dispositivo vai mais fechá-las.',
  'derovive.not-unlinked': 'Ela ainda está conectada. Verifique sua conexão com a internet e tente de novo.',
  'derovive.not-reached':
    'Não conseguimos abrir a página da Derovive. Verifique sua conexão com a internet e tente de novo.',
  'derovive.warnings.timer-not-connected-title': 'Um dispositivo está fora de alcance',
  'derovive.warnings.timer-not-connected-message':
    'Um dos dispositivos escolhidos não está conectado. Enquanto for assim, a válvula não pode funcionar com ele.',
};
