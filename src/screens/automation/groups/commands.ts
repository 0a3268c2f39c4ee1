import { makeGroupAction } from '#/homes/automation';

export type GroupAction = 'onoff' | 'level' | 'temperature' | 'hue';

export const groupCommand = (id: string, action: GroupAction, value: boolean | number) =>
  makeGroupAction({ id, body: { feature: 'generic', action, value } });
