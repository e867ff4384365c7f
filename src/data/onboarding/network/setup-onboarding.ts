import { isUsingBle, setWebsocket } from '@/data/active-device';
import type { Step } from '../runner';
import { connect } from '@/lib/websocket/core';
import { ownTopology } from '@/data/onboarding/network/own-topology';
import { warn } from '@/util/log';

const asFarAsPossible = (work: Promise<unknown>) =>
  work.catch(failure => warn('The set-up begins without this:', failure));

/**
 * Begins to get the person's network and the live connection ready. Nobody waits for it: whoever needs them later asks
 * again.
 */
export const setupOnboarding: Step = {
  id: 'setup-onboarding',
  start: () => {
    void asFarAsPossible(ownTopology());
    // The phone will let go of the device that it is linked to: it needs another way to that one.
    void asFarAsPossible(isUsingBle() ? setWebsocket() : connect());
    return 'done';
  },
};
