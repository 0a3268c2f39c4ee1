import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { moveTo, useAnimatedValue } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { WIDGET_TITLE_LINE_HEIGHT, WidgetMetrics } from '../metrics';

const WIDTH = WidgetMetrics.widgetSize * 0.4;
const filling = { duration: 500, easing: Easing.linear };

function Progress({ percentage, onFull }: { percentage: number; onFull: (full: true) => void }) {
  const t = useTexts();
  const progress = useAnimatedValue(0);
  useEffect(() => {
    // The last fifth of the bar is kept for the finish.
    const done = percentage >= 100;
    moveTo(progress, done ? 1 : (percentage / 100) * 0.8, filling).start(({ finished }) => {
      if (finished && done) onFull(true);
    });
  }, [percentage, progress, onFull]);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, 0] });
  const label = t('screens.dashboard.widgets.device.initializing');
  return (
    <View accessible role="progressbar" aria-label={label} aria-valuenow={percentage} style={styles.overlay}>
      <Typography style={styles.text}>{percentage < 100 ? `${percentage}%` : ' '}</Typography>
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { transform: [{ translateX }] }]} />
      </View>
      <Typography style={styles.text}>{label}</Typography>
    </View>
  );
}

/** Covers a tile while the gateway configures its device, and until the bar has filled. */
export function SetupOverlay({ percentage }: { percentage: number }) {
  const [full, setFull] = useState(true);
  if (percentage < 100 && full) setFull(false);
  return !full && <Progress percentage={percentage} onFull={setFull} />;
}

const light = 'rgba(255,255,255,0.8)';
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    // Between the device's name and its status, which show through.
    justifyContent: 'flex-end',
    paddingBottom: WidgetMetrics.WIDGET_CONTENT_PADDING + WIDGET_TITLE_LINE_HEIGHT,
    gap: Metrics.tinyMargin,
    borderRadius: Metrics.widgetRoundness,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { fontSize: 14, lineHeight: 18, textAlign: 'center', color: light },
  track: { width: WIDTH, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: 'rgba(255,255,255,0.24)' },
  bar: { height: 4, backgroundColor: light },
});
