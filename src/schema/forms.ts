import type { DownloadForm, SessionForm } from './forms/session';
import type { NetworkAttempt, NetworkStep } from './network';
import type { CalendarForms } from './forms/calendar';
import type { ChatForm } from './forms/chat';
import type { CommandForm } from './forms/command';
import type { DeviceRecord } from './device';
import type { DevicesForms } from './forms/devices';
import type { DrawerForm } from './forms/drawer';
import type { EditedRecord } from './forms/edited-record';
import type { HelpForms } from './forms/help';
import type { HistoryForms } from './forms/history';
import type { HomeForm } from './forms/home';
import type { MyTavloForms } from './forms/my-tavlo';
import type { ProgramsForms } from './forms/programs';
import type { SaveProblem } from './forms/save-problem';
import type { SmartAttributesForms } from './forms/smart-attributes';
import type { ZonesForms } from './forms/zones';

/** What the screens behind a device's settings hold; while these two do, the Bluetooth link is in use. */
interface DeviceDetailState {
  /** The Wi-Fi networks that the device sees, while one is chosen for it. */
  readonly 'wifi-ap-list'?: NetworkStep['wifi-ap-list'];
  /** When a flood sensor shall warn, until people save or cancel that. */
  readonly temp_alarm_thresholds?: DeviceRecord['temp_alarm_thresholds'];
  /** The Wi-Fi whose name people type. */
  readonly 'wifi-ap-advanced'?: NetworkStep['wifi-ap-advanced'];
  /** The group that the device is to move to. */
  readonly 'active-mesh-id'?: string;
}

/**
 * What people are entering, one entry for each screen. Every area describes its own entry in a file of its own
 * and names it here.
 */
export interface Forms
  extends
    ProgramsForms,
    CalendarForms,
    ZonesForms,
    SmartAttributesForms,
    DevicesForms,
    HelpForms,
    HistoryForms {
  readonly drawer?: DrawerForm;
  readonly chat?: ChatForm;
  /** Of each form, what people have changed in its records and the cloud doesn't have yet. The phone keeps it, too. */
  readonly waiting?: Readonly<Record<string, Readonly<Record<string, object | undefined>>>>;
  /** What the dialog tells that says that something could not be saved. */
  readonly 'save-problem'?: SaveProblem;
  readonly 'device-detail'?: EditedRecord<DeviceRecord> & { readonly state?: DeviceDetailState };
  readonly session?: SessionForm;
  readonly home?: HomeForm;
  /** How a device gets online at this moment, or why it doesn't. */
  readonly 'network-attempt'?: NetworkAttempt;
  readonly 'manual-watering-status-modal'?: CommandForm;
  /** The device that people have asked to be linked to, until they are. */
  readonly 'ble-connect-modal'?: { readonly 'device-id': string };
  readonly 'download-data'?: DownloadForm;
  /** The dialogs behind which something takes so long that nobody has to wait for it. */
  readonly 'long-waits'?: readonly string[];
  readonly 'my-tavlo'?: MyTavloForms;
}
