import type { RouteName } from '#/core/navigation';
import type { StartOptions } from '../app';
import { expect, test } from '../fixtures';
import { pageFaults } from '../tour/pageFaults';

type Json = Record<string, unknown>;

/** Sets the fields at a path such as "devices.*.features" to null. */
function setNull(node: Json | undefined, [step, ...rest]: string[]) {
  for (const key of step === '*' ? Object.keys(node ?? {}) : [step!]) {
    if (rest.length > 0) setNull(node?.[key] as Json | undefined, rest);
    else if (node) node[key] = null;
  }
}

/** What is null in each response, and the screens that show the rest of it. */
const cases: {
  session: StartOptions;
  nulls: Record<string, string[]>;
  shown: [RouteName, text: string, params?: object][];
}[] = [
  {
    session: { edition: 'ketorin' },
    nulls: {
      '/home/villa': [
        'location.children.0.children',
        'location.children.1.name',
        'devices.0.features',
        'devices.*.features.battery',
        'devices.*.features.temperature.states.temperature',
        'rules.0.name',
        'rules.1.rules',
        'deviceGroups.0.devices',
        'scenes.0',
        'aubrelRules.*.devices',
      ],
      '/guest-users': ['0.validFrom', '1.name'],
      '/guest-users/history': ['0.guestUserName', '1.timestamp', '2'],
      '/gateways/*/history-log': ['0.eventtime', '1.status', '2.type'],
      '/devices/*/demand': ['history.3.value'],
    },
    shown: [
      ['Dashboard', 'Villa'],
      ['AubrelTemperatureOverview', 'Temperature'],
      ['Rules', 'Lock up'],
      ['GuestUsersList', 'Kari the cleaner'],
      ['GuestUsersActivityLog', "User created - '--'"],
      ['EventLog', 'Read'],
      ['HAN', 'Total consumption', { id: 'villa-eminorwegianhan-1' }],
    ],
  },
  {
    session: { as: 'resident', edition: 'olsvane', settings: { dorrantEnabled: true } },
    nulls: {
      '/keychain': [
        'commonDoors.0.address.street',
        'commonDoors.1.address',
        'locations.*.devices.*.features.output1.states',
      ],
      '/dorrant/info': ['accessPoints', 'serviceAccesses'],
      '/housing-units': ['0.name', '0.address.city'],
    },
    shown: [
      ['Dashboard', 'Main entrance'],
      ['Dorrant', 'Dorrant'],
      ['UserManagement', 'Havnegata 7, 0150, Floor 3'],
    ],
  },
];

for (const { session, nulls, shown } of cases) {
  test(`fields that are null leave the screens of ${session.as ?? 'owner'} in order`, async ({ app, page }) => {
    for (const [path, fields] of Object.entries(nulls)) {
      await page.route(new RegExp(`^[^?]*:\\d+${path.replace('*', '[^/]+')}(\\?|$)`), async (route) => {
        const response = await route.fetch();
        const json = await response.json();
        for (const field of fields) setNull(json, field.split('.'));
        await route.fulfill({ response, json });
      });
    }
    await app.start(session);
    for (const [route, text, params] of shown) {
      await app.navigate(route as 'HAN', params as { id: string });
      await app.settle();
      await expect.soft(page.getByText(text).first(), route).toBeVisible();
      expect.soft(await pageFaults(page), route).toEqual([]);
    }
  });
}
