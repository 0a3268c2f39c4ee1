import { StyleSheet } from 'react-native';
import { DescriptionContainer, DescriptionText } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { RefreshControl } from '#/components/RefreshControl';
import { FabSpacer } from '#/components/StyledFAB';
import { Typography } from '#/components/Typography';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { rolesMessages } from '#/core/utils/rolesMessages';
import { fetchRootLocations, selectRootLocations } from '#/homes';
import { homeErrors } from '#/homes/errorSources';

export function LocationsList() {
  const t = useTexts();
  const locations = useAppSelector(selectRootLocations);
  const refresh = useRequest();
  const snackbar = useSnackbar([homeErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t('screens.settings.menu.locationsManagement')} />
      <FullScreen.Body
        noPadding
        refreshControl={
          <RefreshControl refreshing={refresh.busy} onRefresh={() => refresh.send(fetchRootLocations())} />
        }
      >
        {locations.length > 0 && (
          <DescriptionContainer>
            <DescriptionText>{t('screens.settings.locationsManagement.locationsDescription')}</DescriptionText>
          </DescriptionContainer>
        )}
        <List showDividers>
          {locations.map(({ locationId, name, role }, index) => (
            <List.Item
              key={locationId}
              primaryText={name}
              secondaryText={rolesMessages[role] && t(rolesMessages[role])}
              leftImageComponent={
                <Typography colorVariant="secondaryText" style={styles.position}>
                  {index + 1}
                </Typography>
              }
            />
          ))}
        </List>
        <FabSpacer />
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ position: { width: 36, fontSize: 24, lineHeight: 30, textAlign: 'center' } });
