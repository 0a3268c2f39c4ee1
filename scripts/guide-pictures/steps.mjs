// The scenes of the guide pictures. Most take a device and return the content of a 300 × 200 canvas.
import { back, gateway, screwHoles } from './devices.mjs';
import * as part from './parts.mjs';
import {
  ACCENT,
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
  INK,
  line,
  PALE,
  RED,
  raised,
  rotated,
  WHITE,
} from './shapes.mjs';

/**
 * `device.led` is a point in the device's own coordinates. Grouping the light with the front lets
 * the caller's `at` move and scale both together, and drawing it last keeps it on top.
 */
const withLed = (device, light) => group(device.front, at(...device.led, 1, light));
/**
 * The point counts in the surrounding group: the canvas in `joined`, the phone's screen in
 * `shownInApp`.
 */
const tickAt = (x, y) => at(x, y, 1, part.tick);

// Casing and batteries

export const openCasing = (device) =>
  group(
    at(68, 100, 0.72, back(device, part.emptyBatteryBay)),
    at(232, 100, 0.72, device.front),
    part.arrow(132, 100, 168, 100),
  );

/**
 * Mirrors `openCasing`: the halves keep their places, but the bay is filled and the arrow points
 * from the front to the back.
 */
export const closeCasing = (device) =>
  group(
    at(68, 100, 0.72, back(device, part.filledBatteryBay)),
    at(232, 100, 0.72, device.front),
    part.arrow(168, 100, 132, 100),
  );

/**
 * The cover is drawn after the back because the two overlap; the arrow rises at 45 degrees to show
 * it being lifted.
 */
export const liftCover = (device) =>
  group(
    at(120, 134, 0.7, back(device, part.emptyBatteryBay)),
    at(196, 58, 0.64, device.front),
    part.arrow(212, 168, 262, 118),
  );

/**
 * The switch belongs to the back, at y 72 in device coordinates, which is 90 + 0.72 × 72 = 142 on
 * the canvas. The finger is placed separately at (76, 144), so it has to follow whenever the back
 * is moved or scaled.
 */
export const pushSwitchAndOpen = (device) =>
  group(
    at(72, 90, 0.72, back(device, part.emptyBatteryBay), box(0, 72, 40, 18, 7, ACCENT)),
    at(236, 90, 0.68, device.front),
    part.arrow(138, 90, 174, 90),
    at(76, 144, 0.7, part.finger),
  );

export const insertBatteries = (device) =>
  group(
    at(90, 100, 0.98, back(device, part.emptyBatteryBay)),
    part.arrow(206, 100, 174, 100),
    at(252, 100, 1, part.batteries),
  );

/**
 * Two actions in one picture: the lower arrow leads from the back to the removed front, and the
 * upright one beside the batteries points down to the bay.
 */
export const openAndInsertBatteries = (device) =>
  group(
    at(84, 134, 0.72, back(device, part.emptyBatteryBay)),
    at(244, 72, 0.62, device.front),
    part.arrow(146, 124, 186, 98),
    at(70, 38, 0.75, part.batteries),
    part.arrow(118, 22, 118, 64),
  );

/** Twist off the mounting plate, counterclockwise, and pull the battery strip. */
export const twistOffAndPullStrip = (device) =>
  group(
    at(78, 108, 0.66, disc(0, 0, 86, GREY), device.front),
    at(78, 108, 1, part.turningArrow(70, -30, -140)),
    at(220, 122, 0.74, back(device, box(0, 4, 80, 42, 8, PALE), at(0, 4, 1, rotated(90, part.battery())))),
    box(250, 86, 13, 66, 3, ACCENT),
    part.arrow(274, 70, 274, 26),
  );

export const backSide = (device) => at(150, 100, 1.1, back(device, screwHoles));
export const batteryBay = (device) => at(150, 100, 1.1, back(device, part.filledBatteryBay));
/**
 * Has the same place and scale as `backSide` and `batteryBay`, so that guides that show front and
 * back as a pair, `img1a` and `img1b`, get them in equal size.
 */
export const frontSide = (device) => at(150, 100, 1.1, device.front);

// Power

export const plugIntoSocket = (device) =>
  group(at(76, 100, 0.8, device.front), part.arrow(146, 100, 182, 100), at(240, 100, 0.88, part.socket));

/**
 * The cable ends at x 146, just inside the plug, whose left edge is at 164 - 0.9 × 22 = 144. It is
 * drawn first so that the device and the plug cover its ends.
 */
