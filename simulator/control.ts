/*
 * Requests under /control are turned into actions on one running simulator, which all the handlers
 * share. Most of them pass the call to a small function that checks the fields it needs and then
 * changes faults, clock, habits, devices or records; a field that does not fit ends the call with
 * a thrown refusal. The control page draws itself from the answer of /control/garden. The states
 * and deeds listed there come from the same tables in which the handlers look names up, so a new
 * entry shows up without further work.
 */
import type { Call, Routes } from './http/routes';
import { type Faults, cloudFaults, deviceFaults, phoneFaults } from './faults';
import { badField, notFound } from './cloud/refusal';
import { conditions, resetByHand, unboxByName } from './devices/boxes';
import { isStateName, showState, states } from './devices/states';
import type { SimulatedDevice } from './devices/device';
import type { Simulator } from './simulator';
import { controlPage } from './control-page';
import { hasOwnWifi } from './own-wifi/own-wifi';
import { models } from './devices/models';
import { textOf } from './http/fields';
import { wifi } from './wifi/networks';

type Fault = Parameters<Faults['add']>[0];

/** A fault as a person writes it: a device goes by its name, too. */
function faultFrom({ body }: Call, simulator: Simulator): Fault {
  // Phone faults are looked for first, so such a name wins even when the body also holds a device
  // or a path, and both are then dropped.
  const ofPhone = phoneFaults.find(name => name === body.fault);
  if (ofPhone !== undefined) return { phone: true, fault: ofPhone };
  const isOfDevice = typeof body.device === 'string';
  if (!isOfDevice && typeof body.path !== 'string') throw badField('path', "can't be blank without a device");
  const names: readonly unknown[] = isOfDevice ? deviceFaults : cloudFaults;
  if (!names.includes(body.fault)) throw badField('fault', `must be one of ${names.join(', ')}`);
  const fault = body as unknown as Fault;
  // A device may be given by name, but the fault keeps its MAC address, the form in which the
  // control page compares faults with devices.
  return 'device' in fault ? { ...fault, device: simulator.device(fault.device).mac } : fault;
}

function setClock({ body }: Call, { clock }: Simulator) {
  // The new speed is set before the clock is advanced. Both fields are optional, and a call with
  // neither just reads the clock.
  if (typeof body.speed === 'number') clock.speed = body.speed;
  if (typeof body.advance === 'number') clock.advance(body.advance);
  return { now: clock.iso(), speed: clock.speed };
}

function setHabits({ body }: Call, { habits }: Simulator) {
  // Going through the habits instead of the body means that unknown names are ignored.
  for (const [name, usual] of Object.entries(habits)) {
    const wanted = body[name];
    if (wanted === undefined) continue;
    // The present value sets the type: where a number stands, the text "400" is refused. Habits
    // earlier in the loop have been changed by then and stay so.
    if (typeof wanted !== typeof usual) throw badField(name, `must be a ${typeof usual}`);
    Object.assign(habits, { [name]: wanted });
  }
  return habits;
}

function setState({ body: { state, device, second } }: Call, simulator: Simulator) {
  if (!isStateName(state)) throw badField('state', `must be one of ${Object.keys(states).join(', ')}`);
  const options = {
    device: typeof device === 'string' ? device : undefined,
    second: typeof second === 'number' ? second : undefined,
  };
  return { device_id: showState(simulator, state, options) };
}

/** Writes to the phones of those who may use the device; a "title" and a "message" replace the texts of the app. */
function push({ body: { device, text, words, ...plain } }: Call, { pushes, tables }: Simulator) {
  const record = tables.devices.all.find(({ id, name }) => device === id || device === name);
  if (!record) throw notFound();
  const news = { text: textOf(text), words: Array.isArray(words) ? words.map(String) : [] };
  // Whatever is left of the body besides device, text and words goes along as text, which is how a
  // title or a message gets through.
  const more = Object.entries(plain).map(([key, value]) => [key, textOf(value)]);
  return { phones: pushes.tell(record, news, Object.fromEntries(more)) };
}

/** Puts a device beside the phones that is to be set up, such as "rk42" or "jnv:no-sim". */
function unpack({ body }: Call, simulator: Simulator) {
  try {
    return { mac_address: unboxByName(simulator, textOf(body.device)).mac };
  } catch (failure) {
    // Any failure while unboxing, such as an unusable name, is reported as a problem with the
    // device field.
    throw badField('device', String(failure));
  }
}

