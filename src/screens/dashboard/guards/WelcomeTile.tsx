import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { Typography } from '#/components/Typography';
import { linkColour } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { isResponding, onRespondingChange } from '#/core/api/client';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { silently } from '#/core/store/area';
import { useRequest } from '#/core/store/area/useRequest';
import { currentHomeId, useAppSelector } from '#/core/store/rootState';
import { useDebouncedValue } from '#/core/utils/hooks/debounce';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { useInternetReachable } from '#/core/utils/hooks/useInternetReachable';
import { resultWithin } from '#/core/utils/resultWithin';
import { fetchRootLocations } from '#/homes';
import { useAlarmPinSet, useArcActive } from '#/homes/hooks';
import { isLive, onLiveChange } from '#/homes/socket';
import { selectGatewayDown } from './gatewayStatus';
import { getWelcomeTileState, selectWelcomeFacts } from './welcomeTileState';

const texts = 'screens.dashboard.widgets.welcomeTile';
/** In milliseconds. */
const RECONNECTING = 3000;
/** The longest wait for the list of homes before an installation starts. */
const PATIENCE = 3000;

/** Covers the dashboard while something that it needs is missing, and leads to the step that supplies it. */
export function WelcomeTile() {
  const t = useTexts();
  const facts = useShallowEqualSelector(selectWelcomeFacts);
  const gatewayDown = useAppSelector(selectGatewayDown);
  const arcActive = useArcActive();
  const hasAlarmPin = useAlarmPinSet();
  // Behind some firewalls and VPNs a phone reports no Internet, or gets no live connection, while the backend responds.
  const live = useSyncExternalStore(onLiveChange, isLive);
  const responding = useSyncExternalStore(onRespondingChange, isResponding);
  const offline = useInternetReachable() === false && !live && !responding;
  const dispatch = useDispatch();
  // One lost request proves nothing, and the next read may be half a minute away.
  useEffect(() => {
    if (offline) dispatch(silently(fetchRootLocations()));
  }, [offline, dispatch]);
  // Each return to the app reconnects.
  const staysOffline = useDebouncedValue(offline, RECONNECTING) && offline;
  const state = getWelcomeTileState({ ...facts, gatewayDown, arcActive, hasAlarmPin, reachable: !staysOffline });
  const homes = useRequest();
  const isFocused = useFocusCheck();

  /** No event reaches a user without a home: a technician may have set one up since, or somebody may have shared theirs. */
  async function installUnlessShared(install: () => void) {
    await resultWithin(PATIENCE, homes.sendAsync(silently(fetchRootLocations())));
    if (isFocused() && !currentHomeId()) install();
  }

  const proceed = state?.onContinue;
  const actions = proceed && (
    <BottomButtonsContainer>
      <Button
        mode="contained"
        testID="WelcomeTileContinueButton"
        accessibilityLabel="Welcome Tile Continue Button"
        loading={homes.busy}
        onPress={facts.homeSelected ? proceed : () => installUnlessShared(proceed)}
      >
        {t(`${texts}.continue`)}
      </Button>
    </BottomButtonsContainer>
  );
  return (
    <Dialog visible={state !== undefined} inScreen label={t(`${texts}.smartAdvice`)} actions={actions}>
      {!facts.technician && EditionConfig.alarmWidgetVisibleByDefault && (
        <>
          <Typography style={styles.welcome}>{t(`${texts}.welcome`, { appName: EditionConfig.APP_NAME })}</Typography>
          <Divider style={styles.divider} />
        </>
      )}
      <Typography role="heading" style={styles.heading}>
        {t(`${texts}.smartAdvice`)}
      </Typography>
      <Typography colorVariant="secondaryText" style={styles.message}>
        {state && t(state.message)}
      </Typography>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  welcome: { fontSize: 20, lineHeight: 26 },
  divider: { marginVertical: Metrics.baseMargin },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: linkColour },
  message: { fontSize: 14, lineHeight: 20, marginTop: Metrics.smallMargin },
});
