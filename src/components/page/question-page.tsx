import { Button } from '../buttons/button';
import { Page } from './page';
import type { ReactNode } from 'react';
import { Text } from '../text';
import { View } from '../view';
import { useIsShortWindow } from '../hooks/short-window';

export interface QuestionPageProps {
  /** The one question of the screen, and below it why it is asked. */
  readonly question: string;
  readonly why?: string | undefined;
  /** The way on; without one the answer itself leads on. */
  readonly next?:
    | {
        readonly label: string;
        readonly onPress: () => void;
        readonly disabled?: boolean;
        readonly logId?: string;
      }
    | undefined;
  /** What else people can do. On the smallest phones it lies at the end of what scrolls. */
  readonly others?: ReactNode;
  readonly children?: ReactNode;
}

/** One question, the answer, and the way on at the lower edge. */
export function QuestionPage({ question, why, next, others, children }: QuestionPageProps) {
  const isShort = useIsShortWindow();
  const main = next && (
    <Button logId={next.logId ?? 'next'} disabled={next.disabled} onPress={next.onPress}>
      {next.label}
    </Button>
  );
  const hasFooter = main !== undefined || (!isShort && others !== undefined);
  return (
    <Page
      focusable
      contentStyle={{ gap: 16 }}
      footer={
        hasFooter ? (
          <>
            {main}
            {!isShort && others}
          </>
        ) : undefined
      }
    >
      <View style={['pt-10', { gap: 8 }]}>
        <Text accessibilityRole="header" style={['h1', 'text-center']}>
          {question}
        </Text>
        {why !== undefined && <Text style={['base-text', 'text-muted', 'text-center']}>{why}</Text>}
      </View>
      {children}
      {isShort && others}
    </Page>
  );
}
