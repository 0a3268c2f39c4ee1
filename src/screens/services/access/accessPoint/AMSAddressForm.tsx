/*
 * Edits an address in a form of its own and hands the result back through a callback in the route
 * params. Nothing is sent from here: the caller decides what becomes of the values. One table of
 * text fields feeds both the validation schema and the rendered inputs, while the country is
 * handled separately as a selection. Street and number can be edited; the remaining values are
 * shown but locked.
 */
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import { useSortedCountries } from '#/core/countries';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, requiredRule } from '#/core/utils/validation';

const texts = 'screens.services.ams.addressForm';
/**
 * A new entry here gets an input and a nameRule at once, but it also needs a starting value in the
 * form below. The const assertion keeps the names as literals, so they can serve as typed field
 * names.
 */
const fields = [
  { name: 'street', label: 'streetFieldLabel', editable: true },
  { name: 'number', label: 'streetNumberFieldLabel', editable: true },
  { name: 'zipCode', label: 'zipCodeFieldLabel', editable: false },
  { name: 'city', label: 'cityFieldLabel', editable: false },
] as const;
const schema = object({
  ...Object.fromEntries(fields.map(({ name }) => [name, nameRule])),
  countryCode: requiredRule,
});

export function AMSAddressForm({ route: { params } }: ScreenProps<'AMSAddressForm'>) {
  const t = useTexts();
  const snackbar = useSnackbar();
  const countries = useSortedCountries();
  // The empty strings come first, so the given values replace them key by key. With { street:
  // 'Main Street' } the form starts with that street and four empty strings.
  const form = useForm({
    values: { street: '', number: '', zipCode: '', city: '', countryCode: '', ...params.values },
    schema,
    onSubmit: (values) => {
      // The values are delivered before the screen is popped, so the caller already has them when
      // it comes back into view.
      params.onSubmitForm(values);
      NavigationService.pop();
    },
  });
  // Tied to the same dirty flag as the submit button: an untouched form has nothing to lose on
  // leaving and nothing to submit.
  useLeaveGuard(form.dirty);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        {fields.map(({ name, label, editable }, index) => (
          <TextFieldContainer key={name} first={index === 0}>
            <TextField
              {...form.field(name)}
              label={t(`${texts}.${label}`)}
              editable={editable}
              autoTrim
              returnKeyType="done"
            />
          </TextFieldContainer>
        ))}
        <TextFieldContainer>
          <FormikSelectField
            {...form.field('countryCode')}
            label={t(`${texts}.countryFieldLabel`)}
            items={countries}
            searchable
            editable={false}
          />
        </TextFieldContainer>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form} disabled={!form.dirty}>
          {t('submit')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
