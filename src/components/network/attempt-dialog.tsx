/*
 * Shows an attempt to get a device online, as it stands under `attemptPath`, and offers the ways
 * on from there. Without trouble the card holds the stages and the status, with buttons to stop,
 * to cancel or to take another way; as soon as `trouble` is set, its text, hints and own buttons
 * take their place. The component keeps no copy of the attempt: its buttons call functions of the
 * attempt module, and the dialog follows what `useRead` returns.
 */
import type { NetworkAttempt, TroubleWording, WayOn } from '@/schema/network';
import { attemptPath, cancelAttempt, choose, dismissAttempt } from '@/data/networking/attempt';
import { liveRegion, useSpoken } from '../spoken';
import { ActivityIndicator } from '../activity-indicator';
import { Dialog } from '../modal/dialog';
import type { DialogButton } from '../modal/card';
import { Icon } from '../icons/icon';
import { PagePicture } from '../page/page-picture';
import { Text } from '../text';
import { View } from '../view';
import { useIsShown } from '../hooks/shown';
import { useRead } from '@/db/core';
import { useStopButtons } from '../sprinkler-timer/stop-button';
import { useT } from '@/locales/core';

interface StagesProps {
  /**
   * Each text is also the React key of its row, so no two may be equal.
   */
  readonly texts: readonly string[];
  /**
   * Counts the finished stages and is thereby the index of the present one: with 1 of three, the
   * first is ticked, the second spins and the third is an empty circle. With 3 all are ticked and
   * none is bold.
   */
  readonly done: number;
}

function StageSign({ isDone, isCurrent }: { readonly isDone: boolean; readonly isCurrent: boolean }) {
  const t = useT();
  if (isCurrent) return <ActivityIndicator size="small" />;
  return (
    <Icon
      name={isDone ? 'check-circle' : 'radio-button-off'}
      style={isDone ? 'color-leaf' : 'color-muted'}
      accessibilityLabel={isDone ? t('done') : ''}
    />
  );
}

/** What the work consists of: the done parts ticked, the present one bold. */
const Stages = ({ texts, done }: StagesProps) =>
  texts.map((text, index) => (
    <View key={text} style={['row', 'align-center', { gap: 12, minHeight: 28 }]}>
      <View style={['center-center', { width: 24 }]}>
        <StageSign isDone={index < done} isCurrent={index === done} />
      </View>
      <Text style={['base-text', 'flex-1', index === done && 'bold', index > done && 'text-muted']}>
        {text}
      </Text>
    </View>
  ));

/** What went wrong and what to do about it; of several things the likeliest first. */
const TroubleText = ({ text, hints = [], picture }: TroubleWording) => (
  <>
    {picture !== undefined && <PagePicture name={picture} size={128} />}
    <View style={['row', 'align-center', { gap: 12 }]}>
      {picture === undefined && (
        <Icon name="alert" style={['icon-fs-40', 'color-warning']} accessibilityLabel="" />
      )}
      <Text
        accessibilityLiveRegion={liveRegion}
        style={['base-text', 'flex-1', picture !== undefined && 'text-center']}
      >
        {text}
      </Text>
    </View>
    {hints.map((hint, index) =>
      hints.length === 1 ? (
        <Text key={hint} style="text-muted">
          {hint}
        </Text>
      ) : (
        <View key={hint} style={['row', { gap: 12 }]}>
          <Text style={['semibold', 'text-center', { width: 24 }]}>{String(index + 1)}</Text>
          <Text style={['base-text', 'flex-1']}>{hint}</Text>
        </View>
      ),
    )}
  </>
);

const button = (way: WayOn): DialogButton => ({
  label: way.label,
  logId: 'network-other',
  // The whole way is handed to `choose`, which decides what becomes of the attempt; its `run` is
  // not called here.
  onPress: () => choose(way),
});

/** Tells how a device gets online, and what to do when it doesn't. Of all open screens only the top one shows it. */
export function AttemptDialog() {
  const t = useT();
  const isShown = useIsShown();
  const attempt = useRead(attemptPath);
  // A hook must run on every render, so the condition is passed to it instead of standing around
  // it.
  const stop = useStopButtons(isShown && attempt !== undefined);
  // This button calls `cancelAttempt`, while the back button and a tap beside the card call
  // `dismissAttempt`. As `busy` is not passed on, the dialog lets both through at any time.
  const cancel: DialogButton = { label: t('cancel'), logId: 'cancel-network', onPress: cancelAttempt };

  // Without a `main` way there is still an OK button, whose `run` does nothing. `logId` stands
  // after the spread so that it replaces the one from `button`. The card uses labels as keys, so
  // those of one trouble must differ.
  const afterTrouble = ({
    main,
    other,
    'open-settings': openSettings,
  }: TroubleWording): readonly DialogButton[] => [
    ...(openSettings ? [{ label: t('app-settings'), onPress: () => void openSettings() }] : []),
    ...(other ? [button(other)] : []),
    { ...button(main ?? { label: t('ok'), run: () => {} }), look: 'main', logId: 'network-main' },
  ];

  const meanwhile = ({ other }: NetworkAttempt): readonly DialogButton[] => [
    ...stop,
    cancel,
    ...(other ? [button(other)] : []),
  ];

  // The empty object lets the rest run while there is no attempt; the dialog is then not visible.
  const { status, stages, done = 0, trouble } = attempt ?? {};
  // Trouble goes before the present stage. Once `done` equals the number of stages there is no
  // such text, and undefined is passed.
  useSpoken(trouble?.text ?? stages?.[done]);
  return (
    <Dialog
      id="network-attempt"
      visible={isShown && attempt !== undefined}
      title={trouble ? (trouble.title ?? t('onboarding.network-connect.failed-title')) : t('connecting')}
      activityIndicator={!trouble && !stages}
      onRequestClose={dismissAttempt}
      buttons={trouble ? afterTrouble(trouble) : meanwhile(attempt ?? {})}
    >
      {trouble ? (
        <TroubleText {...trouble} />
      ) : (
        <>
          {stages && <Stages texts={stages} done={done} />}
          {status !== undefined && <Text style={stages ? 'text-muted' : 'base-text'}>{status}</Text>}
        </>
      )}
    </Dialog>
  );
}
