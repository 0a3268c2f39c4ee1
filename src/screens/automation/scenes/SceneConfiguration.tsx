import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Button } from '#/components/Button';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import { WizardButtons, WizardStep } from '#/components/Wizard';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, requiredRule } from '#/core/utils/validation';
import { createScene, triggerScene, updateScene } from '#/homes/automation';
import { automationErrors, deviceErrors } from '#/homes/errorSources';
import { selectGroup, selectScene } from '#/homes/selectors';
import { groupStatesOf, isInCatalog, membersOf } from '../groups/members';
import { DeviceSections, useGroupedDevices } from '../shared/DeviceSections';
import { cancelAddingScene } from '../shared/questions';
import { selectDeviceSummaries } from '../shared/selectors';
import { useUntilGone } from '../shared/useUntilGone';
import { GlobalSettings } from './GlobalSettings';
import { RestoreDialog } from './RestoreDialog';
import { SceneDevice } from './SceneDevice';
import { useCommandTracker } from './useCommandTracker';

const texts = 'screens.automation.sceneConfiguration';
const schema = object({ name: requiredRule });

/**
 * Every control commands the devices at once. Saving waits for the commands, then sends only the name; the backend
 * records the devices' states.
 */
export function SceneConfiguration({ route }: ScreenProps<'SceneDevicesSelection'>) {
  const t = useTexts();
  const run = useRequest();
  const commands = useCommandTracker();
  const { id, sceneName = '' } = route.params;
  const editing = id !== undefined;
  const scene = useUntilGone(
    useAppSelector((root) => (editing ? selectScene(root, id) : undefined)),
    editing,
  );
  const groupId = scene?.groupId ?? route.params.groupId ?? '';
  // Only the member ids, so that a change of the group's state does not re-render the screen.
  const memberIds = useAppSelector((root) => selectGroup(root, groupId)?.devices, shallowEqual);
  useUntilGone(memberIds, !editing);
  const members = membersOf(memberIds, useAppSelector(selectDeviceSummaries)).filter(isInCatalog);
  const groupedDevices = useGroupedDevices(members);
  const [global, setGlobal] = useState(false);
  const [isDialogOpen, setDialogOpen] = useState(editing);
  const snackbar = useSnackbar([automationErrors, deviceErrors]);
  const form = useForm({
    values: { name: scene?.name ?? sceneName },
    schema,
    save: async ({ name }) =>
      (await commands.settled()) &&
      (editing ? updateScene({ sceneId: id, name, groupId }) : createScene({ name, groupId })),
    onSaved: () => NavigationService.navigate('Automation'),
  });

  const header = (
    <>
      <TextFieldContainer first>
        <TextField autoTrim label={t(`${texts}.sceneNameTextFieldLabel`)} editable={editing} {...form.field('name')} />
      </TextFieldContainer>
      {scene && (
        <TextFieldContainer>
          <Button
            mode="outlined"
            loading={scene.pending}
            disabled={scene.pending}
            onPress={() => commands.track(run.sendAsync(triggerScene({ groupId, sceneId: scene.id })))}
          >
            {t(`${texts}.restoreSceneButtonLabel`)}
          </Button>
        </TextFieldContainer>
      )}
      <GlobalSettings
        groupId={groupId}
        states={groupStatesOf(members)}
        on={global}
        onToggle={setGlobal}
        track={commands.track}
      />
    </>
  );

  return (
    <WizardStep
      {...snackbar}
      title={t(`${texts}.${editing ? 'editScene' : 'addScene'}.headerTitle`)}
      icon={editing ? 'arrow-left' : 'close'}
      ask={!editing && cancelAddingScene}
      blocked={form.busy}
    >
      <DeviceSections
        header={header}
        groupedDevices={groupedDevices}
        renderDevice={(device) => <SceneDevice id={device.id} withControls={!global} track={commands.track} />}
      />
      <FullScreen.Footer alwaysShowDivider>
        {editing ? (
          <SubmitButton form={form} disabled={isDialogOpen}>
            {t('save')}
          </SubmitButton>
        ) : (
          <WizardButtons form={form}>{t('save')}</WizardButtons>
        )}
      </FullScreen.Footer>
      {scene && (
        <RestoreDialog
          scene={scene}
          visible={isDialogOpen}
          onClose={() => setDialogOpen(false)}
          track={commands.track}
        />
      )}
    </WizardStep>
  );
}
