import { Button, EmptyList, Page, Screen } from '@/components/core';
import { useRead, useTracked } from '@/db/core';
import type { ReactNode } from 'react';
import { goBack } from '@/lib/navigation';
import { isDeviceGone } from '@/data/device/gone';
import { useIsShown } from '../hooks/shown';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface WhileThereProps {
  readonly deviceId: string;
  readonly children: ReactNode;
}

/** A screen about a device, for as long as there is one: somebody may remove it, or end this person's access. */
export function WhileThere({ deviceId, children }: WhileThereProps) {
  const t = useT();
  const isKnown = useRead(['records', 'devices', deviceId]) !== undefined;
  const isRemoved = useTracked(() => isDeviceGone(deviceId));
  // People have left the page of a device that they remove themselves.
  const isShown = useIsShown();
  const [isGone, setGone] = useState(false);
  if (isGone ? isKnown : isRemoved && isShown) setGone(!isGone);
  if (!isGone) return children;
  return (
    <Screen>
      <Page footer={<Button onPress={() => void goBack()}>{t('back')}</Button>}>
        <EmptyList picture="outdoor-timer" title={t('device-details.gone')} />
      </Page>
    </Screen>
  );
}
