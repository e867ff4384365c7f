/*
 * Checks that ids are found in several forms of address, and that only plain ids get a player.
 */
import { expect, it } from 'vitest';
import { playerUrl, videoIdOf } from './video-page';

// In the fourth address a quote follows the a, where only / ? & # or the end may.
it.each([
  ['https://www.youtube.com/watch?v=aB3-_x9&t=10s', 'aB3-_x9'],
  ['https://youtu.be/aB3-_x9?si=share', 'aB3-_x9'],
  ['https://www.youtube.com/embed/aB3-_x9/', 'aB3-_x9'],
  ['https://www.youtube.com/watch?v=a"onload=x', undefined],
  ['https://www.youtube.com/', undefined],
  ['no address', undefined],
])('%s shows %s', (url, id) => expect(videoIdOf(url)).toBe(id));

it.each(['../login', 'a?b=c', 'a b', '', undefined])('plays nothing for "%s"', id =>
  expect(playerUrl(id)).toBeUndefined(),
);
