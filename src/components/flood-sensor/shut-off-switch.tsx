/*
 * Reads the names of the owner's valves through a tracked query and draws a switch with those
 * names below its title. Its other props come from the caller and pass straight to Switch.
 */
import { Switch, type SwitchProps } from '../switch';
import type { DeviceRecord } from '@/schema/device';
import { Row } from '../rows/row';
import { Text } from '../text';
import { View } from '../view';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';
import { valvesOfOwner } from '@/data/derovive/shut-off';

interface ShutOffSwitchProps extends SwitchProps {
  readonly sensor: Pick<DeviceRecord, 'user_id'>;
}

/** Whether water at the sensor shuts the valves that it names; or what is missing for that. */
export function ShutOffSwitch({ sensor, ...props }: ShutOffSwitchProps) {
  const t = useT();
  const valves = useTracked(() => valvesOfOwner(sensor).map(({ name }) => name));
  const title = t('flood-sensor.settings.auto-shut-off');
  // With no valve there is nothing to switch, so a plain row explains the setting and the switch
  // props go unused.
  if (valves.length === 0)
    return <Row title={title} text={t('flood-sensor.settings.auto-shut-off-description')} />;
  // logId and style follow the spread, so they win over the caller's.
  return (
    <Switch {...props} logId="auto-shut-off" style={['pv-10', { minHeight: 60 }]}>
      <View style="flex-1">
        <Text style={['base-text', 'semibold']}>{title}</Text>
        <Text style="text-muted">{valves.join(', ')}</Text>
      </View>
    </Switch>
  );
}
