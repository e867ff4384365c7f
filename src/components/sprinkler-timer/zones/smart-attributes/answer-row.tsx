import { Icon, Row } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import { Circle } from '@/components/svg';
import type { ZoneQuestion } from '@/schema/landscape';

/** Whether people have told this of the zone. */
const Mark = ({ isDone }: { readonly isDone: boolean }) =>
  isDone ? (
    <Circle size={24} icon="check" style={['bg-leaf-fill', 'text-white', { fontSize: 17 }]} />
  ) : (
    <Icon name="radio-button-off" style="text-muted" accessibilityLabel="" />
  );

interface AnswerRowProps {
  readonly title: TextKey;
  readonly answer: string | undefined;
  /** What a row says while its question has no answer. */
  readonly missing?: TextKey;
  readonly onPress: () => void;
}

/** What people have told of a zone in answer to one question. It leads back there. */
export function AnswerRow({ title, answer, missing = 'smart-attributes.not-told', onPress }: AnswerRowProps) {
  const t = useT();
  return (
    <Row
      logId={title}
      left={<Mark isDone={answer !== undefined} />}
      title={t(title)}
      text={answer ?? t(missing)}
      onPress={onPress}
    />
  );
}

/** What is said of a question that people may well leave open. */
export const withoutAnswer: { readonly [Question in ZoneQuestion]?: TextKey } = {
  'sprinkler-shape': 'smart-attributes.sprinkler-shape.none',
  'head-count': 'head-count.none',
};
