/** What is wrong with a device, and what to do about it. */
export const faults = {
  'home.zone-fault': '%1$s has a wiring problem',
  'home.zone-faults': 'Zones %1$s have a wiring problem',
  'home.several-faults': 'Your timer found %1$s problems',
  'home.see-faults': 'Tap to see what to check',
  'stations-colon-format': 'Zones: %1$s',
  'faults.how-to-clear': 'How to clear it',
  'faults.see-details': 'See details',
  'faults.dismiss.title': 'How to clear an alert',
  'faults.dismiss.body':
    'Fix the problem, then water the zone for a minute. The alert goes away once the timer sees that all is well.',

  'faults.station_fault': 'Wiring problem',
  'faults.station_fault.description':
    'The timer can’t open the valve. Check the wires at the valve and at the timer.',
  'faults.pump_fault': 'Pump problem',
  'faults.pump_fault.description':
    'The timer found a problem with the pump or master valve. Check its wiring, then water a zone to test it.',
  'faults.battery_fault': 'Dead battery',
  'faults.battery_fault.description': 'The battery can’t power the valves anymore. Put in new batteries.',
  'faults.smart_accessory_fault': 'Module problem',
  'faults.smart_accessory_fault.description':
    'A valve module isn’t answering. Check its cable and that it has power.',
  'faults.voltage_boost_circuit_fail': 'Power problem',
  'faults.voltage_boost_circuit_fail.description':
    'The timer doesn’t have enough power to open its valve. Put in new batteries. If that doesn’t help, contact support.',
  'faults.valve_on_high_flow_detected': 'High flow',
  'faults.valve_on_high_flow_detected.description':
    'More water than usual flowed while watering. Look for a broken pipe or sprinkler.',
  'faults.valve_on_low_flow_detected': 'Low flow',
  'faults.valve_on_low_flow_detected.description':
    'Less water than usual flowed while watering. Look for a clogged filter or a valve that is half closed.',
  'faults.valve_on_no_flow_detected': 'No flow',
  'faults.valve_on_no_flow_detected.description':
    'No water flowed while watering. Check that the water is turned on.',
  'faults.valve_off_flow_detected': 'Leak',
  'faults.valve_off_flow_detected.description':
    'Water is flowing even though every valve is closed. Turn the water off and look for a leak.',
  'faults.general_fault': 'Device problem',
  'faults.general_fault.description': 'The device reported a problem. Check its wiring and its power.',
};
