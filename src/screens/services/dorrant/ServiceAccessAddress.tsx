/*
 * Lets the user enter or edit the address of a service access and hands it back to the
 * `ServiceAccess` screen. The values start from the `address` route parameter, pass the schema on
 * submit and leave as a new `address` parameter, so nothing is stored or sent here. One list of
 * names drives the validation, the form's chain and the text inputs.
 */
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { useSortedCountries } from '#/core/countries';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { nameRule, object, requiredRule } from '#/core/utils/validation';
import { SubForm } from './SubForm';

const texts = 'screens.dorrant.serviceAccess.address';
/**
 * The order is that of the inputs on the screen. Each name must also be a key of the form's
 * `values`; the country is left out because it is chosen from a list and has its own rule.
 */
const textFields = ['street', 'streetNumber', 'postalCode', 'floor', 'city'] as const;
const schema = object({
  ...Object.fromEntries(textFields.map((name) => [name, nameRule])),
  countryCode: requiredRule,
});

export function ServiceAccessAddress({ route }: ScreenProps<'ServiceAccessAddress'>) {
  const t = useTexts();
  const countries = useSortedCountries();
  // Any address object selects the "edit" title, even an empty one; only a missing one gives
  // "add".
  const given = route.params?.address;
  const form = useForm({
    values: {
      street: given?.street ?? '',
      streetNumber: given?.streetNumber ?? '',
      postalCode: given?.postalCode ?? '',
      floor: given?.floor ?? '',
      city: given?.city ?? '',
      countryCode: given?.countryCode ?? '',
    },
    schema,
    chain: textFields,
    onSubmit: (address) => NavigationService.navigate('ServiceAccess', { address }),
  });
  return (
    <SubForm title={t(`${texts}.screenTitle.${given ? 'edit' : 'add'}`)} form={form}>
      {textFields.map((name, index) => (
        <TextFieldContainer key={name} first={index === 0}>
          <TextField autoTrim label={t(`${texts}.${name === 'postalCode' ? 'zipCode' : name}`)} {...form.field(name)} />
        </TextFieldContainer>
      ))}
      <TextFieldContainer>
        <FormikSelectField searchable label={t(`${texts}.country`)} items={countries} {...form.field('countryCode')} />
      </TextFieldContainer>
    </SubForm>
  );
}
