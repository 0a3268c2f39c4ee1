import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PhoneRow } from '#/components/PhoneRow';
import { SaveButton } from '#/components/SaveButton';
import { BaseSpacer } from '#/components/Spacer';
import type { ArcContact } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { getPrefixFormattedValue } from '#/core/countries/countryList';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { DescriptionText, labelled } from './parts';
import { contactSchema } from './schemas';
import {
  addInstallationContact,
  arcErrors,
  selectArcLoading,
  selectShownContacts,
  updateInstallationContact,
} from './state/areas';
import { addContact, updateContact } from './state/membership';

const texts = 'screens.services.emergencyContact';

export function EmergencyContact({ route }: ScreenProps<'EmergencyContact'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const [{ contact, isInstallationFlow }] = useState(route.params ?? {});
  const contacts = useAppSelector((root) => selectShownContacts(root, isInstallationFlow));
  const loading = useAppSelector(selectArcLoading);
  const snackbar = useSnackbar([arcErrors]);
  const places = contacts.length + (contact ? 0 : 1);

  const form = useForm({
    values: {
      firstName: contact?.firstName ?? '',
      lastName: contact?.lastName ?? '',
      phone: contact?.phone ?? '',
      phoneCountryCode: contact?.phoneCountryCode ?? EditionConfig.defaultPhonePrefixCountryCode,
      priority: contact?.priority ?? places,
      description: contact?.description ?? '',
    },
    refill: 'never',
    schema: contactSchema(contacts.map(({ phone }) => phone).filter((phone) => phone !== contact?.phone)),
    chain: ['firstName', 'lastName', 'phone'],
    save(values, changed) {
      const { phone, phoneCountryCode } = values;
      const number = { phone, phoneCountryCode, phonePrefix: getPrefixFormattedValue(phoneCountryCode) ?? '' };
      const newContact: ArcContact = { ...contact, ...values, ...number };
      if (!isInstallationFlow) {
        if (!contact) return addContact(newContact);
        const renumbered = 'phone' in changed || 'phoneCountryCode' in changed;
        return updateContact({ id: contact.id, ...changed, ...(renumbered && number) });
      }
      dispatch(
        contact ? updateInstallationContact({ oldContact: contact, newContact }) : addInstallationContact(newContact),
      );
      NavigationService.pop();
      return false;
    },
    onSaved: NavigationService.pop,
  });

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.${contact ? 'editContact' : 'newContact'}`)} />
      <FullScreen.Body noPadding>
        <DescriptionText>{t(`${texts}.information`)}</DescriptionText>
        <TextFieldContainer>
          <TextField
            {...form.field('firstName')}
            {...labelled('First Name Field')}
            label={t(`${texts}.firstNameLabel`)}
          />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField {...form.field('lastName')} {...labelled('Last Name Field')} label={t(`${texts}.lastNameLabel`)} />
        </TextFieldContainer>
        <PhoneRow
          country={{ ...form.field('phoneCountryCode'), ...labelled('Prefix Picker'), error: undefined }}
          phone={{ ...form.field('phone'), ...labelled('Phone Field'), label: t(`${texts}.phoneNumberLabel`) }}
        />
        <TextFieldContainer>
          <FormikSelectField
            {...form.field('priority')}
            {...labelled('Priority Field')}
            label={t(`${texts}.priorityLabel`)}
            items={Array.from({ length: places }, (_, index) => ({ value: index + 1, label: String(index + 1) }))}
          />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField
            {...form.field('description')}
            {...labelled('Description Field')}
            label={t(`${texts}.descriptionLabel`)}
            helper={t(`${texts}.descriptionHelper`)}
            returnKeyType="done"
          />
        </TextFieldContainer>
        <BaseSpacer />
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton {...labelled('Submit Button')} form={form} message={false} disabled={loading}>
          {t(contact ? 'save' : `${texts}.addContact`)}
        </SaveButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
