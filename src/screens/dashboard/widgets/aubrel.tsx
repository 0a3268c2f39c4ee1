import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import type { GlyphName } from '#/components/Icon/glyphs';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { readable, whiteTextOn, withAlpha } from '#/components/theme/contrast';
import { AlarmStateValue, AubrelRuleType } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { stateOf } from '#/core/utils/devices';
import { confirmAction } from '#/core/utils/dialogs';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { latestTime } from '#/core/utils/latestTime';
import { entryById } from '#/core/utils/records';
import { selectAlarmState, selectDevice, selectHome, selectRootId, toggleAubrelRuleTypeActive } from '#/homes';
import { systemAlert } from '#/platform/alert';
import { LastEventIndicator } from '#/screens/deviceDetails/shared/LastEventIndicator';
import type { FrameProps } from '../pages/descriptors';
import { LastEvent, Meters } from './controls/readings';
import { ratio, scaledText, WIDGET_CONTENT_PADDING, WIDGET_ICON_SIZE, WIDGET_TITLE_LINE_HEIGHT } from './metrics';
import { Caption, Controls, Foot, Middle, Pill, upperCase } from './parts';
import { averageTemperature } from './values';
import { Widget, WidgetHead, WidgetTitle } from './Widget';

type RuleProps = FrameProps & { id: string };

function useRule(id: string) {
  const rule = useAppSelector((root) => entryById(selectHome(root)?.aubrelRules, id));
  const inAlarm = useAppSelector(
    (root) => selectHome(root)?.aubrelAlarms.some(({ ruleId, resolved }) => ruleId === id && !resolved) ?? false,
  );
  return { rule, inAlarm };
}

const selectSensors = (root: RootState, ids: readonly string[] = []) => ids.map((id) => selectDevice(root, id));

type BodyProps = FrameProps & {
  negative: boolean;
  title: string;
  rightAccessoryText: string;
  icon: GlyphName;
  children: ReactNode;
};

function RuleStatusWidgetBody({ negative, title, rightAccessoryText, icon, children, ...frame }: BodyProps) {
  const colour = negative ? Colors.negative : Colors.secondary;
  const band = withAlpha(colour, 0.6);
  return (
    <Widget {...frame} containerStyle={[styles.border, { borderColor: colour }]} contentContainerStyle={styles.bare}>
      <View style={[styles.band, { backgroundColor: band }]}>
        <View style={styles.bandRow}>
          <View>
            <View style={styles.iconPlate} />
            <FontelloIcon name={icon} size={WIDGET_ICON_SIZE} color={colour} style={styles.icon} />
          </View>
          <View style={[styles.badge, { backgroundColor: colour }]}>
            <Typography numberOfLines={1} style={[styles.badgeText, whiteTextOn(colour)]}>
              {rightAccessoryText}
            </Typography>
          </View>
        </View>
        <WidgetTitle numberOfLines={2} style={[styles.bandTitle, whiteTextOn(band)]}>
          {title}
        </WidgetTitle>
      </View>
      <View style={styles.body}>{children}</View>
    </Widget>
  );
}

export function AubrelLastMovementWidget({ id, ...frame }: RuleProps) {
  const t = useTexts();
  const { rule, inAlarm } = useRule(id);
  const occupancy = rule?.type === AubrelRuleType.RoomOccupancy;
  const movement = rule?.type === AubrelRuleType.Movement ? rule : undefined;
  const sensorIds = occupancy ? rule.insideDevices : movement?.devices;
  const lastMovement = useAppSelector((root) =>
    latestTime(selectSensors(root, sensorIds).map((sensor) => stateOf(sensor, 'alarm', 'alarm')?.lastUpdated)),
  );
  const minutes = (occupancy ? rule.roomOccupancyInMinutes : movement?.noMovementInMinutes) ?? 0;
  const period =
    minutes > 60
      ? t('timePeriodPicker.hours', { value: Number((minutes / 60).toFixed(2)) })
      : t('timePeriodPicker.minutes', { value: minutes });
  return (
    <RuleStatusWidgetBody
      {...frame}
      negative={inAlarm}
      title={`${rule?.name ?? ''}${minutes ? ` (${period})` : ''}`}
      rightAccessoryText={t('aubrel.widgets.lastMovement.rulesLabel')}
      icon={occupancy ? 'room-occupancy-contained' : 'movement-contained'}
    >
      <Middle style={styles.movement}>
        <View style={styles.captionRow}>
          <LastEventIndicator color={inAlarm ? Colors.negative : undefined} />
          <Caption style={styles.shrinks}>{t('aubrel.widgets.lastUpdated')}</Caption>
        </View>
        <LastEvent lastUpdated={lastMovement} />
      </Middle>
    </RuleStatusWidgetBody>
  );
}

