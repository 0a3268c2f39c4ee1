import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import { DialogPicker, type DialogPickerProps, type PickerValueType } from '#/components/DialogPicker';
import type { Samples } from '#/components/gallery';
import { Typography } from '#/components/Typography';

const items = Array.from({ length: 240 }, (_, index) => ({
  value: index,
  label: `${index} min`,
  listLabel: `${index} minutes`,
}));
const countries = ['Österreich', 'Danmark', 'Norge', 'Sverige', 'Deutschland'].map((label, index) => ({
  value: label,
  label,
  metaText: `+4${index}`,
  leftImageComponent: <View style={{ width: 24, height: 16, backgroundColor: '#9bb' }} />,
}));

const Picked = (props: Partial<DialogPickerProps>) => {
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState<PickerValueType | undefined>(props.selectedValue);
  return (
    <View>
      <Button mode="outlined" onPress={() => setOpen(true)}>
        Choose
      </Button>
      <Typography>{`Chosen: ${value}`}</Typography>
      <DialogPicker
        items={items}
        {...props}
        open={open}
        onDismiss={() => setOpen(false)}
        selectedValue={value}
        onChange={setValue}
      />
    </View>
  );
};

export const samples: Samples = {
  'long list': () => <Picked title="Delay" selectedValue={120} />,
  'reports on closing': () => <Picked title="Delay" changeOnDismiss selectedValue={3} />,
  'short list': () => <Picked items={countries} />,
  searchable: () => <Picked searchable items={[...countries, ...items]} />,
};
