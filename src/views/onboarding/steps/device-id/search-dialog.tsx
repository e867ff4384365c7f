/*
 * Turns the state of a search into a dialog with two faces: a moving picture and a cancel button
 * while the state is 'searching', and a warning with a way to try again for the other states. It
 * keeps no state of its own, so callers close it by clearing theirs.
 */
import { Dialog, Icon, Text, View } from '@/components/core';
import type { DialogButton } from '@/components/modal/card';
import { MovingPicture } from '@/components/art/moving-picture';
import type { SearchState } from './use-search';
import { bleTroubles } from '@/data/device/link-troubles';
import { useIsShown } from '@/components/hooks/shown';
import { useT } from '@/locales/core';

interface SearchDialogProps {
  /**
   * Undefined means that there is nothing to tell, and the dialog stays hidden.
   */
  readonly state: SearchState;
  /** What people read when nothing was found. */
  readonly notFound: string;
  /**
   * Serves the cancel button and onRequestClose alike. It has to clear the caller's state, or the
   * dialog stays open.
   */
  readonly onCancel: () => void;
  readonly onRetry: () => void;
  /** What else people can do who have found nothing. */
  readonly other?: DialogButton;
}

/** Says that the phone looks for the device; or why it found none, and what to do about that. */
export function SearchDialog({ state, notFound, onCancel, onRetry, other }: SearchDialogProps) {
  const t = useT();
  // Hides both faces while false, even if a state is still set.
  const isShown = useIsShown();
  const cancel = { label: t('cancel'), logId: 'cancel-search', onPress: onCancel };
  if (state === 'searching') {
    return (
      <Dialog
        id="search"
        visible={isShown}
        title={t('bluetooth')}
        onRequestClose={onCancel}
        buttons={[cancel]}
      >
        <View style={['align-center', { gap: 16 }]}>
          <MovingPicture name="bluetooth" size={128} />
          <Text accessibilityLiveRegion="polite" style={['base-text', 'text-center']}>
            {t('onboarding.device.searching-for-tavlo-device')}
          </Text>
        </View>
      </Dialog>
    );
  }
  // Neither undefined nor 'not-found' is looked up in bleTroubles, so both leave `text` and
  // `settings` empty. That steers the rest: without a text, the title says that nothing could be
  // found and the body is notFound; with settings, one more button opens them.
  const { text, settings } = state === undefined || state === 'not-found' ? {} : bleTroubles[state];
  return (
    <Dialog
      id="search"
      visible={isShown && state !== undefined}
      title={t(text === undefined ? 'onboarding.device.could-not-find' : 'bluetooth')}
      onRequestClose={onCancel}
      buttons={[
        ...(settings === undefined ? [] : [{ label: t('app-settings'), onPress: () => void settings() }]),
        ...(state === 'not-found' && other !== undefined ? [other] : []),
        cancel,
        { label: t('try-again'), look: 'main', logId: 'search-again', onPress: onRetry },
      ]}
    >
      <View style={['row', 'align-center', { gap: 12 }]}>
        <Icon name="alert" style={['icon-fs-40', 'color-warning']} accessibilityLabel="" />
        <Text style={['base-text', 'text-left', 'flex-1']}>{text === undefined ? notFound : t(text)}</Text>
      </View>
    </Dialog>
  );
}
