import { Text, View } from '@/components/core';
import type { ReactNode } from 'react';
import { useRead } from '@/db/core';

interface StateCardProps {
  readonly title: string;
  /** Draws the picture that goes with it, so many points wide. */
  readonly image: (size: number) => ReactNode;
  readonly footer?: ReactNode;
  readonly children?: string;
}

/** The words come first: a picture gets what they leave free, and makes way on a small phone with large texts. */
function imageSize({ height = 0, fontScale = 1 }): number | undefined {
  const free = height / fontScale;
  return free < 500 ? undefined : Math.round(Math.min(180, Math.max(80, (free - 480) * 0.4)));
}

/** Stands where the dial would: why the device can't show or do what people came for. */
export function StateCard({ title, image, footer, children }: StateCardProps) {
  const size = imageSize(useRead('system.dimensions') ?? {});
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
