/** What an iPhone says where it asks whether the app may use something. */
export const phone = {
  NSBluetoothAlwaysUsageDescription: 'The app uses Bluetooth to find your timers and to talk to them.',
  NSCameraUsageDescription: 'Take pictures of your zones, or scan the code on a new timer.',
  NSPhotoLibraryUsageDescription: 'Choose pictures of your zones and devices.',
  NSLocationWhenInUseUsageDescription:
    'Your location helps the app find timers near you and get them the right local weather.',
  NSLocalNetworkUsageDescription: 'While you set up a timer, the app talks to it over its own Wi-Fi.',
};
