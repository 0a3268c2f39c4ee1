/*
 * Draws one row for a service: an optional logo, a name, an optional second line and status line,
 * and a chevron when the row can be pressed. The content is built once as an element, then either
 * wrapped in a ripple button or shown bare, depending on whether `onPress` was given. The row
 * keeps no state, so the parent decides everything it shows through the props.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { DisableableView } from '#/components/DisableableView';
import { Divider } from '#/components/Divider';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable, textColour } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { ChevronIcon } from './styles';

/**
 * Computed once when the module loads and shared by the rows, so it does not follow a later change
 * of the colours.
 */
const activeColour = readable(textColour(Colors.background, Colors.serviceStatusActiveLabel, Colors.success));

export type ServicesListItemProps = {
  primaryText?: string;
  secondaryText?: string;
  logo?: ImageSourcePropType;
  /** The logo has its own background and corners. */
  fullSizeLogo?: boolean;
  /**
   * Without it, `active` and the two labels change nothing in the row.
   */
  showStatus?: boolean;
  active?: boolean;
  activeStatusLabel?: string;
  inactiveStatusLabel?: string;
  /**
   * Its presence alone adds the chevron and the button role.
   */
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  testID?: string;
};

/** Row for a service, with its logo and activation status. */
export function ServicesListItem({
  primaryText,
  secondaryText,
  logo,
  fullSizeLogo = false,
  showStatus = false,
  active = false,
  activeStatusLabel,
  inactiveStatusLabel,
  onPress,
  disabled = false,
  loading = false,
  testID,
}: ServicesListItemProps) {
  const t = useTexts();
  // `??` falls back only for a missing label, so an empty string is kept and gives an empty status
  // line.
  const status = active
    ? (activeStatusLabel ?? t('screens.services.list.serviceEnabled'))
    : (inactiveStatusLabel ?? t('screens.services.list.serviceNotEnabled'));
  // The `testID` sits on this inner view, so it is found both with and without the ripple around
  // it.
  const row = (
    <View testID={testID}>
      <DisableableView loading={loading} style={styles.row}>
        {logo && (
          <View style={[styles.logoBox, !fullSizeLogo && styles.framed]}>
            <Image source={logo} resizeMode={fullSizeLogo ? 'cover' : 'contain'} style={styles.logo} />
          </View>
        )}
        <View style={styles.texts}>
          <Typography verbatim style={styles.name}>
            {primaryText}
          </Typography>
          {secondaryText ? (
            <Typography verbatim colorVariant="secondaryText" style={styles.small}>
              {secondaryText}
            </Typography>
          ) : null}
          {showStatus && (
            <Typography style={[styles.small, { color: active ? activeColour : Colors.serviceStatusInactiveLabel }]}>
              {status}
            </Typography>
          )}
        </View>
        {onPress && <ChevronIcon disabled={disabled} />}
      </DisableableView>
    </View>
  );
  // `disabled` reaches only the ripple and the chevron, so it has no effect on a row without
  // `onPress`.
  return (
    <View style={styles.frame}>
      {onPress ? (
        <TouchableRipple accessibilityRole="button" onPress={onPress} disabled={disabled}>
          {row}
        </TouchableRipple>
      ) : (
        row
      )}
      <Divider within />
    </View>
  );
}

/**
 * `logoBox` clips the image to its rounded corners, and `texts` takes the remaining width, which
 * keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.background },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Metrics.smallMargin,
    paddingHorizontal: Metrics.baseMargin,
  },
  logoBox: { width: 50, height: 50, borderRadius: 12, marginRight: Metrics.baseMargin, overflow: 'hidden' },
  framed: {
    padding: Metrics.tinyMargin,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.border,
    backgroundColor: '#fff',
  },
  logo: { width: '100%', height: '100%' },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20 },
  small: { fontSize: 12, lineHeight: 20 },
});
