import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { widgetRatio } from '#/components/theme/widgetRatio';
import { EditionConfig } from '#/core/config';

export const WidgetMetrics = {
  /** Side of a small widget: two of them and three margins fill the screen's width. */
  widgetSize: (Metrics.screenWidth - 3 * Metrics.baseMargin) / 2,
  largeWidgetWidth: Metrics.screenWidth - 2 * Metrics.baseMargin,
  /** Scales fonts, icons and controls on narrow phones. */
  ratio: widgetRatio,
  WIDGET_CONTENT_PADDING: widgetRatio < 1 ? 12 : Metrics.baseMargin,
  WIDGET_ICON_SIZE: 24 * widgetRatio,
} as const;
export const { ratio, WIDGET_CONTENT_PADDING, WIDGET_ICON_SIZE } = WidgetMetrics;

export const CONTROLS_HEIGHT = EditionConfig.widgetSwitchButtonSize * ratio;
export const WIDGET_TITLE_LINE_HEIGHT = 20 * ratio;

const slop = Math.max(0, (44 - CONTROLS_HEIGHT) / 2);
/** Extends a control's touch area to 44 points. */
export const controlSlop = { top: slop, bottom: slop };

/** Font size and line height, scaled with the widget. */
export const scaledText = (size: number, lineHeight = size * 1.25) => ({
  fontSize: size * ratio,
  lineHeight: lineHeight * ratio,
});

const flat = EditionConfig.suppressElevations || !EditionConfig.widgetElevation;
export const tileShadow = flat ? {} : { boxShadow: '0 1px 2px rgba(0,0,0,0.1), 0 0 1px rgba(0,0,0,0.14)' };
export const tileSurface = {
  borderRadius: Metrics.widgetRoundness,
  backgroundColor: Colors.widgetBackgroundLight,
  ...tileShadow,
};
