/*
 * Prints a value as given, without rounding or formatting, above its translated unit in the middle
 * of three nested grey discs.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { secondaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';

/**
 * A radius of half the size makes the square a circle, and centring the children keeps nested
 * discs concentric.
 */
const disc = (size: number, backgroundColor: string) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** Round display of the current power, in watts. */
export function EnergyConsumptionMeter({ value }: { value: number | string }) {
  const t = useTexts();
  return (
    <View style={styles.box}>
      <View style={styles.outer}>
        <View style={styles.middle}>
          <View style={styles.inner}>
            <Typography style={styles.value}>{value}</Typography>
            <Typography style={styles.unit}>{t('watt')}</Typography>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Each disc is 30 smaller than the one around it, which leaves a visible band of 15 per side. The
 * outer two are translucent and let the surface behind show through.
 */
const styles = StyleSheet.create({
  box: { height: 200, alignItems: 'center', justifyContent: 'center' },
  outer: disc(200, 'rgba(218, 218, 218, 0.2)'),
  middle: disc(170, 'rgba(218, 218, 218, 0.4)'),
  inner: disc(140, 'rgb(218, 218, 218)'),
  value: { fontSize: 36, lineHeight: 44, color: secondaryMark },
  unit: { fontSize: 20, lineHeight: 25, fontWeight: '500', color: secondaryMark },
});
