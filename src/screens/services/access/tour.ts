import type { RootState } from '#/core/store/rootState';
import type { Tour } from '#/testing/tour';
import type { AccessScreens } from './routes';

const withLock = ({ homes }: RootState) => ({
  device: homes.locations.villa!.devices.find(({ id }) => id === 'villa-idlock-1')!,
});

export const tour: Tour<typeof AccessScreens> = {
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
};
