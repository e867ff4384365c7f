/** The zones and their test. */
export const zones = {
  'zone.no-zones': 'Add zones',
  'zone.soil-moisture': 'Soil moisture',
  'zone.serial-number': 'Module %1$s',
  'zone.zone-fault': 'Wiring fault',
  'zone.potentially-over-watering': 'Watered twice',
  'smart-watering-enabled': 'Smart watering is on',

  'add-all': 'Add all',
  'remove-all': 'Remove all',
  'zone.add': 'Add %1$s',
  'zone.remove': 'Remove %1$s',
  'zone.delete-zone': 'Delete %1$s?',
  'zones.delete-one-zones-warning':
    'Its name, photo and settings go too, and no program waters it any more. That happens once you save.',
  'zone.delete-all-zones': 'Delete all zones?',
  'zones.delete-all-zones-warning':
    'Their names, photos and settings go too, and so do all programs. That happens once you save.',
};
