/*
 * Shows and changes smart watering for one device: the suggested start time, the way to its
 * restrictions, and which zones take part. The screen finds the device and has openSmartZones
 * prepare the form; the settings and zones then read that form from the store. Changes go out
 * through setSmartStart and setSmartZones, and the rows follow what the store says, with no copy
 * in local state. The explanation and the time picker are modals that rows open by id.
 */
import {
  Dialog,
  Page,
  Pressable,
  Row,
  Screen,
  Section,
  Settable,
  Switch,
  Text,
  TimePicker,
  ZoneImage,
  useIsFixed,
} from '@/components/core';
import { closeModal, showModal, useRead, useTracked } from '@/db/core';
import { openSmartZones, setSmartStart, setSmartZones } from '@/data/smart-watering';
import { restrictionsText, statusLine, timeText } from './descriptors';
import { timeOnClock, toDatabaseTime } from '@/util/time';
import { DeviceHeading } from './components/device-heading';
import type { DeviceRecord } from '@/schema/device';
import { Picture } from '@/components/art/picture';
import { byStation } from '@/models/sprinkler-timer';
import { helpUrl } from '@/data/help/urls';
import { navigate } from '@/lib/navigation';
import { openLink } from '@/lib/open-link';
import { useDeviceId } from './use-device-id';
import { useEffect } from 'react';
import { useT } from '@/locales/core';
import { zoneNumberName } from '@/data/device';

const aboutModal = 'how-smart-works';
const pickerModal = 'smart-start-time';
/** Spelled as the analytics have always known it. */
const gotItLogId = 'DismistWhatIsSmart';

/**
 * Stands outside the device check in the screen below, so it is mounted even before the device is
 * known.
 */
function HowSmartWorksModal() {
  const t = useT();
  return (
    <Dialog
      id={aboutModal}
      title={t('what-is-smart-watering?')}
      buttons={[{ label: t('got-it'), look: 'main', logId: gotItLogId, onPress: closeModal }]}
    >
      <Pressable
        fades
        logId="smart-watering-video"
        accessibilityRole="link"
        accessibilityLabel={t('programs.smart.watch-video')}
        onPress={() => void openLink(helpUrl('smart-watering-video'))}
        style="align-center"
      >
        <Picture name="adjusts-to-weather" size={140} />
        <Text style="text-water">{t('programs.smart.watch-video')}</Text>
      </Pressable>
      <Text style="h2">{t('programs.smart.how-it-works-modal-title')}</Text>
      <Text style="base-text">{t('programs.smart.how-it-works-modal-body')}</Text>
    </Dialog>
  );
}

interface DeviceProps {
  readonly device: DeviceRecord;
}

/** How smart watering works here as a whole: when it starts, and when it must not water. */
function Settings({ device }: DeviceProps) {
  const t = useT();
  const stored = useRead('forms.programs.smart-watering.data.suggested_start_time') ?? '';
  // A missing, null or blank time all become undefined here. That one value then decides three
  // things: the row invites people to set a time, it offers no removal, and the picker gets no
  // time to begin with.
  const start = stored === '' ? undefined : stored;
  const isFixed = useIsFixed();
  // Picking a time converts it with toDatabaseTime before it is stored, and timeOnClock turns the
  // stored form back for the picker. Removing the time stores null rather than a blank text.
  return (
    <>
      <Section>
        {!isFixed && (
          <Row
            logId="learn-about-smart-watering"
            title={t('learn-about-smart-watering')}
            onPress={() => showModal(aboutModal)}
          />
        )}
        <Row
          logId="smart-start-time"
          title={t('programs.suggested-start-time')}
          value={start === undefined ? t('programs.smart.set-time') : timeText(start)}
          onPress={() => showModal(pickerModal)}
          onRemove={start === undefined ? undefined : () => void setSmartStart(null)}
        />
        <Row
          logId="smart-restrictions"
          title={t('smart-watering-restrictions')}
          value={restrictionsText(device)}
          onPress={() =>
            navigate('my-tavlo.device-detail.smart-water-restrictions', { 'device-id': device.id })
          }
        />
      </Section>
      <TimePicker
        id={pickerModal}
        title={t('programs.suggested-start-time')}
        value={timeOnClock(start)}
        onValueChange={time => void setSmartStart(toDatabaseTime(time))}
      />
    </>
  );
}

function Zones({ device }: DeviceProps) {
  const t = useT();
  // Maps station numbers to whether smart watering looks after them. Until the form is there, the
  // empty map shows each zone as off.
  const smart = useRead('forms.programs.smart-watering.data.zones') ?? {};
  // toSorted copies the list, so the device record in the store isn't reordered. A device without
  // zones gives an empty list.
  const zones = (device.zones ?? []).toSorted(byStation);
  const stations = zones.map(({ station }) => station);
  // Only an explicit true counts; a station that the map lacks is off.
  const isSmart = (station: number) => smart[station] === true;
  // The length check is needed because every() is true for an empty list, which would show the
  // switch as on with no zones. With stations 1, 2 and 3 and only 1 and 2 smart, this is false;
  // switching it on then sends all three stations, not just the missing one.
  const areAll = zones.length > 0 && stations.every(isSmart);
  // With a single station the switch for all zones would repeat the one in the zone's own row, so
  // it is left out. An unknown number of stations still shows it.
  return (
    <Section title={t('programs.smart.zones')}>
      {device.num_stations !== 1 && (
        <Row
          title={t('programs.smart.watering-all-zones')}
          right={
            <Switch
              logId="smart-all-zones"
              accessibilityLabel={t('programs.smart.watering-all-zones')}
              value={areAll}
              onValueChange={enabled => void setSmartZones(stations, enabled)}
            />
          }
        />
      )}
      {zones.map(zone => (
        <Row
          key={zone.station}
          logId="smart-zone-details"
          left={<ZoneImage device={device} zone={zone} style={{ width: 52, height: 52 }} />}
          title={zoneNumberName(device, zone)}
          text={t('zone.smart-zone-details')}
          onPress={() => navigate('zones.smart-attributes', { device_id: device.id, station: zone.station })}
          right={
            <Switch
              logId="smart-zone"
              accessibilityLabel={zoneNumberName(device, zone)}
              value={isSmart(zone.station)}
              onValueChange={enabled => void setSmartZones([zone.station], enabled)}
            />
          }
        />
      ))}
    </Section>
  );
}

interface SmartWateringScreenProps {
  readonly device_id?: string;
}

/** Which zones smart watering looks after, and what it keeps to. */
export function SmartWateringScreen({ device_id }: SmartWateringScreenProps) {
  const deviceId = useDeviceId(device_id);
  // The effect below depends on this record as well as on the id, so a changed record makes
  // openSmartZones run again.
  const device = useRead(['records', 'devices', deviceId]);
  // Without a device there is no status to work out, and the page that would show it isn't drawn
  // either.
  const status = useTracked(() => device && statusLine(device));
  // Others may decide about the same timer meanwhile.
  useEffect(() => openSmartZones(deviceId), [device, deviceId]);
  return (
    <Screen>
      {device && (
        <Page>
          <DeviceHeading device={device} text={status} />
          <Settable device={device}>
            <Settings device={device} />
            <Zones device={device} />
          </Settable>
        </Page>
      )}
      <HowSmartWorksModal />
    </Screen>
  );
}
