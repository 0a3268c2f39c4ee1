import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { readable, visible } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { getVocState, vocStates } from '#/core/utils/devices';
import { dateFormats } from '#/core/utils/formatters/dates';
import { CONTROLS_HEIGHT, ratio, scaledText } from '../metrics';
import { Caption } from '../parts';
import { type Meter, NO_READING } from '../values';

/** Readings side by side, already formatted. */
export const Meters = ({ data }: { data: readonly (Meter & { iconComponent?: ReactNode })[] }) => (
  <View style={styles.meters}>
    {data.map(({ key, value, unit, iconComponent }, index) => (
      <Fragment key={key}>
        {index > 0 && <View style={styles.divider} />}
        <View style={styles.meter}>
          {iconComponent}
          <Typography
            verbatim
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.value, data.length > 1 && styles.paired]}
          >
            {value}
            {unit !== undefined && <Typography style={styles.unit}>{`\u2009${unit}`}</Typography>}
          </Typography>
        </View>
      </Fragment>
    ))}
  </View>
);

export function LastEvent({ lastUpdated }: { lastUpdated: string | number | undefined }) {
  const { formatDate } = dateFormats(useTexts());
  return (
    <View style={styles.lastEvent}>
      <Typography style={[styles.bold, styles.time]}>
        {lastUpdated ? formatDate(lastUpdated, 'LT') : NO_READING}
      </Typography>
      <Typography style={[styles.bold, styles.date]}>{lastUpdated ? formatDate(lastUpdated) : NO_READING}</Typography>
    </View>
  );
}

/** The air quality, as a reading and in words. */
export function VocScale({ value }: { value: unknown }) {
  const t = useTexts();
  const { color, label } = vocStates[getVocState(value)];
  return (
    <View>
      <View style={styles.vocTitle}>
        <View style={[styles.ring, { borderColor: visible(Colors[color]) }]} />
        <Caption>{t('screens.deviceDetails.VOCLevel')}</Caption>
      </View>
      <Typography
        numberOfLines={1}
        style={[styles.bold, EditionConfig.coloredVOCStateLabels && { color: readable(Colors[color]) }]}
      >
        {typeof value === 'number' ? `${value} - ${t(label).toUpperCase()}` : NO_READING}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  meters: { height: CONTROLS_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  meter: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  divider: { width: 1, height: 26 * ratio, backgroundColor: Colors.divider },
  value: { ...scaledText(22), flexShrink: 1, color: visible(Colors.meterValue) },
  // Two readings at full size fill a tile to its edges, and in a wide typeface overflow it.
  paired: scaledText(19),
  // Its own line height keeps a fallback font, as for "℃", from shifting the value.
  unit: { ...scaledText(12), color: readable(Colors.meterValueUnit) },
  lastEvent: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Metrics.tinyMargin },
  bold: { ...scaledText(12), fontWeight: 'bold' },
  time: { color: readable(Colors.lastEventTime) },
  date: { color: readable(Colors.lastEventDate) },
  vocTitle: { flexDirection: 'row', alignItems: 'center', gap: Metrics.tinyMargin },
  ring: { width: 12 * ratio, height: 12 * ratio, borderRadius: 6, borderWidth: 2 },
});