export const connectToPower = (device) =>
  group(
    line('M80 100q40 60 56 0h10', INK, 7),
    at(62, 84, 0.66, device.front),
    at(164, 100, 0.9, part.mainsPlug),
    at(248, 100, 0.8, part.socket),
    part.arrow(148, 56, 192, 56),
    at(180, 166, 0.55, part.manual),
  );

/**
 * Ignores the device that the tables pass. The arrow points down, the way the levers of
 * `fuseBox(false)` have moved.
 */
export const switchPowerOff = () =>
  group(at(76, 104, 1, part.electrician), at(196, 100, 0.95, part.fuseBox(false)), part.arrow(276, 92, 276, 150));

export const switchPowerOn = (device) =>
  group(at(66, 100, 0.8, device.front), at(196, 100, 0.95, part.fuseBox(true)), part.arrow(276, 150, 276, 92));

export const installedByElectrician = (device) =>
  group(at(62, 96, 0.72, device.front), at(162, 96, 0.9, part.electrician), at(252, 110, 0.7, part.manual));

// Pairing

export const nearGateway = (device) =>
  group(at(68, 100, 0.7, device.front), part.doubleArrow(130, 110, 174, 110), at(236, 100, 0.68, gateway.front));

/**
 * The largest wave reaches 40 to the right of x 128, so it ends at 168, between the device and the
 * gateway.
 */
export const searching = (device) =>
  group(at(68, 100, 0.72, device.front), at(128, 100, 1, part.waves()), at(236, 100, 0.68, gateway.front));

/**
 * Lays the light over the finished scene, so its `at(68, 100, 0.72)` has to repeat the device's
 * placement in `searching`. An LED at [10, 20], for instance, would land at (75.2, 114.4). If only
 * one of the two is changed, the light leaves the device.
 */
export const searchingWithLed = (device) =>
  group(searching(device), at(68, 100, 0.72, at(...device.led, 1, part.flashing(RED))));

export const insertBatteriesAndSearch = (device) =>
  group(
    at(72, 132, 0.72, back(device, part.emptyBatteryBay)),
    at(58, 36, 0.75, part.batteries),
    part.arrow(106, 22, 106, 62),
    at(134, 126, 1, part.waves()),
    at(240, 120, 0.62, gateway.front),
  );

/** The text refers to the manual for how the search is started. */
export const searchByManual = (device) =>
  group(
    at(70, 82, 0.72, device.front),
    at(132, 76, 1, part.waves()),
    at(238, 74, 0.62, gateway.front),
    at(158, 160, 0.75, part.manual),
  );

/**
 * The default colour lets the tables pass this scene as it is; a device with another LED colour
 * needs a wrapper, as the keypad has for yellow.
 */
export const ledFlashes = (device, colour = RED) => at(150, 100, 1.05, withLed(device, part.flashing(colour)));

/**
 * Here the light has a fixed place on the back, at y -26 above the battery, instead of
 * `device.led`, which is a point on the front. On the canvas that is (120, 73), so the fingertip
 * at (128, 80) rests beside it.
 */
export const backLedFlashes = (device) =>
  group(
    at(120, 100, 1.05, back(device, at(0, 28, 1, rotated(90, part.battery())), at(0, -26, 1, part.flashing(RED)))),
    at(128, 80, 0.9, part.finger),
    at(250, 56, 1, part.clock),
  );

/** `button` is a point on the device's front. */
export const holdButton = (device, button) =>
  group(
    at(150, 96, 1, withLed(device, part.flashing(RED)), at(...button, 1, part.touchPoint, rotated(-45, part.finger))),
    at(40, 44, 1, part.clock),
  );

/**
 * `button` is in device coordinates, whereas `extras` are in canvas coordinates and are drawn on
 * top. They have to be spread: `group` flattens one level, so the array of dots from
 * `pressThreeTimes` is joined properly, but one level deeper it would become text with commas.
 */
export const pressButton = (device, button, ...extras) =>
  group(at(96, 100, 1, device.front, at(...button, 1, part.touchPoint, part.finger)), ...extras);

export const pressToSearch = (device, button) =>
  group(pressButton(device, button), at(170, 62, 0.9, part.waves()), at(254, 58, 0.48, gateway.front));

/**
 * One dot for each press. They are 34 apart and 31 wide at this scale, so they stay separate.
 */
