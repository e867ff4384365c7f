/**
 * What the cloud writes to people, by the names that it sends: the device's name is the first argument. It reaches
 * them while the app is closed, so every language has all of it.
 */
export const push = {
  /** What the phone's settings call all of these. */
  'push.channel': 'News from your garden',

  'push.flood-alarm.title': 'Water on the floor',
  'push.flood-alarm.body': '%1$s found water. Please check right away.',
  'push.high-temp-alarm.title': 'Too warm',
  'push.high-temp-alarm.body': '%1$s: it’s warmer there than it should be.',
  'push.low-temp-alarm.title': 'Too cold',
  'push.low-temp-alarm.body': '%1$s: it’s colder there than it should be. Pipes could freeze.',
  'push.alarm-over.title': 'All is well again',
  'push.alarm-over.body': '%1$s: the alarm is over.',

  'push.zone-fault.title': 'Zone problem',
  'push.zone-fault.body': '%1$s has a wiring problem. Zones to check: %2$s.',
  'push.pump-fault.title': 'Pump problem',
  'push.pump-fault.body': '%1$s found a problem with the pump or master valve.',
  'push.battery-fault.title': 'Dead battery',
  'push.battery-fault.body': '%1$s can’t power its valves anymore. Please put in new batteries.',
  'push.accessory-fault.title': 'Module problem',
  'push.accessory-fault.body': '%1$s isn’t getting an answer from a valve module.',
  'push.high-flow.title': 'High flow',
  'push.high-flow.body': '%1$s: more water flowed than usual. Look for a broken pipe or sprinkler.',
  'push.low-flow.title': 'Low flow',
  'push.low-flow.body': '%1$s: less water flowed than usual. Look for a clogged filter.',
  'push.no-flow.title': 'No flow',
  'push.no-flow.body': '%1$s: no water flowed. Check that the water is turned on.',
  'push.leak.title': 'Leak',
  'push.leak.body': '%1$s: water is flowing even though every valve is closed.',
  'push.device-fault.title': 'Device problem',
  'push.device-fault.body': '%1$s reported a problem. Check its wiring and its power.',

  'push.rain-delay.title': 'Rain delay',
  'push.rain-delay.body': '%1$s won’t water for the next %2$s hours.',
  'push.freeze-delay.title': 'Frost delay',
  'push.freeze-delay.body': 'Frost ahead: %1$s won’t water for the next %2$s hours.',
  'push.watering-in-progress.title': 'Watering',
  'push.watering-in-progress.body': '%1$s has started watering.',
  'push.watering-complete.title': 'All done',
  'push.watering-complete.body': '%1$s has finished watering.',
  'push.mode-auto.title': 'Watering is on',
  'push.mode-auto.body': '%1$s will water as planned.',
  'push.mode-off.title': 'Watering is off',
  'push.mode-off.body': '%1$s won’t water until you turn watering on again.',
};

/**
 * Takes its keys from `push` itself, so a text added there becomes required in every object
 * declared with this type, and leaving one out is a compile error rather than a gap found at run
 * time. The values are widened to `string`, which lets a translation differ from the English
 * wording. It also means that the compiler doesn't look inside a text: a 'push.zone-fault.body'
 * without %2$s still compiles, but no longer has a place for the zones to check. Keep each text's
 * numbered arguments when translating; their order in the sentence may change, since the number
 * picks the argument. `Readonly` blocks assignment at compile time only and doesn't freeze the
 * object.
 */
export type PushTexts = Readonly<Record<keyof typeof push, string>>;
