import { findBrowser } from '../tools/browser';
import { buildWeb } from '../tools/web-build';

/** Has the web app and the browser ready before the stories start, so that no two of them do the same work. */
export default async function setUp() {
  await Promise.all([buildWeb(), findBrowser()]);
}
