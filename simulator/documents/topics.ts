/*
 * Keeps short explanations in a table and serves them through a single route, where the last part
 * of the address is the key. The handler looks the topic up, refuses what it doesn't find, and
 * lets the shared page function build the HTML around the rest.
 */
import type { Call, Routes } from '../http/routes';
import { notFound } from '../cloud/refusal';
import { page } from './pages';

/** What the maker explains on pages of their own. */
const topics: Readonly<Record<string, readonly [title: string, text: string]>> = {
  programming: [
    'Programs',
    'A program waters the zones that you choose, on the days and at the times that you choose. You can have several.',
  ],
  'sprinkler-type': [
    'Sprinklers',
    'Let the zone run for a minute. Streams that turn are rotors, a standing fan is a spray head, drops are a drip line.',
  ],
  'soil-type': [
    'Soil',
    'Take a handful of damp soil and press it. Sand falls apart, loam crumbles, clay stays a lump and shines.',
  ],
  'plant-type': [
    'Plants',
    'Choose what covers most of the zone. If they mix, choose those that need most water.',
  ],
  'slope-type': [
    'Slopes',
    'Lay a board of one metre on the ground and level it. The gap below its end, in centimetres, is the slope in percent.',
  ],
  sunlight: ['Sun and shade', 'Count the hours of direct sun on a day in June. More than six are full sun.'],
  rainfall: [
    'Rainfall',
    'Under trees and eaves much of the rain never reaches the ground. Choose how much does.',
  ],
  'drought-settings': [
    'Drought',
    'The higher the level, the less your timer waters. Plants live on, with fewer flowers.',
  ],
  'advanced-details': [
    'Figures of a zone',
    'They describe how much water the soil holds and how fast the plants use it. Your timer plans with them.',
  ],
  'schedule-adjustments': [
    'Adjustments',
    'You can change how long a zone waters and how many days lie between. The timer goes on from there.',
  ],
  'adjust-run-time': [
    'Run time',
    'It is the time that your sprinklers need to fill the soil again. The less even they water, the longer it takes.',
  ],
  'adjust-interval-days': [
    'Days between waterings',
    'Your timer waits until the plants have used the water that you let them use. In summer that is sooner.',
  ],
  'smart-watering': [
    'Smart watering',
    'It reckons how much water your plants have left, and waters before they run short. Rain and heat count.',
  ],
  'catch-cups': [
    'Measuring cups',
    'Put one beside each sprinkler and one halfway between two, away from walls. Any straight glass will do as well.',
  ],
  'catch-cups-video': ['Measuring with cups', 'Here a film would show how it goes.'],
  'which-device': [
    'Which device do I have?',
    'Each device has a label at its back or below it. Its code begins with two or three letters, such as RK, DP or TL.',
  ],
  'device-group': [
    'Device groups',
    'Devices in a group reach the cloud through one hub. They have to be near it.',
  ],
  'device-sharing': [
    'Sharing a device',
    'Make a code and send it to somebody. With it they use your device from their own phone, until you end that.',
  ],
};

/**
 * A new topic needs just an entry in the table, no route of its own. Its key becomes part of a
 * public address, and help articles may link there, as one does to "programs"; renaming a key
 * therefore breaks links to the old one.
 */
export const topicRoutes: Routes<Call> = {
  'GET /help/topics/:topic': ({ params }) => {
    // 'soil-type' gives the pair of the title 'Soil' and its text. A parameter that isn't there is
    // looked up as an empty key, which the table doesn't have.
    const topic = topics[params.topic ?? ''];
    // This has to stand before the pair is read, since an unknown topic has no title or text to
    // take.
    if (!topic) throw notFound();
    // The title goes to the browser's title and to the heading. The text is put into the page as
    // HTML without being escaped, so a "<" in a topic would be read as markup; the paragraph
    // around it is added here because page adds none.
    return page(topic[0], `<p>${topic[1]}</p>`);
  },
};
