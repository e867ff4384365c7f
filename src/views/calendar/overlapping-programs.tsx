/*
 * Shows a card for programs that water at the same time, if the configuration and the device both
 * allow it. What it shows comes from the fixed list below, not from the device, which serves just
 * to decide whether there is a card.
 */
import { Text, View } from '@/components/core';
import { fromIso, toLocaleString } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import { ProgramCircle } from '@/components/svg';
import { deviceIsa } from '@/models/device-models';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Controllers can't tell yet which programs overlap: until they do, developers see how it is going to look. */
const overlaps = [{ id: '1', programs: ['A', 'B'], start: '14:00' }] as const;

/** Which programs of a controller water at the same time. */
export function OverlappingPrograms({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  // The read stands before the && so that its hook runs on every render; the device's feature is
  // looked up after the switch is found on.
  const isOn =
    useRead('config.overlap-enabled?') === true && deviceIsa(device, 'device-feature/overlapping-programs');
  // The hooks have run by here, so leaving early doesn't change their order.
  if (!isOn) return null;
  return overlaps.map(({ id, programs: [first, second], start }) => (
    <View key={id} style={['card', 'row', 'align-center', { gap: 12 }]}>
      <View style="row">
        <ProgramCircle program={first} style={{ zIndex: 1, marginEnd: -3 }} />
        <ProgramCircle program={second} style={{ marginStart: -3 }} />
      </View>
      <View style="flex-1">
        <Text>
          {t(
            'calendar.overlap-programs-format',
            first,
            second,
            toLocaleString(fromIso(start), 'TIME_SIMPLE'),
          )}
        </Text>
        <Text style="caption">
          NOTE: this is a visual thing only on dev. Work still needs to be done on firmware.
        </Text>
      </View>
    </View>
  ));
}
