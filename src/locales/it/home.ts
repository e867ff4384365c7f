/*
 * Holds the Italian wording of the Home screen in two tables: one for the device's state, the
 * weather and the notices that ask the user to act, the other for pauses in watering. Both take
 * their types from the same English module, through type-only imports that load nothing at run
 * time. A key's prefix doesn't tell which table it belongs to, because 'home.' and 'home-screen.'
 * occur in both. Notices usually come as a title with a body, and the two are written to be read
 * together.
 */
import type * as english from '../en/home';
import type { TextsOf } from '../languages';

/**
 * The offline bodies differ by how the device gets power and reaches the network: the plain one
 * speaks of mains power and Wi-Fi, '-hub' of batteries and the hub, '-dp' of batteries and
 * Bluetooth. Each promises watering only if there is power, a condition to keep when rewording.
 * The two battery modals differ in urgency, some weeks against today. In the sleeping text %1$s
 * follows "alle", so it must be a clock time that fits there: 7:30 gives "Si risveglia alle 7:30".
 * In 'home.next-device.title' %1$s is the device now shown, while the body speaks of the other
 * one.
 */
export const home: TextsOf<'it', typeof english.home> = {
  'switch-devices.title': 'Scegli un altro dispositivo',
  'home.switching-device': 'Apertura del dispositivo…',
  'home.connecting': 'Connessione…',
  'home.asleep': 'In standby',
  'home.no-connection': 'Nessuna connessione',
  'home.connecting-to-tavlo-servers': 'Connessione al tuo giardino…',
  'control-via-bluetooth': 'Connetti via Bluetooth',
  'connecting-bluetooth': 'Connessione via Bluetooth…',
  'disconnect-bluetooth': 'Disconnetti il Bluetooth',
  'home.about-bluetooth': 'Vicino al programmatore, il Bluetooth funziona anche senza Wi-Fi e internet.',
  'updates.update-ethernet-settings': 'Impostazioni del cavo',
  'updates.update-cellular-settings': 'Impostazioni rete mobile',
  'updates.update-wifi-settings': 'Impostazioni Wi-Fi',

  'weather-sunny': 'Sereno',
  'weather-partly-cloudy': 'Poco nuvoloso',
  'weather-cloudy': 'Nuvoloso',
  'weather-windy': 'Ventoso',
  'weather-rain': 'Pioggia',
  'weather-snow': 'Neve',
  'weather-unknown': 'Meteo ignoto',

  'home.water-manually': 'Irriga ora',
  'home-screen.pdg-notice':
    'Per irrigare subito o impostare una pausa pioggia, avvicinati al programmatore e connettiti via Bluetooth.',
  'for-you.schedule': 'Il mio giardino',

  'home.device-offline.title': 'Il programmatore è offline',
  'home.device-offline.body':
    'Se ha corrente, irriga ancora come previsto. Controlla prima l’alimentazione, poi il tuo Wi-Fi.',
  'home.device-offline.body-hub':
    'Se le batterie sono cariche, irriga ancora come previsto. Controlla che il suo hub abbia corrente e Wi-Fi.',
  'home.device-offline.body-dp':
    'Se le batterie sono cariche, irriga ancora come previsto. Avvicinati e connettiti via Bluetooth per vedere come sta.',
  'home.cellular_connection_activating.title': 'Il programmatore si sta preparando',
  'home.cellular_connection_activating':
    'La sua connessione mobile è in fase di attivazione. Può volerci fino a un giorno; tu non devi fare niente.',
  'home.cellular_connection_failed.title': 'Nessuna rete mobile',
  'home.cellular_connection_failed':
    'Il programmatore continua a irrigare come previsto, ma non raggiunge la rete mobile.',
  'home.cellular.get-help': 'Chiedi aiuto',
  'home.cellular_sleeping.tittle': 'Il programmatore è in standby',
  'home.cellular_sleeping.body':
    'Risparmia energia e continua a irrigare come previsto. Si risveglia alle %1$s; prima puoi raggiungerlo via Bluetooth.',
  'home.device-low-battery.title': 'È ora di cambiare le batterie',
  'home.device-low-battery':
    'Le batterie sono quasi scariche. Cambiale adesso, così il programmatore potrà ancora chiudere la valvola.',
  'home.no-timers.title': 'Diamo acqua al tuo giardino',
  'home.no-timers.body': 'Aggiungi il tuo primo programmatore. Bastano una decina di minuti.',
  'home.no-timers.add-a-timer': 'Aggiungi un programmatore',
  'device-details.timer-run-mode': 'L’irrigazione è spenta',
  'home-screen.device-off-mode': 'I programmi non partono finché non riattivi l’irrigazione.',
  'home-screen.enable-watering': 'Riattiva l’irrigazione',
  'home-screen.enabling-watering': 'Riattivazione dell’irrigazione…',

  'no-zones.title': 'Ancora nessuna zona',
  'home.zones-needed-to-water': 'Configura le zone che il programmatore irriga, poi torna qui.',
  'home.more-zones-than-num-stations.title': 'Troppe zone',
  'home.more-zones-than-num-stations':
    'Qui ci sono più zone di quante il programmatore possa irrigare. Elimina quelle che non ha.',
  'home.device-removed.title': '%1$s non c’è più',
  'home.device-removed.body': 'È stato rimosso, o non è più condiviso con te.',
  'home.next-device.title': 'Ora sulla Home: %1$s',
  'home.next-device.body': 'Hai rinunciato al tuo accesso all’altro.',
  'modals.low-battery.title': 'La batteria si sta scaricando',
  'modals.low-battery.body': 'Dura ancora qualche settimana. Tieni pronte delle batterie nuove.',
  'modals.critical-low-battery.title': 'La batteria è quasi scarica',
  'modals.critical-low-battery.body': 'Cambiala oggi: senza batteria non si irriga niente.',
  'modals.dp41-factory-reset.title': 'Il programmatore va ripristinato',
  'modals.dp41-factory-reset.body':
    'Non accetta più comandi. Riportalo alle impostazioni di fabbrica, poi connettiti di nuovo.',
  'modals.dp41-factory-reset.i-have-reset': 'L’ho ripristinato',
  'home.admin-user': 'Questo è un account da amministratore',
  'home.admin-user-message': 'L’app è per le persone e i loro giardini. Accedi con un altro account.',
};

