/*
 * Holds the Portuguese texts for getting a device online by Wi-Fi, cable, mobile network or a hub.
 * The entries follow the course of a setup: reach the device, scan, pick a network, join it, then
 * report success or explain the failure. Failure texts tend to come as a statement of what
 * happened plus separate advice, so one piece of advice can serve several causes. The hub part has
 * its own path, from choosing a hub through measuring how well it hears the device to settling for
 * Bluetooth. The tables differ by topic and not by key prefix, so search by whole key.
 */
import type * as english from '../en/network';
import type { TextsOf } from '../languages';

/**
 * Steps in a list use the infinitive, as in "Procurar redes Wi-Fi", while a state in progress uses
 * the gerund with an ellipsis, as in "Procurando redes Wi-Fi…". The device is mostly just "ele",
 * so these sentences suit any product with a masculine noun. Joining errors separate a refused
 * entry, a network without name lookup and a network that cannot reach the service, because the
 * remedy differs. Waits are announced as up to one minute, and the timeout text says the same, so
 * change them together. Address help allows numbers up to 255, the largest value of one IPv4 part.
 */
export const network: TextsOf<'pt', typeof english.network> = {
  'wi-fi': 'Wi-Fi',

  'onboarding.network-connect.stay-close': 'Fique perto dele. Isso leva até um minuto.',
  'onboarding.network-connected.loading-network-info': 'Preparar tudo',
  'onboarding.network-connected.connecting-to-device': 'Conectar ao dispositivo',
  'onboarding.network-connected.retrieving-device-info': 'Perguntar o que ele sabe fazer',
  'onboarding.network-connected.scanning-for-wi-fi': 'Procurar redes Wi-Fi',
  'onboarding.network-connect.failed-title': 'Ainda não conectado',
  'onboarding.network-connected.loading-network-error':
    'O celular não conseguiu alcançar nosso serviço. Nada se perdeu.',
  'onboarding.network-connect.check-internet': 'Verifique se o celular tem internet.',
  'onboarding.network-connected.failed-fetch-device-info': 'Ele não responde. Nada se perdeu.',
  'onboarding.network-connect.stand-near': 'Fique a no máximo três passos dele.',
  'onboarding.network-connect.check-light': 'Veja se a luz dele está acesa.',
  'onboarding.network-connect.or-reset': 'Ainda sem resposta? Redefina-o e continue.',
  'onboarding.network-connected.scanning-for-wi-fi-failed':
    'Ele não conseguiu procurar redes Wi-Fi. Fique perto dele e busque de novo.',

  'onboarding.ap.connect.choose-network': 'Qual Wi-Fi ele pode usar?',
  'onboarding.ap.connect.why': 'Assim você cuida dele de qualquer lugar.',
  'onboarding.ap.connect.no-password': 'Não precisa de senha',
  'onboarding.ap.connect.strongest': 'O sinal mais forte',
  'onboarding.ap.connect.none-found':
    'Ele não encontra nenhum Wi-Fi aqui. Aproxime-o do roteador ou digite o nome você mesmo.',
  'onboarding.ap.connect.search-again': 'Buscar de novo',
  'onboarding.ap.connect.searching': 'Procurando redes Wi-Fi…',
  'onboarding.ap.connect.advanced': 'Digitar o nome',
  'onboarding.ap.connect.connect-to-network': 'Conectar',
  'onboarding.ap.connect.password-required': 'Este Wi-Fi precisa de senha.',
  'onboarding.ap.connect.which-by-name': 'Qual é o seu Wi-Fi?',
  'onboarding.ap.connect.network-ssid': 'Nome do Wi-Fi',
  'onboarding.ap.connect.use-dhcp': 'Endereço do roteador',
  'onboarding.ap.connect.use-dhcp-help': 'Deixe ligado, a não ser que sua rede não distribua endereços.',
  'onboarding.ap.connect.ip-address': 'Endereço',
  'onboarding.ap.connect.subnet-mask': 'Máscara de sub-rede',
  'onboarding.ap.connect.gateway': 'Gateway',
  'onboarding.ap.connect.primary-dns': 'Primeiro servidor DNS',
  'onboarding.ap.connect.secondary-dns': 'Segundo servidor DNS',
  'onboarding.ap.connect.not-an-address': 'Quatro números até 255, como em 192.168.1.20',
  'device-details.update-wi-fi-settings.select': 'Escolher um Wi-Fi',
  'device-details.update-wifi-settings.remember-credentials.title': 'Lembrar para o meu próximo dispositivo',

  'onboarding.network-content.ask-to-skip-wifi-setup.title': 'Continuar sem Wi-Fi?',
  'onboarding.network-content.ask-to-skip-wifi-setup.content':
    'Nesse caso, você só pode usá-lo de perto, por Bluetooth. Dá para conectá-lo ao Wi-Fi mais tarde.',
  'onboarding.network-connect.without-wifi': 'Continuar sem Wi-Fi',
  'onboarding.network-connect.skip-wifi': 'Sem Wi-Fi',
  'onboarding.network-connect.choose-wifi': 'Escolher um Wi-Fi',

  'onboarding.network-connect.back-online': 'Esperando ele ficar online…',
  'onboarding.network-connected.unablet-save-device-switch-ap':
    'O celular está sem internet. Veja se ele voltou para o seu Wi-Fi e tente de novo.',
  'onboarding.network-connect.joining': 'Ele está entrando em “%1$s”. Isso leva até um minuto.',
  'onboarding.network-connect.not-in-wifi': 'Ainda fora do Wi-Fi',
  'onboarding.network-connected.unable-to-join-check-password':
    '“%1$s” não o deixou entrar. Quase sempre é um erro na senha.',
  'onboarding.network-connect.see-password': 'Toque no olho para ver o que você digita. Maiúsculas contam.',
  'onboarding.network-connected.unable-to-join-check-configuration': 'Ele não conseguiu entrar em “%1$s”.',
  'onboarding.network-connect.restart-router': 'Desligue o roteador, ligue de novo e espere dois minutos.',
  'onboarding.network-connect.fixed-address': 'Se o roteador não distribui endereços, digite um você mesmo.',
  'onboarding.network-connect.no-cable': 'Nenhum cabo de rede está conectado.',
  'onboarding.network-connect.no-cable-help': 'Encaixe as duas pontas até ouvir um clique e tente de novo.',
  'device-details.update-wi-fi-settings.unable-to-resolve-dns':
    'Ele está na sua rede, mas não encontra nada na internet.',
  'device-details.update-wi-fi-settings.unable-to-connect':
    'Ele está na sua rede, mas não alcança nosso serviço.',
  'onboarding.network-connect.check-internet-there': 'Veja se outros dispositivos nessa rede têm internet.',
  'onboarding.network-connected.check-wifi-router': 'Ele não ficou online em um minuto.',

  'onboarding.network-connect.your-network': 'sua rede',
  'onboarding.network-connect.ethernet.connecting-description':
    'Ele está se conectando pelo cabo. Isso leva até um minuto.',
  'onboarding.network-connect.ethernet.configure-manually': 'Digitar um endereço',
  'onboarding.network-connect.ethernet-nav-title': 'Cabo de rede',
  'onboarding.network-connect.ethernet.address-question': 'Qual endereço ele pode usar?',
  'onboarding.network-connect.ethernet.address-why': 'Só é preciso se a rede não distribuir endereços.',
  'onboarding.network-connect.jnv.successful-ethernet-conection.title': 'Ele está online',
  'onboarding.network-connect.jnv.successful-ethernet-conection.body':
    'O cabo o conecta à internet. Você pode cuidar dele de qualquer lugar.',
  'onboarding.network-connect.configure-ip-address': 'Dar um endereço fixo a ele',

  'onboarding.network-connect.connecting-to-cellular':
    'Ele está procurando a rede móvel. Isso leva até um minuto.',
  'onboarding.network-connect.without-cellular': 'Continuar sem',
  'onboarding.network-connect.cellular-not-installed': 'O módulo de rede móvel não está no lugar',
  'onboarding.network-connect.cellular-not-installed-help': 'Encaixe-o até ouvir um clique e tente de novo.',
  'onboarding.preinstruction.pdg.insert-sim': 'Nenhum chip (SIM) encontrado',
  'onboarding.network-connect.insert-sim-help':
    'Encaixe o chip no módulo até ouvir um clique e tente de novo.',
  'onboarding.network-connect.cellular-unknown-error': 'O módulo de rede móvel não funciona como deveria',
  'onboarding.network-connect.cellular-unknown-error-help': 'Tire-o, encaixe-o de novo e tente outra vez.',
  'onboarding.network-connect.device-fw-not-cell-capable':
    'O software dele é antigo demais para a rede móvel. Conecte-o primeiro por Wi-Fi ou cabo e atualize-o.',

  'onboarding.connect-mesh.how-to-connect': 'Quer usá-lo de qualquer lugar?',
  'onboarding.connect-mesh.why': 'Seu hub pode conectá-lo à internet.',
  'onboarding.connect-mesh.connect-wifi': 'Sim, pelo meu hub',
  'onboarding.connect-mesh.connect-bluetooth': 'Só de perto, por Bluetooth',
  'onboarding.connect-mesh.select-group': 'Qual hub ele deve usar?',
  'onboarding.connect-mesh.select-group-help': 'O mais próximo o ouve melhor.',
  'onboarding.connect-mesh.must-be-in-range': 'Você só vai poder usá-lo de perto.',
  'onboarding.connect-mesh.i-understand': 'Só Bluetooth',
  'onboarding.connect-mesh.bluetooth-only': 'Só por Bluetooth?',
  'onboarding.connect-mesh.connecting': 'Conectar ao dispositivo',
  'onboarding.connect-mesh.joining': 'Apresentá-lo ao seu hub',
  'onboarding.connect-mesh.saving-device-group': 'Salvá-lo com o seu hub',
  'onboarding.connect-mesh.success-title': 'Agora ele faz parte do seu hub',
  'onboarding.connect-mesh.success-text': 'Você pode regar de qualquer lugar.',
  'onboarding.connect-mesh.configure-device': 'Avançar',

  'onboarding.network-connect.connecting-hub': 'Vendo se o hub o ouve…',
  'onboarding.network-connect.bt-connected': 'Seu hub quase não o ouve',
  'onboarding.network-connect.topology-wifi': 'Aproxime um do outro para usá-lo de qualquer lugar.',
  'onboarding.network-connect.connect-via-wifi': 'Encontrar um lugar melhor',
  'onboarding.network-connect.continue-via-bt': 'Usar só por Bluetooth',
  'onboarding.network-connect.improve-dp-signal': 'Aproxime um do outro',
  'onboarding.network-connect.improve-dp-signal-directions':
    'Mude o hub ou o dispositivo de lugar até o sinal ficar bom. Paredes grossas o enfraquecem.',
  'onboarding.device.connection-strength-good': 'Seu hub o ouve bem',
  'onboarding.device.connection-strength-bad': 'Seu hub quase não o ouve',
  'onboarding.device.connection-strength-unknown': 'Ouvindo…',
  'onboarding.network-connected.dp-connected-success': 'Ele está pronto para o Bluetooth',
  'onboarding.network-connected.add-a-hub': 'Com um hub, você também poderia usá-lo de qualquer lugar.',
  'onboarding.network-connected.wifi-dp-connected-success': 'Seu hub o ouve bem',
  'onboarding.network-connected.wifi-dp-connected-message': 'Você pode usá-lo de qualquer lugar.',
  'onboarding.network-connected.sensor-connected-message': 'Ele pode avisar você em qualquer lugar.',
};