export function AubrelTemperatureWidget({ id, ...frame }: RuleProps) {
  const t = useTexts();
  const texts = 'aubrel.widgets.temperature';
  const { rule, inAlarm } = useRule(id);
  const sensorIds = rule?.type === AubrelRuleType.Temperature ? rule.devices : undefined;
  const value = useAppSelector((root) => averageTemperature(selectSensors(root, sensorIds)));
  return (
    <RuleStatusWidgetBody
      {...frame}
      negative={inAlarm}
      title={rule?.name || t(`${texts}.title`)}
      rightAccessoryText={t(`${texts}.rulesLabel`)}
      icon="thermostat"
    >
      <Middle>
        <Caption style={styles.centred}>{t(`${texts}.temperatureLabel`)}</Caption>
      </Middle>
      <Meters data={[{ key: 'temperature', value, unit: '℃' }]} />
    </RuleStatusWidgetBody>
  );
}

const ruleTypes: AubrelRuleType[] = [AubrelRuleType.Movement, AubrelRuleType.RoomOccupancy];

function selectService(root: RootState) {
  const home = selectHome(root);
  const watched = home?.aubrelRules.filter(({ type }) => ruleTypes.includes(type)) ?? [];
  const away = selectAlarmState(root) === AlarmStateValue.ARMED_AWAY;
  return {
    locationId: selectRootId(root),
    hasRules: watched.length > 0,
    away,
    active: !away && watched.some((rule) => rule.active),
    inAlarm: home?.aubrelAlarms.some(({ resolved }) => !resolved) ?? false,
  };
}

/** The service's own tile, which switches all movement and room-occupancy rules together. */
export function AubrelWidget() {
  const t = useTexts();
  const texts = 'aubrel.widgets.aubrel';
  const { locationId, hasRules, away, active, inAlarm } = useShallowEqualSelector(selectService);
  const request = useRequest();
  const alertTexts = (name: 'noMovementRulesAlert' | 'deactivateServiceAlert') => ({
    title: t(`${texts}.${name}.title`),
    message: t(`${texts}.${name}.description`),
  });
  async function toggle() {
    if (!hasRules) return systemAlert(alertTexts('noMovementRulesAlert'));
    const confirmLabel = `${texts}.deactivateServiceAlert.deactivateLabel` as const;
    if (active && !(await confirmAction({ ...alertTexts('deactivateServiceAlert'), confirmLabel }))) return;
    if (locationId) request.send(toggleAubrelRuleTypeActive({ locationId, ruleTypes, active: !active }));
  }
  const background = inAlarm ? Colors.negative : Colors.aubrelWidgetBackground;
  const text = [styles.serviceText, whiteTextOn(background)];
  const state = active ? (inAlarm ? 'alarmTriggered' : 'activated') : 'deactivated';
  return (
    <Widget
      testID="widgetAubrel"
      background={background}
      onPress={() => NavigationService.navigate(inAlarm ? 'AubrelAlarms' : 'AubrelServiceDetails')}
    >
      <WidgetHead icon="aubrel-contained" numberOfLines={2}>
        {t(`${texts}.title`)}
      </WidgetHead>
      {away ? (
        <Foot style={styles.away}>
          <Typography style={[text, upperCase]}>{t(`${texts}.serviceDeactivated`)}</Typography>
          <Typography style={text}>{t(`${texts}.alarmStateAway`)}</Typography>
        </Foot>
      ) : (
        <>
          <Typography numberOfLines={2} style={text}>
            {t(`${texts}.state.${state}`)}
          </Typography>
          <Controls>
            <Pill
              label={t(`${texts}.buttonLabel.${active ? 'deactivate' : 'activate'}`)}
              {...(inAlarm && { fill: '#fff', color: readable(Colors.negative) })}
              loading={request.busy}
              onPress={toggle}
            />
          </Controls>
        </>
      )}
    </Widget>
  );
}

const inset = WIDGET_CONTENT_PADDING - 2;
const styles = StyleSheet.create({
  border: { borderWidth: 2 },
  bare: { padding: 0 },
  band: {
    padding: inset,
    paddingBottom: Metrics.tinyMargin,
    borderTopLeftRadius: Metrics.widgetRoundness - 2,
    borderTopRightRadius: Metrics.widgetRoundness - 2,
  },
  bandRow: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.smallMargin },
  iconPlate: { ...StyleSheet.absoluteFill, margin: 2, borderRadius: 2, backgroundColor: Colors.widgetBackgroundLight },
  icon: { zIndex: 1 },
  badge: {
    flexShrink: 1,
    height: WIDGET_ICON_SIZE,
    justifyContent: 'center',
    paddingHorizontal: Metrics.smallMargin * ratio,
    borderRadius: Metrics.widgetRoundness,
  },
  badgeText: { ...scaledText(12), fontWeight: '500' },
  bandTitle: { height: 2 * WIDGET_TITLE_LINE_HEIGHT },
  body: { flex: 1, padding: inset, paddingTop: 0 },
  movement: { gap: Metrics.tinyMargin, marginTop: Metrics.smallMargin },
  captionRow: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  shrinks: { flexShrink: 1 },
  centred: { textAlign: 'center' },
  serviceText: scaledText(12),
  away: { gap: Metrics.tinyMargin },
});
