// The form that confirms an Aubrel alarm, shared by the notification dialog and the alarm's own screen.
import { useState } from 'react';
import { Button, type ButtonProps } from '#/components/Button';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { SmallSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { AubrelAlarmAction } from '#/core/enums';
import { type FormOptions, useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { silently } from '#/core/store/area';
import { type Requests, useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { resultWithin } from '#/core/utils/resultWithin';
import { object, requiredRule } from '#/core/utils/validation';
import { type AubrelAlarm, fetchAubrelAlarms, selectAubrelAlarm, selectRootId, updateAubrelAlarm } from '#/homes';
import { aubrelAlarmActionI18nKey } from './alarmActions';
import { NO_VALUE } from './alarms/alarmTexts';

/** An untouched `comment` is undefined, so that it is left out of the body. */
type Values = { action?: AubrelAlarmAction; comment?: string };
const values: Values = { action: undefined, comment: undefined };
const schema = object({ action: requiredRule });
/** How long a confirmation waits for the read before it. */
const PATIENCE = 3000;

/**
 * Without an `alarmId`, a valid submit sends nothing; without a `homeId`, the alarm is one of the selected home. A second
 * confirmation would replace the first, so the alarm is read again before it is confirmed: the socket follows only the
 * selected home.
 */
export function useAlarmConfirmation(
  { alarmId = '', homeId }: { alarmId?: string; homeId?: string },
  callbacks?: Pick<FormOptions<Values, Requests>, 'onSaved' | 'onError'>,
) {
  const userId = useAppSelector(selectCurrentUserId);
  const selectedId = useAppSelector(selectRootId);
  const stored = useAppSelector((root) => selectAubrelAlarm(root, alarmId));
  const [newest, setNewest] = useState<AubrelAlarm>();
  const read = useRequest();
  const isOthers = (alarm?: AubrelAlarm) => Boolean(alarm?.resolved) && alarm?.resolverId !== userId;

  async function isAnswered() {
    const request = silently(fetchAubrelAlarms(homeId ?? selectedId ?? ''));
    const outcome = await resultWithin(PATIENCE, read.sendAsync(request));
    const alarm = outcome?.result?.find(({ id }) => id === alarmId);
    setNewest(alarm);
    return isOthers(alarm);
  }
  const form = useForm({
    values,
    schema,
    async save({ action, comment }) {
      if (!alarmId || !userId || !action || (await isAnswered())) return false;
      return updateAubrelAlarm(alarmId, userId, { action, comment });
    },
    ...callbacks,
  });
  const answered = form.busy ? undefined : [stored, newest].find(isOthers);
  return {
    ...form,
    /** Who else has confirmed the alarm. */
    resolver: answered && (answered.resolvedBy || NO_VALUE),
  };
}

/** Where each user of the form has its texts. */
const variants = {
  dialog: { texts: 'alerts.aubrel.confirmAlarm', comment: 'alerts.aubrel.confirmAlarm.commentPlaceHolder' },
  screen: {
    texts: 'screens.aubrel.alarm.unresolved.confirmAlarm',
    comment: 'screens.aubrel.alarm.unresolved.confirmAlarm.commentPlaceholder',
  },
} as const;

type Props = { form: ReturnType<typeof useAlarmConfirmation>; variant: keyof typeof variants };

export function AlarmConfirmationFields({ form, variant }: Props) {
  const { texts, comment } = variants[variant];
  const t = useTexts();
  const items = Object.values(AubrelAlarmAction).map((value) => ({
    value,
    label: t(`${texts}.action.${aubrelAlarmActionI18nKey[value]}`),
  }));
  return (
    <>
      <Typography role="heading" style={{ fontWeight: '500', marginVertical: Metrics.baseMargin }}>
        {form.resolver === undefined
          ? t(`${texts}.title`)
          : `${t('screens.aubrel.alarm.resolved.confirmationData.resolvedBy')} ${form.resolver}`}
      </Typography>
      <FormikSelectField label={t(`${texts}.label`)} items={items} {...form.field('action')} />
      <SmallSpacer />
      <TextField
        autoTrim
        multiline
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        label={t(comment)}
        {...form.field('comment')}
        value={form.values.comment ?? ''}
      />
    </>
  );
}

const phoneIcon = ({ color }: { color: string }) => <FontelloIcon name="phone" size={16} color={color} />;

export const CallButton = (props: ButtonProps) => <Button mode="outlined" icon={phoneIcon} {...props} />;
