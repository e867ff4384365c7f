/** What screens are made of. Widgets that few screens use are imported from their own files. */
export { Icon, type IconName } from './icon';
export { Image, ImageBackground } from './image';
export { KeyboardAwareScrollView, ScrollView } from './scroll-view';
export { Pressable } from './pressable';
export { Switch } from './switch';
export { Text, TextPart } from './text';
export { TextInput } from './text-input';
export { View } from './view';
