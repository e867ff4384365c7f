/*
 * Holds the German texts that take the user from the wires in the controller to zones that are
 * tested and named. First the user picks the numbers that have a cable, then runs a zone, goes
 * outside to look and answers whether it watered, and at last gives it a name and a photo. The
 * test can also measure the flow, which is why several texts ask to let it run until it stops by
 * itself. A second, shorter set under zone-test.jnv words the same check for all zones at once.
 */
import type * as english from '../en/new-zones';
import type { TextsOf } from '../languages';

/**
 * The test question follows time: "Bewässert Zone 4?" before the run, "Läuft jetzt Zone 4?" during
 * it and "Lief Zone 4?" after it. The keys with "only" ask the same three without a number, so
 * they take no value. Some texts quote a button or heading: „Testen“ is zone-test.test and „Stimmt
 * nicht?“ is onboarding.zone-test.not-right, so change both sides together or the hint points to a
 * label nobody can find. flow-too-low-message names no unit, so the value put in must bring its
 * own. The help for a hose tap leaves out cables and speaks of the tap and the hose instead.
 */
export const newZones: TextsOf<'de', typeof english.newZones> = {
  'onboarding.zone-connect': 'Zonen',
  'zone.connect': 'An welchen Nummern hängt ein Kabel?',
  'onboarding.zone-connect.select-zones':
    'Öffne den Deckel und sieh nach. Jedes Kabel bewässert einen Teil des Gartens.',
  'onboarding.zone-connect.select-at-least-one': 'Wähle die Zonen, die ein Kabel haben.',
  'onboarding.zone-connect.no-zones': 'Dein Steuergerät hat noch nicht gesagt, wie viele Zonen es hat.',
  'onboarding.zone-connect.none': 'Keine Zone ist gewählt',
  'onboarding.zone-connect.go-on-without': 'Ohne Zonen weiter',

  'zone-test': 'Zonentest',
  'zone-test-one-station': 'Test',
  'zone-test.count': '%1$s von %2$s Zonen',
  'onboarding.zone-test.question': 'Bewässert Zone\u00A0%1$s?',
  'onboarding.zone-test.press-test': 'Tippe auf „Testen“ und sieh dann nach, welche Regner laufen.',
  'onboarding.zone-test.calibrate-flow-sensor':
    'Der Test misst auch, wie viel Wasser fließt. Lass ihn deshalb bis zum Ende laufen.',
  'onboarding.zone-test.does-it-water': 'Läuft jetzt Zone\u00A0%1$s?',
  'onboarding.zone-test.go-and-look': 'Sieh draußen nach. Nur ihre Regner sollten laufen.',
  'onboarding.zone-test.did-it-water': 'Lief Zone\u00A0%1$s?',
  'onboarding.zone-test.if-not': 'Wenn nichts kam, sieh unter „Stimmt nicht?“ nach.',
  'onboarding.zone-test.only-question': 'Kommt Wasser?',
  'onboarding.zone-test.does-only-water': 'Kommt jetzt Wasser?',
  'onboarding.zone-test.go-and-look-only': 'Sieh draußen nach.',
  'onboarding.zone-test.did-only-water': 'Kam Wasser?',
  'onboarding.zone-test.stops-by-itself': 'Danach stoppt sie von selbst',
  'onboarding.zone-test.photo': 'Foto der Zone',
  'onboarding.zone-test.photo-of': 'Foto von %1$s',
  'onboarding.zone-test.not-right': 'Stimmt nicht?',
  'onboarding.zone-test.help':
    'Wenn nichts läuft, prüfe, ob das Wasser aufgedreht ist und ob die beiden Kabel der Zone fest im Timer und am Ventil sitzen. Wenn andere Regner laufen, sind zwei Kabel vertauscht.',
  'onboarding.zone-test.help-hose-tap':
    'Wenn nichts kommt, dreh den Hahn ganz auf und prüfe, ob der Schlauch geknickt oder am Ende geschlossen ist.',
  'onboarding.zone-test.fault':
    'Zone\u00A0%1$s hat ein Kabelproblem. Prüfe ihre Kabel und teste sie dann noch einmal.',
  'onboarding.zone-test.not-measured': 'Der Durchfluss ist noch nicht gemessen',
  'onboarding.zone-test.measure-later': 'Später messen',
  'zone-test.still-measuring': 'Die Messung läuft noch: %1$s.',
  'onboarding.zone-test.let-it-run': 'Weiterlaufen lassen',
  'onboarding.zone-test.skip-calibration-warning':
    'Teste die Zone und lass sie laufen, bis sie von selbst stoppt. Oder miss ihren Durchfluss später auf ihrer Seite.',
  'onboarding.zone-test.flow-too-low-title': 'Zu wenig Wasser',
  'onboarding.zone-test.flow-too-low-message':
    'Es kamen weniger als %1$s durch. Prüfe, ob das Wasser aufgedreht ist und sich das Ventil der Zone öffnet, und teste sie dann noch einmal.',
  'zone-test.test-again': 'Noch einmal testen',

  'onboarding.zone-name.question': 'Was bewässert Zone\u00A0%1$s?',
  'onboarding.zone-test.name-photo-zone': 'Ein Name sagt mehr als eine Nummer.',
  'onboarding.zone-name.name': 'Name',

  'zone-test.jnv.question': 'Laufen alle Zonen?',
  'zone-test.jnv.instruct-test-zones': 'Tippe auf „Testen“ und sieh dann draußen nach.',
  'zone-test.jnv.edit-name': '%1$s umbenennen',
  'zone-test.jnv.what-is-it-called': 'Wie heißt %1$s?',
  'zone-test.test': 'Testen',
  'zone-test.test-all': 'Alle testen',
  'zone-test.stop-all': 'Alle stoppen',
  'clear-all': 'Alle leeren',
  'zone-test.waiting': 'Wartet',
  'zone-test.works': 'Läuft',
  'zone-test.fault': 'Problem',
  'zone-test.check-wire': 'Prüfe ihr Kabel',
};
