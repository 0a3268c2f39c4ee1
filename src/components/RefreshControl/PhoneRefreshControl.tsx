export { RefreshControl as PhoneRefreshControl } from 'react-native';
