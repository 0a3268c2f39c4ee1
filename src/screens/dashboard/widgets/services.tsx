import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { GatewayConnectionStatus } from '#/components/GatewayConnectionStatus';
import { Colors } from '#/components/theme/colors';
import { visible } from '#/components/theme/contrast';
import { deviceMarks } from '#/components/theme/marks';
import { EditionConfig } from '#/core/config';
import { AvailableServices, GatewayConnection, LocationServiceStatus, UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { stateValue } from '#/core/utils/devices';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { useCertifiedModeActive } from '#/homes/hooks';
import { selectCurrentLocationGateway, selectLocationServices, selectRole } from '#/homes/selectors';
import { connectionSourceLabel } from '#/screens/settings/gateway/networks';
import { ratio } from './metrics';
import { Caption, Foot, Middle, Status } from './parts';
import { Widget, WidgetHead } from './Widget';

const { navigate } = NavigationService;

export function Gateway() {
  const t = useTexts();
  const certified = useCertifiedModeActive();
  const { online, source, sabotage } = useShallowEqualSelector((root) => {
    const gateway = selectCurrentLocationGateway(root);
    return {
      online: gateway?.online === true,
      source: stateValue(gateway, 'connection', 'source'),
      sabotage: stateValue(gateway, 'status', 'sabotage') === true,
    };
  });
  return (
    <Widget
      testID="widgetGateway"
      primaryMetaText={certified ? 'EN' : undefined}
      sabotage={certified && sabotage}
      onPress={() => navigate('GatewayDetails')}
    >
      <WidgetHead icon="gateway" color={visible(Colors.positive)}>
        {t('screens.dashboard.widgets.gateway.name')}
      </WidgetHead>
      <Caption>{t(connectionSourceLabel(source))}</Caption>
      <Foot>
        <GatewayConnectionStatus online={online} warning={source === GatewayConnection.Gsm} />
      </Foot>
    </Widget>
  );
}

const useServiceStatus = (service: AvailableServices) =>
  useAppSelector((root) => selectLocationServices(root)?.find(({ name }) => name === service)?.status);

export function AccessManagementSystem() {
  const t = useTexts();
  const texts = 'screens.dashboard.widget.accessManagementSystem';
  const enabled = useServiceStatus(AvailableServices.AMS_SERVICE) === LocationServiceStatus.ENABLED;
  const mayOpen = useAppSelector((root) => selectRole(root) !== UserLocationRole.User);
  const route = EditionConfig.hasMultipleEms && !enabled ? 'AMSPartnerSelection' : 'AMSOverview';
  return (
    <Widget testID="widgetAccessManagementSystem" onPress={mayOpen ? () => navigate(route) : undefined}>
      <WidgetHead icon="ams-contained" color={visible(Colors.positive)} numberOfLines={3}>
        {t(`${texts}.name`)}
      </WidgetHead>
      <Foot>
        <Status numberOfLines={2} color={enabled ? Colors.positive : Colors.negative} style={styles.serviceStatus}>
          {t(`${texts}.${enabled ? 'serviceEnabledLabel' : 'serviceNotEnabledLabel'}`)}
        </Status>
      </Foot>
    </Widget>
  );
}

export function EzvizService() {
  const t = useTexts();
  const status = useServiceStatus(AvailableServices.CAMERA_EZVIZ);
  const route = status === LocationServiceStatus.ENABLED ? 'EzvizCameraList' : 'EzvizSignIn';
  return (
    <Widget testID="widgetEzviz" onPress={status && (() => navigate(route))}>
      <WidgetHead icon="video-camera" color={deviceMarks.online}>
        {t('screens.dashboard.widgets.ezvizService.name')}
      </WidgetHead>
      {/* Stands in for the camera vendor's logo. */}
      <Middle style={styles.logo}>
        <MaterialCommunityIcons aria-hidden name="cctv" size={56 * ratio} color={Colors.primaryIcon} />
      </Middle>
    </Widget>
  );
}

const styles = StyleSheet.create({ serviceStatus: { fontSize: 12, lineHeight: 15 }, logo: { alignItems: 'center' } });
