/*
 * Words the setup of leak sensors and their hub, then their alarm settings. The user wakes the
 * sensors, scans a code or picks from a list, gives each sensor a room and places it where water
 * gathers first. A hub is part of the path because, as the texts say, sensors without one can't
 * warn anybody. The settings that follow cover water, low and high temperature, and shutting the
 * water through a connected valve.
 */
import type * as english from '../en/set-up-sensors';
import type { TextsOf } from '../languages';

/**
 * In the two '-steps' texts, \n parts one step from the next, so a translation keeps the same
 * number of breaks. 'count' takes position before total: 2 and 5 give 'Sensor 2 de 5'. The
 * temperature error asks for a second value above the first: 5 and 30 fit, while 10 and 10 do not,
 * since equal is not greater. The check itself is not made here. A wet sensor warns regardless of
 * the temperature limits, which is why 'always-when-wet' is a statement and not a choice. 'Ele'
 * and 'redefinido' are masculine for 'sensor'. The reset text warns that existing alarms stop.
 */
export const setUpSensors: TextsOf<'pt', typeof english.setUpSensors> = {
  'onboarding.flood-sensors.title': 'Sensores',
  'onboarding.flood-sensors.get-ready': 'Acorde os sensores',
  'onboarding.flood-sensors.get-ready-why': 'Por enquanto, deixe todos perto do celular.',
  'onboarding.preinstruction.fs-steps':
    'Ligue o hub na tomada, perto do roteador Wi-Fi.\nPuxe a tira de cada sensor até a luz piscar.',
  'onboarding.preinstruction.find-good-spot': 'Ponha cada sensor no lugar',
  'onboarding.preinstruction.choose-location-to-detect-water':
    'Ele precisa ficar onde a água se junta primeiro.',
  'onboarding.preinstruction.place-steps':
    'Deixe-o deitado no chão, no ponto mais baixo.\nO melhor é ao lado da máquina de lavar ou do aquecedor, ou embaixo de uma pia.',

  'onboarding.flood-sensors.find-quick-step-guide': 'Escanear o código da caixa',
  'onboarding.flood-sensors.select-manually': 'Escolher em uma lista',
  'onboarding.flood-sensors.qr-code-error': 'Este código é de outra coisa.',
  'onboarding.flood-sensors.select-device-from-list': 'São estes os seus?',
  'onboarding.flood-sensors.all-device-on': 'Todos os marcados são configurados, um depois do outro.',
  'onboarding.flood-sensors.not-heard': '%1$s · ainda sem sinal',
  'onboarding.flood-sensors.needs-reset': '%1$s · precisa ser redefinido',
  'onboarding.flood-sensors.reset-ends-alarms': 'Se já avisam alguém, vão parar depois de redefinidos.',
  'onboarding.flood-sensors.saving-details': 'Salvando seus dispositivos…',
  'onboarding.flood-sensors.error-saving-details':
    'Não conseguimos salvar todos. Verifique sua conexão com a internet e tente de novo.',

  'onboarding.flood-sensors.now-sensors': 'Agora os sensores',
  'onboarding.flood-sensors.need-hub': 'Agora eles precisam de um hub',
  'onboarding.flood-sensors.mute': 'Sem um hub, eles não podem avisar você.',
  'onboarding.flood-sensors.set-up-hub': 'Configurar um hub',
  'onboarding.flood-sensors.by-label': 'É o que tem a etiqueta %1$s.',
  'onboarding.flood-sensors.count': 'Sensor %1$s de %2$s',
  'flood-sensor.settings.select-location': 'Onde ele está?',
  'onboarding.flood-sensors.locate-blinking-sensor': 'Ele está piscando. Um alarme vai dizer o cômodo.',
  'onboarding.flood-sensors.blink-again': 'Fazer piscar de novo',
  'flood-sensor.default-room.basement': 'Porão',
  'flood-sensor.default-room.bathroom': 'Banheiro',
  'flood-sensor.default-room.bedroom': 'Quarto',
  'flood-sensor.default-room.furnace-room': 'Casa de máquinas',
  'flood-sensor.default-room.kitchen': 'Cozinha',
  'flood-sensor.default-room.laundry-room': 'Lavanderia',
  'flood-sensor.default-room.living-room': 'Sala',
  'flood-sensor.settings.custom-location': 'Em outro lugar',
  'flood-sensor.settings.custom-location-name': 'Em que cômodo?',

  'flood-sensor.settings.title': 'Alarmes',
  'flood-sensor.settings.question': 'Quando ele deve avisar você?',
  'flood-sensor.settings.always-when-wet': 'Se ele se molhar, avisa sempre.',
  'temp-alert-settings': 'Temperatura',
  'flood-sensor.settings.low-temp': 'Mais frio que',
  'flood-sensor.settings.high-temp': 'Mais quente que',
  'flood-sensor.settings.set-temp-settings': 'A geada pode estourar um cano.',
  'flood-sensor.settings.ensure-temp-order': 'O segundo valor precisa ser maior que o primeiro.',
  'flood-sensor.settings.when-wet': 'Se ele se molhar',
  'flood-sensor.settings.auto-shut-off': 'Fechar a água',
  'flood-sensor.settings.auto-shut-off-description': 'Precisa de uma válvula de água conectada',
};
