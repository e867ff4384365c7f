import type { NetworkAttempt, TroubleWording, WayOn } from '@/schema/network';
import { clear, write } from '@/db/core';
import { error, warn } from '@/util/log';
import { BleFailure } from '@/lib/ble/core';
import { Newest } from '@/util/newest';
import { bleTroubles } from '@/data/device/link-troubles';
import { t } from '@/locales/core';

export const attemptPath = 'forms.network-attempt';

interface TroubleOptions {
  /** The same once more would not help. */
  readonly isFinal?: boolean;
  /** Who didn't answer. */
  readonly silent?: 'cloud' | 'device';
  readonly cause?: unknown;
}

/** What people read when an attempt fails, in place of its cause. */
export class Trouble extends Error {
  override readonly name = 'Trouble';
  readonly wording: TroubleWording;
  readonly isFinal: boolean;
  readonly silent: TroubleOptions['silent'];

  constructor(wording: TroubleWording, { isFinal = false, silent, cause }: TroubleOptions = {}) {
    super(wording.text, { cause });
    this.wording = wording;
    this.isFinal = isFinal;
    this.silent = silent;
  }
}

/**
 * Whether a second try could help. Where people have to allow something first, or to say that they reset the device, it
 * can't.
 */
export const isWorthRetrying = (failure: unknown): boolean =>
  !(failure instanceof BleFailure) ||
  (bleTroubles[failure.reason].settings === undefined && failure.reason !== 'was-reset');

function troubleOf(failure: unknown): Trouble {
  if (failure instanceof Trouble) return failure;
  if (!(failure instanceof BleFailure)) return new Trouble({ text: t('onboarding.step-failed') });
  const { text, settings } = bleTroubles[failure.reason];
  return new Trouble({ text: t(text, t('your-timer')), ...(settings && { 'open-settings': settings }) });
}

interface Begun {
  /** Fires when whoever began it has gone. */
  readonly owner: AbortSignal;
  readonly at: number;
}

const attempts = new Newest();
let running: AbortSignal | undefined;
/** The attempt of which the dialog tells. */
let told: Begun | undefined;

/** Ends the attempt with its dialog: nothing more comes of it. */
export function cancelAttempt(): void {
  told = undefined;
  attempts.end();
  clear(attemptPath);
}

/** A second press lands beside the dialog that the first one has opened. */
const doublePressMs = 600;

/** People want to see the page again: the back button, or a tap beside the dialog. */
export function dismissAttempt(): void {
  if (told === undefined || Date.now() - told.at >= doublePressMs) cancelAttempt();
}

/** The dialog makes room for what people have chosen. */
export function choose({ run }: WayOn): void {
  cancelAttempt();
  run();
}

/** Tells how far the attempt is. One that nobody waits for any more has nothing to tell. */
export function showAttempt(signal: AbortSignal, attempt: NetworkAttempt): void {
  if (!signal.aborted) write(attemptPath, attempt);
}

type Work = (signal: AbortSignal) => Promise<() => unknown>;

function begin(owner: AbortSignal): void {
  const begun = { owner, at: Date.now() };
  told = begun;
  owner.addEventListener('abort', () => told === begun && cancelAttempt(), { once: true });
}

/**
 * Tries to bring a device online while a dialog tells how it goes, and does then what the attempt has come to. It ends
 * with its dialog and with its owner. A second press does nothing; after a failure people can try again.
 */
export async function attempt(owner: AbortSignal, shown: NetworkAttempt, work: Work): Promise<void> {
  if (owner.aborted || running?.aborted === false) return;
  begin(owner);
  const goOn = await attempts.run(async own => {
    const signal = AbortSignal.any([owner, own]);
    running = signal;
    showAttempt(signal, shown);
    try {
      const next = await work(signal);
      signal.throwIfAborted();
      told = undefined;
      clear(attemptPath);
      return next;
    } catch (failure) {
      if (signal.aborted) return undefined;
      const trouble = troubleOf(failure);
      // What people are told as it is, such as that they may only look, is no fault of the app.
      const log = failure === trouble && trouble.cause === undefined ? warn : error;
      log('The device is not online:', failure);
      const main = { label: t('try-again'), run: () => attempt(owner, shown, work) };
      const other = { label: t('cancel'), run: () => {} };
      showAttempt(signal, {
        trouble: trouble.isFinal ? trouble.wording : { main, other, ...trouble.wording },
      });
      return undefined;
    } finally {
      if (running === signal) running = undefined;
    }
  });
  await goOn?.();
}
