/*
 * Carries questions and news over one connection to the simulated radio. An answer finds its asker
 * by the number that the question was sent with; a message without such a number is news and goes
 * to each ear as it came.
 */
import type { Network } from './network';

interface Waiting {
  readonly tell: (answer: string) => void;
  readonly fail: (reason: string) => void;
}

interface Told {
  readonly answers?: number;
  readonly result?: unknown;
  readonly error?: string;
}

/** What the phone hears of devices and networks around it. Answers and news are JSON. */
export function openRadio(network: Network) {
  const ears = new Set<(news: string) => void>();
  const waiting = new Map<number, Waiting>();
  let asked = 0;
  const connection = network.connect('/radio', [], {
    message: text => {
      const { answers, result, error }: Told = JSON.parse(text);
      if (answers === undefined) return ears.forEach(hear => hear(text));
      const { tell, fail } = waiting.get(answers) ?? {};
      // Taken out before it is told, so a second answer with the same number finds nobody.
      waiting.delete(answers);
      // A missing result becomes the text 'null', since `JSON.stringify(undefined)` gives no
      // string.
      if (error === undefined) tell?.(JSON.stringify(result ?? null));
      else fail?.(error);
    },
  });
  return {
    hear: (ear: (news: string) => void) => void ears.add(ear),
    ask: (request: string, details: string, tell: Waiting['tell'], fail: Waiting['fail']) => {
      asked += 1;
      waiting.set(asked, { tell, fail });
      // `details` must be the JSON of an object without `id` or `request`: it is spread last and
      // would overwrite them.
      connection.send(JSON.stringify({ id: asked, request, ...JSON.parse(details) }));
    },
  };
}
