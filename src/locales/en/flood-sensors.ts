/** Whether all is dry. */
export const floodSensors = {
  'for-you.sensors': 'My sensors',
  'flood-sensor.home.none': 'No flood sensors yet',
  'flood-sensor.home.anywhere': 'Without a room',
  'flood-sensor.battery': 'Battery %1$s',
  'flood-sensor.alert.water-detected': 'Water detected',
  'flood-sensor.alert.no-water-detected': 'Dry',
  'flood-sensor.alert.high-temp-alert': 'Too warm',
  'flood-sensor.alert.low-temp-alert': 'Too cold',
  'flood-sensor.alert.temp-alert': 'Check the temperature',
  'flood-sensor.alert.temp-ok': 'Temperature is fine',
  'flood-sensor.alert.low-battery': 'Low battery',
  'flood-sensor.alert.battery-good': 'Battery is fine again',
  'flood-sensor.alert.device-connected': 'Connected again',
  'flood-sensor.alert.device-disconnected': 'Connection lost',
  'flood-sensor.alert.unknown-alert': 'Something was reported that this version of the app doesn’t know',
  'no-past-alerts': 'Nothing was reported yet',
};
