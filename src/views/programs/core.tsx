/*
 * Shows the smart watering of a device and its program slots, and leads on to the saved programs.
 * ProgramsScreen looks up the device and hands it to Programs, or shows another screen if there is
 * no record. On focus the programs are fetched, and after that the waiting ones are sent. As long
 * as the programs aren't known, a notice takes the place of the slots, so that none of them looks
 * empty by mistake.
 */
import { NoZonesModal, ProgramsIntroModal } from './dialogs';
import { NotLoaded, Page, Row, Screen, Section } from '@/components/core';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { clear, useRead, useTracked } from '@/db/core';
import { loneDrafts, programSlots, unwateredZones } from '@/data/program';
import { openSavedPrograms, openSmartWatering } from './actions';
import { smartProgramDescriptors, statusLine } from './descriptors';
import { Circle } from '@/components/svg';
import { Descriptions } from './components/descriptions';
import { DeviceHeading } from './components/device-heading';
import type { DeviceRecord } from '@/schema/device';
import { HelpOn } from '@/components/help-links';
import { NavigationModal } from './components/navigation-modal';
import { NoTimerScreen } from '@/views/home/states/no-timer-screen';
import { ProgramMark } from './components/program-mark';
import { SlotRow } from './slot-row';
import { UnsavedPill } from './components/unsaved-pill';
import { UnwateredZones } from '@/components/sprinkler-timer/unwatered-zones';
import { sendWaitingPrograms } from '@/data/program/form';
import { useDeviceId } from './use-device-id';
import { useT } from '@/locales/core';

/**
 * The row is there whether or not smart watering is in use: when no zone has it enabled,
 * smartProgramDescriptors gives a single line saying that it is off.
 */
function SmartRow({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  return (
    <Row
      logId="smart-program"
      left={<Circle size={36} icon="lightbulb" style={['bg-program-smart', 'text-white']} />}
      title={t('smart-watering')}
      text={<Descriptions lines={smartProgramDescriptors(device)} />}
      onPress={() => openSmartWatering(device)}
    />
  );
}

function Programs({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const slots = useTracked(() => programSlots(device));
  // The two reads below depend on this. Before the programs are known, a missing program says
  // nothing about drafts or unwatered zones, so neither is reported.
  const areKnown = useTracked(() => areProgramsKnown(device.id));
  const hasLoneDrafts = useTracked(() => areKnown && loneDrafts(device.id).length > 0);
  // An empty list leaves the page without its footer.
  const dry = useTracked(() => (areKnown ? unwateredZones(device.id) : []));
  const status = useTracked(() => statusLine(device));
  // Clearing the letter forgets which slot was pressed before. The waiting programs are sent only
  // once the fetch has succeeded: if it rejects, the step after it doesn't run. The signal goes
  // along so that the request can be aborted.
  const arrive = (signal: AbortSignal) => {
    clear('programs.program-letter-being-edited');
    void fetch('sprinkler_timer_programs', device.id, { signal }).then(sendWaitingPrograms);
  };
  return (
    <Screen focus={signal => arrive(signal)}>
      <Page footer={dry.length > 0 ? <UnwateredZones stations={dry} /> : undefined}>
        <DeviceHeading device={device} text={status} />
        <Section title={t('programs.smart-watering-program')}>
          <SmartRow device={device} />
        </Section>
        <Section title={t('programs.timed-watering')}>
          {areKnown ? (
            slots.map(slot => <SlotRow key={slot.program} device={device} slot={slot} />)
          ) : (
            <NotLoaded type="sprinkler_timer_programs" params={device.id} />
          )}
          <Row
            logId="saved-programs"
            left={<ProgramMark program={{}} />}
            title={t('saved-programs')}
            text={hasLoneDrafts ? <UnsavedPill /> : undefined}
            onPress={() => openSavedPrograms(device)}
          />
        </Section>
        <HelpOn topic="programming" />
      </Page>
      <NavigationModal device={device} />
      <NoZonesModal />
      <ProgramsIntroModal device={device} />
    </Screen>
  );
}

interface ProgramsScreenProps {
  readonly device_id?: string;
}

/** All that waters the garden by itself, at a glance. */
export function ProgramsScreen({ device_id }: ProgramsScreenProps) {
  // The route's id may be undefined; useDeviceId takes it either way, and its result picks the
  // record.
  const device = useRead(['records', 'devices', useDeviceId(device_id)]);
  // The key mounts Programs anew when the device changes, so that no component state of the
  // previous device is carried over.
  return device ? <Programs key={device.id} device={device} /> : <NoTimerScreen />;
}
