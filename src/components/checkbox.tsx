import { Icon } from './icons/icon';
import { Pressable } from './pressable';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';

interface CheckboxProps {
  readonly value: boolean | undefined;
  readonly onValueChange?: (value: boolean) => void;
  readonly disabled?: boolean;
  /** What it is for, unless that stands beside it as its children. */
  readonly accessibilityLabel?: string;
  readonly logId?: string;
  readonly style?: StyleRef;
  /** They belong to the box: a press on them counts, too. */
  readonly children?: ReactNode;
}

export const Checkbox = ({ value = false, onValueChange, style, children, ...props }: CheckboxProps) => (
  <Pressable
    {...props}
    fades
    accessibilityRole="checkbox"
    accessibilityState={{ checked: value, disabled: props.disabled }}
    onPress={() => onValueChange?.(!value)}
    style={['align-center', children !== undefined && ['row', { gap: 12, minHeight: 44 }], style]}
  >
    <View style={['checkbox', value && 'checkbox.checked']}>
      {value && <Icon name="check" style={['icon-fs-20', 'color-white']} accessibilityLabel="" />}
    </View>
    {children}
  </Pressable>
);