export const pressThreeTimes = (device, button) =>
  pressButton(
    device,
    button,
    [196, 230, 264].map((x) => at(x, 50, 0.85, part.touchPoint)),
    at(240, 130, 0.75, part.manual),
  );

/**
 * The line is drawn first, so that the device and the gateway cover its ends and the tick sits on
 * it.
 */
export const joined = (device) =>
  group(
    line('M70 100H230', GREEN, 7),
    at(66, 100, 0.72, device.front),
    at(238, 86, 0.64, gateway.front),
    tickAt(154, 100),
  );

/**
 * The device appears twice: as itself, and small on the screen, where the scales multiply to 1.1 ×
 * 0.32 = 0.35.
 */
export const shownInApp = (device) =>
  group(at(88, 100, 0.85, device.front), at(226, 100, 1.1, part.phone(at(0, -24, 0.32, device.front), tickAt(0, 28))));

// Mounting

export const screwToWall = (device) =>
  group(
    part.brickWall,
    at(110, 100, 0.95, back(device, screwHoles)),
    [68, 132].map((y) => group(at(224, y, 1.2, part.screw), part.arrow(210, y, 140, y))),
  );

/**
 * The screws at y 55 and 109 lie evenly around the device's centre at 82, so the three values move
 * together.
 */
export const screwIntoCorner = (device) =>
  group(
    part.corner,
    at(150, 82, 0.8, back(device, screwHoles)),
    [55, 109].map((y) => group(at(236, y, 1.1, part.screw), part.arrow(226, y, 174, y))),
  );

export const flatOnWall = (device) => group(part.brickWall, at(150, 100, 0.9, device.front));
/**
 * Uses the same place and scale as `screwIntoCorner`, so the device does not jump between the two
 * pictures of a guide.
 */
export const inCorner = (device) => group(part.corner, at(150, 82, 0.8, device.front));

/**
 * The back already hangs in the corner with its batteries in; the arrow points from the side of
 * the loose front towards it.
 */
export const frontOnInCorner = (device) =>
  group(
    part.corner,
    at(150, 74, 0.62, back(device, part.filledBatteryBay)),
    at(50, 118, 0.62, device.front),
    part.arrow(76, 52, 106, 52),
  );

/**
 * The door is 176 high, so its centre at y 96 puts the foot at 184, the top of the floor. The
 * screws lie 17 above and below the centre of the back.
 */
export const besideEntrance = (device) =>
  group(
    part.floor,
    at(90, 96, 1, part.door(false)),
    at(204, 92, 0.5, back(device, screwHoles)),
    [75, 109].map((y) => at(240, y, 1, part.screw)),
  );

/** A mounting plate or a detector under the ceiling, seen from the side. */
const plateOnCeiling = box(150, 34, 120, 14, 5, INK);
/**
 * The flat top is 18 above the origin. At y 46 and scale 0.9 it comes to about 30, close under the
 * ceiling, which ends at 28.5.
 */
const detectorFromSide = raised((fill) => area('M-62-18H62v14q0 28-30 28h-64q-30 0-30-28z', fill));
/**
 * Kept apart from the detector because `raised` draws its shape twice, and the slots belong on the
 * body but not in its shadow. They have to be drawn after it, or the body would cover them.
 */
const slots = line('M-34 0v10M-17 0v10M0 0v10M17 0v10M34 0v10', INK);

/**
 * The screw's tip points left by itself; turned by 90 degrees it points up. The device is not
 * drawn, since only its plate is fastened here.
 */
export const screwToCeiling = () =>
  group(
    part.ceiling,
    plateOnCeiling,
    [114, 186].map((x) => group(at(x, 112, 1.3, rotated(90, part.screw)), part.arrow(x, 98, x, 56))),
  );

/**
 * `plateOnCeiling` is already centred at x 150, so the inner shift of -150 brings it to zero
 * before the outer one moves it to 66. On the right, the same movement is seen from the front: the
 * arrow runs from -140 to -30, clockwise, the reverse of `twistOffAndPullStrip`.
 */
export const twistOntoCeiling = (device) =>
  group(
    part.ceiling,
    at(66, 0, 1, at(-150, 0, 1, plateOnCeiling)),
    at(66, 128, 0.85, detectorFromSide, slots),
    part.arrow(66, 100, 66, 56),
    at(214, 124, 0.64, device.front),
    at(214, 124, 1, part.turningArrow(66, -140, -30)),
  );

/**
 * The double arrow marks the distance to keep from the wall: it runs from 32 to 112, between the
 * wall's edge at 20 and the detector's at about 124.
 */
