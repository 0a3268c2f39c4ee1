// The gauges that only show a value.
import { StyleSheet, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable, visible } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { type BatteryState, getVocState, VOCLevel, vocStates } from '#/core/utils/devices';
import {
  Blank,
  circle,
  GAUGE_SIZE,
  type GaugeProps,
  IconAndWord,
  type IconName,
  OfflineLabel,
  Reading,
  SMALL_ICON_SIZE,
  SmallIcon,
  SpokenLabel,
} from './parts';
import { scalePower } from './power';

/** `value` is a device's state as reported: anything but a number shows as "--". */
export type ReadingGaugeProps = GaugeProps & { value?: unknown };

const numberText = (value: unknown) => (typeof value === 'number' ? String(value) : '--');

export const Temperature = ({ value, ...gauge }: ReadingGaugeProps) => (
  <Blank {...gauge}>
    <Reading offline={gauge.offline} icon={<SmallIcon name="thermometer" />} unit="℃">
      {numberText(value)}
    </Reading>
  </Blank>
);

function Power({ value, baseUnit, ...gauge }: ReadingGaugeProps & { baseUnit: 'W' | 'Wh' }) {
  const { text, unit } = scalePower(value, baseUnit);
  const icon = <FontelloIcon name="power" size={SMALL_ICON_SIZE} color={Colors.gaugeInnerText} />;
  return (
    <Blank {...gauge}>
      <Reading offline={gauge.offline} icon={icon} unit={unit}>
        {text}
      </Reading>
    </Blank>
  );
}
export const PowerDemand = (props: ReadingGaugeProps) => <Power {...props} baseUnit="W" />;
export const PowerConsumption = (props: ReadingGaugeProps) => <Power {...props} baseUnit="Wh" />;

const batteryIcons: Record<BatteryState, { icon: IconName; color: string }> = {
  ok: { icon: 'battery-charging', color: visible(Colors.positive) },
  low: { icon: 'battery-10', color: visible(Colors.negative) },
  defect: { icon: 'battery-alert', color: visible(Colors.negative) },
  unknown: { icon: 'battery-unknown', color: Colors.primaryIcon },
};

export function Battery({ state = 'unknown', ...gauge }: GaugeProps & { state?: BatteryState }) {
  const t = useTexts();
  return (
    <Blank {...gauge}>
      {gauge.offline ? (
        <IconAndWord dimmed icon="battery-unknown" color={Colors.secondaryText} word={t('offline')} />
      ) : (
        <IconAndWord {...batteryIcons[state]} word={t(`screens.deviceDetails.batteryStatus.${state}`)} />
      )}
    </Blank>
  );
}

/** `value`: whether mains power is present. */
export function ACMainsPower({ value, ...gauge }: GaugeProps & { value?: boolean }) {
  const t = useTexts();
  return (
    <Blank {...gauge}>
      {gauge.offline ? (
        <OfflineLabel />
      ) : (
        <IconAndWord
          icon={value ? 'power-plug' : 'power-plug-off'}
          color={visible(value ? Colors.positive : Colors.negative)}
          word={t(value ? 'on' : 'off')}
        />
      )}
    </Blank>
  );
}

/** Air quality, in the colour of its level and with the level's words below. */
export function VOC({ label: name, value, size = GAUGE_SIZE, offline }: ReadingGaugeProps) {
  const t = useTexts();
  const level = offline ? VOCLevel.UNKNOWN : getVocState(value);
  const { label, description, ...colors } = vocStates[level];
  const color = visible(Colors[colors.color]);
  const words = [styles.words, EditionConfig.coloredVOCStateLabels && { color: readable(Colors[colors.labelColor]) }];
  return (
    <View accessible style={styles.column}>
      <SpokenLabel>{name}</SpokenLabel>
      <View style={[circle(size), styles.vocRing, { borderColor: color }]}>
        {level === VOCLevel.UNHEALTHY ? (
          <FontelloIcon name="exclamation-mark" size={48} color={color} />
        ) : (
          <Reading offline={offline} color={readable(color)}>
            {numberText(value)}
          </Reading>
        )}
      </View>
      {description && (
        <>
          <Typography style={[words, styles.level]}>{t(label).toUpperCase()}</Typography>
          <Typography numberOfLines={1} adjustsFontSizeToFit style={words}>
            {t(description).toLowerCase()}
          </Typography>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'stretch' },
  vocRing: { borderWidth: 8 },
  words: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  level: { marginTop: Metrics.halfLargeMargin, fontWeight: '500' },
});
