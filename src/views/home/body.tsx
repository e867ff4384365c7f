import { ScrollView, Text, View } from '@/components/core';
import { type HomeBody as BodyName, bodyFor, situationOf } from '@/data/home/body';
import { hasShop, readForYouCards } from '@/data/for-you';
import { read, useTracked } from '@/db/core';
import { ForYouScreen } from './for-you/for-you-screen';
import type { ReactNode } from 'react';
import { ScheduledPrograms } from './programs/scheduled-programs';
import { WateringInProgress } from './watering/watering-in-progress';
import { useAtThisSecond } from '@/data/watering-status';
import { useIsShown } from '@/components/impl/shown';

interface BodyProps {
  readonly deviceId: string;
}

function ForYou({ deviceId }: BodyProps) {
  const device = () => read(['records', 'devices', deviceId]);
  const cards = useTracked(() => readForYouCards(device()));
  const shop = useTracked(() => hasShop(device()));
  return <ForYouScreen cards={cards} hasShop={shop} />;
}

const Unbuilt = ({ name }: { name: string }) => (
  <View style="card">
    <Text>{name}</Text>
  </View>
);

const bodies: { readonly [Name in BodyName]: (props: BodyProps) => ReactNode } = {
  'for-you': ForYou,
  sleeping: () => <Unbuilt name="sleeping" />,
  watering: WateringInProgress,
  'no-timers': () => <Unbuilt name="no-timers" />,
  'low-battery': () => <Unbuilt name="low-battery" />,
  'no-signal': () => <Unbuilt name="no-signal" />,
  offline: () => <Unbuilt name="offline" />,
  'switched-off': () => <Unbuilt name="switched-off" />,
  programs: ScheduledPrograms,
};

/** The part of home that tells how the device is. */
export function HomeBody({ deviceId = '' }: { readonly deviceId: string | undefined }) {
  const name = useAtThisSecond(
    () => bodyFor(situationOf(read(['records', 'devices', deviceId]))),
    useIsShown(),
  );
  const Body = bodies[name];
  return (
    <ScrollView contentContainerStyle={['view-container', { gap: 12 }]}>
      <Body deviceId={deviceId} />
    </ScrollView>
  );
}
