/*
 * Lets the user tick which common doors are enabled for Dorrant. The store holds the available
 * doors and the enabled ones separately; the form keeps just the ids of the ticked doors, and
 * saving turns them back into a flag for every available door. Ticks stay in the form until they
 * are saved, and the leave guard watches for unsaved ones.
 */
import { DescriptionContainer, Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { SaveButton } from '#/components/SaveButton';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSaved } from './access';
import { doorErrors, fetchDorrantAccessPoints, updateDorrantAccessPoints } from './state';

const texts = 'screens.dorrant.selectCommonDoors';

export function SelectCommonDoors() {
  const t = useTexts();
  const { formatFloorName, formatRoomName } = useFormats();
  // Both lists are absent until they are fetched, so they default to empty.
  const { available = [], enabled = [] } = useAppSelector(({ dorrant }) => dorrant.accessPoints);
  const load = useLoadOnFocus(fetchDorrantAccessPoints(), { once: true });
  const form = useForm({
    // Sorted, so that the order of ticking does not count as a change.
    values: { accessPointIds: enabled.map(({ amsAccessPointId }) => amsAccessPointId).sort() },
    // Sends each available door, ticked or not, so that unticking reaches the backend as `enabled:
    // false`. With doors a and b available and only b ticked, it sends a as false and b as true.
    // An enabled id that is not among the available doors is left out.
    save: ({ accessPointIds }) =>
      updateDorrantAccessPoints({
        commonDoors: available.map(({ id }) => ({ amsAccessPointId: id, enabled: accessPointIds.includes(id) })),
      }),
    onSaved: () => showSaved(),
  });
  const snackbar = useSnackbar([doorErrors]);
  useLeaveGuard(form.dirty, { blocked: form.busy });

  const selected = form.values.accessPointIds;
  // Adding sorts again to match the order of the initial values; removing keeps the order anyway.
  // From [a, b], unticking a gives [b], and ticking it again gives [b, a], sorted to [a, b], which
  // equals the start and so is no change.
  const select = (id: string, ticked: boolean) =>
    form.setValues({ accessPointIds: ticked ? [...selected, id].sort() : selected.filter((other) => other !== id) });

  // An empty list alone does not show the placeholder, because before the load is done it only
  // means that nothing has arrived yet.
  return (
    <FullScreen {...snackbar} loading={load.busy || form.busy}>
      <FullScreen.Header title={t(`${texts}.headerTitle`)} />
      <FullScreen.Body noPadding>
        {available.length === 0 && load.done && (
          <PlaceholderText>{t(`${texts}.noAccessPoints`, { appName: EditionConfig.APP_NAME })}</PlaceholderText>
        )}
        {available.length > 0 && (
          <>
            <DescriptionContainer>
              <Paragraph>{t(`${texts}.description`)}</Paragraph>
            </DescriptionContainer>
            <List>
              <List.Section title={t(`${texts}.selectCommonDoors`)}>
                {available.map(({ id, name, address, locationRoomName }) => (
                  <List.Item
                    key={id}
                    primaryText={name}
                    labelsControl
                    numberOfLines={2}
                    // The floor is passed as text: the number 0 would read as "no floor".
                    secondaryText={`${formatFloorName(String(address?.floor ?? ''))} | ${formatRoomName(locationRoomName)}`}
                    leftImageComponent={
                      <List.Checkbox
                        accessibilityLabel={name}
                        value={selected.includes(id)}
                        onPress={(ticked) => select(id, ticked)}
                      />
                    }
                  />
                ))}
              </List.Section>
            </List>
          </>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
