import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import { DisableableView, type DisableableViewProps } from '#/components/DisableableView';
import type { Samples } from '#/components/gallery';
import { Typography } from '#/components/Typography';

const Area = (props: DisableableViewProps & { tappable?: boolean }) => {
  const { tappable, ...rest } = props;
  const [inside, setInside] = useState(0);
  const [outside, setOutside] = useState(0);
  return (
    <View>
      <DisableableView {...rest} onPress={tappable ? () => setOutside(outside + 1) : undefined}>
        <Button mode="contained" onPress={() => setInside(inside + 1)}>
          Inside
        </Button>
        <Typography>{`inside ${inside}, area ${outside}`}</Typography>
      </DisableableView>
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Area />,
  busy: () => <Area loading />,
  disabled: () => <Area disabled />,
  'disabled, with onPress': () => <Area disabled tappable />,
};
