/*
 * Asks for a zone's name and photo during onboarding, while a test may still be running. The text
 * field holds no state of its own: each change goes out through changeNewZone, and what it shows
 * is the zone that useTests and zoneOf give. Both the next button and submitting the field run one
 * attempt, which settles the name, ends the tests and then moves on.
 */
import { type StationParams, zoneOf } from './zone-test';
import { changeNewZone, goOnAfterZone, nameNewZone } from '@/data/onboarding/zones/zone-test';
import { StepScreen } from '../../step-screen';
import { TestRow } from './test-row';
import { TextField } from '@/components/core';
import { ZoneWheel } from './zone-wheel';
import { leaveTests } from '@/data/onboarding/zones/test-water';
import { useAttempt } from '@/components/attempt';
import { useT } from '@/locales/core';
import { useTests } from './use-tests';

/** What the zone is called, on the spot: people stand before it. Its water may still run. */
export function ZoneNameScreen({ station }: StationParams) {
  const t = useT();
  const { device, tests, mayWater } = useTests();
  const zone = zoneOf(device, station);
  const [busy, next] = useAttempt(async signal => {
    nameNewZone(station, zone.name);
    await leaveTests();
    // An attempt that was aborted while leaveTests was pending must not lead people on from here.
    if (!signal.aborted) goOnAfterZone(station);
  });
  return (
    <StepScreen
      question={t('onboarding.zone-name.question', station)}
      why={t('onboarding.zone-test.name-photo-zone')}
      next={{ label: t('next'), disabled: busy === 'busy', onPress: next }}
      held={<TestRow isQuiet station={station} device={device} mayWater={mayWater} />}
    >
      <TextField
        label={t('onboarding.zone-name.name')}
        autoCapitalize="sentences"
        placeholder={t('zone-x', station)}
        value={zone.name}
        onValueChange={name => changeNewZone(station, { name })}
        onSubmit={next}
      />
      <ZoneWheel deviceId={device.id} zone={zone} entry={tests.entries[station]} />
    </StepScreen>
  );
}
