import { Switch } from 'react-native-paper';

export const PhoneSwitch = Switch;
