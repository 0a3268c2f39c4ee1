import { useState } from 'react';
import { AssistiveText } from '#/components/FieldFrame/AssistiveText';
import { FullScreen } from '#/components/FullScreen';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { confirmAction, showMasterCodeAlert } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { hasFeature, useDoorLockMessage, useHeldLock, useLockModel } from '../hooks';
import { type DoorLockUser, deleteUserAccess, lockScreenErrors, selectDoorLockUser, updateUserAccess } from '../state';
import { DoorLockAccessScanner, type ScanMethod } from './DoorLockAccessScanner';
import { type AccessKind, accessKindsOf } from './lists';
import { texts } from './texts';
import { UserListItem } from './UserListItem';

type AccessDisarmsProps = { user: DoorLockUser; value: boolean; onChange: (value: boolean) => void };

function AccessDisarms({ user: { accessTypes, hasAlarmPin }, value, onChange }: AccessDisarmsProps) {
  const t = useTexts();
  const missing = hasAlarmPin ? accessTypes.length === 0 && 'NoDoorAccessInfo' : 'NoAlarmPinInfo';
  return (
    <Menu.Section
      title={t(`${texts}.accessDisarmsSectionTitle`)}
      rightComponent={
        <SectionInfo title={t(`${texts}.sectionInfoTitle`)}>
          <InfoSection description={t(`${texts}.sectionInfoDescription`)} />
        </SectionInfo>
      }
    >
      <Menu.SwitchItem
        label={t(`${texts}.accessDisarmsLocationSwitch`)}
        value={value}
        disabled={!hasAlarmPin || !(accessTypes.includes('pin') || accessTypes.includes('tag'))}
        onChange={onChange}
      />
      {!value && missing && <AssistiveText>{t(`${texts}.accessDisarmsLocation${missing}`)}</AssistiveText>}
    </Menu.Section>
  );
}

export function ManageUserAccess({ route: { params } }: ScreenProps<'ManageUserAccess'>) {
  const t = useTexts();
  const { id, userId, rootLocationId } = params;
  useHeldLock(id, { fetchUsers: true });
  const modelId = useLockModel(id);
  const user = useAppSelector((root) => selectDoorLockUser(root, userId));
  const isCurrentUser = useAppSelector(selectCurrentUserId) === userId;
  const gatewayPending = useAppSelector(({ doorLock }) => doorLock.gatewayEvent.pending);
  const loadingUser = useAppSelector(({ doorLock }) => doorLock.loading) && !user;
  const snackbar = useSnackbar([lockScreenErrors]);
  useDoorLockMessage();
  const [scanner, setScanner] = useState({ method: 'keyTag' as ScanMethod, active: false });

  const deletion = useRequest();
  async function remove({ type, name }: AccessKind) {
    const alert = `${texts}.delete${name}ConfirmationAlert` as const;
    const question = { title: t(`${alert}.title`), message: t(`${alert}.message`) };
    if (!(await confirmAction({ ...question, confirmLabel: 'delete' }))) return;
    deletion.send(deleteUserAccess({ userId, rootLocationId, type }), { onError: showMasterCodeAlert });
  }

  const update = useRequest();
  const [chosen, setChosen] = useState(false);
  const disarms = update.busy ? chosen : user?.partOfAlarmSystem === true;
  function setDisarms(partOfAlarmSystem: boolean) {
    setChosen(partOfAlarmSystem);
    update.send(updateUserAccess({ partOfAlarmSystem, userId, rootLocationId }));
  }

  const openCodeForm = (editMode?: true) => NavigationService.navigate('CreateDoorCode', { ...params, editMode });
  const sending = [deletion, update].some(({ busy, accepted }) => busy && !accepted);
  return (
    <FullScreen {...snackbar} loading={sending || loadingUser} gatewayPending={gatewayPending}>
      <FullScreen.Header title={t(`${texts}.manageUserAccessScreenTitle`)} />
      <FullScreen.Body noPadding>
        {user && (
          <Menu>
            <UserListItem user={{ ...user, partOfAlarmSystem: disarms && !sending }} isCurrentUser={isCurrentUser} />
            {accessKindsOf(modelId).map((kind) => {
              const { type, title, name, scan } = kind;
              const held = user.accessTypes.includes(type);
              return (
                <Menu.Section key={type} title={t(`${texts}.${title}`)}>
                  {held && !scan && (
                    <Menu.Item withArrow label={t(`${texts}.editDoorCode`)} onPress={() => openCodeForm(true)} />
                  )}
                  {held ? (
                    <Menu.Item destructive label={t(`${texts}.delete${name}`)} onPress={() => remove(kind)} />
                  ) : (
                    <Menu.Item
                      withArrow
                      label={t(`${texts}.create${name}`)}
                      onPress={() => (scan ? setScanner({ method: scan, active: true }) : openCodeForm())}
                    />
                  )}
                </Menu.Section>
              );
            })}
            {EditionConfig.alarmEnabled && hasFeature(modelId, 'accessDisarmsLocation') && (
              <AccessDisarms user={user} value={disarms} onChange={setDisarms} />
            )}
          </Menu>
        )}
      </FullScreen.Body>
      {user && (
        <DoorLockAccessScanner
          {...scanner}
          userId={userId}
          disableEmailInvitation
          onDismiss={() => setScanner({ ...scanner, active: false })}
        />
      )}
    </FullScreen>
  );
}
