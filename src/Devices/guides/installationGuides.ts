import { EditionConfig } from '#/core/config';
import { pages } from '#/core/config/buildSettings';
import { DeviceModel, type InstallationGuide } from '../catalog';
import {
  bold,
  centred,
  type GuidePage,
  guide,
  mounting,
  page,
  picture,
  row,
  section,
  steps,
  text,
  unnumbered,
} from './elements';
import { yaleGuide } from './yale';

/** How to prepare and mount a device. */
export const installationGuides: Record<InstallationGuide, GuidePage[]> = {
  develcoSmartCable: guide(
    DeviceModel.SMRZB143_SMART_CABLE_DEVELCO,
    page([
      steps(1),
      section(steps(2), picture('installationGuides/develcoSmartCable/img1.png')),
      steps(3, 4),
      picture('installationGuides/develcoSmartCable/img2.png'),
    ]),
    page(
      [
        steps(5),
        picture('installationGuides/develcoSmartCable/img3.png'),
        section(steps(6), picture('installationGuides/develcoSmartCable/img4.png')),
        steps(7, 12),
      ],
      mounting,
    ),
  ),
  develcoHumiditySensor: guide(
    DeviceModel.HMSZB110_HUMIDITY_SENSOR_DEVELCO,
    page([
      section(steps(1), picture('installationGuides/develcoHumiditySensor/img1.png')),
      steps(2, 3),
      section(steps(4), picture('installationGuides/develcoHumiditySensor/img2.png')),
      steps(5),
    ]),
    page(
      [
        steps(6, 7),
        row(
          [
            picture('installationGuides/develcoHumiditySensor/img3.png'),
            picture('installationGuides/develcoHumiditySensor/img4.png'),
          ],
          'center',
        ),
        steps(8, 9),
      ],
      mounting,
    ),
  ),
  develcoHeatSensor: guide(
    DeviceModel.HESZB120_HEAT_SENSOR_DEVELCO,
    page([
      steps(1),
      picture('installationGuides/develcoHeatSensor/img1.png'),
      steps(2, 3),
      picture('installationGuides/develcoHeatSensor/img2.png'),
      steps(4),
    ]),
    page(
      [
        steps(5, 6),
        picture('installationGuides/develcoHeatSensor/img3.png'),
        steps(7),
        section(steps(8, 9), picture('installationGuides/develcoHeatSensor/img4.png')),
      ],
      mounting,
    ),
  ),
  develcoWaterLeakSensor: guide(
    DeviceModel.FLSZB110_WATER_LEAK_SENSOR_DEVELCO,
    page(
      [
        centred('placementInfo'),
        section(steps(1), picture('installationGuides/develcoWaterLeakSensor/img1.png')),
        section(steps(2), picture('installationGuides/develcoWaterLeakSensor/img2.png')),
        steps(3, 4),
        section(steps(5), picture('installationGuides/develcoWaterLeakSensor/img3.png')),
        steps(6),
      ],
      unnumbered,
    ),
  ),
  develcoSmartRelay: guide(
    DeviceModel.SMRZB332_SMART_RELAY_16A_DIN_DEVELCO,
    page([
      steps(1),
      picture('installationGuides/develcoSmartRelay/img1.png'),
      steps(2),
      picture('installationGuides/develcoSmartRelay/img2.png'),
    ]),
    page([steps(3), picture('installationGuides/develcoSmartRelay/img3.png', { maxHeight: 300 })], {
      title: 'gettingStartedSectionTitle',
    }),
    page([steps(4, 6), picture('installationGuides/develcoSmartRelay/img4.png'), steps(7)], {
      title: 'gettingStartedSectionTitle',
    }),
  ),
  develcoSmartPlugMiniSchuko: guide(
    DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO,
    page(
      [
        section(steps(1), picture('installationGuides/develcoSmartPlugMiniSchuko/img1.png')),
        steps(2, 3),
        section(steps(4), picture('installationGuides/develcoSmartPlugMiniSchuko/img2.png')),
        steps(5),
      ],
      unnumbered,
    ),
  ),
  develcoSmartPlugMiniUK: guide(
    DeviceModel.SPLZB134_SMART_PLUG_MINI_UK_DEVELCO,
    page(
      [
        steps(1, 4),
        picture('installationGuides/develcoSmartPlugMiniUK/img1.png'),
        steps(5, 6),
        picture('installationGuides/develcoSmartPlugMiniUK/img2.png'),
        steps(7),
      ],
      unnumbered,
    ),
  ),
  develcoWindowSensor: guide(
    DeviceModel.WISZB120_WINDOW_SENSOR_DEVELCO,
    page([
      section(steps(1), picture('installationGuides/develcoWindowSensor/img1.png')),
      steps(2, 4),
      section(steps(5), picture('installationGuides/develcoWindowSensor/img2.png')),
      steps(6),
    ]),
    page(
      [
        text('mountingInfo1'),
        picture('installationGuides/develcoWindowSensor/img3.png'),
        text('mountingInfo2'),
        section(text('mountingInfo3'), picture('installationGuides/develcoWindowSensor/img4.png')),
      ],
      mounting,
    ),
  ),
  develcoSmokeSensor: guide(
    DeviceModel.SMSZB120_SMOKE_SENSOR_DEVELCO,
    page([
      section(steps(1), picture('installationGuides/develcoSmokeSensor/img1.png')),
      steps(2, 3),
      section(steps(4), picture('installationGuides/develcoSmokeSensor/img2.png')),
      steps(5),
    ]),
    page(
      [
        steps(6),
        picture('installationGuides/develcoSmokeSensor/img3.png'),
        steps(7),
        section(steps(8, 9), picture('installationGuides/develcoSmokeSensor/img4.png')),
        steps(10),
      ],
      mounting,
    ),
  ),
  develcoMotionSensor: guide(
    DeviceModel.MOSZB130_MOTION_SENSOR_DEVELCO,
    page([
      section(steps(1, 2), picture('installationGuides/develcoMotionSensor/img0.png')),
      steps(3, 4),
      section(steps(5), picture('installationGuides/develcoMotionSensor/img1.png')),
      steps(6),
    ]),
    page([
      { kind: 'heading' },
      text('openingInfo'),
      text('mountingTypeA', { number: 'a' }),
      picture('installationGuides/develcoMotionSensor/img3.png'),
      text('mountingTypeB', { number: 'b' }),
      picture('installationGuides/develcoMotionSensor/img4.png'),
    ]),
    page(
      [
        centred('placementInfo'),
        centred('mountingInfo1'),
        picture('installationGuides/develcoMotionSensor/img5.png'),
        centred('mountingInfo2'),
      ],
      mounting,
    ),
  ),
  petMotionSensor: guide(
    DeviceModel.MOSZB153_MOTION_SENSOR_PET_DEVELCO,
    page([
      section(steps(1, 2), picture('installationGuides/petMotionSensor/img0.png')),
      steps(3, 4),
      section(steps(5), picture('installationGuides/petMotionSensor/img1.png')),
      steps(6),
    ]),
    page([
      { kind: 'heading', center: true },
      text('mounting1'),
      text('mounting2'),
      picture('installationGuides/petMotionSensor/img2.png'),
      text('mounting3'),
    ]),
    page([
      { kind: 'heading', center: true },
      text('mounting1'),
      text('mounting2'),
      picture('installationGuides/petMotionSensor/img3.png'),
      picture('installationGuides/petMotionSensor/img4.png'),
    ]),
    page([
      { kind: 'heading', center: true },
      text('mounting1'),
      picture('installationGuides/petMotionSensor/img5.png'),
      text('mounting2'),
      picture('installationGuides/petMotionSensor/img6.png'),
    ]),
  ),
  EMINorwegianHAN: guide(
    DeviceModel.EMIZB132_EMI_NORWEGIAN_HAN_DEVELCO,
    page(
      [
        centred('activationInfo', { warning: true }),
        steps(1, 4),
        picture('installationGuides/EMINorwegianHAN/img1.png'),
        steps(5, 6),
      ],
      { guideI18nKey: 'installationGuide' },
    ),
  ),
  develcoSmartKeypad: guide(
    DeviceModel.KEPZB110_KEYPAD_DEVELCO,
    page([
      steps(1),
      picture('installationGuides/develcoSmartKeypad/img1.png'),
      steps(2),
      picture('installationGuides/develcoSmartKeypad/img2.png'),
      steps(3),
    ]),
    page([steps(4, 7), picture('installationGuides/develcoSmartKeypad/img3.png'), steps(8, 9)], mounting),
  ),
  develcoSmartSiren: guide(
    DeviceModel.SIRZB110_SMART_SIREN_DEVELCO,
    page([
      steps(1),
      picture('installationGuides/develcoSmartSiren/img1.png'),
      steps(2, 5),
      picture('installationGuides/develcoSmartSiren/img2.png'),
    ]),
    page([steps(6, 8), picture('installationGuides/develcoSmartSiren/img3.png'), steps(9, 10)]),
  ),
  develcoAirQualitySensor: guide(
    DeviceModel.AQSZB110_AIR_QUALITY_SENSOR_DEVELCO,
    page([
      steps(1),
      picture('installationGuides/develcoAirQualitySensor/img1.png'),
      steps(2, 4),
      picture('installationGuides/develcoAirQualitySensor/img2.png'),
      steps(5),
    ]),
    page(
      [
        steps(6, 7),
        row(
          [
            picture('installationGuides/develcoAirQualitySensor/img3.png', { maxHeight: 150 }),
            picture('installationGuides/develcoAirQualitySensor/img4.png', { maxHeight: 150 }),
          ],
          'bottom',
        ),
        steps(8, 10),
      ],
      mounting,
    ),
  ),
  develcoElkoThermostat: guide(
    DeviceModel.ELKO_THERMOSTAT,
    page([
      text('installationMessage'),
      steps(1, 3),
      picture('installationGuides/develcoElkoThermostat/img1.png'),
      steps(4),
    ]),
  ),
  panicButton: guide(
    DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO,
    page([picture('installationGuides/develcoPanicButton/img0.png'), text('description'), section(steps(1, 4))], {
      title: 'resetGuide',
      showHeading: true,
    }),
  ),
  ioModule: guide(
    DeviceModel.DIOZB110_IO_MODULE_DEVELCO,
    page([picture('installationGuides/ioModule/img.png'), steps(1, 3)]),
    page([
      steps(1, 2),
      picture('installationGuides/ioModule/img.png'),
      centred('mmiResetButton', { bold: true }),
      steps(3),
    ]),
  ),
  dovralSmartPlug: guide(
    DeviceModel.VKRX110_SMART_PLUG_DOVRAL,
    page(
      [
        section(steps(1), picture('installationGuides/dovralSmartPlug/img1.png')),
        steps(2, 3),
        section(steps(4), picture('installationGuides/dovralSmartPlug/img2.png')),
        steps(5),
      ],
      unnumbered,
    ),
  ),
  climaxPetImmuneSensor: guide(
    DeviceModel.IRP9ZBSSL_MOTION_SENSOR_CLIMAX,
    page([
      row(
        [
          picture('installationGuides/climaxPetImmuneSensor/img1a.png', {
            maxHeight: 150,
            caption: 'screens.installationGuide.frontSideImageCaption',
          }),
          picture('installationGuides/climaxPetImmuneSensor/img1b.png', {
            maxHeight: 150,
            caption: 'screens.installationGuide.backSideImageCaption',
          }),
        ],
        'bottom',
      ),
      steps(1, 4),
    ]),
    page(
      [
        centred('placementInfo'),
        steps(1),
        section(steps(2), picture('installationGuides/climaxPetImmuneSensor/img2.png')),
        steps(3, 4),
      ],
      mounting,
    ),
  ),
  climaxIndoorSiren: guide(DeviceModel.SRAC00000302TC_SIREN_CLIMAX, page([steps(1, 3)], unnumbered)),
  climaxKeypad: guide(
    DeviceModel.KPACE00000312TC_KEYPAD_CLIMAX,
    page([steps(1, 4)]),
    page(
      [
        row(
          [
            picture('installationGuides/climaxKeypad/img1a.png', {
              maxHeight: 150,
              caption: 'screens.installationGuide.frontSideImageCaption',
            }),
            picture('installationGuides/climaxKeypad/img1b.png', {
              maxHeight: 150,
              caption: 'screens.installationGuide.backSideImageCaption',
            }),
          ],
          'bottom',
        ),
        steps(1, 4),
      ],
      mounting,
    ),
  ),
  fireangelSmokeSensor: guide(
    DeviceModel.SMOKE_SENSOR_FIREANGEL,
    page([picture('installationGuides/fireangelSmokeSensor/img1.png'), bold('listHeader'), steps(1, 3)]),
    page([bold('listHeader'), steps(1, 6)]),
  ),
  fireangelSmokeSensorSMF: guide(
    DeviceModel.SMOKE_SENSOR_FIREANGEL_SMF,
    page([picture('installationGuides/fireangelSmokeSensorSMF/img1.png'), bold('listHeader'), steps(1, 3)]),
    page([bold('listHeader'), steps(1, 6)]),
  ),
  ikeaBulbE27: guide(DeviceModel.IKEA_BULB_E27_OPAL_1000_LUMEN, page([steps(1, 5)]), page([steps(5, 7, 1)])),
  ikeaBulbGU10: guide(DeviceModel.IKEA_BULB_GU10_400_LUMEN, page([steps(1, 5)]), page([steps(5, 7, 1)])),
  namronDimmer: guide(
    DeviceModel.NAMRON_DIMMER,
    page([
      { kind: 'text', textKey: 'devices.namronDimmer.authorizedTechnicianInstructionWarning', center: true },
      picture('installationGuides/namronDimmer/img1.png', {
        caption: 'devices.namronDimmer.installationGuide.page0.dimensionsImageTitle',
        captionPosition: 'top',
      }),
      picture('installationGuides/namronDimmer/img2.png'),
      { kind: 'gap', small: true },
      centred('moreInformationMessage'),
    ]),
  ),
  namronHeatingPanel: guide(
    DeviceModel.NAMRON_HEATING_PANEL_5401392,
    page(
      [
        centred('paragraph1'),
        centred('paragraph2'),
        picture('installationGuides/namronHeatingPanel/img1.jpg', { maxHeight: 125 }),
        centred('paragraph3', { link: pages.heatingPanelUserManual }),
      ],
      { guideI18nKey: 'pairingInstruction' },
    ),
  ),
  danalock: guide(DeviceModel.DANALOCK, page([steps(1), centred('pairingInfo'), steps(2, 5)], unnumbered)),
  grovantDoorLock: guide(
    DeviceModel.GROVANT_CODE_V2_CALBROK,
    page(
      [
        text('paragraph1'),
        text('installationManualLinkWithTags', { link: pages.grovantDoorLockVideo }),
        text('paragraph2'),
        text('paragraph4', { i18nOptions: { appName: EditionConfig.APP_NAME } }),
      ],
      unnumbered,
    ),
  ),
  grovantFingerTouch: guide(
    DeviceModel.GROVANT_FINGER_TOUCH,
    page([text('installationManualLinkWithTags', { link: pages.grovantLocks })], {
      ...unnumbered,
      showSubHeading: false,
    }),
  ),
  tessvoldTouch: guide(
    DeviceModel.GROVANT_FINGER_TOUCH,
    page([text('installationManualLinkWithTags', { link: pages.tessvoldLocks })], {
      ...unnumbered,
      showSubHeading: false,
    }),
  ),
  idLock: guide(
    DeviceModel.ID_LOCK,
    page([
      picture('installationGuides/idLock/img.png'),
      text('paragraph1'),
      section(text('paragraph2WithLink', { link: pages.idLockMounting, swedishLink: pages.idLockMountingSwedish })),
    ]),
  ),
  yaleDoormanV2N: yaleGuide('yaleDoormanV2N', 'checkInformationDescription'),
  yaleDoormanL3: yaleGuide('yaleDoormanL3', 'checkInformationDescription'),
};
