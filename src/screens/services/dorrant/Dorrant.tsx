/*
 * Shows the start screen of the Dorrant service, with the user's profile, the way to the common
 * doors and one switch per service access. Data is fetched into the store when the screen gets
 * focus, and the rows read it from there. Doors and accesses depend on a profile, so their rows
 * stay disabled without one. Other screens return here with route params that can suppress the
 * fetch or carry a message.
 */
import { DescriptionContainer, Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import type { DorrantServiceAccess } from '#/core/api/requests';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useRouteMessage } from '#/core/utils/hooks/useRouteMessage';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { toBody, useAddressLine } from './access';
import { accessErrors, fetchDorrant, infoErrors, selectDorrantProfile, updateDorrantServiceAccess } from './state';

const texts = 'screens.dorrant';

/**
 * Switches one access on or off in place; pressing the row opens its details. The update carries
 * the whole body made by `toBody`, with just `active` replaced, so the other values are sent along
 * unchanged.
 */
function AccessRow({ access, hasProfile }: { access: DorrantServiceAccess; hasProfile: boolean }) {
  const addressLine = useAddressLine(`${texts}.addressTemplate`);
  // Each row has a request of its own, so switching one access marks only that row as pending.
  const toggle = useRequest();
  const { dorrantServiceAccessId, address } = access;
  return (
    <Menu.SwitchItem
      withArrow
      label={access.customName}
      description={address ? addressLine(address) : undefined}
      value={access.active}
      // An update needs an address.
      disabled={!hasProfile || !address}
      pending={toggle.busy}
      onChange={(active) =>
        toggle.send(updateDorrantServiceAccess(dorrantServiceAccessId, { ...toBody(access), active }), {
          onError: showError,
        })
      }
      onPress={() => NavigationService.navigate('ServiceAccess', { dorrantServiceAccessId })}
    />
  );
}

export function Dorrant({ route }: ScreenProps<'Dorrant'>) {
  const t = useTexts();
  // `route.params` may be missing altogether. Fetching is the default, and a caller has to pass
  // false to prevent it, as `DorrantProfile` does when it is left in create mode.
  const { fetchOnInitialization = true, message } = route.params ?? {};
  const profile = useAppSelector(selectDorrantProfile);
  // The list has no data before the first fetch, and the empty array lets the code below count and
  // map it without checks.
  const accesses = useAppSelector(({ dorrant }) => dorrant.serviceAccesses.data) ?? [];
  // Passes `false` in place of the request when the caller wants no fetch.
  const load = useLoadOnFocus(fetchOnInitialization && fetchDorrant());
  const snackbar = useSnackbar([infoErrors, accessErrors]);
  useRouteMessage(message);

  // Until a fetch succeeds, a missing profile does not mean that the user has none.
  const unknown = !profile && (load.busy || load.error !== null);
  // Without a profile both names are empty, and `trim` below removes the spaces the template
  // leaves at the ends. It does the same when just one name is set.
  const names = { firstName: profile?.firstName ?? '', lastName: profile?.lastName ?? '' };

  // While the profile is unknown, its row reads "edit" but cannot be pressed, so a user who has a
  // profile is not led into creating a second one. Once a fetch has succeeded without a profile,
  // the row turns into "add" and opens the form without a `profileId`.
  return (
    <FullScreen {...snackbar} loading={load.busy}>
      <FullScreen.Header title={t(`${texts}.screenTitle.${profile ? 'edit' : 'add'}`)} />
      <FullScreen.Body noPadding>
        <DescriptionContainer>
          <Paragraph>{t(`${texts}.description`)}</Paragraph>
        </DescriptionContainer>
        <Menu.Section title={t(`${texts}.dorrantProfile.sectionTitle`)}>
          <Menu.Item
            withArrow
            label={t(`${texts}.dorrantProfile.label.${profile || unknown ? 'edit' : 'add'}`)}
            value={t(`${texts}.nameTemplate`, names).trim()}
            disabled={unknown}
            onPress={() => NavigationService.navigate('DorrantProfile', { profileId: profile?.profileId })}
          />
        </Menu.Section>
        <Menu.Section title={t(`${texts}.accessPoints.sectionTitle`)}>
          <Menu.Item
            withArrow
            label={t(`${texts}.accessPoints.label`)}
            disabled={!profile}
            onPress={() => NavigationService.navigate('SelectCommonDoors')}
          />
        </Menu.Section>
        <Menu.Section title={t(`${texts}.serviceAccess.sectionTitle`)}>
          <Menu.Item
            withArrow
            label={t(`${texts}.serviceAccess.label.${accesses.length > 0 ? 'create' : 'add'}`)}
            disabled={!profile}
            onPress={() => NavigationService.navigate('ServiceAccess')}
          />
          {accesses.length > 0 && <Menu.Separator />}
          {accesses.map((access) => (
            <AccessRow key={access.dorrantServiceAccessId} access={access} hasProfile={Boolean(profile)} />
          ))}
        </Menu.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
