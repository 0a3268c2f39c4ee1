import { useState } from 'react';
import { FormDialog, useDialogForm } from '#/components/FormDialog';
import { TextField } from '#/components/FormFields';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import type { GatewayMobileConnection } from '#/core/api/requests';
import { type TextKey, useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import {
  fetchGatewayMobileConnectionInfo,
  getGatewayId,
  selectCurrentLocationGateway,
  selectRootId,
  updateGatewayMobileConnectionSettings,
} from '#/homes';
import { gatewayNetworkErrors } from '#/homes/errorSources';
import { useAdminPermissions } from '#/homes/permissions';
import { GsmNetworkRows } from './GsmNetworkRows';
import { gatewaysWithESimOnly, gsmServiceModeI18nKey, SimCardType } from './networks';

const texts = 'screens.gatewayDetails';
const simLabels: Partial<Record<number, TextKey>> = {
  [SimCardType.EXTERNAL]: `${texts}.simCardLabel`,
  [SimCardType.EMBEDDED]: `${texts}.embeddedSimCardLabel`,
};
const settings = {
  apn: { label: 'apnLabel', dialog: 'editApn', input: { autoCapitalize: 'none', autoCorrect: false } },
  pin: { label: 'pinLabel', dialog: 'editPin', input: { keyboardType: 'numeric', showSecureTextEntrySwitch: true } },
} as const;

type RowProps = {
  name: keyof typeof settings;
  value?: string;
  disabled: boolean;
  update: (change: Partial<GatewayMobileConnection>) => ReturnType<typeof updateGatewayMobileConnectionSettings>;
};

function SimSettingRow({ name, value, disabled, update }: RowProps) {
  const t = useTexts();
  const { label, dialog, input } = settings[name];
  const form = useDialogForm({ values: { text: value ?? '' }, save: ({ text }) => update({ [name]: text }) });
  return (
    <>
      <Menu.Item
        label={t(`${texts}.${label}`)}
        value={name === 'pin' && value ? '••••' : value}
        disabled={disabled}
        withArrow
        onPress={form.open}
      />
      <FormDialog
        form={form}
        title={t(`${texts}.${dialog}DialogTitle`)}
        submitLabel={t('save')}
        submitDisabled={!form.dirty}
      >
        <TextField autoFocus label={t(`${texts}.${dialog}FieldLabel`)} {...input} {...form.field('text')} />
      </FormDialog>
    </>
  );
}

export function ConfigureGSM() {
  const t = useTexts();
  const homeId = useAppSelector(selectRootId) ?? '';
  const gatewayId = useAppSelector(getGatewayId) ?? '';
  const connection = useAppSelector((root) => selectCurrentLocationGateway(root)?.mobileConnection);
  const modelNumber = useAppSelector((root) => selectCurrentLocationGateway(root)?.modelNumber);
  const disabled = !useAdminPermissions() || !connection;
  const load = useLoadOnFocus(gatewayId && fetchGatewayMobileConnectionInfo(homeId, gatewayId), { once: true });
  const simSwitch = useRequest();
  // The switch's position while the user is asked and the request runs.
  const [requested, setRequested] = useState<boolean>();
  const snackbar = useSnackbar([gatewayNetworkErrors]);

  const update: RowProps['update'] = (change) => updateGatewayMobileConnectionSettings(homeId, gatewayId, change);
  async function switchSim(external: boolean) {
    setRequested(external);
    const confirmed = await confirmAction({
      title: t(`${texts}.switchActiveSimConfirmationTitle`),
      message: t(`${texts}.switchActiveSimConfirmationMessage`),
      confirmLabel: 'ok',
      destructive: false,
      cancelable: true,
    });
    const activeSim = external ? SimCardType.EXTERNAL : SimCardType.EMBEDDED;
    if (confirmed) await simSwitch.sendAsync(update({ activeSim }));
    setRequested(undefined);
  }
  const activeSim = connection && simLabels[connection.activeSim];
  const serviceMode = connection && gsmServiceModeI18nKey[connection.serviceMode];

  return (
    <FullScreen {...snackbar} loading={simSwitch.busy || (load.busy && !connection)}>
      <FullScreen.Header title={t(`${texts}.configureGsmScreenTitle`)} />
      <FullScreen.Body noPadding>
        <Menu.Section title={t(`${texts}.gsmStatusSectionTitle`)}>
          <Menu.Item label={t(`${texts}.activeSimLabel`)} value={activeSim && t(activeSim)} />
          <GsmNetworkRows gsm={connection} />
          <Menu.Item label={t(`${texts}.gsmServiceModeLabel`)} value={serviceMode && t(serviceMode)} />
        </Menu.Section>
        {!gatewaysWithESimOnly.includes(modelNumber) && (
          <Menu.Section title={t(`${texts}.simCardSectionTitle`)}>
            <Menu.SwitchItem
              label={t(`${texts}.activeSimSwitchLabel`)}
              value={requested ?? connection?.activeSim === SimCardType.EXTERNAL}
              disabled={disabled}
              onChange={switchSim}
            />
            <SimSettingRow name="apn" value={connection?.apn} disabled={disabled} update={update} />
            <SimSettingRow name="pin" value={connection?.pin} disabled={disabled} update={update} />
          </Menu.Section>
        )}
        <Menu.Section title={t(`${texts}.embeddedSimCardSectionTitle`)}>
          <Menu.Item label={t(`${texts}.apnLabel`)} value={connection?.apn2} />
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
