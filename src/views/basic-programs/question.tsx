import { Button, Page, Screen, Text, View } from '@/components/core';
import type { ProgramParams } from '@/schema/forms/programs';
import type { ReactNode } from 'react';
import type { RouteName } from '@/schema/routes';
import { navigate } from '@/lib/navigation';
import { openBasicProgram } from '@/data/program/form';
import { useT } from '@/locales/core';

interface QuestionProps {
  readonly params: ProgramParams;
  readonly question: string;
  /** The next question, or the whole program after the last one. */
  readonly next: Extract<RouteName, 'programs.edit' | `basic-programs.${string}`>;
  /** There is no going on without an answer. */
  readonly disabled?: boolean;
  /** Takes an answer that people have only agreed with. */
  readonly onNext?: () => void;
  readonly children: ReactNode;
}

/** One question at a time: what is asked, the answer, and the way on. */
export function Question({ params, question, next, disabled, onNext, children }: QuestionProps) {
  const t = useT();
  const goOn = () => {
    onNext?.();
    navigate(next, params);
  };
  return (
    <Screen focus={() => openBasicProgram(params)}>
      <Page
        footer={
          <Button logId="next" disabled={disabled} onPress={goOn}>
            {t('next')}
          </Button>
        }
      >
        <Text accessibilityRole="header" style={['h1', 'pv-10']}>
          {question}
        </Text>
        <View style={['flex-grow-1', 'justify-center', { gap: 20 }]}>{children}</View>
      </Page>
    </Screen>
  );
}
