import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/Button';
import { Divider } from '#/components/Divider';
import { FullScreen } from '#/components/FullScreen';
import { AnimatedTypography, Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { reportFailure } from '#/core/utils/snackbar';
import { type DeviceRecord, getGatewayId } from '#/homes';
import { announce } from '#/platform/announce';
import { DeviceModel, deviceCatalog } from '../catalog';
import { ListItem } from '../models/ListItem';
import {
  Body,
  disabledFooterText,
  footerLabel,
  footerText,
  Gradient,
  ICON,
  LARGE,
  rowsBackground,
  SearchAnimation,
  SMALL,
  UpperMessage,
} from './look';
import { createScanSession, type ScanPhase } from './scanSession';
import { useScanAnimations } from './useScanAnimations';

const texts = 'screens.devices.openScan';

const titles: Partial<Record<ScanPhase, 'searching' | 'foundDevices'>> = {
  scanning: 'searching',
  stopped: 'foundDevices',
};

const isKnown = ({ modelId }: DeviceRecord) => modelId !== DeviceModel.UNKNOWN && modelId in deviceCatalog;

function useScanSession() {
  const dispatch = useDispatch();
  const gatewayId = useAppSelector(getGatewayId);
  const focused = useScreenFocused();
  const [phase, setPhase] = useState<ScanPhase>('opening');
  const [session] = useState(() =>
    createScanSession({ dispatch, gatewayId, onPhase: setPhase, onError: reportFailure }),
  );
  // A cleanup, since a screen that is removed gets no blur event.
  useEffect(() => {
    if (!focused) return;
    session.enter();
    return session.leave;
  }, [focused, session]);
  return { phase, session, focused };
}

function Results({ devices }: { devices: DeviceRecord[] }) {
  const t = useTexts();
  if (devices.length === 0) return <View style={styles.results} />;
  return (
    <View style={styles.results}>
      <Typography style={styles.added}>{t(`${texts}.followingDevicesHasBeenAdded`)}</Typography>
      <Divider style={styles.divider} />
      <ScrollView bounces={false} overScrollMode="never">
        <View style={styles.rows}>
          {devices.map(({ id, modelId }, index) => (
            <ListItem
              key={id}
              itemKey={id}
              model={modelId}
              isFirst={index === 0}
              darkTheme={!EditionConfig.openScanLightTheme}
              raisedImage
              compact
              nameTextColor={Colors.openScanDeviceTitleLightTheme}
              infoTextColor={Colors.openScanDeviceDescriptionLightTheme}
            />
          ))}
        </View>
      </ScrollView>
      <Divider style={styles.divider} />
    </View>
  );
}

/** Lets the gateway search for new devices, and lists those that join. */
export function OpenScan() {
  const t = useTexts();
  const snackbar = useSnackbar();
  const { phase, session, focused } = useScanSession();
  const newDevices = useAppSelector((root) => root.openScan.newDevices);
  const [bodyHeight, setBodyHeight] = useState(0);
  // Until the session has reset it, the slice holds the devices of an earlier visit.
  const found = phase === 'opening' ? [] : newDevices.filter(isKnown);
  const scanning = phase === 'scanning';
  const title = titles[phase];
  const noDevices = phase === 'stopped' && newDevices.length === 0;
  const waiting = phase === 'opening' || (phase === 'restarting' && newDevices.length === 0);
  const outcome = noDevices ? 'noDevicesFound' : found.length > 0 && 'followingDevicesHasBeenAdded';
  const news = outcome && t(`${texts}.${outcome}`);
  useEffect(() => {
    if (news) announce(news);
  }, [news, found.length]);
  const { primary, secondary, button, buttonActive } = useScanAnimations(noDevices, !waiting);

  const between = (from: number, to: number) => primary.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const translateY = between(0, Math.max(bodyHeight - SMALL, 0) / 2);

  function goBack() {
    if (!focused) return;
    session.stop();
    NavigationService.pop();
  }
  const finish = () =>
    NavigationService.navigate('DeviceAdded', {
      message: t(`${texts}.${found.length > 1 ? 'manyDevicesAdded' : 'oneDeviceAdded'}`),
    });

  return (
    <FullScreen {...snackbar} clearsSnackbar>
      <Gradient />
      <Body onHeight={setBodyHeight}>
        <UpperMessage opacity={secondary} hidden={!noDevices}>
          {t(`${texts}.noDevicesFound`)}
        </UpperMessage>
        <Animated.View style={[styles.search, { transform: [{ translateY }, { scale: between(SMALL / LARGE, 1) }] }]}>
          <SearchAnimation playing={scanning}>
            <Animated.View style={{ opacity: secondary }}>
              <MaterialCommunityIcons name="alert-outline" size={ICON} color={Colors.primary} style={styles.alert} />
            </Animated.View>
          </SearchAnimation>
        </Animated.View>
        <AnimatedTypography
          role="heading"
          aria-hidden={noDevices || !title}
          style={[styles.title, { opacity: between(1, 0), transform: [{ translateY }] }]}
        >
          {title && t(`${texts}.${title}`)}
        </AnimatedTypography>
        <Results devices={found} />
        <Animated.View
          aria-hidden={!buttonActive}
          pointerEvents={buttonActive ? 'auto' : 'none'}
          style={[styles.action, { opacity: button }]}
        >
          <Button mode="contained" onPress={() => buttonActive && (scanning ? session.stop() : session.start())}>
            {t(`${texts}.${scanning ? 'stopScanning' : 'reactivateScan'}`)}
          </Button>
        </Animated.View>
      </Body>
      <FullScreen.Footer>
        <WizardButtons
          back={{ backgroundColor: footerText, labelStyle: footerLabel, onPress: goBack }}
          disabled={!found.length}
          textColor={found.length ? undefined : disabledFooterText}
          onPress={finish}
        >
          {t('finish')}
        </WizardButtons>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  // Laid out at the small size; the large animation inside is scaled to fit.
  search: { width: LARGE, height: SMALL, justifyContent: 'center' },
  alert: { marginBottom: ICON / 6 },
  title: {
    marginHorizontal: Metrics.baseMargin,
    marginBottom: Metrics.largeMargin,
    color: Colors.openScanText,
    fontSize: 16,
    lineHeight: 20,
    minHeight: 20,
    textAlign: 'center',
  },
  results: { flex: 1, width: '100%' },
  added: {
    paddingHorizontal: Metrics.baseMargin,
    marginBottom: Metrics.baseMargin,
    color: Colors.openScanText,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
  },
  divider: { backgroundColor: Colors.openScanText },
  rows: { backgroundColor: rowsBackground },
  action: { paddingVertical: Metrics.baseMargin },
});
