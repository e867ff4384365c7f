import Svg, { Path } from 'react-native-svg';
import { glyphLayers, glyphs } from './glyphs';
import type { StyleRef } from '@/styles/theme';
import { Text } from 'react-native';
import { iconCodes } from './codes';
import { iconFont } from './font';
import { icons } from './icons';
import { isMirrored } from '@/platform/layout';
import { t } from '@/locales/core';
import { useTheme } from '@/styles/core';

export type IconName = keyof typeof icons | keyof typeof glyphs;

interface IconProps {
  readonly name: IconName;
  /** Its font size is the icon's size, its colour the icon's colour. */
  readonly style?: StyleRef;
  /** What a screen reader says; "" for an icon that only decorates the words beside it. */
  readonly accessibilityLabel?: string;
}

/** Where people read from the right, the way on and the way back point to the other side. */
const isTurned = (name: IconName) => isMirrored && /^(?:(?:arrow|chevron)-(?:left|right)|send)$/.test(name);

const isOwn = (name: IconName): name is keyof typeof glyphs => name in glyphs;

export function Icon({ name, style, accessibilityLabel = t(`icon.${name}`) }: IconProps) {
  const theme = useTheme();
  const { fontSize: size = 24, color = theme.colors.text, ...rest } = theme.style(style);
  const spoken =
    accessibilityLabel === ''
      ? ({ 'aria-hidden': true } as const)
      : ({ accessible: true, role: 'img', 'aria-label': accessibilityLabel } as const);
  if (!isOwn(name)) {
    const turned = isTurned(name) && { transform: [{ scaleX: -1 }] };
    return (
      <Text
        selectable={false}
        allowFontScaling={false}
        style={{ ...rest, ...turned, color, fontFamily: iconFont, fontSize: size, fontWeight: 'normal' }}
        {...spoken}
      >
        {String.fromCodePoint(iconCodes[icons[name]])}
      </Text>
    );
  }
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={rest} {...spoken}>
      {glyphLayers(name).map(({ path, fill, letter = false }) => (
        <Path
          key={path}
          d={path}
          fill={fill === undefined ? 'none' : theme.colors[fill]}
          stroke={fill === undefined ? (letter ? theme.colors.white : color) : 'none'}
          strokeWidth={letter ? 1.2 : 2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}
