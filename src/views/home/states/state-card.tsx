import { Text, View } from '@/components/core';
import type { ReactNode } from 'react';
import { clamp } from '@/util/math';
import { useHeightInTexts } from '@/components/hooks/short-window';

interface StateCardProps {
  readonly title: string;
  /** Draws the picture that goes with it, so many points wide. */
  readonly image: (size: number) => ReactNode;
  readonly footer?: ReactNode;
  readonly children?: string;
}

/** The words come first: a picture makes way on a small phone with large texts. */
const imageSize = (height: number): number | undefined =>
  height < 500 ? undefined : Math.round(clamp((height - 480) * 0.4, 80, 180));

/** Stands where the dial would: why the device can't show or do what people came for. */
export function StateCard({ title, image, footer, children }: StateCardProps) {
  const size = imageSize(useHeightInTexts());
  return (
    <View style={['flex-grow-1', 'center-center', 'ph-10', { gap: 12 }]}>
      {size !== undefined && image(size)}
      <Text accessibilityRole="header" style="h1">
        {title}
      </Text>
      <Text style={['base-text', 'text-center', { maxWidth: 360 }]}>{children}</Text>
      {footer}
    </View>
  );
}
