/** What screens are made of. Widgets that few screens use are imported from their own files. */
export { ActivityIndicator } from './activity-indicator';
export { Checkbox } from './checkbox';
export { Collapsible } from './collapsible';
export { Header, HeaderBackButton, HeaderTitle } from './header';
export { Icon, type IconName } from './icon';
export { Image, ImageBackground } from './image';
export { KeyboardAwareScrollView, ScrollView } from './scroll-view';
export { Pressable } from './pressable';
export { ProgressBar } from './progress-bar';
export { SafeAreaView } from './safe-area-view';
export { SegmentedControl } from './segmented-control';
export { Slider } from './slider';
export { Switch } from './switch';
export { Text, TextPart } from './text';
export { TextInput } from './text-input';
export { View } from './view';
export { useFormHelper } from './form-helper';
