import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { TextField } from '#/components/FormFields';
import { Paragraph, TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PhoneRow } from '#/components/PhoneRow';
import { SubmitButton } from '#/components/SaveButton';
import { emailInput } from '#/components/TextField/inputs';
import { EditionConfig, Env } from '#/core/config';
import { getPrefixFormattedValue } from '#/core/countries';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, phoneRule, requiredEmailRule, requiredRule } from '#/core/utils/validation';
import { customerAccountErrors, resetCustomerAccount, selectTakenEmail, setCustomerAccountDetails } from './state';
import { useEmailCheck } from './useEmailCheck';

const texts = 'screens.createCustomer';
const schema = object({
  email: requiredEmailRule,
  firstName: nameRule,
  lastName: nameRule,
  phoneCountryCode: requiredRule,
  phone: phoneRule('phoneCountryCode'),
});
const emptyValues = {
  email: '',
  firstName: '',
  lastName: '',
  phone: '',
  phoneCountryCode: EditionConfig.defaultPhonePrefixCountryCode,
};

/** Step 1 of the registration. Stays mounted beneath step 2. */
export function CustomerAccount({ route }: ScreenProps<'CustomerAccount'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { invitationId, ...prefilled } = route.params ?? {};
  const takenEmail = useAppSelector(selectTakenEmail);
  const form = useForm({
    values: { ...emptyValues, ...prefilled },
    schema,
    chain: ['email', 'firstName', 'lastName', 'phone'],
    onSubmit: (values) => {
      if (values.email === takenEmail) return false;
      const phonePrefix = getPrefixFormattedValue(values.phoneCountryCode) ?? '';
      dispatch(setCustomerAccountDetails({ ...values, phonePrefix }));
      NavigationService.navigate('CustomerPassword');
    },
  });
  const email = form.field('email');
  const { checking, pending } = useEmailCheck(email.value);
  const snackbar = useSnackbar([customerAccountErrors]);
  // Leaving the registration drops what was entered, including the password.
  useEffect(() => () => void dispatch(resetCustomerAccount()), [dispatch]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.title`)} />
      <FullScreen.Body noPadding>
        {EditionConfig.env === Env.VARNIK && (
          <TextFieldContainer first>
            <Paragraph>{t(`${texts}.emailFieldAdvice`)}</Paragraph>
          </TextFieldContainer>
        )}
        <TextFieldContainer first>
          <TextField
            {...emailInput}
            {...email}
            testID="EmailField"
            accessibilityLabel="Email Field"
            label={t(`${texts}.email`)}
            editable={!invitationId}
            helper={checking ? t(`${texts}.checkingEmail`) : undefined}
            error={email.value === takenEmail ? t(`${texts}.alreadyExists`) : email.error}
            // The check's messages replace those of the last submit.
            onChange={() => form.setErrors({ email: undefined })}
          />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField
            {...form.field('firstName')}
            autoTrim
            testID="FirstNameField"
            accessibilityLabel="First Name Field"
            label={t(`${texts}.firstName`)}
          />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField
            {...form.field('lastName')}
            autoTrim
            testID="LastNameField"
            accessibilityLabel="Last Name Field"
            label={t(`${texts}.lastName`)}
          />
        </TextFieldContainer>
        <PhoneRow
          country={{
            ...form.field('phoneCountryCode'),
            testID: 'PhonePrefixField',
            accessibilityLabel: 'Phone Prefix Field',
          }}
          phone={{ ...form.field('phone'), testID: 'PhoneField', accessibilityLabel: 'Phone Field' }}
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <BottomButtonsContainer>
          <Button
            testID="BackButton"
            accessibilityLabel="Back Button"
            onPress={() => NavigationService.navigate('Login')}
          >
            {t('back')}
          </Button>
          <SubmitButton
            form={form}
            mode="contained"
            testID="NextStepButton"
            accessibilityLabel="Next Step Button"
            loading={checking}
            disabled={pending}
          >
            {t('nextStep')}
          </SubmitButton>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </FullScreen>
  );
}
