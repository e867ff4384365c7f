/*
 * Builds the union of set-up screen names as template literal types, so a misspelled name fails to
 * compile. The unions below hold only name endings, and `OnboardingRoute` puts `onboarding.` and
 * any step segment before them. The route table gives these names loose parameters, except those
 * it takes out with `Exclude` to type more narrowly; `Exclude` ignores unknown names, so a rename
 * here must be repeated there.
 */
import type { ZoneQuestion } from './landscape';

/** The steps that set up a `jnv` controller's zones by their attributes, each in three screens. */
type AttributeSteps<Attribute extends string> =
  `${Attribute}-type.${`select-${Attribute}-types` | 'select-zones' | 'missing-zones'}`;

/**
 * `AttributeSteps<'soil'>` yields `soil-type.select-soil-types`, for example, which ends up as
 * `onboarding.smart-setup.jnv.soil-type.select-soil-types`.
 */
type JnvRoute =
  | 'device-id.jnv-found'
  | 'zone-connect-jnv'
  | `pump-connect.jnv.${'select-pumps' | 'select-zones' | 'missing-zones' | 'pump-delays' | 'zones-summary'}`
  | `rain-sensors-connect.jnv.${'rain-sensors' | 'select-zones' | 'zones-summary'}`
  | `flow-meters-connect.jnv.${'flow-meters' | 'setup-flow-meters' | 'select-zones'}`
  | 'zone-test.jnv'
  | `smart-setup.jnv.${AttributeSteps<'soil'>}`
  | `smart-setup.jnv.${AttributeSteps<'plant'>}`
  | `smart-setup.jnv.${AttributeSteps<'sprinkler'>}`
  | `smart-setup.jnv.${AttributeSteps<'sunlight'>}`
  | `smart-setup.jnv.${AttributeSteps<'rainfall'>}`
  | `smart-setup.jnv.${AttributeSteps<'slope'>}`;

/**
 * Joined without a segment of its own, so each name must carry its step, as in
 * `onboarding.device-id.fs-qr-scan`.
 */
type FloodSensorRoute =
  | `preinstruction.fs-${'preinstruction' | 'link-sensors' | 'place-sensors'}`
  | `device-id.fs-${'qr-scan' | 'confirm-scan'}`
  | 'device-location.fs-device-location'
  | 'flood-sensor-setup.settings';

/**
 * These follow `network-connect.`, so they leave that step out.
 */
type NetworkRoute =
  | `mesh-client-${'how-to-connect' | 'choose-device-group' | 'success'}`
  | `network-topology-client-${'how-to-connect' | 'improve-signal' | 'success'}`
  | 'wifi-ap-list'
  | 'wifi-advanced-setup'
  | 'ethernet-advanced-setup'
  | 'ethernet-success';

/**
 * A question added to `ZoneQuestion` becomes a screen name here by itself.
 */
type SmartSetupRoute =
  | 'custom-or-smart'
  | 'zone-selection'
  | ZoneQuestion
  | 'zone-summary'
  | 'watering-restrictions';

/** The screens that set up a new device. */
export type OnboardingRoute = `onboarding.${
  | 'getting-started'
  | 'device-sharing'
  | 'core'
  | `preinstruction.pdg.setup-${'cellular' | 'accessories' | 'solenoid' | 'batteries'}`
  | `preinstruction.jnv.${'ask-cellular' | 'setup-cellular'}`
  | `device-id.${'find-device' | 'device-found' | 'rescan' | 'reset' | 'wifi-pairing'}`
  | `network-connect.${NetworkRoute}`
  | 'bootloader-recovery'
  | 'firmware-updater'
  | `device-location.${'address' | 'map'}`
  | 'device-name.device-name'
  | 'zone-connect'
  | `zone-test.${'zone-test' | 'zone-name'}`
  | `smart-setup.${SmartSetupRoute}`
  | 'finish.congrats-all-done'
  | 'factory-reset-required'
  | FloodSensorRoute
  | JnvRoute}`;
