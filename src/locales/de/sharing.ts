/*
 * Gathers the German texts for the device list and map, for grouping devices under a hub and
 * moving them between hubs, and for sharing a device with managers and guests. Sharing works in
 * two directions, and the texts keep them apart: someone who may share creates a code for another
 * person to enter, or a person without a code creates one and sends it to the owner, who enters it
 * to let them in. The move texts follow a device from choosing a hub, through the wait, to the
 * possible failures. Everything is static data in a single constant.
 */
import type * as english from '../en/sharing';
import type { TextsOf } from '../languages';

/**
 * The move failures differ in where they say the device ended up: still at or back with its old
 * hub, between the two, or moved but unheard by the new one. Swapping them would send people to
 * the wrong hub. The failed-revoke and failed-save texts say the outcome is unknown, not that
 * nothing changed. In "%1$s %1$[Gerät|Geräte]" both parts use argument 1, with the singular word
 * listed first. The ownership text takes device, then owner; reversed, it would say the device
 * owns the person. The one-day limit in the revoke text must match how long offline access really
 * lasts.
 */
export const sharing: TextsOf<'de', typeof english.sharing> = {
  'devices.add': 'Gerät hinzufügen',
  'connect-device': 'Gerät einrichten',
  'devices.core.get-access': 'Ich habe einen Code',
  map: 'Karte',
  'devices.count': '%1$s %1$[Gerät|Geräte]',
  'devices.not-on-map': 'Ohne Ort auf der Karte: %1$s',
  'devices.none-on-map': 'Noch nichts zu zeigen',
  'devices.none-on-map.text': 'Gib deinen Geräten eine Adresse, dann siehst du sie hier.',

  'device-groups.none': 'Noch kein Hub',
  'device-groups.none.text': 'Geräte, die über einen Hub online gehen, stehen hier, jedes bei seinem Hub.',
  'device-group-name-format': 'Gruppe von %1$s',
  'device-group-devices': '%1$s %1$[Gerät|Geräte]',
  unbridged: 'Ohne Hub',
  'device-details.group-devices': 'Gerätegruppe',
  'device-groups.members': 'Geräte an diesem Hub',
  'device-groups.run-mode': 'Bewässerung: %1$s',
  'last-connected': 'Zuletzt online: %1$s',

  'device-details.move-to-device-group': 'Zu einem anderen Hub',
  'device-details.choose-device-group': 'Welchen Hub soll es benutzen?',
  'device-details.choose-device-group-to-join':
    'Der nächste empfängt es am besten. Bleib daneben stehen, während es umzieht.',
  'device-details.no-device-groups': 'Kein anderer Hub',
  'device-details.no-device-groups.text':
    'Richte zuerst einen weiteren Hub ein. Dann kann es dorthin umziehen.',
  'device-details.move': 'Umziehen',
  'device-details.moving': 'Es zieht zu seinem neuen Hub um\u00A0…',
  'device-details.moving.text': 'Bleib in der Nähe. Das dauert etwa eine Minute.',
  'device-details.move-failed': 'Es ist nicht umgezogen',
  'device-details.move-failed.not-loaded':
    'Welche Hubs es gibt, ließ sich nicht laden. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'device-details.move-failed.no-hub': 'Dieser Hub kann nichts aufnehmen. Wähle einen anderen.',
  'device-details.move-failed.watering':
    'Es bewässert gerade. Stoppe zuerst das Wasser und versuche es dann noch einmal.',
  'device-details.move-failed.out-of-reach':
    'Dein Handy erreicht es nicht. Stell dich in seine Nähe und versuche es dann noch einmal. Es bleibt bei seinem alten Hub.',
  'device-details.move-failed.put-back':
    'Unterwegs ist etwas schiefgegangen. Es ist wieder bei seinem alten Hub.',
  'device-details.move-unfinished': 'Noch nicht ganz da',
  'device-details.move-failed.unfinished':
    'Es hat seinen alten Hub verlassen, den neuen aber noch nicht getroffen. Stell dich in seine Nähe und versuche es dann noch einmal.',
  'device-details.move-failed.not-heard':
    'Es ist umgezogen, aber sein neuer Hub hört es nicht. Stell die beiden näher zusammen.',

  'device-details.device-sharing.you-own-device': '%1$s gehört dir.',
  'device-details.device-sharing.who-owns-device': '%1$s gehört %2$s.',
  'device-details.device-sharing.not-yours': '%1$s wird mit dir geteilt.',
  'device-details.device-sharing.not-a-manager': 'Du kannst dieses Gerät nicht teilen',
  'device-details.device-sharing.not-a-manager.text': 'Das können nur sein Besitzer und seine Verwalter.',
  'device-details.device-sharing.managers': 'Verwalter',
  'device-details.device-sharing.guests': 'Gäste',
  'device-details.device-sharing.grant-access': 'Jemanden hinzufügen',
  'device-details.device-sharing.add-manager': 'Verwalter hinzufügen',
  'device-details.device-sharing.add-guest': 'Gast hinzufügen',
  'device-details.device-sharing.request-access': 'Ein fremdes Gerät benutzen',
  'device-details.device-sharing.waits-for-guest': 'Wartet auf seinen Gast. Zum Kopieren antippen',
  'device-details.device-sharing.revoke-access': 'Zugang beenden',
  'device-details.device-sharing.revoke?': 'Den Zugang von %1$s beenden?',
  'device-details.device-sharing.revoke-info':
    'Diese Person kann das Gerät dann nicht mehr nutzen. Solange ihr Handy offline ist, erreicht es das Gerät aus der Nähe noch höchstens einen Tag lang.',
  'device-details.device-sharing.revoke-code?': 'Diesen Code zurücknehmen?',
  'device-details.device-sharing.revoke-code-info': 'Danach kann ihn niemand mehr benutzen.',
  'device-details.device-sharing.not-revoked':
    'Ob das geklappt hat, wissen wir nicht. Versuche es gleich noch einmal.',
  'device-details.device-sharing.not-saved':
    'Ob das geklappt hat, wissen wir nicht. Versuche es gleich noch einmal.',

  'device-details.device-sharing.manger': 'Verwalter',
  'device-details.device-sharing.guest': 'Gast',
  'device-details.device-sharing.manager-can':
    'Verwalter bewässern, ändern Einstellungen und lassen andere herein.',
  'device-details.device-sharing.guest-can': 'Gäste bewässern und ändern Einstellungen.',
  'device-details.device-sharing.generate-access-code': 'Code erstellen',
  'device-details.device-sharing.submit-code': 'Hereinlassen',
  'device-details.device-sharing.get-code-instructions':
    'In der App tippt man auf „Ich habe einen Code bekommen“ und gibt ihn ein.',
  'device-details.device-sharing.their-code': 'Hast du einen Code bekommen? Gib ihn hier ein',
  'device-details.device-sharing.their-code-hint': 'Sechs Buchstaben und Ziffern',
  'device-details.device-sharing.code-refused':
    'Dieser Code funktioniert nicht. Vielleicht wurde er schon benutzt: Bitte um einen neuen.',
  'device-details.device-sharing.not-let-in':
    'Das Hereinlassen hat nicht geklappt. Prüfe deine Internetverbindung und versuche es dann noch einmal.',
  'device-details.device-sharing.own-code': 'Ich habe keinen: einen für den Besitzer erstellen',
  'device-details.device-sharing.own-code-instructions':
    'Schick ihn dem Besitzer. Er gibt ihn dort ein, wo er sein Gerät teilt, und du kannst es benutzen.',
  'access-code.copied': 'Kopiert. Jetzt kannst du ihn verschicken.',
  'access-code.press-to-copy': 'Zum Kopieren antippen',
  'access-code.none-made':
    'Es kam kein Code. Prüfe deine Internetverbindung und versuche es dann noch einmal.',

  'derovive.share-valve?': 'Auch das Absperrventil teilen?',
  'derovive.share-valve': 'Teilen',
  'derovive.grant-access-confirmation':
    'Damit lässt sich alles Wasser in deinem Haus abstellen und wieder aufdrehen.',
  'device-detials.device-sharing.share-derovive': 'Darf auch das Absperrventil bedienen',
};
