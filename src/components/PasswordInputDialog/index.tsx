import { Children, type ReactNode, useState } from 'react';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { KeyboardInputDialog, type KeyboardInputDialogProps } from '#/components/KeyboardInputDialog';
import { BaseSpacer } from '#/components/Spacer';
import { TextField } from '#/components/TextField';
import { useTexts } from '#/core/i18n';

export type PasswordInputDialogProps = Omit<KeyboardInputDialogProps, 'actions' | 'bare'> & {
  onSubmit: (password: string) => void;
  /** Disables the button while the field is empty. The return key still submits. */
  required?: boolean;
  loading?: boolean;
  /** Rendered above the field. */
  children?: ReactNode;
};

/** Password prompt. The parent closes it; closing clears the password. */
export function PasswordInputDialog({
  onSubmit,
  required = false,
  loading = false,
  children,
  ...rest
}: PasswordInputDialogProps) {
  const t = useTexts();
  const { visible, onDismiss } = rest;
  const [password, setPassword] = useState('');
  if (!visible && password) setPassword('');
  const submit = () => onSubmit(password);
  return (
    <KeyboardInputDialog
      label={t('password')}
      {...rest}
      actions={
        <BottomButtonsContainer>
          <Button onPress={onDismiss}>{t('cancel')}</Button>
          <Button loading={loading} disabled={required && !password} onPress={submit}>
            {t('continue')}
          </Button>
        </BottomButtonsContainer>
      }
    >
      {children}
      {Children.toArray(children).length > 0 && <BaseSpacer />}
      <TextField
        label={t('password')}
        leftIcon="lock"
        value={password}
        onChangeText={setPassword}
        textContentType="password"
        showSecureTextEntrySwitch
        autoFocus
        returnKeyType="go"
        onSubmitEditing={submit}
      />
    </KeyboardInputDialog>
  );
}
