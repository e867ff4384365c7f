import type { ComponentProps, ReactNode } from 'react';
import { Pressable, Text, View } from '@/components/core';
import { ProgramCircle } from '@/components/svg';

interface HomeScreenCardProps {
  readonly title: string;
  /** The program that the card is about: its sign stands beside the title. */
  readonly program?: ComponentProps<typeof ProgramCircle>['program'];
  readonly logId: string;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** A card on the full width that opens what it is about. */
export const HomeScreenCard = ({ title, program, logId, onPress, children }: HomeScreenCardProps) => (
  <Pressable fades logId={logId} onPress={onPress} style={['card', { gap: 12 }]}>
    <View style={['row', 'align-center', { gap: 12 }]}>
      <Text accessibilityRole="header" style={['flex-1', 'h1', 'text-left']}>
        {title}
      </Text>
      {program !== undefined && <ProgramCircle program={program} />}
    </View>
    <View>{children}</View>
  </Pressable>
);
