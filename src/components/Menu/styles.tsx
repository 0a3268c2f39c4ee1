/*
 * Supplies the measures, text pieces and chevron from which menu rows and sections are built. Each
 * text piece sets its defaults on `Typography`, then spreads the caller's props over them and puts
 * the caller's style last, so a caller can override either. The styles at the end are shared
 * between the pieces and build on one another, which makes their order in each style array
 * significant.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';

/**
 * `TextAreaItem` derives its padding from this and from the line height of the primary text, so
 * changing either one resizes that row too.
 */
export const ITEM_HEIGHT = 45;
export const ITEM_HEIGHT_WITH_DESCRIPTION_HEIGHT = 63;
const ITEM_PRIMARY_TEXT_FONT_SIZE = 14;
export const ITEM_PRIMARY_TEXT_LINE_HEIGHT = 16;

/** Disabled text is grey but stays readable. */
type RowTextProps = TypographyProps & { disabled?: boolean };

/** Rows show user-entered names, so their text is not parsed for tags. */
export const ItemLabel = ({
  disabled = false,
  destructive = false,
  style,
  ...rest
}: RowTextProps & { destructive?: boolean }) => (
  <Typography
    verbatim
    numberOfLines={1}
    colorVariant={disabled ? 'hintText' : destructive ? 'negative' : 'primaryText'}
    {...rest}
    style={[styles.primary, style]}
  />
);

/**
 * `colorVariant` stands before the spread, so a variant given by the caller also replaces the grey
 * of a disabled text.
 */
export const ItemSecondaryText = ({ disabled = false, style, ...rest }: RowTextProps) => (
  <Typography
    verbatim
    numberOfLines={1}
    colorVariant={disabled ? 'hintText' : 'secondaryText'}
    {...rest}
    style={[styles.secondary, style]}
  />
);

/**
 * Has no line limit, so a long value can wrap. Its colour comes from the `right` style, so the
 * disabled grey must follow that style to win.
 */
export const ItemTextRightPrimary = ({ disabled = false, style, ...rest }: RowTextProps) => (
  <Typography
    verbatim
    {...rest}
    style={[styles.primary, styles.right, disabled && { color: Colors.hintText }, style]}
  />
);

/**
 * `disabled` passes through to the primary text. `secondary` is merged after `primary` there, so
 * only the font size and line height change.
 */
export const ItemTextRightSecondary = ({ style, ...rest }: RowTextProps) => (
  <ItemTextRightPrimary numberOfLines={1} {...rest} style={[styles.secondary, style]} />
);

export const SectionTitle = ({ style, ...rest }: TypographyProps) => (
  <Typography verbatim role="heading" {...rest} style={[styles.primary, styles.title, style]} />
);

/**
 * Leaves out `verbatim`, unlike the row texts, so a caller that shows user-entered text has to
 * pass it.
 */
export const SectionDescription = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.hint, styles.description, style]} />
);

/** A short explanation under a row. */
export const AssistiveText = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.hint, styles.assistive, style]} />
);

/**
 * Hidden from screen readers because it is only decoration; the pressable row around it carries
 * the role.
 */
export const ChevronIcon = ({ disabled = false }: { disabled?: boolean }) => (
  <View aria-hidden style={styles.chevron}>
    <MaterialCommunityIcons
      name="chevron-right"
      size={26}
      color={disabled ? Colors.hintText : Colors.primaryIcon}
      style={styles.chevronGlyph}
    />
  </View>
);

/**
 * The 26-wide chevron glyph is centred in a box of 18, so it sticks out by 4 on each side and
 * takes less room in the row.
 */
const styles = StyleSheet.create({
  primary: { fontSize: ITEM_PRIMARY_TEXT_FONT_SIZE, lineHeight: ITEM_PRIMARY_TEXT_LINE_HEIGHT },
  secondary: { fontSize: 12, lineHeight: 14 },
  right: { textAlign: 'right', color: readable(Colors.menuItemValue) },
  title: { flex: 1, fontWeight: '500' },
  hint: { fontSize: 12, lineHeight: 16 },
  description: {
    marginTop: -Metrics.smallMargin,
    paddingHorizontal: Metrics.baseMargin,
    paddingBottom: Metrics.baseMargin,
  },
  assistive: { marginTop: Metrics.smallMargin, paddingHorizontal: Metrics.baseMargin },
  chevron: { width: 18, marginLeft: Metrics.smallMargin, alignItems: 'center' },
  chevronGlyph: { width: 26 },
});
