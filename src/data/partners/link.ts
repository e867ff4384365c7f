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

function mayLeadBack(url: string): boolean {
  const hosts = read('config.redirect-hosts', []);
  return hosts.length === 0 || hosts.includes(/^https?:\/\/([^/?#]+)/.exec(url)?.[1] ?? '');
}

/** Whether the partner has sent the person back, with the code that opens the partner's records to our cloud. */
export function hasAuthCode(page: LoadedPage): boolean {
  return (
    isUntitled(page) &&
    mayLeadBack(page.url) &&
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
