import { DescriptionContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { BaseSpacer } from '#/components/Spacer';
import { Colors } from '#/components/theme/colors';
import { handlePhoneCall } from '#/core/countries';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { type AubrelAlarm, selectAubrelAlarm, selectAubrelServiceData } from '#/homes';
import { aubrelErrors } from '#/homes/errorSources';
import { AlarmConfirmationFields, CallButton, useAlarmConfirmation } from '../AlarmConfirmation';
import { aubrelAlarmActionI18nKey } from '../alarmActions';
import { formatAubrelAlarmDetails, formatResolver, NO_VALUE } from './alarmTexts';

const information = 'screens.aubrel.alarm.information';
const confirmation = 'screens.aubrel.alarm.resolved.confirmationData';

function AlarmInformation({ aubrelAlarm: alarm, unresolved }: { aubrelAlarm?: AubrelAlarm; unresolved?: boolean }) {
  const t = useTexts();
  const { formatDateRelative } = useFormats();
  const userName = useAppSelector((root) => selectAubrelServiceData(root)?.userName);
  return (
    <Menu.Section
      title={t(`${information}.title`)}
      description={alarm ? formatAubrelAlarmDetails(alarm, { t, formatDateRelative }) : NO_VALUE}
    >
      {unresolved && (
        <Menu.Item
          label={t(`${information}.status`)}
          value={t(`${information}.unresolved`)}
          valueStyle={{ color: Colors.error }}
        />
      )}
      <Menu.Item
        label={t(`${information}.alarmTriggered`)}
        value={alarm?.createdAt ? formatDateRelative(alarm.createdAt) : NO_VALUE}
      />
      <Menu.Item label={t(`${information}.user`)} value={userName || NO_VALUE} />
      <Menu.Item label={t(`${information}.address`)} value={alarm?.locationName || NO_VALUE} />
    </Menu.Section>
  );
}

export function AubrelAlarmActive({ route }: ScreenProps<'AubrelAlarmActive'>) {
  const t = useTexts();
  const { id } = route.params;
  const alarm = useAppSelector((root) => selectAubrelAlarm(root, id));
  // Someone else may confirm the alarm while it is open.
  const unresolved = !alarm?.resolved;
  const form = useAlarmConfirmation({ alarmId: id }, { onSaved: () => NavigationService.navigate('AubrelAlarms') });
  const snackbar = useSnackbar([aubrelErrors]);
  useLeaveGuard(form.dirty);

  function call() {
    if (alarm?.phoneNumber && alarm.countryCode) handlePhoneCall(alarm.phoneNumber, alarm.countryCode);
    else showSnackbar(t('errors.defaultMessage'));
  }

  return (
    <FullScreen {...snackbar} loading={form.busy}>
      <FullScreen.Header title={alarm?.ruleName} />
      <FullScreen.Body noPadding>
        <AlarmInformation aubrelAlarm={alarm} unresolved={unresolved} />
        <DescriptionContainer>
          <CallButton onPress={call}>{t('screens.aubrel.alarm.unresolved.callUser')}</CallButton>
          <BaseSpacer />
          <AlarmConfirmationFields form={form} variant="screen" />
        </DescriptionContainer>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false} disabled={!unresolved}>
          {t('confirm')}
        </SaveButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}

export function AubrelAlarmResolved({ route }: ScreenProps<'AubrelAlarmResolved'>) {
  const t = useTexts();
  const { formatDateRelative } = useFormats();
  const alarm = useAppSelector((root) => selectAubrelAlarm(root, route.params.id));
  const userId = useAppSelector(selectCurrentUserId);
  const snackbar = useSnackbar([aubrelErrors]);
  const action = alarm?.action && aubrelAlarmActionI18nKey[alarm.action];

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={alarm?.ruleName} />
      <FullScreen.Body noPadding>
        <AlarmInformation aubrelAlarm={alarm} />
        <Menu.Section title={t(`${confirmation}.title`)}>
          <Menu.Item
            label={t(`${confirmation}.resolvedBy`)}
            value={formatResolver(alarm ?? {}, userId, t(`${confirmation}.confirmedByYou`))}
          />
          <Menu.Item
            label={t(`${confirmation}.resolvedAt`)}
            value={alarm?.resolvedAt ? formatDateRelative(alarm.resolvedAt) : NO_VALUE}
          />
          <Menu.Item
            label={t(`${confirmation}.action.label`)}
            value={action ? t(`${confirmation}.action.${action}`) : NO_VALUE}
          />
          <Menu.TextAreaItem label={t(`${confirmation}.comment`)} value={alarm?.comment} />
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
