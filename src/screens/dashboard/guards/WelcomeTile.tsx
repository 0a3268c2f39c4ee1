import { StyleSheet } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { Typography } from '#/components/Typography';
import { linkColour } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { useInternetReachable } from '#/core/utils/hooks/useInternetReachable';
import { useAlarmPinSet, useArcActive } from '#/homes/hooks';
import { getWelcomeTileState, selectWelcomeFacts } from './welcomeTileState';

const texts = 'screens.dashboard.widgets.welcomeTile';

/** Covers the dashboard while something that it needs is missing, and leads to the step that supplies it. */
export function WelcomeTile() {
  const t = useTexts();
  const facts = useShallowEqualSelector(selectWelcomeFacts);
  const arcActive = useArcActive();
  const hasAlarmPin = useAlarmPinSet();
  const reachable = useInternetReachable();
  const state = getWelcomeTileState({ ...facts, arcActive, hasAlarmPin, reachable });
  const actions = state?.onContinue && (
    <BottomButtonsContainer>
      <Button
        mode="contained"
        testID="WelcomeTileContinueButton"
        accessibilityLabel="Welcome Tile Continue Button"
        onPress={state.onContinue}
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
