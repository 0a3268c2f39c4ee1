/*
 * Maps the picture names used by the installation and pairing guides to their bundled images. Each
 * picture needs its own import, because the React Native bundler has to see asset paths as
 * literals and cannot load one from a path put together at run time. The import names start with
 * `installation` or `pairing` since both trees reuse the same folder and file names, as with
 * develcoHeatSensor/img1.png. Adding a picture takes an import and an entry in `guidePictures`,
 * and `GuidePictureName` then follows by itself. The key is the name a page gives and need not
 * equal the import path: four keys, for namronHeatingPanel and grovantDoorLock, end in .jpg while
 * their imports are .png files.
 */
import type { ImageSourcePropType } from 'react-native';
import installationClimaxKeypad1a from './installationGuides/climaxKeypad/img1a.png';
import installationClimaxKeypad1b from './installationGuides/climaxKeypad/img1b.png';
import installationClimaxPetImmuneSensor1a from './installationGuides/climaxPetImmuneSensor/img1a.png';
import installationClimaxPetImmuneSensor1b from './installationGuides/climaxPetImmuneSensor/img1b.png';
import installationClimaxPetImmuneSensor2 from './installationGuides/climaxPetImmuneSensor/img2.png';
import installationDevelcoAirQualitySensor1 from './installationGuides/develcoAirQualitySensor/img1.png';
import installationDevelcoAirQualitySensor2 from './installationGuides/develcoAirQualitySensor/img2.png';
import installationDevelcoAirQualitySensor3 from './installationGuides/develcoAirQualitySensor/img3.png';
import installationDevelcoAirQualitySensor4 from './installationGuides/develcoAirQualitySensor/img4.png';
import installationDevelcoElkoThermostat1 from './installationGuides/develcoElkoThermostat/img1.png';
import installationDevelcoHeatSensor1 from './installationGuides/develcoHeatSensor/img1.png';
import installationDevelcoHeatSensor2 from './installationGuides/develcoHeatSensor/img2.png';
import installationDevelcoHeatSensor3 from './installationGuides/develcoHeatSensor/img3.png';
import installationDevelcoHeatSensor4 from './installationGuides/develcoHeatSensor/img4.png';
import installationDevelcoHumiditySensor1 from './installationGuides/develcoHumiditySensor/img1.png';
import installationDevelcoHumiditySensor2 from './installationGuides/develcoHumiditySensor/img2.png';
import installationDevelcoHumiditySensor3 from './installationGuides/develcoHumiditySensor/img3.png';
import installationDevelcoHumiditySensor4 from './installationGuides/develcoHumiditySensor/img4.png';
import installationDevelcoMotionSensor0 from './installationGuides/develcoMotionSensor/img0.png';
import installationDevelcoMotionSensor1 from './installationGuides/develcoMotionSensor/img1.png';
import installationDevelcoMotionSensor3 from './installationGuides/develcoMotionSensor/img3.png';
import installationDevelcoMotionSensor4 from './installationGuides/develcoMotionSensor/img4.png';
import installationDevelcoMotionSensor5 from './installationGuides/develcoMotionSensor/img5.png';
import installationDevelcoPanicButton0 from './installationGuides/develcoPanicButton/img0.png';
import installationDevelcoSmartCable1 from './installationGuides/develcoSmartCable/img1.png';
import installationDevelcoSmartCable2 from './installationGuides/develcoSmartCable/img2.png';
import installationDevelcoSmartCable3 from './installationGuides/develcoSmartCable/img3.png';
import installationDevelcoSmartCable4 from './installationGuides/develcoSmartCable/img4.png';
import installationDevelcoSmartKeypad1 from './installationGuides/develcoSmartKeypad/img1.png';
import installationDevelcoSmartKeypad2 from './installationGuides/develcoSmartKeypad/img2.png';
import installationDevelcoSmartKeypad3 from './installationGuides/develcoSmartKeypad/img3.png';
import installationDevelcoSmartPlugMiniSchuko1 from './installationGuides/develcoSmartPlugMiniSchuko/img1.png';
import installationDevelcoSmartPlugMiniSchuko2 from './installationGuides/develcoSmartPlugMiniSchuko/img2.png';
import installationDevelcoSmartPlugMiniUK1 from './installationGuides/develcoSmartPlugMiniUK/img1.png';
import installationDevelcoSmartPlugMiniUK2 from './installationGuides/develcoSmartPlugMiniUK/img2.png';
import installationDevelcoSmartRelay1 from './installationGuides/develcoSmartRelay/img1.png';
import installationDevelcoSmartRelay2 from './installationGuides/develcoSmartRelay/img2.png';
import installationDevelcoSmartRelay3 from './installationGuides/develcoSmartRelay/img3.png';
import installationDevelcoSmartRelay4 from './installationGuides/develcoSmartRelay/img4.png';
import installationDevelcoSmartSiren1 from './installationGuides/develcoSmartSiren/img1.png';
import installationDevelcoSmartSiren2 from './installationGuides/develcoSmartSiren/img2.png';
import installationDevelcoSmartSiren3 from './installationGuides/develcoSmartSiren/img3.png';
import installationDevelcoSmokeSensor1 from './installationGuides/develcoSmokeSensor/img1.png';
import installationDevelcoSmokeSensor2 from './installationGuides/develcoSmokeSensor/img2.png';
import installationDevelcoSmokeSensor3 from './installationGuides/develcoSmokeSensor/img3.png';
import installationDevelcoSmokeSensor4 from './installationGuides/develcoSmokeSensor/img4.png';
import installationDevelcoWaterLeakSensor1 from './installationGuides/develcoWaterLeakSensor/img1.png';
import installationDevelcoWaterLeakSensor2 from './installationGuides/develcoWaterLeakSensor/img2.png';
import installationDevelcoWaterLeakSensor3 from './installationGuides/develcoWaterLeakSensor/img3.png';
import installationDevelcoWindowSensor1 from './installationGuides/develcoWindowSensor/img1.png';
import installationDevelcoWindowSensor2 from './installationGuides/develcoWindowSensor/img2.png';
import installationDevelcoWindowSensor3 from './installationGuides/develcoWindowSensor/img3.png';
import installationDevelcoWindowSensor4 from './installationGuides/develcoWindowSensor/img4.png';
import installationDovralSmartPlug1 from './installationGuides/dovralSmartPlug/img1.png';
import installationDovralSmartPlug2 from './installationGuides/dovralSmartPlug/img2.png';
import installationEMINorwegianHAN1 from './installationGuides/EMINorwegianHAN/img1.png';
import installationFireangelSmokeSensor1 from './installationGuides/fireangelSmokeSensor/img1.png';
import installationFireangelSmokeSensorSMF1 from './installationGuides/fireangelSmokeSensorSMF/img1.png';
import installationIdLock from './installationGuides/idLock/img.png';
import installationIoModule from './installationGuides/ioModule/img.png';
import installationNamronDimmer1 from './installationGuides/namronDimmer/img1.png';
import installationNamronDimmer2 from './installationGuides/namronDimmer/img2.png';
import installationNamronHeatingPanel1 from './installationGuides/namronHeatingPanel/img1.png';
import installationPetMotionSensor0 from './installationGuides/petMotionSensor/img0.png';
import installationPetMotionSensor1 from './installationGuides/petMotionSensor/img1.png';
import installationPetMotionSensor2 from './installationGuides/petMotionSensor/img2.png';
import installationPetMotionSensor3 from './installationGuides/petMotionSensor/img3.png';
import installationPetMotionSensor4 from './installationGuides/petMotionSensor/img4.png';
import installationPetMotionSensor5 from './installationGuides/petMotionSensor/img5.png';
import installationPetMotionSensor6 from './installationGuides/petMotionSensor/img6.png';
import pairingClimaxIndoorSiren0 from './pairingInstructions/climaxIndoorSiren/img0.png';
import pairingClimaxIndoorSiren1 from './pairingInstructions/climaxIndoorSiren/img1.png';
import pairingClimaxIndoorSiren2 from './pairingInstructions/climaxIndoorSiren/img2.png';
import pairingClimaxKeypad0 from './pairingInstructions/climaxKeypad/img0.png';
import pairingClimaxKeypad1 from './pairingInstructions/climaxKeypad/img1.png';
import pairingClimaxKeypad2 from './pairingInstructions/climaxKeypad/img2.png';
import pairingClimaxKeypad3 from './pairingInstructions/climaxKeypad/img3.png';
import pairingClimaxPetImmuneSensor0 from './pairingInstructions/climaxPetImmuneSensor/img0.png';
import pairingClimaxPetImmuneSensor1 from './pairingInstructions/climaxPetImmuneSensor/img1.png';
import pairingClimaxPetImmuneSensor2 from './pairingInstructions/climaxPetImmuneSensor/img2.png';
import pairingClimaxPetImmuneSensor3 from './pairingInstructions/climaxPetImmuneSensor/img3.png';
import pairingDanalock0 from './pairingInstructions/danalock/img0.png';
import pairingDanalock1 from './pairingInstructions/danalock/img1.png';
import pairingDanalock2 from './pairingInstructions/danalock/img2.png';
import pairingDanalock3 from './pairingInstructions/danalock/img3.png';
import pairingDevelcoAirQualitySensor0 from './pairingInstructions/develcoAirQualitySensor/img0.png';
import pairingDevelcoAirQualitySensor1 from './pairingInstructions/develcoAirQualitySensor/img1.png';
import pairingDevelcoElkoThermostat0 from './pairingInstructions/develcoElkoThermostat/img0.png';
import pairingDevelcoHeatSensor0 from './pairingInstructions/develcoHeatSensor/img0.png';
import pairingDevelcoHeatSensor1 from './pairingInstructions/develcoHeatSensor/img1.png';
import pairingDevelcoHeatSensor2 from './pairingInstructions/develcoHeatSensor/img2.png';
import pairingDevelcoHeatSensor3 from './pairingInstructions/develcoHeatSensor/img3.png';
import pairingDevelcoHumiditySensor1 from './pairingInstructions/develcoHumiditySensor/img1.png';
import pairingDevelcoHumiditySensor2 from './pairingInstructions/develcoHumiditySensor/img2.png';
import pairingDevelcoHumiditySensor3 from './pairingInstructions/develcoHumiditySensor/img3.png';
import pairingDevelcoHumiditySensor4 from './pairingInstructions/develcoHumiditySensor/img4.png';
import pairingDevelcoMotionSensor0 from './pairingInstructions/develcoMotionSensor/img0.png';
import pairingDevelcoMotionSensor1 from './pairingInstructions/develcoMotionSensor/img1.png';
import pairingDevelcoMotionSensor2 from './pairingInstructions/develcoMotionSensor/img2.png';
import pairingDevelcoMotionSensor3 from './pairingInstructions/develcoMotionSensor/img3.png';
import pairingDevelcoPanicButton0 from './pairingInstructions/develcoPanicButton/img0.png';
import pairingDevelcoSmartKeypad0 from './pairingInstructions/develcoSmartKeypad/img0.png';
import pairingDevelcoSmartPlugMiniSchuko0 from './pairingInstructions/develcoSmartPlugMiniSchuko/img0.png';
import pairingDevelcoSmartPlugMiniSchuko1 from './pairingInstructions/develcoSmartPlugMiniSchuko/img1.png';
import pairingDevelcoSmartPlugMiniSchuko2 from './pairingInstructions/develcoSmartPlugMiniSchuko/img2.png';
import pairingDevelcoSmartPlugMiniSchuko3 from './pairingInstructions/develcoSmartPlugMiniSchuko/img3.png';
import pairingDevelcoSmartRelay3 from './pairingInstructions/develcoSmartRelay/img3.png';
import pairingDevelcoSmartSiren0 from './pairingInstructions/develcoSmartSiren/img0.png';
import pairingDevelcoSmokeSensor0 from './pairingInstructions/develcoSmokeSensor/img0.png';
import pairingDevelcoSmokeSensor1 from './pairingInstructions/develcoSmokeSensor/img1.png';
import pairingDevelcoSmokeSensor2 from './pairingInstructions/develcoSmokeSensor/img2.png';
import pairingDevelcoSmokeSensor3 from './pairingInstructions/develcoSmokeSensor/img3.png';
import pairingDevelcoWaterLeakSensor0 from './pairingInstructions/develcoWaterLeakSensor/img0.png';
import pairingDevelcoWaterLeakSensor1 from './pairingInstructions/develcoWaterLeakSensor/img1.png';
import pairingDevelcoWaterLeakSensor2 from './pairingInstructions/develcoWaterLeakSensor/img2.png';
import pairingDevelcoWaterLeakSensor3 from './pairingInstructions/develcoWaterLeakSensor/img3.png';
import pairingDevelcoWaterLeakSensor4 from './pairingInstructions/develcoWaterLeakSensor/img4.png';
import pairingDevelcoWindowSensor1 from './pairingInstructions/develcoWindowSensor/img1.png';
import pairingDevelcoWindowSensor2 from './pairingInstructions/develcoWindowSensor/img2.png';
import pairingDevelcoWindowSensor3 from './pairingInstructions/develcoWindowSensor/img3.png';
import pairingDevelcoWindowSensor4 from './pairingInstructions/develcoWindowSensor/img4.png';
import pairingDevelcoWindowSensor5 from './pairingInstructions/develcoWindowSensor/img5.png';
import pairingDovralSmartPlug0 from './pairingInstructions/dovralSmartPlug/img0.png';
import pairingDovralSmartPlug1 from './pairingInstructions/dovralSmartPlug/img1.png';
import pairingDovralSmartPlug2 from './pairingInstructions/dovralSmartPlug/img2.png';
import pairingDovralSmartPlug3 from './pairingInstructions/dovralSmartPlug/img3.png';
import pairingFireangelSmokeSensor1 from './pairingInstructions/fireangelSmokeSensor/img1.png';
import pairingFireangelSmokeSensor2 from './pairingInstructions/fireangelSmokeSensor/img2.png';
import pairingFireangelSmokeSensorSMF1 from './pairingInstructions/fireangelSmokeSensorSMF/img1.png';
import pairingFireangelSmokeSensorSMF2 from './pairingInstructions/fireangelSmokeSensorSMF/img2.png';
import pairingGrovantDoorLock1 from './pairingInstructions/grovantDoorLock/img1.png';
import pairingGrovantDoorLock2 from './pairingInstructions/grovantDoorLock/img2.png';
import pairingIdLock from './pairingInstructions/idLock/img.png';
import pairingIoModule from './pairingInstructions/ioModule/img.png';
import pairingNamronDimmer1 from './pairingInstructions/namronDimmer/img1.png';
import pairingNamronExtensionCord1 from './pairingInstructions/namronExtensionCord/img1.png';
import pairingNamronHeatingPanel1 from './pairingInstructions/namronHeatingPanel/img1.png';
import pairingPetMotionSensor0 from './pairingInstructions/petMotionSensor/img0.png';
import pairingPetMotionSensor1 from './pairingInstructions/petMotionSensor/img1.png';
import pairingPetMotionSensor2 from './pairingInstructions/petMotionSensor/img2.png';
import pairingPetMotionSensor3 from './pairingInstructions/petMotionSensor/img3.png';

