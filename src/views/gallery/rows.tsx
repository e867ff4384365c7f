/*
 * Shows rows, cards and lists with sample data, among them an empty list and an empty card. The
 * core library's Section is imported as Card because the gallery has a Section of its own, which
 * frames Rows and Lists. The soil and the switch are kept in local state, so they respond to a
 * press, while the other handlers do nothing.
 */
import {
  Section as Card,
  EmptyList,
  FlatList,
  NavItem,
  Notice,
  RadioList,
  Row,
  SectionList,
  Switch,
  Text,
  View,
  ZoneCircle,
} from '@/components/core';
import { Section } from './section';
import { useState } from 'react';

/**
 * The constant types make each value a literal that fits the state in Rows. A new soil has to be
 * added to that state's type as well, or setSoil no longer fits the list.
 */
const soils = [
  { value: 'clay', title: 'Clay' },
  { value: 'loam', title: 'Loam' },
  { value: 'sand', title: 'Sand that lets water through at once' },
] as const;

export function Rows() {
  // Starts on the middle choice, so one row is shown chosen and two are not.
  const [soil, setSoil] = useState<'clay' | 'loam' | 'sand'>('loam');
  return (
    <Section title="Rows">
      <View>
        <NavItem>Front garden</NavItem>
        <NavItem>
          <Text style="h2">Lawn</Text>
          <Text style="caption">Tomorrow, 06:00 · 45 min · 4 zones</Text>
        </NavItem>
        <NavItem rightIcon={<Text style="text-muted">Today, 06:24</Text>} containerStyle="border-bottom-0">
          Last watered
        </NavItem>
      </View>
      <RadioList accessibilityLabel="Soil" choices={soils} value={soil} onValueChange={setSoil} />
    </Section>
  );
}

const nothing = () => {};

/** What most pages are made of. */
export function Cards() {
  // Held here because the Switch gets its value from outside and would not move without it.
  const [isOn, setOn] = useState(true);
  return (
    <View style={['mb-20', { gap: 12 }]}>
      <Card title="Starts at">
        <Row title="6:15" onPress={nothing} onRemove={nothing} />
        <Row title="Add a start time" sign="add" onPress={nothing} />
      </Card>
      <Card title="Front garden">
        <Row left={<ZoneCircle station={3} />} title="Roses" value="8 min" onRemove={nothing} />
        <Row title="Hedge and pots" text="Starts at 7:00 · Zones 5-6" onPress={nothing} />
        <Row
          title="Smart watering"
          text="Waters when the soil needs it"
          right={<Switch accessibilityLabel="Smart watering" value={isOn} onValueChange={setOn} />}
        />
      </Card>
      <Notice look="warning">No program waters zone 2</Notice>
      <Notice look="leaf">All is dry</Notice>
      <Card>
        <EmptyList title="No zones yet" text="Add those that your timer waters." />
      </Card>
    </View>
  );
}

/**
 * Six items in two columns make three rows. The list is given no keyExtractor, and React Native's
 * FlatList then falls back on an item's key or id, which is why each has an id.
 */
const zones = ['Roses', 'Hedge', 'Lawn', 'Herbs', 'Beans', 'Berries'].map(name => ({ id: name, name }));
/**
 * The items are bare strings that serve as their own keys, so a name must not come twice within
 * one day.
 */
const days = [
  { title: 'Today', data: ['Lawn', 'Roses'] },
  { title: 'Yesterday', data: ['Hedge'] },
];

/**
 * The second list has no data at all, so that its ListEmptyComponent is what shows. The column
 * wrapper's style on the first is allowed only because numColumns is above one.
 */
export const Lists = () => (
  <Section title="Lists">
    <FlatList
      data={zones}
      renderItem={({ item }) => <NavItem containerStyle="flex-1">{item.name}</NavItem>}
      numColumns={2}
      columnWrapperStyle={{ gap: 12 }}
      style={{ height: 106 }}
    />
    <FlatList data={[]} onRefresh={() => {}} ListEmptyComponent={<Text>No zones yet</Text>} />
    <SectionList
      sections={days}
      keyExtractor={name => name}
      renderItem={({ item }) => <NavItem>{item}</NavItem>}
      renderSectionHeader={({ title }) => <Text style={['caption', 'semibold', 'bg-card']}>{title}</Text>}
      style={{ height: 160 }}
    />
  </Section>
);
