/*
 * Lets the user pick a position by moving a map under a fixed pin, and returns it through a
 * callback in the route params. The state called chosen is the single source for the result: it
 * starts with the given coordinates, can be filled from the device's own position, and follows the
 * map each time it settles. The map is mounted only when a position is known and the container has
 * been measured.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { PositionMap, type PositionMapHandle } from '#/components/PositionMap';
import { CenterPin, Container, FABContainer, FabButton, regionAround } from '#/components/PositionMap/layout';
import { LocalErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { type Position, position } from '#/platform/position';
import { runtime } from '#/platform/runtime';

/**
 * Both numbers must be present and non-zero, so { latitude: 47.4 } alone does not count. Passing
 * the test also narrows the type to a full Position.
 */
const isKnown = (place: Partial<Position>): place is Position => Boolean(place.latitude && place.longitude);

export function AMSCoordinates({ route: { params } }: ScreenProps<'AMSCoordinates'>) {
  const t = useTexts();
  const snackbar = useSnackbar();
  const isFocused = useFocusCheck();
  const map = useRef<PositionMapHandle>(null);
  const [chosen, setChosen] = useState(params.coordinates);
  // Zero means not yet measured. The initial region is calculated from the height, so the map
  // waits for the first layout with a positive one.
  const [height, setHeight] = useState(0);
  const [hybrid, setHybrid] = useState(false);

  // A failed reading resolves to undefined instead of rejecting, so callers test the result and
  // need no catch of their own.
  const readPosition = () =>
    position.current({ timeout: 5000, maximumAge: 1000 }).catch(() => {
      // The reading can take seconds, and by then the user may be on another screen, where this
      // message would be out of place.
      if (isFocused()) showError(LocalErrorCode.COULD_NOT_RETRIEVE_GPS_POSITION);
    });

  // As an effect event this can read the params without being a dependency, so the effect below
  // keeps its empty list and does not ask again on each render.
  const onOpen = useEffectEvent(async () => {
    // Asked even when coordinates are given: the map needs the permission to show the user's dot.
    const allowed = await position.requestPermission().catch(() => false);
    // A refusal ends the attempt on Android alone; on other platforms the position is still read.
    if (isKnown(params.coordinates) || (!allowed && runtime.os === 'android')) return;
    const own = await readPosition();
    // The user may have obtained a position through the button while this reading was running. The
    // updater sees the latest state and keeps that one.
    if (own) setChosen((current) => (isKnown(current) ? current : own));
  });
  useEffect(() => void onOpen(), []);

  // Setting the state does not move a map that is already mounted, hence the explicit moveTo. If
  // no map is mounted yet, the ref is null and the new state gives the map its initial region
  // instead.
  async function moveToOwnPosition() {
    const own = await readPosition();
    if (!own) return;
    setChosen(own);
    map.current?.moveTo(own.latitude, own.longitude);
  }
  function submit() {
    // A second press while the screen is closing would otherwise call the callback again and pop
    // one screen too many.
    if (!isFocused()) return;
    params.onSubmit(chosen);
    NavigationService.pop();
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t('screens.services.ams.coordinates.screenTitle')} />
      <Container onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}>
        {isKnown(chosen) && height > 0 && (
          <>
            <PositionMap
              ref={map}
              initialRegion={regionAround(chosen, height)}
              hybrid={hybrid}
              onSettled={({ latitude, longitude }) => setChosen({ latitude, longitude })}
            />
            <CenterPin hybrid={hybrid} />
          </>
        )}
        <FABContainer topRight>
          <FabButton
            icon="layers"
            testID="MapLayerButton"
            accessibilityLabel={t('accessibility.mapLayers')}
            onPress={() => setHybrid(!hybrid)}
          />
          <FabButton
            icon="crosshairs-gps"
            testID="UserPositionButton"
            accessibilityLabel={t('accessibility.myPosition')}
            onPress={moveToOwnPosition}
          />
        </FABContainer>
      </Container>
      <FullScreen.Footer>
        <Button mode="contained" onPress={submit}>
          {t('submit')}
        </Button>
      </FullScreen.Footer>
    </FullScreen>
  );
}
