import {
  GettingReadyCard,
  LowBatteryCard,
  NoSignalCard,
  NoTimersCard,
  OfflineCard,
  SleepingCard,
  SwitchedOffCard,
} from './cards/state-cards';
import { type HomeBody as BodyName, bodyFor, situationOf } from '@/data/home/body';
import { ScrollView, Text, View } from '@/components/core';
import { hasForYou, hasShop, readForYouCards } from '@/data/for-you';
import { isBleConnected, isCellInterface } from '@/data/device';
import { read, useTracked, write } from '@/db/core';
import {
  AddTimerButton,
  BluetoothButton,
  GetHelpButton,
  ReconnectButton,
  SwitchOnButton,
} from './cards/actions';
import { DelayNotice } from './delay-notice';
import { FaultNotice } from './fault-notice';
import { ForYouHeader } from './for-you/for-you-header';
import { ForYouScreen } from './for-you/for-you-screen';
import { ManualControls } from './manual-controls';
import { MovingPicture } from '@/components/art/moving-picture';
import { RainDelayControls } from './rain-delay/rain-delay-controls';
import { type ReactNode, useEffect } from 'react';
import { ScheduledPrograms } from './programs/scheduled-programs';
import { WateringButtons } from './watering/watering-buttons';
import { WateringInProgress } from './watering/watering-in-progress';
import { deviceIsa } from '@/models/device-models';
import { endFlow } from '@/data/home/links';
import { useAtThisSecond } from '@/data/watering-status';
import { useIsShown } from '@/components/impl/shown';
import { useT } from '@/locales/core';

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

/** Some controllers take commands only over Bluetooth; their mobile network tells how they are. */
const needsBluetooth = (deviceId: string) => {
  const device = read(['records', 'devices', deviceId]);
  return (
    device !== undefined &&
    deviceIsa(device, 'device-model/pdg') &&
    isCellInterface(device) &&
    !isBleConnected(device)
  );
};

function BluetoothNotice() {
  const t = useT();
  return (
    <View style={['row', 'align-center', { gap: 12 }]}>
      <MovingPicture name="warning" size={44} />
      <Text style="flex-1">{t('home-screen.pdg-notice')}</Text>
    </View>
  );
}

function Tabs({ deviceId, isForYouChosen }: BodyProps & { readonly isForYouChosen: boolean }) {
  const t = useT();
  const device = () => read(['records', 'devices', deviceId]);
  const isShown = useTracked(() => hasForYou(device()));
  const shop = useTracked(() => hasShop(device()));
  return (
    isShown && (
      <ForYouHeader
        label={t('for-you.schedule')}
        isForYouChosen={isForYouChosen}
        hasShop={shop}
        onFirstTab={() => write('navigation.tab', 'schedule')}
      />
    )
  );
}

/** The part of home that tells how the device is, and what can be done with it now. */
export function HomeBody({ deviceId }: BodyProps) {
  const name = useAtThisSecond(
    () => bodyFor(situationOf(read(['records', 'devices', deviceId]))),
    useIsShown(),
  );
  const isWatering = name === 'watering';
  useEffect(() => () => endFlow(deviceId), [deviceId, isWatering]);
  const isLimited = useTracked(() => needsBluetooth(deviceId));

  const { content: Content, controls: Controls } = parts[name];
  return (
    <>
      <Tabs deviceId={deviceId} isForYouChosen={name === 'for-you'} />
      <ScrollView style="flex-1" contentContainerStyle={['view-container', 'flex-grow-1', { gap: 12 }]}>
        {name !== 'for-you' && <FaultNotice deviceId={deviceId} inDetail={name === 'programs'} />}
        {isWatering && <DelayNotice deviceId={deviceId} />}
        <Content deviceId={deviceId} />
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
