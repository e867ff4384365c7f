/*
 * Draws the shop's part of the tab: a grid of shelves and a panel that leads to the forum. The
 * table of shelves drives the grid, and its order is the order on the screen. Addresses of the
 * shop and the forum come from the config, and a press opens them as links.
 */
import { Icon, NavItem, Pressable, Text, View } from '@/components/core';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import { openLink } from '@/lib/open-link';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** The shelves of the shop, each with its picture; the shop knows them by the same names. */
const shelves = {
  'smart-timers': 'shop-smart-timers',
  'hose-end': 'shop-hose-end',
  sprinklers: 'shop-underground-parts',
  drip: 'shop-drip',
  mist: 'shop-mist',
  'plant-care': 'zone-pots',
  'underground-parts': 'water-valve',
  'yard-protection': 'shop-yard-protection',
  'flood-sensors': 'flood-sensor',
} as const satisfies Readonly<Record<string, PictureName>>;

/**
 * Derived from the table, so a shelf added there is accepted here at once.
 */
type ShelfName = keyof typeof shelves;

/**
 * The name serves four ends: `drip` picks the picture `shop-drip`, the label and the log id
 * `shopping.drip`, and the path `/drip` after the shop's address. Renaming a key therefore changes
 * the link as well, and needs a matching translation.
 */
function Shelf({ name }: { readonly name: ShelfName }) {
  const t = useT();
  const shop = useRead('config.shop-url');
  return (
    <Pressable
      logId={`shopping.${name}`}
      accessibilityRole="link"
      onPress={() => void openLink(`${shop}/${name}`)}
      style={['card', 'align-center', { gap: 8, width: '48%' }]}
    >
      <Picture name={shelves[name]} crop style={['r-50', { width: 88, height: 88 }]} />
      <Text style={['semibold', 'text-center']}>{t(`shopping.${name}`)}</Text>
    </Pressable>
  );
}

/**
 * Two shelves of 48% fill a row and leave 4% between them; a third no longer fits and wraps.
 * `Object.keys` is typed as plain strings, hence the cast.
 */
export const Shelves = () => (
  <View style={['row', 'wrap', 'justify-between', { rowGap: 12 }]}>
    {(Object.keys(shelves) as ShelfName[]).map(name => (
      <Shelf key={name} name={name} />
    ))}
  </View>
);

/** Where people find somebody to ask. */
export function HelpPanel() {
  const t = useT();
  const forum = useRead('config.forum-url') ?? '';
  return (
    <View style={['card', { gap: 12, paddingBottom: 0 }]}>
      <Text accessibilityRole="header" style="h2">
        {t('for-you.how-can-we-help')}
      </Text>
      <Picture name="help-banner" style={['r-10', { width: '100%' }]} />
      <NavItem
        containerStyle={{ borderBottomWidth: 0 }}
        accessibilityRole="link"
        onPress={() => void openLink(forum)}
      >
        <View style={['row', 'align-center', { gap: 12 }]}>
          <Icon name="message-text" style="color-muted" accessibilityLabel="" />
          <Text style={['base-text', 'flex-1']}>{t('for-you.forum')}</Text>
        </View>
      </NavItem>
    </View>
  );
}
