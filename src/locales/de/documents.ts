/*
 * Supplies the German terms of use and the privacy statement as data for a page to draw. Each
 * document has a title and a list of parts, where a part is either a piece of HTML or an object
 * that pairs labels with texts. The order of the parts is the order of reading: in the privacy
 * statement, headings and paragraphs alternate with the labelled lists they introduce. The
 * operator's name, address, email and data location come from the settings and are put in once,
 * when this module is loaded, so a later change to those settings would not reach these texts.
 */
import type { Documents } from '../documents';
import { operator } from '@/config/settings';

/**
 * Each HTML part closes the tags it opens, so it can be drawn apart from its neighbours. Line
 * breaks inside the paragraphs count as spaces in HTML; a visible break needs `<br>`. In the
 * labelled objects the labels keep the order written here, as string keys do unless they look like
 * whole numbers. Long texts are joined with `+`, and the space before each closing quote keeps two
 * words from running together. The texts promise behaviour, such as deleting data with the
 * account, and name places in the app, so they must change when those do.
 */
export const documents: Documents | undefined = {
  terms: {
    title: 'Nutzungsbedingungen',
    parts: [
      `
<p>Diese Bedingungen sind eine Vereinbarung zwischen dir und ${operator.name}. Du nimmst sie an, wenn du ein Konto
anlegst.</p>

<h2>Was du darfst</h2>
<p>Du darfst die App und den Dienst dahinter benutzen, um deine eigenen Geräte zu bedienen und die, die andere mit dir
teilen. Die App bleibt unsere: Bitte verkaufe, verändere oder zerlege sie nicht, außer wo das Gesetz es dir erlaubt.</p>

<h2>Dein Konto</h2>
<p>Gib uns deine richtige E-Mail-Adresse, damit wir dich erreichen. Behalte dein Passwort für dich. Mit wem du ein Gerät
teilst, der kann deinen Garten bewässern, also überlege dir gut, wer das sein soll; beenden kannst du das Teilen
jederzeit.</p>

<h2>Dein Garten</h2>
<p>Du entscheidest, wann und wie viel bewässert wird, auch wenn die smarte Bewässerung es für dich plant. Halte dich bitte
an die Gießregeln deiner Gemeinde und sieh hin und wieder nach deinen Geräten, Rohren und Regnern. Netze, Batterien und
Sensoren können ausfallen: Verlass dich beim Schutz vor Überschwemmung, Frost oder Feuer nicht allein auf diese App.</p>

<h2>Unser Dienst</h2>
<p>Wir tun unser Bestes, damit der Dienst läuft, können aber nicht versprechen, dass er das immer tut. Ab und zu ruht er,
während wir daran arbeiten. Deine Timer bewässern dann weiter nach den Plänen, die sie kennen. Wir dürfen den Dienst
ändern und sagen dir Bescheid, bevor wir etwas Wichtiges wegnehmen.</p>

<h2>Dienste anderer</h2>
<p>Du kannst die App mit Diensten anderer Firmen verbinden. Für diese gelten deren eigene Bedingungen.</p>

<h2>Wenn etwas schiefgeht</h2>
<p>Wir haften für Schäden, die wir vorsätzlich oder grob fahrlässig verursachen, und überall sonst, wo das Gesetz es
vorschreibt. Darüber hinaus haften wir nicht. Nichts hier nimmt dir die Rechte, die das Gesetz dir als Verbraucher
gibt.</p>

<h2>Wie es endet</h2>
<p>Du kannst dein Konto jederzeit löschen, in der App unter „Konto“. Wir dürfen ein Konto schließen, das anderen oder dem
Dienst schadet, und sagen dir, warum.</p>

<h2>So erreichst du uns</h2>
<p>${operator.name}<br>${operator.address}<br>${operator.email}</p>
<p>Zuletzt geändert am 1. Januar 2027.</p>
`,
    ],
  },
  dataUse: {
    title: 'Was mit deinen Daten geschieht',
    parts: [
      `
<p>${operator.name} erhebt Daten, um diesen Dienst zu betreiben und besser zu machen. Hier steht, welche Daten das sind,
wofür wir sie brauchen, wer sie sonst noch sieht und was du tun kannst.</p>

<h2>Was wir mit deinen Daten tun</h2>
`,
      {
        'Produkt oder Dienst':
          'Die App und die Cloud, die sie mit deinen Timern und Sensoren verbindet, damit du von überall nach deinem ' +
          'Garten sehen kannst.',
        'Personenbezogene Daten':
          'Dein Name, deine E-Mail-Adresse und dein Passwort. Deine Geräte, wo sie sind und was du an ihnen ' +
          'eingestellt hast. Deine Zonen mit Boden, Pflanzen und Fotos. Wann und wie viel bewässert wurde und was deine ' +
          'Sensoren gemessen haben. Welche Art von Handy du hast und welche Teile der App du benutzt. Was du unserem ' +
          'Support schreibst.',
        'Wessen Daten':
          'Die von Menschen, die ein Konto haben, und von denen, mit denen sie ein Gerät teilen.',
        Wofür:
          'Um so zu bewässern, wie du es geplant hast, um die Bewässerung an das Wetter anzupassen, um dir Lecks und ' +
          'Fehler zu melden, um dir zu helfen, wenn du fragst, und um Fehler in der App zu finden und zu beheben.',
        Rechtsgrundlage:
          'Unsere Vereinbarung mit dir, für alles, was der Dienst zum Arbeiten braucht. Deine Einwilligung, für ' +
          'Nachrichten auf deinem Handy und für Verbindungen mit Diensten anderer.',
        'Automatisierte Verarbeitung':
          'Ja, was deinen Garten betrifft: Die smarte Bewässerung entscheidet, wann eine Zone Wasser braucht. Ein Profil ' +
          'von dir erstellen wir nicht.',
        'Wie das geht':
          'Sie rechnet mit Boden, Pflanzen und Regnern, wie du sie beschrieben hast, und mit dem Wetter am Ort deines ' +
          'Geräts. Du kannst jeden Plan ändern oder die smarte Bewässerung ausschalten.',
        'Entscheidungen mit rechtlicher Wirkung': 'Keine.',
        'Wer sonst Daten bekommt':
          'Firmen, die für uns arbeiten und die Daten für nichts anderes verwenden dürfen: die, die unsere Server ' +
          'betreiben, Nachrichten auf dein Handy bringen, zählen, wie die App benutzt wird, und den Support-Chat ' +
          'bereitstellen. Wetterdienste erfahren, wo ein Gerät steht, aber nicht, wem es gehört. Dienste, die du selbst ' +
          'verbindest, bekommen, was die Verbindung braucht. Wir verkaufen keine Daten.',
        'Wo sie gespeichert sind': operator.dataLocation,
        'Wie lange wir sie behalten':
          'Solange du ein Konto hast. Wenn du dein Konto löschst, löschen wir deine Daten mit, außer dem, was wir nach ' +
          'dem Gesetz aufbewahren müssen.',
      },
      `
<h2>Deine Rechte</h2>
<p>Du kannst uns fragen, welche Daten wir von dir haben, und eine Kopie bekommen. Du kannst sie berichtigen oder löschen
lassen. Du kannst von uns verlangen, sie nicht mehr oder weniger zu verwenden. Wir antworten innerhalb eines Monats.</p>

<h2>So nutzt du deine Rechte</h2>
<p>Vieles geht direkt in der App: Dein Profil findest du unter „Konto“, und dort kannst du dein Konto auch löschen. Für
alles andere schreib uns.</p>
`,
      {
        Organisation: `${operator.name}<br>${operator.address}`,
        'Kontakt für Datenschutz': `${operator.address}<br>${operator.email}`,
      },
      `
<h2>Wenn du es dir anders überlegst</h2>
<p>Du kannst deine Einwilligung jederzeit widerrufen. Schalte die Nachrichten unter „Konto“, „Nachrichten“ aus, trenne in
deinem Profil die Verbindungen mit anderen Diensten oder schreib uns. Was wir davor getan haben, bleibt rechtmäßig.</p>

<h2>Wenn du dich beschweren möchtest</h2>
<p>Sag es bitte zuerst uns, damit wir es in Ordnung bringen können. Du kannst dich auch an die Datenschutzbehörde des
Ortes wenden, an dem du wohnst oder arbeitest.</p>

<h2>Wenn sich diese Seite ändert</h2>
<p>Die neueste Fassung kommt mit der App. Wenn eine Änderung für dich wichtig ist, sagen wir dir Bescheid, bevor sie
gilt.</p>
<p>Zuletzt geändert am 1. Januar 2027.</p>
`,
    ],
  },
};
