import { ProtoService } from '@/lib/ble/service/proto-service';
import { bytesToBase64 } from '@/util/bytes';
import { initNetwork } from '@/lib/ble/service/common';

const answer = Uint8Array.from({ length: 20 }, (_, i) => (i < 4 ? 1 : 0));

/** A link to a device that takes everything in at once, and says nothing by itself. */
export async function linkedService(mac_address: string, written: () => void = () => {}) {
  const write = async () => written();
  const service = new ProtoService({
    blm: {
      read: async () => answer,
      write,
      writeWithoutResponse: write,
      startNotification: async () => {},
      disconnect: async () => {},
    },
    mac_address,
    'ble-id': 'p',
    'network-key': bytesToBase64(new Uint8Array(16).fill(7)),
  });
  await initNetwork(service);
  return service;
}
