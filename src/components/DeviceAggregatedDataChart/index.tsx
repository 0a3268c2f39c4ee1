import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Chart, type ChartProps } from '#/components/Chart';
import { Layer } from '#/components/Dialog/Layer';
import { IconButton } from '#/components/IconButton';
import { usePresence } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { lockOrientation } from '#/platform/orientation';

const { baseMargin, smallMargin } = Metrics;

export type DeviceAggregatedDataChartProps = ChartProps & { title: string };
type TitledProps = DeviceAggregatedDataChartProps & { expanded: boolean; onToggle: () => void };

function TitledChart({ title, expanded, onToggle, ...chart }: TitledProps) {
  const t = useTexts();
  return (
    <>
      <View style={styles.titleRow}>
        <Typography style={styles.title}>{title}</Typography>
        <IconButton.MaterialCommunity
          icon={expanded ? 'arrow-collapse' : 'arrow-expand'}
          size={24}
          accessibilityLabel={t(expanded ? 'accessibility.exitFullScreen' : 'accessibility.fullScreen')}
          onPress={onToggle}
        />
      </View>
      <Chart {...chart} />
    </>
  );
}

/** A titled chart that can expand to full screen, in landscape. */
export function DeviceAggregatedDataChart(props: DeviceAggregatedDataChartProps) {
  const [expanded, setExpanded] = useState(false);
  const inFront = useScreenFocused();
  const shown = expanded && inFront;
  const { present, progress } = usePresence(shown);
  const { left, right } = useSafeAreaInsets();
  const collapse = () => setExpanded(false);
  useEffect(() => {
    if (!shown) return;
    lockOrientation('landscape-left');
    return () => void lockOrientation('portrait');
  }, [shown]);
  return (
    <View>
      <TitledChart {...props} expanded={false} onToggle={() => setExpanded(true)} />
      {present && (
        <Layer shown={shown} progress={progress} dim={0} onClose={collapse} label={props.title}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.page, { opacity: progress }]} />
          <Animated.View style={{ opacity: progress, marginLeft: left + baseMargin, marginRight: right + baseMargin }}>
            <TitledChart {...props} expanded onToggle={collapse} />
          </Animated.View>
        </Layer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: smallMargin },
  title: { flex: 1, fontSize: 16, lineHeight: 20 },
  page: { backgroundColor: '#fff' },
});
