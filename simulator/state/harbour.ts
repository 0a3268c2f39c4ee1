// An apartment building that is run by an organisation, with every role among its users and invitations.
import { modelOf } from './devices';
import { address, floors, install, member, newGateway, newHome, roomsOf } from './homes';
import type { Invitation } from './state';

/**
 * Ties the home, its gateway and the invitations together; `freshState` also looks for this id
 * before it adds the invitations.
 */
const id = 'harbour';

export function harbour() {
  // The apartment roles have no PIN, while the other two get the demo PIN.
  // `apartmentResidentOwner` holds the key of another member, so renaming `flatowner` means
  // changing the tenant and the lodger's invitation as well.
  const home = newHome(id, 'Harbour House', {
    gateway: newGateway(id),
    members: {
      manager: member('ADMIN'),
      fitter: member('TECHNICIAN'),
      flatowner: member('APARTMENT_OWNER', null),
      tenant: { ...member('APARTMENT_RESIDENT', null), apartmentResidentOwner: 'flatowner' },
    },
    place: {
      locationType: 'APARTMENT_BUILDING',
      organizationId: 'organization-demo',
      address: address('Havnegata', '7'),
    },
  });
  home.location.children = floors(id, { '0': ['[default]entrance'] });
  // Needs the floors from the line above. Both devices end up in the entrance, the only room.
  const [room] = roomsOf(home);
  for (const key of ['TESSVOLD_ENTRANCE', 'SMSZB120_SMOKE_SENSOR_DEVELCO']) {
    const model = modelOf(key);
    if (model && room) install(home, model, room.id);
  }
  return home;
}

const invited = [
  {
    role: 'OWNER',
    email: 'chair@example.com',
    firstName: 'Cecilie',
    lastName: 'Strand',
    phone: '40000005',
    phoneCountryCode: 'NO',
  },
  { role: 'APARTMENT_OWNER', email: 'buyer@example.com' },
  { role: 'APARTMENT_RESIDENT', email: 'lodger@example.com', apartmentResidentOwner: 'flatowner' },
];

export const harbourInvitations = (): Record<string, Invitation> =>
  Object.fromEntries(
    invited.map((fields, index) => {
      // The id comes from the position in `invited`, so the first is `harbour-invitation-1`. It
      // also serves as the key of the record.
      const invitation = { ...fields, id: `${id}-invitation-${index + 1}`, locationId: id };
      return [invitation.id, invitation];
    }),
  );
