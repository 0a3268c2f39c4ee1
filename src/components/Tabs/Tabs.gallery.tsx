import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import type { Samples } from '#/components/gallery';
import { Tabs, type TabsProps } from '#/components/Tabs';
import { createTabNavigator, type TabParams } from '#/components/Tabs/createTabNavigator';
import { Typography } from '#/components/Typography';
import { NavigationService, navigator } from '#/core/navigation';
import { stack, topSwitch } from '#/core/navigation/navigators';
import { first } from '#/core/navigation/resolver';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';

const Bar = ({ light, items }: Pick<TabsProps, 'light' | 'items'>) => {
  const [value, setValue] = useState('a');
  return <Tabs light={light} value={value} onChange={setValue} items={items} />;
};
const three: TabsProps['items'] = [
  { value: 'a', label: 'connect', amount: 0 },
  { value: 'b', label: 'unlock', amount: 12 },
  { value: 'c', label: 'unknownVendor' },
];
const two: TabsProps['items'] = [
  { value: 'a', label: 'online' },
  { value: 'b', label: 'offline' },
];

type TabScreenProps = { name: string; route: { params?: TabParams } };
const TabScreen = ({ name, route }: TabScreenProps) => (
  <View style={{ padding: 16, gap: 16 }}>
    <Typography>{name}</Typography>
    <Button mode="outlined" onPress={() => NavigationService.setParams({ dirty: !route.params?.dirty } as never)}>
      {route.params?.dirty ? 'Undo the change' : 'Change something'}
    </Button>
  </View>
);
function GuardedScreen() {
  const [dirty, setDirty] = useState(false);
  useLeaveGuard(dirty);
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <Typography>First</Typography>
      <Button mode="outlined" onPress={() => setDirty(true)}>
        Change something
      </Button>
    </View>
  );
}
const Details = createTabNavigator(
  {
    Login: {
      screen: GuardedScreen,
      navigationOptions: { title: 'online' },
    },
    LocationHolderData: {
      screen: (props: TabScreenProps) => <TabScreen {...props} name="Second" />,
      navigationOptions: { title: 'offline' },
    },
  },
  { navigationOptions: { title: 'edit' } },
);
const Home = () => (
  <FullScreen>
    <FullScreen.Header title="Home" />
    <FullScreen.Body>
      <Button onPress={() => NavigationService.navigate('Login')}>Open the tabs</Button>
    </FullScreen.Body>
  </FullScreen>
);
const Tree = topSwitch({ SignedInStack: stack({ Dashboard: Home, TechnicianStack: Details }) });

export const samples: Samples = {
  'under an app bar': () => <Bar items={three} />,
  'on a white sheet': () => <Bar light items={two} />,
  'as a navigator that asks before changes are lost': () => (
    <View style={{ height: 360 }}>
      <NavigationContainer ref={navigator} initialState={first(Tree) as never} documentTitle={{ enabled: false }}>
        <Tree />
      </NavigationContainer>
    </View>
  ),
};
