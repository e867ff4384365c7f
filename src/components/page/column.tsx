import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { View } from '../view';

/** As wide as a page gets: on a tablet or in a wide window it stands in the middle. */
export const columnStyle = ['w-100%', 'align-self-center', { maxWidth: 560 }] as const satisfies StyleRef;

interface ColumnProps {
  readonly style?: StyleRef;
  readonly children: ReactNode;
}

/** What lies one below the other on a page, clear of the phone's sides. */
export const Column = ({ style, children }: ColumnProps) => (
  <View style={[columnStyle, 'ph-16', 'pv-16', { gap: 12 }, style]}>{children}</View>
);
