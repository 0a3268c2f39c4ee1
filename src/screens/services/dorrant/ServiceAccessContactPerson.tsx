/*
 * Adds, edits or removes one contact person of a service access. The screen receives the whole
 * contact list and, for an edit, an index into it; each way out builds a new list and passes it to
 * `ServiceAccess` as the `contacts` parameter. The received list itself is not changed, so leaving
 * without submitting alters nothing.
 */
import { TextField } from '#/components/FormFields';
import { DescriptionContainer, Paragraph, TextFieldContainer } from '#/components/FormLayout';
import { PhoneRow } from '#/components/PhoneRow';
import type { DorrantContact } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { nameRule, object, phoneRule, requiredRule } from '#/core/utils/validation';
import { RemoveButton } from './RemoveButton';
import { SubForm } from './SubForm';

const texts = 'screens.dorrant.serviceAccess.contactPerson';
/**
 * The phone rule is given the name of its sibling field, as the number is judged together with the
 * chosen country code.
 */
const schema = object({
  firstName: nameRule,
  lastName: nameRule,
  countryCode: requiredRule,
  phoneNumber: phoneRule('countryCode'),
});
const returnContacts = (contacts: DorrantContact[]) => NavigationService.navigate('ServiceAccess', { contacts });

export function ServiceAccessContactPerson({ route }: ScreenProps<'ServiceAccessContactPerson'>) {
  const t = useTexts();
  const { contacts = [], contactIndex } = route.params;
  // The test is against undefined, not truthiness, because 0 is a valid index. An index outside
  // the list gives no contact, and the screen then acts as for a new one.
  const edited = contactIndex === undefined ? undefined : contacts[contactIndex];
  const form = useForm({
    values: {
      firstName: edited?.firstName ?? '',
      lastName: edited?.lastName ?? '',
      phoneNumber: edited?.phoneNumber ?? '',
      countryCode: edited?.countryCode ?? EditionConfig.defaultPhonePrefixCountryCode,
    },
    schema,
    chain: ['phoneNumber', 'firstName', 'lastName'],
    // With contacts [A, B] and index 1, saving C gives [A, C]; without an index it gives [A, B,
    // C].
    onSubmit: (contact) =>
      returnContacts(
        edited ? contacts.map((other, index) => (index === contactIndex ? contact : other)) : [...contacts, contact],
      ),
  });
  // The remove button needs an existing contact. It filters by position rather than by content, so
  // of two identical contacts only the chosen one goes.
  return (
    <SubForm title={t(`${texts}.screenTitle.${edited ? 'edit' : 'add'}`)} form={form}>
      <DescriptionContainer>
        <Paragraph>{t(`${texts}.description`)}</Paragraph>
      </DescriptionContainer>
      <PhoneRow
        country={{ ...form.field('countryCode'), label: t(`${texts}.phonePrefix`) }}
        phone={{ ...form.field('phoneNumber'), label: t(`${texts}.phoneNumber`) }}
      />
      <TextFieldContainer>
        <TextField autoTrim label={t(`${texts}.firstName`)} {...form.field('firstName')} />
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField autoTrim label={t(`${texts}.lastName`)} {...form.field('lastName')} />
      </TextFieldContainer>
      {edited && (
        <RemoveButton
          texts={`${texts}.removeContactPerson`}
          onConfirmed={() => returnContacts(contacts.filter((_, index) => index !== contactIndex))}
        />
      )}
    </SubForm>
  );
}
