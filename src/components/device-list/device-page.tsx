import {
  type ListedDevice,
  fetchDevices,
  groupDevicesByUser,
  isListComplete,
  isValve,
  leaveDeviceList,
  listDevices,
  refreshDevices,
  selectDevice,
} from '@/data/device-list';
import { MapSelectionFooter, MapSelectionModal } from './map-selection-modal';
import { type ReactNode, useEffect } from 'react';
import { readActiveDeviceId, useRead, useTracked } from '@/db/core';
import { AboveKeyboard } from '../above-keyboard';
import type { DescriptionPart } from '../device/device-description';
import { DeviceRow } from './device-row';
import { DeviceSectionHeader } from './section-header';
import { EmptyList } from '../empty-list';
import { LoadAgain } from '../not-loaded';
import { Section } from '../page/section';
import { SectionCard } from '../lists/section-card';
import { SectionList } from '../lists/section-list';
import { View } from '../view';
import { columnStyle } from '../page/column';
import { navigate } from '@/lib/navigation';
import { useAttempt } from '../attempt';
import { useT } from '@/locales/core';

interface DevicePageProps {
  /** Which kinds of devices it lists; all, when nothing is said. */
  readonly isWanted?: (device: ListedDevice) => boolean;
  /** In place of opening the device's settings. */
  readonly onDevicePressed?: (device: ListedDevice) => void;
  /** An owner's flood sensors share one row. */
  readonly groupFloodSensors?: boolean;
  readonly parts?: readonly DescriptionPart[];
  /** Something floats over the end of the list: the last device can be scrolled clear of it. */
  readonly hasButton?: boolean;
  /** What else can be done here, unless people are choosing. */
  readonly footer?: ReactNode;
  /** What can be done with a device right there, beside its row. */
  readonly action?: (device: ListedDevice) => ReactNode;
}

const defaultParts = ['address', 'status', 'is_connected_icon'] as const;

/** Stands at the end as long as some are missing: nobody shall take them for gone. */
function RestOfList() {
  const isLoading = useRead('forms.device-list.loading?') === true;
  if (useTracked(isListComplete)) return null;
  return (
    <View style="p-16">
      <Section>
        <LoadAgain isLoading={isLoading} onPress={() => void fetchDevices()} />
      </Section>
    </View>
  );
}

/** As long as devices may still come nobody is told that there are none. */
function NothingFound() {
  const t = useT();
  const isSearching = useRead('forms.device-list.search-text') !== undefined;
  if (!useTracked(isListComplete)) return null;
  return isSearching ? (
    <EmptyList title={t('devices.nothing-found')} text={t('devices.nothing-found.text')} />
  ) : (
    <EmptyList title={t('home.no-timers.title')} text={t('home.no-timers.body')} />
  );
}

/** All devices that people can reach, by their owners, to choose one or, for the map, several. */
export function DevicePage({
  isWanted,
  onDevicePressed,
  groupFloodSensors = false,
  parts = defaultParts,
  hasButton = false,
  footer,
  action,
}: DevicePageProps) {
  const sections = useTracked(() => groupDevicesByUser(listDevices(isWanted), groupFloodSensors));
  const activeId = useTracked(readActiveDeviceId);
  const isChoosing = useRead('forms.device-list.multi-select?') === true;
  const selected = useRead('forms.device-list.selected') ?? [];
  const [refreshState, refresh] = useAttempt(refreshDevices);
  useEffect(() => leaveDeviceList, []);

  function press(device: ListedDevice): void {
    if (isValve(device)) {
      navigate('my-tavlo.tavlo-account.derovive-event-devices', { 'derovive-device-id': device.uid });
    } else if (isChoosing) selectDevice(device.id);
    else if (onDevicePressed !== undefined) onDevicePressed(device);
    else navigate('my-tavlo.device-detail', { id: device.id });
  }

  return (
    <>
      <AboveKeyboard>
        <SectionList
          style="flex-1"
          contentContainerStyle={[columnStyle, 'flex-grow-1', 'pv-10', hasButton && { paddingBottom: 100 }]}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          stickySectionHeadersEnabled
          sections={sections}
          keyExtractor={device => `${device.id} ${device['last-accessed'] ?? ''}`}
          renderSectionHeader={section => <DeviceSectionHeader section={section} />}
          renderItem={({ item, index, section }) => (
            <SectionCard index={index} section={section}>
              <DeviceRow
                device={item}
                parts={parts}
                isActive={item.id === activeId}
                isSelected={isChoosing ? selected.includes(item.id) : undefined}
                isGroup={groupFloodSensors && item.type === 'flood_sensor'}
                opens={onDevicePressed === undefined && !isChoosing}
                onPress={() => press(item)}
                action={isChoosing ? undefined : action?.(item)}
              />
            </SectionCard>
          )}
          ListEmptyComponent={<NothingFound />}
          ListFooterComponent={<RestOfList />}
          refreshing={refreshState === 'busy'}
          onRefresh={refresh}
        />
      </AboveKeyboard>
      {isChoosing ? <MapSelectionFooter /> : footer}
      <MapSelectionModal />
    </>
  );
}
