import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { displayName } from '#/components/Frame/parts';
import { RadioButton } from '#/components/RadioButton';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import type { ListItemProps } from './ListItem';

/** Overrides props of the `ListItem` children; other children are unchanged. */
const mapRows = (children: ReactNode, change: (row: ListItemProps, isLast: boolean) => Partial<ListItemProps>) => {
  const last = Children.count(children) - 1;
  return Children.map(children, (child, index) =>
    isValidElement<ListItemProps>(child) && displayName(child) === 'ListItem'
      ? cloneElement(child, change(child.props, index === last))
      : child,
  );
};
/** Dividers between the rows, none after the last. */
export const withDividers = (children: ReactNode, showDividers: boolean) =>
  mapRows(children, (row, isLast) => ({ showDivider: (showDividers && !isLast) || row.showDivider }));

type HeaderProps = { title: string };

export const SectionHeader = ({ title }: HeaderProps) => (
  <Typography verbatim role="heading" style={styles.plain}>
    {title}
  </Typography>
);
export const SectionHeaderBox = ({ title }: HeaderProps) => (
  <View style={styles.box}>
    <Typography verbatim role="heading" numberOfLines={1} style={styles.boxText}>
      {title}
    </Typography>
  </View>
);
export const SectionHeaderBackdrop = ({ title }: HeaderProps) => (
  <View style={styles.backdrop}>
    <Typography verbatim role="heading" colorVariant="secondaryText">
      {title}
    </Typography>
  </View>
);
const headers = { default: SectionHeader, box: SectionHeaderBox, backdrop: SectionHeaderBackdrop };

export type SectionProps = ViewProps & {
  variant?: keyof typeof headers;
  title?: string;
  /** After the title, such as an information button. */
  rightComponent?: ReactNode;
  showDividers?: boolean;
  /** Applied to the header row, like the other view props. */
  style?: StyleProp<ViewStyle>;
};

/** A header and the rows under it. */
export function Section({
  variant = 'default',
  title,
  rightComponent,
  showDividers = false,
  children,
  style,
  ...rest
}: SectionProps) {
  const Header = headers[variant];
  return (
    <>
      {(title !== undefined || rightComponent) && (
        <View {...rest} style={[styles.header, style]}>
          {title !== undefined && <Header title={title} />}
          {rightComponent && <View style={styles.right}>{rightComponent}</View>}
        </View>
      )}
      {withDividers(children, showDividers)}
    </>
  );
}
Section.displayName = 'Section';

type RadioButtonGroupSectionProps = SectionProps & {
  /** The key of the chosen row. */
  value?: string;
  onValueChange: (itemKey: string) => void;
};

/** Rows that begin with a radio button, of which one is chosen. */
export function RadioButtonGroupSection({ value, onValueChange, children, ...rest }: RadioButtonGroupSectionProps) {
  return (
    <Section {...rest}>
      {mapRows(children, ({ itemKey = '', primaryText, disabled }) => ({
        labelsControl: true,
        leftImageComponent: (
          <RadioButton
            value={itemKey}
            checked={value === itemKey}
            disabled={disabled}
            onCheck={onValueChange}
            accessibilityLabel={primaryText}
            style={styles.radio}
          />
        ),
      }))}
    </Section>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  // In line with the rows' arrows.
  right: { marginRight: Metrics.halfLargeMargin },
  // Aligns the circle with other rows' images; the touch area extends into the margin.
  radio: { margin: -Metrics.smallMargin },
  plain: { flex: 1, padding: Metrics.baseMargin, fontSize: 16, lineHeight: 20, fontWeight: '500' },
  box: {
    flex: 1,
    marginTop: Metrics.baseMargin,
    marginBottom: Metrics.tinyMargin,
    marginHorizontal: Metrics.baseMargin,
    paddingHorizontal: Metrics.baseMargin,
    borderRadius: 999,
    backgroundColor: Colors.listSectionHeaderBox,
  },
  boxText: { fontSize: 12, lineHeight: 24, color: Colors.primaryTextLight },
  backdrop: { flex: 1, padding: Metrics.baseMargin, backgroundColor: Colors.canvas },
});
