import {
  Image as NativeImage,
  ImageBackground as NativeImageBackground,
  type ImageBackgroundProps as NativeImageBackgroundProps,
  type ImageProps as NativeImageProps,
} from 'react-native';
import type { StyleRef } from '@/styles/theme';
import type { Styled } from './styled';
import { useTheme } from '@/styles/core';

type ImageProps = Styled<NativeImageProps>;
type ImageBackgroundProps = Styled<NativeImageBackgroundProps>;

/** Pictures take how they fill their box as a property of their own. */
function usePictureStyle(ref: StyleRef) {
  const { resizeMode, tintColor, ...style } = useTheme().style(ref);
  return { style, resizeMode, tintColor };
}

export const Image = ({ style, logId, ...props }: ImageProps) => (
  <NativeImage testID={logId} {...usePictureStyle(style)} {...props} />
);

/** A picture with its children drawn over it. */
export const ImageBackground = ({ style, logId, ...props }: ImageBackgroundProps) => (
  <NativeImageBackground testID={logId} {...usePictureStyle(style)} {...props} />
);
