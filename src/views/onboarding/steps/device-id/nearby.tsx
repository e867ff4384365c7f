/*
 * Draws the heading, the search control and the card around a list of near devices. It holds no
 * state: the caller says whether a search runs and whether the list is empty, and passes the rows
 * as children.
 */
import { ActivityIndicator, SectionTitle, Text, TextButton, View } from '@/components/core';
import type { ReactNode } from 'react';
import { useT } from '@/locales/core';

interface NearbyProps {
  readonly isSearching: boolean;
  /**
   * Out of reach while isSearching is true, as the spinner takes the button's place.
   */
  readonly onSearch: () => void;
  /**
   * Told apart from children, since an empty array of rows would leave a bare card. While true,
   * the children are not drawn.
   */
  readonly isEmpty: boolean;
  readonly children: ReactNode;
}

/** The devices near the phone, in a card, and a way to look again. */
export function Nearby({ isSearching, onSearch, isEmpty, children }: NearbyProps) {
  const t = useT();
  return (
    <View style={{ gap: 8 }}>
      <View style={['row', 'align-center', 'justify-between', { minHeight: 44 }]}>
        <SectionTitle>{t('onboarding.device.near-you')}</SectionTitle>
        {isSearching ? (
          <ActivityIndicator size="small" accessibilityLabel={t('onboarding.device.searching')} />
        ) : (
          <TextButton logId="search-again" onPress={onSearch}>
            {t('onboarding.flood-sensors.rescan-for-devices')}
          </TextButton>
        )}
      </View>
      <View style={['card', 'pv-0']}>
        {isEmpty ? (
          <View style={['justify-center', 'pv-10', { minHeight: 52 }]}>
            <Text style="text-muted">
              {t(isSearching ? 'onboarding.device.searching' : 'onboarding.device.none-near')}
            </Text>
          </View>
        ) : (
          children
        )}
      </View>
    </View>
  );
}
