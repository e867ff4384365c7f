/*
 * Shows the plugged-in modules of a device and lets people choose the zones each one drives, or
 * remove a module. The list comes from the device record until the first edit; from then on a
 * local copy is shown, which each tap replaces as a whole through `withStation` or
 * `withoutModule`. Saving sends that copy with `saveModules` and then drops it, so the record
 * shows again. The button stays disabled while nothing is edited, while `accessoryProblems` finds
 * something, or while a save runs.
 */
import { Button, Notice, Page, Screen, Text, TextButton, View } from '@/components/core';
import {
  accessoryProblems,
  saveModules,
  stationCount,
  withStation,
  withoutModule,
} from '@/data/device-settings/accessories';
import { read, useRead } from '@/db/core';
import { CircleButton } from '@/components/circles/circle-button';
import type { RouteTable } from '@/schema/routes';
import type { SmartAccessory } from '@/schema/device';
import { getSmartAccessories } from '@/data/socket/writer';
import { useAttempt } from '@/components/attempt';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface ModuleProps {
  readonly module: SmartAccessory;
  /**
   * How many zone buttons to draw. Stations count from zero and labels from one: a total of 6
   * gives the stations 0 to 5, labelled 1 to 6, and `onStation` gets the number that counts from
   * zero.
   */
  readonly total: number;
  readonly onStation: (station: number) => void;
  readonly onRemove: () => void;
}

function Module({ module, total, onStation, onRemove }: ModuleProps) {
  const t = useT();
  const { stations_map = [], stations_present = [], is_connected, firmware_version } = module;
  // Only a bitmap of exactly 0 makes it a module for valves. Any other value gives it the title of
  // a flow sensor, and neither zone buttons nor a warning about their number.
  const drivesValves = module.flow_sensor_bitmap === 0;
  // Only the counts are compared, not which stations they are. With 4 stations present and 3
  // mapped, the warning names 4 and 3; it goes away when both counts are equal.
  const isComplete = stations_map.length === stations_present.length;
  return (
    <View style={['card', { gap: 8 }]}>
      <Text accessibilityRole="header" style={['base-text', 'bold']}>
        {t(
          drivesValves
            ? 'device-details.smart-accessory-config.module-type'
            : 'device-details.smart-accessory-config.module-flow-sensor',
          stations_present.length,
        )}
      </Text>
      <Text style="text-muted">
        {t('zone.serial-number', module.serial_number)}
        {'\n'}
        {t(
          is_connected === true
            ? 'device-details.smart-accessory-config.module-connected'
            : 'device-details.smart-accessory-config.module-disconnected',
        )}
        {'\n'}
        {t('device-details.smart-accessory-config.module-software', firmware_version ?? t('unknown'))}
      </Text>
      {drivesValves && !isComplete && (
        <Notice look="warning">
          {t(
            'device-details.smart-accessory-config.error.extra-zones-count',
            stations_present.length,
            stations_map.length,
          )}
        </Notice>
      )}
      {drivesValves && (
        <>
          <Text>{t('device-details.smart-accessory-config.module-instructions')}</Text>
          <View style={['row', 'wrap', { gap: 8 }]}>
            {Array.from({ length: total }, (_, station) => (
              <CircleButton
                key={station}
                size={44}
                logId="module-station"
                accessibilityLabel={t('zone-x', station + 1)}
                selected={stations_map.includes(station)}
                style={
                  stations_map.includes(station)
                    ? ['bg-dark-blue', 'text-white']
                    : ['bg-selected', 'text-text']
                }
                onPress={() => onStation(station)}
              >
                {station + 1}
              </CircleButton>
            ))}
          </View>
        </>
      )}
      <TextButton logId="remove-module" textStyle="text-alarm" onPress={onRemove}>
        {t('device-details.smart-accessory-config.module-remove')}
      </TextButton>
    </View>
  );
}

/** Which zones each plugged-in module drives. The device itself keeps that, and says when it has taken it. */
export function SmartAccessoriesScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.smart-accessory-configuration']) {
  const t = useT();
  const reported = useRead(['records', 'devices', id, 'smart_accessories']) ?? [];
  // Undefined means that nothing has been edited, which is not the same as an empty list: that is
  // what remains when the last module is removed, and it can still be saved. While a copy is held,
  // new reports from the device do not show.
  const [edited, setEdited] = useState<readonly SmartAccessory[]>();
  const [isSaved, setSaved] = useState(false);
  const modules = edited ?? reported;
  const problems = accessoryProblems(modules);
  // Every edit goes through here, so that the saved notice never stands above changes that came
  // after it. Undefined throws the edits away and brings back the reported list.
  const change = (next: readonly SmartAccessory[] | undefined) => {
    setSaved(false);
    setEdited(next);
  };
  // If `saveModules` throws, the lines after it do not run: the edits stay on the screen, and the
  // button can send them again.
  const [state, save] = useAttempt(async signal => {
    setSaved(false);
    await saveModules(id, modules, signal);
    // An attempt that was given up must not touch the state, or it would drop edits and claim
    // success for a save nobody waits for any more.
    if (signal.aborted) return;
    setEdited(undefined);
    setSaved(true);
  });
  // Runs each time the screen gets the focus and asks the device for its modules, provided its
  // record is there. The answer is not used here: the list is read from the record. A failed
  // request is passed over, and what was last reported stays on the screen.
  const ask = () => {
    if (read(['records', 'devices', id]) !== undefined) void getSmartAccessories(id).catch(() => {});
  };
  return (
    <Screen focus={ask}>
      <Page
        footer={
          <Button
            logId="save-accessories"
            disabled={edited === undefined || problems.length > 0 || state === 'busy'}
            onPress={save}
          >
            {t(state === 'busy' ? 'saving' : 'save')}
          </Button>
        }
      >
        <Text style={['text-muted', 'ph-4']}>{t('device-details.smart-accessory-config.instructions')}</Text>
        {isSaved && <Notice look="leaf">{t('device-details.smart-accessory-config.saved-text')}</Notice>}
        {state === 'failed' && <Notice>{t('device-details.smart-accessory-config.not-saved')}</Notice>}
        {problems.map(problem => (
          <Notice key={problem} look="warning">
            {t(`device-details.smart-accessory-config.error.${problem}`)}
          </Notice>
        ))}
        {modules.map(module => (
          <Module
            key={module.serial_number}
            module={module}
            total={stationCount(modules)}
            onStation={station => change(withStation(modules, module.serial_number, station))}
            onRemove={() => change(withoutModule(modules, module.serial_number))}
          />
        ))}
        {edited !== undefined && (
          <TextButton logId="reset-accessories" onPress={() => change(undefined)}>
            {t('device-details.smart-accessory-config.start-again')}
          </TextButton>
        )}
      </Page>
    </Screen>
  );
}
