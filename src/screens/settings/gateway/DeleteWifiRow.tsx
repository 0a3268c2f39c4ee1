import { StyleSheet } from 'react-native';
import { FormDialog, useDialogForm } from '#/components/FormDialog';
import { TextField } from '#/components/FormFields';
import { Menu } from '#/components/Menu';
import { passwordInput } from '#/components/TextField/inputs';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { LocalErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { checkPasswordField } from '#/core/utils/passwords';
import { showError } from '#/core/utils/snackbar';
import { object, requiredRule } from '#/core/utils/validation';
import { resetWifiSettings, selectRootId } from '#/homes';

const texts = 'screens.gatewayDetails';
const schema = object({ password: requiredRule });

/** Deletes the gateway's Wi-Fi settings, after asking for the account's password. */
export function DeleteWifiRow() {
  const t = useTexts();
  const email = useAppSelector(({ user }) => user.data.email);
  const homeId = useAppSelector(selectRootId);
  const form = useDialogForm({ values: { password: '' }, schema, save: checkAndDelete, onError: closeWithError });

  async function checkAndDelete({ password }: { password: string }) {
    if (!homeId || !email) throw LocalErrorCode.UNKNOWN_ERROR;
    await checkPasswordField(email, password);
    return resetWifiSettings();
  }
  function closeWithError(code: number): true {
    form.close();
    showError(code);
    return true;
  }

  const label = t(`${texts}.removeWifiSettingsLabel`);
  return (
    <>
      <Menu.Item label={label} withArrow onPress={form.open} />
      <FormDialog
        form={form}
        label={label}
        submitLabel={t(`${texts}.resetWiFiSettingsConfirmationButtonLabel`)}
        submitColor={Colors.negative}
        submitDisabled={!form.dirty}
      >
        <Typography style={styles.message}>{t(`${texts}.resetWiFiSettingsDialogMessage`)}</Typography>
        <TextField
          {...passwordInput}
          autoFocus
          leftIcon="lock"
          returnKeyType="done"
          label={t('password')}
          {...form.field('password')}
        />
      </FormDialog>
    </>
  );
}

const styles = StyleSheet.create({ message: { fontSize: 14, lineHeight: 20, marginBottom: Metrics.baseMargin } });
