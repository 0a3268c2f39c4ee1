import { useState } from 'react';
import { SelectField } from '#/components/ControlledSelectField';
import { DisableableView } from '#/components/DisableableView';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { showMasterCodeAlert } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { DoorLockAccessScanner, type ScanMethod } from '#/screens/deviceDetails/doorLock/access/DoorLockAccessScanner';
import { type AccessKind, accessKindsOf } from '#/screens/deviceDetails/doorLock/access/lists';
import { hasFeature, isBlockedLock, useDoorLockMessage, useHeldLock } from '#/screens/deviceDetails/doorLock/hooks';
import {
  deleteUserAccess,
  fetchUsers,
  lockScreenErrors,
  selectDoorLockUser,
} from '#/screens/deviceDetails/doorLock/state';
import { lockItems, useCodeLocks } from '../devices';
import { confirmRemoval } from '../dialogs';
import { ErrorParagraph, Introduction } from '../paragraphs';
import { DisarmSection } from './DisarmSection';
import { checkGatewayOnline, guestErrors, useGuest } from './guest';

const texts = 'screens.settings.guestUserDetails.doorAccess';

export function GuestUserDoorAccess({ route: { params } }: ScreenProps<'GuestUserDoorAccess'>) {
  const t = useTexts();
  const { id: userId } = params;
  const { locationId: rootLocationId } = useGuest(userId, params.rootLocationId);
  const locks = useCodeLocks(rootLocationId);
  const [chosenId, setChosenId] = useState(params.deviceId ?? locks[0]?.id);
  const deviceId = chosenId ?? locks[0]?.id ?? '';
  const lock = locks.find(({ id }) => id === deviceId);
  const blocked = isBlockedLock(lock?.modelId);

  // The lock screens below take the slice back, with their own lock's users, when they regain focus.
  const held = useHeldLock(blocked ? undefined : lock?.id);
  const load = useLoadOnFocus(held && fetchUsers(rootLocationId), { subject: deviceId });
  const user = useAppSelector((root) => (held ? selectDoorLockUser(root, userId) : undefined));

  const [scanner, setScanner] = useState({ method: 'keyTag' as ScanMethod, active: false });
  const deletion = useRequest();
  // The lock has to confirm a change: until then an old code opens it. The scanner shows its own progress.
  const gatewayPending = useAppSelector(({ doorLock }) => doorLock.gatewayEvent.pending) && !scanner.active;
  const snackbar = useSnackbar([guestErrors, lockScreenErrors]);
  useDoorLockMessage();

  const openDoorCode = (editMode?: true) =>
    NavigationService.navigate('CreateDoorCode', { id: deviceId, userId, rootLocationId, editMode });

  async function askToDelete({ type, name }: AccessKind) {
    if (!checkGatewayOnline(rootLocationId)) return;
    const question = `${texts}.delete${name}ConfirmationDialog` as const;
    const note = user?.partOfAlarmSystem && (`${texts}.accessDisarmsAdditionalDeletingInfo` as const);
    if (!(await confirmRemoval(`${question}.title`, `${question}.message`, note))) return;
    deletion.send(deleteUserAccess({ userId, rootLocationId, type }), { onError: showMasterCodeAlert });
  }

  function renderRows(kind: AccessKind) {
    const { type, name, scan } = kind;
    if (!user?.accessTypes.includes(type)) {
      const create = () => (scan ? setScanner({ method: scan, active: true }) : openDoorCode());
      return <Menu.Item withArrow label={t(`${texts}.create${name}Label`)} onPress={create} />;
    }
    return (
      <>
        {!scan && <Menu.Item withArrow label={t(`${texts}.editDoorCodeLabel`)} onPress={() => openDoorCode(true)} />}
        <Menu.Item destructive label={t(`${texts}.delete${name}Label`)} onPress={() => askToDelete(kind)} />
      </>
    );
  }

  return (
    <FullScreen {...snackbar} loading={deletion.busy || (load.busy && !user)} gatewayPending={gatewayPending}>
      <FullScreen.Header title={t(`${texts}.headerTitle`)} />
      <FullScreen.Body noPadding>
        <Introduction title={t(`${texts}.screenTitle`)} description={t(`${texts}.screenDescription`)} />
        <TextFieldContainer first>
          <SelectField
            label={t(`${texts}.chooseDoorLockFieldLabel`)}
            items={lockItems(locks)}
            value={lock?.id}
            softError={lock?.online ? undefined : t('offline')}
            onChange={(id) => id && setChosenId(String(id))}
          />
        </TextFieldContainer>
        {blocked && <ErrorParagraph>{t('lockModuleNotIntegratedAlert.description')}</ErrorParagraph>}
        <DisableableView disabled={!lock?.online || !user}>
          {accessKindsOf(lock?.modelId).map((kind) => (
            <Menu.Section key={kind.type} title={t(`${texts}.${kind.title}`)}>
              {user && renderRows(kind)}
            </Menu.Section>
          ))}
          {EditionConfig.alarmEnabled && hasFeature(lock?.modelId, 'accessDisarmsLocation') && (
            <DisarmSection key={deviceId} user={user} rootLocationId={rootLocationId} />
          )}
        </DisableableView>
        <BaseSpacer />
      </FullScreen.Body>
      <DoorLockAccessScanner
        {...scanner}
        disableEmailInvitation
        userId={userId}
        onDismiss={() => setScanner({ ...scanner, active: false })}
      />
    </FullScreen>
  );
}
