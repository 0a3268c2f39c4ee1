// Which services the list shows, and what a tap on each does.
import type { LocationService } from '#/core/api/records';
import type { EditionConfig } from '#/core/config';
import { pages } from '#/core/config/buildSettings';
import { ArcMembershipStatus, ArcStatus, AvailableServices, UserLocationRole } from '#/core/enums';
import type { NavigationService } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import { selectIsKeychainDashboard } from '#/homes/dashboardType';
import { selectHome, selectRootId } from '#/homes/selectors';
import type { GlobalService } from '../state';

export type ListState = {
  hasHome: boolean;
  keychain: boolean;
  role?: UserLocationRole;
  services?: LocationService[];
  globalServices: GlobalService[];
  /**
   * Undefined as long as no home or status is known; the arc entry is hidden by Disabled alone, so
   * it shows in that case.
   */
  arcServiceStatus?: ArcStatus;
  isArcMember: boolean;
};

/**
 * Without a selected home the role and services are undefined and the membership is false;
 * `listContent` copes with each of these.
 */
export function selectListState(root: RootState): ListState {
  const home = selectHome(root);
  return {
    hasHome: Boolean(selectRootId(root)),
    keychain: selectIsKeychainDashboard(root),
    role: home?.userRoleAtLocation,
    services: home?.services,
    globalServices: root.services.data,
    arcServiceStatus: home?.arcServiceStatus,
    isArcMember: home?.arcMembershipStatus === ArcMembershipStatus.ACTIVE,
  };
}

/**
 * Passed in rather than imported, so that the tests can record where a tap leads.
 */
type ListActions = {
  navigate: typeof NavigationService.navigate;
  openPage: (url: string) => void;
  openArc: () => void;
};

/**
 * Each key also picks the row's logo and test id, and for nearly all rows the text key, so
 * renaming one reaches beyond this module.
 */
export type EntryKey =
  | 'remoteConnection'
  | 'onlineStore'
  | 'arc'
  | 'ustrelMyPages'
  | 'accessManagementSystem'
  | 'ezviz'
  | 'varnikNo'
  | 'movrasen'
  | 'aubrel'
  | 'dorrant'
  | 'liveMonitoring';

/** An entry without `active` shows no status; one without `onPress` cannot be opened. */
export type Entry = { key: EntryKey; active?: boolean; onPress?: () => void };
type ListContent =
  | { placeholder: 'servicesAvailableLaterPlaceholderText' | 'noLocation' }
  | { available: Entry[]; unavailable: Entry[] };

const { AMS_SERVICE, AUBREL, CAMERA_EZVIZ, PRIVATE_PROFILES } = AvailableServices;
const { Admin, Owner, Technician, User } = UserLocationRole;

/**
 * Every other status, such as 'ORDERED', counts as not enabled, and so does a missing service.
 */
const isEnabled = (service?: LocationService) => service?.status === 'ENABLED';
const onlyIf = (allowed: boolean, onPress: () => void) => (allowed ? onPress : undefined);

