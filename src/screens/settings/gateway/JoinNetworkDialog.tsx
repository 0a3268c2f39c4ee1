import { StyleSheet, View } from 'react-native';
import { FormDialog, useDialogForm } from '#/components/FormDialog';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { passwordInput } from '#/components/TextField/inputs';
import { Metrics } from '#/components/theme/metrics';
import type { GatewayWlanNetwork } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { object, requiredRule, string } from '#/core/utils/validation';
import { connectToWifi } from '#/homes';
import { WLANEncryption, wlanEncryptionI18nKey } from './networks';

const texts = 'screens.settings.gatewayDetails';
const schema = object({
  ssid: requiredRule,
  password: string().when('encryption', ([encryption], rule) =>
    encryption === WLANEncryption.NONE ? rule : rule.required('validations.required'),
  ),
});

/** `listed` is the network picked from the list; without one the user types its name. */
export const useJoinNetworkForm = (listed?: GatewayWlanNetwork) =>
  useDialogForm({
    values: { ssid: listed?.ssid ?? '', encryption: listed?.encryption || WLANEncryption.NONE, password: '' },
    schema,
    save: (network) => connectToWifi(network),
    onSaved: NavigationService.pop,
  });

type Props = { form: ReturnType<typeof useJoinNetworkForm>; listed?: GatewayWlanNetwork };

export function JoinNetworkDialog({ form, listed }: Props) {
  const t = useTexts();
  // A network that reports no encryption may be open, so it can be joined without a change.
  const unknownEncryption = listed !== undefined && !listed.encryption;
  return (
    <FormDialog
      form={form}
      title={t(listed ? `${texts}.enterWiFiPasswordDialogTitle` : `${texts}.addNetwork`)}
      submitLabel={t('connect')}
      submitDisabled={!form.dirty && !unknownEncryption}
    >
      <View style={styles.fields}>
        <TextField
          label={t(`${texts}.ssid`)}
          editable={!listed}
          autoCapitalize="none"
          autoCorrect={false}
          {...form.field('ssid')}
        />
        <FormikSelectField
          label={t(`${texts}.encryption`)}
          items={Object.values(WLANEncryption).map((value) => ({ value, label: t(wlanEncryptionI18nKey[value]) }))}
          editable={!listed || unknownEncryption}
          {...form.field('encryption')}
        />
        {form.values.encryption !== WLANEncryption.NONE && (
          <TextField
            {...passwordInput}
            autoFocus={Boolean(listed?.encryption)}
            leftIcon="lock"
            label={t(`${texts}.password`)}
            {...form.field('password')}
          />
        )}
      </View>
    </FormDialog>
  );
}

const styles = StyleSheet.create({ fields: { gap: Metrics.smallMargin, marginTop: Metrics.smallMargin } });
