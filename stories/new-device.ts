import type { App } from './fixtures';
import type { DeviceRecord } from '@/schema/device';
import type { SimulatedDevice } from '@simulator/devices/device';
import { press } from './screen';
import { wifi } from '@simulator/wifi/networks';

/** Lets the new device into the Wi-Fi of the house, or tries to. */
export async function enterPassword({ page }: App, password: string = wifi.home.password): Promise<void> {
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await press(page, 'Connect');
}

/** What the cloud knows of the device. */
export const recordOf = ({ simulator }: App, { mac }: SimulatedDevice): DeviceRecord | undefined =>
  simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac);
