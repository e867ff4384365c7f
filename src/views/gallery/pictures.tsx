/*
 * Lays out the app's pictures by family, taking the names from the picture sets themselves, so
 * that a picture added to a listed set shows up without a change here. Most groups go through
 * namesOf and Family, which draws each name at each of the family's sizes. Groups that need a
 * crop, a round shape or movement are written out in Pictures.
 */
import { Icon, Text, View } from '@/components/core';
import { cards, shelves } from '@/components/art/shop';
import { MovingPicture } from '@/components/art/moving-picture';
import { Picture } from '@/components/art/picture';
import type { PictureName } from '@/components/art/pictures';
import { Section } from './section';
import { brand } from '@/components/art/brand';
import { delays } from '@/components/art/delays';
import { devices } from '@/components/art/devices';
import { ground } from '@/components/art/ground';
import { growing } from '@/components/art/growing';
import { markers } from '@/components/art/markers';
import { panels } from '@/components/art/panels';
import { sprinklers } from '@/components/art/sprinklers';
import { watering } from '@/components/art/watering';
import { weather } from '@/components/art/weather';
import { zones } from '@/components/art/zones';

const row = ['row', 'wrap', { gap: 14 }] as const;

interface FamilyProps {
  readonly title: string;
  readonly names: readonly PictureName[];
  /** The widths at which screens show them. */
  readonly sizes: readonly number[];
  /**
   * Puts each picture on the header's background colour; left out, it counts as false.
   */
  readonly onBar?: boolean;
}

/**
 * Object.keys is typed as string[], so the cast gives the names back their type; it holds as long
 * as the object has no keys beyond those its type tells of. Where sets are spread into one object
 * first, as with ground, growing and sprinklers, a name found in more than one of them comes out
 * once, which keeps the React keys distinct.
 */
const namesOf = <Name extends PictureName>(pictures: Readonly<Record<Name, unknown>>) =>
  Object.keys(pictures) as Name[];

/**
 * Each name gets one column with its pictures in the order of sizes and its name below. Sizes [64,
 * 20] thus give two pictures for each name, the larger on top. A size is also the React key within
 * its column, so a list must not hold the same one twice.
 */
const Family = ({ title, names, sizes, onBar = false }: FamilyProps) => (
  <Section title={title}>
    <View style={row}>
      {names.map(name => (
        <View key={name} style={['align-center', { gap: 8 }]}>
          {sizes.map(size => (
            <View key={size} style={onBar && ['bg-header', 'p-10', 'border-radius-10']}>
              <Picture name={name} size={size} />
            </View>
          ))}
          <Text style="fs-13">{name}</Text>
        </View>
      ))}
    </View>
  </Section>
);

/**
 * Drawn in this order in the tab bar, where home alone gets the colour of the chosen tab and the
 * other five that of inactive ones.
 */
const tabs = ['calendar', 'programs', 'home', 'zones', 'account', 'alert'] as const;

/** Every picture by its name, at the sizes at which screens show it. */
export const Pictures = () => (
  <>
    <Section title="Tab bar">
      <View style={['row', 'justify-between', 'bg-header', 'p-10', 'border-radius-10']}>
        {tabs.map(name => (
          <Icon key={name} name={name} style={name === 'home' ? 'text-sun' : 'text-tab-inactive'} />
        ))}
      </View>
    </Section>
    <Section title="Pictures that move">
      <View style={row}>
        <MovingPicture name="bluetooth" size={100} />
        <MovingPicture name="warning" size={100} />
      </View>
    </Section>
    <Family title="Weather" names={namesOf(weather)} sizes={[64, 20]} />
    <Family title="Weather on a bar" names={namesOf(weather)} sizes={[24]} onBar />
    <Family title="Delays" names={namesOf(delays)} sizes={[96, 48]} />
    <Family title="Marks" names={namesOf(markers)} sizes={[48, 20]} onBar />
    <Family title="Brand" names={namesOf(brand)} sizes={[120, 72]} onBar />
    <Family title="Devices" names={[...namesOf(devices), 'water-valve']} sizes={[140, 48]} />
    <Family title="Watering" names={namesOf(watering)} sizes={[140, 48]} />
    <Family title="Zones" names={namesOf(zones)} sizes={[140]} />
    <Section title="What a zone is like">
      <View style={row}>
        {namesOf({ ...ground, ...growing, ...sprinklers }).map(name => (
          <Picture key={name} name={name} style={{ width: 92, height: 92, borderRadius: 46 }} />
        ))}
      </View>
    </Section>
    <Section title="Zones as a wide card and as a round button">
      {namesOf(zones).map(name => (
        <View key={name} style={['row', { gap: 14 }]}>
          <Picture name={name} crop style={['flex-1', { height: 96, borderRadius: 14 }]} />
          <Picture name={name} crop style={{ width: 96, height: 96, borderRadius: 48 }} />
        </View>
      ))}
    </Section>
    <Family title="Shop" names={namesOf(shelves)} sizes={[140]} />
    <Family title="Cards" names={namesOf(cards)} sizes={[48, 24]} />
    <Family title="Panels" names={namesOf(panels)} sizes={[256]} />
  </>
);
