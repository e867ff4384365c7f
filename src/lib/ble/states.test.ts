/*
 * Checks `nextState` against a plan written out as text. The table is parsed once, when the module
 * loads, into one row per state, with a map from each name that may be asked for to the name that
 * should come back. The test then takes each row in turn and asks for every state in the table, so
 * refused moves are checked as well as allowed ones. A state without a row of its own is neither
 * started from nor asked for, so a new state needs a row here.
 */
import { describe, expect, it } from 'vitest';
import type { BleState } from '@/schema/ble';
import { nextState } from './states';

/*
 * Every state, with all that may come after it. "x>y" asks for x and gets to y. "end" stands for a link that is over
 * because somebody wanted that, "loss" for one that got lost; both have a twin for an app that nobody looks at.
 */
const table = `
-:                                       blm-starting blm-stopped
blm-starting:                            blm-started permissions-not-authorized
blm-started:                             checking-permissions connect-in-background
blm-stopping:                            blm-stopped
blm-stopped:                             blm-starting
checking-permissions:                    permissions-not-authorized scanning scanning-for-device end
permissions-not-authorized:              checking-permissions connect-in-background end
scanning:                                scan-stopped end
scan-stopped:                            checking-permissions connect-in-background end
scanning-for-device:                     device-found device-not-found end
device-found:                            checking-permissions connect-in-background device-connecting device-connecting-in-background end
device-not-found:                        checking-permissions connect-in-background end
connect-in-background:                   device-connecting device-connecting-in-background end
device-connecting:                       device-connected end loss
device-connecting-in-background:         device-connected end loss
device-connected:                        retrieving-services end loss
retrieving-services:                     error-retrieving-services initializing-network end loss
error-retrieving-services:               retrieving-services end loss
initializing-network:                    error-initializing-network network-key-needed ready-to-sync device-ready end loss
error-initializing-network:              end loss
network-key-needed:                      end
ready-to-sync:                           syncing device-ready end loss
syncing:                                 sync-failed-reconnect device-ready end loss
sync-failed-reconnect:                   end loss
device-ready:                            end loss
device-disconnecting:                    end
device-disconnected:                     checking-permissions connect-in-background
device-disconnected-in-background:       checking-permissions connect-in-background
connection-dropped:                      checking-permissions>dropped-device-checking-permissions connect-in-background end
connection-dropped-in-background:        checking-permissions>dropped-device-checking-permissions connect-in-background end
dropped-device-checking-permissions:     permissions-not-authorized scanning-for-device>scanning-for-dropped-device end
scanning-for-dropped-device:             device-found>dropped-device-found device-not-found>dropped-device-not-found end
dropped-device-found:                    checking-permissions>dropped-device-checking-permissions connect-in-background device-connecting>connecting-to-dropped-device device-connecting-in-background>connect-when-active-for-dropped-device end
dropped-device-not-found:                checking-permissions>dropped-device-checking-permissions connect-in-background end
connecting-to-dropped-device:            device-connected end loss
connect-when-active-for-dropped-device:  device-connected end loss
`;

/**
 * Two names in one string, parted by a space, because they are put back into the line before it is
 * split at its spaces.
 */
const twins: Readonly<Record<string, string>> = {
  end: 'device-disconnected device-disconnected-in-background',
  loss: 'connection-dropped connection-dropped-in-background',
};
/**
 * Added to every row, also to "-" and to the rows of these two themselves, so the table doesn't
 * repeat them.
 */
const always = ['device-disconnecting', 'blm-stopping'];

const rows = table
  .trim()
  .split('\n')
  .map(line => {
    // The padding after the colon goes with the split, so the columns can be aligned at will.
    const [from = '', moves = ''] = line.split(/:\s+/);
    // The shorthand is only known at the end of a line: "end loss", or one of them alone. So
    // "syncing end loss" becomes "syncing", both disconnected names and both dropped names. An
    // "end" further to the front would stay as it is and count as the name of a state.
    const named = moves.replace(/\b(?:end|loss)$|\bend(?= loss)/g, name => twins[name] ?? '');
    // A move without ">" gives a pair with one item, and its second name then defaults to the
    // first.
    const pairs = [...named.split(' '), ...always].map(move => move.split('>') as [string, string?]);
    // A move with ">" gives two entries. "device-found>dropped-device-found" expects the second
    // name when either of them is asked for, since the stand in may also be asked for by its own
    // name.
    return {
      from,
      leads: new Map(
        pairs.flatMap(([wanted, got = wanted]) => [
          [wanted, got],
          [got, got],
        ]),
      ),
    };
  });

const states = rows.map(({ from }) => from).filter(from => from !== '-');
/**
 * No link and no such move both come out as undefined, which is what `nextState` takes for the
 * first and returns for the second.
 */
const stateOf = (name: string | undefined) =>
  name === undefined || name === '-' ? undefined : (`ble-state/${name}` as BleState);

describe('the link to a device', () => {
  it.each(rows)('goes on from $from as planned, and nowhere else', ({ from, leads }) => {
    // The wanted name stays beside each result, so a failure shows which move went wrong and not
    // just a position in a list.
    const got = states.map(wanted => [wanted, nextState(stateOf(from), stateOf(wanted)!)]);
    // A name that the row doesn't lead to is missing from the map, so undefined is expected: the
    // move has to be refused.
    expect(got).toEqual(states.map(wanted => [wanted, stateOf(leads.get(wanted))]));
  });
});