export const placeOnCeiling = () =>
  group(
    part.ceiling,
    part.sideWall,
    at(180, 46, 0.9, detectorFromSide, slots),
    part.doubleArrow(32, 52, 112, 52),
    at(170, 140, 0.9, part.manual),
  );

export const placeOnCeilingByElectrician = () =>
  group(
    part.ceiling,
    part.sideWall,
    at(180, 46, 0.9, detectorFromSide, slots),
    part.doubleArrow(32, 52, 112, 52),
    at(110, 136, 0.92, part.electrician),
    at(226, 144, 0.8, part.manual),
  );

/**
 * Has to come first in a scene. Although faint, it would otherwise tint the wall, the furniture
 * and the device.
 */
const detectionZone = (path) => faded(0.22, area(path, ACCENT));

/**
 * The zone starts at the device and widens to the right edge, down to the floor at 30 + 154 = 184.
 * The upright double arrow stands for the mounting height.
 */
export const overlookRoom = (device) =>
  group(
    detectionZone('M44 44L300 30v154H110z'),
    part.sideWall,
    part.floor,
    at(42, 44, 0.38, device.front),
    part.doubleArrow(42, 86, 42, 172),
    at(226, 156, 0.85, part.sofa),
  );

/**
 * The pet's feet end at about y 115 and the sofa's back begins at 112, so it stands on the sofa,
 * level with the zone that a sensor on the wall would watch.
 */
export const awayFromClimbingPets = (device) =>
  group(
    part.sideWall,
    part.floor,
    at(48, 50, 0.45, device.front),
    at(130, 150, 1, part.sofa),
    at(130, 88, 1, part.pet),
    at(214, 70, 1.3, part.cross),
  );

/**
 * The lower edge of the zone falls from (50, 50) to (300, 118), and the pet's ears reach only up
 * to 157 - 32 = 125, so it stays below the zone at any x. Keep that gap when moving either.
 */
export const uprightAbovePets = (device) =>
  group(
    detectionZone('M50 50L300 14v104z'),
    part.sideWall,
    part.floor,
    at(48, 50, 0.45, device.front),
    at(190, 157, 1, part.pet),
    at(66, 130, 0.85, part.tick),
  );

export const awayFromHeatAndSun = (device) =>
  group(
    at(70, 100, 0.7, device.front),
    part.doubleArrow(134, 100, 184, 100),
    at(232, 48, 1, part.sun),
    at(232, 158, 1, part.radiator),
    [34, 126].map((y) => at(274, y, 0.9, part.cross)),
  );

/**
 * Three wavy lines enter on the left and three arrows leave on the right, at the same heights, so
 * the air seems to pass through the device.
 */
export const freeAirflow = (device) =>
  group(
    at(150, 100, 0.8, device.front),
    [64, 100, 136].map((y) => group(line(`M20 ${y}q14-12 28 0t28 0`, ACCENT), part.arrow(228, y, 278, y))),
  );

// Scenes of one device

const contact = group(
  raised((fill) => box(0, 0, 22, 60, 8, fill), DARK),
  disc(0, 18, 4, PALE),
);
const magnet = box(0, 0, 14, 44, 6, ACCENT);

/**
 * The contact sits on the frame, which begins at x 170, and the magnet on the door leaf, which
 * ends at 168. The arrows show that the two have to face each other closely.
 */
export const contactOnDoor = () =>
  group(
    box(196, 100, 52, 200, 0, GREY),
    box(84, 100, 168, 200, 0, BODY),
    line('M140 168H96', INK, 10),
    at(196, 76, 1.6, contact),
    at(150, 76, 1.6, magnet),
    part.arrow(80, 76, 126, 76),
    part.arrow(274, 76, 230, 76),
  );

/**
 * The contact and the magnet are placed in the door's coordinates and scale with it: x 48 is on
 * the right post, between 42 and 52, and x 6 is near the free edge of the open leaf at 14. They
 * are therefore apart, and the phone shows the open door.
 */
export const testContact = () =>
  group(
    at(84, 96, 0.95, part.door(true), at(48, -48, 0.7, contact), at(6, -36, 0.7, magnet)),
    part.doubleArrow(104, 150, 160, 150),
    at(236, 100, 1.1, part.phone(at(0, -22, 0.3, part.door(true)), at(0, 32, 0.8, part.tick))),
  );

