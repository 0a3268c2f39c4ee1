/*
 * Shows a list of access methods in two forms: a menu row that joins the names with commas, and an
 * alert card that puts each name on a bulleted line of its own. Both take their names from one
 * hook, which turns a method into a text key and translates it. Neither component picks the
 * methods; the caller passes in the list to show.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { Paragraph } from '#/components/FormLayout';
import { Menu } from '#/components/Menu';
import { Metrics } from '#/components/theme/metrics';
import type { DeviceAccessMethodType } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { texts } from './form';

/**
 * The right-hand side is the last part of a translation key and may differ from the method: `pin`
 * reads the text under `doorCode`, `tag` the one under `keyTag`.
 */
const keys = {
  command: 'command',
  otp: 'otp',
  pin: 'doorCode',
  tag: 'keyTag',
  finger: 'fingerprint',
  digitalKey: 'digitalKey',
} as const;

type Props = { methods?: readonly DeviceAccessMethodType[] };

/** A method that this version does not know keeps the backend's name. */
function useMethodNames(methods: Props['methods']) {
  const t = useTexts();
  return (methods ?? []).map((method) => (keys[method] ? t(`${texts}.accessMethod.${keys[method]}`) : method));
}

/**
 * A missing or empty list joins to an empty string, which is falsy, so the row falls back to the
 * placeholder text.
 */
export function AccessMethodsItem({ methods }: Props) {
  const t = useTexts();
  return (
    <Menu.Item
      label={t(`${texts}.accessMethodItemLabel`)}
      value={useMethodNames(methods).join(', ') || t(`${texts}.accessMethodNoValuePlaceholder`)}
      valueNumberOfLines={6}
    />
  );
}

/**
 * There is no empty state: without methods the card still shows its message, so the caller has to
 * leave the card out.
 */
export function UnsupportedMethodsWarning({ methods }: Props) {
  const t = useTexts();
  const lines = useMethodNames(methods).map((name) => `• ${name}`);
  return (
    <View role="alert" style={styles.card}>
      <MaterialCommunityIcons aria-hidden name="alert" size={16} color={errorColour} style={styles.icon} />
      <Paragraph style={styles.warning}>
        {[t(`${texts}.unsupportedAccessMethodsErrorMessage`), ...lines].join('\n')}
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Metrics.smallMargin,
    margin: Metrics.baseMargin,
    marginBottom: 0,
    padding: Metrics.baseMargin,
    borderWidth: 1,
    borderColor: errorColour,
    borderRadius: Metrics.roundness,
  },
  icon: { marginTop: 2 },
  warning: { flex: 1, color: errorColour },
});
