/*
 * Draws one row of the device list: a pressable area with the description and its trailing icons,
 * and next to that whatever action the caller hands in. A valve goes to DeroviveDeviceDescription,
 * any other device to DeviceDescription, and both get the same picture size so that the rows line
 * up. The row keeps no state: selection, activity and the parts to show come in as props, and
 * presses go back out through onPress.
 */
import { type DescriptionPart, DeviceDescription } from '../device/device-description';
import { type ListedDevice, isValve } from '@/data/device-list';
import { DeroviveDeviceDescription } from '../device/derovive-device-description';
import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import type { ReactNode } from 'react';
import { View } from '../view';

/**
 * Both descriptions put this last in the picture's style list, after their own w-80.
 */
const pictureSize = { width: 56, height: 56 };

interface DeviceRowProps {
  readonly device: ListedDevice;
  /**
   * A group shows these without mac_address, as one address can't stand for several sensors.
   */
  readonly parts: readonly DescriptionPart[];
  /**
   * Reaches DeviceDescription alone; the row of a valve looks the same with or without it.
   */
  readonly isActive: boolean;
  /** Whether it is chosen, while devices are being chosen. */
  readonly isSelected?: boolean;
  /** It stands for all flood sensors of its owner. */
  readonly isGroup: boolean;
  /** A press leads to its own page. */
  readonly opens: boolean;
  /**
   * Runs on a press whatever opens says, since opens merely adds the chevron; while devices are
   * being chosen the same press serves the checkbox.
   */
  readonly onPress: () => void;
  /**
   * Stands beside the Pressable, not inside it, so it is no part of the area that runs onPress.
   */
  readonly action?: ReactNode;
}

/** One device of the list, whatever its kind. */
export const DeviceRow = ({
  device,
  parts,
  isActive,
  isSelected,
  isGroup,
  opens,
  onPress,
  action,
}: DeviceRowProps) => (
  <View style={['row', 'align-center', { gap: 8 }]}>
    <Pressable
      logId="device-list-item"
      {...(isSelected !== undefined && {
        accessibilityRole: 'checkbox',
        accessibilityState: { checked: isSelected },
      })}
      onPress={onPress}
      style={['flex-1', 'row', 'align-center', { minHeight: 76 }]}
    >
      {isValve(device) ? (
        <DeroviveDeviceDescription device={device} parts={parts} pictureStyle={pictureSize} style="mh-0" />
      ) : (
        <DeviceDescription
          device={device}
          active={isActive}
          parts={isGroup ? parts.filter(part => part !== 'mac_address') : parts}
          image={{ style: pictureSize, useDefaultImage: device.type === 'flood_sensor' }}
          style="mh-0"
        />
      )}
      {opens && <Icon name="chevron-right" style="text-muted" accessibilityLabel="" />}
      {isSelected !== undefined && (
        <Icon
          name={isSelected ? 'check-circle' : 'radio-button-off'}
          style={isSelected ? 'text-leaf' : 'text-muted'}
          accessibilityLabel=""
        />
      )}
    </Pressable>
    {action}
  </View>
);
