/*
 * Supplies the Italian wording for smart watering: the prompts for a controller that is offline,
 * lacks a hub or has no known location, then the watering limits and the weekday names. The
 * English table is imported as a type only, so it serves type checking and loads nothing at run
 * time. The texts hold no placeholders and can be shown as they stand.
 */
import type * as english from '../en/smart-watering';
import type { TextsOf } from '../languages';

/**
 * The no-water hours work as a pair: two empty fields permit any hour, while a start without an
 * end (or the reverse) is the case the time-restriction text explains. "Niente acqua tra" ends in
 * a preposition, so it reads right only with the times after it. The curly apostrophe in words
 * like "L’irrigazione" does not close the single-quoted string; a straight one would need
 * escaping.
 */
export const smartWatering: TextsOf<'it', typeof english.smartWatering> = {
  'smart-watering': 'Irrigazione intelligente',
  'learn-about-smart-watering': 'Come funziona',
  'smart-connected-modal-disconnected.title': 'Il programmatore è offline',
  'smart-connected-modal-disconnected.message':
    'L’irrigazione intelligente deve poter raggiungere il programmatore. Controlla l’alimentazione e il tuo Wi-Fi, poi riprova.',
  'programs.smart.watering-disabled': 'Per l’irrigazione intelligente serve un hub',
  'smart-connected-modal-disconnected-hub.message':
    'Il programmatore non arriva a internet da solo. Un hub lo connette, così può seguire il meteo.',
  'buy-now': 'Vedi gli hub',
  'location-required-modal.title': 'Dov’è il tuo giardino?',
  'location-required-modal.message':
    'L’irrigazione intelligente segue il meteo del posto. Indica dove si trova il programmatore.',
  'location-required-modal.set-location': 'Imposta il luogo',
  'device-details.weather-delays.smart-message':
    'L’irrigazione intelligente conta sulle pause meteo. Senza, può irrigare mentre piove.',

  'smart-watering-restrictions': 'Limiti all’irrigazione',
  'watering-restrictions': 'Rispetta i limiti',
  'device-details.watering-restrictions.note':
    'Il tuo Comune può stabilire quando è permesso irrigare. L’irrigazione intelligente si adegua.',
  'device-details.community-water-restrictions': 'Niente acqua tra',
  'device-details.watering-restrictions.do-not-water':
    'Lascia vuoti i due campi per permettere qualsiasi ora.',
  'start-time': 'Ora di inizio',
  'end-time': 'Ora di fine',
  'watering-restrictions.not-set': 'Non impostata',
  'watering-restrictions.allowed-days': 'Giorni permessi',
  'watering-restrictions.no-day-left': 'All’irrigazione intelligente non resta nessun giorno.',
  'smart-watering-restrictions.time-restriction-issue':
    'Per un orario senza acqua servono un inizio e una fine. Imposta tutti e due, o togli quello impostato.',

  'weekday.Sunday': 'Domenica',
  'weekday.Monday': 'Lunedì',
  'weekday.Tuesday': 'Martedì',
  'weekday.Wednesday': 'Mercoledì',
  'weekday.Thursday': 'Giovedì',
  'weekday.Friday': 'Venerdì',
  'weekday.Saturday': 'Sabato',
  'weekday.Su': 'do',
  'weekday.Mo': 'lu',
  'weekday.Tu': 'ma',
  'weekday.We': 'me',
  'weekday.Th': 'gi',
  'weekday.Fr': 've',
  'weekday.Sa': 'sa',
};
