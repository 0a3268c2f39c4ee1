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
 * An edition's colours. Its overrides apply twice: to the palette, so that roles derive from its brand colours, and to
 * the roles, so that an explicit role wins.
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

/** The current edition's colours by role. */
export const Colors = coloursOf(EditionConfig.env, runtime.os);
