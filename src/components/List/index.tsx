import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Checkbox, type CheckboxProps } from '#/components/Checkbox';
import { displayName } from '#/components/Frame/parts';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { onDemand } from '#/core/navigation/onDemand';
import type { Draggable } from './Draggable';
import { DragHandle } from './DragHandle';
import { ListItem } from './ListItem';
import {
  RadioButtonGroupSection,
  Section,
  SectionHeader,
  SectionHeaderBackdrop,
  SectionHeaderBox,
  type SectionProps,
  withDividers,
} from './Section';

export type { ListItemProps } from './ListItem';

export type ListProps = {
  children?: ReactNode;
  /** Between the rows, here and in the sections. */
  showDividers?: boolean;
  /** Shown above the rows, 0 too. */
  selectedElements?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * A non-virtualized list of rows and sections. For hundreds of rows use the same parts in a `FlatList` or
 * `SectionList`.
 */
export function List({ children, showDividers = false, selectedElements, style }: ListProps) {
  const t = useTexts();
  return (
    <View style={[styles.list, style]}>
      {selectedElements !== undefined && (
        <Typography colorVariant="secondaryText" style={styles.selected}>
          {t('numberOfSelectedListElementsLabel', { number: selectedElements })}
        </Typography>
      )}
      {Children.map(withDividers(children, showDividers), (child) =>
        isValidElement<SectionProps>(child) && displayName(child) === 'Section'
          ? cloneElement(child, { showDividers })
          : child,
      )}
    </View>
  );
}

/** For a row's `leftImageComponent`: lines up with the icons and radio buttons of other rows. */
const RowCheckbox = (props: CheckboxProps) => <Checkbox {...props} style={styles.checkbox} />;

List.Item = ListItem;
List.Checkbox = RowCheckbox;
List.Section = Section;
List.SectionHeader = SectionHeader;
List.SectionHeaderBox = SectionHeaderBox;
List.SectionHeaderBackdrop = SectionHeaderBackdrop;
List.RadioButtonGroupSection = RadioButtonGroupSection;
List.Draggable = onDemand(() => import('./Draggable'), 'Draggable') as unknown as typeof Draggable;
List.DragHandle = DragHandle;

const styles = StyleSheet.create({
  // Not `flex: 1`: on phones its basis of 0 collapses the list inside a parent without a height.
  list: { flexGrow: 1, flexShrink: 1 },
  // The touch area extends into the row's margin.
  checkbox: { margin: -6 },
  selected: { textAlign: 'right', marginHorizontal: Metrics.baseMargin, marginBottom: Metrics.baseMargin },
});