/** Takes the phones into the Wi-Fi of a timer; back home, when none is named. */
function joinWifi({ body }: Call, simulator: Simulator) {
  // With no device in the body the timer is undefined, and joining undefined takes the phones
  // home; the control page sends an empty body for that.
  const timer = typeof body.device === 'string' ? simulator.device(body.device) : undefined;
  if (timer && !hasOwnWifi(timer)) throw badField('device', 'has no Wi-Fi of its own');
  simulator.ownWifi.join(timer);
}

/** What somebody else does with the same device. */
const deeds: Readonly<Record<string, (device: SimulatedDevice, simulator: Simulator) => void>> = {
  // The command goes straight to the device and not through an app's connection, so it is not
  // listed under /control/commands.
  waters: device =>
    device.obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 1, run_time: 5 }] }),
  stops: device => device.obey({ event: 'stop_watering' }),
  renames: ({ mac }, { tables }) => {
    const record = tables.devices.all.find(({ mac_address }) => mac_address === mac);
    // Only the cloud's record changes, and each call adds to the name: "Front" becomes "Front by
    // Kim", then "Front by Kim by Kim".
    if (record) tables.devices.merge(record.id, { name: `${record.name} by Kim` });
  },
};

function letKim({ body }: Call, simulator: Simulator) {
  // Searching the entries finds own keys only; indexing with a name such as "toString" would yield
  // an inherited function.
  const deed = Object.entries(deeds).find(([name]) => name === body.deed)?.[1];
  if (!deed) throw badField('deed', `must be one of ${Object.keys(deeds).join(', ')}`);
  deed(simulator.device(textOf(body.device)), simulator);
}

/** What tests do with the simulator at hand, people can do over HTTP. */
export const controlRoutes = (simulator: Simulator): Routes<Call> => ({
  'GET /control': controlPage,
  'GET /control/garden': () => ({
    now: simulator.clock.iso(),
    speed: simulator.clock.speed,
    faults: simulator.faults.all,
    states: Object.keys(states),
    habits: simulator.habits,
    deeds: Object.keys(deeds),
    joined: simulator.ownWifi.timer?.mac,
    models: Object.keys(models),
    conditions: Object.keys(conditions),
    wifi: Object.values(wifi),
    devices: simulator.devices.map(device => {
      // Device and record are matched by MAC address. A device without a record is shown under its
      // hardware version and as not connected.
      const record = simulator.tables.devices.all.find(({ mac_address }) => mac_address === device.mac);
      return {
        name: record?.name ?? device.state.hardware_version,
        mac_address: device.mac,
        is_connected: record?.is_connected ?? false,
        ...(hasOwnWifi(device) && { has_own_wifi: true }),
      };
    }),
  }),
  'POST /control/reset': () => simulator.reset(),
  'GET /control/requests': () => simulator.requests,
  'GET /control/commands': () => simulator.sockets.heard,
  'GET /control/mails': () => simulator.accounts.mails,
  'POST /control/clock': call => setClock(call, simulator),
  'POST /control/faults': call => void simulator.faults.add(faultFrom(call, simulator)),
  'POST /control/habits': call => setHabits(call, simulator),
  'POST /control/state': call => setState(call, simulator),
  'POST /control/box': call => unpack(call, simulator),
  /** Somebody holds the device's button until it has forgotten everything. */
  'POST /control/button': ({ body }) => resetByHand(simulator.device(textOf(body.device))),
  'POST /control/kim': call => letKim(call, simulator),
  'POST /control/wifi': call => joinWifi(call, simulator),
  'POST /control/push': call => push(call, simulator),
  'DELETE /control/faults': call =>
    call.body.fault === undefined
      ? simulator.faults.clear()
      : simulator.faults.remove(faultFrom(call, simulator)),
  'POST /control/records/:table': ({ params, body }) => {
    const table = Object.entries(simulator.tables).find(([name]) => name === params.table)?.[1];
    if (!table) throw notFound();
    // A known id lays the fields over that record, an unknown one makes a record with that id, and
    // without a text as id a new one is generated.
    return table.merge(typeof body.id === 'string' ? body.id : undefined, body);
  },
});
