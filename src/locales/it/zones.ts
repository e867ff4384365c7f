/*
 * Provides the Italian texts for a zone: its details and faults, planned and past watering, flow
 * measurement, soil moisture, photo, and adding or deleting zones. Several texts form small
 * sequences, such as the flow measurement, which has an instruction, a result and separate
 * explanations for a run that was too short or a flow that was too low. The English import exists
 * for typing alone and disappears from the emitted JavaScript.
 */
import type * as english from '../en/zones';
import type { TextsOf } from '../languages';

/**
 * The three zone-test help texts all promise half a minute of water, so they must change together
 * with the length of the test; the pump variant counts from the pump's start, and the hose variant
 * asks for a fully open tap instead of shutting off other water. The low-flow limit is a
 * placeholder, which keeps the threshold out of the translation. In 'budget-label-format' the
 * doubled percent sign is the printf escape for a literal one: 120 becomes "al 120%". Both zone
 * deletion warnings say that the loss happens on saving, so the wording depends on deletion
 * staying deferred until then.
 */
export const zones: TextsOf<'it', typeof english.zones> = {
  'zone.no-zones': 'Aggiungi zone',
  'zone.soil-moisture': 'Umidità del terreno',
  'zone.serial-number': 'Modulo %1$s',
  'zone.zone-fault': 'Problema con i cavi',
  'zone.potentially-over-watering': 'Irrigata due volte',
  'smart-watering-enabled': 'L’irrigazione intelligente è attiva',

  'zone.gone': 'Questa zona non c’è più',
  'zone.detail': 'Zona',
  'zone.change-photo': 'Cambia la foto',
  'zone.edit-name': 'Cambia il nome',
  'zone.zone-fault.message':
    '%1$s ha un problema con i cavi. Controlla i fili sulla valvola e sul programmatore, poi prova la zona.',
  'zone.scheduled-run-times': 'Durate',
  'zone.detail.runtime-format': '%1$s, %2$s volte al giorno',
  'budget-label-format': 'al %1$s%%',
  'zone.potentially-over-watering-message':
    'L’irrigazione intelligente dà a questa zona quello che le serve. Questi programmi la irrigano in più.',
  'zone.delete-program': 'Eliminare %1$s?',
  'zone.delete-program.message': 'Questo programma non irriga nessun’altra zona.',
  'watering-events': 'Irrigazione',
  'zone.last-watering': 'Ultima',
  'zone.next-watering': 'Prossima',
  'zone.not-watered': 'Non ancora',
  'zone.smart-next': 'Quando il terreno ne ha bisogno',
  'zone.not-scheduled': 'Non prevista',
  'zone.flow-sensor-data': 'Portata d’acqua',
  'zone.flow-rate': 'Portata',
  'zone.recalibrate-flow-rate': 'Misura di nuovo',
  'zone.correct-moisture': 'Tocca per correggerla',
  'zone.test-time': 'Prova la zona',

  'zone.flow-calibration': 'Misura la portata',
  'zone.flow-volume': 'Finora',
  'zone.recalibration.start': 'Misura',
  'zone.recalibration.test-finished': 'Fatto: in questa zona passano %1$s.',
  'zone.recalibration.too-short':
    'È durato troppo poco per misurare. Misura di nuovo e lascia scorrere l’acqua fino alla fine.',
  'zone.recalibration.flow-too-low-message':
    'È passato meno di %1$s. Controlla che l’acqua sia aperta e che la valvola della zona si apra, poi misura di nuovo.',
  'onboarding.zone-test.help-message':
    'L’acqua scorre per mezzo minuto. Intanto chiudi tutta l’altra acqua, così conta solo questa zona.',
  'onboarding.zone-test.help-message-pump':
    'Appena parte la pompa, l’acqua scorre per mezzo minuto. Intanto chiudi tutta l’altra acqua, così conta solo questa zona.',
  'onboarding.zone-test.help-message-hose-tap':
    'L’acqua scorre per mezzo minuto. Apri del tutto il rubinetto e lascia il tubo come lo usi di solito.',

  'soil-moisture-level': 'Umidità del terreno',
  'zone.soil-moisture.accuracy':
    'Secondo noi il terreno di %1$s è umido così. Infila un dito nella terra: se lo senti diverso, correggi.',
  'zone.soil-moisture.good-start-value':
    'Dopo una bella pioggia è pieno. Quando le piante cominciano ad appassire è vuoto.',
  'zone.soil-moisture.drag-to-adjust': 'Trascina l’acqua in su o in giù',

  photo: 'Foto',
  'choose-from-library': 'Scegli una foto',
  'modals.image-picker.enable-permissions': 'La fotocamera è disattivata',
  'modals.image-picker.enable-camera-permissions':
    'Consenti l’uso della fotocamera nelle impostazioni del telefono, poi scatta la foto.',
  'app-settings': 'Apri le impostazioni',

  'add-all': 'Aggiungi tutte',
  'remove-all': 'Rimuovi tutte',
  'zones.number-unknown': 'Quante zone ci sono?',
  'zones.number-unknown.message':
    'Il programmatore non l’ha ancora detto. Controlla che sia alimentato e connesso.',
  'zone.now-watering': '%1$s: irrigazione in corso',
  'zone.add': 'Aggiungi %1$s',
  'zone.delete-zone': 'Eliminare %1$s?',
  'zones.delete-one-zones-warning':
    'Spariscono anche il nome, la foto e le impostazioni, e nessun programma la irriga più. Succede quando salvi.',
  'zone.delete-all-zones': 'Eliminare tutte le zone?',
  'zones.delete-all-zones-warning':
    'Spariscono anche i nomi, le foto e le impostazioni, e con loro tutti i programmi. Succede quando salvi.',
  'zones.choose-all': 'Scegli tutte',
  'zones.choose-none': 'Nessuna',
};
