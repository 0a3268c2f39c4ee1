/*
 * Draws a row with an image on the left and up to two lines of text, and makes it a button when
 * `onPress` is given. The content is built first and returned as it is, or wrapped in a ripple. No
 * state is kept, and missing texts simply leave their line out.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';

/**
 * An image should fit this size, as the box clips whatever sticks out.
 */
export const SUBJECT_IMAGE_SIZE = 38;

export type NotificationSubjectItemProps = {
  leftImageComponent?: ReactNode;
  /** Puts the image in a white, rounded frame. */
  imageBackground?: boolean;
  primaryText?: string;
  secondaryText?: string;
  /** Follows `secondaryText` on its line, and is not shown without it. */
  additionalText?: string;
  /**
   * Also decides whether the chevron is shown.
   */
  onPress?: () => void;
  /**
   * Has no effect without `onPress`.
   */
  disabled?: boolean;
};

/** A row of a dialog that names a home, a device or a person. */
export function NotificationSubjectItem({
  leftImageComponent,
  imageBackground = false,
  primaryText,
  secondaryText,
  additionalText,
  onPress,
  disabled = false,
}: NotificationSubjectItemProps) {
  // `!!` turns an empty string into `false`, so that no bare string ends up in a View, where React
  // Native does not allow text. The additional text is nested in the secondary one so that they
  // wrap together, as in "Floor level 1 | Entrance".
  const row = (
    <View style={styles.row}>
      <View style={[styles.image, imageBackground && styles.frame]}>{leftImageComponent}</View>
      <View style={styles.texts}>
        {!!primaryText && (
          <Typography verbatim style={[styles.text, styles.primary]}>
            {primaryText}
          </Typography>
        )}
        {!!secondaryText && (
          <Typography verbatim colorVariant="secondaryText" style={styles.text}>
            {secondaryText}
            {!!additionalText && <Typography verbatim colorVariant="auxiliary">{` | ${additionalText}`}</Typography>}
          </Typography>
        )}
      </View>
      {onPress && (
        <MaterialCommunityIcons
          aria-hidden
          name="chevron-right"
          size={26}
          color={disabled ? Colors.disabledText : Colors.primaryIcon}
        />
      )}
    </View>
  );
  // A row that cannot be pressed gets neither the ripple nor the button role.
  if (!onPress) return row;
  return (
    <TouchableRipple role="button" onPress={onPress} disabled={disabled}>
      {row}
    </TouchableRipple>
  );
}

/**
 * With one line of each text the minimum height of 52 applies. A name on two lines needs 3 * 18 +
 * 2 * 4 = 62, and the row grows to that.
 */
const styles = StyleSheet.create({
  // A long name or address wraps, and the row grows.
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Metrics.largeMargin,
    paddingVertical: 4,
  },
  image: {
    width: SUBJECT_IMAGE_SIZE,
    height: SUBJECT_IMAGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  frame: {
    borderRadius: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.border,
    backgroundColor: '#fff',
  },
  texts: { flex: 1, marginLeft: Metrics.baseMargin },
  text: { fontSize: 12, lineHeight: 18 },
  primary: { fontWeight: '500' },
});
