/*
 * Holds the German texts for linking two outside services, one for a water meter and one for
 * valves that shut off the water of a house. Both go through connecting, being connected and
 * disconnecting, with a message for a page that didn't open and one for a link that is still in
 * place. The valve part goes further: the user chooses which devices work with the valve and what
 * should trigger it, and can also open or close it by hand. A few general labels, such as those
 * for saving anyway, stand between them.
 */
import type * as english from '../en/partners';
import type { TextsOf } from '../languages';

export const partners: TextsOf<'de', typeof english.partners> = {
  flume: 'Flume',
  'flume.integration': 'Wasserzähler',
  'flume.connect': 'Flume-Zähler verbinden',
  'flume.disconnect': 'Flume trennen',
  'flume.meter': 'Wasserzähler',
  'flume.last-seen': 'Zuletzt gesehen: %1$s',
  'flume.not-reached':
    'Die Seite von Flume ließ sich nicht öffnen. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'flume.not-disconnected':
    'Flume ist noch verbunden. Prüfe deine Internetverbindung und versuche es dann noch einmal.',

  'my-tavlo.integrations.derovive.account-integration': 'Absperrventile',
  'my-tavlo.integrations.derovive.settings': 'Ventile von Derovive',
  'my-tavlo.integrations.derovive.connect': 'Derovive-Ventile verbinden',
  'my-tavlo.integrations.derovive.devices': 'Deine Ventile',
  'my-tavlo.integrations.derovive.no-devices.message.title': 'Noch keine Ventile',
  'my-tavlo.integrations.derovive.no-devices.message.text':
    'Füge dein Ventil zuerst in der App von Derovive hinzu; dann erscheint es hier.',
  'my-tavlo.integrations.derovive.no-devices.message.button': 'Zur App von Derovive',
  'my-tavlo.integrations.derovive.select-devices-to-connect':
    'Mit welchen Geräten soll es zusammen\u00ADarbeiten?',
  'my-tavlo.integrations.derovive.devices-events': 'Arbeitet zusammen mit',
  'my-tavlo.integrations.derovive.edit': 'Geräte wählen',
  'derovive.no-devices': 'Noch mit keinem deiner Geräte. Es schließt nur auf deinen Befehl.',
  setup: 'Einrichten',
  water: 'Wasser',
  'save-anyways': 'Trotzdem speichern',
  'are-you-sure?': 'Bist du sicher?',
  'derovive.connected': 'Verbunden',
  'derovive.setup': 'Absperrventil',
  'derovive.your-derovive-connected': 'Dein Ventil passt jetzt auf das Wasser auf',
  'derovive.visible-in-switch-device': 'Du findest es auch bei deinen Geräten.',
  'derovive.trigger-events': 'Was soll passieren?',
  'derovive.shutoff-on-flood-alert': 'Wasser abstellen, wenn dieser Melder Wasser entdeckt',
  'derovive.shutoff-on-water-failure': 'Wasser abstellen, wenn sich das Ventil dieses Timers nicht schließt',
  'derovive.off-mode-on-shutoff': 'Diesen Timer ausschalten, solange das Wasser abgestellt ist',
  'derovive.switch-water-source-info': 'Für das ganze Haus',
  'derovive.main-shut-off-confirm':
    'Dann gibt es im ganzen Haus kein Wasser, bis du das Ventil wieder öffnest.',
  'derovive.shut': 'Wasser abstellen',
  'derovive.updating-derovive-valve': 'Absperrventil',
  'derovive.opening-valve': 'Das Ventil öffnet sich\u00A0…',
  'derovive.closing-valve': 'Das Ventil schließt sich\u00A0…',
  'derovive.valve-silent':
    'Das Ventil hat sich nicht bewegt. Sieh nach, ob es Strom hat, und versuche es dann noch einmal.',
  'derovive.unlink': 'Trennen',
  'derovive.unlink-device': 'Dieses Ventil trennen',
  'derovive.remove-device-confirm': 'Kein Gerät schließt dieses Ventil dann mehr.',
  'derovive.unlink-account': 'Derovive trennen',
  'derovive.unlink-account-info': 'Deine Ventile bleiben, wie sie sind, und kein Gerät schließt sie mehr.',
  'derovive.not-unlinked':
    'Es ist noch verbunden. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'derovive.not-reached':
    'Die Seite von Derovive ließ sich nicht öffnen. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'derovive.warnings.timer-not-connected-title': 'Ein Gerät ist nicht erreichbar',
  'derovive.warnings.timer-not-connected-message':
    'Eines der gewählten Geräte ist nicht verbunden. Solange das so ist, kann das Ventil nicht mit ihm zusammenarbeiten.',
};
