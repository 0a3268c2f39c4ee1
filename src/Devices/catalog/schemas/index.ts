import { DeviceModel } from '../deviceModel';
import type { DeviceSchemas } from '../schema';
import { alarm } from './alarm';
import { climate } from './climate';
import { energy } from './energy';
import { fire } from './fire';
import { ioModule } from './ioModule';
import { lights } from './lights';
import { locks } from './locks';
import { motion } from './motion';
import { openings } from './openings';

/** How the app presents and handles each model family, for all editions. */
export const schemas: DeviceSchemas = {
  [DeviceModel.UNKNOWN]: { i18nKey: 'unknown' },
  ...energy,
  ...fire,
  ...motion,
  ...openings,
  ...alarm,
  ...locks,
  ...lights,
  ...climate,
  ...ioModule,
};
