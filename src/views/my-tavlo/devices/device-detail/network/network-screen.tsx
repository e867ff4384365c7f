import { QuestionPage, type QuestionPageProps } from '@/components/page/question-page';
import { AttemptDialog } from '@/components/network/attempt-dialog';
import { Screen } from '@/components/core';

type NetworkScreenProps = QuestionPageProps & Omit<Parameters<typeof Screen>[0], 'children' | 'style'>;

/** One of the device's ways to the cloud, with the dialog that tells how the device gets on with it. */
export const NetworkScreen = ({ question, why, next, others, children, ...screen }: NetworkScreenProps) => (
  <Screen {...screen}>
    <AttemptDialog />
    <QuestionPage question={question} why={why} next={next} others={others}>
      {children}
    </QuestionPage>
  </Screen>
);
