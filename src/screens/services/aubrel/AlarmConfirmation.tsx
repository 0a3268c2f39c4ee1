// The form that confirms an Aubrel alarm, shared by the notification dialog and the alarm's own screen.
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
import type { Requests } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { selectCurrentUserId } from '#/core/store/user';
import { object, requiredRule } from '#/core/utils/validation';
import { selectAubrelAlarm, updateAubrelAlarm } from '#/homes';
import { aubrelAlarmActionI18nKey } from './alarmActions';
import { NO_VALUE } from './alarms/alarmTexts';

/** An untouched `comment` is undefined, so that it is left out of the body. */
type Values = { action?: AubrelAlarmAction; comment?: string };
const values: Values = { action: undefined, comment: undefined };
const schema = object({ action: requiredRule });

/** Without an `alarmId`, a valid submit sends nothing. */
export function useAlarmConfirmation(
  alarmId: string | undefined,
  callbacks?: Pick<FormOptions<Values, Requests>, 'onSaved' | 'onError'>,
) {
  const userId = useAppSelector(selectCurrentUserId);
  const alarm = useAppSelector((root) => selectAubrelAlarm(root, alarmId ?? ''));
  const form = useForm({
    values,
    schema,
    save: ({ action, comment }) =>
      alarmId && userId && action ? updateAubrelAlarm(alarmId, userId, { action, comment }) : false,
    ...callbacks,
  });
  const byOther = alarm?.resolved && alarm.resolverId !== userId && !form.busy;
  return {
    ...form,
    /** Who else has confirmed the alarm. A second confirmation would replace the first. Unknown for another home. */
    resolver: byOther ? alarm.resolvedBy || NO_VALUE : undefined,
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
