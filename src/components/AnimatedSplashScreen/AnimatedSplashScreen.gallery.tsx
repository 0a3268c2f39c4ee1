import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedSplashScreen } from '#/components/AnimatedSplashScreen';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';

const Start = () => {
  const [starts, setStarts] = useState(0);
  return (
    <View style={{ height: 480, overflow: 'hidden' }}>
      <Button mode="outlined" onPress={() => setStarts(starts + 1)}>
        Start
      </Button>
      {starts > 0 && <AnimatedSplashScreen key={starts} />}
    </View>
  );
};

export const samples: Samples = { 'where the edition has one': Start };
