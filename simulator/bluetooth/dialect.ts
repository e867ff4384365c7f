import { Envelopes, wrap } from './protobuf/envelopes';
import { decode, encode } from './mesh/bits';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { Frame } from './frames';
import { MeshCommands } from './mesh/commands';
import type { SimulatedDevice } from '../devices/device';
import { commandsIn } from './protobuf/commands';
import { messageFlags } from '@/lib/protocol/ble';
import { messageFor } from './protobuf/events';
import { sayInMesh } from './mesh/events';

/** What a device makes of a frame. */
interface Heard {
  /** Commands that are complete now. */
  readonly commands: readonly DeviceCommand[];
  /** What it says at once, before it does anything. */
  readonly reply?: Frame | undefined;
}

/** How a device puts things. */
export interface Dialect {
  readonly hear: (frame: Frame) => Heard;
  /** How it says this; some things it says only to the cloud. */
  readonly say: (event: DeviceEvent) => Frame | undefined;
}

function protobufOf(device: SimulatedDevice): Dialect {
  const type = messageFlags.protobuf;
  const envelopes = new Envelopes();
  return {
    hear: frame => {
      const messages = frame.type === type ? envelopes.add(frame.body) : [];
      return { commands: messages.flatMap(message => commandsIn(message, device.state)) };
    },
    say: event => {
      const message = messageFor(event, device.state, device.clock.now());
      return message && { type, body: wrap(message) };
    },
  };
}

function meshOf(device: SimulatedDevice): Dialect {
  const type = messageFlags.mesh;
  const commands = new MeshCommands();
  let seq = 0;
  return {
    hear: frame => {
      const message = frame.type === type ? decode(frame.body) : undefined;
      if (message === undefined) return { commands: [] };
      const isWrite = message.command === 'write';
      return {
        commands: commands.in(message, device.state),
        reply: isWrite ? { type, body: encode({ ...message, command: 'write-ack' }) } : undefined,
      };
    },
    say: event => {
      const [id, payload] = sayInMesh(event, device.state, device.clock.now()) ?? [];
      if (id === undefined || payload === undefined) return undefined;
      seq = (seq + 1) % 64;
      return {
        type,
        body: encode({ seq, command: 'write', 'message-id': id, destination: 'gatt-device', payload }),
      };
    },
  };
}

/** The first hose timers with a flow meter share a mesh, and speak as it does. */
export const dialectOf = (device: SimulatedDevice): Dialect =>
  /^DP41A?-/i.test(device.state.hardware_version) ? meshOf(device) : protobufOf(device);
