import { type TextKey, useT } from '@/locales/core';
import { HelpLink } from './buttons/help';
import { helpUrl } from '@/data/help/urls';

type TopicOf<Key> = Key extends `help-on.${infer Topic}` ? Topic : never;

interface HelpOnProps {
  /** Each topic has a text `help-on.<topic>`. */
  readonly topic: TopicOf<TextKey>;
}

/** Leads to the help on a topic: it stands at the foot of the screens that are about it. */
export function HelpOn({ topic }: HelpOnProps) {
  const t = useT();
  const question = t(`help-on.${topic}`);
  return (
    <HelpLink title={question} uri={helpUrl(topic)} logId={`help-on.${topic}`}>
      {question}
    </HelpLink>
  );
}
