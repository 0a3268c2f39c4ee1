import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { IconButton } from '#/components/IconButton';
import { moves, useAnimatedTarget } from '#/components/motion';
import { RockerSwitch } from '#/components/RockerSwitch';
import { Switch } from '#/components/Switch';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { readable, visible } from '#/components/theme/contrast';
import { deviceMarks, secondaryMark } from '#/components/theme/marks';
import { EditionConfig } from '#/core/config';
import { AutomationRuleHeatingModes } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { stateValue } from '#/core/utils/devices';
import { getLike } from '#/core/utils/records';
import { type AutomationRule, makeGroupAction, selectDevice, triggerScene, updateRule } from '#/homes';
import { findRuleDeviceCondition } from '#/screens/automation/rules/readers';
import type { FrameProps, GroupProps, SceneProps } from '../pages/descriptors';
import { CONTROLS_HEIGHT, ratio, scaledText } from './metrics';
import { Caption, Controls, Middle, Pill } from './parts';
import { Widget, WidgetHead } from './Widget';

const { STANDARD, ALTERNATIVE } = AutomationRuleHeatingModes;

function HeaterIndicator({ rule }: { rule: AutomationRule }) {
  const heaterId = getLike(rule.rules, [0, 'actions', 0, 'deviceId'], '');
  const heating = useAppSelector((root) => {
    const heater = selectDevice(root, heaterId);
    return heater?.online === true && stateValue(heater, 'smartplug', 'onoff') === true;
  });
  const opacity = useAnimatedTarget(heating ? 1 : 0, moves.change);
  return (
    <Animated.View style={{ opacity }}>
      <FontelloIcon name="heating" size={32 * ratio} color={secondaryMark} />
    </Animated.View>
  );
}

export function TemperatureRule({ temperatureRule: rule, ...frame }: FrameProps & { temperatureRule: AutomationRule }) {
  const t = useTexts();
  const { id } = rule;
  const request = useRequest();
  // The switch moves at once, and follows the stored mode again when the request has ended.
  const [sent, setSent] = useState<boolean>();
  const saving = (request.busy ? sent : undefined) ?? rule.temperatureMode === ALTERNATIVE;
  const condition = findRuleDeviceCondition(rule);
  function setSaving(on: boolean) {
    setSent(on);
    request.send(updateRule({ id, body: { temperatureMode: on ? ALTERNATIVE : STANDARD } }));
  }
  function enable() {
    setSent(undefined);
    request.send(updateRule({ id, body: { enabled: true } }));
  }
  return (
    <Widget {...frame} loading={request.busy}>
      <WidgetHead icon="rule-tile" color={deviceMarks.online}>
        {rule.name}
      </WidgetHead>
      {rule.enabled ? (
        <>
          <Middle style={styles.targetRow}>
            <View style={styles.target}>
              <Typography style={styles.degrees}>{saving ? condition?.alternativeValue : condition?.value}</Typography>
              <Typography style={styles.unit}>℃</Typography>
            </View>
            <HeaterIndicator rule={rule} />
          </Middle>
          <Controls>
            <Caption numberOfLines={2} style={styles.switchLabel}>
              {t('automation.widget.saveEnergy')}
            </Caption>
            <Switch
              aria-label={t('automation.widget.saveEnergy')}
              value={saving}
              // A second change could overtake the first.
              onValueChange={request.busy ? undefined : setSaving}
            />
          </Controls>
        </>
      ) : (
        <Controls>
          <Pill label={t('automation.widget.enableLabel')} onPress={enable} />
        </Controls>
      )}
    </Widget>
  );
}

export function Scene({ scene: { id, groupId, name }, ...frame }: FrameProps & SceneProps) {
  const t = useTexts();
  const request = useRequest();
  return (
    <Widget
      {...frame}
      background={Colors.primary}
      primaryMetaText={t('screens.dashboard.widget.scene.widgetTypeLabel')}
      loading={request.busy}
    >
      {/* The button has the same name. */}
      <WidgetHead aria-hidden icon="scene-tile">
        {name}
      </WidgetHead>
      <Middle>
        <IconButton.Fontello
          icon="play-circle"
          size={42}
          color={Colors.primaryTextLight}
          accessibilityLabel={name}
          onPress={() => request.send(triggerScene({ groupId, sceneId: id }))}
          style={styles.play}
        />
      </Middle>
    </Widget>
  );
}

export function Group({ group: { id, name }, ...frame }: FrameProps & GroupProps) {
  const t = useTexts();
  const request = useRequest();
  return (
    <Widget {...frame} primaryMetaText={t('screens.dashboard.widget.group.widgetTypeLabel')}>
      <WidgetHead icon="group-tile" color={visible(Colors.positive)}>
        {name}
      </WidgetHead>
      <Controls>
        <RockerSwitch
          subject={name}
          size={CONTROLS_HEIGHT}
          labelFontSize={EditionConfig.widgetSwitchButtonFontSize * ratio}
          onAction={(value) =>
            request.send(makeGroupAction({ id, body: { feature: 'generic', action: 'onoff', value } }))
          }
          style={styles.rocker}
        />
      </Controls>
    </Widget>
  );
}

const styles = StyleSheet.create({
  targetRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  target: { flexDirection: 'row', alignItems: 'flex-start', gap: 2 },
  degrees: { ...scaledText(22), fontWeight: '500', color: visible(Colors.ruleTemperature) },
  unit: { fontSize: 8, lineHeight: 10, marginTop: 3, color: readable(Colors.ruleTemperature) },
  switchLabel: { flex: 1, marginRight: Metrics.smallMargin, color: readable(Colors.ruleSwitchStatus) },
  // Aligns the glyph's disc, not the button's larger touch area, with the title.
  play: { marginLeft: -13.5, top: 10.5 },
  rocker: { flex: 1 },
});
