import type { RootState } from '#/core/store/rootState';
import type { Tour } from '#/testing/tour';
import type { ServicesScreens } from './routes';

const withLock = ({ homes }: RootState) => ({
  device: homes.locations.villa!.devices.find(({ id }) => id === 'villa-idlock-1')!,
});

export const tour: Tour<typeof ServicesScreens & { Services: unknown }> = {
  Services: {},
  ARC: {},
  CodeWord: {},
  EmergencyContact: {},
  EmergencyDoorCode: {},
  BrostalServices: { edition: 'brostal', params: { serviceType: 'remoteConnection' } },
  AMSOverview: {},
  AMSSelectDevice: {},
  AMSEnableDevice: { params: withLock },
  AMSAddressForm: {
    params: {
      values: { street: 'Havnegata', number: '7', zipCode: '0150', city: 'Oslo', countryCode: 'NO' },
      onSubmitForm() {},
    },
  },
  AMSCoordinates: { params: { coordinates: { latitude: 59.91, longitude: 10.75 }, onSubmit() {} } },
  AMSSelectAccessPoint: { params: withLock },
  AMSPartnerSelection: {
    screens: {
      ChoosePartner: {},
      ConfirmPartner: { params: { amsOrganizationProfileId: 'profile', organizationName: 'Harbour Housing' } },
    },
  },
  EzvizServiceScreensNavigator: { screens: { EzvizSignIn: {}, EzvizCameraList: {} } },
  EzvizServiceSettings: {},
};
