/*
 * Shows one page of a help category, picked by its index, as either a PDF manual or HTML. A manual
 * takes the whole screen and covers its loading time with a dialog; HTML sits in a scrolling page
 * with dots and a button to the next item. The items come from the category record in the store,
 * which is requested on focus, so a page may first appear as NotFound and fill in later.
 */
import { BackToHelpButton, NotFound } from './not-found';
import { Button, Page, Pdf, Screen, View } from '@/components/core';
import { addressOfHelp, openHelpCategory, readHelpItem } from '@/data/help';
import { closeModal, showModal, useRead } from '@/db/core';
import { Dialog } from '@/components/core';
import { Html } from '@/components/html/html';
import type { RouteTable } from '@/schema/routes';
import { navigate } from '@/lib/navigation';
import { useEffect } from 'react';
import { useT } from '@/locales/core';

/**
 * The index counts from 0 and has to be below count for a dot to be lit.
 */
interface ProgressProps {
  readonly categoryId: string;
  readonly index: number;
  readonly count: number;
}

/** How far people are, and the way on. */
function Progress({ categoryId, index, count }: ProgressProps) {
  const t = useT();
  // A single page needs no dots and no way on. Otherwise, at index 1 of 3, the label gets page 2
  // of 3, the second dot is lit, Next leads to index 2 and the way back to the help is offered.
  // The last page has no Next, the first no way back.
  if (count <= 1) return null;
  return (
    <View style={['pt-20', { gap: 12 }]}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={t('page-of', index + 1, count)}
        style={['row', 'justify-center']}
      >
        {Array.from({ length: count }, (_, dot) => (
          <View key={dot} style={['pagination-dot', dot === index && 'pagination-dot.active']} />
        ))}
      </View>
      {index < count - 1 && (
        <Button
          onPress={() => navigate('my-tavlo.help.help-item', { category_id: categoryId, index: index + 1 })}
        >
          {t('next')}
        </Button>
      )}
      {index > 0 && <BackToHelpButton />}
    </View>
  );
}

const loadingModal = 'help-loading-manual';
/**
 * Used for success, for failure and on leaving, so the dialog closes however the loading ends.
 */
const endLoading = () => closeModal(loadingModal);

/** A manual takes a moment to open. */
function Manual({ uri }: { readonly uri: string }) {
  // The dialog opens again for each new address. The cleanup closes it when the address changes or
  // people leave before the PDF has loaded; without it the dialog would stay marked as open in the
  // store.
  useEffect(() => {
    showModal(loadingModal);
    return endLoading;
  }, [uri]);
  return (
    <>
      <Pdf uri={uri} style="flex-1" onLoadComplete={endLoading} onError={endLoading} />
      <Dialog id={loadingModal} activityIndicator>
        {useT()('help.loading-manual')}
      </Dialog>
    </>
  );
}

/** One page of the help. */
export function HelpItemScreen({ category_id, index }: RouteTable['my-tavlo.help.help-item']) {
  // An index outside the list gives undefined, which is handed on to readHelpItem as it is.
  const items = useRead(['records', 'help_categories', category_id, 'items']) ?? [];
  // Three outcomes steer the screen: undefined means nothing to show, an item with a uri is a
  // manual, and anything else carries html.
  const item = readHelpItem(items[index]);
  return (
    <Screen focus={() => openHelpCategory(category_id)}>
      {item !== undefined && 'uri' in item ? (
        <Manual uri={item.uri} />
      ) : (
        <Page>
          {item === undefined ? (
            <NotFound />
          ) : (
            <>
              <Html address={addressOfHelp(category_id)}>{item.html}</Html>
              <Progress categoryId={category_id} index={index} count={items.length} />
            </>
          )}
        </Page>
      )}
    </Screen>
  );
}
