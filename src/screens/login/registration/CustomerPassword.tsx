import { useDispatch } from 'react-redux';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PasswordInformation } from '#/components/PasswordInformation';
import { SubmitButton } from '#/components/SaveButton';
import { passwordInput } from '#/components/TextField/inputs';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, passwordValidation, ref, string } from '#/core/utils/validation';
import { Consent } from './Consent';
import { createCustomerAccount, customerAccountErrors, setCustomerAccountPassword } from './state';

const texts = 'screens.customerPassword';
const schema = object({
  password: passwordValidation,
  confirmPassword: string()
    .required('validations.required')
    .oneOf([ref('password')], 'validations.noMatch'),
});

/** Step 2 of the registration, which creates the account. */
export function CustomerPassword() {
  const t = useTexts();
  const dispatch = useDispatch();
  const form = useForm({
    values: { password: '', confirmPassword: '', termsOfUse: false, privacyPolicy: false },
    schema,
    chain: ['password', 'confirmPassword'],
    save: ({ password }) => {
      dispatch(setCustomerAccountPassword(password));
      return createCustomerAccount();
    },
    onSaved: (email) => {
      // Close both steps first, so that going back leads to the sign-in screen.
      NavigationService.navigate('Login', { email });
      NavigationService.navigate('AccountCreated', { email });
    },
  });
  const snackbar = useSnackbar([customerAccountErrors]);
  useLeaveGuard(false, { blocked: form.busy });

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.header`)} />
      <FullScreen.Body noPadding>
        <TextFieldContainer first>
          <TextField
            {...passwordInput}
            {...form.field('password')}
            testID="PasswordField"
            accessibilityLabel="Password Field"
            label={t(`${texts}.password`)}
            leftIcon="lock"
            returnKeyType="next"
            onSubmitEditing={() => form.focus('confirmPassword')}
          />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField
            {...passwordInput}
            {...form.field('confirmPassword')}
            testID="ConfirmPasswordField"
            accessibilityLabel="Confirm Password Field"
            label={t(`${texts}.confirmPassword`)}
            leftIcon="lock"
          />
        </TextFieldContainer>
        <PasswordInformation
          testID="PasswordValidationMessage"
          accessibilityLabel="Password Validation Message"
          accessibilityHint={t('passwordInformation')}
          validationError={Boolean(form.field('password').error)}
        >
          {t('passwordInformation')}
        </PasswordInformation>
        <Consent
          {...form.field('termsOfUse')}
          testID="TermsOfUseCheckbox"
          accessibilityLabel="Accept Terms of Use"
          document={t('termsOfUse')}
          url={EditionConfig.termsOfUseURL}
        />
        <Consent
          {...form.field('privacyPolicy')}
          testID="PrivacyPolicyCheckbox"
          accessibilityLabel="Accept Privacy Policy"
          document={t('privacyPolicy')}
          url={EditionConfig.privacyPolicyURL}
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <BottomButtonsContainer>
          <Button
            testID="BackButton"
            accessibilityLabel="Back Button"
            disabled={form.busy}
            onPress={() => NavigationService.goBack('CustomerPassword')}
          >
            {t('back')}
          </Button>
          <SubmitButton
            form={form}
            mode="contained"
            testID="SubmitButton"
            accessibilityLabel="Submit Button"
            disabled={!form.values.termsOfUse || !form.values.privacyPolicy}
          >
            {t('finish')}
          </SubmitButton>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </FullScreen>
  );
}
