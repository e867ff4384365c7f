/*
 * Draws the account menu from a fixed table of entries, each leading to its route, with the app's
 * version details below. The menu itself holds no state and loads nothing; only the version
 * details are read from the store.
 */
import { Icon, type IconName, NavItem, Screen, ScrollView, Text, View } from '@/components/core';
import { type TextKey, translate, useT } from '@/locales/core';
import type { ColorName } from '@/styles/palette';
import type { RouteName } from '@/schema/routes';
import { columnStyle } from '@/components/page/column';
import { useRead } from '@/db/core';
import { warn } from '@/util/log';

/**
 * One line of the menu. The route is both the target of the press and the React key, so no two
 * entries may share one.
 */
interface Entry {
  readonly route: RouteName;
  readonly label: TextKey;
  readonly icon: IconName;
  /**
   * A palette name that becomes the class `bg-…` behind the icon.
   */
  readonly badge: ColorName;
}

/**
 * The order here is the order on screen. The last entry is drawn without a bottom border, found by
 * its position, so entries can be added or moved without touching the markup.
 */
const entries: readonly Entry[] = [
  { route: 'my-tavlo.tavlo-account.core', label: 'my-tavlo.tavlo-account', icon: 'account', badge: 'sun' },
  { route: 'my-tavlo.devices', label: 'devices', icon: 'devices', badge: 'program-a' },
  {
    route: 'my-tavlo.device-groups',
    label: 'device-groups',
    icon: 'device-groups',
    badge: 'program-b',
  },
  { route: 'my-tavlo.watering-history', label: 'watering-history', icon: 'history', badge: 'water-fill' },
  { route: 'my-tavlo.notifications', label: 'notifications', icon: 'bell-ring', badge: 'program-c' },
  { route: 'my-tavlo.help', label: 'help', icon: 'help-circle-outline', badge: 'program-manual' },
  { route: 'my-tavlo.feedback', label: 'feedback', icon: 'message-text', badge: 'leaf-fill' },
  { route: 'my-tavlo.alerts', label: 'alerts', icon: 'alert-rhombus-outline', badge: 'program-d' },
];

/**
 * The 'sun' badge takes a dark icon, and every other colour a white one. A new light badge colour
 * would need the same exception. The empty accessibility label fits an icon that merely decorates
 * the text beside it.
 */
const Badge = ({ icon, badge }: Pick<Entry, 'icon' | 'badge'>) => (
  <View style={['icon-bg', `bg-${badge}`]}>
    <Icon name={icon} style={badge === 'sun' ? 'color-ink' : 'color-white'} accessibilityLabel="" />
  </View>
);

/** Which app this is, for those who ask for help. */
function About() {
  const t = useT();
  const config = useRead('config');
  // In production the third item is false and is skipped when the lines are drawn. Each line's
  // text is also its key, so the texts have to differ from one another.
  const lines = [
    t('version-format', config?.app_version),
    t('build-format', config?.app_build_number),
    config?.env !== 'prod' && t('env-format', translate(config?.server)),
  ];
  return (
    <View style={['p-20', 'align-center']}>
      {lines.map(
        line =>
          line !== false && (
            <Text key={line} style="caption">
              {line}
            </Text>
          ),
      )}
    </View>
  );
}

/** The last tab: the way to everything that is about the person and the app rather than the garden. */
export function AccountMenuScreen() {
  const t = useT();
  // The pull handler does nothing but log a warning, since this page has no data of its own to
  // fetch again.
  return (
    <Screen>
      <ScrollView
        contentContainerStyle={[columnStyle, 'view-container']}
        onRefresh={() => warn('No refresh handler for my-tavlo.core!')}
      >
        <View style={['card', 'pv-0']}>
          {entries.map(({ route, label, icon, badge }, position) => (
            <NavItem
              key={route}
              route={route}
              containerStyle={position === entries.length - 1 && 'border-bottom-0'}
            >
              <View style={['row', 'align-center', { gap: 12 }]}>
                <Badge icon={icon} badge={badge} />
                <Text style="h2">{t(label)}</Text>
              </View>
            </NavItem>
          ))}
        </View>
        <About />
      </ScrollView>
    </Screen>
  );
}
