import { StyleSheet, View } from 'react-native';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useSortedCountries } from '#/core/countries';
import { ArcMembershipStatus, ArcStatus, isCommunityType, LocationType } from '#/core/enums';
import { ErrorCodes, LocalErrorCode } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { type TextKey, useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { selectHome, updateRootLocation } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import { useLocation } from '#/homes/hooks';
import { useAdminPermissions } from '#/homes/permissions';
import { systemAlert } from '#/platform/alert';
import { type LocationValues, locationBody, locationSchema, locationTypesFor, locationValues } from './locationForm';

const texts = 'screens.settings.locationDetails';
const labels = 'screens.addressDetails';
const { quilletEnabled: withTypes, locationTypeI18nKey, APP_NAME } = EditionConfig;
const schema = locationSchema(withTypes);

function selectOptionalArcMember(root: RootState) {
  const home = selectHome(root);
  return home?.arcServiceStatus === ArcStatus.Optional && home.arcMembershipStatus === ArcMembershipStatus.ACTIVE;
}

/** A screen of its own, and the "Address" tab of a community location. */
export function LocationDetails({ route }: ScreenProps<'LocationDetails' | 'Address'>) {
  const t = useTexts();
  const countries = useSortedCountries();
  const location = useLocation((home) => home.location);
  const optionalArcMember = useAppSelector(selectOptionalArcMember);
  const admin = useAdminPermissions();

  function showArcUnavailable(code: number) {
    if (code !== LocalErrorCode.ARC_NOT_AVAILABLE) return false;
    const message = optionalArcMember ? 'arcUnavailableOptionalAlertMessage' : 'arcUnavailableAlertMessage';
    systemAlert({
      title: t(`${texts}.arcUnavailableAlertTitle`),
      message: t(`${texts}.${message}`, { supportProvider: APP_NAME }),
    });
    return true;
  }
  const form = useForm({
    values: locationValues(location),
    schema,
    save: (values) => updateRootLocation(locationBody(location, values, withTypes)),
    onError: showArcUnavailable,
    fieldErrors: {
      [ErrorCodes.NOT_HANDLED_COUTRY_POSTCODE_VALIDATION]: [
        'countryCode',
        'errors.notHandledCountryPostCodeValidation',
      ],
      [ErrorCodes.INVALID_POSTCODE]: ['zipCode', 'errors.invalidPostCode'],
      [ErrorCodes.ARC_WRONG_POSTCODE]: ['zipCode', 'errors.invalidPostCode'],
    },
  });
  const snackbar = useSnackbar([homeErrors]);
  useLeaveGuard(form.dirty);

  const storedType = location?.locationType;
  const typeEditable = Boolean(storedType) && !isCommunityType(storedType);
  const { locationType } = form.values;
  function changeType(_: string, type: unknown) {
    form.setValues({ locationType: type as LocationType });
    if (type !== LocationType.Other && form.field('locationTypeCustom').error) form.clearErrors();
  }
  const textField = (name: Exclude<keyof LocationValues, 'locationType'>, label: TextKey, editable = admin) => (
    <TextField autoTrim returnKeyType="done" label={t(label)} editable={editable} {...form.field(name)} />
  );

  return (
    <FullScreen {...snackbar}>
      {!route.params?.noHeader && <FullScreen.Header title={t(`${texts}.header`)} />}
      <FullScreen.Body>
        <View style={styles.fields}>
          {withTypes && (
            <FormikSelectField
              label={t(`${labels}.locationType`)}
              items={locationTypesFor(storedType).map((value) => ({
                value,
                label: t(`locationType.${locationTypeI18nKey[value]}` as TextKey),
              }))}
              editable={typeEditable}
              {...form.field('locationType')}
              onChangeFieldValue={changeType}
            />
          )}
          {withTypes &&
            locationType === LocationType.Other &&
            textField('locationTypeCustom', `${labels}.customLocationType`, typeEditable)}
          {textField('name', `${labels}.locationName`)}
          {withTypes &&
            isCommunityType(locationType) &&
            textField('gatewayLocationInfo', `${labels}.gatewayLocationInfo`)}
          {textField('street', `${labels}.street`)}
          {textField('number', `${labels}.buildingNumber`)}
          {textField('zipCode', `${labels}.postalCode`)}
          {textField('city', `${labels}.city`)}
          <FormikSelectField
            searchable
            label={t(`${labels}.country`)}
            items={countries}
            editable={admin}
            {...form.field('countryCode')}
          />
        </View>
      </FullScreen.Body>
      {admin && (
        <FullScreen.Footer>
          <SaveButton form={form} />
        </FullScreen.Footer>
      )}
    </FullScreen>
  );
}

const styles = StyleSheet.create({ fields: { gap: Metrics.smallMargin } });
