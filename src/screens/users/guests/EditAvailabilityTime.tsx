import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import { BaseSpacer } from '#/components/Spacer';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useNow } from '#/core/utils/hooks/time';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object } from '#/core/utils/validation';
import { guestUsersErrors } from '#/homes/errorSources';
import { editGuestUser } from '#/homes/guests';
import { ErrorParagraph, InsetParagraph } from '../paragraphs';
import { checkGatewayOnline, hasUpdateTrouble, texts, useGuest } from './guest';
import { PeriodError, PeriodFields } from './PeriodFields';
import { periodBody, periodChanged, validToRule } from './validity';

const schema = object({ validTo: validToRule });

export function EditAvailabilityTime({ route: { params } }: ScreenProps<'EditAvailabilityTime'>) {
  const t = useTexts();
  const now = useNow();
  const { guest, locationId } = useGuest(params.id, params.locationId);
  const form = useForm({
    values: { validFrom: new Date(params.validFrom), validTo: new Date(params.validTo) },
    schema,
    save: (period) => checkGatewayOnline(locationId) && editGuestUser(params.id, periodBody(period), locationId),
    onSaved: NavigationService.pop,
  });
  const snackbar = useSnackbar([guestUsersErrors]);

  // Saving the same period again retries the failed update.
  const trouble = hasUpdateTrouble(guest);
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.editAvailabilityTime.headerTitle`)} />
      <FullScreen.Body noPadding>
        {trouble && <ErrorParagraph>{t(`${texts}.editAvailabilityTime.updateError`)}</ErrorParagraph>}
        <InsetParagraph>{t(`${texts}.editAvailabilityTime.timePeriodChangeInfo`)}</InsetParagraph>
        <PeriodFields period={form.values} onChange={form.setValues} earliest={now} />
        <BaseSpacer />
      </FullScreen.Body>
      <FullScreen.Footer>
        <PeriodError>{form.field('validTo').error}</PeriodError>
        <SubmitButton form={form} disabled={!trouble && !periodChanged(form.values, form.initialValues)}>
          {t('save')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
