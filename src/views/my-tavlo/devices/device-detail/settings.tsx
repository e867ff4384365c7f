import { type SettingName, settingsOf } from '@/data/device-settings/rows';
import type { ComponentType } from 'react';
import type { DeviceRecord } from '@/schema/device';
import { Section } from '@/components/core';
import { connectionRows } from './rows/connection';
import { floodSensorRows } from './rows/flood-sensor';
import { peopleRows } from './rows/people';
import { seasonRows } from './rows/season';
import { timerRows } from './rows/at-device';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';
import { weatherRows } from './rows/weather';

type SettingRow = ComponentType<{ readonly device: DeviceRecord }>;

/** What each setting looks like. Which devices have it, and where it stands, says `settingRules`. */
const rows: Readonly<Record<SettingName, SettingRow>> = {
  ...floodSensorRows,
  ...timerRows,
  ...weatherRows,
  ...seasonRows,
  ...peopleRows,
  ...connectionRows,
};

/** Such a section has one row, which says what it is about: it needs no heading. */
const saysItself = (section: string) => section === 'mode' || section === 'notes';

/** All that can be set of the device, in cards by what it is about. */
export function DeviceSettings({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const sections = useTracked(() => settingsOf(device));
  return sections.map(({ section, settings }) => (
    <Section key={section} title={saysItself(section) ? undefined : t(`device-details.section.${section}`)}>
      {settings.map(name => {
        const SettingRow = rows[name];
        return <SettingRow key={name} device={device} />;
      })}
    </Section>
  ));
}
