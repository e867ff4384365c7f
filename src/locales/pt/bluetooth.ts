/*
 * Supplies the Portuguese wording for connecting a phone to a timer over Bluetooth, from searching
 * through connecting to syncing, and for the ways this can fail. Each failure has its own text
 * because the remedy differs: move closer, check the power or the internet, grant a permission,
 * wait, or reset the timer.
 */
import type * as english from '../en/bluetooth';
import type { TextsOf } from '../languages';

/**
 * The \n in the scanning text splits it into two lines. Location has three separate texts:
 * switched off on the phone, not allowed for the app, and allowed only roughly; merging them would
 * send people to the wrong setting. Resetting is a last resort in the no-answer text, after trying
 * again, but the direct remedy where the timer refuses this phone.
 */
export const bluetooth: TextsOf<'pt', typeof english.bluetooth> = {
  bluetooth: 'Bluetooth',
  'ble-connect-modal.scanning': 'Procurando seu programador.\nFique perto dele.',
  'ble-connect-modal.connecting': 'Conectando ao programador…',
  'ble-connect-modal.syncing': 'Atualizando os dados do programador…',
  'ble-connect-modal.device-not-found':
    'Não encontramos o programador. Fique perto dele e veja se ele tem energia. Outro celular pode estar conectado a ele.',
  'ble-connect-modal.no-key':
    'Não conseguimos carregar o que é preciso para conectar. Verifique sua conexão com a internet e tente de novo.',
  'ble-connect-modal.cant-connect': 'A conexão com o programador falhou. Fique perto dele e tente de novo.',
  'ble-connect-modal.device-sync-failed':
    'O programador parou de responder. Fique perto dele e tente de novo.',
  'ble-connect-modal.no-answer':
    'O programador não responde a este celular. Fique perto dele e tente de novo. Se nunca adiantar, redefina-o e tente mais uma vez.',
  'ble-connect-modal.factory-reset':
    'O programador não aceita este celular. Volte-o às configurações de fábrica e configure-o de novo.',
  'ble-connect-modal.was-reset': '%1$s informa que foi redefinido. Foi você?',
  'ble-connect-modal.i-reset-it': 'Sim, fui eu',
  'ble-connect-modal.location-services-disabled':
    'Para encontrar o programador, o celular precisa estar com a localização ativada.',
  'ble-connect-modal.location-not-authorized':
    'Para encontrar o programador, o app precisa saber sua localização. Permita isso nas configurações.',
  'ble-connect-modal.location-only-rough':
    'Para encontrar o programador, o app precisa saber exatamente onde você está. Permita a localização precisa nas configurações.',
  'ble-connect-modal.scanned-too-often':
    'O celular procurou dispositivos vezes demais e está fazendo uma pausa. Tente de novo em meio minuto.',
  'ble-connect-modal.phone-busy':
    'O celular está atualizando outro dispositivo. Em alguns minutos, ele poderá se conectar a este.',
  'ble-connect-modal.nearby-devices':
    'Para encontrar o programador, o app precisa ver os dispositivos por perto. Permita isso nas configurações.',
  'ble-connect-modal.bluetooth-not-available': 'Ligue o Bluetooth, deixe o app usá-lo e tente de novo.',
  'firmware-update-required.title': 'Seu programador precisa de uma atualização',
  'firmware-update-required.body': 'Ele não pode regar até ser atualizado.',
};
