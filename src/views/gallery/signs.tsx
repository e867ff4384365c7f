/*
 * Shows device descriptions, small signs of state and a carousel, all from sample data. Devices
 * and Pages are plain functions of the constants above them. Signs keeps two pieces of state:
 * whether a test runs, which its button turns on and off, and the moment at which the countdown
 * ends.
 */
import {
  AddFab,
  Carousel,
  CountdownClock,
  DeroviveDeviceDescription,
  DeviceDescription,
  LoadingOverlay,
  RssiIcon,
  TestButton,
  Text,
  View,
  ZoneCircle,
} from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { Section } from './section';
import { useState } from 'react';

const nothing = () => {};
const row = ['row', 'wrap', 'align-center', { gap: 14 }] as const;

/**
 * The two records differ on purpose in what they hold: the first has a name, an address, stations
 * and a connection, the second has no name, address or stations and is offline. Both are drawn
 * with the same parts, which shows how a description copes when data is absent.
 */
const devices: readonly DeviceRecord[] = [
  {
    id: 'front',
    name: 'Front garden and the beds along the drive',
    type: 'sprinkler_timer',
    device_model: 'device-model/rk42',
    mac_address: '0a1b2c334455',
    address: { street: 'Via Po 12', city: 'Turin', country: 'Italy' },
    num_stations: 8,
    zones: [{ station: 1 }, { station: 2 }],
    is_connected: true,
  },
  {
    id: 'cellar',
    type: 'flood_sensor',
    device_model: 'device-model/flood-sensor',
    mac_address: '0a1b2c334466',
    is_connected: false,
  },
];

/**
 * Only the record with the id front is marked as active, so both looks appear one below the other.
 */
export const Devices = () => (
  <Section title="Devices">
    {devices.map(device => (
      <DeviceDescription
        key={device.id}
        device={device}
        active={device.id === 'front'}
        parts={['is_connected_icon', 'mac_address', 'address', 'num_stations', 'status']}
      />
    ))}
    <DeroviveDeviceDescription
      device={{
        id: 'v',
        uid: 'DV-100',
        name: 'Main valve',
        type: 'derovive_device',
        user_id: undefined,
        motor_state: 'opened',
        location: { uid: 'home', name: 'Home' },
      }}
      parts={['is_connected_icon', 'address', 'status']}
    />
  </Section>
);

export function Signs() {
  // The button doesn't keep this itself: onTest sets it and onStop clears it, and nothing else
  // here ends a test.
  const [testing, setTesting] = useState(false);
  // The function given to useState runs on the first render alone, so the end stays fixed. Worked
  // out in the body, it would move forward with each render, and a press on the test button would
  // start the countdown afresh. 754,000 ms are 754 s, so the clock starts from 12 minutes and 34
  // seconds.
  const [end] = useState(() => Date.now() + 754_000);
  return (
    <Section title="Signs">
      <View style={row}>
        {[0.1, 0.3, 0.6, 1].map(strength => (
          <RssiIcon key={strength} strength={strength} />
        ))}
        {[1, 7, 48].map(station => (
          <ZoneCircle key={station} station={station} />
        ))}
        <CountdownClock end={end} style="h1" />
      </View>
      <TestButton testing={testing} onTest={() => setTesting(true)} onStop={() => setTesting(false)} />
      <LoadingOverlay loading>
        <View style={['bg-selected', 'r-16', 'p-20']}>
          <Text style="h2">Last watered</Text>
          <Text>Today, 06:24</Text>
        </View>
      </LoadingOverlay>
      <View style={['r-16', 'bg-leaf-ground', 'overflow-hidden', { height: 110 }]}>
        <AddFab accessibilityLabel="Add a device" onPress={nothing} />
      </View>
    </Section>
  );
}

/**
 * The middle text is far longer than the others, so the pages differ in the height they need.
 * Names are the carousel's keys and must differ.
 */
const cards = [
  { name: 'Lawn', text: 'Tomorrow, 06:00' },
  {
    name: 'Vegetable beds',
    text: 'Saturday, 20:30, for 20 minutes in two zones, after the rain delay has ended',
  },
  { name: 'Hedge', text: 'Never' },
];

export const Pages = () => (
  <Section title="Pages">
    <Carousel
      data={cards}
      keyExtractor={({ name }) => name}
      initialHeight={80}
      renderItem={({ name, text }) => (
        <View style={['bg-selected', 'r-16', 'p-16']}>
          <Text style="h2">{name}</Text>
          <Text>{text}</Text>
        </View>
      )}
    />
  </Section>
);
