/*
 * Lists the controller's zones with their tests and lets people name and photograph them while
 * water may be running. The rows report a station, which is kept as chosen, and the two modals
 * work on that zone. Changes are written to the new device and return through useTests. Leaving by
 * either way, with the button or by removing the screen, calls leaveTests; the button waits for it
 * before going on.
 */
import { SectionTitle, View } from '@/components/core';
import { changeNewZone, goOnAfterTests, nameNewZone } from '@/data/onboarding/zones/zone-test';
import { AllZones } from './all-zones';
import { ImagePickerModal } from '@/components/modals/image-picker-modal';
import { StepScreen } from '../../step-screen';
import type { Zone } from '@/schema/device';
import { ZoneNameModal } from '@/components/modals/zone-name-modal';
import { ZoneRow } from './zone-row';
import { keepAwake } from '@/platform/keep-awake';
import { leaveTests } from '@/data/onboarding/zones/test-water';
import { showImagePickModal } from '@/components/modals/image-picker';
import { showModal } from '@/db/core';
import { useAttempt } from '@/components/attempt';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { useTests } from './use-tests';

/**
 * The same id has to reach showModal and ZoneNameModal, or the dialog would not open.
 */
const nameModal = 'new-zone-name';
/**
 * One shared empty list, so that a device without zones does not get a new array on each render.
 */
const noZones: readonly Zone[] = [];

/** Tests the zones of a controller, one or all in a row; each is named and photographed meanwhile. */
export function JnvZoneTestScreen() {
  const t = useT();
  const { device, tests, mayWater } = useTests();
  const { id, zones = noZones } = device;
  const [chosen, setChosen] = useState<number>();
  // Only the station is kept and the zone looked up on each render, so the modals see its latest
  // name and picture. If the zone is gone, they are not rendered.
  const zone = zones.find(({ station }) => station === chosen);
  // While this runs, the button is disabled, so a second press cannot start leaving again.
  const [busy, next] = useAttempt(async signal => {
    await leaveTests();
    // Leaving the tests can take a while. If the attempt was called off meanwhile, people must not
    // be moved on after all.
    if (!signal.aborted) await goOnAfterTests();
  });
  // Created once and kept in state, so the rows get the same two functions on each render. That
  // works because they use only setChosen, which React keeps stable, and nothing else from the
  // render.
  const [open] = useState(() => ({
    photo: (station: number) => {
      setChosen(station);
      showImagePickModal(station);
    },
    name: (station: number) => {
      // The zone is chosen along with opening the modal, because the modals exist only for a
      // chosen zone.
      setChosen(station);
      showModal(nameModal);
    },
  }));
  return (
    <StepScreen
      question={t('zone-test.jnv.question')}
      why={t('zone-test.jnv.instruct-test-zones')}
      focus={() => keepAwake()}
      blur={() => keepAwake(false)}
      beforeRemove={() => void leaveTests()}
      next={{ label: t('next'), disabled: busy === 'busy', onPress: next }}
    >
      <View style={{ gap: 8 }}>
        <View style={['row', 'align-baseline', 'justify-between']}>
          <SectionTitle>{t('zones')}</SectionTitle>
          <AllZones zones={zones} tests={tests} mayWater={mayWater} />
        </View>
        <View style={['card', 'pv-0']}>
          {zones.map((one, position) => (
            <View key={one.station} style={position < zones.length - 1 && 'divider'}>
              <ZoneRow
                deviceId={id}
                zone={one}
                entry={tests.entries[one.station]}
                onPhoto={open.photo}
                onName={open.name}
              />
            </View>
          ))}
        </View>
      </View>
      {zone !== undefined && (
        <>
          <ImagePickerModal
            zone={zone}
            onTakeOrSelect={image_data => changeNewZone(zone.station, { image_data })}
          />
          <ZoneNameModal
            key={zone.station}
            id={nameModal}
            title={t('zone-test.jnv.what-is-it-called', t('zone-x', zone.station))}
            number={t('zone-x', zone.station)}
            name={zone.name}
            done={t('done')}
            onName={name => nameNewZone(zone.station, name)}
          />
        </>
      )}
    </StepScreen>
  );
}
