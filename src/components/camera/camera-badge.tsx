import { Icon } from '../icons/icon';
import { View } from '../view';

interface CameraBadgeProps {
  readonly size?: number;
  /** How far inside the corner of the picture it stands. */
  readonly inset: number;
}

/** Lies on a picture that people can press to take a new one. */
export const CameraBadge = ({ size = 44, inset }: CameraBadgeProps) => (
  <View
    style={[
      'absolute',
      'bg-card',
      'r-50',
      'center-center',
      { right: inset, bottom: inset, width: size, height: size },
    ]}
  >
    <Icon name="camera" style={{ fontSize: Math.max(16, Math.round(size * 0.55)) }} accessibilityLabel="" />
  </View>
);
