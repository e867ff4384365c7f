import type { DeviceRecord } from '@/schema/device';
import { Text } from '../text';
import { View } from '../view';
import { useFlowTexts } from './flow-texts';

/** How much water the station has used, and how fast it flows. */
export function FlowRate({ device }: { readonly device: DeviceRecord }) {
  return (
    <View style="align-center">
      {useFlowTexts(device).map(text => (
        <Text key={text} allowFontScaling={false} style={['flow-text.value', { fontSize: 14 }]}>
          {text}
        </Text>
      ))}
    </View>
  );
}
