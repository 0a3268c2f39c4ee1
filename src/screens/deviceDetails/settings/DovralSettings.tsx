import { FullScreen } from '#/components/FullScreen';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { useDeviceCommand } from '#/homes/devices/useDeviceCommand';
import { deviceErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';

const texts = 'screens.dovralSettings';

/** The label is in hours, the value in the plug's own periods. */
const reportTimes = [4, 6, 8, 10, 12, 14].map((hours) => ({ label: String(hours), value: 2 * hours - 2 }));

/** After how many hours without consumption a Dovral plug reports. */
export function DovralSettings({ route }: ScreenProps<'Advanced'>) {
  const t = useTexts();
  const { id } = route.params!;
  const device = useDevice(id);
  const reportTime = useDeviceCommand<number>(id, {
    feature: 'alarmconfig',
    action: 'lowperiods',
    onDone: () => showSnackbar(t('savedChangesMessage')),
  });
  const snackbar = useSnackbar([deviceErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        <Menu.Section
          title={t(`${texts}.menuTitle`)}
          rightComponent={
            <SectionInfo title={t(`${texts}.information.title`)}>
              <InfoSection description={t(`${texts}.information.content`)} />
            </SectionInfo>
          }
        >
          <Menu.ActionSheetPickerItem
            label={t(`${texts}.timerLabel`)}
            title={t(`${texts}.pickerHeaderTextIOS`)}
            itemLabel={t(`${texts}.itemLabel`)}
            data={reportTimes}
            value={reportTime.value}
            formatValue={(value = '--') => t(`${texts}.selectedHoursValueLabel`, { value })}
            disabled={!device?.online}
            loading={reportTime.busy}
            onChangeFieldValue={(_name, value) => reportTime.send(value)}
          />
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
