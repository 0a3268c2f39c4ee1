import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Divider } from '#/components/Divider';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { ITEM_HEIGHT, ITEM_PRIMARY_TEXT_LINE_HEIGHT, SectionDescription, SectionTitle } from './styles';

export type SectionProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Rendered at the right end of the title row. */
  rightComponent?: ReactNode;
  /** Hides the divider between the title and the rows. */
  noDivider?: boolean;
  children?: ReactNode;
};

export const Section = ({
  title,
  titleStyle,
  description,
  descriptionStyle,
  rightComponent,
  noDivider = false,
  children,
}: SectionProps) => (
  <View style={styles.section}>
    {title || rightComponent ? (
      <View style={styles.titleRow}>
        <SectionTitle style={[styles.title, titleStyle]}>{title}</SectionTitle>
        {rightComponent}
      </View>
    ) : (
      <BaseSpacer />
    )}
    {description ? <SectionDescription style={descriptionStyle}>{description}</SectionDescription> : null}
    {!noDivider && <Divider within />}
    {children}
  </View>
);

export const Separator = () => (
  <>
    <BaseSpacer />
    <Divider />
  </>
);

const styles = StyleSheet.create({
  section: { paddingBottom: Metrics.baseMargin },
  // Gives a title that wraps the same space above and below as one that does not.
  title: { paddingVertical: (ITEM_HEIGHT - ITEM_PRIMARY_TEXT_LINE_HEIGHT) / 2 },
  titleRow: {
    minHeight: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.baseMargin,
  },
});
