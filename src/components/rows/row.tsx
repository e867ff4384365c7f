import { Icon, type IconName } from '../icons/icon';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import { Text } from '../text';
import { View } from '../view';
import { useIsFixed } from '../settable';
import { useT } from '@/locales/core';

const signs = {
  /** Leads to a screen or a dialog. */
  open: 'chevron-right',
  /** Puts something more into the list. */
  add: 'plus-circle',
  edit: 'pencil',
} as const satisfies Readonly<Record<string, IconName>>;

interface RowProps {
  /** A sign or a small picture. */
  readonly left?: ReactNode;
  readonly title: string;
  /** What else matters, below the title; what is not known is left out. */
  readonly text?: ReactNode;
  /** What it is set to. */
  readonly value?: string;
  readonly onPress?: () => void;
  /** What a press on the row does. Beside a button that takes it away, only that it can be changed is said. */
  readonly sign?: keyof typeof signs | 'none';
  /** Takes the row's thing away, by a button of its own at the end. */
  readonly onRemove?: () => void;
  /** Stands at the end, and is pressed for itself: a switch, say. */
  readonly right?: ReactNode;
  readonly disabled?: boolean;
  readonly logId?: string;
  readonly accessibilityLabel?: string;
  readonly accessibilityHint?: string;
}

const rowStyle = ['row', 'align-center', 'flex-1', 'pv-10', { gap: 12, minHeight: 52 }] as const;

/** What it is set to goes below a title that needs the whole line. */
const titleStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' } as const;

/** One line of a list, with at most one thing to press beside the row itself. */
export function Row({
  left,
  title,
  text,
  value,
  onPress: press,
  sign = 'open',
  onRemove: remove,
  right,
  disabled = false,
  logId = 'row',
  ...spoken
}: RowProps) {
  const t = useT();
  const isFixed = useIsFixed();
  const onPress = isFixed ? undefined : press;
  const onRemove = isFixed ? undefined : remove;
  const content = (
    <>
      {left}
      <View style={['flex-1', 'row', 'wrap', 'align-center', { columnGap: 12 }]}>
        <View style={[text === undefined ? titleStyle : 'flex-1', { gap: 2 }]}>
          <Text style={['base-text', text !== undefined && 'semibold']}>{title}</Text>
          {typeof text === 'string' ? <Text style="text-muted">{text}</Text> : text}
        </View>
        {value !== undefined && <Text style={['text-muted', 'text-right']}>{value}</Text>}
      </View>
      {onPress && sign !== 'none' && (!onRemove || sign === 'edit') && (
        <Icon name={signs[sign]} style={sign === 'open' ? 'text-muted' : 'text-text'} accessibilityLabel="" />
      )}
    </>
  );
  return (
    <View style={['row', 'align-center', { gap: 4 }, disabled && { opacity: 0.5 }]}>
      {onPress ? (
        <Pressable {...spoken} logId={logId} disabled={disabled} onPress={onPress} style={rowStyle}>
          {content}
        </Pressable>
      ) : (
        <View style={rowStyle}>{content}</View>
      )}
      {onRemove && (
        <Pressable
          fades
          logId={`${logId}-remove`}
          disabled={disabled}
          onPress={onRemove}
          style={['center-center', { marginEnd: -10 }]}
        >
          <Icon name="close-circle" style="text-muted" accessibilityLabel={t('remove-format', title)} />
        </Pressable>
      )}
      {right}
    </View>
  );
}
