import { type ComponentProps, createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '#/components/Divider';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';

export type InfoSectionProps = {
  icon?: ComponentProps<typeof FontelloIcon>['name'];
  /** Rendered before the icon, and only if there is an `icon` or a `title`. */
  iconComponent?: ReactNode;
  title?: string;
  description?: string;
  titleContainerStyle?: StyleProp<ViewStyle>;
  noDivider?: boolean;
};

/** Horizontal margin of an `InfoSection`. A parent with its own padding provides 0. */
export const SideMargin = createContext<number>(Metrics.largeMargin);

/** One section of an explanation: icon and title, a divider, a paragraph. */
export function InfoSection({
  icon,
  iconComponent,
  title,
  description,
  titleContainerStyle,
  noDivider = false,
}: InfoSectionProps) {
  const marginHorizontal = useContext(SideMargin);
  const hasTitleRow = icon !== undefined || title !== undefined;
  return (
    <>
      {hasTitleRow && (
        <View style={[styles.titleRow, { marginHorizontal }, titleContainerStyle]}>
          {iconComponent}
          {icon && (
            <View style={styles.icon}>
              <FontelloIcon name={icon} size={24} color={primaryMark} />
            </View>
          )}
          <Typography role="heading" style={styles.title}>
            {title}
          </Typography>
        </View>
      )}
      {hasTitleRow && !noDivider && <Divider style={{ marginLeft: marginHorizontal }} />}
      {description && (
        <Typography
          colorVariant="secondaryText"
          style={[styles.description, { marginHorizontal }, hasTitleRow && styles.underTitle]}
        >
          {description}
        </Typography>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: Metrics.doubleBaseMargin,
    paddingBottom: Metrics.halfLargeMargin,
  },
  icon: { width: 40, marginRight: Metrics.baseMargin, alignItems: 'center' },
  title: { flex: 1, fontSize: 16, lineHeight: 20, fontWeight: '500' },
  description: { fontSize: 12, lineHeight: 18 },
  underTitle: { marginTop: Metrics.halfLargeMargin },
});
