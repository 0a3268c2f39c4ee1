import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable, textColour } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';

export const GAUGE_SIZE = Math.min(120, (Metrics.screenWidth - 3 * Metrics.baseMargin) / 2);
export const SMALL_ICON_SIZE = 14;

export type GaugeProps = {
  /** Rendered by the grid, above the gauge. */
  label?: string;
  /** Rendered by the grid, below the gauge. */
  supportingText?: string;
  /** The diameter. */
  size?: number;
  /** Replaces the reading with the word "offline". */
  offline?: boolean;
};
export type IconName = ComponentProps<typeof MaterialCommunityIcons>['name'];

const offlineWord = textColour('#fff', Colors.gaugeInnerOfflineText, Colors.secondaryText);

export const circle = (size: number) =>
  ({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' }) as const;

/** The grey word in the place of a reading. "Offline" by default. */
export function OfflineLabel({ children }: { children?: string }) {
  const t = useTexts();
  return (
    <Typography numberOfLines={1} adjustsFontSizeToFit style={styles.offline}>
      {children ?? t('offline')}
    </Typography>
  );
}

/** Has screen readers speak a gauge's label before its reading. The visible label lies outside the gauge. */
export const SpokenLabel = ({ children }: { children?: string }) => (
  <View aria-label={children} pointerEvents="none" style={StyleSheet.absoluteFill} />
);

/** The double circle that most gauges are drawn on. */
export function Blank({ label, size = GAUGE_SIZE, offline, children }: GaugeProps & { children?: ReactNode }) {
  const outer = offline ? Colors.gaugeOfflineOuterCircle : Colors.gaugeOnlineOuterCircle;
  const inner = offline ? Colors.gaugeOfflineInnerCircle : Colors.gaugeOnlineInnerCircle;
  return (
    <View accessible style={[circle(size), styles.ring, { borderColor: outer }]}>
      <SpokenLabel>{label}</SpokenLabel>
      <View style={[circle(size - 16), styles.ring, { borderColor: inner }]}>{children}</View>
    </View>
  );
}

export const SmallIcon = ({ name }: { name: IconName }) => (
  <MaterialCommunityIcons aria-hidden name={name} size={SMALL_ICON_SIZE} color={Colors.gaugeInnerText} />
);

type ReadingProps = { offline?: boolean; icon?: ReactNode; unit?: string; color?: string; children: string };

/** The centre of a gauge: a small icon, the reading and its unit. */
export function Reading({ offline, icon, unit, color = Colors.gaugeInnerText, children }: ReadingProps) {
  if (offline) return <OfflineLabel />;
  return (
    <>
      <View style={styles.line}>{icon}</View>
      {/* Six characters fill the inner circle. */}
      <Typography numberOfLines={1} style={[styles.reading, children.length > 5 && styles.long, { color }]}>
        {children}
      </Typography>
      <View style={styles.line}>{unit ? <Typography style={styles.unit}>{unit}</Typography> : null}</View>
    </>
  );
}

/** The centre of a gauge that shows a state: a large icon and a word. */
export const IconAndWord = ({ icon, color, word, dimmed }: IconAndWordProps) => (
  <>
    <MaterialCommunityIcons aria-hidden name={icon} size={32} color={color} />
    <Typography numberOfLines={1} style={[styles.word, dimmed && { color: offlineWord }]}>
      {word}
    </Typography>
  </>
);
type IconAndWordProps = { icon: IconName; color: string; word: string; dimmed?: boolean };

const styles = StyleSheet.create({
  ring: { borderWidth: 2 },
  offline: { fontSize: 18, lineHeight: 24, fontWeight: '500', color: offlineWord },
  line: { height: 26, alignItems: 'center', justifyContent: 'center' },
  reading: { fontSize: 28, lineHeight: 34, fontWeight: '500' },
  long: { fontSize: 24 },
  unit: { fontSize: 12, lineHeight: 16, color: readable(Colors.gaugeInnerText) },
  word: { marginTop: 2, fontSize: 14, lineHeight: 18, fontWeight: '500', color: readable(Colors.gaugeInnerText) },
});
