/** Where a garden is: as an address, or as a point on the map. */
export const place = {
  street: 'Street',
  'line-2': 'Second line',
  'address.line-2-example': 'Flat, building',
  'address.city': 'City',
  'address.state': 'State',
  'address.postal_code': 'Postal code',
  'address.country': 'Country',
  'address.location': 'Place',
  'address.use-current-location': 'Use where I am now',
  'address.getting-location': 'Finding out where you are…',
  'address.getting-location-error':
    'Your phone can’t tell where you are. Check that its location is on and that this app may use it.',
  'address.gps-accuracy': 'Please check the address: your phone can be a few houses off.',
  'address.move-the-map': 'Move the map until the pin is right, then tap Set.',
  latitude: 'Latitude',
  longitude: 'Longitude',
} as const;
