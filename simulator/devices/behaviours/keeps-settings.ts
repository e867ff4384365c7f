/*
 * Takes settings from commands into the device's state, and tells some of them again when asked.
 * Lists are replaced as a whole, though zones and accessories first take over fields from the
 * entry they match; button settings are merged one by one.
 */
import type { Behaviour, SimulatedDevice } from '../device';

const tellModules = (device: SimulatedDevice) =>
  device.say({ event: 'set_smart_accessories', entries: device.state.smart_accessories });

/** Keeps what it is told of its zones, pumps and meters, and when it may sleep. */
export const keepsSettings: Behaviour = {
  hears: {
    // A station missing from the command loses its zone. For one that stays, fields the command
    // leaves out survive: told only { station: 2 }, zone 2 keeps what it had.
    set_station_configs: (device, { stations }) =>
      device.change({
        zones: stations.map(station => ({
          ...device.state.zones.find(zone => zone.station === station.station),
          ...station,
        })),
      }),
    set_pump_configs: (device, { pumps }) => device.change({ pumps }),
    flow_sensor_params: (device, { flow_sensors }) => device.change({ flow_sensors }),
    set_smart_accessories: (device, { smart_accessories }) =>
      device.change({
        smart_accessories: smart_accessories.map(module => ({
          ...device.state.smart_accessories.find(one => one.serial_number === module.serial_number),
          ...module,
        })),
      }),
    sync_request: tellModules,
    set_cellular_sleep_settings: (device, { sleep_settings }) => device.change({ sleep_settings }),
    get_cellular_settings: device =>
      device.say({ event: 'cellular_settings', sleep_settings: device.state.sleep_settings }),
  },
};

/** Its buttons can be locked, and its lights put out. */
export const locksButtons: Behaviour = {
  hears: {
    // Tests for undefined and not for truth, so that false is stored too.
    set_settings: (device, { ui_lockout_enabled, ui_lights_enabled }) =>
      device.change({
        local_ui_settings: {
          ...device.state.local_ui_settings,
          ...(ui_lockout_enabled !== undefined && { ui_lockout_enabled }),
          ...(ui_lights_enabled !== undefined && { ui_lights_enabled }),
        },
      }),
  },
};
