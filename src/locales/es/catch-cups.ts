/*
 * Carries the Spanish texts for measuring sprinklers with cups, in the order a user meets them:
 * setting out the cups, watering, entering how much each one caught, and reading the result. The
 * run time matters as much as the volumes, since a rate per hour can't be had from volumes alone;
 * that is why it has its own question among the full results.
 */
import type * as english from '../en/catch-cups';
import type { TextsOf } from '../languages';

/**
 * The uniformrity keys are lookup names and must keep this spelling. Uniformity in irrigation is
 * commonly the average of the emptiest quarter divided by the average of all cups, so 20 against
 * 25 gives 80%; the last two labels name those averages. The percent sign in "Con 100%" is single
 * in a text without placeholders, whereas the English zone texts double it beside one, as in
 * "%1$s%%".
 */
export const catchCups: TextsOf<'es', typeof english.catchCups> = {
  'smart-attributes.catch-cup.savings': '¿A cada rincón le toca su parte?',
  'smart-attributes.catch-cup.explanation':
    'Unos cuantos vasos muestran cuánta agua dan tus aspersores y qué tan parejo riegan. Así el riego inteligente se ajusta mejor a esta zona.',
  'smart-attributes.catch-cup.step-1': 'Pon algunos vasos repartidos por toda la zona.',
  'smart-attributes.catch-cup.step-2': 'Deja que la zona riegue unos minutos.',
  'smart-attributes.catch-cup.step-3': 'Anota cuánta agua cayó en cada vaso.',
  'smart-attributes.catch-cup.need-walkthrough': 'Ver cómo se hace',
  'smart-attributes.catch-cup.read-more': '¿Dónde pongo los vasos?',
  'smart-attributes.catch-cup.dont-have-cups': '¿No tienes vasos?',
  'catch-cup-help': 'Medir con vasos',
  'catch-cups.buy': 'Vasos',

  'catch-cup.test': 'Llenar los vasos',
  'smart-attributes.catch-cup.test': '¿Ya están los vasos en su lugar? Casi siempre bastan cinco minutos.',
  'catch-cup.cups-are-full': 'Ya regué',
  'catch-cup.test-finished': 'Los vasos recibieron agua durante %1$s. Ahora mira cuánta hay en cada uno.',
  retest: 'Probar de nuevo',

  'catch-cup-volumes': 'Vasos',
  'catch-cup-volume-selection': '¿Cuánta agua hay en cada vaso?',
  'catch-cup.add': 'Agregar un vaso',
  'catch-cup.remove': 'Toca los vasos que quieras quitar.',
  'catch-cup.numbered': 'Vaso %1$s, %2$s',
  'catch-cup.one': 'Vaso',
  'catch-cup.how-much': 'Llena el vaso hasta donde está el tuyo',

  'catch-cup-results': 'Resultado',
  'smart-attributes.catch-cup.results': 'Así riegan tus aspersores esta zona.',
  'catch-cup.application-rate': 'Agua en una hora',
  'catch-cup.application-rate.meaning': 'Hasta aquí llegaría si no se escurriera nada.',
  'zone.cups.distribution-uniformrity': 'Uniformidad',
  'zone.cups.distribution-uniformrity.meaning':
    'Con 100%, a cada rincón le toca lo mismo. Si es baja, busca aspersores inclinados o tapados.',
  'smart-attributes.catch-cup.full-results': 'Todos los valores',
  'catch-cup-full-results': 'Todos los valores',
  'zone.cups.change-run-time': '¿Cuánto tiempo regó?',
  'zone.cups.number-of-cups': 'Vasos',
  'zone.cups.average-volume': 'Promedio por vaso',
  'zone.cups.average-low-quarter': 'En la cuarta parte más vacía',
};
