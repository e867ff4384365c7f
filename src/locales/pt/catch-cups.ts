/*
 * Supplies the Portuguese wording for measuring a zone's sprinklers with cups: why to do it,
 * placing the cups, watering them, entering what each one caught and reading the result. The texts
 * follow that order, since the volumes mean nothing without the watering time.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

/**
 * The hourly figure is a depth: 5 mm caught in five minutes makes 60 mm in an hour. Uniformity is
 * commonly the average of the emptiest quarter divided by the average of all cups, so 15 ml
 * against 20 ml gives 75%, and equal cups give 100%. Percent signs stand single here because those
 * texts hold no placeholder; beside one, printf style writes %%.
 */
export const catchCups: TextsOf<'pt', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': 'Cada canto recebe sua parte?',
  'smart-attributes.catch-cup.explanation':
    'Alguns copos mostram quanta água seus aspersores dão e se ela se espalha por igual. Assim a rega inteligente acerta melhor nesta zona.',
  'smart-attributes.catch-cup.step-1': 'Espalhe alguns copos por toda a zona.',
  'smart-attributes.catch-cup.step-2': 'Regue a zona por alguns minutos.',
  'smart-attributes.catch-cup.step-3': 'Anote quanto cada copo juntou.',
  'smart-attributes.catch-cup.need-walkthrough': 'Veja como se faz',
  'smart-attributes.catch-cup.read-more': 'Onde ponho os copos?',
  'smart-attributes.catch-cup.dont-have-cups': 'Não tem copos?',
  'catch-cup-help': 'Medir com copos',
  'catch-cups.buy': 'Copos',

  'catch-cup.test': 'Regar os copos',
  'smart-attributes.catch-cup.test': 'Os copos estão no lugar? Cinco minutos costumam bastar.',
  'catch-cup.cups-are-full': 'Já reguei',
  'catch-cup.test-finished': 'Os copos receberam água por %1$s. Agora veja quanto há em cada um.',
  retest: 'Testar de novo',

  'catch-cup-volumes': 'Copos',
  'catch-cup-volume-selection': 'Quanto cada copo juntou?',
  'catch-cup.add': 'Adicionar um copo',
  'catch-cup.remove': 'Toque nos copos que quiser remover.',
  'catch-cup.numbered': 'Copo %1$s, %2$s',
  'catch-cup.one': 'Copo',
  'catch-cup.how-much': 'Encha o copo até a altura do seu',

  'catch-cup-results': 'Resultado',
  'smart-attributes.catch-cup.results': 'É assim que seus aspersores regam esta zona.',
  'catch-cup.application-rate': 'Água em uma hora',
  'catch-cup.application-rate.meaning': 'A altura que ela teria se nada escorresse.',
  'zone.cups.distribution-uniformrity': 'Uniformidade',
  'zone.cups.distribution-uniformrity.meaning':
    'Com 100%, cada canto recebe o mesmo. Se estiver baixa, procure aspersores tortos ou entupidos.',
  'smart-attributes.catch-cup.full-results': 'Todos os números',
  'catch-cup-full-results': 'Todos os números',
  'zone.cups.change-run-time': 'Por quanto tempo regou?',
  'zone.cups.number-of-cups': 'Copos',
  'zone.cups.average-volume': 'Média por copo',
  'zone.cups.average-low-quarter': 'Média dos 25% mais vazios',
};
