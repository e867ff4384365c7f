import { Text } from '@/components/core';

/** Says what the cards below it have in common. */
export const SectionTitle = ({ children }: { readonly children: string }) => (
  <Text accessibilityRole="header" style={['fs-13', 'semibold', 'text-muted', 'ph-4']}>
    {children}
  </Text>
);
