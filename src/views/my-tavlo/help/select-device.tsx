/*
 * Offers the device models that have help as a grid of buttons, each leading to the help for its
 * hw_match. The window width decides between one column and two, and both the list and its buttons
 * go by the same flag.
 */
import { FlatList, Pressable, Screen, Text } from '@/components/core';
import { type HelpDeviceModel, helpDeviceModels } from '@/data/help';
import { ModelPicture } from './model-picture';
import { columnStyle } from '@/components/page/column';
import { navigate } from '@/lib/navigation';
import { useIsNarrowWindow } from '@/components/hooks/short-window';
import { useT } from '@/locales/core';

/**
 * The button is told whether the window is narrow, as its width limit must agree with the number
 * of columns.
 */
interface DeviceButtonProps {
  readonly model: HelpDeviceModel;
  readonly isNarrow: boolean;
}

/**
 * In two columns, 48.5% leaves room for the gap: in a row 400 wide, two buttons of 194 and a gap
 * of 12 make exactly 400.
 */
const DeviceButton = ({ model, isNarrow }: DeviceButtonProps) => (
  <Pressable
    logId={`device-button-component-${model.hw_match}`}
    onPress={() => navigate('my-tavlo.help.device', { hw_match: model.hw_match })}
    // One that is left over is as wide as the others.
    style={['flex-1', 'align-center', 'card', { gap: 10, maxWidth: isNarrow ? '100%' : '48.5%' }]}
  >
    <ModelPicture model={model.model} size={96} />
    <Text style={['semibold', 'text-center']}>{useT()(model.description)}</Text>
  </Pressable>
);

/** Every kind of device that there is help for. */
export function SelectHelpDeviceScreen() {
  const t = useT();
  // When this flips, the key of the list changes and React builds the list afresh, which also
  // loses the scroll position.
  const isNarrow = useIsNarrowWindow();
  return (
    <Screen>
      <FlatList
        // The number of columns stays as long as a list does.
        key={String(isNarrow)}
        style="flex-1"
        contentContainerStyle={[columnStyle, 'p-16', { gap: 12 }]}
        {...(!isNarrow && { numColumns: 2, columnWrapperStyle: { gap: 12 } })}
        data={helpDeviceModels}
        keyExtractor={({ hw_match }) => hw_match}
        renderItem={({ item }) => <DeviceButton model={item} isNarrow={isNarrow} />}
        ListHeaderComponent={
          <Text accessibilityRole="header" style={['h1', 'pb-10']}>
            {t('help.select-device.header')}
          </Text>
        }
      />
    </Screen>
  );
}
