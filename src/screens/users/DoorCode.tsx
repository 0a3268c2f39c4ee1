import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { SelectField } from '#/components/ControlledSelectField';
import { DisableableView } from '#/components/DisableableView';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { usePasswordGate } from '#/core/utils/hooks/usePasswordGate';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { deviceCatalog } from '#/Devices/catalog';
import { homeErrors } from '#/homes/errorSources';
import { fetchHome } from '#/homes/locations';
import { selectRootId, selectRootLocations } from '#/homes/selectors';
import { codeLimitsOf, DoorCodeFields } from '#/screens/deviceDetails/doorLock/access/DoorCodeFields';
import { doorCodeSchema } from '#/screens/deviceDetails/doorLock/access/doorCodeForm';
import { isBlockedLock } from '#/screens/deviceDetails/doorLock/hooks';
import { lockItems, useCodeLocks } from './devices';
import { ErrorParagraph } from './paragraphs';
import { changeDoorCode, deleteDoorCode, doorCodeErrors, fetchUserAccessStatus } from './state/doorCode';

const texts = 'screens.settings.changeDoorCode';

/** The chosen home and lock, and whether the user has a code there. Choosing a home here does not select it. */
function useLockChoice(selectedRootId: string | null) {
  const [{ locationId, lockId }, setChoice] = useState({ locationId: selectedRootId, lockId: '' });
  const homeLoad = useLoadOnFocus(locationId !== selectedRootId && locationId && fetchHome(locationId), { once: true });
  const homeKnown = useAppSelector(({ homes }) => (locationId ?? '') in homes.locations);
  const locks = useCodeLocks(locationId);
  const lock = locks.find(({ id }) => id === lockId) ?? locks[0];
  // Store the default too, so that a reload in another order does not change the lock.
  if (lock && lock.id !== lockId) setChoice({ locationId, lockId: lock.id });

  const accessLoad = useLoadOnFocus(lock && fetchUserAccessStatus(lock.id));
  const storedAccess = useAppSelector(({ doorCode }) => doorCode.userHasAccess[lock?.id ?? '']);
  return {
    locationId,
    locks,
    lock,
    loading: homeLoad.busy,
    noLocks: homeKnown && !lock && !homeLoad.busy,
    /** Undefined until the backend has responded for this lock. */
    hasAccess: accessLoad.done ? storedAccess : undefined,
    chooseHome: (id: string) => id !== locationId && setChoice({ locationId: id, lockId: '' }),
    chooseLock: (id: string) => setChoice({ locationId, lockId: id }),
  };
}

function DoorCodeForm({ selectedRootId }: { selectedRootId: string | null }) {
  const t = useTexts();
  const homes = useAppSelector(selectRootLocations);
  const { lock, hasAccess, ...choice } = useLockChoice(selectedRootId);
  const model = deviceCatalog[lock?.modelId ?? ''];
  const limits = codeLimitsOf(lock?.modelId);

  const change = useRequest();
  const deletion = useRequest();
  const gate = usePasswordGate();
  const busy = change.busy || deletion.busy;
  const blocked = isBlockedLock(lock?.modelId);
  const disabled = busy || blocked || !hasAccess;

  const form = useForm({
    values: { code: '', confirmCode: '' },
    schema: doorCodeSchema(limits.length),
    onSubmit: ({ code }) =>
      lock &&
      change.send(changeDoorCode(lock.id, code), () => showSnackbar(t(`${texts}.doorCodeChangedSuccessMessage`))),
  });
  // A code outlives neither its request nor its lock.
  useDidMountEffect(() => {
    if (!busy) form.reset();
  }, [busy, lock?.id]);
  const snackbar = useSnackbar([doorCodeErrors, homeErrors]);

  async function askToDelete() {
    if (!lock) return;
    const title = t(`${texts}.deleteConfirmationAlert.title`);
    const message = t(`${texts}.deleteConfirmationAlert.message`);
    const send = () =>
      deletion.send(deleteDoorCode(lock.id), () => showSnackbar(t(`${texts}.doorCodeDeletedSuccessMessage`)));
    if (model?.isPasswordRequiredForDoorCodeChange) gate.open({ title, description: message }, send);
    else if (await confirmAction({ title, message, confirmLabel: 'delete' })) send();
  }

  const noAccessHint = hasAccess === false ? t(`${texts}.noCodeAccessToSelectedDoorLock`) : undefined;
  return (
    <FullScreen {...snackbar} loading={choice.loading || gate.busy}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <TextFieldContainer first>
          <SelectField
            label={t(`${texts}.locationLabel`)}
            items={homes.map(({ locationId, name }) => ({ value: locationId, label: name }))}
            value={choice.locationId}
            onChange={(id) => id && choice.chooseHome(String(id))}
          />
        </TextFieldContainer>
        <TextFieldContainer>
          <SelectField
            label={t(`${texts}.doorLockLabel`)}
            items={lockItems(choice.locks)}
            value={lock?.id}
            helper={choice.noLocks ? t(`${texts}.noDoorLockInSelectedLocation`) : noAccessHint}
            onChange={(id) => choice.chooseLock(String(id))}
          />
        </TextFieldContainer>
        {blocked && <ErrorParagraph>{t('lockModuleNotIntegratedAlert.description')}</ErrorParagraph>}
        <DisableableView disabled={disabled} style={styles.codes}>
          <DoorCodeFields
            disabled={disabled}
            form={form}
            limits={limits}
            label={t(`${texts}.doorCodeLabel`)}
            confirmLabel={t(`${texts}.confirmDoorCodeLabel`)}
          />
        </DisableableView>
        <Button
          mode="outlined"
          backgroundColor={Colors.negative}
          loading={deletion.busy}
          disabled={disabled}
          onPress={askToDelete}
          style={styles.button}
        >
          {t(`${texts}.deleteDoorCodeButtonLabel`)}
        </Button>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton
          form={form}
          loading={change.busy}
          disabled={disabled || !form.values.code || !form.values.confirmCode}
        >
          {t('save')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}

/** Changes or deletes the user's own code on a lock. Starts afresh when another home is selected. */
export function DoorCode() {
  const selectedRootId = useAppSelector(selectRootId);
  return <DoorCodeForm key={selectedRootId} selectedRootId={selectedRootId} />;
}

const styles = StyleSheet.create({
  codes: { margin: Metrics.baseMargin, gap: Metrics.baseMargin },
  button: { margin: Metrics.baseMargin },
});
