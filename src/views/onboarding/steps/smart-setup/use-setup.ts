import type { SmartSetup, SmartSetupZone } from '@/schema/onboarding';
import { smartSetupPath } from '@/data/onboarding/smart-setup/step';
import { smartZones } from '@/data/onboarding/smart-setup/answers';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** What people have told so far of the new device's zones. */
export const useSetup = (): SmartSetup => useRead(smartSetupPath) ?? {};

export const useSetupZone = (station: number): SmartSetupZone => useSetup().zones?.[station] ?? { station };

/** Which of the zones that smart watering is to look after this is; nothing for the only one. */
export function useZonePlace(station: number): string {
  const t = useT();
  const zones = smartZones(useSetup());
  const place = zones.findIndex(zone => zone.station === station) + 1;
  return zones.length > 1 && place > 0
    ? t('onboarding.smart-setup.zone-count', place, zones.length)
    : t('zone-x', station);
}
