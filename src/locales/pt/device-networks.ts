/*
 * Words the screens that bring a device online in Portuguese: over Wi-Fi, by cable or through the
 * mobile network, plus the choice of when the mobile connection rests. The entries form small
 * groups, usually a question or state with a '.why' or '.body' text that explains it, so the two
 * halves need to be read and changed together. The table has no logic of its own and takes its
 * type from the English one.
 */
import type * as english from '../en/device-networks';
import type { TextsOf } from '../languages';

/**
 * Many sentences say "ele" or "dele" instead of naming the device, which works because
 * "dispositivo" and "programador" are both masculine; a feminine noun on the same screen would
 * break the agreement. The four sleep choices each have a '.battery' partner, ranked from highest
 * use to lowest: always, half the day, twice daily, once daily. 'from' and 'until' are two halves
 * of one range: 22:00 and 6:00 read "Das 22:00 às 6:00", hence the lowercase "às". The \n in the
 * first-generation steps puts each instruction on its own line.
 */
export const deviceNetworks: TextsOf<'pt', typeof english.deviceNetworks> = {
  'updates.update-wifi': 'Wi-Fi',
  'device-details.update-wi-fi-settings.device-needs-internet':
    'Ele troca o Wi-Fi antigo por este. Enquanto isso, fique perto dele.',
  'device-details.update-wi-fi-settings.from-list': 'Escolher da lista',

  'device-details.own-wifi.question': 'Prepare-o para um novo Wi-Fi',
  'device-details.own-wifi.why': 'Ele não tem Bluetooth. O celular fala com ele pelo Wi-Fi dele.',
  'updates.update-wifi-settings-g1-instructions-step-1':
    'Vá até o programador.\nDesligue-o e ligue-o de novo: o Wi-Fi dele fica aberto por alguns minutos.\nToque em Avançar. O celular pode perguntar se deve entrar.',
  'device-details.another-timer':
    'O celular entrou em outro programador, não em %1$s. Desligue esse por um momento e tente de novo.',

  'device-details.cable.online': 'Ele está online por cabo',
  'device-details.cable.online.why': 'Você já pode sair de perto.',
  'device-details.cable.offline': 'Conecte o cabo de rede',
  'device-details.cable.offline.why': 'Uma ponta no dispositivo, a outra no roteador.',

  'device-details.configure-cellular.title': 'Rede móvel',
  'device-details.configure-cellular.question': 'Ele está com o chip (SIM)?',
  'device-details.configure-cellular.body':
    'Com ele, fica online até onde o Wi-Fi não chega. Enquanto isso, fique perto dele.',
  'device-details.configure-cellular.connect-cellular': 'Conectar',
  'device-details.cellular.online': 'Ele está online',
  'device-details.cellular.online.why': 'A rede móvel o conecta. Você já pode sair de perto.',

  'device-details.configure-cellular-sleep.title': 'Quando ele fica online',
  'device-details.cellular-sleep-settings.instructions':
    'Entre esses horários, a rede móvel dele fica em repouso, o que poupa a bateria. Ele rega como programado do mesmo jeito.',
  'device-details.cellular-sleep-settings.always-connected': 'Sempre',
  'device-details.cellular-sleep-settings.once-daily': 'Uma vez por dia',
  'device-details.cellular-sleep-settings.twice-daily': 'Duas vezes por dia',
  'device-details.cellular-sleep-settings.half-day': 'Metade do dia',
  'device-details.cellular-sleep-settings.always-connected.battery': 'Consumo máximo de bateria',
  'device-details.cellular-sleep-settings.once-daily.battery': 'Consumo mínimo de bateria',
  'device-details.cellular-sleep-settings.twice-daily.battery': 'Baixo consumo de bateria',
  'device-details.cellular-sleep-settings.half-day.battery': 'Alto consumo de bateria',
  'device-details.cellular-sleep-settings.online': 'Online',
  'device-details.cellular-sleep-settings.from': 'Das %1$s',
  'device-details.cellular-sleep-settings.until': 'às %1$s',
  'device-details.cellular-sleep-settings.general-time-description':
    'O que você mudar nesse meio-tempo chega a ele quando estiver online de novo, ou na hora por Bluetooth.',
};
