/*
 * Runs countdowns on fake timers and a fixed date, and collects the texts they show and how often
 * they complete. Both records are module variables that start() writes to, so they are emptied
 * before each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { countdownText, startCountdown } from './countdown';
import { noteCloudTime } from '@/util/true-time';

let shown: string[] = [];
let completed = 0;

function start(seconds: number, when?: () => boolean) {
  return startCountdown({
    end: Date.now() + seconds * 1000,
    when,
    onTick: left => shown.push(countdownText(left)),
    onComplete: () => {
      completed++;
    },
  });
}

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2024-05-01T06:00:00Z') });
  shown = [];
  completed = 0;
});

describe('a countdown', () => {
  it('shows what is left at once and every second, and ends once', () => {
    start(2);
    // Runs well past the end, so that a tick or a completion too many would show.
    vi.advanceTimersByTime(10_000);
    expect(shown).toEqual(['0:02', '0:01', '0:00']);
    expect(completed).toBe(1);
    expect(vi.getTimerCount()).toBe(0);
  });

  it('is over at once when its end has passed', () => {
    start(-5);
    expect(shown).toEqual(['0:00']);
    expect(completed).toBe(1);
    expect(vi.getTimerCount()).toBe(0);
  });

  it('stops, with what was left, when its reason is gone', () => {
    let isWatering = true;
    start(60, () => isWatering);
    vi.advanceTimersByTime(2_000);
    isWatering = false;
    vi.advanceTimersByTime(5_000);
    // The third tick still shows 0:57 before it asks the condition, and only then ends the
    // countdown.
    expect(shown.at(-1)).toBe('0:57');
    expect(completed).toBe(1);
  });

  it('leaves no timer behind when its screen goes', () => {
    const stop = start(60);
    stop();
    vi.advanceTimersByTime(120_000);
    expect(completed).toBe(0);
    expect(vi.getTimerCount()).toBe(0);
  });

  it('goes by the clock of the devices, also on a phone whose own is wrong', () => {
    // The cloud's clock is put 600 seconds ahead of the phone's, so an end 602 seconds away by the
    // phone is 2 seconds away.
    noteCloudTime(new Date(Date.now() + 600_000).toUTCString(), Date.now());
    start(602);
    vi.advanceTimersByTime(1_000);
    expect(shown.slice(0, 2)).toEqual(['0:02', '0:01']);
  });
});

// Milliseconds are rounded up to whole seconds before the pattern is chosen: 3,599,001 becomes
// 3,600,000 and gets hours, while 3,599,000 stays 59:59.
it.each([
  [90 * 60_000, '1:30:00'],
  [3_600_000, '1:00:00'],
  [3_599_000, '59:59'],
  [3_599_001, '1:00:00'],
  [400, '0:01'],
  [0, '0:00'],
])('%d ms are %s', (left, text) => expect(countdownText(left)).toBe(text));
