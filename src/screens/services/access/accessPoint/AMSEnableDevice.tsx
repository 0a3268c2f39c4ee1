/*
 * Holds the form for one access point and decides when it may be saved. The route params say which
 * case applies, and the stored access point, if found, decides which rows appear. For a new one,
 * ExternalIdItem works on the same form and on the same check object that this component reads, so
 * an access point found by its external id ends up in the save as well. Saving, removal and the
 * external id check are kept apart by their busy flags.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { Checkbox } from '#/components/Checkbox';
import { Divider } from '#/components/Divider';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SubmitButton } from '#/components/SaveButton';
import type { TextFieldRefObject } from '#/components/TextField';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import type { AmsAccessPoint } from '#/core/api/records';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { confirmAction } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deleteAmsAccessPointDevice } from '#/homes/access';
import { amsErrors } from '#/homes/errorSources';
import { useAmsHome } from '../hooks';
import { UnsupportedMethodsWarning } from './accessMethods';
import { DetailItems } from './DetailItems';
import { ExternalIdItem } from './ExternalIdItem';
import { mapAccessPointToFormValues, saveAccessPoint, schema, texts, unsupportedMethods } from './form';
import { useExternalIdCheck } from './useExternalIdCheck';

/** Creates an access point with a device, binds the device to a free one, or edits one that has its device. */
export function AMSEnableDevice({ route: { params } }: ScreenProps<'AMSEnableDevice'>) {
  const { amsId, device, replacingDevice, emsName } = params;
  const t = useTexts();
  const snackbar = useSnackbar([amsErrors]);
  const { location, accessPoints, scope } = useAmsHome(params);
  // The list comes first because it holds the current state; the access point from the params
  // stands in when the list has no match. Both are missing for a new access point, and the rest of
  // the component treats undefined as that case.
  const stored = accessPoints.find((point) => point.amsId === amsId) ?? params.accessPoint;
  const check = useExternalIdCheck(scope);
  const removal = useRequest();
  const description = useRef<TextFieldRefObject>(null);
  // Also handed to ExternalIdItem, so adopting an access point fills the form by the same mapping
  // as opening one. Without a point, the values can draw on just the device and the location.
  const valuesOf = (point?: AmsAccessPoint) => mapAccessPointToFormValues(point, device, location);
  const form = useForm({
    values: valuesOf(stored),
    refill: 'never',
    schema,
    // A stored access point takes precedence over one found by external id. With neither, point is
    // undefined and the values describe a new one.
    save: (values) =>
      saveAccessPoint(values, { ...scope, emsName, deviceId: device.id, point: stored ?? check.accessPoint }),
    // Goes to the overview by name, because this screen can be reached by several routes and going
    // back one step could end on a selection list.
    onSaved: () => NavigationService.navigate('AMSOverview'),
  });
  useLeaveGuard(form.dirty);

  // Compares the new device with the access point it is about to join: the stored one in a
  // replacement, otherwise the one found by external id. Any method in the result blocks saving
  // and is named in the warning at the top.
  const unsupported = unsupportedMethods(replacingDevice ? stored : check.accessPoint, device);
  // An access point that has vanished from the list must not be created anew.
  const hasWork = stored ? replacingDevice || form.dirty : amsId === undefined;
  // Opening an existing access point unchanged gives no work, so saving is off until a field
  // changes. A replacement may be saved untouched, since the new device is itself the change, and
  // so may a new access point as far as this flag goes. The other conditions wait for a running
  // removal or id check and refuse a taken id.
  const canSave = hasWork && !removal.busy && !check.validating && !check.taken && unsupported.length === 0;

  // The form is submitted even when the description is empty, which leaves the verdict and the
  // message to the schema. The button therefore stays enabled for a missing description instead of
  // giving no hint of what is wrong.
  function save() {
    // Focusing scrolls the field and its message into view.
    if (!form.values.description) description.current?.focus();
    form.submit();
  }
  // Takes the point as an argument because the button exists only for a stored access point with a
  // device, which spares a check for undefined here.
  async function handleRemoveDevice(point: AmsAccessPoint) {
    const confirmed = await confirmAction({
      title: t(`${texts}.removeDeviceAlert.title`),
      message: t(`${texts}.removeDeviceAlert.message`),
      confirmLabel: `${texts}.removeDeviceAlert.removeButtonLabel`,
    });
    // Declining sends nothing. The pop is passed to the request as a callback rather than called
    // here, so the screen is not closed at the moment of sending.
    if (confirmed)
      removal.send(deleteAmsAccessPointDevice(scope.locationId, point.amsId, device.id), NavigationService.pop);
  }

  // The external id can be entered only while there is no stored access point; afterwards it is a
  // plain row further down. The dorrant checkbox is permanently disabled and merely reflects
  // whether an id is present. Removal is disabled while the form is busy, and saving while a
  // removal is, so the two cannot be started over each other.
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.${stored ? 'edit' : 'add'}.screenTitle`)} />
      <FullScreen.Body noPadding>
        {unsupported.length > 0 && <UnsupportedMethodsWarning methods={unsupported} />}
        <Menu.Section title={t(`${texts}.deviceDetailsSectionTitle`)} noDivider={stored !== undefined}>
          {stored ? (
            <>
              {!EditionConfig.amsAccessPointSettingsBlacklist.includes('enabledAtDorrant') && (
                <Checkbox disabled value={Boolean(stored.dorrantAccessPointId)} style={styles.checkbox}>
                  <Checkbox.Label>{t(`${texts}.enabledAtDorrant`)}</Checkbox.Label>
                </Checkbox>
              )}
              <Divider within />
            </>
          ) : (
            <ExternalIdItem
              form={form}
              check={check}
              valuesOf={valuesOf}
              amsOrganizationProfileId={params.amsOrganizationProfileId}
            />
          )}
          <DetailItems form={form} device={device} stored={stored} />
          {stored && (
            <>
              <Menu.Separator />
              <Menu.Item label={t(`${texts}.externalIdItemLabel`)} value={stored.externalId} />
            </>
          )}
        </Menu.Section>
        <Menu.Section title={t(`${texts}.descriptionSectionTitle`)} noDivider>
          <TextFieldContainer>
            <TextField
              {...form.field('description')}
              ref={description}
              label={t(`${texts}.descriptionFieldLabel`)}
              multiline
              autoTrim
            />
          </TextFieldContainer>
        </Menu.Section>
        {stored?.device && (
          <Button
            mode="outlined"
            backgroundColor={Colors.negative}
            loading={removal.busy}
            disabled={removal.busy || form.busy}
            onPress={() => handleRemoveDevice(stored)}
            style={styles.remove}
          >
            {t(`${texts}.removeDeviceButtonLabel`)}
          </Button>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form} disabled={!canSave} onPress={save}>
          {t('save')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  checkbox: { marginHorizontal: Metrics.smallMargin, marginBottom: Metrics.smallMargin },
  remove: { margin: Metrics.baseMargin, marginTop: 0 },
});
