import { print } from './log';

/** Leaves out a field that is null; an item of a list keeps its place. */
function withoutNull(this: unknown, _name: string, value: unknown): unknown {
  return value === null && !Array.isArray(this) ? undefined : value;
}

/** What the JSON text says. Fields that the cloud leaves empty are missing, as everywhere in the app. */
export const readJson = (text: string): unknown => JSON.parse(text, withoutNull);

/** What the JSON text says; undefined, and a line in the log, for a text that is not JSON. */
export function parseJson(text: string): unknown {
  try {
    return readJson(text);
  } catch (error) {
    print('Failed to parse JSON string:', text);
    print(error);
    return undefined;
  }
}
