import { tabPlaceholder } from '#/screens/placeholder';

export const KeychainDashboard = tabPlaceholder('Dashboard');
