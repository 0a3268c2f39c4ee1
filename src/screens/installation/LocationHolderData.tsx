import { useFocusEffect } from '@react-navigation/core';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { TextField } from '#/components/FormFields';
import { DescriptionContainer, TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PhoneRow } from '#/components/PhoneRow';
import { SubmitButton } from '#/components/SaveButton';
import { contactEmailInput } from '#/components/TextField/inputs';
import { Typography } from '#/components/Typography';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { LocalErrorCode } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import type { LocationHolder } from '#/core/navigation/routes';
import { useAppSelector } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, phoneRule, requiredEmailRule, requiredRule } from '#/core/utils/validation';
import { updateUserInvitation, usersManagementErrors } from '#/screens/users/state/usersManagement';
import { clearLocationHolderData, setLocationHolderData, toHolder } from './state/areas';

const schema = object({
  firstName: nameRule,
  lastName: nameRule,
  email: requiredEmailRule,
  phoneCountryCode: requiredRule,
  phone: phoneRule('phoneCountryCode'),
});

const ownerTexts = {
  title: 'screens.ownerData.title',
  editTitle: 'screens.ownerData.edit.title',
  firstName: 'screens.ownerData.ownerFirstName',
  lastName: 'screens.ownerData.ownerLastName',
  description: 'screens.ownerData.description',
} as const;
const adminTexts = {
  title: 'screens.ownerData.admin.title',
  editTitle: 'screens.ownerData.edit.admin.title',
  firstName: 'screens.ownerData.admin.firstNameFieldLabel',
  lastName: 'screens.ownerData.admin.lastNameFieldLabel',
  description: 'screens.ownerData.admin.description',
} as const;

/** Further fields of the caller stay among the values. */
const startingValues = (given: Partial<LocationHolder> = {}): LocationHolder => ({
  ...given,
  firstName: given.firstName ?? '',
  lastName: given.lastName ?? '',
  email: given.email ?? '',
  phoneCountryCode: given.phoneCountryCode || EditionConfig.defaultPhonePrefixCountryCode,
  phone: given.phone ?? '',
});

/**
 * The person who will hold a home. An installation step by default; with `resolve` it answers
 * `requestLocationHolderData`, and with `userId` it edits an invitation.
 */
export function LocationHolderData({ route }: ScreenProps<'LocationHolderData'>) {
  const { initialValues, isAdmin, userId, emailEditable = true, resolve, reject } = route.params ?? {};
  const t = useTexts();
  const texts = isAdmin ? adminTexts : ownerTexts;
  const dispatch = useDispatch();
  const isTechnician = useAppSelector(selectIsTechnician);
  const snackbar = useSnackbar(userId ? [usersManagementErrors] : []);
  // The requester goes on from here, so Save stays busy until it navigates.
  const [answered, setAnswered] = useState(false);

  const form = useForm({
    values: startingValues(initialValues),
    schema,
    chain: emailEditable ? ['firstName', 'lastName', 'email', 'phone'] : ['firstName', 'lastName', 'phone'],
    save: userId ? (values) => updateUserInvitation(userId, values) : undefined,
    onSaved: NavigationService.pop,
    onSubmit: (values) => {
      dispatch(setLocationHolderData(toHolder(values, isAdmin)));
      if (!resolve) return NavigationService.navigate('LocationMap');
      setAnswered(true);
      resolve(values);
    },
  });
  const { firstName, lastName, email, phone } = form.values;
  const takesUnchanged = Boolean(resolve && firstName && lastName && email && phone);

  const startsEmpty = !initialValues;
  useEffect(() => {
    if (startsEmpty) dispatch(clearLocationHolderData());
  }, [startsEmpty, dispatch]);
  // In the clean-up, because a screen that is removed gets no blur event. An answered request ignores the rejection.
  useFocusEffect(useCallback(() => () => reject?.(LocalErrorCode.USER_CANCELED_INSTALLATION), [reject]));

  const submit = { form, loading: answered, disabled: answered || !(form.dirty || takesUnchanged) };

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(userId ? texts.editTitle : texts.title)} />
      <FullScreen.Body noPadding>
        <TextFieldContainer first>
          <TextField {...form.field('firstName')} autoTrim label={t(texts.firstName)} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField {...form.field('lastName')} autoTrim label={t(texts.lastName)} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField
            {...contactEmailInput}
            {...form.field('email')}
            editable={emailEditable}
            label={t('screens.createCustomer.email')}
          />
        </TextFieldContainer>
        <PhoneRow country={form.field('phoneCountryCode')} phone={form.field('phone')} />
        {isTechnician && !userId && (
          <DescriptionContainer>
            <Typography colorVariant="secondaryText" style={styles.note}>
              {t(texts.description)}
            </Typography>
          </DescriptionContainer>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        {userId || resolve ? <SubmitButton {...submit}>{t('save')}</SubmitButton> : <WizardButtons {...submit} />}
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'center', lineHeight: 20 } });
