/*
 * Gives the words, hints and picture for each reason why a device is not online. The table maps a
 * reason to translation keys, and wordingOf translates them when asked, putting the network's name
 * into the text alone. Callers can spread the result into a larger wording, as wifiTrouble does
 * when it adds its own title.
 */
import { type TextKey, t } from '@/locales/core';
import type { Outcome } from '@/data/device/network-status';
import type { TroubleWording } from '@/schema/network';

interface Words extends Pick<TroubleWording, 'picture'> {
  /**
   * Left out where the caller brings a title or needs none; only the wait for a mobile network
   * sets one here.
   */
  readonly title?: TextKey;
  /** May name the network. */
  readonly text: TextKey;
  /**
   * Missing hints become an empty list in the result, so readers needn't check for them.
   */
  readonly hints?: readonly TextKey[];
}

/** Why a device is not online. */
export type Missed = Exclude<Outcome, 'connected' | 'ethernet-connected'> | 'silent';

/**
 * Being a full Record, this table makes the compiler ask for words as soon as Outcome gains
 * another reason. The two successful outcomes are excluded from Missed and so need no entry.
 */
const words: Readonly<Record<Missed, Words>> = {
  /* A mobile network lets in whom it doesn't know yet when it likes. People need not stand there. */
  'waits-for-network': {
    title: 'home.cellular_connection_activating.title',
    text: 'home.cellular_connection_activating',
    picture: 'sim-card',
  },
  'no-module': {
    text: 'onboarding.network-connect.cellular-not-installed',
    hints: ['onboarding.network-connect.cellular-not-installed-help'],
    picture: 'sim-card',
  },
  'no-sim': {
    text: 'onboarding.preinstruction.pdg.insert-sim',
    hints: ['onboarding.network-connect.insert-sim-help'],
    picture: 'sim-card',
  },
  'modem-fault': {
    text: 'onboarding.network-connect.cellular-unknown-error',
    hints: ['onboarding.network-connect.cellular-unknown-error-help'],
    picture: 'sim-card',
  },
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
    picture: 'network-cable',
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
export function wordingOf(outcome: Missed, network = ''): TroubleWording {
  // Title and picture are added below only if they exist. A key set to undefined would overwrite a
  // value from an earlier spread, whereas a key that is left out doesn't.
  const { title, text, hints = [], picture } = words[outcome];
  return {
    ...(title !== undefined && { title: t(title) }),
    text: t(text, network),
    hints: hints.map(hint => t(hint)),
    ...(picture !== undefined && { picture }),
  };
}
