import { StyleSheet, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { List } from '#/components/List';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { deviceMarks } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { getDeviceIconColor } from '#/core/utils/devices';
import { selectCurrentLocationGateway } from '#/homes';
import { useCertifiedModeActive } from '#/homes/hooks';

const texts = 'screens.devices.devicesList';
const statuses = ['online', 'offline'] as const;

/** The list's title, the legend of its colours, and the gateway. */
export function Overview() {
  const t = useTexts();
  const online = useAppSelector((root) => selectCurrentLocationGateway(root)?.online);
  const certified = useCertifiedModeActive();
  return (
    <>
      <List.Section title={t(`${texts}.title`)} />
      <View style={styles.legend}>
        {statuses.map((status) => (
          <View key={status} style={styles.status}>
            <View style={[styles.dot, { backgroundColor: deviceMarks[status] }]} />
            <Typography>{t(status)}</Typography>
          </View>
        ))}
      </View>
      <List.Item
        primaryText={t(`${texts}.gateway`)}
        leftImageComponent={
          <FontelloIcon
            name="gateway"
            size={22}
            color={getDeviceIconColor(online ? 'ONLINE' : 'OFFLINE', deviceMarks)}
          />
        }
        actionComponent={certified && <Typography style={styles.mode}>{t(`${texts}.enMode`)}</Typography>}
        withArrow={false}
        onPress={() => NavigationService.navigate('GatewayDetails')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  legend: {
    flexDirection: 'row',
    gap: Metrics.baseMargin,
    marginHorizontal: Metrics.baseMargin,
    marginTop: -Metrics.tinyMargin,
    marginBottom: Metrics.smallMargin,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  dot: { width: 10, height: 10, borderRadius: 5 },
  mode: {
    paddingHorizontal: Metrics.smallMargin,
    paddingVertical: Metrics.tinyMargin,
    fontSize: 10,
    color: '#fff',
    backgroundColor: Colors.secondaryText,
  },
});
