/*
 * Draws the inputs of a device form that its caller owns, along with a button that opens the room
 * screen. The floor governs the room: room choices come from the chosen floor in the home's tree,
 * and both the room field and the button stay disabled until a floor is set. No state is kept
 * here. Each change goes back through `form`, and the next render reads the new values from it.
 */
import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { SelectField } from '#/components/ControlledSelectField';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { Colors, Metrics } from '#/components/theme';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { getDefaultRooms } from '#/homes';
import { findFloor, floorNames, resolveRoom, roomChoices } from './places';
import type { DeviceForm } from './useDeviceForm';

const texts = 'screens.devices.deviceConfiguration';

/** Name, floor, room and the model's own fields, and the button that adds a room. */
export function DeviceFields({ form, rootLocationId, tree, additionalFields }: DeviceForm) {
  const t = useTexts();
  const { formatFloorName, formatRoomName } = useFormats();
  const { values, initialValues } = form;
  const floor = findFloor(tree, values.floor);
  // Built from the initial floor, not the chosen one, so that a floor outside the edition's levels
  // stays selectable after the user picks another. With levels 0 to 2 and a device on "5", the
  // list is 0, 1, 2, 5, also while 1 is chosen.
  const floors = floorNames(initialValues.floor).map((name) => ({ value: name, label: formatFloorName(name) }));
  const rooms = roomChoices(floor, getDefaultRooms(tree?.locationType)).map(({ id, name }) => ({
    value: id,
    label: formatRoomName(name),
  }));
  // A hint for a device that started without a room. It waits until the form has been changed, so
  // an untouched form shows no complaint.
  const needsRoom = !initialValues.room && Boolean(values.floor) && form.dirty;

  function chooseFloor(name: string) {
    // A room belongs to one floor, so a new floor must clear it. Choosing the same floor again
    // does nothing, or it would lose the chosen room.
    if (name !== values.floor) form.setValues({ floor: name, room: '' });
  }
  function addRoom() {
    // A running save may itself be creating this floor or room, so no second creation is started
    // beside it.
    if (form.busy) return;
    NavigationService.navigate('ConfigureRoom', {
      rootLocationId,
      floorId: floor?.id,
      floorName: values.floor,
      // Sets floor and room together, with the floor as it was when the button was pressed, so
      // that the new room is never paired with another floor.
      onCreated: (room) => form.setValues({ floor: values.floor, room }),
    });
  }
  return (
    <>
      <TextFieldContainer first>
        <TextField testID="DeviceName" label={t(`${texts}.deviceName`)} returnKeyType="done" {...form.field('name')} />
      </TextFieldContainer>
      <TextFieldContainer>
        <SelectField
          testID="DeviceFloor"
          label={t('floorLevel')}
          items={floors}
          value={values.floor}
          disabled={!tree}
          onChange={(name = '') => chooseFloor(String(name))}
        />
      </TextFieldContainer>
      <TextFieldContainer>
        <FormikSelectField
          testID="DeviceRoom"
          label={t('screens.devices.configureLocation.roomNameLabel')}
          items={rooms}
          disabled={!values.floor}
          helper={needsRoom ? t('validations.required') : undefined}
          {...form.field('room')}
          value={resolveRoom(floor, values.room)}
          onChangeFieldValue={(_, room = '') => form.setValues({ room: String(room) })}
        />
      </TextFieldContainer>
      {additionalFields.map(({ name, label, items }) => (
        <TextFieldContainer key={name}>
          <FormikSelectField
            testID={name}
            label={t(label)}
            items={items.map((item) => ({ value: item.value, label: t(item.label) }))}
            {...form.field(name)}
          />
        </TextFieldContainer>
      ))}
      <Button
        mode="outlined"
        backgroundColor={Colors.deviceConfigurationAddRoomButtonText}
        disabled={!values.floor}
        onPress={addRoom}
        style={styles.button}
      >
        {t(`${texts}.addRoom`)}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({ button: { margin: Metrics.baseMargin } });
