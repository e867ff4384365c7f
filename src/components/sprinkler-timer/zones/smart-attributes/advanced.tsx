import { Collapsible, Icon, Pressable, Text, View } from '@/components/core';
import type { ReactNode } from 'react';
import { ResetRow } from './reset-row';
import { useCursor } from '@/db/core';
import { useT } from '@/locales/core';

interface AdvancedProps {
  /** The figure that can be set by hand, by name and value, and what it means. */
  readonly label: string;
  readonly value: string | undefined;
  readonly explanation: string;
  readonly onReset: () => void;
  /** The slider that sets it. */
  readonly children: ReactNode;
  /** What else there is to do about it. */
  readonly more?: ReactNode;
}

/** The part for those who have measured. It is open or closed on all screens about a zone alike. */
export function AdvancedSection({ children }: { readonly children: ReactNode }) {
  const t = useT();
  const [isOpen = false, setOpen] = useCursor('common.smart-attributes.advanced-collapsed?');
  return (
    <View style={['card', 'pv-0']}>
      <Pressable
        logId="advanced"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={['row', 'align-center', 'justify-between', { minHeight: 52 }]}
      >
        <Text style="h2">{t('zone.advanced-zone-settings')}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} accessibilityLabel="" />
      </Pressable>
      <Collapsible collapsed={!isOpen}>
        <View style={['pb-16', { gap: 10 }]}>
          <Text style="text-muted">{t('zone.advanced-warning')}</Text>
          {children}
        </View>
      </Collapsible>
    </View>
  );
}

/** A figure by name and value, above the slider that sets it. */
export const FigureLabel = ({ label, value }: Pick<AdvancedProps, 'label' | 'value'>) => (
  <View style={['row', 'justify-between', 'mt-4', { gap: 12 }]}>
    <Text style="base-text">{label}</Text>
    <Text style={['h2', 'tabular', 'text-right']}>{value}</Text>
  </View>
);

/** The one figure that follows from what people have chosen. */
export const Advanced = ({ label, value, explanation, onReset, children, more }: AdvancedProps) => (
  <AdvancedSection>
    <FigureLabel label={label} value={value} />
    {children}
    <Text style={['fs-13', 'text-muted']}>{explanation}</Text>
    <ResetRow onReset={onReset} />
    {more}
  </AdvancedSection>
);
