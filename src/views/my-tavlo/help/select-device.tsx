import { FlatList, Pressable, Screen, Text } from '@/components/core';
import { type HelpDeviceModel, helpDeviceModels } from '@/data/help';
import { ModelPicture } from './model-picture';
import { columnStyle } from '@/components/page/column';
import { navigate } from '@/navigators/core';
import { useT } from '@/locales/core';

const DeviceButton = ({ model }: { readonly model: HelpDeviceModel }) => (
  <Pressable
    logId={`device-button-component-${model.hw_match}`}
    onPress={() => navigate('my-tavlo.help.device', { hw_match: model.hw_match })}
    // One that is left over is as wide as the others.
    style={['flex-1', 'align-center', 'card', { gap: 10, maxWidth: '48.5%' }]}
  >
    <ModelPicture model={model.model} size={96} />
    <Text style={['semibold', 'text-center']}>{useT()(model.description)}</Text>
  </Pressable>
);

/** Every kind of device that there is help for. */
export function SelectHelpDeviceScreen() {
  const t = useT();
  return (
    <Screen>
      <FlatList
        style="flex-1"
        contentContainerStyle={[columnStyle, 'p-16', { gap: 12 }]}
        columnWrapperStyle={{ gap: 12 }}
        numColumns={2}
        data={helpDeviceModels}
        keyExtractor={({ hw_match }) => hw_match}
        renderItem={({ item }) => <DeviceButton model={item} />}
        ListHeaderComponent={
          <Text accessibilityRole="header" style={['h1', 'pb-10']}>
            {t('help.select-device.header')}
          </Text>
        }
      />
    </Screen>
  );
}
