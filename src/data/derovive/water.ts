import { getDeroviveDevice, isWaterOn } from './valves';
import { pathSegment, post } from '@/lib/http';
import { fetch } from '@/data/fetch';
import { retry } from '@/util/retry';

/** How the valve service calls the two ways to turn a valve. */
const commands = { open: 'open', close: 'close' } as const;

/** A valve takes its time; the cloud is asked so often until it has turned. */
const askEveryMs = 3_000;
const turnsWithinMs = 30_000;

/** Opens or shuts the valve. Resolves once it reports that it has turned; rejects when it doesn't in time. */
export async function toggleWater(valveId: string, isOpen: boolean, signal: AbortSignal): Promise<void> {
  const valve = getDeroviveDevice(valveId);
  if (valve === undefined) throw new Error('There is no such valve');
  const owner = valve.user_id ?? '';
  const place = [owner, 'locations', valve.location.uid, 'devices', valveId].map(pathSegment).join('/');
  const failure = await post(
    `derovive/${place}/command`,
    { command: commands[isOpen ? 'open' : 'close'] },
    { signal },
  );
  if (failure !== undefined) throw failure;
  await retry(
    async () => {
      await fetch('derovive_locations', owner, { signal });
      const current = getDeroviveDevice(valveId);
      if (current === undefined || isWaterOn(current) !== isOpen) throw new Error('It has not turned yet');
    },
    { retries: Infinity, delayMs: askEveryMs, totalTimeoutMs: turnsWithinMs, signal, logId: 'turn-valve' },
  );
}
