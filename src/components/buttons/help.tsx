import { Icon } from '../icon';
import { Pressable } from '../pressable';
import { Text } from '../text';
import { View } from '../view';
import { navigate } from '@/lib/navigation';

interface HelpButtonProps {
  /** Of the page that it opens. */
  readonly title: string;
  readonly uri: string;
  readonly logId: string;
}

/** Opens a page of the help. */
export const HelpButton = ({ title, uri, logId }: HelpButtonProps) => (
  <Pressable
    logId={logId}
    fades
    accessibilityLabel={title}
    onPress={() => navigate('help-screen', { uri, title })}
    style="align-center"
  >
    <Icon name="help-circle-outline" style="color-water" accessibilityLabel="" />
  </Pressable>
);

interface HelpLinkProps extends HelpButtonProps {
  readonly children: string;
}

/** A line that says what there is to read, over the button that opens it. */
export const HelpLink = ({ children, ...page }: HelpLinkProps) => (
  <View style="align-center">
    <Text style={['text-muted', 'text-center']}>{children}</Text>
    <HelpButton {...page} />
  </View>
);
