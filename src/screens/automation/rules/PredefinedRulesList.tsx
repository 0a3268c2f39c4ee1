import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { automationErrors } from '#/homes/errorSources';
import { selectDeviceSummaries, selectRulesReadOnly } from '../shared/selectors';
import { splitTemplates } from './templates';

const texts = 'screens.automation.predefinedRules';

export function PredefinedRulesList() {
  const t = useTexts();
  const readOnly = useAppSelector(selectRulesReadOnly);
  const devices = useAppSelector(selectDeviceSummaries);
  const { available, other } = splitTemplates(devices, EditionConfig.alarmRulesEnabled);
  // A rule's switch may fail after the user has come here.
  const snackbar = useSnackbar([automationErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        {available.length > 0 && (
          <Menu.Section title={t(`${texts}.availableTemplatesSectionTitle`)}>
            {available.map(({ label, route }) => (
              <Menu.Item
                key={label}
                withArrow
                label={t(`${texts}.${label}`)}
                editable={!readOnly}
                onPress={() => NavigationService.navigate(route)}
              />
            ))}
          </Menu.Section>
        )}
        {other.length > 0 && (
          <Menu.Section
            title={t(`${texts}.otherPredefinedRulesSectionTitle`)}
            description={t(`${texts}.otherPredefinedRulesSectionDescription`)}
          >
            {other.map(({ label }) => (
              <Menu.Item key={label} label={t(`${texts}.${label}`)} />
            ))}
          </Menu.Section>
        )}
      </FullScreen.Body>
    </FullScreen>
  );
}
