import type { ImageSourcePropType } from 'react-native';
import airQualitySensor from './air-quality-sensor.png';
import bulb from './bulb.png';
import dimmer from './dimmer.png';
import doorContact from './door-contact.png';
import extensionCord from './extension-cord.png';
import heatDetector from './heat-detector.png';
import heatingPanel from './heating-panel.png';
import humiditySensor from './humidity-sensor.png';
import ioModule from './io-module.png';
import keypad from './keypad.png';
import keypadDisplay from './keypad-display.png';
import leakSensor from './leak-sensor.png';
import lockCode from './lock-code.png';
import lockCodeLight from './lock-code-light.png';
import lockEntrance from './lock-entrance.png';
import lockFinger from './lock-finger.png';
import lockFingerLight from './lock-finger-light.png';
import lockIndoor from './lock-indoor.png';
import lockKeys from './lock-keys.png';
import lockKnob from './lock-knob.png';
import lockMotor from './lock-motor.png';
import lockPanel from './lock-panel.png';
import lockTouch from './lock-touch.png';
import lockWide from './lock-wide.png';
import meterReader from './meter-reader.png';
import motionSensor from './motion-sensor.png';
import motionSensorCorner from './motion-sensor-corner.png';
import motionSensorPet from './motion-sensor-pet.png';
import panicButton from './panic-button.png';
import plugBritish from './plug-british.png';
import plugDanish from './plug-danish.png';
import plugFrench from './plug-french.png';
import plugGerman from './plug-german.png';
import plugGuarded from './plug-guarded.png';
import relay from './relay.png';
import siren from './siren.png';
import sirenStrobe from './siren-strobe.png';
import smartCable from './smart-cable.png';
import smokeDetector from './smoke-detector.png';
import smokeDetectorDome from './smoke-detector-dome.png';
import smokeDetectorMains from './smoke-detector-mains.png';
import smokeDetectorSlots from './smoke-detector-slots.png';
import spotBulb from './spot-bulb.png';
import thermostat from './thermostat.png';
import windowSensor from './window-sensor.png';

/** Device images by the catalog's image path. To use a photo instead of an illustration, change its import. */
export const devicePictures: Record<string, ImageSourcePropType | undefined> = {
  'climax-door-contact/image.jpg': doorContact,
  'climax-indoor-siren/image.png': sirenStrobe,
  'climax-keypad/image.png': keypadDisplay,
  'climax-smoke-detector/image.jpg': smokeDetectorDome,
  'climax_motion_irp/image.png': motionSensorCorner,
  'danalock/image.png': lockMotor,
  'develco-air-quality-sensor/image.png': airQualitySensor,
  'develco-din/image.png': relay,
  'develco-elko-thermostat/image.jpg': thermostat,
  'develco-flood-alarm/image.png': leakSensor,
  'develco-han/image.png': meterReader,
  'develco-heat-alarm/image.png': heatDetector,
  'develco-humidity-sensor/image.png': humiditySensor,
  'develco-motion-sensor/image.png': motionSensor,
  'develco-panic-button/image.jpg': panicButton,
  'develco-smart-cable/image.png': smartCable,
  'develco-smart-keypad/image.jpeg': keypad,
  'develco-smart-plug-dovral/image.png': plugGuarded,
  'develco-smart-plug-mini/type_e.png': plugFrench,
  'develco-smart-plug-mini/type_f.png': plugGerman,
  'develco-smart-plug-mini/type_g.png': plugBritish,
  'develco-smart-plug-mini/type_k.png': plugDanish,
  'develco-smart-siren/image.png': siren,
  'develco-smoke-alarm/image.png': smokeDetector,
  'develco-window-sensor/image.png': windowSensor,
  'fireangel-smoke-sensor/image.png': smokeDetectorSlots,
  'fireangel-smoke-sensor/image2.png': smokeDetectorMains,
  'grovant-code-touch/image.jpg': lockCodeLight,
  'grovant-finger-touch/image.jpeg': lockFingerLight,
  'grovant-lock/image.png': lockKnob,
  'id-lock/image.png': lockWide,
  'ikea_bulbs/e27.png': bulb,
  'ikea_bulbs/gu10.png': spotBulb,
  'io-module/image.png': ioModule,
  'namron-dimmer/image.jpg': dimmer,
  'namron-heating-panel/image.jpg': heatingPanel,
  'namronExtensionCord/image.png': extensionCord,
  'pet-motion-sensor/image.png': motionSensorPet,
  'tessvold-door-locks/tessvold-code.png': lockKeys,
  'tessvold-door-locks/tessvold-entrance.jpg': lockEntrance,
  'tessvold-door-locks/tessvold-touch-pro.jpg': lockFinger,
  'tessvold-door-locks/tessvold-touch.jpg': lockTouch,
  'tessvold-door-locks/tessvold_indoor.png': lockIndoor,
  'yale-doorman-l3/image.png': lockPanel,
  'yale-doorman-v2n/image.png': lockCode,
};

/** The first cable in the image is Ethernet, the second is power. */
export { default as gatewayConnectedPicture } from './gateway-connected.png';
