/*
 * Asks for the name and address of the installation and stores them as its root location. The
 * fields start with what the map found, passed as `route.params.address`, or empty if there is
 * none. Saving runs `storeRootLocation`, whose result may carry a question; the gateway
 * instructions open when there is no question or the user confirms it. Failures come back through
 * `onError`, which can mark a field or show an alert of its own.
 */
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { BaseSpacer } from '#/components/Spacer';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { useSortedCountries } from '#/core/countries';
import { isCommunityType } from '#/core/enums';
import { LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import { formatError } from '#/core/errors/format';
import { useForm } from '#/core/forms/useForm';
import { sameValue } from '#/core/forms/values';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, string } from '#/core/utils/validation';
import { systemAlert } from '#/platform/alert';
import { exitIcon } from '../flow';
import { selectLocationData } from '../state/areas';
import { storeRootLocation } from '../state/requests';

const texts = 'screens.settings.addressDetails';
/**
 * The order counts twice: the fields are drawn in it, and it is the form's `chain`. The country is
 * a select field and is drawn separately.
 */
const textFields = ['name', 'gatewayLocationInfo', 'street', 'number', 'zipCode', 'city'] as const;

/**
 * An empty text passes. `required` builds on this rule, so a mandatory field refuses emoji as
 * well.
 */
const optional = string().noEmoji('validations.invalidSymbol');
const required = optional.required('validations.required');
const schema = object({
  name: required,
  gatewayLocationInfo: optional,
  street: required,
  number: required,
  zipCode: required,
  city: required,
  countryCode: required,
});

/** These failures show under a field as well as in the snackbar. */
const fieldOfError: Partial<Record<number, 'zipCode' | 'countryCode'>> = {
  [RemoteErrorCode.INVALID_POSTCODE]: 'zipCode',
  [RemoteErrorCode.NOT_HANDLED_COUTRY_POSTCODE_VALIDATION]: 'countryCode',
};

/**
 * Takes its texts from `formatMessage`, because it stands outside the component and has no `t`.
 */
const showArcNotAvailableAlert = () =>
  systemAlert({
    title: formatMessage('screens.settings.locationsManagement.arcValidationAlertTitle'),
    message: formatMessage('screens.settings.locationsManagement.arcValidationAlertMessage', {
      supportProvider: EditionConfig.APP_NAME,
    }),
    buttons: [{ text: formatMessage('ok') }],
  });

export function AddressDetails({ route }: ScreenProps<'AddressDetails'>) {
  const t = useTexts();
  const snackbar = useSnackbar();
  const countries = useSortedCountries();
  const isCommunity = isCommunityType(useAppSelector(selectLocationData).locationType);
  // Outside a community the field is neither drawn nor in the chain. Its value then stays '' and
  // is saved as undefined.
  const fields = textFields.filter((name) => isCommunity || name !== 'gatewayLocationInfo');
  const found = route.params?.address ?? {};
  // The look-up leaves unknown parts undefined, and the defaults turn them into '' for the text
  // fields. What remains, such as latitude and longitude, has no field: it is kept aside and saved
  // unchanged even if the user corrects the street.
  const { street = '', number = '', zipCode = '', city = '', countryCode = '', ...coordinates } = found;
  const initialValues = { name: '', gatewayLocationInfo: '', street, number, zipCode, city, countryCode };

  const form = useForm({
    values: initialValues,
    schema,
    chain: fields,
    // `address` holds the five fields from street to country code. They are joined with the
    // coordinates again here, as the form does not know those.
    save: ({ name, gatewayLocationInfo, ...address }) =>
      storeRootLocation({
        name,
        gatewayLocationInfo: gatewayLocationInfo || undefined,
        address: { ...address, ...coordinates },
      }),
    // The location is already stored when the question appears. A "no" therefore just stays on
    // this form, and the user can change the values and save again.
    onSaved: async ({ question }) => {
      const proceeds = !question || (await confirm(t(question.title), t(question.message), 'screen'));
      if (proceeds) NavigationService.navigate('GatewayInstructions');
    },
    // True means that the failure has been shown here. The codes in `fieldOfError` mark their
    // field and still return false, so that the snackbar reports them too.
    onError: (code): boolean => {
      const field = fieldOfError[code];
      if (field) form.setErrors({ [field]: formatError(code, t) });
      if (code !== LocalErrorCode.ARC_NOT_AVAILABLE) return false;
      showArcNotAvailableAlert();
      return true;
    },
  });

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.header`)} {...exitIcon} />
      <FullScreen.Body noPadding>
        {fields.map((name) => {
          // Kept in a variable because the `onSubmitEditing` below replaces the one spread from
          // it.
          const field = form.field(name);
          return (
            <TextFieldContainer key={name} first={name === 'name'}>
              <TextField
                {...field}
                autoTrim
                label={t(`${texts}.${name}`)}
                onSubmitEditing={() => {
                  // Validates the whole form first, then calls the field's own handler, which the
                  // override would otherwise drop.
                  form.validate();
                  field.onSubmitEditing?.();
                }}
              />
            </TextFieldContainer>
          );
        })}
        <TextFieldContainer>
          <FormikSelectField
            {...form.field('countryCode')}
            searchable
            label={t(`${texts}.country`)}
            items={countries}
          />
        </TextFieldContainer>
        <BaseSpacer />
      </FullScreen.Body>
      <FullScreen.Footer>
        {/* Not `form.dirty`, which a save resets: Next must still work after a "no" and after coming back. */}
        <WizardButtons form={form} disabled={sameValue(form.values, initialValues)} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
