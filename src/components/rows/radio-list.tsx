import { Text, TextPart } from '../text';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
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
  /** A few words more, beside the title. */
  readonly example?: string;
  /** Says more about it, below the title. */
  readonly text?: string;
  readonly picture?: ReactNode;
  /** What the choice still needs: it unfolds below the chosen one. */
  readonly details?: ReactNode;
}

interface RadioListProps<Value extends string | number> {
  readonly choices: readonly Choice<Value>[];
  readonly value: Value | undefined;
  readonly onValueChange: (value: Value) => void;
  /** What is chosen here. */
  readonly accessibilityLabel: string;
  /** Each choice is logged as this and its value. */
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
    {choices.map(({ value, title, example, text, picture, details }, index) => (
      <View key={value} style={index < choices.length - 1 && 'divider'}>
        <Pressable
          logId={logId === undefined ? undefined : `${logId}-${value}`}
          accessibilityRole="radio"
          accessibilityState={{ checked: value === chosen }}
          onPress={() => onValueChange(value)}
          style={[rowStyle, itemStyle]}
        >
          {picture}
          <View style={['flex-1', { gap: 2 }]}>
            <Text style="base-text">
              {title}
              {example !== undefined && <TextPart style={['fs-15', 'text-muted']}>{` ${example}`}</TextPart>}
            </Text>
            {text !== undefined && <Text style="text-muted">{text}</Text>}
          </View>
          <RadioSelection selected={value === chosen} />
        </Pressable>
        {value === chosen && details !== undefined && <View style="pb-10">{details}</View>}
      </View>
    ))}
  </View>
);
