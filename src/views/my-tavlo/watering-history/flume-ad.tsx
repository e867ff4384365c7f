/*
 * Offers a water meter in a row that opens a dialog, from which a link leads to the browser. Both
 * are left out for users who have one.
 */
import { Dialog, Row, Section, Text } from '@/components/core';
import { closeModal, read, showModal, useRead } from '@/db/core';
import { Picture } from '@/components/art/picture';
import { openLink } from '@/lib/open-link';
import { useT } from '@/locales/core';

const modal = 'flume-ad';

function openAdInBrowser(): void {
  // Not awaited: the dialog closes at once, whether or not the link opens.
  void openLink(read('config.flume-url', ''));
  closeModal();
}

/** Tells people without a water meter that there are some. */
export function FlumeAd() {
  const t = useT();
  // Only an explicit true hides the row; as long as the value is undefined, it shows.
  if (useRead('records.user.has_flume') === true) return null;
  return (
    <>
      <Section>
        <Row logId="flume-ad" title={t('flume.know-your-flow')} onPress={() => showModal(modal)} />
      </Section>
      <Dialog
        id={modal}
        title={t('flume.know-your-flow')}
        contentStyle="align-center"
        buttons={[
          { label: t('cancel'), onPress: closeModal },
          { label: t('flume.get-it'), look: 'main', onPress: openAdInBrowser },
        ]}
      >
        <Picture name="water-valve" size={112} />
        <Text style={['base-text', 'text-center']}>
          {t('my-tavlo.watering-history.flume-ad-description')}
        </Text>
      </Dialog>
    </>
  );
}
