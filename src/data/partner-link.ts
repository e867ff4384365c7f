import { clear, read, write } from '@/db/core';
import type { LinkPath } from '@/schema/forms/my-tavlo';
import { Newest } from '@/util/newest';
import { fetch } from '@/data/fetch';
import { goBack } from '@/lib/navigation';

/** A page as the phone's web view tells of it. */
interface LoadedPage {
  readonly url: string;
  readonly title: string;
}

/** A page without a title has none on an iPhone; an Android phone gives its address instead. */
const isUntitled = ({ url, title }: LoadedPage) => title === (read('system.os') === 'ios' ? '' : url);

/** Whether the partner has sent the person on to our cloud, with the code that opens the partner's records. */
export function hasAuthCode(page: LoadedPage): boolean {
  const host = /^https?:\/\/([^/?#]+)/.exec(page.url)?.[1] ?? '';
  return (
    isUntitled(page) &&
    read('config.credential-hosts', []).includes(host) &&
    ['auth', 'code=', 'state='].every(part => page.url.includes(part))
  );
}

/**
 * Notes what follows the partner's page: the linked records come from the cloud, then `goOn` leads on. Gives back the
 * path, which the page's screen is opened with.
 */
export function navFinishedAuthPath(
  path: LinkPath,
  records: 'flume_locations' | 'derovive_locations',
  goOn: () => void,
): LinkPath {
  write(path, async signal => {
    await fetch(records, read('common.session.user_id'), { signal });
    if (signal.aborted) return;
    clear(path);
    goOn();
  });
  return path;
}

const finishing = new Newest();

/** Goes on after the partner's page; back, if the app knows no more what it was for. */
export const finishAuth = (path: LinkPath): Promise<void> =>
  finishing.run(async signal => {
    const goOn = read(path);
    if (goOn === undefined) goBack();
    else await goOn(signal);
  });

/** The person has left the page, so nothing follows it any more. */
export const leavePartner = () => finishing.end();
