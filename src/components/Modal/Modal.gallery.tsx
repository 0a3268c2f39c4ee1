/*
 * Shows an action sheet, a bottom sheet and a wheel picker as gallery samples, each opened by a
 * button. Every sample writes what its callbacks reported into a text beside the button, so the
 * result of a choice can be seen after the sheet has closed. The state lives in the sample
 * components, and the sheets get it through props or call back into it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ActionSheetProvider, useActionSheet } from '#/components/ActionSheet';
import { BottomSheetIOS } from '#/components/BottomSheetIOS';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { WheelPickerIOS } from '#/components/WheelPickerIOS';

/**
 * A component of its own, so that `useActionSheet` runs below the provider that the sample puts
 * around it.
 */
const Actions = () => {
  const { show } = useActionSheet();
  const [chosen, setChosen] = useState('nothing');
  // Each option writes its own title to `chosen` when it is pressed.
  const option = (title: string, destructive = false) => ({
    title,
    destructive,
    icon: <FontelloIcon name="settings" size={20} color="#777" />,
    onPress: () => setChosen(title),
  });
  return (
    <View>
      <Button mode="outlined" onPress={() => show([option('Rename'), option('Delete', true), option('Move')])}>
        More
      </Button>
      <Typography>{`Chosen: ${chosen}`}</Typography>
    </View>
  );
};

/**
 * Sixty entries, from "0" to "59". Their values are strings, while the wheel's `value` is a
 * number.
 */
const numbers = Array.from({ length: 60 }, (_, index) => ({ label: String(index), value: String(index) }));
const Wheel = ({ submitOnCancel }: { submitOnCancel?: boolean }) => {
  const [visible, setVisible] = useState(false);
  const [value, setValue] = useState(5);
  return (
    <View>
      <Button mode="outlined" onPress={() => setVisible(true)}>
        Set
      </Button>
      <Typography>{`Set to ${value}`}</Typography>
      <WheelPickerIOS
        visible={visible}
        value={value}
        data={numbers}
        headerText="Entry delay"
        itemLabel="seconds"
        submitOnCancel={submitOnCancel}
        onValueChange={setValue}
        onDismiss={() => setVisible(false)}
      />
    </View>
  );
};

const Sheet = () => {
  const [open, setOpen] = useState(false);
  const [events, setEvents] = useState<string[]>([]);
  // Returns a handler rather than logging at once. The updater form keeps both events when two
  // callbacks run before the next render.
  const log = (event: string) => () => setEvents((before) => [...before, event]);
  return (
    <View>
      <Button mode="outlined" onPress={() => setOpen(true)}>
        Open
      </Button>
      <Typography>{`Told: ${events.join(', ')}`}</Typography>
      <BottomSheetIOS
        open={open}
        onSubmit={log('submit')}
        onCancel={log('cancel')}
        onDismiss={() => {
          // Only dismissing closes the sheet; submit and cancel are just logged, so the text shows
          // which callbacks came and in what order.
          log('dismiss')();
          setOpen(false);
        }}
      >
        <Typography style={{ padding: 24 }}>Anything can stand here.</Typography>
      </BottomSheetIOS>
    </View>
  );
};

export const samples: Samples = {
  'action sheet': () => (
    <ActionSheetProvider>
      <Actions />
    </ActionSheetProvider>
  ),
  'sheet of an iPhone': Sheet,
  'wheel of an iPhone': () => <Wheel />,
};
