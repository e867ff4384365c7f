import { Text } from './text';
import { View } from './view';

/** What the steps of the slider above stand for, from one end to the other. */
export const SliderLabels = ({ labels }: { readonly labels: readonly string[] }) => (
  <View aria-hidden style={['row', 'left-to-right', 'justify-between', { gap: 4, marginTop: -8 }]}>
    {labels.map(label => (
      <Text key={label} style={['fs-13', 'text-muted']}>
        {label}
      </Text>
    ))}
  </View>
);
