import { Colors } from '#/components/theme/colors';
import { StatusBar } from '#/platform/statusBar';

/** The app's default status bar. */
export const DarkStatusBar = () => <StatusBar colour="#393e44" content="light" />;

/** For screens whose header has the brand's colour. */
export const PrimaryStatusBar = () => <StatusBar colour={Colors.primary} content="light" />;
