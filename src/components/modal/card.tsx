import { Button, type ButtonLook } from '../buttons/button';
import { Children, type ReactNode } from 'react';
import { ActivityIndicator } from '../activity-indicator';
import { ScrollView } from '../scroll-view';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';
import { t } from '@/locales/core';

export interface DialogButton {
  readonly label: string;
  readonly onPress?: () => void;
  /** At most one is `main`, the thing to do; without a look it is an outlined one beside it. */
  readonly look?: ButtonLook;
  readonly disabled?: boolean;
  readonly logId?: string;
}

export interface CardProps {
  readonly title?: string;
  /** Texts, and other things that are shown as they are. */
  readonly children?: ReactNode;
  readonly contentStyle?: StyleRef;
  /** Something is under way. */
  readonly activityIndicator?: boolean;
  /** What people have decided here is being done: nothing on the card calls it off any more. */
  readonly busy?: boolean;
  readonly buttons?: readonly DialogButton[];
  /** False for a long list, which scrolls by itself. */
  readonly scrolls?: boolean;
}

/** Short ones stand side by side, the shortest equally wide; a long one has a line of its own. */
const boxOf = (label: string): StyleRef => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: label.length < 8 ? '45%' : 'auto',
  minWidth: '45%',
});

/** What a dialog says, between its title and its buttons, which stay in sight while the rest scrolls. */
export function Card({
  title,
  children,
  contentStyle,
  busy = false,
  activityIndicator = busy,
  buttons,
  scrolls = true,
}: CardProps) {
  const style: StyleRef = ['ph-20', 'pt-20', buttons ? 'pb-10' : 'pb-20', { gap: 16 }, contentStyle];
  const content = Children.map(children, child =>
    typeof child === 'string' ? (
      <Text style={['base-text', title === undefined && 'text-center']}>{child}</Text>
    ) : (
      child
    ),
  );
  const hasContent = Children.toArray(children).length > 0;
  const space = hasContent ? 'pt-10' : 'pt-20';
  return (
    <>
      {title !== undefined && (
        <View style={['bg-header', 'p-16']}>
          <Text accessibilityRole="header" style={['h2', 'text-white', 'text-center']}>
            {title}
          </Text>
        </View>
      )}
      {!hasContent ? null : scrolls ? (
        <ScrollView
          focusable
          keyboardShouldPersistTaps="handled"
          style="flex-grow-0"
          contentContainerStyle={style}
        >
          {content}
        </ScrollView>
      ) : (
        <View style={['flex-shrink-1', style]}>{content}</View>
      )}
      {activityIndicator && (
        <View style={[space, buttons ? 'pb-10' : 'pb-20']}>
          <ActivityIndicator accessibilityLabel={title ?? t('please-wait')} />
        </View>
      )}
      {buttons && (
        <View style={['row', 'wrap', 'ph-20', 'pb-20', space, { gap: 10 }]}>
          {buttons.map(({ label, look = 'outline', disabled = false, ...button }) => (
            <Button
              key={label}
              {...button}
              look={look}
              disabled={busy || disabled}
              containerStyle={boxOf(label)}
              style="ph-10"
            >
              {label}
            </Button>
          ))}
        </View>
      )}
    </>
  );
}
