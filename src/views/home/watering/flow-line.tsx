import { useEffect, useEffectEvent } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { Text } from '@/components/core';
import { startStream } from '@/data/flow-data';
import { useFlowTexts } from '@/components/run-dial/flow-texts';
import { useIsShown } from '@/components/hooks/shown';

/** How much water the zone has had and how fast it flows. The device reports it until people leave the screen. */
export function FlowLine({ device }: { readonly device: DeviceRecord }) {
  const isShown = useIsShown();
  const ask = useEffectEvent(() => startStream(device));
  useEffect(() => (isShown ? ask() : undefined), [device.id, isShown]);

  return <Text style={['text-muted', 'tabular']}>{useFlowTexts(device).join(' · ')}</Text>;
}
