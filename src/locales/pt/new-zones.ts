/*
 * Supplies the Portuguese texts for telling which zones are wired, testing them and naming them. A
 * test has a question before it, one while water runs and one afterwards, followed by help if
 * nothing came out. The same run also measures the flow, which is why several texts ask the user
 * to let it finish. The "jnv" entries and the short status words serve a list where zones are
 * tested together.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

/**
 * Some texts quote labels and must change with them: 'onboarding.zone-test.if-not' cites “Algo
 * errado?”, the wording of 'onboarding.zone-test.not-right', and the instructions say "Testar", as
 * the test button does. The "only" variants drop the zone number for a device with a single
 * outlet: "Saiu água na zona 3?" becomes "Saiu água?". Zone numbers follow a no-break space so
 * that the two stay on one line, while texts like "Renomear %1$s" take a name. In the help, other
 * sprinklers running points to two swapped wires, whereas no water points to the supply or a loose
 * wire.
 */
export const newZones: TextsOf<'pt', typeof english.newZones> = {
  'onboarding.zone-connect': 'Zonas',
  'zone.connect': 'Quais números têm um fio?',
  'onboarding.zone-connect.select-zones': 'Abra a tampa e olhe. Cada fio leva a uma parte do jardim.',
  'onboarding.zone-connect.select-at-least-one': 'Escolha as zonas que têm um fio.',
  'onboarding.zone-connect.no-zones': 'O controlador ainda não disse quantas zonas tem.',
  'onboarding.zone-connect.none': 'Nenhuma zona escolhida',
  'onboarding.zone-connect.go-on-without': 'Continuar sem zonas',

  'zone-test': 'Teste das zonas',
  'zone-test-one-station': 'Teste',
  'zone-test.count': '%1$s de %2$s zonas',
  'onboarding.zone-test.question': 'A zona\u00A0%1$s funciona?',
  'onboarding.zone-test.press-test': 'Toque em Testar e vá ver quais aspersores funcionam.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'O teste também mede quanta água passa, então deixe-o ir até o fim.',
  'onboarding.zone-test.does-it-water': 'Está saindo água na zona\u00A0%1$s?',
  'onboarding.zone-test.go-and-look': 'Vá ver. Só os aspersores dela devem funcionar.',
  'onboarding.zone-test.did-it-water': 'Saiu água na zona\u00A0%1$s?',
  'onboarding.zone-test.if-not': 'Se não saiu nada, veja “Algo errado?”.',
  'onboarding.zone-test.only-question': 'Funciona?',
  'onboarding.zone-test.does-only-water': 'Está saindo água?',
  'onboarding.zone-test.go-and-look-only': 'Vá ver.',
  'onboarding.zone-test.did-only-water': 'Saiu água?',
  'onboarding.zone-test.stops-by-itself': 'Depois ela para sozinha',
  'onboarding.zone-test.photo': 'Foto da zona',
  'onboarding.zone-test.photo-of': 'Foto de %1$s',
  'onboarding.zone-test.not-right': 'Algo errado?',
  'onboarding.zone-test.help':
    'Se não sair água, veja se o registro geral está aberto e se os dois fios da zona estão firmes no programador e na válvula. Se outros aspersores funcionarem, dois fios estão trocados.',
  'onboarding.zone-test.help-hose-tap':
    'Se não sair nada, abra toda a torneira e veja se a mangueira não está dobrada ou fechada na ponta.',
  'onboarding.zone-test.fault':
    'A zona\u00A0%1$s tem um problema na fiação. Verifique os fios e teste de novo.',
  'onboarding.zone-test.not-measured': 'A vazão ainda não foi medida',
  'onboarding.zone-test.measure-later': 'Medir depois',
  'zone-test.still-measuring': 'Ainda está medindo. Faltam %1$s.',
  'onboarding.zone-test.let-it-run': 'Deixar correr',
  'onboarding.zone-test.skip-calibration-warning':
    'Teste a zona e deixe a água correr até parar sozinha. Ou meça a vazão depois, na página da zona.',
  'onboarding.zone-test.flow-too-low-title': 'Pouca água',
  'onboarding.zone-test.flow-too-low-message':
    'Passou menos de %1$s. Verifique se a água está aberta e se a válvula da zona abre e teste de novo.',
  'zone-test.test-again': 'Testar de novo',

  'onboarding.zone-name.question': 'O que a zona\u00A0%1$s rega?',
  'onboarding.zone-test.name-photo-zone': 'Um nome diz mais que um número.',
  'onboarding.zone-name.name': 'Nome',

  'zone-test.jnv.question': 'Todas as zonas funcionam?',
  'zone-test.jnv.instruct-test-zones': 'Toque em Testar e vá ver.',
  'zone-test.jnv.edit-name': 'Renomear %1$s',
  'zone-test.jnv.what-is-it-called': 'Como se chama %1$s?',
  'zone-test.test': 'Testar',
  'zone-test.test-all': 'Testar todas',
  'zone-test.stop-all': 'Parar todas',
  'clear-all': 'Limpar tudo',
  'zone-test.waiting': 'Esperando',
  'zone-test.works': 'Funciona',
  'zone-test.fault': 'Problema',
  'zone-test.check-wire': 'Verifique o fio',
};
