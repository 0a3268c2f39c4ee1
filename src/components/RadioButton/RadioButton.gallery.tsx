import { useState } from 'react';
import type { Samples } from '#/components/gallery';
import { RadioButton } from '#/components/RadioButton';

const Group = ({ labels, disabled }: { labels: string[]; disabled?: boolean }) => {
  const [chosen, setChosen] = useState(0);
  return labels.map((label, index) => (
    <RadioButton
      key={label}
      label={label}
      value={index}
      checked={index === chosen}
      disabled={disabled}
      onCheck={setChosen}
    />
  ));
};

export const samples: Samples = {
  rest: () => <Group labels={['Norwegian', 'Swedish']} />,
  disabled: () => <Group disabled labels={['Norwegian', 'Swedish']} />,
  'long text': () => (
    <Group labels={['Nur wenn niemand zu Hause ist und alle Fenster geschlossen sind, sonst gar nicht', 'Immer']} />
  ),
};
