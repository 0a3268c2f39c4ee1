// The parts that the guide pictures share.
import {
  ACCENT,
  arc,
  area,
  at,
  BODY,
  box,
  DARK,
  disc,
  faded,
  GREEN,
  GREY,
  group,
  HOLLOW,
  INK,
  line,
  METAL,
  PALE,
  polar,
  RED,
  raised,
  rotated,
  WHITE,
  YELLOW,
} from './shapes.mjs';

/**
 * The tip is the origin of the drawing, so it lands exactly on (x, y) and the head turns around
 * it. Unturned it points right; because y grows downwards, 90 degrees points down and -90 up.
 */
const arrowHead = (x, y, degrees) => at(x, y, 1, rotated(degrees, line('M-10-9L0 0l-10 9', ACCENT, 7)));

/**
 * The head's angle comes from the direction of the line. From (274, 70) to (274, 26) the
 * difference is (0, -44), which gives -90 degrees: an arrow that points up.
 */
export const arrow = (x1, y1, x2, y2) =>
  group(line(`M${x1} ${y1}L${x2} ${y2}`, ACCENT, 7), arrowHead(x2, y2, (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI));

/**
 * The shaft is drawn twice in the same opaque colour, which does not show; only the second head is
 * new.
 */
export const doubleArrow = (x1, y1, x2, y2) => group(arrow(x1, y1, x2, y2), arrow(x2, y2, x1, y1));

/** Turns clockwise when `to` is greater than `from`. */
export const turningArrow = (radius, from, to) =>
  group(line(arc(radius, from, to), ACCENT, 7), arrowHead(...polar(radius, to), to + (to > from ? 84 : -84)));

/**
 * The rays run from radius 19 to 30, outside the solid disc of 10 and across the edge of the halo.
 * `polar` returns a pair that the template joins with a comma, so the first ray reads
 * `M19,0L30,0`.
 */
export const flashing = (colour) =>
  group(
    faded(0.22, disc(0, 0, 27, colour)),
    disc(0, 0, 10, colour),
    [0, 45, 90, 135, 180, 225, 270, 315].map((angle) => line(`M${polar(19, angle)}L${polar(30, angle)}`, colour, 6)),
  );

/** Radio or sound waves that spread to the right. */
export const waves = (colour = ACCENT) => group([12, 26, 40].map((radius) => line(arc(radius, -36, 36), colour, 6)));

export const tick = group(disc(0, 0, 24, GREEN), line('M-11 1l8 8l14-17', WHITE, 7));
export const cross = group(disc(0, 0, 18, RED), line('M-7-7L7 7M7-7L-7 7', WHITE, 6));
export const touchPoint = group(faded(0.25, disc(0, 0, 18, ACCENT)), disc(0, 0, 10, ACCENT));
/**
 * The sector runs clockwise from twelve o'clock to (13.9, 8), which is four o'clock: a third of
 * the dial.
 */
export const clock = group(disc(0, 0, 26, INK), disc(0, 0, 20, WHITE), area('M0 0V-16A16 16 0 0 1 13.9 8z', ACCENT));
export const bolt = (colour) => area('M5-22l-19 25h12l-4 20l20-27H2z', colour);

/** A hand whose index finger touches the origin from the lower right. */
export const finger = rotated(
  -35,
  raised(
    (fill) =>
      area(
        'M-9 10a9 9 0 0 1 18 0v24q14-5 17 5q13-3 15 7q11 0 11 12v20q0 16-10 26v60H-6v-60l-24-34q-4-14 9-12l12 12z',
        fill,
      ),
    GREY,
  ),
  box(0, 11, 10, 12, 5, '#dfe7ec'),
);

/** Upright, 64 high; the plus pole is at the top unless `reversed`. */
export const battery = (reversed = false) =>
  rotated(
    reversed ? 180 : 0,
    box(0, -32, 11, 8, 2, INK),
    box(0, 1, 28, 62, 6, DARK),
    area('M-14-2v-22a6 6 0 0 1 6-6H8a6 6 0 0 1 6 6v22z', ACCENT),
    line('M-7-16H7M0-23v14M-6 18H6', WHITE, 5),
  );
/**
 * The two lie at x -18 and 18 with opposite poles, matching the slots and the signs of
 * `emptyBatteryBay`. Change them together.
 */
export const batteries = group(at(-18, 0, 1, battery()), at(18, 0, 1, battery(true)));

/**
 * The signs tell which way each battery goes: plus at the top on the left, plus at the bottom on
 * the right.
 */
export const emptyBatteryBay = group(
  box(0, 0, 78, 80, 10, INK),
  [-18, 18].map((x) => box(x, 0, 28, 66, 6, PALE)),
  line('M-25-17h14M-18-24v14M-24 18h12M12-18h12M11 17h14M18 10v14', INK, 5),
);
/**
 * Has the same 78 × 80 outline as the empty bay, so a scene can swap one for the other without
 * moving anything.
 */
export const filledBatteryBay = group(box(0, 0, 78, 80, 10, PALE), batteries);

/** Its tip is at the origin and points left. */
export const screw = group(
  area('M0 0l7-4h26v8H7z', GREY),
  line('M9-4l2 8M16-4l2 8M23-4l2 8', INK, 3),
  area('M31-11a10 11 0 0 1 10 9h-4v4h4a10 11 0 0 1-10 9z', ACCENT),
);

export const socket = group(
  raised((fill) => box(0, 0, 100, 100, 16, fill)),
  disc(0, 0, 36, HOLLOW),
  [-15, 15].map((x) => disc(x, 0, 7, '#2c353e')),
);

/** Its pins point right. */
export const mainsPlug = group(
  [-9, 9].map((y) => box(24, y, 24, 7, 3, GREY)),
  area('M-22-8l12-14h26v44h-26l-12-14z', ACCENT),
);

/**
 * A lever is 26 high in a slot from y -9 to 49. Its centre at 4 puts it flush with the top, for
 * on, and 36 flush with the bottom, for off. Scenes add an arrow in the same direction.
 */
export const fuseBox = (isOn) =>
  group(
    raised((fill) => box(0, 0, 124, 140, 14, fill)),
    at(0, -44, 0.85, bolt(isOn ? YELLOW : PALE)),
    box(0, 20, 104, 76, 8, DARK),
    [-34, 0, 34].map((x, index) =>
      group(box(x, 20, 22, 58, 5, PALE), box(x, isOn ? 4 : 36, 22, 26, 5, index === 2 ? ACCENT : WHITE)),
    ),
  );

export const manual = group(
  raised((fill) => box(0, 3, 104, 72, 6, fill), INK),
  area('M0-28q-22-12-46-6v64q24-6 46 4q22-10 46-4v-64q-24-6-46 6z', BODY),
  line('M0-26V30M-36-16h24M-36 0h24M-36 16h24M12 16h24', PALE, 5),
  disc(24, -19, 4, ACCENT),
  line('M24-8V4', ACCENT, 7),
);

/**
 * `screen` is placed from the phone's centre and is not clipped, so it has to keep within 32 to
 * each side and 58 up and down. A tick at (0, 28) with radius 24 ends at 52 and fits.
 */
export const phone = (...screen) =>
  group(
    raised((fill) => box(0, 0, 76, 136, 14, fill), DARK),
    box(0, 0, 64, 116, 8, WHITE),
    ...screen,
  );

export const electrician = group(
  area('M-44 70V52a30 30 0 0 1 30-30h28a30 30 0 0 1 30 30v18z', INK),
  at(0, 47, 0.85, bolt(YELLOW)),
  disc(0, -6, 25, BODY),
  area('M-27-14a27 27 0 0 1 54 0z', ACCENT),
  line('M-32-13h64', ACCENT, 7),
);

/**
 * The feet end about 27 below the origin. To stand on `floor`, whose top is at y 184, the pet at
 * full size is placed at y 157.
 */
export const pet = group(
  box(0, 0, 50, 22, 11, INK),
  line('M-18 4v20M-8 4v20M10 4v20M19 4v20M23-4q14-4 12-20', INK, 7),
  disc(-28, -13, 12, INK),
  area('M-39-18l1-14l10 8l9-8l2 14z', INK),
);

/**
 * The legs end 33 below the origin, which puts the sofa on the floor at y 150 in full size, or at
 * 156 with scale 0.85.
 */
export const sofa = group(
  box(0, -16, 96, 44, 12, GREY),
  box(0, 10, 104, 24, 6, PALE),
  [-52, 52].map((x) => group(box(x, 4, 18, 42, 8, GREY), box(x, 28, 8, 10, 2, INK))),
);

export const sun = group(
  disc(0, 0, 14, GREY),
  [0, 45, 90, 135, 180, 225, 270, 315].map((angle) => line(`M${polar(22, angle)}L${polar(28, angle)}`, GREY, 5)),
);

export const radiator = group(
  raised((fill) => box(0, 0, 72, 44, 8, fill)),
  line('M-22-11v22M-7-11v22M8-11v22M23-11v22', PALE),
  line('M-18-30q-6-6 0-12M0-30q-6-6 0-12M18-30q-6-6 0-12', GREY, 5),
);

/** A door leaf, hinged at the left. */
export const door = (isOpen) =>
  group(
    box(0, 0, 104, 176, 0, GREY),
    box(0, 5, 84, 166, 0, INK),
    area(isOpen ? 'M-42-78l56 16v166l-56-16z' : 'M-42-78h84V88h-84z', BODY),
    line(isOpen ? 'M4 20l-14-4' : 'M32 10H16', INK, 7),
  );

// Backgrounds, in canvas coordinates.
export const ceiling = group(box(150, 12, 300, 24, 0, GREY), box(150, 26, 300, 5, 0, PALE));
/**
 * The top edge is at 192 - 8 = 184; whatever stands in a room is placed to end there.
 */
export const floor = box(150, 192, 300, 16, 0, GREY);
export const sideWall = box(10, 100, 20, 200, 0, GREY);
/**
 * The walls meet at x 150 and reach the floor at y 166. Only the right wall is shaded, which is
 * what makes the edge visible.
 */
export const corner = group(
  faded(0.14, area('M150 0h150v200L150 166z', '#24313c')),
  area('M0 200l150-34l150 34z', GREY),
);
/**
 * Bricks of 100 × 40: the upright joints shift by 50 from one course to the next.
 */
export const brickWall = line(
  'M0 40h300M0 80h300M0 120h300M0 160h300M50 0v40M150 0v40M250 0v40M100 40v40M200 40v40M50 80v40M150 80v40M250 80v40M100 120v40M200 120v40M50 160v40M150 160v40M250 160v40',
  '#c3cdd5',
  5,
);
/**
 * The metal strip is 30 high on a base of 48, which leaves a lip of 9 above and below.
 */
export const rail = group(box(150, 100, 300, 48, 0, PALE), box(150, 100, 300, 30, 0, METAL));
