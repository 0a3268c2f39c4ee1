import { Menu } from '#/components/Menu';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { DEFAULT_RULE_TEMPERATURE } from '#/homes/automation';
import { selectAutomationLoading } from '../../shared/selectors';
import { isController, isSensor } from '../capabilities';
import { Description } from '../form/Description';
import { DeviceChoice } from '../form/DeviceChoice';
import { RuleNameField } from '../form/fields';
import { RuleStep } from '../form/RuleStep';
import { useRuleForm } from '../form/useRuleForm';
import { temperatureRule } from '../kinds';
import { SetPoints, texts } from './SetPoints';
import { saveEnergyLimit } from './saveEnergy';

function useChoiceTitle(ruleName?: string) {
  const t = useTexts();
  return ruleName ? t(`${texts}.editRuleScreenTitle`, { ruleName }) : t(`${texts}.defaultRuleName`);
}

export function RulesTemperatureSelectSensor({ route }: ScreenProps<'RulesTemperatureSelectSensor'>) {
  const t = useTexts();
  const { ruleName, deviceId } = route.params ?? {};
  return (
    <DeviceChoice
      title={useChoiceTitle(ruleName)}
      description={t(`${texts}.selectSensorDeviceDescription`)}
      position={ruleName ? 'edit' : 'first'}
      offers={isSensor}
      currentId={deviceId}
      onNext={(sensorDeviceId) =>
        NavigationService.navigate(ruleName ? 'RulesTemperatureEdit' : 'RulesTemperatureSelectController', {
          sensorDeviceId,
        })
      }
    />
  );
}

export function RulesTemperatureSelectController({ route }: ScreenProps<'RulesTemperatureSelectController'>) {
  const t = useTexts();
  const { ruleName, deviceId, sensorDeviceId = '' } = route.params ?? {};
  return (
    <DeviceChoice
      title={useChoiceTitle(ruleName)}
      description={t(`${texts}.selectControllerDeviceDescription`)}
      position={ruleName ? 'edit' : 'later'}
      offers={isController}
      currentId={deviceId}
      onNext={(controllerDeviceId) =>
        ruleName
          ? NavigationService.navigate('RulesTemperatureEdit', { controllerDeviceId })
          : NavigationService.navigate('RulesTemperatureSetup', { sensorDeviceId, controllerDeviceId })
      }
    />
  );
}

export function RulesTemperatureSetup({ route }: ScreenProps<'RulesTemperatureSetup'>) {
  const t = useTexts();
  const { sensorDeviceId, controllerDeviceId } = route.params;
  const loading = useAppSelector(selectAutomationLoading);
  const rule = useRuleForm(temperatureRule, {
    initial: { sensorDeviceId, controllerDeviceId, saveEnergyTemperature: saveEnergyLimit(DEFAULT_RULE_TEMPERATURE) },
  });
  return (
    <RuleStep rule={rule} primary="save" disabled={loading}>
      <RuleNameField rule={rule} />
      <Description>{t(`${texts}.temperatureSectionDescription`)}</Description>
      <Menu.Section>
        <SetPoints rule={rule} />
      </Menu.Section>
    </RuleStep>
  );
}
