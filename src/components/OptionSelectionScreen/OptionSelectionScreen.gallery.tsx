import { View } from 'react-native';
import { Button } from '#/components/Button';
import { OptionSelectionScreen } from '#/components/OptionSelectionScreen';
import type { Samples } from '#/screens/gallery/types';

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
