import { DeviceAccessMethodType } from '#/core/enums';
import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, hidden, reports, takes } from '../features';
import { DeviceVendor } from '../vendors';

/** Door locks. */
export const locks = {
  danalock: {
    features: {
      lock: { actions: { state: takes.boolean }, states: ['state'] },
      battery: reports('low'),
    },
    models: [
      [
        DeviceModel.DANALOCK,
        'V3-BTZBE',
        'Danalock V3 BTZB',
        DeviceVendor.DANALOCK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND] },
      ],
    ],
  },
  idlock: {
    features: {
      lock: {
        actions: {
          state: takes.boolean,
          autorelocktime: hidden.number,
          soundvolume: hidden.number,
          lockmode: hidden.number,
          autorelock: hidden.number,
          hingemode: hidden.boolean,
          relock: hidden.boolean,
          masterpinmode: hidden.boolean,
        },
        states: [
          'state',
          'soundvolume',
          'autorelocktime',
          'lockmode',
          'autorelock',
          'hingemode',
          'relock',
          'masterpinmode',
        ],
      },
      battery: reports('percentage'),
      report: reports('event', 'added', 'deleted', 'locked'),
    },
    models: [
      [
        DeviceModel.ID_LOCK,
        'ID Lock 150',
        'ID Lock',
        DeviceVendor.DATEK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.TAG, DeviceAccessMethodType.PIN] },
      ],
    ],
  },
  yaledoorman: {
    features: {
      lock: {
        actions: {
          state: takes.boolean,
          autorelocktime: hidden.number,
          soundvolume: hidden.number,
          language: hidden.text,
        },
        states: ['state', 'autorelocktime', 'soundvolume', 'language'],
      },
      report: reports(
        'event',
        'added',
        'deleted',
        'unknowncard',
        'errorcode',
        'locked',
        'Broken',
        'doorclosed',
        'autolock',
        'lowbat',
        'securesensor',
        'lockmodel',
      ),
    },
    models: [
      [
        DeviceModel.YALE_DOORMAN,
        'M3082.1306*',
        'Yale Doorman V2N',
        DeviceVendor.ASSA_ABLOY,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.YALE_DOORMAN_YMZB100,
        'Yale YMZB-100V2N',
        'Yale Doorman V2N',
        DeviceVendor.ASSA_ABLOY,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.YALE_DOORMAN_L3,
        'Yale YMZB-100L3',
        'Yale Doorman L3',
        DeviceVendor.ASSA_ABLOY,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.YALE_DOORMAN_L3_NO_LOCK_MODULE,
        'Yale YMZB-100*',
        'Yale Doorman',
        DeviceVendor.ASSA_ABLOY,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
    ],
  },
  grovant: {
    features: {
      lock: { actions: { state: takes.boolean }, states: ['state'] },
      report: reports('event', 'added', 'deleted', 'locked'),
      battery: reports('quantity', 'voltage', 'size', 'ratedvoltage', 'percentage'),
    },
    models: [
      [
        DeviceModel.GROVANT_CODE_V2_CALBROK,
        'GrovantCode903*',
        'Grovant Code V2',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN] },
      ],
      [
        DeviceModel.GROVANT_CODE_V2_DATEK,
        'GrovantCode903*',
        'Grovant Code V2',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN] },
      ],
      ['a6e4c354-10e2-44d7-8303-d5831bdee855', 'Unknown identifier', 'Grovant Code', DeviceVendor.CALBROK],
    ],
  },
  grovantcode: {
    features: {
      lock: {
        actions: { state: takes.boolean, autorelocktime: hidden.number, soundvolume: hidden.number },
        states: ['state', 'autorelocktime', 'soundvolume'],
      },
      report: reports('event', 'added', 'deleted', 'locked'),
      battery: reports('quantity', 'voltage', 'size', 'ratedvoltage', 'percentage'),
    },
    models: [
      [
        DeviceModel.GROVANT_CODE_TOUCH,
        'GrovantCodeTouch*',
        'Grovant Code Touch',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.TESSVOLD_TOUCH,
        'TessvoldTouch*',
        'Touch',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.TESSVOLD_CODE,
        'TessvoldCode*',
        'Code',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.TESSVOLD_INDOOR,
        'TessvoldIn*',
        'Indoor',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
      [
        DeviceModel.TESSVOLD_ENTRANCE,
        'TessvoldShared*',
        'Tessvold Entrance',
        DeviceVendor.CALBROK,
        { accessMethodType: [DeviceAccessMethodType.COMMAND, DeviceAccessMethodType.PIN, DeviceAccessMethodType.TAG] },
      ],
    ],
  },
  grovantfinger: {
    features: {
      lock: {
        actions: { state: takes.boolean, autorelocktime: hidden.number, soundvolume: hidden.number },
        states: ['state', 'autorelocktime', 'soundvolume'],
      },
      report: reports('event', 'added', 'deleted', 'locked'),
      battery: reports('quantity', 'voltage', 'size', 'ratedvoltage', 'percentage'),
    },
    models: [
      [
        DeviceModel.GROVANT_FINGER_TOUCH,
        'GrovantFingerTouch*',
        'Grovant Finger Touch',
        DeviceVendor.CALBROK,
        {
          accessMethodType: [
            DeviceAccessMethodType.COMMAND,
            DeviceAccessMethodType.PIN,
            DeviceAccessMethodType.TAG,
            DeviceAccessMethodType.FINGER,
          ],
        },
      ],
      [
        DeviceModel.TESSVOLD_TOUCH_PRO,
        'TessvoldPRO*',
        'Touch Pro',
        DeviceVendor.CALBROK,
        {
          accessMethodType: [
            DeviceAccessMethodType.COMMAND,
            DeviceAccessMethodType.PIN,
            DeviceAccessMethodType.TAG,
            DeviceAccessMethodType.FINGER,
          ],
        },
      ],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
