import { type Picked, freeSlot, pick, unpick } from './picked';
import { Screen, ScrollView, View } from '@/components/core';
import { clear, closeModal, showModal, useCursor, useRead, write } from '@/db/core';
import { goBack, navigate } from '@/navigators/core';
import type { DeviceRecord } from '@/schema/device';
import { Footer } from './footer';
import { PickedZones } from './picked-zones';
import { ProgramSlotsModal } from './program-slots-modal';
import { ZoneCards } from './zone-cards';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import { startWatering } from './start-watering';
import { useRef } from 'react';

const form = 'forms.home.manual-watering';
const runTimeModal = 'manual-watering-wheel';

/** Asks how long to water the zone, or each of them all. */
function ask(station: number | 'all', run_time?: number): void {
  write(`${form}.asked`, { station, run_time });
  showModal(runTimeModal);
}

function ManualWatering({ device }: { readonly device: DeviceRecord }) {
  const [picked = [], setPicked] = useCursor(`${form}.run_times`);
  const asked = useRead(`${form}.asked`);
  const visit = useRef<AbortSignal>(undefined);
  const { zones = [] } = device;

  const add = (minutes: number): Picked => {
    const { station = 'all' } = asked ?? {};
    const next = pick(picked, station === 'all' ? zones.map(zone => zone.station) : [station], minutes);
    setPicked(next);
    return next;
  };
  /** Home shows the water. Until it runs, people keep what they picked, and may have gone elsewhere. */
  const returnOnce = async (isStarted: Promise<boolean>) => {
    const signal = visit.current;
    if ((await isStarted) && signal?.aborted === false) goBack();
  };
  const water = (stations: Picked) => void returnOnce(startWatering(device.id, stations));

  return (
    <Screen
      focus={(_params, signal) => {
        visit.current = signal;
      }}
      blur={() => {
        closeModal(runTimeModal);
        clear(form);
      }}
    >
      <ScrollView style="flex-1" contentContainerStyle={['pv-16', { gap: 10 }]}>
        <ZoneCards device={device} picked={picked.map(({ station }) => station)} onPress={ask} />
        {picked.length > 0 && (
          <View style="ph-16">
            <PickedZones
              device={device}
              picked={picked}
              onPress={({ station, run_time }) => ask(station, run_time)}
              onRemove={station => setPicked(unpick(picked, station))}
            />
          </View>
        )}
      </ScrollView>
      <Footer
        hasPicked={picked.length > 0}
        onPlay={() => (picked.length > 0 ? water(picked) : ask('all'))}
        onClear={() => setPicked([])}
        onSaveProgram={() =>
          navigate('programs.edit', {
            device_id: device.id,
            'program-letter': freeSlot(device),
            run_times: picked,
          })
        }
      />
      <ZoneRunTimeModal
        id={runTimeModal}
        device={device}
        zone={zones.find(({ station }) => station === asked?.station)}
        runTime={asked?.run_time}
        onAddRuntime={add}
        onPlay={minutes => water(add(minutes))}
      />
      <ProgramSlotsModal deviceId={device.id} onStart={started => void returnOnce(started)} />
    </Screen>
  );
}

interface ManualWateringScreenProps {
  readonly device_id: string;
}

/** Where people pick zones to water right now. */
export function ManualWateringScreen({ device_id }: ManualWateringScreenProps) {
  const device = useRead(['records', 'devices', device_id]);
  return device === undefined ? null : <ManualWatering device={device} />;
}
