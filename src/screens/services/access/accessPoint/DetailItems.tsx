/*
 * Renders the setting rows of an access point and writes changes into the form it is given;
 * nothing is sent from here. Simple rows bind directly to a form field. Two sensitive settings go
 * through a confirmation that can put the old value back, and the position and address are edited
 * on screens of their own that report back through callbacks. The edition's configuration decides
 * which rows and choices exist.
 */
import { Menu } from '#/components/Menu';
import type { AmsAccessPoint, AmsAvailableDevice } from '#/core/api/records';
import { EditionConfig } from '#/core/config';
import { useAddressText } from '#/core/countries/useAddressText';
import type { Form } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { confirmAction } from '#/core/utils/dialogs';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { nameRule } from '#/core/utils/validation';
import { AccessMethodsItem } from './accessMethods';
import { type AccessPointValues, texts } from './form';

/**
 * Read once when the module loads, so the rows and floor choices are fixed from then on.
 */
const { amsAccessPointSettingsBlacklist: hidden, floorLevelMin, floorLevelMax } = EditionConfig;

/**
 * Both ends are included, hence the plus one: a range from -1 to 3 gives five entries, '-1' to
 * '3'. They are strings, so floor '0' is truthy and is not mistaken for a missing floor.
 */
const levels = Array.from({ length: floorLevelMax - floorLevelMin + 1 }, (_, index) => String(floorLevelMin + index));
/**
 * The labels are translation keys and are translated during rendering, because no translation
 * function is available at module level.
 */
const accessTypes = [
  { value: 'RESTRICTED', label: 'deviceAccessType.restricted' },
  { value: 'PUBLIC', label: 'deviceAccessType.public' },
  ...(EditionConfig.isPrivateAccessTypeValidInAms
    ? ([{ value: 'PRIVATE', label: 'deviceAccessType.private' }] as const)
    : []),
] as const;

type Props = { form: Form<AccessPointValues>; device: AmsAvailableDevice; stored?: AmsAccessPoint };

/** Floor and room, which only an existing access point can change. */
function PlaceItems({ form, stored }: Omit<Props, 'device'>) {
  const t = useTexts();
  const { formatRoomName } = useFormats();
  const { floor, roomName } = form.values;
  const floorLabel = t(`${texts}.floorItemLabel`);
  const roomLabel = t(`${texts}.roomItemLabel`);
  const noFloor = t(`${texts}.noFloorPlaceholder`);
  const noRoom = t(`${texts}.noRoomPlaceholder`);
  // An empty name skips the formatting and stays falsy, so the placeholder can take its place.
  const room = roomName && formatRoomName(roomName);
  // Without a stored access point the same two values appear as plain rows with no way to edit
  // them.
  if (!stored)
    return (
      <>
        <Menu.Item label={floorLabel} value={floor || noFloor} />
        <Menu.Item label={roomLabel} value={room || noRoom} />
      </>
    );
  // The leading empty string lets the user take the floor away again, and its label falls back to
  // the placeholder. In the room row, value follows the spread on purpose: it replaces the raw
  // name from the form with the formatted one.
  return (
    <>
      <Menu.PickerItem
        {...form.field('floor')}
        label={floorLabel}
        data={['', ...levels].map((value) => ({ value, label: value || noFloor }))}
      />
      <Menu.TextInputItem
        {...form.field('roomName')}
        label={roomLabel}
        value={room}
        placeholder={noRoom}
        nullable
        textFieldProps={{ autoTrim: true }}
      />
    </>
  );
}

/** The rows that a new and an existing access point share. */
export function DetailItems({ form, device, stored }: Props) {
  const t = useTexts();
  const { getDeviceName } = useFormats();
  const addressText = useAddressText();
  // Taken from the form and not from the stored access point, so reopening an editor starts from
  // changes that have not been saved yet.
  const { address, coordinates } = form.values;

  /** These two settings affect accesses that were already granted, so an existing access point asks first. */
  async function setFieldValueWithWarning(name: 'commonDoor' | 'accessType', value: unknown) {
    // Has to be read before the form changes, since it is what a declined confirmation restores.
    const previous = form.values[name];
    if (value === previous) return;
    // The new value is set before the question, so the control shows the choice while the dialog
    // is open. Going from RESTRICTED to PUBLIC puts PUBLIC in the form at once, and declining
    // returns it to RESTRICTED.
    form.setValues({ [name]: value });
    // The change simply stands for a new access point, and for the access type also where the
    // edition has this alert switched off. A change of commonDoor on an existing one is always
    // confirmed.
    if (!stored || (name === 'accessType' && !EditionConfig.displayAccessTypeChangeAlertInAms)) return;
    const confirmed = await confirmAction({
      title: t(`${texts}.confirmChangeAlert.${name}.title`),
      message: t(`${texts}.confirmChangeAlert.${name}.message`),
      confirmLabel: 'yes',
      destructive: false,
    });
    if (!confirmed) form.setValues({ [name]: previous });
  }
  const editCoordinates = () =>
    NavigationService.navigate('AMSCoordinates', {
      coordinates,
      // Changes the form alone; the position is stored with everything else when the user saves.
      onSubmit: (next) => form.setValues({ coordinates: next }),
    });
  const editAddress = () =>
    NavigationService.navigate('AMSAddressForm', {
      values: address,
      onSubmitForm: (next) => form.setValues({ address: next }),
    });

  // The access methods come from the stored access point if there is one, otherwise from the
  // device. The coordinates row stays empty unless both numbers are set, so half a position is
  // never displayed.
  return (
    <>
      <Menu.Item label={t(`${texts}.productTypeItemLabel`)} value={getDeviceName(undefined, device.modelId)} />
      <PlaceItems form={form} stored={stored} />
      {!hidden.includes('commonDoor') && (
        <Menu.SwitchItem
          label={t(`${texts}.commonDoorItemLabel`)}
          value={form.values.commonDoor}
          onChange={(value) => setFieldValueWithWarning('commonDoor', value)}
        />
      )}
      {!hidden.includes('accessType') && (
        <Menu.PickerItem
          label={t(`${texts}.accessTypeItemLabel`)}
          data={accessTypes.map(({ value, label }) => ({ value, label: t(label) }))}
          value={form.values.accessType}
          changeOnDismiss
          onChange={(value) => setFieldValueWithWarning('accessType', value)}
        />
      )}
      <AccessMethodsItem methods={(stored ?? device).accessMethodType} />
      <Menu.TextInputItem
        {...form.field('name')}
        label={t(`${texts}.deviceNameItemLabel`)}
        fieldValidationSchema={nameRule}
        textFieldProps={{ autoTrim: true }}
      />
      <Menu.PickerItem
        {...form.field('barrierType')}
        label={t(`${texts}.barrierTypeItemLabel`)}
        data={[
          { value: 'DOOR', label: t(`${texts}.barrierType.door`) },
          { value: 'GATE', label: t(`${texts}.barrierType.gate`) },
        ]}
      />
      <Menu.Item
        {...longValue}
        label={t(`${texts}.gpsCoordinatesItemLabel`)}
        value={
          coordinates.latitude && coordinates.longitude ? `${coordinates.latitude}, ${coordinates.longitude}` : null
        }
        onPress={editCoordinates}
      />
      <Menu.Item
        {...longValue}
        label={t(`${texts}.addressItemLabel`)}
        value={addressText(`${texts}.addressTemplate`, address)}
        onPress={editAddress}
      />
    </>
  );
}

/**
 * Shared by the two rows that open another screen. It can stand below the component because it is
 * read during rendering, after the module has been evaluated.
 */
const longValue = { withArrow: true, valueNumberOfLines: 4 };
