/*
 * Draws a pressable box in one of the looks kept in `looks`, which sets the colours, the style
 * when disabled and a default `logId`. `Button` lays these under what the caller passes, so a
 * caller's styles come last. The named buttons further down only fix the look and hand everything
 * else on.
 */
import type { ColorName } from '@/styles/palette';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';
import { useIsFixed } from '../settable';

/**
 * What a look must settle. `satisfies` checks the table against it, while `ButtonLook` still gets
 * the exact names.
 */
interface Look {
  readonly logId: string;
  readonly box: StyleRef;
  readonly text: StyleRef;
  readonly pressedColor: ColorName;
  readonly disabledBox: StyleRef;
}

const faded = { opacity: 0.5 };
/**
 * Shared by the looks with a box. `outline` gives 1.5 of its padding to the border, so that 8.5 +
 * 1.5 comes to 10.
 */
const filled = ['ph-16', 'overflow-hidden', { minHeight: 50, borderRadius: 14 }] as const;

const looks = {
  /** The one thing to do: at most one on a screen or in a dialog. */
  main: {
    logId: 'button',
    box: [filled, 'bg-sun'],
    text: ['bold', 'text-ink'],
    pressedColor: 'sun-pressed',
    disabledBox: 'bg-disabled',
  },
  /** Stops water, or takes away what does not come back. */
  red: {
    logId: 'red-button',
    box: [filled, 'bg-stop'],
    text: ['semibold', 'text-white'],
    pressedColor: 'stop-pressed',
    disabledBox: faded,
  },
  outline: {
    logId: 'text-button',
    box: [filled, 'bg-card', 'border-line', { borderWidth: 1.5, paddingVertical: 8.5 }],
    text: ['semibold', 'text-text'],
    pressedColor: 'selected',
    disabledBox: faded,
  },
  text: {
    logId: 'text-button',
    box: ['ph-10', 'r-10', 'overflow-hidden'],
    text: ['semibold', 'text-button-color'],
    pressedColor: 'pressed',
    disabledBox: faded,
  },
} as const satisfies Readonly<Record<string, Look>>;

export type ButtonLook = keyof typeof looks;

export interface ButtonProps {
  /**
   * `main` when left out.
   */
  readonly look?: ButtonLook;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /**
   * Replaces the one of the look, because the props are spread after it.
   */
  readonly logId?: string;
  /**
   * Wanted where the children are no text: `BusyButton` passes its words here, as a spinner may
   * stand in their place.
   */
  readonly accessibilityLabel?: string;
  readonly containerStyle?: StyleRef;
  readonly style?: StyleRef;
  readonly textStyle?: StyleRef;
  /** A text, or something else that is shown as it is. */
  readonly children: ReactNode;
}

export function Button({
  look = 'main',
  disabled = false,
  containerStyle,
  style,
  textStyle,
  children,
  ...props
}: ButtonProps) {
  // Hooks must run in the same order at every render, so this is called before the early return.
  const isFixed = useIsFixed();
  const { logId, box, text, pressedColor, disabledBox } = looks[look];
  // Only `main` gets its own text colour when disabled. The other looks fade the whole box to
  // half, words included.
  const disabledText = disabled && look === 'main' && 'text-disabled-text';
  // Where things can't be changed, the button is left out altogether, with its container.
  if (isFixed) return null;
  return (
    <View style={containerStyle}>
      <Pressable
        logId={logId}
        pressedColor={pressedColor}
        {...props}
        disabled={disabled}
        style={['align-center', 'pv-10', box, disabled && disabledBox, style]}
      >
        {typeof children === 'string' ? (
          <Text style={['fs-17', 'text-center', text, disabledText, textStyle]}>{children}</Text>
        ) : (
          children
        )}
      </Pressable>
    </View>
  );
}

/**
 * Without `look`, since the named buttons set it themselves, after the spread.
 */
type NamedButtonProps = Omit<ButtonProps, 'look'>;

export const RedButton = (props: NamedButtonProps) => <Button {...props} look="red" />;

export const OutlineButton = (props: NamedButtonProps) => <Button {...props} look="outline" />;

/** Words that can be pressed, without a box. */
export const TextButton = (props: NamedButtonProps) => <Button {...props} look="text" />;

/**
 * Puts its colour ahead of the caller's `textStyle`, which can therefore still replace it.
 */
export const BlueTextButton = ({ textStyle, ...props }: NamedButtonProps) => (
  <Button {...props} look="text" textStyle={['text-water', textStyle]} />
);
