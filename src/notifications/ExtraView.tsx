import { Image, StyleSheet } from 'react-native';
import panicButton from '#/assets/devices/panic-button.png';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import type { NotificationContent } from './content';

/** The view above the message, for the types that have one. */
export function ExtraView({ entry: { extraView, temperature } }: { entry: NotificationContent }) {
  if (extraView === 'panicButton') return <PanicButtonNotificationImage />;
  if (extraView === 'temperature' && temperature !== undefined) {
    return <NotificationDataValue value={temperature} unit="℃" />;
  }
  return null;
}

type ValueProps = { value: string | number; unit?: string; color?: string };

const NotificationDataValue = ({ value, unit = '', color = Colors.primaryText }: ValueProps) => (
  <Typography verbatim style={[styles.value, { color }]}>{`${value}${unit}`}</Typography>
);

const PanicButtonNotificationImage = () => <Image source={panicButton} aria-hidden style={styles.picture} />;

const side = Metrics.screenWidth / 3;
const styles = StyleSheet.create({
  value: { fontSize: 28, lineHeight: 35, fontWeight: '500', textAlign: 'center' },
  picture: { width: side, height: side, alignSelf: 'center', marginVertical: Metrics.baseMargin },
});
