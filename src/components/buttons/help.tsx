/*
 * Opens pages of help: `HelpLink` puts a sign and its words into `Opener`, which hands title and
 * address to the help screen.
 */
import { Pressable, type PressableProps } from '../pressable';
import { Icon } from '../icons/icon';
import { Text } from '../text';
import { navigate } from '@/lib/navigation';

interface HelpPage {
  readonly title: string;
  readonly uri: string;
  readonly logId: string;
}

/**
 * Title and address go to the navigation only. The rest, such as `logId`, style and children,
 * reaches `Pressable`, and a passed `onPress` would replace this one.
 */
const Opener = ({ title, uri, ...props }: HelpPage & PressableProps) => (
  <Pressable fades onPress={() => navigate('help-screen', { uri, title })} {...props} />
);

const Sign = () => <Icon name="help-circle-outline" style="color-water" accessibilityLabel="" />;

/** A line that says what there is to read, and opens it. */
export const HelpLink = ({ children, ...page }: HelpPage & { readonly children: string }) => (
  <Opener {...page} style={['row', 'center-center', { gap: 7 }]}>
    <Sign />
    <Text style="text-water">{children}</Text>
  </Opener>
);
