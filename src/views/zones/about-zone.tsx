import { type PartProps, useAskedZone, useShownZone } from './shown-zone';
import type { ComponentType } from 'react';
import { GoneZone } from './gone-zone';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from './zone-screen';

/** Runs each time people come to the screen. */
type Focus = (zone: ZoneParams, signal: AbortSignal) => void;

/** The screen that shows this of a zone, for as long as there is one. */
export const aboutZone = (Content: ComponentType<PartProps>, focus?: Focus) =>
  function ScreenAboutZone(asked: Partial<ZoneParams>) {
    const shown = useAskedZone(asked);
    const part = useShownZone(shown);
    if (part === undefined) return <GoneZone {...shown} />;
    return (
      <ZoneScreen {...shown} focus={signal => focus?.(shown, signal)}>
        <Content {...part} />
      </ZoneScreen>
    );
  };
