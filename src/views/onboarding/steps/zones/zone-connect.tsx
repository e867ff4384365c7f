/*
 * Lets people mark which stations have a valve wired to them, in a grid of circles for a timer and
 * in a list for a controller. Both screens ask for the stations when they gain focus and read the
 * device through useDevice. A station counts as wired if the device has a zone for it, so there is
 * no separate selection to keep in step. Changes go through setWiredStations and return with the
 * device. Without a wired station, the timer's screen stays put, while the controller's offers to
 * go on anyway.
 */
import { Dialog, EmptyList, Notice, Text, View, ZoneChoice } from '@/components/core';
import {
  askForStations,
  goOnWithoutZones,
  setWiredStations,
  stationsOf,
} from '@/data/onboarding/zones/zone-connect';
import { closeModal, showModal, useRead } from '@/db/core';
import { CircleButton } from '@/components/circles/circle-button';
import { Picture } from '@/components/art/picture';
import { StepScreen } from '../../step-screen';
import { nextStep } from '@/data/onboarding/runner';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { zoneSerialNumber } from '@/data/device';

const noZonesModal = 'no-zones-selected';

/**
 * Falls back to an empty device, so both screens can render before there is one and then show that
 * there are no zones.
 */
const useDevice = () => useRead('onboarding.current-device') ?? {};

interface StationProps {
  readonly station: number;
  readonly isWired: boolean;
  /**
   * The key has to be given even when there is no serial number; the line below the circle is then
   * left out.
   */
  readonly serial: string | undefined;
  readonly onPress: () => void;
}

function Station({ station, isWired, serial, onPress }: StationProps) {
  const t = useT();
  // A third of the width each puts three stations in a row. The check mark lies over the circle
  // but lets touches through, so pressing it still toggles the station.
  return (
    <View style={['align-center', { width: '33.33%', gap: 4 }]}>
      <View>
        <CircleButton
          logId="station"
          size={76}
          selected={isWired}
          accessibilityLabel={t('zone-x', station)}
          style={[
            'bold',
            isWired
              ? ['bg-dark-blue', 'text-white']
              : ['bg-transparent', 'border-2', 'border-muted', 'text-muted'],
          ]}
          onPress={onPress}
        >
          {station}
        </CircleButton>
        {isWired && (
          <View pointerEvents="none" style={['absolute', { right: 0, bottom: 0 }]}>
            <Picture name="green-check" size={26} />
          </View>
        )}
      </View>
      {serial !== undefined && <Text style={['fs-13', 'text-muted']}>{t('zone.serial-number', serial)}</Text>}
    </View>
  );
}

/** Which of the timer's numbers a valve hangs on. */
export function ZoneConnectScreen() {
  const t = useT();
  const device = useDevice();
  const wired = (device.zones ?? []).map(({ station }) => station);
  // Set on the first attempt to go on and never reset. The warning therefore waits for that
  // attempt, goes once a station is wired, and returns if the last one is taken away.
  const [isAsked, setAsked] = useState(false);
  // With 1 and 3 wired, pressing 3 passes on [1], and pressing 2 passes on [1, 3, 2]. The whole
  // new list is handed over, not just the change, and a new station comes last.
  const toggle = (station: number) =>
    setWiredStations(wired.includes(station) ? wired.filter(one => one !== station) : [...wired, station]);
  const goOn = () => {
    setAsked(true);
    // With nothing wired, the press only brings up the warning.
    if (wired.length > 0) void nextStep('zone-connect');
  };
  return (
    <StepScreen
      question={t('zone.connect')}
      why={t('onboarding.zone-connect.select-zones')}
      focus={signal => void askForStations(signal)}
      next={{ label: t('next'), onPress: goOn }}
    >
      <Picture name="wire-strip" style="w-100%" />
      <Notice look="warning">
        {isAsked && wired.length === 0 ? t('onboarding.zone-connect.select-at-least-one') : undefined}
      </Notice>
      {stationsOf(device).length === 0 && <EmptyList title={t('onboarding.zone-connect.no-zones')} />}
      <View style={['row', 'wrap', { rowGap: 16 }]}>
        {stationsOf(device).map(station => (
          <Station
            key={station}
            station={station}
            isWired={wired.includes(station)}
            serial={zoneSerialNumber({ ...device, id: device.id ?? '' }, station)}
            onPress={() => toggle(station)}
          />
        ))}
      </View>
    </StepScreen>
  );
}

/** Which zones of a controller have a wire. It has so many that they stand in a list. */
export function ZoneConnectJnvScreen() {
  const t = useT();
  const device = useDevice();
  // These are the stations to choose from, wired or not. In the list below, a wired one is shown
  // with its zone's own data and another with just its number.
  const stations = stationsOf(device);
  const wired = (device.zones ?? []).map(({ station }) => station);
  // Having no wired zone is allowed here but has to be confirmed, so the dialog opens instead of
  // the next step.
  const goOn = () => (wired.length > 0 ? void nextStep('zone-connect') : showModal(noZonesModal));
  // The dialog is closed before going on, so that it does not stay open over what comes next.
  const skip = () => {
    closeModal();
    void goOnWithoutZones();
  };
  return (
    <StepScreen
      question={t('zone.connect')}
      why={t('onboarding.zone-connect.select-zones')}
      focus={signal => void askForStations(signal)}
      next={{ label: t('next'), onPress: goOn }}
    >
      {stations.length === 0 ? (
        <EmptyList title={t('onboarding.zone-connect.no-zones')} />
      ) : (
        <ZoneChoice
          zones={stations.map(station => device.zones?.find(zone => zone.station === station) ?? { station })}
          chosen={wired}
          onChange={setWiredStations}
        />
      )}
      <Dialog
        id={noZonesModal}
        title={t('onboarding.zone-connect.none')}
        buttons={[
          { label: t('onboarding.zone-connect.go-on-without'), logId: 'skip-zones', onPress: skip },
          { label: t('ok'), look: 'main', onPress: closeModal },
        ]}
      >
        {t('onboarding.zone-connect.select-at-least-one')}
      </Dialog>
    </StepScreen>
  );
}
