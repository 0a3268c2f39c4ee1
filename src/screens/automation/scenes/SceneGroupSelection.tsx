import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { RadioButton } from '#/components/RadioButton';
import { Colors } from '#/components/theme/colors';
import { WizardButtons, WizardStep } from '#/components/Wizard';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { automationErrors } from '#/homes/errorSources';
import { RowIcon } from '../shared/AutomationList';
import { cancelAddingScene } from '../shared/questions';
import { selectGroups } from '../shared/selectors';

const texts = 'screens.automation.sceneConfiguration';

export function SceneGroupSelection() {
  const t = useTexts();
  const groups = useAppSelector(selectGroups);
  const snackbar = useSnackbar([automationErrors]);
  const form = useForm({
    values: { sceneName: '', groupId: '' },
    onSubmit: (values) => NavigationService.navigate('SceneDevicesSelection', values),
  });
  const { sceneName, groupId } = form.values;
  const choose = (id: string) => form.setValues({ groupId: id });

  return (
    <WizardStep {...snackbar} title={t(`${texts}.addScene.headerTitle`)} ask={cancelAddingScene}>
      <FullScreen.Body noPadding>
        <TextFieldContainer first>
          <TextField autoTrim label={t(`${texts}.sceneNameTextFieldLabel`)} {...form.field('sceneName')} />
        </TextFieldContainer>
        <List.Section variant="box" title={t(`${texts}.groupsSectionTitle`)} showDividers>
          <List.Item
            primaryText={t(`${texts}.addGroupListItemLabel`)}
            withArrow={false}
            leftImageComponent={<MaterialCommunityIcons aria-hidden name="plus" size={24} color={Colors.primaryIcon} />}
            onPress={() => NavigationService.navigate('GroupConfiguration')}
          />
          {groups.map(({ id, name }) => (
            <List.Item
              key={id}
              itemKey={id}
              primaryText={name}
              labelsControl
              numberOfLines={2}
              withArrow={false}
              leftImageComponent={<RowIcon name="group" />}
              rightIconComponent={
                <RadioButton value={id} checked={id === groupId} accessibilityLabel={name} onCheck={choose} />
              }
              onPress={choose}
            />
          ))}
        </List.Section>
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} back={false} disabled={!sceneName || !groups.some(({ id }) => id === groupId)} />
      </FullScreen.Footer>
    </WizardStep>
  );
}
