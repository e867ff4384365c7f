import { type TextKey, useT } from '@/locales/core';
import { Text } from '@/components/core';

/** Names a section of the account screen. */
export const SectionTitle = ({ title }: { readonly title: TextKey }) => (
  <Text accessibilityRole="header" style="section-title">
    {useT()(title)}
  </Text>
);
