/*
 * Gives the smart watering settings of a zone their screens and headers. In the zone routes the
 * params are spread into both the title and the screen, so header and page refer to the same zone.
 * Eight attribute pages also carry a NextButton that is told which attribute it follows, which
 * lets people step through them in turn. The last route is about restrictions of a device rather
 * than a zone, and uses a plain title instead.
 */
import { AdvancedDetailsScreen, EditButton } from '@/views/zones/smart-attributes/advanced-details';
import {
  HeadCountScreen,
  PlantTypeScreen,
  RainfallScreen,
  SlopeTypeScreen,
  SoilTypeScreen,
  SprinklerShapeScreen,
  SprinklerTypeScreen,
  SunlightScreen,
} from '@/views/zones/smart-attributes/attribute-screens';
import { AdjustIntervalDaysScreen } from '@/views/zones/smart-attributes/schedule-adjustments/adjust-interval-days';
import { AdjustRunTimeScreen } from '@/views/zones/smart-attributes/schedule-adjustments/adjust-run-time';
import { DroughtSettingsScreen } from '@/views/zones/smart-attributes/drought-settings';
import { NextButton } from '@/views/zones/smart-attributes/next-button';
import { ScheduleAdjustmentsScreen } from '@/views/zones/smart-attributes/schedule-adjustments/core';
import { SmartAttributesScreen } from '@/views/zones/smart-attributes/core';
import { SmartWaterRestrictionsScreen } from '@/views/my-tavlo/devices/device-detail/smart-water-restrictions';
import type { SomeRoutes } from '../route';
import { ZoneHeaderTitle } from '@/views/zones/header-title';

/** What smart watering knows of a zone. */
export const smartAttributesRoutes = {
  'zones.smart-attributes': {
    // The title stands after the spread on purpose: in JSX the later prop wins, so a title among
    // the params could not replace this one.
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="smart-attributes" />,
    screen: zone => <SmartAttributesScreen {...zone} />,
  },
  'zones.smart-attributes.soil-type': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="soil-type" />,
    // The value of after is the last part of this route's own name, not of the route to go to. It
    // tells the button where people are now.
    headerRight: zone => <NextButton {...zone} after="soil-type" />,
    screen: zone => <SoilTypeScreen {...zone} />,
  },
  'zones.smart-attributes.plant-type': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="plant-type" />,
    headerRight: zone => <NextButton {...zone} after="plant-type" />,
    screen: zone => <PlantTypeScreen {...zone} />,
  },
  'zones.smart-attributes.sprinkler-type': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="sprinkler-type" />,
    headerRight: zone => <NextButton {...zone} after="sprinkler-type" />,
    screen: zone => <SprinklerTypeScreen {...zone} />,
  },
  'zones.smart-attributes.sprinkler-shape': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="smart-attributes.sprinkler-shape" />,
    // Here the title key has a prefix and after has none. They are different kinds of names, so do
    // not copy one into the other.
    headerRight: zone => <NextButton {...zone} after="sprinkler-shape" />,
    screen: zone => <SprinklerShapeScreen {...zone} />,
  },
  'zones.smart-attributes.sunlight': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="sunlight" />,
    headerRight: zone => <NextButton {...zone} after="sunlight" />,
    screen: zone => <SunlightScreen {...zone} />,
  },
  'zones.smart-attributes.rainfall': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="rainfall" />,
    headerRight: zone => <NextButton {...zone} after="rainfall" />,
    screen: zone => <RainfallScreen {...zone} />,
  },
  'zones.smart-attributes.slope-type': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="slope" />,
    // Another such pair: the header uses the text key 'slope', while after must match the route
    // and says 'slope-type'.
    headerRight: zone => <NextButton {...zone} after="slope-type" />,
    screen: zone => <SlopeTypeScreen {...zone} />,
  },
  'zones.smart-attributes.head-count': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="head-count" />,
    headerRight: zone => <NextButton {...zone} after="head-count" />,
    // The one attribute page that sets stops. It passes on the device_id of the zone, as the
    // active program page of home does.
    stops: ({ device_id }) => device_id,
    screen: zone => <HeadCountScreen {...zone} />,
  },
  'zones.smart-attributes.drought-settings': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="drought-settings" />,
    screen: zone => <DroughtSettingsScreen {...zone} />,
  },
  'zones.smart-attributes.advanced-details': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="zone.advanced-details" />,
    // Takes no params, although title and screen do, so the button has to learn by other means
    // which zone is being edited.
    headerRight: () => <EditButton />,
    screen: zone => <AdvancedDetailsScreen {...zone} />,
  },
  'zones.smart-attributes.schedule-adjustments': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="schedule-adjustments" />,
    screen: zone => <ScheduleAdjustmentsScreen {...zone} />,
  },
  'zones.smart-attributes.schedule-adjustments.adjust-interval-days': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="adjust-interval-days" />,
    // Adjusting interval days and run time are routes of their own below schedule-adjustments, and
    // each needs the zone in its own params.
    screen: zone => <AdjustIntervalDaysScreen {...zone} />,
  },
  'zones.smart-attributes.schedule-adjustments.adjust-run-time': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="adjust-run-time" />,
    screen: zone => <AdjustRunTimeScreen {...zone} />,
  },
  'my-tavlo.device-detail.smart-water-restrictions': {
    title: 'smart-watering-restrictions',
    // The params here are those of a device page, so there is no zone to show in the header and a
    // fixed title is enough.
    screen: params => <SmartWaterRestrictionsScreen {...params} />,
  },
} satisfies SomeRoutes;
