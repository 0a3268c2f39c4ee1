import { Checkbox } from '#/components/Checkbox';
import { TextField } from '#/components/FormFields';
import { FormikCheckbox } from '#/components/FormikCheckbox';
import { DescriptionText } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PhoneRow } from '#/components/PhoneRow';
import { SubmitButton } from '#/components/SaveButton';
import { BaseSpacer, LargeSpacer, SmallSpacer } from '#/components/Spacer';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts, withoutTags } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, phoneRule } from '#/core/utils/validation';
import { enableAubrelService, selectRootId } from '#/homes';
import { aubrelErrors } from '#/homes/errorSources';
import { Introduction } from './Info';

const texts = 'screens.aubrel.enableService';
const schema = object({ userName: nameRule, phoneNumber: phoneRule('countryCode') });

export function AubrelEnableService() {
  const t = useTexts();
  const locationId = useAppSelector(selectRootId);
  const form = useForm({
    values: {
      userName: '',
      countryCode: EditionConfig.defaultPhonePrefixCountryCode as string,
      phoneNumber: '',
      serviceConditionsAccepted: false,
    },
    schema,
    chain: ['userName', 'phoneNumber'],
    save: ({ userName, countryCode, phoneNumber }) =>
      locationId ? enableAubrelService({ locationId, userName, countryCode, phoneNumber }) : false,
    onSaved: () => NavigationService.replace('AubrelServiceDetails'),
  });
  const snackbar = useSnackbar([aubrelErrors]);
  const { userName, phoneNumber, serviceConditionsAccepted } = form.values;
  const conditions = t(`${texts}.checkboxLabel`);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body>
        <Introduction>{t(`${texts}.description`)}</Introduction>
        <LargeSpacer />
        <DescriptionText role="heading">{t(`${texts}.userNameSectionTitle`)}</DescriptionText>
        <SmallSpacer />
        <TextField autoTrim label={t(`${texts}.userName`)} {...form.field('userName')} />
        <SmallSpacer />
        <PhoneRow
          noMargin
          country={{ ...form.field('countryCode'), label: t(`${texts}.phonePrefix`) }}
          phone={{ ...form.field('phoneNumber'), label: t(`${texts}.phone`) }}
        />
        <FormikCheckbox accessibilityLabel={withoutTags(conditions)} {...form.field('serviceConditionsAccepted')}>
          <Checkbox.Label>{conditions}</Checkbox.Label>
        </FormikCheckbox>
        <BaseSpacer />
        <SubmitButton form={form} disabled={!serviceConditionsAccepted || !userName || !phoneNumber}>
          {t(`${texts}.enableServiceButtonLabel`)}
        </SubmitButton>
      </FullScreen.Body>
    </FullScreen>
  );
}
