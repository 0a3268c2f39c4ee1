/*
 * Builds, when the module loads, a table of page lists that is looked up by entry name. The order
 * of the pages passed to guide() matters, because the pairing screen walks the list by index.
 * Options on a page steer that screen: a confirmation message key holds back its forward button
 * until the user confirms, and withoutSkip removes the skip button. The Record type makes the
 * compiler reject a missing or misspelt entry. Some entries share material, such as the two mini
 * smart plugs, which show the same picture files, so a change for one reaches the other.
 */
import { pages } from '#/core/config/buildSettings';
import { DeviceModel, type PairingInstruction } from '../catalog';
import {
  bold,
  centred,
  type GuidePage,
  guide,
  page,
  picture,
  picturePage,
  row,
  steps,
  text,
  textPage,
  unnumbered,
  warning,
} from './elements';
import { yaleGuide } from './yale';

// The fingerprint lock's guide repeats both pages of the keypad lock's.
const codeTouchReset = page(
  [bold('important'), text('paragraph1'), text('paragraph2'), steps(1, 7), text('paragraph3')],
  { confirmationMessageI18nKey: 'devices.grovantCodeTouch.pairingInstruction.confirmationMessage', withoutSkip: true },
);
/**
 * This page is second in the keypad lock's guide but third in the fingerprint lock's. There it is
 * spread into a new object, which leaves the shared page untouched, with page set to 1, its index
 * in the keypad guide, although its index in that list is 2. That guide is built with the keypad
 * lock's model, so the parts that belong to the fingerprint lock, its middle page and the block
 * under this one, name their own device. Changing the texts or steps here changes both guides.
 */
const codeTouchModule = page([text('advice'), steps(1, 4), text('moduleConnectionInfo')]);

