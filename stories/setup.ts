import { buildWeb, keepNewest } from '../tools/web-build';
import { findBrowser } from '../tools/browser';

/** Where the pictures of failed stories lie, a folder for each run. */
export const failures = '.cache/stories';

/** Has the web app and the browser ready before the stories start, so that no two of them do the same work. */
export default async function setUp() {
  await Promise.all([buildWeb(), findBrowser(), keepNewest(failures, 20)]);
}
