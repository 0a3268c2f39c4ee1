import type { SagaIterator } from 'redux-saga';
import {
  createSceneRequest,
  deleteSceneRequest,
  fetchSceneRequest,
  fetchScenesRequest,
  triggerSceneRequest,
  updateSceneRequest,
} from '#/core/api/requests';
import { withDeadline } from '#/core/store/area';
import { withoutNulls } from '#/core/utils/records';
import { changeEntry, dropEntry } from '../lists';
import type { HomeRecord } from '../records';
import { selectHome } from '../selectors';
import { automation, resetRuleLoading } from './area';

type SceneRef = { groupId: string; sceneId: string };

export const FETCH_SCENES = 'Home/Automation/FETCH_SCENES';
export const [fetchScenes, fetchScenesSuccess, fetchScenesFailure] = automation.request(FETCH_SCENES, {
  read: true,
  subject: (locationId) => locationId,
  latest: true,
  replay: () => [updateSceneSuccess, deleteSceneSuccess, triggerScene, triggerSceneSuccess, triggerSceneFailure],
  call: async (locationId: string) => withoutNulls((await fetchScenesRequest(locationId)).data),
  reduce: (home, scenes) => {
    home.automation.scenes = scenes.map((scene) => ({ ...scene, pending: scene.pending ?? false }));
  },
});
automation.on(fetchScenesSuccess, resetRuleLoading);

export const FETCH_SCENE = 'Home/Automation/FETCH_SCENE';
export const [fetchScene, fetchSceneSuccess, fetchSceneFailure] = automation.request(FETCH_SCENE, {
  read: true,
  call: async (scene: SceneRef) => withoutNulls((await fetchSceneRequest(scene)).data),
  reduce: (home, scene) => changeEntry(home.automation.scenes, scene.id, scene),
});

export const CREATE_SCENE = 'Home/Automation/CREATE_SCENE';
/** Does not update the store: refetch the list. */
export const [createScene, createSceneSuccess, createSceneFailure] = automation.request(CREATE_SCENE, {
  call: async ({ groupId, name }: { groupId: string; name: string }) => {
    await createSceneRequest({ groupId, name });
  },
});

export const UPDATE_SCENE = 'Home/Automation/UPDATE_SCENE';
export const [updateScene, updateSceneSuccess, updateSceneFailure] = automation.request(UPDATE_SCENE, {
  call: async (change: SceneRef & { name: string }) => {
    await updateSceneRequest(change);
    return change;
  },
  reduce: (home, { sceneId, name }) => changeEntry(home.automation.scenes, sceneId, { name }),
});

export const DELETE_SCENE = 'Home/Automation/DELETE_SCENE';
export const [deleteScene, deleteSceneSuccess, deleteSceneFailure] = automation.request(DELETE_SCENE, {
  call: async ({ groupId, sceneId }: SceneRef) => {
    await deleteSceneRequest({ groupId, sceneId });
    return sceneId;
  },
  reduce: ({ automation }, id) => dropEntry(automation.scenes, id),
});

const setPending = (home: HomeRecord | undefined, id: string, pending: boolean) => {
  if (home) changeEntry(home.automation.scenes, id, { pending });
};

export const TRIGGER_SCENE = 'Home/Automation/TRIGGER_SCENE';
export const [triggerScene, triggerSceneSuccess, triggerSceneFailure] = automation.request(TRIGGER_SCENE, {
  repeatable: 1000,
  supersededBy: ({ groupId }, { type, payload }) => type === TRIGGER_SCENE && (payload as SceneRef).groupId === groupId,
  *call({ groupId, sceneId }: SceneRef): SagaIterator<string> {
    yield* withDeadline((signal) => triggerSceneRequest({ groupId, sceneId }, signal));
    return sceneId;
  },
  reduce: (home, id) => setPending(home, id, false),
  failure: (error, { sceneId: id }) => ({ error, id }),
});
automation.on(triggerScene, (homes, { payload: { groupId, sceneId } }) => {
  // A scene of the same group that still runs is superseded.
  for (const scene of selectHome({ homes })?.automation.scenes ?? [])
    if (scene.groupId === groupId) scene.pending = scene.id === sceneId;
});
automation.on(triggerSceneFailure, (homes, { payload: { id }, meta: { subject } }) =>
  setPending(homes.locations[subject ?? ''], id, false),
);
