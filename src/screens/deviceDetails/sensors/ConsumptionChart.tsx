import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ChartPoint } from '#/components/Chart';
import { DeviceAggregatedDataChart } from '#/components/DeviceAggregatedDataChart';
import { Metrics } from '#/components/theme/metrics';
import { dayjs, useTexts } from '#/core/i18n';
import { findDevice, useAppSelector } from '#/core/store/rootState';
import { stateValue } from '#/core/utils/devices';
import { useNow } from '#/core/utils/hooks/time';
import { fetchConsumptionValues } from '#/homes/devices';
import { PaddedContainer } from '../shared/styles';

const hour = 3_600_000;

function fetchLastDay(id: string, now: number) {
  const dateTo = dayjs(now);
  const dateFrom = dateTo.subtract(24, 'hours');
  return fetchConsumptionValues({
    id,
    dateFrom: dateFrom.toISOString(),
    dateTo: dateTo.toISOString(),
    stepSize: 3600,
  });
}

/** A meter's hourly demand over the last day, fetched every hour and on each return to the app. */
export function ConsumptionChart({ id }: { id: string }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const now = useNow(hour);
  useEffect(() => {
    dispatch(fetchLastDay(id, now));
  }, [dispatch, id, now]);

  const stored = useAppSelector((root) => stateValue(findDevice(root, id), 'metering', 'history'));
  // A reload of the home drops the stored history, so hold on to the last one.
  const [history, setHistory] = useState<ChartPoint[]>([]);
  if (Array.isArray(stored) && stored !== history) setHistory(stored);

  if (history.length === 0) return null;
  return (
    <PaddedContainer style={styles.chart}>
      <DeviceAggregatedDataChart
        title={t('screens.deviceDetails.last24HoursOfPowerConsumption')}
        type="line"
        unit="W"
        data={history}
      />
    </PaddedContainer>
  );
}

const styles = StyleSheet.create({ chart: { paddingTop: Metrics.doubleBaseMargin } });
