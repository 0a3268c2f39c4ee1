import type { Tour } from '#/testing/tour';

type Names = 'Dashboard' | 'Devices' | 'QuickActions' | 'TechnicianChoice' | 'DashboardTypeChoice';

const openBackLayer = { press: 'appbarLeftActionButton' };

export const tour: Tour<Record<Names, unknown>> = {
  // The tabs' own screens are in their features' tours; these rows open the frame around them.
  Dashboard: [
    { variant: 'homes', edition: 'olsvane', steps: [openBackLayer] },
    { variant: 'rooms', steps: [openBackLayer, { press: 'ExpandLocationButton' }] },
  ],
  Devices: { variant: 'actions', steps: [{ press: 'ActionButton' }] },
  QuickActions: {},
  TechnicianChoice: { as: 'tech' },
  DashboardTypeChoice: { as: 'new', edition: 'olsvane' },
};
