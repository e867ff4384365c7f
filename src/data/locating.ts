import { closeModal, showModal } from '@/db/core';
import { Newest } from '@/util/newest';
import { within } from '@/util/waiting';

/** The dialogs about finding out where the phone is. */
export const locatingModal = 'getting-location';
export const notLocatedModal = 'getting-location-error';

const searches = new Newest();

/** Shows that the phone looks where it is, until it knows or people don't want to wait. Gives nothing when it fails. */
export const locate = <Place>(find: () => Promise<Place>): Promise<Place | undefined> =>
  searches.run(async signal => {
    showModal(locatingModal);
    try {
      const place = await within(find(), { signal });
      closeModal(locatingModal);
      return place;
    } catch {
      if (!signal.aborted) showModal(notLocatedModal);
      return undefined;
    }
  });

/** Nobody wants to know any more. */
export function stopLocating(): void {
  searches.end();
  closeModal(locatingModal);
}
