import { navigate } from '@/navigators/core';

interface OneZoneModalProps {
  readonly deviceId: string;
}

/** Asks how long to water, for a timer with a single zone. */
export function OneZoneModal(_props: OneZoneModalProps) {
  return null;
}

export const showOneZoneModal = (deviceId: string): void =>
  navigate('home.manual-watering-multiple-stations', { device_id: deviceId });
