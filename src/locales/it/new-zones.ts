/*
 * Holds the Italian wording for finding the wired zones, testing them one by one or together, and
 * naming them. The test texts follow its course: the question beforehand, the present tense while
 * water runs, and the past tense once it has stopped. A second set with 'only' in the key leaves
 * out the zone number, for a device where there is nothing to tell apart. Further texts cover
 * measuring the flow, wiring problems and too little water.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

export const newZones: TextsOf<'it', typeof english.newZones> = {
  'onboarding.zone-connect': 'Zone',
  'zone.connect': 'Quali numeri hanno un filo?',
  'onboarding.zone-connect.select-zones':
    'Apri il coperchio e guarda. Ogni filo porta a una parte del giardino.',
  'onboarding.zone-connect.select-at-least-one': 'Scegli le zone che hanno un filo.',
  'onboarding.zone-connect.no-zones': 'La centralina non ha ancora detto quante zone ha.',
  'onboarding.zone-connect.none': 'Nessuna zona scelta',
  'onboarding.zone-connect.go-on-without': 'Continua senza zone',

  'zone-test': 'Prova delle zone',
  'zone-test-one-station': 'Prova',
  'zone-test.count': '%1$s di %2$s zone',
  'onboarding.zone-test.question': 'La zona\u00A0%1$s funziona?',
  'onboarding.zone-test.press-test': 'Premi Prova, poi vai a vedere quali irrigatori si accendono.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'La prova misura anche quanta acqua passa: lasciala arrivare alla fine.',
  'onboarding.zone-test.does-it-water': 'Esce acqua nella zona\u00A0%1$s?',
  'onboarding.zone-test.go-and-look': 'Vai a vedere. Devono funzionare solo i suoi irrigatori.',
  'onboarding.zone-test.did-it-water': 'È uscita acqua nella zona\u00A0%1$s?',
  'onboarding.zone-test.if-not': 'Se non è uscito niente, vedi “Qualcosa non va?”.',
  'onboarding.zone-test.only-question': 'Funziona?',
  'onboarding.zone-test.does-only-water': 'Esce acqua?',
  'onboarding.zone-test.go-and-look-only': 'Vai a vedere.',
  'onboarding.zone-test.did-only-water': 'È uscita acqua?',
  'onboarding.zone-test.stops-by-itself': 'Poi si ferma da sola',
  'onboarding.zone-test.photo': 'Foto della zona',
  'onboarding.zone-test.photo-of': 'Foto di %1$s',
  'onboarding.zone-test.not-right': 'Qualcosa non va?',
  'onboarding.zone-test.help':
    'Se non esce acqua, controlla che il rubinetto generale sia aperto e che i due fili della zona siano ben saldi nel programmatore e sulla valvola. Se si accendono altri irrigatori, due fili sono scambiati.',
  'onboarding.zone-test.help-hose-tap':
    'Se non esce niente, apri del tutto il rubinetto e controlla che il tubo non sia piegato o chiuso in fondo.',
  'onboarding.zone-test.fault':
    'La zona\u00A0%1$s ha un problema con i cavi. Controlla i fili, poi provala di nuovo.',
  'onboarding.zone-test.not-measured': 'La portata non è ancora misurata',
  'onboarding.zone-test.measure-later': 'Misura più tardi',
  'zone-test.still-measuring': 'Sta ancora misurando. Mancano %1$s.',
  'onboarding.zone-test.let-it-run': 'Lascia scorrere',
  'onboarding.zone-test.skip-calibration-warning':
    'Prova la zona e lascia scorrere l’acqua finché non si ferma da sola. Oppure misura la portata più tardi, nella pagina della zona.',
  'onboarding.zone-test.flow-too-low-title': 'Troppo poca acqua',
  'onboarding.zone-test.flow-too-low-message':
    'È passato meno di %1$s. Controlla che l’acqua sia aperta e che la valvola della zona si apra, poi provala di nuovo.',
  'zone-test.test-again': 'Prova di nuovo',

  'onboarding.zone-name.question': 'Cosa irriga la zona\u00A0%1$s?',
  'onboarding.zone-test.name-photo-zone': 'Un nome dice più di un numero.',
  'onboarding.zone-name.name': 'Nome',

  'zone-test.jnv.question': 'Funzionano tutte le zone?',
  'zone-test.jnv.instruct-test-zones': 'Premi Prova, poi vai a vedere.',
  'zone-test.jnv.edit-name': 'Rinomina %1$s',
  'zone-test.jnv.what-is-it-called': 'Come si chiama %1$s?',
  'zone-test.test': 'Prova',
  'zone-test.test-all': 'Prova tutte',
  'zone-test.stop-all': 'Ferma tutte',
  'clear-all': 'Azzera tutto',
  'zone-test.waiting': 'In attesa',
  'zone-test.works': 'Funziona',
  'zone-test.fault': 'Problema',
  'zone-test.check-wire': 'Controlla il filo',
};
