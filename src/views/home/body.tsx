import {
  GettingReadyCard,
  LowBatteryCard,
  NoSignalCard,
  NoTimersCard,
  OfflineCard,
  SleepingCard,
  SwitchedOffCard,
} from './states/state-cards';
import { type HomeBody as BodyName, bodyFor, needsBluetooth, situationOf } from '@/data/home/body';
import { ScrollView, View } from '@/components/core';
import { hasShop, readForYouCards } from '@/data/for-you';
import { read, useTracked } from '@/db/core';
import {
  AddTimerButton,
  BluetoothButton,
  GetHelpButton,
  ReconnectButton,
  SwitchOnButton,
} from './states/ways-out';
import { BluetoothNotice } from './connection/bluetooth-notice';
import { DelayNotice } from './watering/delay-notice';
import { FaultNotice } from './faults/fault-notice';
import { ForYouScreen } from './for-you/for-you-screen';
import { ManualControls } from './manual/manual-controls';
import { RainDelayControls } from './rain-delay/rain-delay-controls';
import { type ReactNode, useEffect } from 'react';
import { ScheduledPrograms } from './programs/scheduled-programs';
import { Tabs } from './for-you/tabs';
import { WateringButtons } from './watering/watering-buttons';
import { WateringInProgress } from './watering/watering-in-progress';
import { endFlow } from '@/data/home/links';
import { useAtThisSecond } from '@/data/watering-status';
import { useIsShown } from '@/components/impl/shown';

interface BodyProps {
  readonly deviceId: string;
}

interface Part {
  readonly content: (props: BodyProps) => ReactNode;
  /** What people can do now. It stays in sight while the rest scrolls. */
  readonly controls?: (props: BodyProps) => ReactNode;
}

function ForYou({ deviceId }: BodyProps) {
  const device = () => read(['records', 'devices', deviceId]);
  const cards = useTracked(() => readForYouCards(device()));
  const shop = useTracked(() => hasShop(device()));
  return <ForYouScreen cards={cards} hasShop={shop} />;
}

const WateringControls = ({ deviceId }: BodyProps) => (
  <View style={{ gap: 10 }}>
    <WateringButtons deviceId={deviceId} />
    <RainDelayControls deviceId={deviceId} />
  </View>
);

/** Where the device can't water as it is, the way out comes first. */
const after = (WayOut: (props: BodyProps) => ReactNode) =>
  function Controls({ deviceId }: BodyProps) {
    return <ManualControls deviceId={deviceId} wayOut={<WayOut deviceId={deviceId} />} />;
  };

const parts: { readonly [Name in BodyName]: Part } = {
  'for-you': { content: ForYou },
  sleeping: {
    content: SleepingCard,
    controls: ({ deviceId }) => <BluetoothButton deviceId={deviceId} look="outline" />,
  },
  watering: { content: WateringInProgress, controls: WateringControls },
  'no-timers': { content: NoTimersCard, controls: AddTimerButton },
  'low-battery': { content: LowBatteryCard },
  'getting-ready': { content: GettingReadyCard, controls: after(() => null) },
  'no-signal': { content: NoSignalCard, controls: after(GetHelpButton) },
  offline: { content: OfflineCard, controls: after(ReconnectButton) },
  'switched-off': { content: SwitchedOffCard, controls: after(SwitchOnButton) },
  programs: { content: ScheduledPrograms, controls: ManualControls },
};

/** The part of home that tells how the device is, and what can be done with it now. */
export function HomeBody({ deviceId }: BodyProps) {
  const name = useAtThisSecond(
    () => bodyFor(situationOf(read(['records', 'devices', deviceId]))),
    useIsShown(),
  );
  const isWatering = name === 'watering';
  useEffect(() => () => endFlow(deviceId), [deviceId, isWatering]);
  const isLimited = useTracked(() => needsBluetooth(read(['records', 'devices', deviceId])));

  const { content: Content, controls: Controls } = parts[name];
  return (
    <>
      <Tabs deviceId={deviceId} isForYouChosen={name === 'for-you'} />
      <ScrollView style="flex-1" contentContainerStyle={['view-container', 'flex-grow-1', { gap: 12 }]}>
        {name !== 'for-you' && <FaultNotice deviceId={deviceId} inDetail={name === 'programs'} />}
        <Content deviceId={deviceId} />
        {isWatering && <DelayNotice deviceId={deviceId} />}
      </ScrollView>
      {Controls !== undefined && (
        <View style={['ph-16', 'pv-10', { gap: 10 }]}>
          {isLimited && <BluetoothNotice />}
          {(!isLimited || isWatering) && <Controls deviceId={deviceId} />}
        </View>
      )}
    </>
  );
}
