import { Text, TextPart } from '@/components/core';
import type { ProgramDescriptor } from '../descriptors';

/** What a program does, a line for each of its sides. */
export const Descriptions = ({ lines }: { readonly lines: readonly ProgramDescriptor[] }) =>
  lines.map(([label, value]) => (
    <Text key={`${label} ${value}`} style="text-muted">
      {value === undefined ? label : `${label} `}
      {value !== undefined && <TextPart style="semibold">{value}</TextPart>}
    </Text>
  ));
