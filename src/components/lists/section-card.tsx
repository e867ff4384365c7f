/*
 * Lets separate rows look like one card: the first rounds the upper corners, the last rounds the
 * lower ones and leaves a gap below, and the others end in a divider.
 */
import type { ReactNode } from 'react';
import { View } from '../view';

const radius = 16;

interface SectionCardProps {
  readonly index: number;
  readonly section: { readonly data: readonly unknown[] };
  readonly children: ReactNode;
}

/** A row of a long list: the rows of a section lie on one card. */
export function SectionCard({ index, section, children }: SectionCardProps) {
  const isFirst = index === 0;
  // In a section of one row, index 0 is both first and last, so all four corners are round.
  const isLast = index === section.data.length - 1;
  const corners = {
    borderTopLeftRadius: isFirst ? radius : 0,
    borderTopRightRadius: isFirst ? radius : 0,
    borderBottomLeftRadius: isLast ? radius : 0,
    borderBottomRightRadius: isLast ? radius : 0,
    marginBottom: isLast ? 12 : 0,
  };
  return (
    <View style={['bg-card', 'mh-16', 'ph-16', corners]}>
      <View style={!isLast && 'divider'}>{children}</View>
    </View>
  );
}
