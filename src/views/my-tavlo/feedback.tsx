/*
 * Collects a star rating and a written comment and sends them. The text lives in the feedback form
 * and the stars in the account form, so the send button, which is a component apart from the
 * screen, needs no props to reach them. Sending ends in one of two dialogs that the screen keeps
 * mounted and that are opened by id through the store. Leaving the screen saves the account form
 * whether or not anything was sent.
 */
import {
  Collapsible,
  Dialog,
  NavRightButton,
  OutlineButton,
  Page,
  Screen,
  StarRating,
  Text,
  TextButton,
  TextField,
  useField,
} from '@/components/core';
import { accountForm, writeUserForm } from '@/data/account';
import { closeModal, read, showModal, useRead, useTracked } from '@/db/core';
import {
  composeEmailUrl,
  hasFeedback,
  minimumRating,
  openFeedback,
  rateApp,
  submitFeedback,
} from '@/data/feedback';
import { askToTryAgain } from '@/data/form';
import { goBack } from '@/lib/navigation';
import { openLink } from '@/lib/open-link';
import { useAttempt } from '@/components/attempt';
import { useT } from '@/locales/core';
import { withinSession } from '@/data/within-session';

/**
 * These ids tie showModal in submit to the dialogs in Answers; both sides must use the same ones.
 */
const success = 'feedback-success';
const failure = 'feedback-error';

/**
 * Without words it is the stars that are sent. Who has left meanwhile is told only when it failed, and who has signed
 * out is told nothing.
 */
const submit = (signal: AbortSignal): Promise<void> =>
  withinSession(undefined, async login => {
    try {
      // The account form is saved only if submitFeedback gives a falsy result, and any result but
      // undefined then counts as sent. If neither was sent, no dialog appears.
      const isSent = (await submitFeedback()) || (await accountForm.save()) !== undefined;
      if (isSent && !signal.aborted) showModal(success);
    } catch {
      // The order matters: a session that has ended silences everything. Next comes the failure
      // dialog for those still here, and only those who left are asked to try again. That retry
      // passes on the same aborted signal, so its success brings up no dialog. The session is
      // tested again after the question, as it may end while people think.
      if (login.aborted) return;
      if (!signal.aborted) showModal(failure);
      else if ((await askToTryAgain()) && !login.aborted) await submit(signal);
    }
  });

/** Sends what was written. */
export function FeedbackButton() {
  // While a send is under way the state is busy and the button is disabled, so the same words are
  // not sent twice by pressing again.
  const [state, attempt] = useAttempt(submit);
  const isEmpty = !useTracked(hasFeedback);
  return (
    <NavRightButton logId="submit-feedback" disabled={isEmpty || state === 'busy'} onPress={attempt}>
      {useT()('send')}
    </NavRightButton>
  );
}

/**
 * Serves both the OK button and the closing of the thank-you dialog, so either way people leave
 * the screen. The failure dialog only closes, which keeps the text at hand for another attempt.
 */
function closeAndGoBack(): void {
  closeModal();
  goBack();
}

function Answers() {
  const t = useT();
  return (
    <>
      <Dialog
        id={success}
        title={t('thank-you')}
        onRequestClose={closeAndGoBack}
        buttons={[{ label: t('ok'), look: 'main', onPress: closeAndGoBack }]}
      >
        {t('feedback.received')}
      </Dialog>
      <Dialog
        id={failure}
        title={t('sorry')}
        buttons={[
          { label: t('feedback.send-email'), onPress: () => void openLink(composeEmailUrl()) },
          { label: t('ok'), look: 'main', onPress: closeModal },
        ]}
      >
        {t('feedback.error-submitting')}
      </Dialog>
    </>
  );
}

/**
 * The link to the store unfolds only for ratings above minimumRating; a rating equal to it keeps
 * the link folded.
 */
function Rating() {
  const t = useT();
  const stored = useRead('forms.my-tavlo.tavlo-account.data.preferences.user_rating');
  // Anything stored that is not a number counts as no stars.
  const rating = typeof stored === 'number' ? stored : 0;
  const isAndroid = read('system.os') === 'android';
  const store = isAndroid ? 'config.play-store-url' : 'config.app-store-url';
  return (
    <>
      <StarRating value={rating} onRated={rateApp} accessibilityLabel={t('feedback.rating')} />
      <Collapsible collapsed={rating <= minimumRating}>
        <OutlineButton logId="rate-in-store" onPress={() => void openLink(read(store, ''))}>
          {t(isAndroid ? 'feedback.review-on-play-store' : 'feedback.review-on-app-store')}
        </OutlineButton>
      </Collapsible>
    </>
  );
}

/**
 * Runs on focus and prepares both forms, the account one for the stars and the feedback one for
 * the words.
 */
function arrive(): void {
  writeUserForm();
  openFeedback();
}

/** What people think of the app: a few stars, and words that reach its makers. */
export function FeedbackScreen() {
  const t = useT();
  return (
    <Screen focus={arrive} blur={() => void accountForm.save()}>
      <Page contentStyle={{ gap: 16 }}>
        <Text accessibilityRole="header" style="h1">
          {t('feedback.leave-a-comment')}
        </Text>
        <Rating />
        <TextField
          {...useField('forms.feedback.text')}
          label={t('feedback.write-feedback')}
          multiline
          maxLength={2_000}
          autoCapitalize="sentences"
        />
        <TextButton onPress={() => void openLink(read('config.support-url', ''))}>
          {t('feedback.need-support')}
        </TextButton>
      </Page>
      <Answers />
    </Screen>
  );
}
