export { Switch as PhoneSwitch } from 'react-native-paper';
