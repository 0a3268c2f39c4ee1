import type { Tour } from '#/testing/tour';

export const tour: Tour<{ QuickActions: unknown; TechnicianChoice: unknown; DashboardTypeChoice: unknown }> = {
  QuickActions: {},
  TechnicianChoice: { as: 'tech' },
  DashboardTypeChoice: { as: 'new', edition: 'olsvane' },
};
