import { Button, Page, Screen, Text, View } from '@/components/core';
import { AttemptDialog } from '@/components/network/attempt-dialog';
import { InterstepModal } from './interstep-modal';
import type { ReactNode } from 'react';
import { useIsShortWindow } from '@/components/hooks/short-window';

interface StepScreenProps extends Omit<Parameters<typeof Screen>[0], 'children' | 'style'> {
  /** The one question of the screen, and below it why it is asked. */
  readonly question: string;
  readonly why?: string;
  /** The way on; without one the answer itself leads on. */
  readonly next?: {
    readonly label: string;
    readonly onPress: () => void;
    readonly disabled?: boolean;
    readonly logId?: string;
  };
  /** What else people can do. On the smallest phones it lies at the end of what scrolls. */
  readonly others?: ReactNode;
  readonly children?: ReactNode;
}

/** One question of a set-up, the answer, and the way on at the lower edge. */
export function StepScreen({ question, why, next, others, children, ...screen }: StepScreenProps) {
  const isShort = useIsShortWindow();
  const main = next && (
    <Button logId={next.logId ?? 'next'} disabled={next.disabled} onPress={next.onPress}>
      {next.label}
    </Button>
  );
  const hasFooter = main !== undefined || (!isShort && others !== undefined);
  return (
    <Screen {...screen}>
      <InterstepModal />
      <AttemptDialog />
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
    </Screen>
  );
}
