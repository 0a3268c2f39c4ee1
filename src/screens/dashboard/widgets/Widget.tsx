import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { createContext, type ReactNode, useContext } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import type { GlyphName } from '#/components/Icon/glyphs';
import { rowButton } from '#/components/List/rowButton';
import { moves, useAnimatedTarget } from '#/components/motion';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { whiteGlyphOn, whiteTextOn } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import type { FrameProps } from '../pages/descriptors';
import {
  ratio,
  scaledText,
  tileSurface,
  WIDGET_CONTENT_PADDING,
  WIDGET_ICON_SIZE,
  WIDGET_TITLE_LINE_HEIGHT,
  WidgetMetrics,
} from './metrics';

export type WidgetProps = FrameProps & {
  /** The height follows the content. */
  responsiveHeight?: boolean;
  /** Fills the tile with a colour; its icon, title and meta texts turn white. */
  background?: string;
  /** Dims the content under a spinner. The content still receives touches. */
  loading?: boolean;
  sabotage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Covers the content. */
  overlay?: ReactNode;
  children?: ReactNode;
};

const Frame = createContext<Pick<WidgetProps, 'background' | 'onPress'>>({});

/** The frame of every tile. */
export function Widget({
  large = false,
  responsiveHeight = false,
  background,
  primaryMetaText,
  secondaryMetaText,
  loading = false,
  sabotage = false,
  onPress,
  testID,
  containerStyle,
  contentContainerStyle,
  overlay,
  children,
}: WidgetProps) {
  const t = useTexts();
  const opacity = useAnimatedTarget(loading ? 0.38 : 1, moves.change);
  const meta = [styles.metaText, background !== undefined && whiteTextOn(background)];
  // The title is the accessible button, so that the tile's controls are not nested in one.
  const Surface = onPress ? Pressable : View;
  return (
    <Surface
      {...(onPress && { onPress, accessible: false, tabIndex: -1 })}
      testID={testID}
      style={[
        styles.tile,
        large && styles.large,
        !responsiveHeight && styles.square,
        background !== undefined && { backgroundColor: background },
        containerStyle,
      ]}
    >
      <Animated.View style={[styles.content, contentContainerStyle, { opacity }]}>
        <Frame value={{ background, onPress }}>{children}</Frame>
        {Boolean(primaryMetaText || secondaryMetaText) && (
          <View style={styles.meta}>
            <Typography verbatim numberOfLines={1} style={meta}>
              {primaryMetaText || ' '}
            </Typography>
            {Boolean(secondaryMetaText) && (
              <Typography verbatim numberOfLines={1} style={meta}>
                {secondaryMetaText}
              </Typography>
            )}
          </View>
        )}
        {sabotage && (
          <View
            accessible
            role="img"
            aria-label={t('screens.dashboard.widgets.alarm.sabotage')}
            style={styles.sabotage}
          >
            <MaterialCommunityIcons aria-hidden name="alert" size={24} color={Colors.primaryIcon} />
          </View>
        )}
      </Animated.View>
      {loading && (
        <ActivityIndicator
          {...(background && { color: '#fff' })}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
      )}
      {overlay}
    </Surface>
  );
}

/** The tile's top row. */
export const IconContainer = ({ children }: { children: ReactNode }) => <View style={styles.iconRow}>{children}</View>;

export function WidgetIcon({ name, color = '#fff' }: { name: GlyphName; color?: string }) {
  const { background } = useContext(Frame);
  const halo = background !== undefined && whiteGlyphOn(background);
  return <FontelloIcon name={name} size={WIDGET_ICON_SIZE} color={color} style={halo} />;
}

export function WidgetTitle({ style, ...rest }: TypographyProps) {
  const { background, onPress } = useContext(Frame);
  const title = (
    <Typography
      verbatim
      numberOfLines={1}
      {...rest}
      style={[styles.title, background !== undefined && whiteTextOn(background), style]}
    />
  );
  return onPress ? <View {...rowButton(false, onPress)}>{title}</View> : title;
}

/** The icon row and the title with which most tiles begin. */
export const WidgetHead = ({ icon, color, ...title }: TypographyProps & { icon: GlyphName; color?: string }) => (
  <>
    <IconContainer>
      <WidgetIcon name={icon} color={color} />
    </IconContainer>
    <WidgetTitle {...title} />
  </>
);

const { widgetSize, largeWidgetWidth } = WidgetMetrics;
const styles = StyleSheet.create({
  tile: { ...tileSurface, width: widgetSize },
  large: { width: largeWidgetWidth },
  square: { height: widgetSize },
  content: { flexGrow: 1, flexShrink: 1, padding: WIDGET_CONTENT_PADDING },
  meta: {
    position: 'absolute',
    top: WIDGET_CONTENT_PADDING,
    right: WIDGET_CONTENT_PADDING,
    width: widgetSize - 2 * WIDGET_CONTENT_PADDING - WIDGET_ICON_SIZE - Metrics.smallMargin,
  },
  metaText: { ...scaledText(10, 12), textAlign: 'right', color: Colors.widgetMetaText },
  sabotage: { position: 'absolute', right: WIDGET_CONTENT_PADDING, bottom: WIDGET_CONTENT_PADDING - 2 },
  iconRow: {
    height: WIDGET_ICON_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Metrics.smallMargin * ratio,
  },
  title: {
    flexShrink: 0,
    fontSize: 16 * ratio,
    lineHeight: WIDGET_TITLE_LINE_HEIGHT,
    fontWeight: '500',
    textAlign: 'left',
    marginVertical: Metrics.tinyMargin,
    color: Colors.widgetDeviceName ?? Colors.primaryText,
  },
});
