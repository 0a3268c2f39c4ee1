import { NavigationContext } from '@react-navigation/core';
import { type ComponentProps, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '#/components/IconButton';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { quietTextOn, whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { runtime } from '#/platform/runtime';

type IconName = ComponentProps<typeof IconButton.MaterialCommunity>['icon'];
export type ScreenHeaderProps = {
  title?: string;
  subtitle?: string;
  /** Right after the titles, such as a status indicator. */
  titleAccessory?: ReactNode;
  /** Icon buttons at the right end. */
  actions?: ReactNode;
  /** Under the bar, on its colour. */
  children?: ReactNode;
  /** At the bottom of the header; usually `Tabs`. */
  tabs?: ReactNode;
  navigationIconName?: IconName;
  /** Replaces the default of going back one screen. */
  onNavigationIconPress?: () => void;
};

export function ScreenHeader({
  title,
  subtitle,
  titleAccessory,
  actions,
  children,
  tabs,
  navigationIconName = 'arrow-left',
  onNavigationIconPress,
}: ScreenHeaderProps) {
  const t = useTexts();
  const { top } = useSafeAreaInsets();
  const navigation = useContext(NavigationContext);
  const goBack = () => {
    // A second tap during the closing transition must not pop another screen.
    if (navigation?.isFocused() ?? true) NavigationService.back();
  };
  return (
    <View role="banner" style={[styles.header, { paddingTop: top }]}>
      <View style={styles.bar}>
        <IconButton.MaterialCommunity
          icon={navigationIconName}
          color={Colors.primaryTextLight}
          accessibilityLabel={t(navigationIconName === 'close' ? 'close' : 'back')}
          onPress={onNavigationIconPress ?? goBack}
        />
        <View style={styles.middle}>
          <View style={styles.titles}>
            {title !== undefined && (
              <Typography verbatim role="heading" numberOfLines={subtitle === undefined ? 2 : 1} style={styles.title}>
                {title}
              </Typography>
            )}
            {subtitle !== undefined && (
              <Typography verbatim numberOfLines={1} style={styles.subtitle}>
                {subtitle}
              </Typography>
            )}
          </View>
          {titleAccessory}
        </View>
        {actions}
      </View>
      {children}
      {tabs}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    zIndex: 2,
    backgroundColor: Colors.primary,
    ...(!EditionConfig.suppressElevations && { boxShadow: '0 2px 4px rgba(0,0,0,0.2)' }),
  },
  bar: { height: Metrics.appBarHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  middle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.smallMargin,
    marginLeft: 14,
    marginRight: Metrics.smallMargin,
  },
  titles: { flexShrink: 1 },
  title: {
    fontSize: 16,
    lineHeight: 20,
    fontWeight: runtime.os === 'android' ? '400' : '500',
    ...whiteTextOn(Colors.primary),
  },
  subtitle: { fontSize: 14, lineHeight: 18, ...quietTextOn(Colors.primary, Colors.secondaryTextLight) },
});
