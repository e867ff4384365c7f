/*
 * Draws a pressable word, with a chevron after it when `arrow` is set. The size of the text is
 * limited by what the header allows through `useLargestInBar`, and the caller's styles come after
 * the built-in ones.
 */
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { useLargestInBar } from '../header';

interface HeaderButtonProps {
  readonly onPress?: () => void;
  /**
   * Passed on to `Pressable`, and also dims word and arrow to half.
   */
  readonly disabled?: boolean;
  /**
   * Counts as `text-button` when left out.
   */
  readonly logId?: string;
  readonly style?: StyleRef;
  readonly textStyle?: StyleRef;
  /** Leads on to a next screen. */
  readonly arrow?: boolean;
  readonly children: string;
}

/** A word at the right end of the header, such as "Save". */
export const NavRightButton = ({
  logId = 'text-button',
  style,
  textStyle,
  arrow = false,
  children,
  ...props
}: HeaderButtonProps) => (
  <Pressable
    {...props}
    logId={logId}
    fades
    style={[
      'nav-right.button-style',
      'row',
      'align-center',
      props.disabled === true && { opacity: 0.5 },
      style,
    ]}
  >
    <Text
      maxFontSizeMultiplier={useLargestInBar()}
      style={['nav-right.text-style', arrow && 'nav-right-arrow.text-style', textStyle]}
    >
      {children}
    </Text>
    {arrow && <Icon name="chevron-right" style="nav-right-arrow.icon-style" accessibilityLabel="" />}
  </Pressable>
);
