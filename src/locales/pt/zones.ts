/*
 * Holds the Portuguese texts for single zones and for the list of zones. They cover a zone's state
 * and details, measuring its flow, correcting its soil moisture, taking or choosing its photo, and
 * adding or deleting zones. Several are steps of one task and refer to each other in meaning: the
 * flow test has an instruction, a running amount, a result and two ways to fail, each of which
 * asks for another measurement. Nothing is computed here, and the imports are types that leave no
 * trace at run time.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

/**
 * In 'budget-label-format' the doubled percent sign is the printf way to write a single one, so 80
 * gives 'a 80%'; one sign alone would be read as the start of a place for a value.
 * 'zone.detail.runtime-format' takes a duration first and a count second. The three help texts for
 * the zone test all promise half a minute of water, so a change to that length touches all of
 * them. Both warnings about deleted zones say that the loss comes only with saving, which holds
 * just as long as deletion waits for that step.
 */
export const zones: TextsOf<'pt', typeof english.zones> = {
  'zone.no-zones': 'Adicionar zonas',
  'zone.soil-moisture': 'Umidade do solo',
  'zone.serial-number': 'Módulo %1$s',
  'zone.zone-fault': 'Problema na fiação',
  'zone.potentially-over-watering': 'Regada duas vezes',
  'smart-watering-enabled': 'A rega inteligente está ligada',

  'zone.gone': 'Esta zona não existe mais',
  'zone.detail': 'Zona',
  'zone.change-photo': 'Trocar a foto',
  'zone.edit-name': 'Mudar o nome',
  'zone.zone-fault.message':
    '%1$s tem um problema na fiação. Verifique os fios na válvula e no programador e depois teste a zona.',
  'zone.scheduled-run-times': 'Durações',
  'zone.detail.runtime-format': '%1$s, %2$s vezes por dia',
  'budget-label-format': 'a %1$s%%',
  'zone.potentially-over-watering-message':
    'A rega inteligente dá a esta zona o que ela precisa. Estes programas também a regam.',
  'zone.delete-program': 'Excluir %1$s?',
  'zone.delete-program.message': 'Este programa não rega nenhuma outra zona.',
  'watering-events': 'Rega',
  'zone.last-watering': 'Última',
  'zone.next-watering': 'Próxima',
  'zone.not-watered': 'Ainda não',
  'zone.smart-next': 'Quando o solo precisar',
  'zone.not-scheduled': 'Não programada',
  'zone.flow-sensor-data': 'Vazão de água',
  'zone.flow-rate': 'Vazão',
  'zone.recalibrate-flow-rate': 'Medir de novo',
  'zone.correct-moisture': 'Toque para corrigir',
  'zone.test-time': 'Testar a zona',

  'zone.flow-calibration': 'Medir a vazão',
  'zone.flow-volume': 'Até agora',
  'zone.recalibration.start': 'Medir',
  'zone.recalibration.test-finished': 'Pronto: passam %1$s por esta zona.',
  'zone.recalibration.too-short':
    'Foi curto demais para medir. Meça de novo e deixe a água correr até o fim.',
  'zone.recalibration.flow-too-low-message':
    'Passou menos de %1$s. Verifique se a água está aberta e se a válvula da zona abre e depois meça de novo.',
  'onboarding.zone-test.help-message':
    'A água corre por meio minuto. Enquanto isso, feche todas as outras saídas de água, para que só esta zona conte.',
  'onboarding.zone-test.help-message-pump':
    'Quando a bomba ligar, a água corre por meio minuto. Enquanto isso, feche todas as outras saídas de água, para que só esta zona conte.',
  'onboarding.zone-test.help-message-hose-tap':
    'A água corre por meio minuto. Abra toda a torneira e deixe a mangueira como você costuma usar.',

  'soil-moisture-level': 'Umidade do solo',
  'zone.soil-moisture.accuracy':
    'É assim que achamos que está a umidade do solo de %1$s. Enfie um dedo na terra: se parecer diferente, corrija.',
  'zone.soil-moisture.good-start-value':
    'Depois de uma boa chuva, está cheio. Quando as plantas começam a murchar, está vazio.',
  'zone.soil-moisture.drag-to-adjust': 'Arraste a água para cima ou para baixo',

  photo: 'Foto',
  'choose-from-library': 'Escolher uma foto',
  'modals.image-picker.enable-permissions': 'A câmera está desativada',
  'modals.image-picker.enable-camera-permissions':
    'Permita o uso da câmera nas configurações do celular e tire a foto.',
  'app-settings': 'Abrir as configurações',

  'add-all': 'Adicionar todas',
  'remove-all': 'Remover todas',
  'zones.number-unknown': 'Quantas zonas existem?',
  'zones.number-unknown.message':
    'O programador ainda não informou. Verifique se ele tem energia e está conectado.',
  'zone.now-watering': '%1$s: regando agora',
  'zone.add': 'Adicionar %1$s',
  'zone.delete-zone': 'Excluir %1$s?',
  'zones.delete-one-zones-warning':
    'O nome, a foto e as configurações também somem, e nenhum programa a rega mais. Isso acontece quando você salvar.',
  'zone.delete-all-zones': 'Excluir todas as zonas?',
  'zones.delete-all-zones-warning':
    'Os nomes, as fotos e as configurações também somem, e com eles todos os programas. Isso acontece quando você salvar.',
  'zones.choose-all': 'Escolher todas',
  'zones.choose-none': 'Nenhuma',
};
