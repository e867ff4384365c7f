import { ChatButton } from './buttons/chat-button';
import { Icon } from './icons/icon';
import { Pressable } from './pressable';
import type { ReactNode } from 'react';
import { Text } from './text';
import { View } from './view';
import { WaterDrop } from './buttons/water-drop';
import { columnStyle } from './page/column';
import { t } from '@/locales/core';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowDimensions } from 'react-native';

interface HeaderProps {
  readonly title?: ReactNode;
  readonly left?: ReactNode;
  readonly right?: ReactNode;
  /** False above the chat itself. */
  readonly hasChat?: boolean;
  /** The device whose water can be stopped on the screen itself. */
  readonly stops?: string | undefined;
}

/** The dark bar above a screen: where one is, the way back, and what can be done with the whole screen. */
export const Header = ({ title, left, right, hasChat = true, stops }: HeaderProps) => (
  <View style={['nav.header-style', { paddingTop: useSafeAreaInsets().top }]}>
    <View style={[columnStyle, 'row', 'align-center', 'p-4', { minHeight: 52 }]}>
      {/* Without a way back the title begins where all below it does. */}
      <View style={{ minWidth: 8 }}>{left}</View>
      <View style={['flex-1', 'ph-4']}>
        {typeof title === 'string' ? <HeaderTitle>{title}</HeaderTitle> : title}
      </View>
      <View style="nav-right.container">
        {!hasChat && <WaterDrop />}
        {right}
        {hasChat && (
          <WaterDrop besides={stops}>
            <ChatButton />
          </WaterDrop>
        )}
      </View>
    </View>
  </View>
);

/**
 * Phones let the words in their own bars grow so far and no further: they would break in the middle. On the smallest
 * they have no room to grow.
 */
export const useLargestInBar = (): number => (useWindowDimensions().width < 340 ? 1 : 1.2);

/** A single word grows smaller rather than breaking. */
const onOneLine = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.7 } as const;

interface HeaderTitleProps {
  readonly children: ReactNode;
  /** What it is about, or how far people are, in small letters below. */
  readonly note?: string | undefined;
}

export function HeaderTitle({ children, note }: HeaderTitleProps) {
  const most = useLargestInBar();
  const isWord = typeof children === 'string' && !/[\s\u00AD]/.test(children);
  return (
    <>
      <Text
        accessibilityRole="header"
        maxFontSizeMultiplier={most}
        {...(isWord && onOneLine)}
        style="nav.header-title-style"
      >
        {children}
      </Text>
      {note !== undefined && (
        <Text numberOfLines={1} maxFontSizeMultiplier={most} style={['fs-13', 'text-header-muted']}>
          {note}
        </Text>
      )}
    </>
  );
}

export const HeaderBackButton = ({ onPress }: { readonly onPress: () => void }) => (
  <Pressable
    logId="back"
    fades
    accessibilityLabel={t('icon.arrow-left')}
    onPress={onPress}
    style="align-center"
  >
    <Icon name="arrow-left" style="color-white" accessibilityLabel="" />
  </Pressable>
);
