import { EditionConfig, type Env } from '#/core/config';
import { runtime } from '#/platform/runtime';
import {
  basePalette,
  editionColours,
  type Gradient,
  type GradientName,
  type OptionalColours,
  type Palette,
  type Roles,
  roleColours,
  type StatusColours,
} from './colourTables';

type Colours = Readonly<
  Palette & Roles & OptionalColours & { deviceStatusIndicator: StatusColours; gradient: Record<GradientName, Gradient> }
>;

/**
 * The colours of an edition. Its own table lies on the base palette, so that the roles follow its brand colours, and
 * once more on the roles, so that a role it names itself keeps its value.
 */
export function coloursOf(edition: Env, os: typeof runtime.os): Colours {
  const { deviceStatusIndicator, gradient, ...own } = editionColours[edition] ?? {};
  const palette = { ...basePalette(os), ...own };
  const { positive, negative, secondary, secondaryLight, canvas } = palette;
  return {
    ...palette,
    ...roleColours(palette),
    ...own,
    deviceStatusIndicator: { online: positive, offline: negative, ...deviceStatusIndicator },
    gradient: {
      secondary: [secondary, secondaryLight],
      openScan: [secondary, secondaryLight],
      gaugeSwitchOn: [secondary, secondaryLight],
      gaugeSwitchOff: [canvas, '#fff'],
      ...gradient,
    },
  };
}

/** The colours of the built edition, by what they are for. */
export const Colors = coloursOf(EditionConfig.env, runtime.os);
