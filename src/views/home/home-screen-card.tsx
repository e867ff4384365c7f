import { Pressable, Text, View } from '@/components/core';
import type { ComponentProps, ReactNode } from 'react';
import { ProgramCircle } from '@/components/svg';
import type { ViewProps } from '@/components/view';
import { useRead } from '@/db/core';

interface HomeScreenCardProps {
  readonly title?: string;
  /** The program that the card is about: its sign stands beside the title. */
  readonly program?: ComponentProps<typeof ProgramCircle>['program'];
  readonly image?: ReactNode;
  /** Below all else: what can be done about it. It is not part of what a press on the card opens. */
  readonly footer?: ReactNode;
  readonly onPress?: () => void;
  readonly logId?: string;
  readonly onLayout?: ViewProps['onLayout'];
  /** A text, or anything else. */
  readonly children?: ReactNode;
}

/** The frame of the cards at home. */
export function HomeScreenCard({
  title,
  program,
  image,
  footer,
  onPress,
  logId,
  onLayout,
  children,
}: HomeScreenCardProps) {
  // Large texts need the whole width: the image then stands above them.
  const textScale = useRead('system.dimensions.fontScale') ?? 1;
  const content = (
    <>
      <View style={['row', 'align-center', { gap: 12 }]}>
        <Text accessibilityRole="header" style={['flex-1', 'h1', 'text-left']}>
          {title}
        </Text>
        {program !== undefined && <ProgramCircle program={program} />}
      </View>
      <View style={['row', 'wrap', 'align-center', { gap: 16 }]}>
        {image}
        <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 150 * textScale }}>
          {typeof children === 'string' ? <Text style="base-text">{children}</Text> : children}
        </View>
      </View>
    </>
  );
  const inside = { gap: 12 };
  return (
    <View onLayout={onLayout} style={['card', { gap: 16 }]}>
      {onPress === undefined ? (
        <View style={inside}>{content}</View>
      ) : (
        <Pressable fades logId={logId} onPress={onPress} style={inside}>
          {content}
        </Pressable>
      )}
      {footer}
    </View>
  );
}
