import type { DeviceGroup, DeviceGroupScene } from '../records';
import { get, getList, patch, post, remove } from './send';

type Group = { name: string; devices: string[] };
type Scene = { groupId: string; sceneId: string };
const atLocation = { query: ['locationId'] };

export const fetchGroupsRequest = getList<[locationId: string], DeviceGroup[]>('/device-groups', atLocation);
export const fetchGroupRequest = get<[id: string], DeviceGroup>('/device-groups/:id');
export const createGroupRequest = post<[body: Group & { locationId: string }]>('/device-groups');
export const updateGroupRequest = patch<[id: string, body: Group]>('/device-groups/:id');
export const deleteGroupRequest = remove<[id: string]>('/device-groups/:id');
/** Unlike a device, a group takes the value at the top of the body. */
export const makeGroupActionRequest =
  post<[id: string, body: { feature: string; action: string; value: unknown }, signal?: AbortSignal]>(
    '/device-groups/:id/action',
  );

export const fetchScenesRequest = getList<[locationId: string], DeviceGroupScene[]>(
  '/device-groups/scenes',
  atLocation,
);
export const fetchSceneRequest = get<[scene: Scene], DeviceGroupScene>('/device-groups/:groupId/scenes/:sceneId');
export const createSceneRequest = post<[scene: { groupId: string; name: string }]>('/device-groups/:groupId/scenes');
export const updateSceneRequest = patch<[scene: Scene & { name: string }]>('/device-groups/:groupId/scenes/:sceneId');
export const deleteSceneRequest = remove<[scene: Scene]>('/device-groups/:groupId/scenes/:sceneId');
export const triggerSceneRequest = post<[scene: Scene, signal?: AbortSignal]>(
  '/device-groups/:groupId/scenes/:sceneId/trigger',
);
