import { type PartProps, useShownZone } from './shown-zone';
import type { ComponentType } from 'react';
import type { ZoneParams } from '@/schema/routes';
import { ZoneScreen } from './zone-screen';

/** The screen that shows this of a zone, for as long as there is one. */
export const aboutZone = (Content: ComponentType<PartProps>) =>
  function ScreenAboutZone(shown: ZoneParams) {
    const part = useShownZone(shown);
    if (part === undefined) return null;
    return (
      <ZoneScreen {...shown}>
        <Content {...part} />
      </ZoneScreen>
    );
  };
