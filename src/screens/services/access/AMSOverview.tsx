import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useCountryName } from '#/core/countries';
import { useLanguage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useAmsScreenTranslation } from '#/core/utils/hooks/useAmsScreenTranslation';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchAmsAccessPoints } from '#/homes/access';
import { amsErrors, homeErrors, organizationErrors } from '#/homes/errorSources';
import { fetchLocation } from '#/homes/locations/loading';
import { useAmsHome, useInitialLoader, useOrganization } from './hooks';
import { boundAccessPoints } from './lists';

export function AMSOverview({ route }: ScreenProps<'AMSOverview'>) {
  const { amsOrganizationProfileId, emsName } = route.params ?? {};
  const { t, tAmsScreen } = useAmsScreenTranslation('overview');
  const { language } = useLanguage();
  const { formatFloorName, formatRoomName } = useFormats();
  const countryName = useCountryName();
  const snackbar = useSnackbar([amsErrors, organizationErrors, homeErrors]);
  const { location, accessPoints, scope } = useAmsHome(route.params);
  const { organization, busy } = useOrganization();
  useLoadOnFocus(location && fetchLocation(location.id), { once: true });
  const load = useLoadOnFocus(location && fetchAmsAccessPoints(scope));
  const loading = useInitialLoader(!organization || accessPoints.length === 0, busy || load.busy);
  const replaceCheck = useRequest();
  const [noneFree, setNoneFree] = useState(false);

  const bound = boundAccessPoints(accessPoints, language);
  const shownEmsName = EditionConfig.displayEmsNameInAms && (emsName ?? location?.emsName);
  const closeDialog = () => setNoneFree(false);
  const handleReplaceDevice = () =>
    replaceCheck.send(fetchAmsAccessPoints(scope), (fetched) => {
      if (fetched.accessPoints.every(({ device }) => device)) setNoneFree(true);
      else NavigationService.navigate('AMSSelectDevice', { replacingDevice: true, amsOrganizationProfileId });
    });
  const row = (key: string) => ({ label: tAmsScreen(key), valueContainerStyle: styles.value });

  return (
    <FullScreen {...snackbar} loading={loading}>
      <FullScreen.Header title={tAmsScreen('screenTitle')} />
      <FullScreen.Body noPadding>
        <View style={styles.introduction}>
          <Paragraph style={styles.description}>{tAmsScreen('description')}</Paragraph>
          <SectionInfo title={tAmsScreen('information.header')}>
            {[1, 2, 3, 4].map((section) => (
              <InfoSection
                key={section}
                title={section > 1 ? tAmsScreen(`information.section${section}.title`) : undefined}
                description={tAmsScreen(`information.section${section}.content`)}
              />
            ))}
          </SectionInfo>
        </View>
        <Menu.Section title={tAmsScreen('organizationProfileSectionTitle')}>
          <Menu.Item {...row('countryItemLabel')} value={countryName(organization?.country ?? '')} />
          <Menu.Item {...row('organizationNumberItemLabel')} value={organization?.organizationNumber} />
          <Menu.Item {...row('nameItemLabel')} value={organization?.name} />
          {shownEmsName ? <Menu.Item {...row('externalManagementSystemItemLabel')} value={shownEmsName} /> : null}
        </Menu.Section>
        <Menu.Section title={tAmsScreen('doorLockDevicesSectionTitle')}>
          <Menu.Item
            {...row('addDeviceItemLabel')}
            withArrow
            onPress={() => NavigationService.navigate('AMSSelectDevice', { amsOrganizationProfileId, emsName })}
          />
          <Menu.Item
            {...row('replaceDeviceItemLabel')}
            withArrow
            loading={replaceCheck.busy}
            onPress={handleReplaceDevice}
          />
          {bound.length > 0 && <Menu.Separator />}
          {bound.map(({ amsId, name, address, device }) => (
            <Menu.Item
              key={amsId}
              label={name}
              description={`${formatFloorName(address?.floor)} | ${formatRoomName(address?.roomName)}`}
              withArrow
              onPress={() => NavigationService.navigate('AMSEnableDevice', { amsId, device, amsOrganizationProfileId })}
            />
          ))}
        </Menu.Section>
      </FullScreen.Body>
      <Dialog
        visible={noneFree}
        onDismiss={closeDialog}
        title={tAmsScreen('replaceDeviceValidationAlert.title')}
        actions={
          <BottomButtonsContainer>
            <Button mode="outlined" onPress={closeDialog}>
              {t('ok')}
            </Button>
          </BottomButtonsContainer>
        }
      >
        <Paragraph>{tAmsScreen('replaceDeviceValidationAlert.message')}</Paragraph>
      </Dialog>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  introduction: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.smallMargin,
    padding: Metrics.baseMargin,
    paddingBottom: Metrics.smallMargin,
  },
  description: { flex: 1 },
  // Only as wide as the value, which leaves room for long labels.
  value: { flex: 0, flexBasis: 'auto', maxWidth: '50%' },
});
