import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { List } from '#/components/List';
import { SectionInfo } from '#/components/SectionInfo';
import { Switch } from '#/components/Switch';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';

const icon = (name: 'lock' | 'settings') => <FontelloIcon name={name} size={22} color={Colors.primary} />;
const none = () => undefined;

const Rows = () => {
  const [pressed, setPressed] = useState<string[]>([]);
  const press = (what: string) => (key: string) => setPressed((before) => [...before, `${what} ${key}`]);
  return (
    <View>
      <List showDividers selectedElements={0}>
        <List.Item itemKey="door" primaryText="Front door" leftImageComponent={icon('lock')} onPress={press('row')} />
        <List.Item
          itemKey="lamp"
          primaryText="Stehlampe Leseecke im großen Wohnzimmer"
          leftImageComponent={icon('lock')}
          onPress={press('row')}
          withArrow={false}
          onOptionsPress={press('options')}
        />
        <List.Item
          itemKey="user"
          primaryText="Network A<3"
          metaText="(you)"
          secondaryText="ada@example.com"
          infoText="Invitation sent"
          description="Administrator"
          badges={[
            { key: 'a', icon: 'lock' },
            { key: 'b', icon: 'settings' },
          ]}
          labels={[{ key: 'a', text: 'OWNER' }]}
          supportingVisualComponent={icon('settings')}
          actionComponent={<Switch aria-label="Active" value onValueChange={none} />}
          onLongPress={press('long')}
        />
        <List.Item itemKey="off" primaryText="Disabled" disabled onPress={press('row')} />
      </List>
      <Typography>{`Pressed: ${pressed.join(', ')}`}</Typography>
    </View>
  );
};

const Sections = () => (
  <List showDividers>
    <List.Section title="Account" rightComponent={<SectionInfo title="Account" />}>
      <List.Item primaryText="Profile settings" onPress={none} />
      <List.Item primaryText="Log Out" primaryTextColor={Colors.error} />
    </List.Section>
    <List.Section variant="box" title="Floor level 0 | Laundry">
      <List.Item primaryText="Washing machine" leftImageComponent={icon('lock')} />
      <List.Item primaryText="Water leak sensor" leftImageComponent={icon('lock')} />
    </List.Section>
    <List.Section variant="backdrop" title="Dashboard 1" />
  </List>
);

const Choice = () => {
  const [value, setValue] = useState('b');
  return (
    <List.RadioButtonGroupSection title="Country" value={value} onValueChange={setValue}>
      <List.Item itemKey="a" primaryText="Norway" />
      <List.Item itemKey="b" primaryText="Sweden" />
    </List.RadioButtonGroupSection>
  );
};

const Order = () => {
  const [rows, setRows] = useState(() => Array.from({ length: 12 }, (_, index) => `Row ${index + 1}`));
  return (
    <View style={{ height: 300 }}>
      <List.Draggable
        data={rows}
        keyExtractor={(row) => row}
        // Rejects drops on the first position.
        onDragEnd={({ data, to }) => to > 0 && setRows(data)}
        renderItem={({ item, dragged }) => (
          <List.Item
            draggable
            dragged={dragged}
            showDivider
            primaryText={item}
            rightIconComponent={<List.DragHandle label={item} />}
          />
        )}
      />
    </View>
  );
};

export const samples: Samples = { rows: Rows, sections: Sections, 'one of them': Choice, 'in any order': Order };
