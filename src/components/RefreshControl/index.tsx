import type { RefreshControlProps } from 'react-native';
import { primaryMark } from '#/components/theme/marks';
import { PhoneRefreshControl } from './PhoneRefreshControl';

const colors = [primaryMark];

/**
 * Pull to refresh, for the `refreshControl` prop of a frame's body, a `ScrollView` or a list. A list's own `onRefresh`
 * prop does nothing in the browser.
 */
export const RefreshControl = (props: RefreshControlProps) => <PhoneRefreshControl colors={colors} {...props} />;
