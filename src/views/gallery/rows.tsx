import { FlatList, NavItem, RadioList, SectionList, Text, View } from '@/components/core';
import { Section } from './section';
import { useState } from 'react';

const soils = [
  { value: 'clay', title: 'Clay' },
  { value: 'loam', title: 'Loam' },
  { value: 'sand', title: 'Sand that lets water through at once' },
] as const;

export function Rows() {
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

const zones = ['Roses', 'Hedge', 'Lawn', 'Herbs', 'Vegetables', 'Berries'].map(name => ({ id: name, name }));
const days = [
  { title: 'Today', data: ['Lawn', 'Roses'] },
  { title: 'Yesterday', data: ['Hedge'] },
];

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
      renderSectionHeader={title => <Text style={['section-title', 'bg-card']}>{title}</Text>}
      style={{ height: 160 }}
    />
  </Section>
);
