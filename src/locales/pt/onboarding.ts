/*
 * Gives the Portuguese texts for adding a device, from what to have at hand to the closing
 * message. A user either sets up a new device or enters a code received from its owner, and each
 * way has its own questions and errors. The setup way goes on through product choice, preparation,
 * name and location. Connecting to a network falls between these steps, but its wording is in the
 * network table, including one SIM text whose key starts like the preparation keys here.
 */
import type * as english from '../en/onboarding';
import type { TextsOf } from '../languages';

/**
 * Product names are keyed by model code, and different codes may share a name, as dp41 and dp41g2
 * do, so a name cannot be used to find the model. Both cellular instructions seat the module until
 * it clicks; one then turns the controller on, and the other list ends with batteries and closing
 * the lid. 'onboarding.step-failed' promises that nothing was lost, so it suits steps that can be
 * repeated. Location texts ask for the CEP, the Brazilian postal code, since that is enough for
 * the weather. Closing messages vary with what remains to be done, such as choosing a program or
 * connecting devices to a hub.
 */
export const onboarding: TextsOf<'pt', typeof english.onboarding> = {
  onboarding: 'Seu dispositivo',
  'lets-get-started': 'Vamos configurar juntos',
  'onboarding.ten-minutes': 'Uns dez minutos, passo a passo.',
  'onboarding.getting-started.how-are-you-setting-this-device-up?': 'Tenha à mão',
  'onboarding.at-hand.device': 'O dispositivo novo, ligado',
  'onboarding.at-hand.bluetooth': 'Seu celular, com o Bluetooth ligado',
  'onboarding.at-hand.wifi': 'A senha do seu Wi-Fi',
  'onboarding.getting-started.this-is-a-new-device': 'Configurar um dispositivo',
  'onboarding.getting-started.i-have-a-code': 'Recebi um código',

  'onboarding.sharing.question': 'O que diz o código?',
  'onboarding.sharing.why': 'O dono do dispositivo o vê em “Compartilhamento”.',
  'access-code': 'Código',
  submit: 'Abrir o dispositivo',
  'onboarding.getting-started.code-refused':
    'Este código não funciona. Talvez já tenha sido usado: peça um novo ao dono.',
  'onboarding.getting-started.acquire-access-error':
    'Não conseguimos abrir o dispositivo. Verifique sua conexão com a internet e tente de novo.',
  'derovive.grant-access-finished': 'Você também pode abrir e fechar a válvula que corta a água desta casa.',

  'onboarding.select-product': 'Qual é o seu?',
  'onboarding.code-on-label': 'O código dele está na etiqueta de trás.',
  'device.name.rk42': 'Programador externo',
  'device.name.rk40': 'Programador interno',
  'device.name.rk41': 'Programador Wi-Fi',
  'device.name.dp41+tl1': 'Temporizador de torneira e hub',
  'device.name.dp41': 'Temporizador de torneira com medidor',
  'device.name.dp41g2': 'Temporizador de torneira com medidor',
  'device.name.tl1': 'Hub',
  'device.name.dp5x': 'Temporizador de torneira',
  'device.name.flood-sensors': 'Sensores de vazamento',
  'device.name.jnv': 'Controlador',
  'device.name.pdg': 'Sistema de monitoramento',

  'onboarding.preinstruction.pdg.insert-cellular': 'Encaixe o módulo de rede móvel até ouvir um clique',
  'onboarding.preinstruction.pdg.plug-in-accessories': 'Conecte os módulos das válvulas e dos sensores',
  'onboarding.preinstruction.pdg.wire-solenoid': 'Ligue os fios de cada válvula',
  'onboarding.preinstruction.pdg.install-batteries': 'Coloque as pilhas e feche a tampa',
  'onboarding.preinstruction.jnv.using-cellular?': 'Ele tem um chip (SIM)?',
  'onboarding.preinstruction.jnv.why-cellular': 'Então ele se conecta pela rede móvel.',
  'onboarding.preinstruction.jnv.insert-cellular':
    'Encaixe o módulo de rede móvel até ouvir um clique e ligue o controlador',

  'onboarding.step-failed': 'Não deu certo. Nada se perdeu: tente de novo.',
  'onboarding.saving-device': 'Salvando seu dispositivo…',
  'onboarding.opening-garden': 'Abrindo seu jardim…',
  'device.save.error':
    'Não conseguimos salvar seu dispositivo. Verifique sua conexão com a internet e tente de novo.',

  'device-name': 'Nome',
  'onboarding.device-name.question': 'Que nome ele vai ter?',
  'onboarding.steps.device-name': 'Por exemplo, “Jardim da frente”.',
  'onboarding.device-name.hub-example': 'Por exemplo, “Sala”.',
  'onboarding.device-name.photo': 'Foto do dispositivo',

  'factory-reset': 'Redefinir',
  'device-location': 'Local',
  'onboarding.location.question': 'Onde fica o jardim?',
  'onboarding.location.question-home': 'Onde fica sua casa?',
  'onboarding.location.why-we-need-location': 'Para saber o tempo aí, basta o CEP.',
  'onboarding.location.minimum-location': 'O CEP é necessário: com ele sabemos o tempo.',
  'onboarding.location.hub': 'Basta o CEP.',
  'onboarding.location.hub-missing': 'Digite o CEP.',
  'onboarding.location.reuse-address': 'O mesmo lugar da última vez?',
  set: 'Definir',

  'congratulations!': 'Tudo pronto',
  'onboarding.finish-setup.congrats-all-setup': 'Está tudo configurado',
  'onboarding.congrats-all-done.text': 'Seu jardim está em boas mãos.',
  'onboarding.congrats-all-done.sensor.text': 'Sua casa está em boas mãos.',
  'onboarding.congrats-all-done.program-timer.text': 'Agora escolha quando ele rega.',
  'onboarding.congrats-all-done.hub.text': 'Agora configure o que o hub vai conectar.',
  'onboarding.congrats-all-done.hub-sensors.text': 'Seus sensores agora estão conectados.',
  'onboarding.congrats-all-done.some-dry.text': 'As outras zonas só precisam de um programa.',
  'onboarding.congrats-all-done.program-timer': 'Programar a rega',
  'onboarding.congrats-all-done.setup-another-device': 'Configurar outro dispositivo',
  'onboarding.congrats-all-done.done': 'Ver meu jardim',
  'onboarding.congrats-all-done.sensor.done': 'Ver meus sensores',
};