export function listContent(
  { hasHome, keychain, role, services: all = [], globalServices, arcServiceStatus, isArcMember }: ListState,
  edition: EditionConfig,
  { navigate, openPage, openArc }: ListActions,
): ListContent {
  // Drops services the edition does not offer before anything is counted, so that they cannot keep
  // the placeholder away.
  const services = all.filter(
    ({ name }) =>
      (name !== AMS_SERVICE || edition.amsServiceEnabled) && (name !== CAMERA_EZVIZ || edition.ezvizEnabled),
  );
  const global = globalServices.filter(({ name }) => name !== PRIVATE_PROFILES || edition.dorrantEnabled);
  const arcShown = edition.arcEnabled && arcServiceStatus !== ArcStatus.Disabled && !keychain;
  // Rows that depend on the edition alone, such as the brostal store or the varnik shop, do not
  // count here: brostal without services gets the placeholder, not its partner pages.
  if (!(services.length > 0 || arcShown || edition.aubrelEnabled || global.length > 0))
    return { placeholder: 'servicesAvailableLaterPlaceholderText' };
  // Comes second, so a user without a home sees this text only if the edition has something to
  // offer. Keychain users pass without a home.
  if (!hasHome && !keychain) return { placeholder: 'noLocation' };

  // `map` keeps the order, so the names on the left must match the list on the right. A service
  // the home lacks becomes undefined, which hides the access and camera rows.
  const [access, cameras, aubrel] = [AMS_SERVICE, CAMERA_EZVIZ, AUBREL].map((wanted) =>
    services.find(({ name }) => name === wanted),
  );
  const dorrant = global.find(({ name }) => name === PRIVATE_PROFILES);
  const brostal = edition.env === 'brostal';
  const owns = role === Owner || role === Technician;
  const partnerPage = (key: 'remoteConnection' | 'liveMonitoring', active: boolean): Entry => ({
    key,
    active,
    // The key doubles as the page's `serviceType`.
    onPress: () => navigate('BrostalServices', { serviceType: key }),
  });

  // The order here is the order on screen, and the first item counts by truthiness. Entries are
  // built even when hidden, so they must bear a missing service. Roles differ by row: arc opens
  // for owners and technicians, and for admins who are members; cameras for all three; the access
  // system for everyone but User, even without a role. With `hasMultipleEms`, an ORDERED access
  // system leads to AMSPartnerSelection, otherwise to AMSOverview.
  const rows: [shown: unknown, entry: Entry][] = [
    [brostal, partnerPage('remoteConnection', true)],
    [brostal, { key: 'onlineStore', active: true, onPress: () => openPage(pages.brostalStore) }],
    [arcShown, { key: 'arc', active: isArcMember, onPress: onlyIf(owns || (role === Admin && isArcMember), openArc) }],
    [edition.env === 'ustrel' && !keychain, { key: 'ustrelMyPages', onPress: () => openPage(pages.ustrelMyPages) }],
    [
      access && !keychain,
      {
        key: 'accessManagementSystem',
        active: isEnabled(access),
        onPress: onlyIf(role !== User, () =>
          navigate(edition.hasMultipleEms && !isEnabled(access) ? 'AMSPartnerSelection' : 'AMSOverview'),
        ),
      },
    ],
    [
      cameras && !keychain,
      {
        key: 'ezviz',
        active: isEnabled(cameras),
        onPress: onlyIf(owns || role === Admin, () => navigate(isEnabled(cameras) ? 'EzvizCameraList' : 'EzvizSignIn')),
      },
    ],
    [
      edition.env === 'varnik' && !keychain,
      { key: 'varnikNo', active: true, onPress: () => openPage(pages.varnikShop) },
    ],
    [edition.movrasenServiceEnabled && !keychain, { key: 'movrasen', onPress: () => openPage(pages.movrasenProduct) }],
    [
      edition.aubrelEnabled,
      {
        key: 'aubrel',
        active: isEnabled(aubrel),
        // The row is shown by the edition setting, not by the service, so a home without it is led
        // to AubrelEnableService.
        onPress: () => navigate(isEnabled(aubrel) ? 'AubrelServiceDetails' : 'AubrelEnableService'),
      },
    ],
    [
      dorrant,
      {
        key: 'dorrant',
        active: dorrant?.enabled === true,
        // Only an enabled profile asks the overview to fetch on opening.
        onPress: () => navigate('Dorrant', { fetchOnInitialization: dorrant?.enabled }),
      },
    ],
  ];
  // An unavailable entry can still be tapped: it opens the partner page for live monitoring.
  return {
    available: rows.filter(([shown]) => shown).map(([, entry]) => entry),
    unavailable: brostal ? [partnerPage('liveMonitoring', false)] : [],
  };
}
