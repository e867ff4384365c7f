/*
 * Puts together the top of home for one device, from values read in the store by its id.
 * Everything sits inside a frame that is itself pressable and leads to the same route as the name
 * does, so a press beside the name has the same result. Name and status row need a device record;
 * the drop, the chat button and the street line are placed without that check.
 */
import { DeviceSwitch, SwitchingHeader } from './device-switch';
import { Text, View } from '@/components/core';
import { isPro, read, readDevice, useRead, useTracked } from '@/db/core';
import { BatteryStatus } from './battery-status';
import { BesideLogo } from './beside-logo';
import { ChatButton } from '@/components/buttons/chat-button';
import { ConnectionStatus } from '../connection/connection-status';
import { WaterDrop } from '@/components/buttons/water-drop';
import { Weather } from './weather';
import { metaWateringStatus } from '@/data/watering-status';
import { streetOf } from '@/data/device';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

interface HomeHeaderProps {
  readonly deviceId: string;
}

function DeviceName({ deviceId }: HomeHeaderProps) {
  const t = useT();
  // Only a missing name gets the generic one: ?? lets an empty text through as it is.
  const name = useRead(['records', 'devices', deviceId, 'name']) ?? t('device.name.generic');
  return <DeviceSwitch name={name} route="home.switch-device" />;
}

/** Where the garden is, for those who look after many that are called alike. */
function Street({ deviceId }: HomeHeaderProps) {
  // Without pro the record is not even read, and undefined then means no line at all rather than
  // an empty one.
  const street = useTracked(() => (isPro() ? streetOf(readDevice(deviceId)) : undefined));
  if (street === undefined) return null;
  return (
    <Text numberOfLines={1} style={['fs-13', 'text-header-muted', { marginTop: -6, marginBottom: 4 }]}>
      {street}
    </Text>
  );
}

/** Which device this is, how the app reaches it, and today's weather there. */
export function HomeHeader({ deviceId }: HomeHeaderProps) {
  const hasDevice = useTracked(() => read(['records', 'devices', deviceId]) !== undefined);
  // Where home shows the run, Stop lies below it.
  const isShown = useNow(() => metaWateringStatus(readDevice(deviceId)).isWatering);
  // The drop is given the device id only while that device is watering, and undefined at other
  // times.
  return (
    <SwitchingHeader route="home.switch-device">
      <View style="row">
        <BesideLogo>{hasDevice && <DeviceName deviceId={deviceId} />}</BesideLogo>
        <WaterDrop besides={isShown ? deviceId : undefined}>
          <ChatButton />
        </WaterDrop>
      </View>
      <Street deviceId={deviceId} />
      {hasDevice && (
        <View style={['row', 'align-center', 'wrap', { columnGap: 16 }]}>
          <ConnectionStatus deviceId={deviceId} />
          <BatteryStatus deviceId={deviceId} />
          <Weather deviceId={deviceId} />
        </View>
      )}
    </SwitchingHeader>
  );
}
