/*
 * Lets the user choose the place of the installation by moving a map under a fixed pin. The first
 * position of the phone sets the initial region; after that `PositionMap` reports movement through
 * `onChange` and the resting centre through `onSettled`, and `useMapAddress` turns the latter into
 * the address in the box at the top. Next hands that address to the address form as its starting
 * values. The map needs both a position and a measured height before it can mount.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { FallbackSnackbar } from '#/components/Frame/FallbackSnackbar';
import { PositionMap, type PositionMapHandle } from '#/components/PositionMap';
import { CenterPin, Container, FABContainer, FabButton, regionAround } from '#/components/PositionMap/layout';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { withAlpha } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { position } from '#/platform/position';
import { useFirstPosition, useMapAddress } from './useMapAddress';

const { baseMargin, largeMargin } = Metrics;
/** The two floating buttons, or the footer buttons once they wrap. */
const buttonsHeight = 128;

export function LocationMap() {
  const t = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  // Null until the map has mounted, hence the optional call in `locateMe`.
  const map = useRef<PositionMapHandle>(null);
  // Stays 0 until the first layout with a real height. `regionAround` needs the height to work out
  // the initial region, so the map waits for it.
  const [height, setHeight] = useState(0);
  // Also switches the colours of the pin and of the back button, which must stay visible on both
  // kinds of map.
  const [hybrid, setHybrid] = useState(false);
  // Undefined while the position is awaited. Until then there is no map or pin, and both floating
  // buttons are disabled.
  const center = useFirstPosition();
  // `formattedAddress` is undefined before the first look-up ends, which keeps the address box
  // hidden. Later `loading` swaps its text for the prompt as soon as the map moves, so that the
  // old address does not stand under a new place. After a look-up without a result the box shows
  // coordinates.
  const { address, formattedAddress, loading, onChange, onSettled } = useMapAddress();

  // Asks for the position afresh instead of returning to `center`, which is the one from the
  // opening of the screen. It allows 20,000 for the answer, against 5,000 for the first position,
  // as the map can be used meanwhile.
  async function locateMe() {
    // A failure becomes undefined and leaves the map where it is, without a message.
    const own = await position.current({ timeout: 20_000, maximumAge: 1000 }).catch(() => undefined);
    if (own) map.current?.moveTo(own.latitude, own.longitude);
  }

  return (
    // A covered screen may report a height of 0, which must not unmount the map.
    <Container onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}>
      {center && height > 0 && (
        <PositionMap
          ref={map}
          initialRegion={regionAround(center, height)}
          hybrid={hybrid}
          onChange={onChange}
          onSettled={onSettled}
        />
      )}
      {center && <CenterPin hybrid={hybrid} />}
      {/* The status bar's light content needs a dark ground. */}
      <View style={[styles.statusBar, { height: top }]} />
      {formattedAddress !== undefined && (
        <View testID="MapAddress" style={[styles.addressBox, { top: top + largeMargin }]}>
          <View style={styles.indicator}>
            {loading ? <ActivityIndicator size="small" /> : <View style={styles.dot} />}
          </View>
          <Typography verbatim numberOfLines={1} style={styles.address}>
            {loading ? t('screens.mapView.selectAPlace') : formattedAddress}
          </Typography>
        </View>
      )}
      <View pointerEvents="box-none" style={[styles.buttons, { bottom: bottom + baseMargin }]}>
        <WizardButtons
          back={{ textColor: hybrid ? '#fff' : undefined, contentStyle: [styles.back, hybrid && styles.backOnPhoto] }}
          onPress={() => NavigationService.navigate('AddressDetails', { address })}
        >
          {t('nextStep')}
        </WizardButtons>
      </View>
      <FABContainer>
        <FabButton
          icon="layers"
          accessibilityLabel={t('accessibility.mapLayers')}
          disabled={!center}
          onPress={() => setHybrid(!hybrid)}
        />
        <FabButton
          icon="crosshairs-gps"
          accessibilityLabel={t('accessibility.myPosition')}
          disabled={!center}
          onPress={locateMe}
        />
      </FABContainer>
      <FallbackSnackbar bottomOffset={bottom + buttonsHeight} />
    </Container>
  );
}

/**
 * The box is 44 high and its indicator 44 wide, so the dot or spinner sits in a square and the
 * text does not shift when they change places. The dot is a circle because its radius, 4, is half
 * its side.
 */
const styles = StyleSheet.create({
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.primary },
  addressBox: {
    position: 'absolute',
    left: largeMargin,
    right: largeMargin,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: baseMargin,
    borderWidth: 1,
    borderColor: 'rgba(0,0,0,0.12)',
    borderRadius: Metrics.roundness,
    backgroundColor: '#fff',
  },
  indicator: { width: 44, alignItems: 'center' },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: primaryMark,
    boxShadow: `0 0 4px 2px ${withAlpha(primaryMark, 0.4)}`,
  },
  address: { flex: 1, fontSize: 12, lineHeight: 16 },
  // Clear of the floating buttons at the left.
  buttons: { position: 'absolute', left: 76, right: baseMargin },
  // A backing keeps the label readable over streets.
  back: { borderRadius: EditionConfig.buttonBorderRadius, backgroundColor: 'rgba(255,255,255,0.9)' },
  backOnPhoto: { backgroundColor: 'rgba(0,0,0,0.6)' },
});
