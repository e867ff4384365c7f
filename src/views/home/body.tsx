/*
 * Chooses what home shows for one device and which controls stand in the footer. HomeBody gets a
 * body name from the device's state, looks it up in a table of parts and renders that entry's
 * content and controls. Water that runs while the For You tab is open overrides the table's choice
 * of controls.
 */
import {
  AddTimerButton,
  BluetoothButton,
  GetHelpButton,
  ReconnectButton,
  SwitchOnButton,
  UpdateButton,
} from './states/ways-out';
import { type HomeBody as BodyName, bodyFor } from '@/data/home/body';
import { ForYou, Tabs } from './for-you/tabs';
import {
  GettingReadyCard,
  LowBatteryCard,
  NoSignalCard,
  NoTimersCard,
  OfflineCard,
  SleepingCard,
  StuckCard,
  SwitchedOffCard,
} from './states/state-cards';
import { type ReactNode, useEffect } from 'react';
import { readDevice, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { FaultNotice } from './faults/fault-notice';
import { ManualControls } from './manual/manual-controls';
import { Page } from '@/components/core';
import { ScheduledPrograms } from './programs/scheduled-programs';
import { WateringControls } from './watering/watering-controls';
import { WateringInProgress } from './watering/watering-in-progress';
import { endFlow } from '@/data/flow-data';
import { isLaunching } from '@/data/home/launching';
import { metaWateringStatus } from '@/data/watering-status';
import { useNow } from '@/components/live';

interface BodyProps {
  readonly deviceId: string;
}

interface Part {
  readonly content: (props: { readonly device: DeviceRecord }) => ReactNode;
  /** What people can do now. */
  readonly controls?: (props: BodyProps) => ReactNode;
}

/** Where the device can't water as it is, the way out comes first. */
const after = (WayOut: (props: BodyProps) => ReactNode) =>
  function ControlsAfter({ deviceId }: BodyProps) {
    // A component is made once for each table entry, when the module loads. Calling after during a
    // render would give React a new component type each time, and the controls would lose their
    // state.
    return <ManualControls deviceId={deviceId} wayOut={<WayOut deviceId={deviceId} />} />;
  };

/**
 * The mapped type demands an entry for each body name, so a new name doesn't compile until it has
 * one. An entry without controls, such as low-battery, leaves the page without a footer.
 */
const parts: { readonly [Name in BodyName]: Part } = {
  'for-you': { content: ForYou },
  sleeping: {
    content: SleepingCard,
    controls: ({ deviceId }) => <BluetoothButton deviceId={deviceId} look="outline" />,
  },
  watering: { content: WateringInProgress, controls: WateringControls },
  stuck: { content: StuckCard, controls: UpdateButton },
  'no-timers': { content: NoTimersCard, controls: AddTimerButton },
  'low-battery': { content: LowBatteryCard },
  'getting-ready': { content: GettingReadyCard, controls: after(() => null) },
  'no-signal': { content: NoSignalCard, controls: after(GetHelpButton) },
  offline: { content: OfflineCard, controls: after(ReconnectButton) },
  'switched-off': { content: SwitchedOffCard, controls: after(SwitchOnButton) },
  ready: { content: ScheduledPrograms, controls: ManualControls },
};

/** The part of home that tells how the device is, and what can be done with it now. */
export function HomeBody({ deviceId }: BodyProps) {
  // While the app launches, the device's state isn't consulted and the body counts as ready.
  const name = useNow(() => (isLaunching() ? 'ready' : bodyFor(readDevice(deviceId))));
  const isWatering = name === 'watering';
  // The work is all in the cleanup, which runs with the old deviceId when the device changes, when
  // watering starts or stops, and on unmount. Going from watering to ready ends the flow; going
  // from ready to offline leaves isWatering false and does nothing.
  useEffect(() => () => endFlow(deviceId), [deviceId, isWatering]);

  const device = useTracked(() => readDevice(deviceId));
  const { content: Content, controls } = parts[name];
  // Whatever people look at, they can stop the water.
  const isWateringUnseen = useNow(
    now => name === 'for-you' && metaWateringStatus(readDevice(deviceId), now).isWatering,
  );
  // The for-you entry has no controls of its own, so without this the footer would be empty while
  // water runs. In the watering body the table already gives the same controls.
  const Actions = isWateringUnseen === true ? WateringControls : controls;
  return (
    <>
      <Tabs deviceId={deviceId} isForYouChosen={name === 'for-you'} />
      <Page contentStyle="pv-10" footer={Actions && <Actions deviceId={deviceId} />}>
        <FaultNotice device={device} inDetail={name === 'ready'} />
        <Content device={device} />
      </Page>
    </>
  );
}
