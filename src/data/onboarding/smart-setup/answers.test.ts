/*
 * Checks how answers about zones are gathered in a setup and laid back onto the device's zones.
 * The functions that change a setup return a new one, so the tests chain changes from `begun`
 * onwards and read the result through `answered` or `answeredByTypes`. The first group gives types
 * to zones across a whole controller, the second tells of one zone and carries that over to
 * others. Both hand the resulting zones to `begun` again, as when people come back to the step.
 */
import type { SmartSetup, ZoneTrait } from '@/schema/onboarding';
import {
  answered,
  answeredByTypes,
  asBefore,
  begun,
  completed,
  nextType,
  nextZoneToSetup,
  withFigures,
  withOthersAlike,
  withSmartZones,
  withTypeToggled,
  withZonesOfType,
  zonesWithout,
} from './answers';
import { describe, expect, it } from 'vitest';
import type { Zone } from '@/schema/device';

const three: readonly Zone[] = [{ station: 1, name: 'Lawn' }, { station: 2 }, { station: 3 }];

type Change = (setup: SmartSetup) => SmartSetup;
const after = (setup: SmartSetup, ...changes: readonly Change[]) =>
  changes.reduce((now, change) => change(now), setup);
const toggle =
  (trait: ZoneTrait, type: string): Change =>
  setup =>
    withTypeToggled(setup, trait, type);
const assign =
  (trait: ZoneTrait, type: string, ...stations: readonly number[]): Change =>
  setup =>
    withZonesOfType(setup, trait, type, stations);

describe('one question for all zones', () => {
  it.each([
    [['clay', 'sandy'], undefined, 'sandy'],
    [['clay', 'sandy'], 'sandy', 'clay'],
    [['clay', 'sandy'], 'clay', undefined],
    [['clay', 'sandy'], 'loam', undefined],
    [[], undefined, undefined],
  ])('asks of %s after %s for %s', (types, last, next) => {
    // Types are toggled in the row's order but asked for in that of `typesOf`: clay is toggled
    // first, and sandy still comes first. Nothing follows a type that isn't selected, such as
    // loam.
    const setup = after(begun({}, { zones: three }), ...types.map(type => toggle('soil', type)));
    expect(nextType(setup, 'soil', last)).toBe(next);
  });

  const clay = { infiltration_rate: 0.1, field_capacity: 0.4, permanent_wilting_point: 0.25 };
  const sand = { infiltration_rate: 0.6, field_capacity: 0.12, permanent_wilting_point: 0.05 };

  it('gives each zone the figures of its type, and forgets what is taken back', () => {
    const first = after(
      begun({}, { zones: three }),
      toggle('soil', 'clay'),
      assign('soil', 'clay', 1, 2),
      toggle('slope', 'sloped'),
      assign('slope', 'sloped', 1),
    );
    expect(zonesWithout(first, 'soil').map(({ station }) => station)).toEqual([3]);
    const zones = answeredByTypes(three, first);
    expect(zones).toMatchObject([
      { name: 'Lawn', soil_type: 'clay', slope_grade: 8, set_landscape_description: clay },
      { soil_type: 'clay', smart_watering_enabled: true, set_landscape_description: clay },
      { smart_watering_enabled: false },
    ]);
    // The key exists with the value undefined, because `pick` copies every key it is given.
    // `expect.anything()` matches neither null nor undefined, so only a real value would fail
    // here.
    expect(zones[2]).not.toHaveProperty('soil_type', expect.anything());

    // Back once more: zone 1 lies on sand, zone 2 is nobody's business any more.
    const second = after(
      begun(first, { zones }),
      toggle('soil', 'sandy'),
      assign('soil', 'sandy', 1),
      toggle('soil', 'clay'),
      assign('slope', 'sloped'),
      setup => withFigures(setup, 'soil', 'sandy', { infiltration_rate: 0.5 }),
    );
    // `begun` prefers what the setup holds to what the zone holds. Otherwise the clay figures
    // written into `zones` by the first round would count as measured and win over those of sand.
    const [lawn, other] = answeredByTypes(zones, second);
    expect(lawn?.set_landscape_description).toEqual({ ...sand, infiltration_rate: 0.5 });
    expect([lawn?.slope_grade, other?.soil_type, other?.set_landscape_description]).toEqual([
      undefined,
      undefined,
      undefined,
    ]);
    expect(other?.smart_watering_enabled).toBe(false);
  });

  it('leaves figures that came with the zone as they were measured', () => {
    const zones = [{ station: 1, set_landscape_description: { infiltration_rate: 0.3 } }];
    // Figures of the type lie beneath those of the zone: clay's 0.1 gives way to 0.3, and the
    // other two are filled in from clay.
    const setup = after(begun({}, { zones }), toggle('soil', 'clay'), assign('soil', 'clay', 1));
    expect(answeredByTypes(zones, setup)[0]?.set_landscape_description).toEqual({
      ...clay,
      infiltration_rate: 0.3,
    });
  });
});

describe('zone by zone', () => {
  const told: Change = setup => ({
    ...setup,
    zones: {
      ...setup.zones,
      1: {
        ...setup.zones?.[1],
        station: 1,
        soil_type: 'loam',
        num_sprinklers: 4,
        landscape_description: { infiltration_rate: 0.35 },
      },
    },
  });
  const smart: Change = setup => withSmartZones(setup, [1, 3]);

  it('lets the device know of a zone what people have told', () => {
    const done = completed(after(begun({}, { zones: three }), smart, told), 1);
    const zones = answered(three, done);
    expect(zones[0]).toMatchObject({
      name: 'Lawn',
      soil_type: 'loam',
      smart_watering_enabled: true,
      set_landscape_description: { infiltration_rate: 0.35 },
    });
    expect(zones[0]).not.toHaveProperty('setup-complete');
    // Zone 1 is completed and zone 2 isn't among the smart ones, so both are passed over.
    expect(nextZoneToSetup(done)?.station).toBe(3);
    // A name that was given meanwhile counts, and so does all that was told before.
    const renamed = zones.map(zone => ({ ...zone, name: 'Meadow' }));
    expect(begun(done, { zones: renamed }).zones?.[1]).toMatchObject({ name: 'Meadow', num_sprinklers: 4 });
  });

  it('begins the others with the same answers, but for what was counted', () => {
    // Only smart zones that aren't completed take the answers over: zone 3 does, zone 2 stays as
    // it was.
    const setup = withOthersAlike(after(begun({}, { zones: three }), smart, told), 1);
    expect(setup.zones?.[3]).toMatchObject({ soil_type: 'loam', 'answered?': true });
    expect([setup.zones?.[3]?.num_sprinklers, setup.zones?.[2]?.soil_type]).toEqual([undefined, undefined]);
  });

  it('turns nothing on for those who choose programs after all, and nothing off that was on', () => {
    const zones = three.map(zone => ({ ...zone, smart_watering_enabled: zone.station === 2 }));
    const setup = completed(after(begun({}, { zones }), smart, told), 1);
    const flags = (list: readonly Zone[]) => list.map(zone => zone.smart_watering_enabled);
    const now = answered(zones, setup);
    expect(flags(now)).toEqual([true, false, true]);
    // The first `begun` noted zone 2 in `smart-before`. By the second one the setup knows zones 1
    // and 3, so their flags, on by now, don't add them to that list.
    expect(flags(asBefore(now, begun(setup, { zones: now })))).toEqual([false, true, false]);
  });
});