/**
 * The wording separates a pause the user set ("Pausa pioggia") from one started by the weather
 * ("In pausa per pioggia"). Buttons that end a pause are commands with "Termina", while the
 * matching 'clearing-' texts are noun phrases with an ellipsis, because they show while the work
 * is under way. The hour and day templates have only a plural word: 48 hours reads "48 ore", and 2
 * days reads "2 giorni". 'home.rain-delay-until' needs two values, in the order the sentence
 * prints them, with the comma already in the template.
 */
export const rainDelay: TextsOf<'it', typeof english.rainDelay> = {
  'home.rain-delay': 'Pausa pioggia',
  'home.rain-delay-x-hours': '%1$s ore',
  'home.rain-delay-x-days': '%1$s giorni',
  'home.rain-delay-until': 'Nessun programma irriga fino a %1$s, %2$s.',
  'home-screen.delay.manual': 'Pausa pioggia',
  'home-screen.delay.rain': 'In pausa per pioggia',
  'home-screen.delay.wind': 'In pausa per vento',
  'home-screen.delay.freeze': 'In pausa per gelo',
  'home-screen.delay.left': 'Ancora %1$s',
  'home-screen.change-delay-sensitivity': 'Troppe pause?',
  'device-details.weather-adjustments': 'Impostazioni meteo',

  'home.clear-rain-delay': 'Termina la pausa pioggia',
  'home.clear-wind-delay': 'Termina la pausa vento',
  'home.clear-freeze-delay': 'Termina la pausa gelo',
  'manual-watering-status-modal.setting-rain-delay': 'Impostazione della pausa pioggia…',
  'manual-watering-status-modal.clearing-rain-delay': 'Fine della pausa pioggia…',
  'manual-watering-status-modal.clearing-wind-delay': 'Fine della pausa vento…',
  'manual-watering-status-modal.clearing-freeze-delay': 'Fine della pausa gelo…',
};
