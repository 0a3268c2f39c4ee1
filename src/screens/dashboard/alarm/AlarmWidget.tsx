import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Countdown } from '#/components/Countdown';
import { IconButton } from '#/components/IconButton';
import { moveTo, useAnimatedValue } from '#/components/motion';
import { Colors, Metrics } from '#/components/theme';
import { AlarmStateValue } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { exitDelayOf, pendingStatuses, selectAlarmState, selectHome } from '#/homes';
import { useReducedMotion } from '#/platform/motion';
import { WIDGET_ICON_SIZE } from '../widgets/metrics';
import { Controls, Pill } from '../widgets/parts';
import { IconContainer, Widget, WidgetIcon, WidgetTitle } from '../widgets/Widget';
import { canDisarm, useArming } from './ArmingProvider';
import { alarmTexts, presentationOf } from './presentation';

const linear = (duration: number) => ({ duration, easing: Easing.linear });

function FadingFill({ colour }: { colour: string }) {
  const opacity = useAnimatedValue(1);
  useEffect(() => moveTo(opacity, 0, linear(300)).start(), [opacity]);
  return <Animated.View style={[styles.fill, { opacity, backgroundColor: colour }]} />;
}

/** Fades the tile's previous colour out over its new one. */
function ColourChange({ colour }: { colour: string }) {
  const [[current, previous], setColours] = useState<[string, string?]>([colour]);
  if (colour !== current) setColours([colour, current]);
  return previous !== undefined && <FadingFill key={current} colour={previous} />;
}

function Pulse({ active, children }: { active: boolean; children: ReactNode }) {
  const reduceMotion = useReducedMotion();
  const opacity = useAnimatedValue(1);
  useEffect(() => {
    if (!active || reduceMotion) return;
    const loop = Animated.loop(Animated.sequence([moveTo(opacity, 0.4, linear(800)), moveTo(opacity, 1, linear(800))]));
    loop.start();
    return () => {
      loop.stop();
      opacity.setValue(1);
    };
  }, [active, reduceMotion, opacity]);
  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}

function ExitCountdown() {
  const { since, seconds } = useShallowEqualSelector((root) => {
    const home = selectHome(root);
    return { since: home?.alarm.timestamp, seconds: (home && exitDelayOf(home)) ?? 0 };
  });
  if (!since) return null;
  return <Countdown key={`${since} ${seconds}`} timestamp={since} countdownDuration={seconds} textColor="#fff" />;
}

function labelColour(state: AlarmStateValue) {
  const armed = Colors.alarmWidgetActionLabelArmed;
  if (state === AlarmStateValue.BREACHED) return Colors.alarmWidgetActionLabelBreached ?? armed;
  return canDisarm(state) ? armed : Colors.alarmWidgetActionLabelDisarmed;
}

/** Shows the stored alarm state, never the outcome of a command: only the gateway says whether the home is armed. */
export function AlarmWidget() {
  const t = useTexts();
  const state = useAppSelector(selectAlarmState);
  const { busy, startArming, disarm } = useArming();
  const { title, icon, background } = presentationOf(state);
  const armed = canDisarm(state);
  const arming = pendingStatuses.includes(state);
  const iconButton = { size: WIDGET_ICON_SIZE, color: '#fff', style: styles.flush };
  return (
    <Widget testID="widgetAlarm" background={Colors[background]}>
      <ColourChange colour={Colors[background]} />
      <IconContainer>
        <Pulse active={state === AlarmStateValue.BREACHED}>
          <WidgetIcon name={icon} />
        </Pulse>
        <IconButton.MaterialCommunity
          {...iconButton}
          icon="history"
          testID="AlarmActivityButton"
          accessibilityLabel={t(`${alarmTexts}.detailsHeader`)}
          onPress={() => NavigationService.navigate('AlarmDetails')}
        />
      </IconContainer>
      <WidgetTitle
        testID="AlarmState"
        aria-live="polite"
        // With a label the app speaks the change itself: Android's live region is silent while another tab is open.
        accessibilityLabel={t(title)}
        numberOfLines={arming ? 1 : 2}
      >
        {t(title)}
      </WidgetTitle>
      {arming && <ExitCountdown />}
      <Controls>
        <Pill
          testID="AlarmActionButton"
          label={t(`${alarmTexts}.${armed ? 'disarm' : 'arm'}ButtonLabel`)}
          fill={armed ? Colors.alarmWidgetActionButtonArmed : Colors.alarmWidgetActionButtonDisarmed}
          color={labelColour(state)}
          share={armed ? 1 : 0.6}
          loading={busy}
          onPress={() => (armed ? disarm() : startArming())}
        />
        {!armed && (
          <View style={styles.siren}>
            <IconButton.Fontello
              {...iconButton}
              icon="siren-off"
              testID="StopSirenButton"
              accessibilityLabel={t(`${alarmTexts}.silenceAlarmDescription`)}
              onPress={() => disarm(t(`${alarmTexts}.silenceAlarmDescription`))}
            />
          </View>
        )}
      </Controls>
    </Widget>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, borderRadius: Metrics.widgetRoundness },
  // Aligns the glyph, not its larger button, with the tile's padding.
  flush: { marginRight: -WIDGET_ICON_SIZE / 4 },
  siren: { flex: 0.4, alignItems: 'flex-end' },
});
