/*
 * The words that a device can be asked for: its family, how it talks and what it can do. Screens and device flows ask
 * for these, never for a model by its name, so that a new model answers all of them by its card. Behind each word
 * stand those that it implies.
 */
export const abilities = {
  'comm-model/app-connect-method': [],
  'comm-model/wifi': ['comm-model/app-connect-method'],
  /** Has no Bluetooth, but a Wi-Fi of its own. */
  'comm-model/wifi-json': ['comm-model/wifi'],
  'comm-model/ethernet': ['comm-model/app-connect-method'],
  'comm-model/cellular': ['comm-model/app-connect-method'],
  /** By its mobile network it only tells how it is: commands reach it over Bluetooth. */
  'comm-model/cellular-reports': ['comm-model/cellular'],
  'comm-model/ble-mesh': ['comm-model/app-connect-method'],
  'comm-model/bridged-g2': ['comm-model/app-connect-method'],
  'comm-model/ble-protobuf': [],

  'device-feature/basic-programs': [],
  /** Each outlet has a program that a few questions make. */
  'device-feature/one-basic-program': ['device-feature/basic-programs'],
  'device-feature/two-basic-programs': ['device-feature/basic-programs'],
  'device-feature/four-basic-programs': ['device-feature/basic-programs'],
  'device-feature/battery-operated': [],
  'device-feature/ble-key-on-device': [],
  'device-feature/ble-updatable': [],
  /** Its light tells by the way it blinks what is wrong. */
  'device-feature/blink-codes': [],
  'device-feature/coordinate-location': [],
  'device-feature/four-volt-battery': [],
  'device-feature/three-volt-battery': [],
  'device-feature/has-flow-sensor': [],
  'device-feature/has-external-flow-sensor': ['device-feature/has-flow-sensor'],
  'device-feature/has-internal-flow-sensor': ['device-feature/has-flow-sensor'],
  'device-feature/has-preset-runtime': [],
  'device-feature/hose-tap': [],
  'device-feature/hourly-interval': [],
  'device-feature/is-group-programmable': [],
  'device-feature/larger-mtu': [],
  'device-feature/local-display-program-name': [],
  'device-feature/local-display-zone-name': [],
  'device-feature/local-ui-settings': [],
  'device-feature/ui-lights': ['device-feature/local-ui-settings'],
  'device-feature/ui-lockout': ['device-feature/local-ui-settings'],
  /** Waters a large garden: home shows its programs and its faults side by side. */
  'device-feature/many-zones': [],
  'device-feature/master-valve': [],
  'device-feature/mesh-bridge': [],
  /** Can stop to take anything over Bluetooth, until somebody resets it. */
  'device-feature/may-turn-deaf': [],
  'device-feature/network-topology-bridge': [],
  'device-feature/network-topology-client': [],
  'device-feature/not-shareable': [],
  'device-feature/notices-stuck-valve': [],
  'device-feature/ota-v1': [],
  'device-feature/ota-v2': [],
  /** Programs can water at the same time. */
  'device-feature/overlapping-programs': [],
  'device-feature/program-start-and-end-dates': [],
  'device-feature/qarvo': [],
  'device-feature/runs-seconds': [],
  'device-feature/single-zone-timer': [],
  /** Wakes up for its mobile network only at times that people choose. */
  'device-feature/sleep-plan': [],
  /** Modules at its cable measure, open and shut; it tells which ones are there. */
  'device-feature/smart-accessories': [],
  'device-feature/static-ip-firmware-broken': [],
  'device-feature/supports-wpa3': [],
  'device-feature/three-slot-programmable': [],
  'device-feature/uses-mesh': [],
  'device-feature/uses-network-topology': [],
  'device-feature/zone-assignable-rain-sensors': [],
  /** It has as many zones as modules are plugged into it. */
  'device-feature/zone-modules': [],

  'device-model/device': [],
  'device-model/sprinkler-timer': ['device-model/device'],
  'device-model/indoor-timer': ['device-model/sprinkler-timer'],
  'device-model/outdoor-timer': ['device-model/sprinkler-timer'],
  'device-model/bridge': ['device-model/device'],
  'device-model/flood-sensor': ['device-model/device'],
} as const;

/** A family, a way of talking or a feature. */
export type DeviceKeyword = keyof typeof abilities;
