import { lacking } from '../engine/lacking';

/* The app's world is Node's: what phones lack has to go, before anything finds it. */

const find = (path: string): object =>
  path === 'globalThis'
    ? globalThis
    : path.split('.').reduce((holder: object, name) => Reflect.get(holder, name) as object, globalThis);

for (const [path, names] of Object.entries(lacking)) {
  for (const name of names) Reflect.deleteProperty(find(path), name);
}
