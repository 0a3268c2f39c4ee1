/*
 * Lets a signed-in user replace the password by entering the current one and the new one twice.
 * The `fields` table drives both the rendered inputs and the form's `chain`, while `schema` checks
 * the values before they reach `changePassword`. After a successful save the form is reset, so the
 * passwords do not stay in the inputs.
 */
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PasswordInformation } from '#/components/PasswordInformation';
import { SaveButton } from '#/components/SaveButton';
import { passwordInput } from '#/components/TextField/inputs';
import { ErrorCodes } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, passwordValidation, ref, requiredRule } from '#/core/utils/validation';
import { authErrors, changePassword } from '#/screens/login/state/auth';

const texts = 'screens.settings.changePassword';
/**
 * The names must match the keys of the form's values and of `schema`. `as const` keeps them as
 * literal types, which lets `form.field(name)` and the text keys be checked.
 */
const fields = [
  { name: 'oldPassword', label: 'currentPassword' },
  { name: 'newPassword', label: 'newPassword' },
  { name: 'confirmPassword', label: 'confirmPassword' },
] as const;
/**
 * `ref` reads the current `newPassword` when the form is validated: "abc" repeated as "abd" gives
 * `noMatch`.
 */
const schema = object({
  oldPassword: requiredRule,
  newPassword: passwordValidation,
  confirmPassword: requiredRule.oneOf([ref('newPassword')], 'validations.noMatch'),
});

export function ChangePassword() {
  const t = useTexts();
  // A wrong current password is an error only the server can find, so `fieldErrors` ties its code
  // to the `oldPassword` field.
  const form = useForm({
    values: { oldPassword: '', newPassword: '', confirmPassword: '' },
    schema,
    chain: fields.map(({ name }) => name),
    // `confirmPassword` serves the comparison in `schema` and is not sent.
    save: ({ oldPassword, newPassword }) => changePassword({ password: newPassword, oldPassword }),
    onSaved: clear,
    fieldErrors: { [ErrorCodes.USER_WRONG_PASSWORD]: ['oldPassword', 'validations.invalidPassword'] },
  });
  const snackbar = useSnackbar([authErrors]);

  // A function declaration is hoisted, so `useForm` can take it above; its body reads `form` at
  // call time, when that constant has been set.
  function clear(): void {
    form.reset();
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.header`)} />
      <FullScreen.Body noPadding>
        {fields.map(({ name, label }, index) => (
          <TextFieldContainer key={name} first={index === 0}>
            <TextField {...passwordInput} leftIcon="lock" label={t(`${texts}.${label}`)} {...form.field(name)} />
          </TextFieldContainer>
        ))}
        <PasswordInformation validationError={Boolean(form.field('newPassword').error)}>
          {t('passwordInformation')}
        </PasswordInformation>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
