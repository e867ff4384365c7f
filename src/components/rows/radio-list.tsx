import { Icon } from '../icon';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';

const rowStyle = ['row', 'align-center', 'justify-between', 'pv-10', { gap: 12, minHeight: 52 }] as const;

/** The mark of a choice; the row around it says what it is. */
export const RadioSelection = ({ selected }: { readonly selected: boolean }) => (
  <Icon
    name={selected ? 'radio-button-on' : 'radio-button-off'}
    style={selected ? 'text-leaf' : 'text-muted'}
    accessibilityLabel=""
  />
);

interface Choice<Value extends string | number> {
  readonly value: Value;
  readonly title: string;
  /** Says more about it, below the title. */
  readonly text?: string;
  readonly picture?: ReactNode;
}

interface RadioListProps<Value extends string | number> {
  readonly choices: readonly Choice<Value>[];
  readonly value: Value | undefined;
  readonly onValueChange: (value: Value) => void;
  /** What is chosen here. */
  readonly accessibilityLabel: string;
  readonly logId?: string;
  readonly itemStyle?: StyleRef;
}

/** One choice out of a few that are all in sight. */
export const RadioList = <Value extends string | number>({
  choices,
  value: chosen,
  onValueChange,
  accessibilityLabel,
  logId,
  itemStyle,
}: RadioListProps<Value>) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={accessibilityLabel}>
    {choices.map(({ value, title, text, picture }, index) => (
      <Pressable
        key={value}
        logId={logId}
        accessibilityRole="radio"
        accessibilityState={{ checked: value === chosen }}
        onPress={() => onValueChange(value)}
        style={[rowStyle, index < choices.length - 1 && 'divider', itemStyle]}
      >
        {picture}
        <View style={['flex-1', { gap: 2 }]}>
          <Text style="base-text">{title}</Text>
          {text !== undefined && <Text style="text-muted">{text}</Text>}
        </View>
        <RadioSelection selected={value === chosen} />
      </Pressable>
    ))}
  </View>
);
