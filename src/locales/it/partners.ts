/*
 * Supplies the Italian texts for two linked water services, a water meter and a shut-off valve.
 * The meter's part covers connecting, the last time it was seen and disconnecting. The valve's
 * part follows its user from linking an account, through choosing which devices may close it and
 * for what reason, to closing or opening it by hand and unlinking it again. It is plain data
 * without logic, so a text is found by its key. Both imports are type-only and vanish when
 * compiled, so the English table serves here as a shape and adds nothing at run time.
 */
import type * as english from '../en/partners';
import type { TextsOf } from '../languages';

/**
 * Several valve texts promise behaviour and must change together with it: closing cuts the water
 * to the whole house until the valve is opened again, and unlinking leaves each valve as it stands
 * while no device closes it any more. The two shut-off choices also differ in cause, one being a
 * sensor that finds water and the other a controller's own valve that fails to close. In
 * "flume.last-seen", %1$s marks where the time goes and has to survive any rewording. Apostrophes
 * are the curly ’, which does not end a single-quoted string; a straight one would need escaping.
 */
export const partners: TextsOf<'it', typeof english.partners> = {
  flume: 'Flume',
  'flume.integration': 'Contatore dell’acqua',
  'flume.connect': 'Connetti un contatore Flume',
  'flume.disconnect': 'Disconnetti Flume',
  'flume.meter': 'Contatore dell’acqua',
  'flume.last-seen': 'Visto l’ultima volta: %1$s',
  'flume.not-reached':
    'Non siamo riusciti ad aprire la pagina di Flume. Controlla la connessione a internet e riprova.',
  'flume.not-disconnected': 'Flume è ancora connesso. Controlla la connessione a internet e riprova.',

  'my-tavlo.integrations.derovive.account-integration': 'Valvole dell’acqua',
  'my-tavlo.integrations.derovive.settings': 'Valvole Derovive',
  'my-tavlo.integrations.derovive.connect': 'Connetti valvole Derovive',
  'my-tavlo.integrations.derovive.devices': 'Le tue valvole',
  'my-tavlo.integrations.derovive.no-devices.message.title': 'Ancora nessuna valvola',
  'my-tavlo.integrations.derovive.no-devices.message.text':
    'Prima aggiungi la valvola nell’app di Derovive; poi la vedi qui.',
  'my-tavlo.integrations.derovive.no-devices.message.button': 'Scarica l’app di Derovive',
  'my-tavlo.integrations.derovive.select-devices-to-connect': 'Con quali dispositivi deve funzionare?',
  'my-tavlo.integrations.derovive.devices-events': 'Funziona con',
  'my-tavlo.integrations.derovive.edit': 'Scegli i dispositivi',
  'derovive.no-devices': 'Ancora con nessuno dei tuoi dispositivi. Si chiude solo quando glielo dici tu.',
  setup: 'Configura',
  water: 'Acqua',
  'save-anyways': 'Salva comunque',
  'are-you-sure?': 'Davvero?',
  'derovive.connected': 'Connessa',
  'derovive.setup': 'Valvola dell’acqua',
  'derovive.your-derovive-connected': 'Ora la valvola tiene d’occhio l’acqua',
  'derovive.visible-in-switch-device': 'La trovi anche tra i tuoi dispositivi.',
  'derovive.trigger-events': 'Che cosa deve succedere?',
  'derovive.shutoff-on-flood-alert': 'Chiudi l’acqua quando questo sensore trova acqua',
  'derovive.shutoff-on-water-failure':
    'Chiudi l’acqua quando la valvola di questo programmatore non si chiude',
  'derovive.off-mode-on-shutoff': 'Spegni questo programmatore finché l’acqua è chiusa',
  'derovive.switch-water-source-info': 'Per tutta la casa',
  'derovive.main-shut-off-confirm': 'Non ci sarà acqua in tutta la casa finché non riapri la valvola.',
  'derovive.shut': 'Chiudi l’acqua',
  'derovive.updating-derovive-valve': 'Valvola dell’acqua',
  'derovive.opening-valve': 'La valvola si apre…',
  'derovive.closing-valve': 'La valvola si chiude…',
  'derovive.valve-silent': 'La valvola non si è mossa. Controlla che sia alimentata, poi riprova.',
  'derovive.unlink': 'Disconnetti',
  'derovive.unlink-device': 'Disconnetti questa valvola',
  'derovive.remove-device-confirm': 'Nessun dispositivo chiuderà più questa valvola.',
  'derovive.unlink-account': 'Disconnetti Derovive',
  'derovive.unlink-account-info': 'Le tue valvole restano come sono, e nessun dispositivo le chiuderà più.',
  'derovive.not-unlinked': 'È ancora connesso. Controlla la connessione a internet e riprova.',
  'derovive.not-reached':
    'Non siamo riusciti ad aprire la pagina di Derovive. Controlla la connessione a internet e riprova.',
  'derovive.warnings.timer-not-connected-title': 'Un dispositivo non è raggiungibile',
  'derovive.warnings.timer-not-connected-message':
    'Uno dei dispositivi scelti non è connesso. Finché è così, la valvola non può tenerne conto.',
};
