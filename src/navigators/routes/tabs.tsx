/*
 * Defines the two rows of tabs, one for sprinkler timers and one for flood sensors, and the route
 * that shows each. The order in a list is the order in the bar, and the bar finds the chosen tab
 * by its position. Loading this module also registers the names of both groups with the navigation
 * library of the app, before any tab is drawn. Both groups contain "home.core" and the account
 * tab, so such a name alone doesn't tell the group.
 */
import { CalendarLoading, CalendarScreen } from '@/views/calendar/core';
import { ZonesButton, ZonesCancelButton, ZonesScreen, ZonesTitle } from '@/views/zones/core';
import { navigate, setTabGroups } from '@/lib/navigation';
import { AccountMenuScreen } from '@/views/my-tavlo/core';
import { FloodSensorAlertsScreen } from '@/views/flood-sensor/alerts/core';
import { FloodSensorHomeScreen } from '@/views/flood-sensor/home';
import { GardenTitle } from '@/components/device/garden-title';
import { HomeScreen } from '@/views/home/core';
import { ProgramsScreen } from '@/views/programs/core';
import type { SomeRoutes } from '../route';
import type { Tab } from '../tab-bar';
import { TabNavigator } from '../tab-navigator';
import { homeGroup } from '@/data/home/group';
import { isOneStationTimerWithExistingZone } from '@/data/device';
import { readActiveDevice } from '@/db/core';

/**
 * One object shared by both lists, so a change here shows in both bars.
 */
const account: Tab = {
  name: 'my-tavlo.core',
  icon: 'account',
  label: 'my-tvalo',
  screen: () => <AccountMenuScreen />,
};

/** A timer with one zone needs no list of zones. */
function openZones(): void {
  // Read at each press, so a change of the active device counts at once. Without an active device
  // the list opens.
  const device = readActiveDevice();
  if (device !== undefined && isOneStationTimerWithExistingZone(device)) {
    navigate('zones.zone-details', { device_id: device.id, station: 1 });
  } else navigate('zones.core');
}

/**
 * Only the programs tab hands its params on to its screen; the others here ignore them.
 */
const timerTabs: readonly Tab[] = [
  {
    name: 'calendar.core',
    icon: 'calendar',
    label: 'calendar',
    headerTitle: () => <GardenTitle title="calendar" />,
    headerRight: () => <CalendarLoading />,
    screen: () => <CalendarScreen />,
  },
  {
    name: 'programs.core',
    icon: 'programs',
    label: 'programs',
    screen: params => <ProgramsScreen {...params} />,
  },
  {
    name: 'home.core',
    icon: 'home',
    label: 'home',
    header: 'none',
    screen: () => <HomeScreen />,
  },
  {
    name: 'zones.core',
    icon: 'zones',
    label: 'zones',
    onPress: openZones,
    headerTitle: () => <ZonesTitle />,
    headerLeft: () => <ZonesCancelButton />,
    headerRight: () => <ZonesButton />,
    screen: () => <ZonesScreen />,
  },
  account,
];

const floodSensorTabs: readonly Tab[] = [
  {
    name: 'fs-alerts.core',
    icon: 'alert',
    label: 'alerts',
    screen: () => <FloodSensorAlertsScreen />,
  },
  {
    name: 'home.core',
    icon: 'home',
    label: 'home',
    header: 'none',
    screen: () => <FloodSensorHomeScreen />,
  },
  account,
];

// The names are taken from the lists themselves, so a tab added above is registered without a
// second edit.
setTabGroups(
  [
    { name: 'sprinkler-timer', tabs: timerTabs.map(({ name }) => name) },
    { name: 'flood-sensor', tabs: floodSensorTabs.map(({ name }) => name) },
  ],
  homeGroup,
);

/** The homes of the two kinds of devices, each with the tabs around it. */
export const tabRoutes = {
  'sprinkler-timer': {
    header: 'none',
    // The initial name must be one of the tabs in the list.
    screen: () => <TabNavigator tabs={timerTabs} initialRouteName="home.core" />,
  },
  'flood-sensor': {
    header: 'none',
    screen: () => <TabNavigator tabs={floodSensorTabs} initialRouteName="home.core" />,
  },
} satisfies SomeRoutes;
