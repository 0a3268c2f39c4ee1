// The scene of each guide picture, by its path under src/assets/guides.
// To use a manufacturer's picture, overwrite the file and delete its row here.
import * as device from './devices.mjs';
import { picture, YELLOW } from './shapes.mjs';
import * as step from './steps.mjs';

export { CANVAS } from './shapes.mjs';

/** Points on a device's front. */
const LOCK_HOLE = [-20, -48];
/**
 * Relative to the module's centre, and near its left side because `markedButton` adds an arrow
 * that starts 70 further left. Drawn at x 176 and scale 1.2, that tail lands at 176 + 1.2 × (-62 -
 * 70) = 17.6, just inside the canvas.
 */
const IO_RESET = [-62, 0];
/**
 * Devices are drawn around the origin, so this is the middle of any front.
 */
const CENTRE = [0, 0];

/**
 * The keys become file names, so they have to match the names of the images. The set starts at
 * `img1` and leaves `img0` free for the step that powers each device.
 */
const searchLedJoined = { img1: step.searching, img2: step.ledFlashes, img3: step.joined };
const byManual = {
  img0: step.openCasing,
  img1: step.insertBatteries,
  img2: step.searchByManual,
  img3: step.shownInApp,
};
/**
 * `img2` has to come after the spread: the later key wins, so the flashing LED is shown on the
 * back and not on the front. Placed before the spread, it would be overwritten by `ledFlashes`.
 */
const detector = { img0: step.twistOffAndPullStrip, ...searchLedJoined, img2: step.backLedFlashes };
const motion = { img0: step.openAndInsertBatteries, ...searchLedJoined };
const plug = { img0: step.plugIntoSocket, ...searchLedJoined };

/**
 * Each row is a pair of a device and its scenes. The row's key becomes a folder, each scene's key
 * a file name, and each scene is called with the device as its one argument. Numbers may have
 * gaps, as in `develcoSmartRelay` with `img3` alone, since a picture is made per key and nothing
 * counts them.
 */
const pairingInstructions = {
  climaxIndoorSiren: [
    device.strobeSiren,
    { img0: step.connectToPower, img1: step.searchByManual, img2: step.shownInApp },
  ],
  climaxKeypad: [device.displayKeypad, byManual],
  climaxPetImmuneSensor: [device.cornerSensor, byManual],
  danalock: [
    device.motorLock,
    {
      img0: step.lockOnOpenDoor,
      // Wrapped because the scene also needs a point, while the table's scenes get the device
      // alone. `pressButton` draws the device at (96, 100) without scaling, so the finger lands at
      // (76, 52).
      img1: (lock) => step.pressToSearch(lock, LOCK_HOLE),
      // Takes the same point as `img1`, so that both pictures mark the same spot on the lock.
      img2: (lock) => step.pressThreeTimes(lock, LOCK_HOLE),
      img3: step.lockTestedWithOpenDoor,
    },
  ],
  develcoAirQualitySensor: [device.airSensor, { img0: step.openCasing, img1: step.ledFlashes }],
  develcoElkoThermostat: [device.thermostat, { img0: step.searchByManual }],
  develcoHeatSensor: [device.heatDetector, detector],
  develcoHumiditySensor: [
    device.humiditySensor,
    { img1: step.pushSwitchAndOpen, img2: step.insertBatteriesAndSearch, img3: step.joined, img4: step.closeCasing },
  ],
  develcoMotionSensor: [device.motionSensor, motion],
  develcoPanicButton: [device.panicButton, { img0: (button) => step.pressToSearch(button, CENTRE) }],
  develcoSmartKeypad: [device.keypad, { img0: (keypad) => step.ledFlashes(keypad, YELLOW) }],
  develcoSmartPlugMiniSchuko: [device.plug, plug],
  develcoSmartRelay: [device.relay, { img3: step.ledFlashes }],
  develcoSmartSiren: [device.siren, { img0: step.ledFlashes }],
  develcoSmokeSensor: [device.smokeDetector, detector],
  develcoWaterLeakSensor: [
    device.leakSensor,
    {
      img0: step.nearGateway,
      img1: step.liftCover,
      img2: step.insertBatteries,
      img3: step.searchingWithLed,
      img4: step.joined,
    },
  ],
  develcoWindowSensor: [
    device.windowSensor,
    {
      img1: step.openCasing,
      img2: step.insertBatteriesAndSearch,
      // The point is 6 above the sensor's centre. `holdButton` draws the device at (150, 96), so
      // it is touched at (150, 90) on the canvas.
      img3: (sensor) => step.holdButton(sensor, [0, -6]),
      img4: step.joined,
      img5: step.closeCasing,
    },
  ],
  dovralSmartPlug: [device.guardedPlug, plug],
  fireangelSmokeSensor: [device.slottedDetector, { img1: step.checkModule, img2: step.shownInApp }],
  fireangelSmokeSensorSMF: [device.mainsDetector, { img1: step.installedByElectrician, img2: step.shownInApp }],
  grovantDoorLock: [device.knobLock, { img2: step.removeBatteries, img1: step.insertModule }],
  idLock: [device.wideLock, { img: step.lockOnOpenDoor }],
  ioModule: [device.ioModule, { img: (module) => step.markedButton(module, IO_RESET) }],
  namronDimmer: [device.dimmer, { img1: step.searchByManual }],
  namronExtensionCord: [device.extensionCord, { img1: step.plugInAndSearch }],
  namronHeatingPanel: [device.heatingPanel, { img1: step.searchByManual }],
  petMotionSensor: [device.petSensor, motion],
};

