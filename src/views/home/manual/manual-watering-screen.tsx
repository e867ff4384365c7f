/*
 * Lets people put together a list of zones with minutes and then water it, or carry it over to the
 * program editor. A press on a card or a picked row sets the asked zone and opens the dial; the
 * minutes from the dial go through one function into the list, which both the cards and the footer
 * read. Starting hands a list to the device command and leaves the screen only after a success.
 * The list is local state, so it is gone once this component unmounts.
 */
import { Page, Screen, View } from '@/components/core';
import { type Picked, freeSlot, pick, unpick } from './picked';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { closeModal, showModal, useRead } from '@/db/core';
import { goBack, navigate } from '@/lib/navigation';
import { Choices } from './choices';
import type { DeviceRecord } from '@/schema/device';
import { PickedZones } from './picked-zones';
import { ProgramSlotsModal } from './program-slots-modal';
import { ZoneCards } from './zone-cards';
import { ZoneRunTimeModal } from '@/components/sprinkler-timer/zone-run-time-modal';
import { byStation } from '@/models/sprinkler-timer';
import { showWhile } from '@/data/form';
import { startWatering } from '@/data/command/water';
import { updatingProgramModal } from '@/views/programs/dialogs';
import { useAttempt } from '@/components/attempt';
import { useState } from 'react';
import { visitSignal } from '@/components/screen/current-visit';

const runTimeModal = 'manual-watering-wheel';

/** The zone that people are asked about, or all of them; the dial starts at these minutes. */
interface Asked {
  /**
   * 'all' comes from the play button when nothing is picked; the minutes then apply to every zone
   * of the device.
   */
  readonly station: number | 'all';
  readonly run_time?: number;
}

/** Home shows the water. Until it runs, people keep what they picked, and may have gone elsewhere. */
async function returnOnce(isStarted: Promise<boolean>): Promise<void> {
  // Taken before the wait, so that it belongs to the visit in which watering was started. Asked
  // for afterwards, it could belong to another one, and going back would close the wrong screen.
  const signal = visitSignal();
  if ((await isStarted) && !signal.aborted) goBack();
}

/** What people pick stays while the screen is open, also when they look at another one above it. */
function ManualWatering({ device }: { readonly device: DeviceRecord }) {
  const [picked, setPicked] = useState<Picked>([]);
  const [{ station, run_time }, setAsked] = useState<Asked>({ station: 'all' });
  // toSorted makes a copy; sorting in place would change the array inside the stored record.
  const zones = (device.zones ?? []).toSorted(byStation);

  const ask = (asked: Asked) => {
    setAsked(asked);
    showModal(runTimeModal);
  };
  // Works out the list as it would be, without storing it. The dial uses it with 0 minutes just to
  // count: with 1 and 3 picked, asking about 3 gives 2 zones, asking about 2 gives 3.
  const withAsked = (minutes: number): Picked =>
    pick(picked, station === 'all' ? zones.map(zone => zone.station) : [station], minutes);
  // Returns the new list as well as storing it, because picked in this closure keeps its old value
  // until the next render. Playing straight from the dial would otherwise leave out the zone just
  // set.
  const add = (minutes: number): Picked => {
    const next = withAsked(minutes);
    setPicked(next);
    return next;
  };
  const [, saveAsProgram] = useAttempt(async signal => {
    // Without them no place is known to be free, and the program would water nothing.
    if (!areProgramsKnown(device.id)) {
      await showWhile(updatingProgramModal, fetch('sprinkler_timer_programs', device.id, { signal }));
    }
    // People may have left during the fetch; opening the editor then would pull them away from
    // where they are.
    if (signal.aborted) return;
    navigate('programs.edit', {
      device_id: device.id,
      'program-letter': freeSlot(device),
      run_times: picked,
    });
  });
  const water = (stations: Picked) => void returnOnce(startWatering(device.id, stations));

  return (
    <Screen blur={() => closeModal(runTimeModal)}>
      <Page
        contentStyle={['ph-0', { gap: 10 }]}
        footer={
          <Choices
            picked={picked}
            onPlay={() => (picked.length > 0 ? water(picked) : ask({ station: 'all' }))}
            onClear={() => setPicked([])}
            onSaveProgram={saveAsProgram}
          />
        }
      >
        <ZoneCards device={device} zones={zones} picked={picked} onPress={ask} />
        {picked.length > 0 && (
          <View style="ph-16">
            <PickedZones
              device={device}
              picked={picked}
              onPress={ask}
              onRemove={zone => setPicked(unpick(picked, zone))}
            />
          </View>
        )}
      </Page>
      <ZoneRunTimeModal
        id={runTimeModal}
        device={device}
        zone={zones.find(zone => zone.station === station)}
        runTime={run_time}
        onAddRuntime={add}
        onPlay={minutes => water(add(minutes))}
        playCount={withAsked(0).length}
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
  // The key ties the picks to one device: another id mounts a fresh component, so stations picked
  // for the first are not sent to the second. Without a record nothing is drawn.
  return device && <ManualWatering key={device_id} device={device} />;
}