/** The guides' pictures, by the file name that a page gives. `npm run pictures` renders them from scripts/guide-pictures. */
export const guidePictures = {
  'installationGuides/EMINorwegianHAN/img1.png': installationEMINorwegianHAN1,
  'installationGuides/climaxKeypad/img1a.png': installationClimaxKeypad1a,
  'installationGuides/climaxKeypad/img1b.png': installationClimaxKeypad1b,
  'installationGuides/climaxPetImmuneSensor/img1a.png': installationClimaxPetImmuneSensor1a,
  'installationGuides/climaxPetImmuneSensor/img1b.png': installationClimaxPetImmuneSensor1b,
  'installationGuides/climaxPetImmuneSensor/img2.png': installationClimaxPetImmuneSensor2,
  'installationGuides/develcoAirQualitySensor/img1.png': installationDevelcoAirQualitySensor1,
  'installationGuides/develcoAirQualitySensor/img2.png': installationDevelcoAirQualitySensor2,
  'installationGuides/develcoAirQualitySensor/img3.png': installationDevelcoAirQualitySensor3,
  'installationGuides/develcoAirQualitySensor/img4.png': installationDevelcoAirQualitySensor4,
  'installationGuides/develcoElkoThermostat/img1.png': installationDevelcoElkoThermostat1,
  'installationGuides/develcoHeatSensor/img1.png': installationDevelcoHeatSensor1,
  'installationGuides/develcoHeatSensor/img2.png': installationDevelcoHeatSensor2,
  'installationGuides/develcoHeatSensor/img3.png': installationDevelcoHeatSensor3,
  'installationGuides/develcoHeatSensor/img4.png': installationDevelcoHeatSensor4,
  'installationGuides/develcoHumiditySensor/img1.png': installationDevelcoHumiditySensor1,
  'installationGuides/develcoHumiditySensor/img2.png': installationDevelcoHumiditySensor2,
  'installationGuides/develcoHumiditySensor/img3.png': installationDevelcoHumiditySensor3,
  'installationGuides/develcoHumiditySensor/img4.png': installationDevelcoHumiditySensor4,
  'installationGuides/develcoMotionSensor/img0.png': installationDevelcoMotionSensor0,
  'installationGuides/develcoMotionSensor/img1.png': installationDevelcoMotionSensor1,
  'installationGuides/develcoMotionSensor/img3.png': installationDevelcoMotionSensor3,
  'installationGuides/develcoMotionSensor/img4.png': installationDevelcoMotionSensor4,
  'installationGuides/develcoMotionSensor/img5.png': installationDevelcoMotionSensor5,
  'installationGuides/develcoPanicButton/img0.png': installationDevelcoPanicButton0,
  'installationGuides/develcoSmartCable/img1.png': installationDevelcoSmartCable1,
  'installationGuides/develcoSmartCable/img2.png': installationDevelcoSmartCable2,
  'installationGuides/develcoSmartCable/img3.png': installationDevelcoSmartCable3,
  'installationGuides/develcoSmartCable/img4.png': installationDevelcoSmartCable4,
  'installationGuides/develcoSmartKeypad/img1.png': installationDevelcoSmartKeypad1,
  'installationGuides/develcoSmartKeypad/img2.png': installationDevelcoSmartKeypad2,
  'installationGuides/develcoSmartKeypad/img3.png': installationDevelcoSmartKeypad3,
  'installationGuides/develcoSmartPlugMiniSchuko/img1.png': installationDevelcoSmartPlugMiniSchuko1,
  'installationGuides/develcoSmartPlugMiniSchuko/img2.png': installationDevelcoSmartPlugMiniSchuko2,
  'installationGuides/develcoSmartPlugMiniUK/img1.png': installationDevelcoSmartPlugMiniUK1,
  'installationGuides/develcoSmartPlugMiniUK/img2.png': installationDevelcoSmartPlugMiniUK2,
  'installationGuides/develcoSmartRelay/img1.png': installationDevelcoSmartRelay1,
  'installationGuides/develcoSmartRelay/img2.png': installationDevelcoSmartRelay2,
  'installationGuides/develcoSmartRelay/img3.png': installationDevelcoSmartRelay3,
  'installationGuides/develcoSmartRelay/img4.png': installationDevelcoSmartRelay4,
  'installationGuides/develcoSmartSiren/img1.png': installationDevelcoSmartSiren1,
  'installationGuides/develcoSmartSiren/img2.png': installationDevelcoSmartSiren2,
  'installationGuides/develcoSmartSiren/img3.png': installationDevelcoSmartSiren3,
  'installationGuides/develcoSmokeSensor/img1.png': installationDevelcoSmokeSensor1,
  'installationGuides/develcoSmokeSensor/img2.png': installationDevelcoSmokeSensor2,
  'installationGuides/develcoSmokeSensor/img3.png': installationDevelcoSmokeSensor3,
  'installationGuides/develcoSmokeSensor/img4.png': installationDevelcoSmokeSensor4,
  'installationGuides/develcoWaterLeakSensor/img1.png': installationDevelcoWaterLeakSensor1,
  'installationGuides/develcoWaterLeakSensor/img2.png': installationDevelcoWaterLeakSensor2,
  'installationGuides/develcoWaterLeakSensor/img3.png': installationDevelcoWaterLeakSensor3,
  'installationGuides/develcoWindowSensor/img1.png': installationDevelcoWindowSensor1,
  'installationGuides/develcoWindowSensor/img2.png': installationDevelcoWindowSensor2,
  'installationGuides/develcoWindowSensor/img3.png': installationDevelcoWindowSensor3,
  'installationGuides/develcoWindowSensor/img4.png': installationDevelcoWindowSensor4,
  'installationGuides/dovralSmartPlug/img1.png': installationDovralSmartPlug1,
  'installationGuides/dovralSmartPlug/img2.png': installationDovralSmartPlug2,
  'installationGuides/fireangelSmokeSensor/img1.png': installationFireangelSmokeSensor1,
  'installationGuides/fireangelSmokeSensorSMF/img1.png': installationFireangelSmokeSensorSMF1,
  'installationGuides/idLock/img.png': installationIdLock,
  'installationGuides/ioModule/img.png': installationIoModule,
  'installationGuides/namronDimmer/img1.png': installationNamronDimmer1,
  'installationGuides/namronDimmer/img2.png': installationNamronDimmer2,
  'installationGuides/namronHeatingPanel/img1.jpg': installationNamronHeatingPanel1,
  'installationGuides/petMotionSensor/img0.png': installationPetMotionSensor0,
  'installationGuides/petMotionSensor/img1.png': installationPetMotionSensor1,
  'installationGuides/petMotionSensor/img2.png': installationPetMotionSensor2,
  'installationGuides/petMotionSensor/img3.png': installationPetMotionSensor3,
  'installationGuides/petMotionSensor/img4.png': installationPetMotionSensor4,
  'installationGuides/petMotionSensor/img5.png': installationPetMotionSensor5,
  'installationGuides/petMotionSensor/img6.png': installationPetMotionSensor6,
  'pairingInstructions/climaxIndoorSiren/img0.png': pairingClimaxIndoorSiren0,
  'pairingInstructions/climaxIndoorSiren/img1.png': pairingClimaxIndoorSiren1,
  'pairingInstructions/climaxIndoorSiren/img2.png': pairingClimaxIndoorSiren2,
  'pairingInstructions/climaxKeypad/img0.png': pairingClimaxKeypad0,
  'pairingInstructions/climaxKeypad/img1.png': pairingClimaxKeypad1,
  'pairingInstructions/climaxKeypad/img2.png': pairingClimaxKeypad2,
  'pairingInstructions/climaxKeypad/img3.png': pairingClimaxKeypad3,
  'pairingInstructions/climaxPetImmuneSensor/img0.png': pairingClimaxPetImmuneSensor0,
  'pairingInstructions/climaxPetImmuneSensor/img1.png': pairingClimaxPetImmuneSensor1,
  'pairingInstructions/climaxPetImmuneSensor/img2.png': pairingClimaxPetImmuneSensor2,
  'pairingInstructions/climaxPetImmuneSensor/img3.png': pairingClimaxPetImmuneSensor3,
  'pairingInstructions/danalock/img0.png': pairingDanalock0,
  'pairingInstructions/danalock/img1.png': pairingDanalock1,
  'pairingInstructions/danalock/img2.png': pairingDanalock2,
  'pairingInstructions/danalock/img3.png': pairingDanalock3,
  'pairingInstructions/develcoAirQualitySensor/img0.png': pairingDevelcoAirQualitySensor0,
  'pairingInstructions/develcoAirQualitySensor/img1.png': pairingDevelcoAirQualitySensor1,
  'pairingInstructions/develcoElkoThermostat/img0.png': pairingDevelcoElkoThermostat0,
  'pairingInstructions/develcoHeatSensor/img0.png': pairingDevelcoHeatSensor0,
  'pairingInstructions/develcoHeatSensor/img1.png': pairingDevelcoHeatSensor1,
  'pairingInstructions/develcoHeatSensor/img2.png': pairingDevelcoHeatSensor2,
  'pairingInstructions/develcoHeatSensor/img3.png': pairingDevelcoHeatSensor3,
  'pairingInstructions/develcoHumiditySensor/img1.png': pairingDevelcoHumiditySensor1,
  'pairingInstructions/develcoHumiditySensor/img2.png': pairingDevelcoHumiditySensor2,
  'pairingInstructions/develcoHumiditySensor/img3.png': pairingDevelcoHumiditySensor3,
  'pairingInstructions/develcoHumiditySensor/img4.png': pairingDevelcoHumiditySensor4,
  'pairingInstructions/develcoMotionSensor/img0.png': pairingDevelcoMotionSensor0,
  'pairingInstructions/develcoMotionSensor/img1.png': pairingDevelcoMotionSensor1,
  'pairingInstructions/develcoMotionSensor/img2.png': pairingDevelcoMotionSensor2,
  'pairingInstructions/develcoMotionSensor/img3.png': pairingDevelcoMotionSensor3,
  'pairingInstructions/develcoPanicButton/img0.png': pairingDevelcoPanicButton0,
  'pairingInstructions/develcoSmartKeypad/img0.png': pairingDevelcoSmartKeypad0,
  'pairingInstructions/develcoSmartPlugMiniSchuko/img0.png': pairingDevelcoSmartPlugMiniSchuko0,
  'pairingInstructions/develcoSmartPlugMiniSchuko/img1.png': pairingDevelcoSmartPlugMiniSchuko1,
  'pairingInstructions/develcoSmartPlugMiniSchuko/img2.png': pairingDevelcoSmartPlugMiniSchuko2,
  'pairingInstructions/develcoSmartPlugMiniSchuko/img3.png': pairingDevelcoSmartPlugMiniSchuko3,
  'pairingInstructions/develcoSmartRelay/img3.png': pairingDevelcoSmartRelay3,
  'pairingInstructions/develcoSmartSiren/img0.png': pairingDevelcoSmartSiren0,
  'pairingInstructions/develcoSmokeSensor/img0.png': pairingDevelcoSmokeSensor0,
  'pairingInstructions/develcoSmokeSensor/img1.png': pairingDevelcoSmokeSensor1,
  'pairingInstructions/develcoSmokeSensor/img2.png': pairingDevelcoSmokeSensor2,
  'pairingInstructions/develcoSmokeSensor/img3.png': pairingDevelcoSmokeSensor3,
  'pairingInstructions/develcoWaterLeakSensor/img0.png': pairingDevelcoWaterLeakSensor0,
  'pairingInstructions/develcoWaterLeakSensor/img1.png': pairingDevelcoWaterLeakSensor1,
  'pairingInstructions/develcoWaterLeakSensor/img2.png': pairingDevelcoWaterLeakSensor2,
  'pairingInstructions/develcoWaterLeakSensor/img3.png': pairingDevelcoWaterLeakSensor3,
  'pairingInstructions/develcoWaterLeakSensor/img4.png': pairingDevelcoWaterLeakSensor4,
  'pairingInstructions/develcoWindowSensor/img1.png': pairingDevelcoWindowSensor1,
  'pairingInstructions/develcoWindowSensor/img2.png': pairingDevelcoWindowSensor2,
  'pairingInstructions/develcoWindowSensor/img3.png': pairingDevelcoWindowSensor3,
  'pairingInstructions/develcoWindowSensor/img4.png': pairingDevelcoWindowSensor4,
  'pairingInstructions/develcoWindowSensor/img5.png': pairingDevelcoWindowSensor5,
  'pairingInstructions/dovralSmartPlug/img0.png': pairingDovralSmartPlug0,
  'pairingInstructions/dovralSmartPlug/img1.png': pairingDovralSmartPlug1,
  'pairingInstructions/dovralSmartPlug/img2.png': pairingDovralSmartPlug2,
  'pairingInstructions/dovralSmartPlug/img3.png': pairingDovralSmartPlug3,
  'pairingInstructions/fireangelSmokeSensor/img1.png': pairingFireangelSmokeSensor1,
  'pairingInstructions/fireangelSmokeSensor/img2.png': pairingFireangelSmokeSensor2,
  'pairingInstructions/fireangelSmokeSensorSMF/img1.png': pairingFireangelSmokeSensorSMF1,
  'pairingInstructions/fireangelSmokeSensorSMF/img2.png': pairingFireangelSmokeSensorSMF2,
  'pairingInstructions/grovantDoorLock/img1.jpg': pairingGrovantDoorLock1,
  'pairingInstructions/grovantDoorLock/img2.jpg': pairingGrovantDoorLock2,
  'pairingInstructions/idLock/img.png': pairingIdLock,
  'pairingInstructions/ioModule/img.png': pairingIoModule,
  'pairingInstructions/namronDimmer/img1.png': pairingNamronDimmer1,
  'pairingInstructions/namronExtensionCord/img1.png': pairingNamronExtensionCord1,
  'pairingInstructions/namronHeatingPanel/img1.jpg': pairingNamronHeatingPanel1,
  'pairingInstructions/petMotionSensor/img0.png': pairingPetMotionSensor0,
  'pairingInstructions/petMotionSensor/img1.png': pairingPetMotionSensor1,
  'pairingInstructions/petMotionSensor/img2.png': pairingPetMotionSensor2,
  'pairingInstructions/petMotionSensor/img3.png': pairingPetMotionSensor3,
} satisfies Record<string, ImageSourcePropType>;

/**
 * The union of the exact keys above. This works because the map uses `satisfies`, which checks the
 * values but keeps the literal keys; annotating the map as `Record<string, ImageSourcePropType>`
 * would widen this type to `string`. So 'pairingInstructions/develcoMotionSensor/img2.png' is
 * accepted, while the same name under 'installationGuides' is a compile error, as that guide goes
 * from img1 to img3. Removing or renaming a key breaks the build wherever the old name is still
 * used with this type. The check exists only at compile time, so a name that arrives as a plain
 * string has to be tested against the map first.
 */
export type GuidePictureName = keyof typeof guidePictures;
