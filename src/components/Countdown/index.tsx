import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { widgetRatio } from '#/components/theme/widgetRatio';
import { serverTime } from '#/core/api/client';
import { useTexts } from '#/core/i18n';

export type CountdownProps = {
  /** Start of the period, in server time. */
  timestamp: Date | string | number;
  /** Seconds. */
  countdownDuration: number;
  textColor?: string;
};

/** Counts down the seconds of one period. Props are read on mount only: change `key` for a new period. */
export function Countdown({ timestamp, countdownDuration, textColor = Colors.secondaryTextLight }: CountdownProps) {
  const t = useTexts();
  const [period] = useState(() => {
    // The gateway's clock may be ahead. Never promise more than the whole period.
    const start = Math.min(new Date(timestamp).valueOf(), serverTime().valueOf());
    return { start, countdownDuration };
  });
  const [seconds, setSeconds] = useState(() => secondsLeft(period));
  useEffect(() => {
    const timer = setInterval(() => {
      const left = secondsLeft(period);
      setSeconds(left);
      if (!left) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [period]);
  return (
    <View accessible role="timer" style={styles.row}>
      <Typography style={[styles.seconds, { color: textColor }]}>{seconds}</Typography>
      <Typography style={[styles.unit, { color: textColor }]}>
        {t('screens.dashboard.widgets.alarm.seconds')}
      </Typography>
    </View>
  );
}

function secondsLeft({ start, countdownDuration }: { start: number; countdownDuration: number }) {
  const elapsed = Math.trunc((serverTime().valueOf() - start) / 1000);
  return Math.max(0, countdownDuration - elapsed);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  seconds: { fontSize: 20 * widgetRatio, lineHeight: 26 * widgetRatio },
  unit: { fontSize: 12 * widgetRatio, margin: 2 * widgetRatio },
});
