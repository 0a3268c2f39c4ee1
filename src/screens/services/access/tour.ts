/*
 * Describes how to open each access management screen for the tour: in which edition, with which
 * params and after which steps. Params that need a real device are functions of the store's state,
 * while the others are fixed objects. Variants of one screen differ in edition, record or steps,
 * so that its different states are reached.
 */
import type { AmsAvailableDevice } from '#/core/api/records';
import type { RootState } from '#/core/store/rootState';
import type { Step, Tour } from '#/testing/tour';
import type { AMSScreens } from './routes';

const withLock = ({ homes }: RootState) => {
  // Relies on the demo data. Without the villa this throws, but without the lock the spread yields
  // a device that has no id.
  const lock = homes.locations.villa!.devices.find(({ id }) => id === 'villa-grovantcode-1')!;
  return { device: { ...lock, accessMethodType: ['command', 'pin'] } satisfies AmsAvailableDevice };
};
/**
 * Returns a function, so the state is supplied later. `point` is spread last and can override the
 * default fields.
 */
const opening = (point: object) => (state: RootState) => ({
  ...withLock(state),
  amsId: 'point',
  accessPoint: { amsId: 'point', name: 'Side door', externalId: 'E-2001', description: 'By the bins', ...point },
});
/**
 * Opens the id field, types the id and submits it. The steps are the same for a free and a taken
 * id; the answer to the check makes the difference.
 */
const checking = (externalId: string): Step[] => [
  { press: 'ExternalIdItem' },
  { fill: 'ExternalIdInput', value: externalId },
  { press: { text: 'submit' } },
];
const address = { street: 'Havnegata', number: '7', zipCode: '0150', city: 'Oslo', countryCode: 'NO' };
/**
 * Has no `emsName`, so the confirmation shows just the organisation. The second variant adds one
 * to bring up the other block.
 */
const confirmation = { amsOrganizationProfileId: 'profile', organizationName: 'Harbour Housing' };

export const tour: Tour<typeof AMSScreens> = {
  AMSOverview: [{ edition: 'olsvane' }, { variant: 'grovant', edition: 'grovant' }],
  AMSSelectDevice: { edition: 'olsvane' },
  AMSEnableDevice: [
    { edition: 'olsvane', params: withLock },
    { variant: 'edit', edition: 'grovant', params: opening({ address, device: { id: 'villa-grovantcode-1' } }) },
    {
      variant: 'unsupported',
      edition: 'olsvane',
      // The device supports `command` and `pin`, so both methods given here count as unsupported.
      // `opening` is called with the state at once, because its result has to be extended.
      params: (state) => ({ ...opening({ accessMethodType: ['otp', 'finger'] })(state), replacingDevice: true }),
    },
    { variant: 'free id', edition: 'olsvane', params: withLock, steps: checking('E-1001') },
    { variant: 'taken id', edition: 'olsvane', params: withLock, steps: checking('E-1003') },
  ],
  AMSAddressForm: { edition: 'olsvane', params: { values: address, onSubmitForm() {} } },
  AMSCoordinates: { edition: 'olsvane', params: { coordinates: { latitude: 59.91, longitude: 10.75 }, onSubmit() {} } },
  AMSSelectAccessPoint: { edition: 'olsvane', params: withLock },
  AMSPartnerSelection: [
    { edition: 'olsvane', screens: { ChoosePartner: {}, ConfirmPartner: { params: confirmation } } },
    {
      variant: 'grovant',
      edition: 'grovant',
      screens: { ChoosePartner: {}, ConfirmPartner: { params: { ...confirmation, emsName: 'Demo Keys' } } },
    },
  ],
};
