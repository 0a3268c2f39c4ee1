import { FullScreen } from '#/components/FullScreen';
import { IconButton } from '#/components/IconButton';
import { Menu } from '#/components/Menu';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, phoneRule } from '#/core/utils/validation';
import {
  type AubrelServiceData,
  selectAubrelAlarms,
  selectAubrelServiceData,
  selectRootId,
  updateAubrelService,
} from '#/homes';
import { aubrelErrors } from '#/homes/errorSources';
import { ruleKinds, useAubrelRules } from './rules/kinds';

const texts = 'screens.aubrel.details';
const phoneSchema = object({ phone: phoneRule('phoneCountryCode') });
/** A row's count. It takes only its own width, not half of the row; zero is not shown. */
const countProps = (count?: number) =>
  ({ value: count ? String(count) : undefined, valueContainerStyle: { flex: 0, flexBasis: 'auto' } }) as const;

function UserInformation() {
  const t = useTexts();
  const locationId = useAppSelector(selectRootId);
  const { userName = '', countryCode = '', phoneNumber = '' } = useAppSelector(selectAubrelServiceData) ?? {};
  const { busy, send } = useRequest();
  function save(change: Partial<AubrelServiceData>) {
    if (locationId) send(updateAubrelService({ locationId, ...change }));
  }
  return (
    <Menu.Section title={t(`${texts}.userSectionTitle`)}>
      <Menu.TextInputItem
        label={t(`${texts}.userNameItemLabel`)}
        value={userName}
        valueNumberOfLines={1}
        disabled={busy}
        fieldValidationSchema={nameRule}
        textFieldProps={{ autoTrim: true }}
        onChange={(name) => save({ userName: name })}
      />
      <Menu.PhoneInputItem
        label={t(`${texts}.userPhoneItemLabel`)}
        phoneDefaultValue={phoneNumber}
        phoneCountryCodeDefaultValue={countryCode}
        valueNumberOfLines={1}
        disabled={busy}
        validationSchema={phoneSchema}
        onChange={({ phone, phoneCountryCode }) => save({ phoneNumber: phone, countryCode: phoneCountryCode })}
      />
    </Menu.Section>
  );
}

export function AubrelServiceDetails() {
  const t = useTexts();
  const rules = useAubrelRules();
  const unresolved = useAppSelector((root) => selectAubrelAlarms(root)?.filter(({ resolved }) => !resolved).length);
  const snackbar = useSnackbar([aubrelErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <Menu.Section
          title={t(`${texts}.servicesSectionTitle`)}
          description={t(`${texts}.servicesSectionDescription`)}
          rightComponent={
            <IconButton.Fontello
              icon="info"
              size={18}
              color={Colors.primaryIcon}
              accessibilityLabel={t('screens.aubrel.infoPage.screenTitle')}
              onPress={() => NavigationService.navigate('AubrelInfo')}
            />
          }
        >
          {Object.entries(ruleKinds).map(([type, { label, overview }]) => (
            <Menu.Item
              key={type}
              withArrow
              label={t(`${texts}.services.${label}`)}
              {...countProps(rules?.filter((rule) => rule.type === type).length)}
              onPress={() => NavigationService.navigate(overview)}
            />
          ))}
        </Menu.Section>
        <Menu.Section title={t(`${texts}.alarmsSectionTitle`)} description={t(`${texts}.alarmsSectionDescription`)}>
          <Menu.Item
            withArrow
            label={t(`${texts}.alarmsLabel`)}
            {...countProps(unresolved)}
            valueStyle={{ color: readable(Colors.negative) }}
            onPress={() => NavigationService.navigate('AubrelAlarms')}
          />
        </Menu.Section>
        <Menu.Section>
          <Menu.Item
            withArrow
            label={t(`${texts}.serviceActivityLabel`)}
            onPress={() => NavigationService.navigate('AubrelActivityLog')}
          />
        </Menu.Section>
        <UserInformation />
      </FullScreen.Body>
    </FullScreen>
  );
}
