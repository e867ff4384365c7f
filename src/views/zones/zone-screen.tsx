import { Screen, saveBeforeLeaving } from '@/components/core';
import { openZone, zoneForm } from '@/data/landscape';
import type { ReactNode } from 'react';
import type { ZoneParams } from '@/schema/routes';
import { useShownZone } from './shown-zone';

interface ZoneScreenProps extends ZoneParams {
  /** Runs after the zone was taken up, each time people come to the screen. */
  readonly focus?: (signal: AbortSignal) => void;
  readonly blur?: () => void;
  readonly children: ReactNode;
}

/**
 * The frame of a screen about one zone: what is entered there belongs to that zone, and is saved on leaving. Without
 * such a zone there is nothing to enter.
 */
export function ZoneScreen({ device_id, station, focus, blur, children }: ZoneScreenProps) {
  if (useShownZone({ device_id, station }) === undefined) return null;
  return (
    <Screen
      focus={signal => {
        openZone(device_id, station, signal);
        focus?.(signal);
      }}
      blur={blur}
      beforeRemove={event => saveBeforeLeaving(event, zoneForm)}
    >
      {children}
    </Screen>
  );
}
