/*
 * Shows the round buttons, weather signs and zone pictures of the app as specimens. Weekdays and
 * Tiles keep state of their own and answer to presses, the first with many choices and the second
 * with one. The other buttons share a handler that does nothing, so they can be pressed without
 * effect.
 */
import {
  CircleButton,
  FlexCircleButton,
  ProgramCircle,
  WeatherIcon,
  WeekdayButton,
  ZoneImageCircleButton,
} from '@/components/svg';
import { View, ZoneImage } from '@/components/core';
import { Section } from './section';
import { useState } from 'react';

const row = ['row', 'wrap', 'align-center', { gap: 12 }] as const;
/**
 * The full name is key, spoken label and chosen value at once, and its first two letters are what
 * is seen. One letter would not do, as Tuesday and Thursday or Saturday and Sunday would look
 * alike.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const programs = ['A', 'B', 'C', 'D', 'E', 'manual'];
const weathers = ['sunny', 'partly_cloudy', 'cloudy', 'windy', 'rain', 'snow', 'unknown'];
const nothing = () => {};

function Weekdays() {
  const [days, setDays] = useState(['Monday', 'Thursday']);
  // Builds a new array each time, since React takes the same array for no change. The order is
  // that of pressing, not of the week: from Monday and Thursday, pressing Monday twice leaves
  // Thursday, Monday. That does no harm, because the list is only asked whether it includes a day.
  const toggle = (day: string) =>
    setDays(days.includes(day) ? days.filter(other => other !== day) : [...days, day]);
  return (
    <View style="row">
      {weekdays.map(day => (
        <WeekdayButton
          key={day}
          accessibilityLabel={day}
          label={day.slice(0, 2)}
          selected={days.includes(day)}
          onPress={() => toggle(day)}
        />
      ))}
    </View>
  );
}

/** A choice among tiles that are as high as what stands in them. */
function Tiles() {
  // A single value, so one tile is chosen at any time, and pressing the chosen tile again leaves
  // it chosen.
  const [chosen, setChosen] = useState('rain');
  return (
    <View style={['row', { gap: 20 }]}>
      {(['sunny', 'rain', 'snow'] as const).map(weather => (
        <View key={weather} style="flex-1">
          <FlexCircleButton
            accessibilityLabel={weather}
            selected={weather === chosen}
            style={weather === chosen ? 'bg-leaf-ground' : 'bg-track'}
            onPress={() => setChosen(weather)}
          >
            <WeatherIcon weather={weather} size={48} />
          </FlexCircleButton>
        </View>
      ))}
    </View>
  );
}

/**
 * The pictures belong to a made-up device, 'gallery', the id that the first timer among the
 * watering dials also bears. Zones 1 to 3 stand as plain images and zone 4 as a round button.
 */
export const Circles = () => (
  <Section title="Round buttons and signs">
    <View style={[row, 'justify-center']}>
      <CircleButton
        accessibilityLabel="Cancel"
        icon="close"
        style={['bg-track', 'text-text']}
        onPress={nothing}
      />
      <CircleButton accessibilityLabel="Start" icon="play" size={64} onPress={nothing} />
      <CircleButton
        accessibilityLabel="Stop"
        icon="close"
        style={['bg-stop', 'text-white']}
        onPress={nothing}
      />
      <CircleButton accessibilityLabel="Not possible now" icon="play" disabled onPress={nothing} />
    </View>
    <Weekdays />
    <View style={row}>
      {programs.map(program => (
        <ProgramCircle key={program} program={program} />
      ))}
    </View>
    <View style={row}>
      {weathers.map(weather => (
        <WeatherIcon key={weather} weather={weather} size={30} />
      ))}
    </View>
    <Tiles />
    <View style={row}>
      {[1, 2, 3].map(zone => (
        <ZoneImage key={zone} device="gallery" zone={zone} style={{ width: 72, height: 72 }} />
      ))}
      <ZoneImageCircleButton
        accessibilityLabel="Photo of zone 4"
        deviceId="gallery"
        station={4}
        radius={30}
        onPress={nothing}
      />
    </View>
  </Section>
);
