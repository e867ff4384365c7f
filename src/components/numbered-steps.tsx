import { Text } from './text';
import { View } from './view';

/** What is to be done one after the other: each line of the text is a step. */
export const NumberedSteps = ({ children }: { readonly children: string }) => (
  <View style={['flex-1', 'pv-16', { gap: 12 }]}>
    {children.split('\n').map((step, index) => (
      <View key={step} style={['row', { gap: 10 }]}>
        <View style={['bg-app', 'r-50', 'center-center', { width: 24, height: 24 }]}>
          <Text style={['fs-13', 'bold']}>{String(index + 1)}</Text>
        </View>
        <Text style={['base-text', 'flex-1']}>{step}</Text>
      </View>
    ))}
  </View>
);
