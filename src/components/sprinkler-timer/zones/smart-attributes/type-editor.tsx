import type { ComponentProps, ReactNode } from 'react';
import { HelpOn, Page, Text, TextPart } from '@/components/core';
import { PictureChoice } from './picture-choice';
import type { PictureName } from '@/components/art/pictures';
import type { TextKey } from '@/locales/core';
import { useT } from '@/locales/core';

interface Type {
  readonly name: TextKey;
  /** Says how to recognise it. */
  readonly detail: TextKey;
}

interface TypeEditorProps<Key extends string> {
  readonly question: string;
  readonly types: Readonly<Record<Key, Type>>;
  /** What is offered, in this order. */
  readonly offered: readonly Key[];
  readonly chosen: string | null | undefined;
  /** What counts lies between two of them: none is chosen, and there is nothing left to ask. */
  readonly isBetween?: boolean;
  readonly onChoose: (type: Key) => void;
  readonly picture: (type: Key) => PictureName;
  /** What the choice comes to, by name and value; nothing while it is not known. */
  readonly figure: readonly [label: string, value: string | undefined];
  readonly help: ComponentProps<typeof HelpOn>['topic'];
  readonly children: ReactNode;
}

/** One question about a zone, answered by a picture. */
export function TypeEditor<Key extends string>({
  question,
  types,
  offered,
  chosen,
  isBetween = false,
  onChoose,
  picture,
  figure: [label, value],
  help,
  children,
}: TypeEditorProps<Key>) {
  const t = useT();
  const known = isBetween ? undefined : offered.find(type => type === chosen);
  // What is chosen already keeps its figure: somebody may have measured it, also where it hasn't come yet.
  const choose = (type: Key) => {
    if (type !== known) onChoose(type);
  };
  return (
    <Page contentStyle={{ gap: 16 }}>
      <Text accessibilityRole="header" style="h1">
        {question}
      </Text>
      <PictureChoice
        accessibilityLabel={question}
        value={known}
        onValueChange={choose}
        choices={offered.map(type => ({
          value: type,
          name: t(types[type].name),
          hint: t(types[type].detail),
          picture: picture(type),
        }))}
      />
      <Text accessibilityLiveRegion="polite" style={['text-muted', 'text-center']}>
        {known === undefined && !isBetween && `${t('smart-attributes.choose')} `}
        {value !== undefined && (
          <>
            {`${label} `}
            <TextPart style={['bold', 'text-text']}>{value}</TextPart>
          </>
        )}
      </Text>
      {children}
      <HelpOn topic={help} />
    </Page>
  );
}
