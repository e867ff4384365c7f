import { QuestionPage, type QuestionPageProps } from '@/components/page/question-page';
import { AttemptDialog } from '@/components/network/attempt-dialog';
import { InterstepModal } from './interstep-modal';
import { Screen } from '@/components/core';

type StepScreenProps = QuestionPageProps & Omit<Parameters<typeof Screen>[0], 'children' | 'style'>;

/** One question of a set-up, the answer, and the way on at the lower edge. */
export const StepScreen = ({
  question,
  why,
  picture,
  next,
  held,
  others,
  children,
  ...screen
}: StepScreenProps) => (
  <Screen {...screen}>
    <InterstepModal />
    <AttemptDialog />
    <QuestionPage question={question} why={why} picture={picture} next={next} held={held} others={others}>
      {children}
    </QuestionPage>
  </Screen>
);