/**
 * Rows have the same form as above. `ioModule` and `namronHeatingPanel` reuse the rows of the
 * pairing table, so a change there also changes the picture here, and this table has to be defined
 * after that one.
 */
const installationGuides = {
  climaxKeypad: [device.displayKeypad, { img1a: step.frontSide, img1b: step.backSide }],
  climaxPetImmuneSensor: [
    device.cornerSensor,
    { img1a: step.frontSide, img1b: step.batteryBay, img2: step.screwToWall },
  ],
  develcoAirQualitySensor: [
    device.airSensor,
    { img1: step.openCasing, img2: step.ledFlashes, img3: step.freeAirflow, img4: step.awayFromHeatAndSun },
  ],
  develcoElkoThermostat: [device.thermostat, { img1: step.searchByManual }],
  develcoHeatSensor: [
    device.heatDetector,
    { img1: step.twistOffAndPullStrip, img2: step.ledFlashes, img3: step.screwToCeiling, img4: step.twistOntoCeiling },
  ],
  develcoHumiditySensor: [
    device.humiditySensor,
    { img1: step.pushSwitchAndOpen, img2: step.ledFlashes, img3: step.screwToWall, img4: step.awayFromHeatAndSun },
  ],
  develcoMotionSensor: [
    device.motionSensor,
    {
      img0: step.openAndInsertBatteries,
      img1: step.ledFlashes,
      img3: step.flatOnWall,
      img4: step.inCorner,
      img5: step.overlookRoom,
    },
  ],
  develcoPanicButton: [device.panicButton, { img0: (button) => step.holdButton(button, CENTRE) }],
  develcoSmartCable: [
    device.smartCable,
    { img1: step.switchPowerOff, img2: step.keepDry, img3: step.openCableCover, img4: step.installedByElectrician },
  ],
  develcoSmartKeypad: [device.keypad, { img1: step.openCasing, img2: step.insertBatteries, img3: step.besideEntrance }],
  develcoSmartPlugMiniSchuko: [device.plug, { img1: step.plugIntoSocket, img2: step.ledFlashes }],
  develcoSmartPlugMiniUK: [
    device.britishPlug,
    { img1: step.ledFlashes, img2: (plug) => step.holdButton(plug, plug.led) },
  ],
  develcoSmartRelay: [
    device.relay,
    { img1: step.switchPowerOff, img2: step.fastenToRail, img3: step.switchPowerOn, img4: step.ledFlashes },
  ],
  develcoSmartSiren: [device.siren, { img1: step.connectToPower, img2: step.joined, img3: step.screwToWall }],
  develcoSmokeSensor: [
    device.smokeDetector,
    { img1: step.twistOffAndPullStrip, img2: step.ledFlashes, img3: step.placeOnCeiling, img4: step.twistOntoCeiling },
  ],
  develcoWaterLeakSensor: [
    device.leakSensor,
    { img1: step.liftCover, img2: step.insertBatteries, img3: step.ledFlashes },
  ],
  develcoWindowSensor: [
    device.windowSensor,
    { img1: step.openCasing, img2: step.ledFlashes, img3: step.contactOnDoor, img4: step.testContact },
  ],
  dovralSmartPlug: [device.guardedPlug, { img1: step.plugIntoSocket, img2: step.ledFlashes }],
  EMINorwegianHAN: [device.meterReader, { img1: step.ledFlashes }],
  fireangelSmokeSensor: [device.slottedDetector, { img1: step.placeOnCeiling }],
  fireangelSmokeSensorSMF: [device.mainsDetector, { img1: step.placeOnCeilingByElectrician }],
  idLock: [device.wideLock, { img: step.mountingOnTheWeb }],
  ioModule: pairingInstructions.ioModule,
  namronDimmer: [device.dimmer, { img1: step.measured, img2: step.installedByElectrician }],
  namronHeatingPanel: pairingInstructions.namronHeatingPanel,
  petMotionSensor: [
    device.petSensor,
    {
      img0: step.openAndInsertBatteries,
      img1: step.ledFlashes,
      img2: step.screwToWall,
      img3: step.screwIntoCorner,
      img4: step.frontOnInCorner,
      img5: step.awayFromClimbingPets,
      img6: step.uprightAbovePets,
    },
  ],
};

/**
 * Flattens the two tables into one list, with paths such as
 * `pairingInstructions/climaxIndoorSiren/img0.png`. The two outer levels need `flatMap`, as each
 * returns a list; the innermost returns one object per scene. The path ends in .png, but `svg`
 * holds SVG markup as text. All pictures are drawn when the module loads, so a misspelt `step.`
 * name in a table throws a TypeError on import, when the undefined scene is called.
 */
export const guidePictures = Object.entries({ pairingInstructions, installationGuides }).flatMap(([kind, guides]) =>
  Object.entries(guides).flatMap(([guide, [subject, scenes]]) =>
    Object.entries(scenes).map(([name, scene]) => ({
      path: `${kind}/${guide}/${name}.png`,
      svg: picture(scene(subject)),
    })),
  ),
);
