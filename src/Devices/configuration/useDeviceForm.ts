import { useDispatch } from 'react-redux';
import { useForm } from '#/core/forms/useForm';
import type { RequestAction } from '#/core/store/area/outcome';
import { sendRequests } from '#/core/store/area/sendRequests';
import { useAppSelector } from '#/core/store/rootState';
import { showError } from '#/core/utils/snackbar';
import { nameRule, object, string } from '#/core/utils/validation';
import { useLocation } from '#/homes/hooks';
import type { DeviceRecord } from '#/homes/records';
import { type AdditionalSettingField, deviceCatalog } from '../catalog';
import { createdRoomId, createRoom, findFloor, isBuiltInRoom, type Place, placeOf, resolveRoom } from './places';

type AdditionalValues = Partial<Record<AdditionalSettingField['name'], string>>;
type Values = Place & AdditionalValues & { name: string };
/** What adding and updating have in common. `name` is present only if the user changed it. */
type DeviceFields = AdditionalValues & { name?: string; locationId: string };

const schema = object({
  name: nameRule.min(4, 'validations.atLeast4'),
  room: string().when('floor', ([floor], room) => (floor ? nameRule : room)),
});

type Options<Result> = {
  isNew: boolean;
  name: string;
  modelId?: string;
  device?: DeviceRecord;
  /** Asked before the device changes rooms; resolves with whether to go on. */
  confirmMove?: () => Promise<boolean | undefined>;
  save: (fields: DeviceFields) => RequestAction<unknown, Result>;
  onSaved?: (result: Result) => void;
};

/** The form of a new or an existing device. Its submit first creates the chosen floor and room, if they are new. */
export function useDeviceForm<Result>({ isNew, name, modelId, device, confirmMove, save, onSaved }: Options<Result>) {
  const dispatch = useDispatch();
  // The keychain has no selected home, and may never have loaded the door's.
  const rootLocationId = useAppSelector(({ homes }) => homes.selectedRootId ?? device?.rootLocationId ?? '');
  const tree = useLocation((home) => home.location, rootLocationId);
  const additionalFields = deviceCatalog[modelId ?? '']?.additionalSettingFields ?? [];
  const additionalValues = (source?: AdditionalValues): AdditionalValues =>
    Object.fromEntries(additionalFields.map((field) => [field.name, source?.[field.name] ?? undefined]));

  /** Resolves with the id of the chosen location, or undefined if it could not be created. */
  async function ensureLocation({ floor: floorName, room: chosen }: Place) {
    const floor = findFloor(tree, floorName);
    const room = resolveRoom(floor, chosen);
    if (!isBuiltInRoom(room)) return room || device?.locationId || rootLocationId;
    const request = createRoom({ rootLocationId, floorId: floor?.id, floorName, roomName: room });
    const { result, error } = await sendRequests(dispatch, request);
    if (error !== null) showError(error);
    return result && createdRoomId(result);
  }

  const place = isNew && tree ? { floor: '0', room: '' } : placeOf(tree, device?.locationId);
  const form = useForm<Values, RequestAction<unknown, Result>>({
    values: { name, ...place, ...additionalValues(device) },
    refill: 'all',
    schema,
    async save(values, changed) {
      if (changed.room && confirmMove && !(await confirmMove())) return false;
      const locationId = await ensureLocation(values);
      if (locationId === undefined) return false;
      return save({ ...('name' in changed && { name: values.name }), locationId, ...additionalValues(values) });
    },
    onSaved: (result) => onSaved?.(result as Result),
  });
  return { form, rootLocationId, tree, additionalFields };
}

export type DeviceForm = ReturnType<typeof useDeviceForm>;