export const lockOnOpenDoor = (device) =>
  group(at(72, 96, 0.95, part.door(true)), at(192, 76, 0.72, device.front), at(246, 158, 0.7, part.manual));

export const lockTestedWithOpenDoor = (device) =>
  group(at(62, 96, 0.9, part.door(true)), at(156, 100, 0.6, device.front), at(252, 100, 0.9, part.phone(tickAt(0, 0))));

/**
 * The white triangle on the disc is a play button, with two lines of text below: the guide is
 * watched online.
 */
export const mountingOnTheWeb = (device) =>
  group(
    at(88, 100, 0.85, device.front),
    at(
      226,
      100,
      1.1,
      part.phone(disc(0, -18, 22, ACCENT), area('M-7-29l18 11l-18 11z', WHITE), line('M-20 22h40M-20 38h28', PALE)),
    ),
  );

/**
 * Arranged as in `insertBatteries`, with the arrow pointing away from the bay.
 */
export const removeBatteries = (device) =>
  group(
    at(90, 100, 0.98, back(device, part.emptyBatteryBay)),
    part.arrow(158, 100, 200, 100),
    at(252, 100, 1, part.batteries),
  );

const radioModule = group(box(0, 0, 44, 34, 6, ACCENT), at(-14, 0, 0.55, part.waves(WHITE)));

/**
 * The slot's centre is at 100 - 0.98 × 40 = 61, level with the arrow and the module at y 60. The
 * bay is moved down by 20 and made smaller to leave room for it.
 */
export const insertModule = (device) =>
  group(
    at(76, 100, 0.98, back(device, at(0, 20, 0.9, part.emptyBatteryBay), box(0, -40, 48, 28, 6, INK))),
    part.arrow(196, 60, 138, 60),
    at(240, 60, 1.3, radioModule),
    at(224, 146, 0.8, part.manual),
  );

/**
 * `casing` is a function of the fill. Called with plain grey and given screw holes, it serves as
 * the mounting plate taken off the back.
 */
export const checkModule = (device) =>
  group(
    at(82, 100, 0.85, back(device, radioModule)),
    at(246, 62, 0.55, device.casing(GREY), screwHoles),
    part.arrow(156, 82, 192, 70),
    at(226, 156, 0.75, part.manual),
  );

export const keepDry = (device) =>
  group(
    at(100, 100, 1, device.front),
    at(222, 100, 1.6, area('M0-36c11 18 26 31 26 46a26 26 0 0 1-52 0c0-15 15-28 26-46z', GREY)),
    at(256, 134, 1.2, part.cross),
  );

/**
 * The cable runs from y -10 to 210, so its round ends fall outside the canvas and it seems to
 * continue. `device.casing` is passed uncalled, because `raised` calls it once for the shadow and
 * once for the body.
 */
export const openCableCover = (device) =>
  group(
    line('M52-10V210', INK, 14),
    at(52, 100, 0.9, back(device)),
    at(160, 100, 0.9, raised(device.casing), disc(0, -12, 20, PALE)),
    part.arrow(92, 100, 120, 100),
    at(250, 98, 0.9, part.electrician),
  );

export const fastenToRail = (device) =>
  group(part.rail, at(104, 100, 0.95, device.front), part.arrow(20, 48, 52, 76), at(232, 150, 0.85, part.manual));

/**
 * Both measuring arrows are 128 long and centred on the device at (136, 86), from 72 to 200 across
 * and from 22 to 150 down.
 */
export const measured = (device) =>
  group(at(136, 86, 0.9, device.front), part.doubleArrow(72, 178, 200, 178), part.doubleArrow(232, 22, 232, 150));

/**
 * The arrow stops 28 to the left of the button, which leaves 10 free beside the touch point's halo
 * of 18.
 */
export const markedButton = (device, button) =>
  at(176, 100, 1.2, device.front, at(...button, 1, part.touchPoint, part.arrow(-70, 0, -28, 0)));

/**
 * The cable is drawn first and ends at x 86, under the plug's left edge at about 84. The pins
 * reach 127 and the socket begins at 137, so the plug is seen just before it goes in.
 */
export const plugInAndSearch = (device) =>
  group(
    line('M40 130V60h46', INK, 8),
    at(100, 140, 0.9, device.front),
    at(100, 60, 0.75, part.mainsPlug),
    at(170, 56, 0.66, part.socket),
    at(250, 64, 0.62, part.manual),
    at(206, 142, 1, part.waves()),
  );
