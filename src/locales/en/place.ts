/** Where a garden is: as an address, or as a point on the map. */
export const place = {
  street: 'Street',
  'line-2': 'Address line 2',
  'address.line-2-example': 'Apt, building',
  'address.city': 'City',
  'address.state': 'State',
  'address.postal_code': 'Postal code',
  'address.country': 'Country',
  'address.need-to-know-postal-code': 'We need the postal code to check the weather there.',
  'address.location': 'Location',
  'address.use-current-location': 'Use my location',
  'address.getting-location': 'Finding your location…',
  'address.getting-location-error':
    'Your phone can’t find your location. Check that location is turned on and that this app can use it.',
  'address.gps-accuracy': 'Please check the address: your phone can be a few houses off.',
  'address.move-the-map': 'Move the map until the pin is right.',
  'address.no-such-place': 'From %1$s to %2$s',
  latitude: 'Latitude',
  longitude: 'Longitude',
} as const;
