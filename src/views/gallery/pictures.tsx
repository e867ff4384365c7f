import { Text, View } from '@/components/core';
import { cards, shelves } from '@/components/art/shop';
import { devices, waterValve } from '@/components/art/devices';
import { Art } from '@/components/art/picture';
import type { Drawing } from '@/components/art/drawing';
import { MovingPicture } from '@/components/art/moving-picture';
import { Section } from './section';
import { TabIcon } from '@/components/art/tab-icon';
import { brand } from '@/components/art/brand';
import { delays } from '@/components/art/delays';
import { markers } from '@/components/art/markers';
import { panels } from '@/components/art/panels';
import { watering } from '@/components/art/watering';
import { weather } from '@/components/art/weather';
import { zones } from '@/components/art/zones';

const row = ['row', 'wrap', { gap: 14 }] as const;

interface FamilyProps {
  readonly title: string;
  readonly pictures: Readonly<Record<string, Drawing>>;
  /** The widths at which screens show them. */
  readonly sizes: readonly number[];
  readonly onBar?: boolean;
}

const Family = ({ title, pictures, sizes, onBar = false }: FamilyProps) => (
  <Section title={title}>
    <View style={row}>
      {Object.entries(pictures).map(([name, drawing]) => (
        <View key={name} style={['align-center', { gap: 8 }]}>
          {sizes.map(size => (
            <View key={size} style={onBar && ['bg-header', 'p-10', 'border-radius-10']}>
              <Art drawing={drawing} size={size} />
            </View>
          ))}
          <Text style="fs-13">{name}</Text>
        </View>
      ))}
    </View>
  </Section>
);

const tabNames = ['calendar', 'programs', 'home', 'zones', 'account', 'alerts'] as const;

/** Every picture by its name, at the sizes at which screens show it. */
export const Pictures = () => (
  <>
    <Section title="Tab bar">
      {[24, 48].map(size => (
        <View key={size} style={['row', 'justify-between', 'bg-header', 'p-10', 'border-radius-10']}>
          {tabNames.map(name => (
            <TabIcon key={name} name={name} size={size} focused={name === 'home'} />
          ))}
        </View>
      ))}
    </Section>
    <Section title="Pictures that move">
      <View style={row}>
        <MovingPicture name="bluetooth" size={100} />
        <MovingPicture name="warning" size={100} />
        <MovingPicture name="active-device" />
      </View>
    </Section>
    <Family title="Weather" pictures={weather} sizes={[64, 20]} />
    <Family title="Weather on a bar" pictures={weather} sizes={[24]} onBar />
    <Family title="Delays" pictures={delays} sizes={[96, 48]} />
    <Family title="Marks" pictures={markers} sizes={[48, 20]} onBar />
    <Family title="Brand" pictures={brand} sizes={[120, 72]} onBar />
    <Family title="Devices" pictures={{ ...devices, 'water-valve': waterValve }} sizes={[140, 48]} />
    <Family title="Watering" pictures={watering} sizes={[140, 48]} />
    <Family title="Zones" pictures={zones} sizes={[140]} />
    <Section title="Zones as a wide card and as a round button">
      {Object.entries(zones).map(([name, drawing]) => (
        <View key={name} style={['row', { gap: 14 }]}>
          <Art drawing={drawing} crop style={['flex-1', { height: 96, borderRadius: 14 }]} />
          <Art drawing={drawing} crop style={{ width: 96, height: 96, borderRadius: 48 }} />
        </View>
      ))}
    </Section>
    <Family title="Shop" pictures={shelves} sizes={[140]} />
    <Family title="Cards" pictures={cards} sizes={[48, 24]} />
    <Family title="Panels" pictures={panels} sizes={[300]} />
  </>
);
