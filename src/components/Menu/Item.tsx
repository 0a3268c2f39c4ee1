import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { rowButton } from '#/components/List/rowButton';
import { CustomSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { ItemBase, type ItemBaseProps } from './ItemBase';
import {
  ChevronIcon,
  ITEM_HEIGHT,
  ITEM_HEIGHT_WITH_DESCRIPTION_HEIGHT,
  ItemLabel,
  ItemSecondaryText,
  ItemTextRightPrimary,
  ItemTextRightSecondary,
} from './styles';

export type MenuItemProps = ItemBaseProps & {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Rendered right after the label. */
  labelSupportiveIcon?: ReactNode;
  secondaryText?: string;
  description?: string;
  /** A validation message, shown in place of `description`. */
  error?: string;
  value?: string | null;
  valueStyle?: StyleProp<TextStyle>;
  valueNumberOfLines?: number;
  valueContainerStyle?: StyleProp<ViewStyle>;
  /** Second line under `value`. */
  secondaryValue?: string;
  iconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
  /** Shows a spinner beside the label and disables the row. */
  loading?: boolean;
  destructive?: boolean;
  /** When false, the row is not pressable and has no arrow, but is not greyed out. */
  editable?: boolean;
};

/** A menu row. `children` render between the label and the value. */
export function Item({
  label,
  labelStyle,
  labelSupportiveIcon,
  secondaryText,
  description,
  error,
  value,
  valueStyle,
  valueNumberOfLines = 2,
  valueContainerStyle,
  secondaryValue,
  iconComponent,
  rightIconComponent,
  children,
  loading = false,
  disabled = false,
  destructive = false,
  withArrow = false,
  editable = true,
  onPress,
  containerStyle,
  accessible,
  accessibilityLabel,
  ...rest
}: MenuItemProps) {
  // The row grows where texts wrap.
  const minHeight = description || error || secondaryValue ? ITEM_HEIGHT_WITH_DESCRIPTION_HEIGHT : ITEM_HEIGHT;
  // A row is one accessibility element, unless it contains controls of its own.
  const oneElement = accessible ?? !(rightIconComponent || (children && !onPress));
  const inactive = disabled || loading;
  // Controls must not nest, so beside a control the label is the row's button.
  const labelButton = !oneElement && editable && onPress !== undefined;
  return (
    <ItemBase
      accessible={oneElement}
      accessibilityLabel={oneElement ? accessibilityLabel : undefined}
      {...rest}
      disabled={inactive}
      onPress={editable ? onPress : undefined}
      containerStyle={[styles.row, { minHeight }, containerStyle]}
    >
      {iconComponent && (
        <View aria-hidden style={styles.leftIcon}>
          {iconComponent}
        </View>
      )}
      <View style={styles.column}>
        <View style={styles.labels} {...(labelButton && { ...rowButton(inactive, onPress), accessibilityLabel })}>
          <View style={styles.labelRow}>
            <ItemLabel
              disabled={disabled}
              destructive={destructive}
              numberOfLines={2}
              style={[styles.label, labelStyle]}
            >
              {label}
            </ItemLabel>
            {labelSupportiveIcon}
          </View>
          {secondaryText ? <ItemSecondaryText disabled={disabled}>{secondaryText}</ItemSecondaryText> : null}
          {error || description ? (
            <ItemSecondaryText numberOfLines={3} style={[styles.below, Boolean(error) && styles.error]}>
              {error || description}
            </ItemSecondaryText>
          ) : null}
        </View>
        {loading && <ActivityIndicator style={styles.busy} />}
      </View>
      {children ?? <CustomSpacer vertical value={Metrics.smallMargin} />}
      {value ? (
        <View style={[styles.values, valueContainerStyle]}>
          <ItemTextRightPrimary disabled={disabled} numberOfLines={valueNumberOfLines} style={valueStyle}>
            {value}
          </ItemTextRightPrimary>
          {secondaryValue ? (
            <ItemTextRightSecondary disabled={disabled} style={styles.below}>
              {secondaryValue}
            </ItemTextRightSecondary>
          ) : null}
        </View>
      ) : null}
      {rightIconComponent}
      {withArrow && editable && <ChevronIcon disabled={disabled} />}
    </ItemBase>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Metrics.tinyMargin },
  leftIcon: {
    width: Metrics.icons.small,
    marginRight: Metrics.baseMargin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  column: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  labels: { flex: 1 },
  labelRow: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
  below: { marginTop: Metrics.tinyMargin },
  error: { color: errorColour },
  busy: { marginHorizontal: Metrics.smallMargin },
  values: { flex: 1, justifyContent: 'center' },
});
