/*
 * Shows the services screen and refreshes its data whenever it gains focus. The store is reduced
 * to a small list state, `listContent` turns that into a placeholder or two groups of entries, and
 * each entry becomes a row. Navigation, links and the arc flow are passed in as actions, so the
 * rules for what is shown stay outside the component.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { PlaceholderText } from '#/components/PlaceholderText';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useAppSelector } from '#/core/store/rootState';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { openLink } from '#/core/utils/openLink';
import { arcStatusErrors, homeErrors } from '#/homes/errorSources';
import { selectRootId } from '#/homes/selectors';
import { fetchArcStatus, fetchServices as fetchHomeServices } from '#/homes/services';
import { arcErrors } from '../arc/state/areas';
import { fetchServices as fetchGlobalServices, servicesErrors } from '../state';
import { type Entry, listContent, selectListState } from './entries';
import { ServiceRow } from './ServiceRow';
import { useOpenArc } from './useOpenArc';

const texts = 'screens.services.list';

/** Not `useLoadOnFocus`, which would also fetch at a switch of homes: the switch loads all of this itself. */
function useFetchOnFocus() {
  const dispatch = useDispatch();
  const homeId = useAppSelector(selectRootId);
  const focused = useScreenFocused();
  // An effect event reads the current home when it runs without making it a dependency of the
  // effect, so a new `homeId` alone starts no fetch.
  const fetchAll = useEffectEvent(() => {
    // Global services belong to no home and are fetched even without one; the other two requests
    // need an id.
    if (EditionConfig.globalServicesEnabled) dispatch(fetchGlobalServices());
    if (homeId) dispatch(fetchHomeServices(homeId));
    if (homeId && EditionConfig.arcEnabled) dispatch(fetchArcStatus(homeId));
  });
  // Losing focus also runs the effect, but fetches nothing; coming back fetches again.
  useEffect(() => {
    if (focused) fetchAll();
  }, [focused]);
}

const rows = (entries: Entry[]) => entries.map((entry) => <ServiceRow key={entry.key} entry={entry} />);

export function ServicesList() {
  const t = useTexts();
  // `selectListState` builds a new object at each call, so a comparison by reference would render
  // the list after every store update.
  const state = useShallowEqualSelector(selectListState);
  // The arc status fetch is not part of this, as the arc row shows its progress itself.
  const loading = useAppSelector(({ services, homes }) => services.loading || homes.loading);
  const snackbar = useSnackbar([arcErrors, servicesErrors, homeErrors, arcStatusErrors]);
  const openArc = useOpenArc(state.isArcMember);
  useFetchOnFocus();
  const content = listContent(state, EditionConfig, {
    navigate: NavigationService.navigate,
    openPage: openLink,
    openArc,
  });

  // The available group can be empty without a top-level placeholder: an AUBREL service counts as
  // content, yet has no row in an edition without `aubrelEnabled`. The section then keeps its
  // title, followed by a text.
  return (
    <FrontLayer {...snackbar} loading={loading}>
      <FrontLayer.Header title={t(`${texts}.screenTitle`)} alwaysShowDivider />
      <FrontLayer.Body noPadding>
        {'placeholder' in content ? (
          <PlaceholderText>{t(`${texts}.${content.placeholder}`)}</PlaceholderText>
        ) : (
          <>
            <Menu.Section title={t(`${texts}.availableServices`)}>{rows(content.available)}</Menu.Section>
            {content.available.length === 0 && (
              <PlaceholderText>{t(`${texts}.servicesAvailableLaterPlaceholderText`)}</PlaceholderText>
            )}
            {content.unavailable.length > 0 && (
              <Menu.Section title={t(`${texts}.unavailableServices`)}>{rows(content.unavailable)}</Menu.Section>
            )}
          </>
        )}
      </FrontLayer.Body>
    </FrontLayer>
  );
}
