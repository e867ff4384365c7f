import { print } from './log';

/** What the JSON text says; undefined, and a line in the log, for a text that is not JSON. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    print('Failed to parse JSON string:', text);
    print(error);
    return undefined;
  }
}
