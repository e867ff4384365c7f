/*
 * Maps the route names of the smart watering setup to functions that make their titles and
 * screens. Facts are gathered in two ways: one question about one zone, which comes in the route's
 * params, or one trait over all zones. Four small builders turn a question or a trait into a
 * route, so much of the table only pairs names with arguments. The question or trait is fixed when
 * the table is built, while params arrive when a route is opened. Sprinkler shape and head count
 * are asked only zone by zone: no trait routes exist for them.
 */
import {
  TraitMissingScreen,
  TraitTitle,
  TraitTypesScreen,
  TraitZonesScreen,
} from '@/views/onboarding/steps/smart-setup/trait-screens';
import { ZoneQuestionScreen, ZoneQuestionTitle } from '@/views/onboarding/steps/smart-setup/zone-question';
import { ZoneSummaryScreen, ZoneSummaryTitle } from '@/views/onboarding/steps/smart-setup/zone-summary';
import { CustomOrSmartScreen } from '@/views/onboarding/steps/smart-setup/choice';
import type { NewZoneParams } from '@/schema/routes';
import type { SomeRoutes } from '../route';
import { WateringRestrictionsScreen } from '@/views/onboarding/steps/smart-setup/restrictions';
import type { ZoneQuestion } from '@/schema/landscape';
import { ZoneSelectionScreen } from '@/views/onboarding/steps/smart-setup/zone-selection';
import type { ZoneTrait } from '@/schema/onboarding';
import { read } from '@/db/core';

/**
 * The params are typed here by hand, because a builder stands outside the table and gets no types
 * from its "satisfies".
 */
const aboutZone = (question: ZoneQuestion) => ({
  // The question comes after the spread, so a param of the same name could not replace it.
  headerTitle: (zone: NewZoneParams) => <ZoneQuestionTitle {...zone} question={question} />,
  screen: (zone: NewZoneParams) => <ZoneQuestionScreen {...zone} question={question} />,
});

/** One question for all zones takes three screens: the types, the zones of each, and the zones without any. */
const typesFor = (trait: ZoneTrait) => ({
  headerTitle: () => <TraitTitle trait={trait} />,
  screen: () => <TraitTypesScreen trait={trait} />,
});
/**
 * The one trait step with a param: the same route serves every type of the trait. Opened with a
 * type under "soil", it shows the zones for that soil type.
 */
const zonesFor = (trait: ZoneTrait) => ({
  headerTitle: () => <TraitTitle trait={trait} />,
  screen: ({ type }: { readonly type: string }) => <TraitZonesScreen trait={trait} type={type} />,
});
/**
 * Takes no type, since it deals with the trait as a whole.
 */
const missingFor = (trait: ZoneTrait) => ({
  headerTitle: () => <TraitTitle trait={trait} />,
  screen: () => <TraitMissingScreen trait={trait} />,
});

/** Smart watering for a new device. */
export const smartSetupRoutes = {
  'onboarding.smart-setup.custom-or-smart': {
    title: 'smart-watering',
    // Wrapped in a function even without params, so that no element is made while the table is
    // built.
    screen: () => <CustomOrSmartScreen />,
  },
  'onboarding.smart-setup.zone-selection': { title: 'smart-watering', screen: () => <ZoneSelectionScreen /> },
  'onboarding.smart-setup.soil-type': aboutZone('soil-type'),
  'onboarding.smart-setup.plant-type': aboutZone('plant-type'),
  'onboarding.smart-setup.sprinkler-type': aboutZone('sprinkler-type'),
  'onboarding.smart-setup.sprinkler-shape': aboutZone('sprinkler-shape'),
  'onboarding.smart-setup.sunlight': aboutZone('sunlight'),
  'onboarding.smart-setup.rainfall': aboutZone('rainfall'),
  'onboarding.smart-setup.slope-type': aboutZone('slope-type'),
  'onboarding.smart-setup.head-count': {
    ...aboutZone('head-count'),
    // Added to the title and screen that the spread brings. It reads the id at each call, not when
    // this module loads, as the current device can change in between.
    stops: () => read('onboarding.current-device.id'),
  },
  'onboarding.smart-setup.zone-summary': {
    // The type of the zone comes from "satisfies SomeRoutes", which also keeps the exact route
    // names in the type of the table.
    headerTitle: zone => <ZoneSummaryTitle {...zone} />,
    screen: zone => <ZoneSummaryScreen {...zone} />,
  },
  'onboarding.smart-setup.watering-restrictions': {
    title: 'smart-watering-restrictions',
    screen: () => <WateringRestrictionsScreen />,
  },
  'onboarding.smart-setup.jnv.soil-type.select-soil-types': typesFor('soil'),
  'onboarding.smart-setup.jnv.soil-type.select-zones': zonesFor('soil'),
  'onboarding.smart-setup.jnv.soil-type.missing-zones': missingFor('soil'),
  'onboarding.smart-setup.jnv.plant-type.select-plant-types': typesFor('plant'),
  'onboarding.smart-setup.jnv.plant-type.select-zones': zonesFor('plant'),
  'onboarding.smart-setup.jnv.plant-type.missing-zones': missingFor('plant'),
  'onboarding.smart-setup.jnv.sprinkler-type.select-sprinkler-types': typesFor('sprinkler'),
  'onboarding.smart-setup.jnv.sprinkler-type.select-zones': zonesFor('sprinkler'),
  'onboarding.smart-setup.jnv.sprinkler-type.missing-zones': missingFor('sprinkler'),
  'onboarding.smart-setup.jnv.sunlight-type.select-sunlight-types': typesFor('sunlight'),
  'onboarding.smart-setup.jnv.sunlight-type.select-zones': zonesFor('sunlight'),
  'onboarding.smart-setup.jnv.sunlight-type.missing-zones': missingFor('sunlight'),
  'onboarding.smart-setup.jnv.rainfall-type.select-rainfall-types': typesFor('rainfall'),
  'onboarding.smart-setup.jnv.rainfall-type.select-zones': zonesFor('rainfall'),
  'onboarding.smart-setup.jnv.rainfall-type.missing-zones': missingFor('rainfall'),
  'onboarding.smart-setup.jnv.slope-type.select-slope-types': typesFor('slope'),
  'onboarding.smart-setup.jnv.slope-type.select-zones': zonesFor('slope'),
  'onboarding.smart-setup.jnv.slope-type.missing-zones': missingFor('slope'),
} satisfies SomeRoutes;
