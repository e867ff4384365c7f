import type { Page } from '@playwright/test';

/** What the app does until its first screen is there, whatever machine it runs on. */
export interface OpeningWork {
  /** Files of the app and its libraries that were run. */
  readonly modules: number;
  /** Components that were drawn, each as often as that happened. */
  readonly components: number;
  /** Elements that came onto the page. */
  readonly elements: number;
}

/** Listens to the bundler's way to define a module, and to what React tells its developer tools. */
const count = `{
  const work = { modules: 0, components: 0, elements: 0 };
  let define;
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set: given => {
      define = (run, ...rest) => given((...args) => { work.modules += 1; return run(...args); }, ...rest);
    },
  });

  const performedWork = 1, functions = [0, 1, 11, 14, 15], element = 5;
  const add = (fiber, before) => {
    if (fiber.tag === element && !before) work.elements += 1;
    if (functions.includes(fiber.tag) && (!before || fiber.flags & performedWork)) work.components += 1;
    if (before?.child === fiber.child) return;
    for (let child = fiber.child; child; child = child.sibling) add(child, before && child.alternate);
  };
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_id, { current }) => add(current, current.alternate?.child && current.alternate),
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
  };

  window.workUntilReady = new Promise(resolve => {
    const look = () =>
      document.body?.innerText.includes(TEXT) ? resolve({ ...work }) : requestAnimationFrame(look);
    look();
  });
}`;

/** Opens the app and counts its work until the text can be read. */
export async function countWork(page: Page, url: string, text: string): Promise<OpeningWork> {
  await page.addInitScript(count.replace('TEXT', JSON.stringify(text)));
  await page.goto(url);
  return page.evaluate<OpeningWork>('workUntilReady');
}
