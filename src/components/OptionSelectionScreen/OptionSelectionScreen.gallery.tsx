import { View } from 'react-native';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { OptionSelectionScreen } from '#/components/OptionSelectionScreen';

const Screen = ({ options }: { options: string[] }) => (
  <View style={{ height: 480 }}>
    <OptionSelectionScreen
      title={'Welcome to\n<b>Your home</b>!'}
      description="Set up a new home, or go on to the doors of your keychain."
      buttons={options.map((option) => (
        <Button key={option} mode="contained" onPress={() => undefined}>
          {option}
        </Button>
      ))}
    />
  </View>
);

export const samples: Samples = { 'two ways': () => <Screen options={['New installation', 'Service']} /> };