/** How to put a device into pairing mode. */
export const pairingInstructions: Record<PairingInstruction, GuidePage[]> = {
  climaxIndoorSiren: guide(
    DeviceModel.SRAC00000302TC_SIREN_CLIMAX,
    picturePage('pairingInstructions/climaxIndoorSiren/img0.png'),
    picturePage('pairingInstructions/climaxIndoorSiren/img1.png'),
    picturePage('pairingInstructions/climaxIndoorSiren/img2.png'),
  ),
  climaxKeypad: guide(
    DeviceModel.KPACE00000312TC_KEYPAD_CLIMAX,
    picturePage('pairingInstructions/climaxKeypad/img0.png'),
    picturePage('pairingInstructions/climaxKeypad/img1.png'),
    picturePage('pairingInstructions/climaxKeypad/img2.png'),
    picturePage('pairingInstructions/climaxKeypad/img3.png'),
  ),
  climaxPetImmuneSensor: guide(
    DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX,
    picturePage('pairingInstructions/climaxPetImmuneSensor/img0.png'),
    picturePage('pairingInstructions/climaxPetImmuneSensor/img1.png'),
    picturePage('pairingInstructions/climaxPetImmuneSensor/img2.png'),
    picturePage('pairingInstructions/climaxPetImmuneSensor/img3.png'),
  ),
  danalock: guide(
    DeviceModel.DANALOCK,
    picturePage('pairingInstructions/danalock/img0.png'),
    picturePage('pairingInstructions/danalock/img1.png'),
    picturePage('pairingInstructions/danalock/img2.png'),
    picturePage('pairingInstructions/danalock/img3.png'),
  ),
  develcoHeatSensor: guide(
    DeviceModel.HESZB120_HEAT_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoHeatSensor/img0.png', warning),
    picturePage('pairingInstructions/develcoHeatSensor/img1.png'),
    picturePage('pairingInstructions/develcoHeatSensor/img2.png'),
    picturePage('pairingInstructions/develcoHeatSensor/img3.png'),
  ),
  develcoMotionSensor: guide(
    DeviceModel.MOSZB130_MOTION_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoMotionSensor/img0.png', warning),
    picturePage('pairingInstructions/develcoMotionSensor/img1.png'),
    picturePage('pairingInstructions/develcoMotionSensor/img2.png'),
    picturePage('pairingInstructions/develcoMotionSensor/img3.png'),
  ),
  develcoSmartPlugMiniSchuko: guide(
    DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO,
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img0.png', warning),
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img1.png'),
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img2.png'),
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img3.png'),
  ),
  develcoSmartPlugMiniUK: guide(
    DeviceModel.SPLZB134_SMART_PLUG_MINI_UK_DEVELCO,
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img0.png', warning),
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img1.png'),
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img2.png'),
    picturePage('pairingInstructions/develcoSmartPlugMiniSchuko/img3.png'),
  ),
  develcoSmartRelay: guide(
    DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_DEVELCO,
    page([], {
      ...unnumbered,
      guideI18nKey: 'pairingInstruction',
      below: {
        device: DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_DEVELCO,
        page: 2,
        guideI18nKey: 'installationGuide',
        showHeading: false,
        elements: [...steps(4, 6, 1), picture('pairingInstructions/develcoSmartRelay/img3.png'), ...steps(7, 7, 4)],
      },
    }),
  ),
  develcoSmokeSensor: guide(
    DeviceModel.SMSZB120_SMOKE_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoSmokeSensor/img0.png', warning),
    picturePage('pairingInstructions/develcoSmokeSensor/img1.png'),
    picturePage('pairingInstructions/develcoSmokeSensor/img2.png'),
    picturePage('pairingInstructions/develcoSmokeSensor/img3.png'),
  ),
  develcoWaterLeakSensor: guide(
    DeviceModel.FLSZB110_WATER_LEAK_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoWaterLeakSensor/img0.png', warning),
    picturePage('pairingInstructions/develcoWaterLeakSensor/img1.png'),
    picturePage('pairingInstructions/develcoWaterLeakSensor/img2.png'),
    picturePage('pairingInstructions/develcoWaterLeakSensor/img3.png', warning),
    picturePage('pairingInstructions/develcoWaterLeakSensor/img4.png'),
  ),
  develcoWindowSensor: guide(
    DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoWindowSensor/img1.png', warning),
    picturePage('pairingInstructions/develcoWindowSensor/img2.png'),
    picturePage('pairingInstructions/develcoWindowSensor/img3.png'),
    picturePage('pairingInstructions/develcoWindowSensor/img4.png'),
    picturePage('pairingInstructions/develcoWindowSensor/img5.png'),
  ),
  develcoSmartSiren: guide(
    DeviceModel.SIRZB110_SMART_SIREN_DEVELCO,
    textPage,
    textPage,
    picturePage('pairingInstructions/develcoSmartSiren/img0.png'),
    textPage,
    textPage,
  ),
  develcoSmartKeypad: guide(
    DeviceModel.KEPZB110_KEYPAD_DEVELCO,
    textPage,
    textPage,
    textPage,
    picturePage('pairingInstructions/develcoSmartKeypad/img0.png'),
    textPage,
    textPage,
  ),
  grovantDoorLock: guide(
    DeviceModel.GROVANT_CODE_V2_CALBROK,
    page([centred('paragraph1New'), centred('paragraph2'), bold('important'), text('paragraph3'), text('paragraph4')], {
      confirmationMessageI18nKey: 'devices.grovantDoorLock.pairingInstruction.page0.confirmationMessage',
    }),
    page([
      bold('important'),
      text('advice2'),
      row([
        picture('pairingInstructions/grovantDoorLock/img2.jpg', { maxHeight: 125 }),
        picture('pairingInstructions/grovantDoorLock/img1.jpg', { maxHeight: 200 }),
      ]),
      steps(5, 7, 1),
      text('paragraph1'),
    ]),
  ),
  grovantCodeTouch: guide(DeviceModel.GROVANT_CODE_TOUCH, codeTouchReset, codeTouchModule),
  grovantFingerTouch: guide(
    DeviceModel.GROVANT_CODE_TOUCH,
    codeTouchReset,
    page([bold('important'), text('paragraph1'), steps(1, 6)], {
      device: DeviceModel.GROVANT_FINGER_TOUCH,
      confirmationMessageI18nKey: 'devices.grovantFingerTouch.pairingInstruction.confirmationMessage',
    }),
    {
      ...codeTouchModule,
      page: 1,
      below: { device: DeviceModel.GROVANT_FINGER_TOUCH, page: 2, showHeading: false, elements: [text('delayInfo')] },
    },
  ),
  develcoAirQualitySensor: guide(
    DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoAirQualitySensor/img0.png'),
    textPage,
    textPage,
    picturePage('pairingInstructions/develcoAirQualitySensor/img1.png'),
    textPage,
  ),
  develcoHumiditySensor: guide(
    DeviceModel.HMSZB110_HUMIDITY_SENSOR_DEVELCO,
    picturePage('pairingInstructions/develcoHumiditySensor/img1.png'),
    picturePage('pairingInstructions/develcoHumiditySensor/img2.png'),
    picturePage('pairingInstructions/develcoHumiditySensor/img3.png'),
    picturePage('pairingInstructions/develcoHumiditySensor/img4.png'),
  ),
  develcoElkoThermostat: guide(
    DeviceModel.ELKO_THERMOSTAT,
    textPage,
    page([centred('description'), picture('pairingInstructions/develcoElkoThermostat/img0.png')]),
    textPage,
  ),
  namronDimmer: guide(
    DeviceModel.NAMRON_DIMMER,
    page([
      { kind: 'text', textKey: 'devices.namronDimmer.authorizedTechnicianInstructionWarning', center: true },
      steps(1, 2),
      picture('pairingInstructions/namronDimmer/img1.png'),
      centred('factoryResetInfo'),
    ]),
  ),
  panicButton: guide(
    DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO,
    page([
      picture('pairingInstructions/develcoPanicButton/img0.png'),
      text('description'),
      steps(1, 4),
      { kind: 'gap' },
      text('additionalInformation'),
    ]),
  ),
  ioModule: guide(
    DeviceModel.DIOZB110_IO_MODULE_DEVELCO,
    page([centred('description'), picture('pairingInstructions/ioModule/img.png')]),
    page([
      centred('description'),
      picture('pairingInstructions/ioModule/img.png'),
      centred('mmiResetButton', { bold: true }),
    ]),
  ),
  idLock: guide(
    DeviceModel.ID_LOCK,
    page([picture('pairingInstructions/idLock/img.png'), centred('paragraph1')]),
    page([
      text('withoutQRSection.li1', { number: 1 }),
      text('withoutQRSection.li2', { number: 2 }),
      text('withoutQRSection.li3', { number: 3 }),
      text('withoutQRSection.li4', { number: 4 }),
      text('withoutQRSection.li5', { number: 5 }),
      text('withoutQRSection.li6', { number: 6 }),
    ]),
  ),
  fireangelSmokeSensor: guide(
    DeviceModel.SMOKE_SENSOR_FIREANGEL,
    page([picture('pairingInstructions/fireangelSmokeSensor/img1.png'), steps(1, 5)]),
    page([picture('pairingInstructions/fireangelSmokeSensor/img2.png'), steps(6, 7)]),
  ),
  fireangelSmokeSensorSMF: guide(
    DeviceModel.SMOKE_SENSOR_FIREANGEL_SMF,
    page([picture('pairingInstructions/fireangelSmokeSensorSMF/img1.png'), steps(1, 5)]),
    page([picture('pairingInstructions/fireangelSmokeSensorSMF/img2.png'), steps(6, 7)]),
  ),
  petMotionSensor: guide(
    DeviceModel.MOSZB153_MOTION_SENSOR_PET_DEVELCO,
    picturePage('pairingInstructions/petMotionSensor/img0.png', warning),
    picturePage('pairingInstructions/petMotionSensor/img1.png'),
    picturePage('pairingInstructions/petMotionSensor/img2.png'),
    picturePage('pairingInstructions/petMotionSensor/img3.png'),
  ),
  dovralSmartPlug: guide(
    DeviceModel.VKRX110_SMART_PLUG_DOVRAL,
    picturePage('pairingInstructions/dovralSmartPlug/img0.png', warning),
    picturePage('pairingInstructions/dovralSmartPlug/img1.png'),
    picturePage('pairingInstructions/dovralSmartPlug/img2.png'),
    picturePage('pairingInstructions/dovralSmartPlug/img3.png'),
  ),
  develcoSmartCable: guide(DeviceModel.SMRZB143_SMART_CABLE_DEVELCO, page([steps(1, 5)])),
  yaleDoormanV2N: yaleGuide('yaleDoormanV2N', 'checkPairingInformationDescription'),
  yaleDoormanL3: yaleGuide('yaleDoormanL3', 'checkPairingInformationDescription'),
  namronExtensionCord: guide(
    DeviceModel.NAMRON_EXTENSION_CORD,
    page(
      [
        centred('paragraph1'),
        row([picture('pairingInstructions/namronExtensionCord/img1.png', { maxHeight: 125 })]),
        centred('paragraph2', { link: pages.extensionCordProduct }),
      ],
      { guideI18nKey: 'pairingInstruction' },
    ),
  ),
  namronHeatingPanel: guide(
    DeviceModel.NAMRON_HEATING_PANEL_5401392,
    page(
      [
        centred('paragraph1'),
        centred('paragraph2'),
        row([picture('pairingInstructions/namronHeatingPanel/img1.jpg', { maxHeight: 125 })]),
        centred('paragraph3', { link: pages.heatingPanelManual }),
      ],
      { guideI18nKey: 'pairingInstruction' },
    ),
  ),
};
