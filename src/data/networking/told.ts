/*
 * Turns the outcome of a connection attempt into translated text and hints. The table holds
 * translation keys only, and translation happens on each call, so the words follow the language in
 * use at that moment.
 */
import { type TextKey, t } from '@/locales/core';
import type { Outcome } from './status';
import type { ToldTrouble } from '@/schema/network';

interface Words {
  /** May name the network. */
  readonly text: TextKey;
  /**
   * Translated without the network's name, unlike the text, so a hint can't mention it.
   */
  readonly hints: readonly TextKey[];
}

/**
 * Partial, so an outcome may lack an entry and the compiler won't ask for one.
 */
const words: { readonly [Name in Outcome | 'silent']?: Words } = {
  'not-let-in': {
    text: 'onboarding.network-connected.unable-to-join-check-password',
    hints: ['onboarding.network-connect.see-password'],
  },
  'network-fault': {
    text: 'onboarding.network-connected.unable-to-join-check-configuration',
    hints: ['onboarding.network-connect.restart-router', 'onboarding.network-connect.fixed-address'],
  },
  'no-cable': {
    text: 'onboarding.network-connect.no-cable',
    hints: ['onboarding.network-connect.no-cable-help'],
  },
  'no-name-service': {
    text: 'device-details.update-wi-fi-settings.unable-to-resolve-dns',
    hints: ['onboarding.network-connect.check-internet-there'],
  },
  'no-server': {
    text: 'device-details.update-wi-fi-settings.unable-to-connect',
    hints: ['onboarding.network-connect.check-internet-there'],
  },
  'too-late': {
    text: 'onboarding.network-connected.check-wifi-router',
    hints: ['onboarding.network-connect.check-internet-there', 'onboarding.network-connect.restart-router'],
  },
  silent: {
    text: 'onboarding.network-connected.failed-fetch-device-info',
    hints: ['onboarding.network-connect.stand-near', 'onboarding.network-connect.check-light'],
  },
};

/** What people read of a device that has not come online. */
export function toldOf(outcome: Outcome | 'silent', network = ''): ToldTrouble {
  // An outcome without an entry reads as a step that failed, with no hints, instead of breaking on
  // undefined.
  const { text, hints } = words[outcome] ?? { text: 'onboarding.step-failed', hints: [] };
  return { text: t(text, network), hints: hints.map(hint => t(hint)) };
}
