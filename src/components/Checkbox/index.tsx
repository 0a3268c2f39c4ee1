import { Children, type ComponentProps, cloneElement, isValidElement, type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Checkbox as PaperCheckbox } from 'react-native-paper';
import { Typography, type TypographyProps } from '#/components/Typography';
import { chosenMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';

export type CheckboxProps = Omit<ComponentProps<typeof PaperCheckbox.Android>, 'status' | 'onPress' | 'style'> & {
  value: boolean;
  boxPosition?: 'left' | 'right';
  /** Usually `Checkbox.Label` and `Checkbox.Description`. */
  children?: ReactNode;
  onPress?: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

/** iOS does not support `aria-labelledby`, so the label is built from the children's text. */
const textOf = (children: ReactNode) =>
  Children.toArray(children)
    .map((child) => isValidElement<TypographyProps>(child) && child.props.children)
    .filter((text) => typeof text === 'string')
    .join(', ');

export function Checkbox({ value, boxPosition = 'left', children, onPress, style, ...rest }: CheckboxProps) {
  const labelId = useId();
  const onRight = boxPosition === 'right';
  const box = (
    <PaperCheckbox.Android
      color={chosenMark}
      hitSlop={4}
      aria-checked={value}
      {...(children ? { 'aria-labelledby': labelId, accessibilityLabel: textOf(children) || undefined } : {})}
      {...rest}
      status={value ? 'checked' : 'unchecked'}
      onPress={() => onPress?.(!value)}
    />
  );
  return (
    <View style={[styles.row, style]}>
      {!onRight && box}
      {children && (
        // Screen readers get the texts as the box's name.
        <View
          id={labelId}
          aria-hidden
          pointerEvents="none"
          style={[styles.labels, onRight ? styles.beforeBox : styles.afterBox]}
        >
          {onRight
            ? Children.map(children, (child) =>
                isValidElement<TypographyProps>(child)
                  ? cloneElement(child, { style: [child.props.style, styles.toRight] })
                  : null,
              )
            : children}
        </View>
      )}
      {onRight && box}
    </View>
  );
}

Checkbox.Label = function Label({ style, ...rest }: TypographyProps) {
  return <Typography {...rest} style={[styles.label, style]} />;
};
Checkbox.Description = function Description({ style, ...rest }: TypographyProps) {
  return <Typography colorVariant="secondaryText" {...rest} style={[styles.description, style]} />;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  labels: { flex: 1, marginTop: 6, paddingLeft: Metrics.smallMargin / 2 },
  afterBox: { marginLeft: Metrics.smallMargin },
  beforeBox: { marginRight: Metrics.smallMargin },
  toRight: { textAlign: 'right' },
  label: { fontSize: 16, lineHeight: 22 },
  description: { fontSize: 12, lineHeight: 16, marginTop: Metrics.smallMargin },
});
