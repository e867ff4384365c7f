import { Pressable, Text, View } from '@/components/core';
import { useT } from '@/locales/core';
import { write } from '@/db/core';

interface TabProps {
  readonly label: string;
  readonly isChosen: boolean;
  readonly onPress: () => void;
}

const Tab = ({ label, isChosen, onPress }: TabProps) => (
  <Pressable
    logId="home-tab"
    accessibilityRole="tab"
    accessibilityState={{ selected: isChosen }}
    onPress={onPress}
    style={['flex-1', 'align-center']}
  >
    <Text style={isChosen ? 'bold' : 'text-muted'}>{label}</Text>
    <View style={['absolute', isChosen && 'bg-text', { bottom: 0, left: 16, right: 16, height: 3 }]} />
  </Pressable>
);

interface ForYouHeaderProps {
  /** The name of the first tab, which shows the device. */
  readonly label: string;
  readonly isForYouChosen: boolean;
  readonly hasShop: boolean;
  /** Back to the device. */
  readonly onFirstTab: () => void;
}

/** Two tabs: the device, and what else there is for its owner. */
export function ForYouHeader({ label, isForYouChosen, hasShop, onFirstTab }: ForYouHeaderProps) {
  const t = useT();
  return (
    <View accessibilityRole="tablist" style={['row', 'divider']}>
      <Tab label={label} isChosen={!isForYouChosen} onPress={onFirstTab} />
      <Tab
        label={t(hasShop ? 'shop' : 'home.for-you')}
        isChosen={isForYouChosen}
        onPress={() => write('navigation.tab', 'for-you')}
      />
    </View>
  );
}
