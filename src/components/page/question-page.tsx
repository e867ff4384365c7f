import { Button } from '../buttons/button';
import { Page } from './page';
import { Picture } from '../art/picture';
import type { PictureName } from '../art/pictures';
import type { ReactNode } from 'react';
import { Text } from '../text';
import { View } from '../view';
import { useIsShortWindow } from '../hooks/short-window';

export interface QuestionPageProps {
  /** The one question of the screen, and below it why it is asked. */
  readonly question: string;
  readonly why?: string | undefined;
  /** What it is about, beside the question. */
  readonly picture?: PictureName | undefined;
  /** The way on; without one the answer itself leads on. */
  readonly next?:
    | {
        readonly label: string;
        readonly onPress: () => void;
        readonly disabled?: boolean;
        readonly logId?: string;
        /** People can go on, but there is something better to do first. */
        readonly isQuiet?: boolean;
      }
    | undefined;
  /** What stays in sight above the way on, however small the phone. */
  readonly held?: ReactNode;
  /** What else people can do. On the smallest phones it lies at the end of what scrolls. */
  readonly others?: ReactNode;
  readonly children?: ReactNode;
}

/** One question, the answer, and the way on at the lower edge. */
export function QuestionPage({ question, why, picture, next, held, others, children }: QuestionPageProps) {
  const isShort = useIsShortWindow();
  const main = next && (
    <Button
      look={next.isQuiet === true ? 'outline' : 'main'}
      logId={next.logId ?? 'next'}
      disabled={next.disabled}
      onPress={next.onPress}
    >
      {next.label}
    </Button>
  );
  const side = picture === undefined ? 'text-center' : 'text-left';
  const hasFooter = main !== undefined || (!isShort && others !== undefined);
  return (
    <Page
      focusable
      contentStyle={{ gap: 16 }}
      footer={
        hasFooter ? (
          <>
            {held}
            {main}
            {!isShort && others}
          </>
        ) : undefined
      }
    >
      <View style={['row', 'align-center', picture === undefined && 'pt-10', { gap: 16 }]}>
        {picture !== undefined && <Picture name={picture} size={88} style="r-50" />}
        <View style={['flex-1', { gap: 8 }]}>
          <Text accessibilityRole="header" style={['h1', side]}>
            {question}
          </Text>
          {why !== undefined && <Text style={['base-text', 'text-muted', side]}>{why}</Text>}
        </View>
      </View>
      {children}
      {isShort && others}
    </Page>
  );
}
