/*
 * Shows the title above a section of devices, either as plain text or as a button that folds the
 * section. The fold lives in the store as an entry under the section's key, and a press removes or
 * writes that entry. Nothing here hides the devices themselves.
 */
import { clear, isPro, useRead, write } from '@/db/core';
import type { DeviceSection } from '@/data/device-list';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import { SectionTitle } from '../page/section';
import { View } from '../view';

/** Names the owner of the devices below. Professionals, who have many, fold them away. */
export function DeviceSectionHeader({ section: { key, title } }: { readonly section: DeviceSection }) {
  // As a constant tuple, the one path serves the read, clear and write below, so they can't drift
  // apart.
  const place = ['forms', 'device-list-collapsed', key] as const;
  // Presence counts, not the value, so a section without an entry is open.
  const isFolded = useRead(place) !== undefined;
  const isSearching = useRead('forms.device-list.search-text') !== undefined;
  // The hooks stand above this return because React needs the same ones on each render. A search
  // takes the button away but leaves the stored entry, so the section is still folded afterwards.
  if (!isPro() || isSearching) {
    return (
      <View style={['bg-app', 'ph-16', 'pb-7', 'pt-4']}>
        <SectionTitle>{title}</SectionTitle>
      </View>
    );
  }
  return (
    <Pressable
      logId="device-section"
      accessibilityState={{ expanded: !isFolded }}
      onPress={() => (isFolded ? clear(place) : write(place, 'collapsed'))}
      style={['row', 'align-center', 'justify-between', 'bg-app', 'ph-16']}
    >
      <SectionTitle>{title}</SectionTitle>
      <Icon name={isFolded ? 'chevron-down' : 'chevron-up'} style="text-muted" accessibilityLabel="" />
    </Pressable>
  );
}
