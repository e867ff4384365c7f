/*
 * Builds the Italian terms of use and the data-use notice as titled documents made of parts. A
 * part is either a string of HTML or an object whose keys are row headings and whose values are
 * the row texts. The operator's name, address, email and data location are filled in from the
 * settings once, when the module loads, which is why `operator` is a real import while `Documents`
 * is only a type. The order of the parts carries meaning: the first string of the data-use notice
 * ends with the heading for the table that follows it.
 */
import type { Documents } from '../documents';
import { operator } from '@/config/settings';

/**
 * Code importing this constant sees `Documents | undefined`, so it has to handle the undefined
 * case although a value is set here. Operator values enter the markup unchanged, and table values
 * contain `<br>` too, so both must read correctly as HTML. Long row texts are joined from pieces
 * that end in a space: 'Le ' + 'tue zone' gives "Le tue zone", and dropping that space would fuse
 * two words. Menu names such as “Account” and “Notifiche” must match the app's own labels. Each
 * document has its own hand-written line for its last change, so editing one does not update the
 * other.
 */
export const documents: Documents | undefined = {
  terms: {
    title: 'Condizioni d’uso',
    parts: [
      `
<p>Queste condizioni sono un accordo tra te e ${operator.name}. Le accetti quando crei un account.</p>

<h2>Cosa puoi fare</h2>
<p>Puoi usare l’app e il servizio che la fa funzionare per comandare i tuoi dispositivi e quelli che altri condividono con
te. L’app resta nostra: non venderla, non modificarla e non smontarla, se non dove la legge te lo permette.</p>

<h2>Il tuo account</h2>
<p>Dacci il tuo vero indirizzo email, così possiamo contattarti. Tieni la password per te. Le persone con cui condividi un
dispositivo possono irrigare il tuo giardino: scegli bene chi saranno. Puoi smettere di condividere in qualsiasi
momento.</p>

<h2>Il tuo giardino</h2>
<p>Sei tu a decidere quando e quanto irrigare, anche quando l’irrigazione intelligente lo pianifica per te. Rispetta le
regole del tuo Comune sull’acqua e ogni tanto dai un’occhiata a dispositivi, tubi e irrigatori. Reti, batterie e sensori
possono smettere di funzionare: per proteggerti da allagamenti, gelo o incendi non affidarti solo a questa app.</p>

<h2>Il nostro servizio</h2>
<p>Facciamo del nostro meglio perché il servizio funzioni, ma non possiamo promettere che lo faccia sempre. Ogni tanto si
ferma mentre ci lavoriamo. In quel caso i tuoi programmatori continuano a irrigare con i programmi che conoscono. Possiamo
cambiare il servizio, e prima di togliere qualcosa di importante te lo diciamo.</p>

<h2>Servizi di altri</h2>
<p>Puoi collegare l’app ai servizi di altre aziende. Per quelli valgono le loro condizioni.</p>

<h2>Se qualcosa va storto</h2>
<p>Rispondiamo dei danni che causiamo con dolo o colpa grave, e in tutti gli altri casi in cui la legge lo prevede. Oltre
a questo non rispondiamo. Niente di ciò che è scritto qui ti toglie i diritti che la legge ti dà come consumatore.</p>

<h2>Come finisce</h2>
<p>Puoi eliminare il tuo account in qualsiasi momento, nell’app alla voce “Account”. Possiamo chiudere un account che
danneggia altre persone o il servizio, e ti diciamo perché.</p>

<h2>Come contattarci</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Ultima modifica: 1º gennaio 2027.</p>
`,
    ],
  },
  dataUse: {
    title: 'Come usiamo i tuoi dati',
    parts: [
      `
<p>${operator.name} raccoglie dati per far funzionare questo servizio e migliorarlo. Qui leggi quali sono, a cosa ci
servono, chi altro li vede e cosa puoi fare tu.</p>

<h2>Cosa facciamo con i tuoi dati</h2>
`,
      {
        'Prodotto o servizio':
          'L’app e il cloud che la collega ai tuoi programmatori e sensori, così puoi seguire il giardino da ovunque.',
        'Dati personali':
          'Il tuo nome, la tua email e la tua password. I tuoi dispositivi, dove si trovano e come li hai impostati. Le ' +
          'tue zone, con terreno, piante e foto. Quando e quanto si è irrigato e cosa hanno misurato i sensori. Che tipo ' +
          'di telefono hai e quali parti dell’app usi. Quello che scrivi alla nostra assistenza.',
        'Di chi sono i dati': 'Di chi ha un account e delle persone con cui condivide un dispositivo.',
        'A cosa servono':
          'A irrigare come hai pianificato, ad adattare l’irrigazione al meteo, ad avvisarti di perdite e guasti, ad ' +
          'aiutarti quando lo chiedi e a trovare e correggere gli errori dell’app.',
        'Base giuridica':
          'Il nostro accordo con te, per tutto ciò che serve a far funzionare il servizio. Il tuo consenso, per le ' +
          'notifiche sul telefono e per i collegamenti ai servizi di altri.',
        'Trattamento automatizzato':
          'Sì, per quanto riguarda il tuo giardino: l’irrigazione intelligente decide quando una zona ha bisogno d’acqua. ' +
          'Non creiamo un profilo su di te.',
        'Come funziona':
          'Calcola in base a terreno, piante e irrigatori, come li hai descritti, e al meteo del posto in cui si trova il ' +
          'dispositivo. Puoi modificare ogni programma o spegnere l’irrigazione intelligente.',
        'Decisioni con effetti giuridici': 'Nessuna.',
        'Chi altro riceve i dati':
          'Le aziende che lavorano per noi e che non possono usarli per altro: quelle che gestiscono i nostri server, ' +
          'portano le notifiche sul telefono, contano come viene usata l’app e forniscono la chat dell’assistenza. I ' +
          'servizi meteo sanno dove si trova un dispositivo, ma non di chi è. I servizi che colleghi tu ricevono ciò che ' +
          'serve per il collegamento. Non vendiamo dati.',
        'Dove sono conservati': operator.dataLocation,
        'Per quanto li conserviamo':
          'Finché hai un account. Se lo elimini, eliminiamo anche i tuoi dati, tranne quelli che la legge ci obbliga a ' +
          'conservare.',
      },
      `
<h2>I tuoi diritti</h2>
<p>Puoi chiederci quali dati abbiamo su di te e averne una copia. Puoi farli correggere o cancellare. Puoi chiederci di non
usarli più o di usarli meno. Rispondiamo entro un mese.</p>

<h2>Come usare i tuoi diritti</h2>
<p>Molte cose si fanno direttamente nell’app: il tuo profilo è alla voce “Account”, e lì puoi anche eliminare l’account.
Per tutto il resto, scrivici.</p>
`,
      {
        Organizzazione: `${operator.name}<br>${operator.address}`,
        'Contatto per la privacy': `${operator.address}<br>${operator.email}`,
      },
      `
<h2>Se cambi idea</h2>
<p>Puoi ritirare il consenso in qualsiasi momento. Disattiva le notifiche in “Account”, “Notifiche”, scollega gli altri
servizi nel tuo profilo o scrivici. Ciò che abbiamo fatto prima resta lecito.</p>

<h2>Se vuoi fare un reclamo</h2>
<p>Dillo prima a noi, così possiamo rimediare. Puoi anche rivolgerti al Garante per la protezione dei dati personali o
all’autorità del posto in cui vivi o lavori.</p>

<h2>Se questa pagina cambia</h2>
<p>La versione più recente arriva con l’app. Se una modifica è importante per te, te lo diciamo prima che valga.</p>
<p>Ultima modifica: 1º gennaio 2027.</p>
`,
    ],
  },
};
