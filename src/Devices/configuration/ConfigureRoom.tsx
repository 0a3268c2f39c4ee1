import { TextField } from '#/components/FormFields';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object } from '#/core/utils/validation';
import { updateLocation } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import { createdRoomId, createRoom, findFloor } from './places';

const texts = 'screens.devices.configureLocation';
const schema = object({ locationName: nameRule });

/** Names a new room, or renames one. */
export function ConfigureRoom({ route }: ScreenProps<'ConfigureRoom'>) {
  const t = useTexts();
  const { formatError } = useFormats();
  const { roomId, locationName = '', rootLocationId = '', floorName = '', onCreated } = route.params;
  // A failed attempt may have created the floor.
  const storedFloorId = useAppSelector(
    ({ homes }) => findFloor(homes.locations[rootLocationId]?.location, floorName)?.id,
  );
  const floorId = route.params.floorId ?? storedFloorId;
  const snackbar = useSnackbar([homeErrors]);
  const form = useForm({
    values: { locationName },
    schema,
    save({ locationName: name }) {
      if (roomId) return updateLocation(roomId, { name });
      if (floorId || (rootLocationId && floorName))
        return createRoom({ rootLocationId, floorId, floorName, roomName: name });
    },
    onSaved(result) {
      onCreated?.(createdRoomId(result));
      NavigationService.pop();
    },
    onError: () => true,
  });
  const field = form.field('locationName');

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.${roomId ? 'editRoom' : 'addNewRoom'}`)} />
      <FullScreen.Body>
        <TextField
          testID="RoomName"
          label={t(`${texts}.roomNameLabel`)}
          returnKeyType="done"
          autoTrim
          autoFocus={!roomId}
          {...field}
          error={form.error === null ? field.error : formatError(form.error)}
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
