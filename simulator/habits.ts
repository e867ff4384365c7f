const minuteMs = 60_000;

/** How the world around the app is while nothing in particular goes wrong. */
export interface Habits {
  /** How long the cloud takes to answer, at least. */
  answersAfterMs: number;
  /** How long the cloud goes on believing in a device that is gone without a word. */
  noticesLossAfterMs: number;
  /** Somebody else uses the same devices. */
  hasCompany: boolean;
}

/** A world that tests can move step by step. */
export const calm: Habits = { answersAfterMs: 0, noticesLossAfterMs: 0, hasCompany: false };

/** The world as people have it. */
export const real: Habits = { answersAfterMs: 400, noticesLossAfterMs: 5 * minuteMs, hasCompany: true };
