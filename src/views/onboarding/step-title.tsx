import { HeaderTitle, Text, View } from '@/components/core';

interface StepTitleProps {
  readonly title: string;
  /** How far people are, or what it is about. */
  readonly place: string;
}

/** The name of a step whose screen comes several times. */
export const StepTitle = ({ title, place }: StepTitleProps) => (
  <View>
    <HeaderTitle>{title}</HeaderTitle>
    <Text numberOfLines={1} style={['fs-13', 'text-header-muted']}>
      {place}
    </Text>
  </View>
);
