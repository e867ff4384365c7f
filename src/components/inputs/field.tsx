import { liveRegion, useSpoken } from '../spoken';
import { Icon } from '../icons/icon';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';

export interface FieldFrame {
  /** Stands above the field and tells a screen reader what it is for. */
  readonly label?: string;
  /** What is wrong with what was entered; a screen reader says it as soon as it is there. */
  readonly error?: string;
  /** Says beforehand what may be entered; the error takes its place, so nothing moves. */
  readonly hint?: string;
  readonly containerStyle?: StyleRef;
}

interface FieldProps extends FieldFrame {
  readonly isFocused?: boolean;
  /** Under this id the input refers to its label. */
  readonly labelId?: string | undefined;
  readonly children: ReactNode;
}

/** The frame that all fields share: the label, the box, and below it what is wrong. */
export function Field({
  label,
  labelId,
  error,
  hint,
  containerStyle,
  isFocused = false,
  children,
}: FieldProps) {
  useSpoken(error);
  return (
    <View style={containerStyle}>
      {label !== undefined && (
        <Text nativeID={labelId} aria-hidden={labelId === undefined} style="field.label">
          {label}
        </Text>
      )}
      <View style={['field.box', isFocused && 'border-water', error !== undefined && 'border-alarm']}>
        {children}
      </View>
      <View accessibilityLiveRegion={liveRegion}>
        {error === undefined ? (
          hint !== undefined && <Text style={['pt-7', 'ph-4', 'text-muted']}>{hint}</Text>
        ) : (
          <View style={['row', 'pt-7', 'ph-4', { gap: 6 }]}>
            <Icon name="alert-circle" style={['icon-fs-20', 'color-alarm']} accessibilityLabel="" />
            <Text style="text-alarm">{error}</Text>
          </View>
        )}
      </View>
    </View>
  );
}
