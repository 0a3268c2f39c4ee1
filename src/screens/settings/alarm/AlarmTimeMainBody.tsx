/*
 * Shows a description and, below it, the allowed range of seconds when a maximum is given.
 */
import { StyleSheet } from 'react-native';
import { DescriptionContainer } from '#/components/FormLayout';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';

/**
 * Without `minSeconds` the range starts at 0. A missing or zero `maxSeconds` hides the range line,
 * even if a minimum is given.
 */
type Props = { descriptionText: string; minSeconds?: number; maxSeconds?: number };

/** A screen's description, optionally with the allowed range of times. */
export function AlarmTimeMainBody({ descriptionText, minSeconds: min = 0, maxSeconds: max }: Props) {
  const t = useTexts();
  // The explicit `null` matters: `max && …` would yield the number 0 for a zero maximum, and React
  // Native does not allow a bare number outside a text element.
  return (
    <DescriptionContainer>
      <Typography style={styles.description}>{descriptionText}</Typography>
      {max ? (
        <Typography style={styles.range}>
          {t('screens.settings.alarmSettings.alarmTimeSettingsValuesRangeTemplate', { min, max })}
        </Typography>
      ) : null}
    </DescriptionContainer>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: 14, lineHeight: 20 },
  range: {
    fontSize: 12,
    lineHeight: 16,
    marginTop: Metrics.smallMargin,
    color: readable(Colors.alarmSettingsAllowedValuesInfoText),
  },
});
