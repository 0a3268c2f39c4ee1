import { Button } from '#/components/Button';
import { AssistiveText } from '#/components/FieldFrame/AssistiveText';
import { BaseSpacer, SmallSpacer } from '#/components/Spacer';
import { handlePhoneCall } from '#/core/countries';
import { formatError } from '#/core/errors/format';
import { useTexts } from '#/core/i18n';
import {
  AlarmConfirmationFields,
  CallButton,
  type useAlarmConfirmation,
} from '#/screens/services/aubrel/AlarmConfirmation';
import type { NotificationContent } from './content';

type Props = { entry: NotificationContent; form: ReturnType<typeof useAlarmConfirmation>; onConfirmed: () => void };

/** Calls the monitored person, and records how the alarm was handled. */
export function AubrelBlock({ entry: { phoneNumber, countryCode }, form, onConfirmed }: Props) {
  const t = useTexts();
  const call = phoneNumber && countryCode ? () => handlePhoneCall(phoneNumber, countryCode) : undefined;
  async function confirm() {
    if (await form.submit()) onConfirmed();
  }
  return (
    <>
      <BaseSpacer />
      <CallButton disabled={!call} onPress={call}>
        {t('alerts.aubrel.callUser')}
      </CallButton>
      <AlarmConfirmationFields form={form} variant="dialog" />
      {form.error !== null && (
        <>
          <AssistiveText role="alert" variant="error">
            {formatError(form.error, t)}
          </AssistiveText>
          <SmallSpacer />
        </>
      )}
      <Button mode="outlined" loading={form.busy} disabled={form.resolver !== undefined} onPress={confirm}>
        {t('alerts.confirm')}
      </Button>
    </>
  );
}
