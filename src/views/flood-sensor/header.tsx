/*
 * Puts together the header of the flood sensor home, with the device switch beside the logo and
 * the chat button inside WaterDrop. SwitchingHeader and the DeviceSwitch within it are given the
 * same route, so a new route has to be set in both.
 */
import { DeviceSwitch, SwitchingHeader } from '@/views/home/header/device-switch';
import { BesideLogo } from '@/views/home/header/beside-logo';
import { ChatButton } from '@/components/buttons/chat-button';
import { View } from '@/components/core';
import { WaterDrop } from '@/components/buttons/water-drop';
import { useT } from '@/locales/core';

/** Says that these are the flood sensors, and leads to the other devices. */
export function FloodSensorHeader() {
  const t = useT();
  return (
    <SwitchingHeader route="fs-home.switch-device">
      <View style="row">
        <BesideLogo>
          <DeviceSwitch name={t('flood-sensors')} route="fs-home.switch-device" />
        </BesideLogo>
        <WaterDrop>
          <ChatButton />
        </WaterDrop>
      </View>
    </SwitchingHeader>
  );
}
