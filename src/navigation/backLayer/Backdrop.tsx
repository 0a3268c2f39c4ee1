import { type ReactNode, useRef, useState } from 'react';
import { Animated, FlatList, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { PrimaryStatusBar } from '#/components/StatusBar';
import { Colors, Metrics } from '#/components/theme';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useAppSelector } from '#/core/store/rootState';
import { useDebouncedValue } from '#/core/utils/hooks/debounce';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { selectSelectedLocationId, setLocation, switchRootLocation } from '#/homes';
import { keyboard } from '#/platform/keyboard';
import { AppBar } from './AppBar';
import { Floors } from './Floors';
import { KeychainLocation, LocationRow } from './LocationRow';
import { type BackLayerMode, revealedHeight } from './layout';
import { listedHomes } from './locations';
import { SearchField } from './SearchField';
import { useFloors } from './useFloors';
import { useReveal } from './useReveal';
import { useRootLocations } from './useRootLocations';

type Props = {
  /** The front layer's content. */
  children: ReactNode;
  /** Rendered above both layers while the back layer is closed. */
  overlay?: ReactNode;
};

/** The frame of all tabs: the front layer slides down to reveal the homes, and the selected home's rooms. */
export function Backdrop({ children, overlay }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  const { homes, selectedId } = useRootLocations();
  const roomSelected = useAppSelector((state) => selectSelectedLocationId(state) !== null);
  const { floors } = useFloors();
  const [mode, setMode] = useState<BackLayerMode>('closed');
  const [typed, setTyped] = useState('');
  const search = useDebouncedValue(typed, 200);

  const revealed = mode !== 'closed';
  const listed = listedHomes(homes, search);
  const hasKeychainRow = EditionConfig.keychainFeatureEnabled && search === '';
  const rows = listed.length + Number(hasKeychainRow);
  const contentHeight = revealedHeight({ mode, rows, floors: floors.length });
  const top = insets.top + Metrics.appBarHeight;
  const availableHeight = Metrics.screenHeight - top;
  const scrolls = contentHeight >= availableHeight - Metrics.baseMargin;
  const reveal = useReveal(mode, Math.min(contentHeight, availableHeight));

  function close() {
    setMode('closed');
    setTyped('');
    if (EditionConfig.dashboardSearchLocation && revealed) keyboard.dismiss();
  }
  function selectHome(id: string | null) {
    close();
    dispatch(switchRootLocation(id));
  }
  function selectRoom(id: string) {
    close();
    dispatch(setLocation(id));
  }
  // A push message or a revoked access can also change the home.
  useDidMountEffect(close, [selectedId]);
  useBackButton(close, revealed);
  const floorsView = useRef<ScrollView>(null);
  useDidMountEffect(() => floorsView.current?.scrollTo({ y: 0 }), [floors.length]);

  const homeRow = ({ locationId, name }: (typeof homes)[number]) => (
    <LocationRow
      name={name}
      active={locationId === selectedId}
      expanded={mode === 'expanded'}
      onExpand={(expanded) => setMode(expanded ? 'expanded' : 'list')}
      onPress={() => selectHome(locationId)}
    />
  );
  const selectedHome = homes.find(({ locationId }) => locationId === selectedId);
  const scrolling = {
    scrollEnabled: scrolls,
    keyboardShouldPersistTaps: 'handled',
    contentContainerStyle: scrolls && { paddingBottom: insets.bottom + Metrics.baseMargin },
  } as const;

  return (
    <View style={[styles.container, { paddingTop: insets.top }]}>
      <PrimaryStatusBar />
      <AppBar
        revealed={revealed}
        elevated={scrolls && mode === 'expanded'}
        leftActionDisabled={homes.length === 0 && !revealed}
        onLeftAction={revealed ? close : () => setMode(roomSelected ? 'expanded' : 'list')}
      />
      <View style={{ height: reveal.shownHeight }}>
        {reveal.shown === 'list' && (
          <>
            {EditionConfig.dashboardSearchLocation && <SearchField value={typed} onChange={setTyped} />}
            <FlatList
              {...scrolling}
              data={listed}
              keyExtractor={({ locationId }) => locationId}
              renderItem={({ item }) => homeRow(item)}
              initialNumToRender={20}
              keyboardDismissMode="on-drag"
              ListFooterComponent={
                hasKeychainRow ? <KeychainLocation active={!selectedId} handlePress={() => selectHome(null)} /> : null
              }
            />
          </>
        )}
        {reveal.shown === 'expanded' && selectedHome && (
          <ScrollView ref={floorsView} {...scrolling}>
            {homeRow(selectedHome)}
            <Animated.View style={{ opacity: reveal.floorsOpacity }}>
              <Floors rootLocationId={selectedHome.locationId} onSelect={selectRoom} onClose={close} />
            </Animated.View>
          </ScrollView>
        )}
      </View>
      <Animated.View testID="FrontLayer" style={[styles.front, { top, transform: [{ translateY: reveal.offset }] }]}>
        <View
          importantForAccessibility={revealed ? 'no-hide-descendants' : 'auto'}
          accessibilityElementsHidden={revealed}
          style={styles.surface}
        >
          {children}
        </View>
        {/* Looks like a translucent front layer, without compositing its content off-screen. */}
        <Animated.View style={[styles.scrim, { opacity: reveal.scrimOpacity }]} />
        {/* Until the front layer has arrived: the second tap of a double tap must not press one of its tiles. */}
        {reveal.shown !== 'closed' && (
          <Pressable role="button" aria-label={t('close')} onPress={close} style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
      {!revealed && overlay}
    </View>
  );
}

const radius = EditionConfig.roundedFrontLayer ? 16 : 0;
const corners = { borderTopLeftRadius: radius, borderTopRightRadius: radius };
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden', backgroundColor: Colors.primary },
  front: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    ...corners,
    ...(!EditionConfig.suppressElevations && { boxShadow: '0 -1px 4px rgba(0,0,0,0.2)' }),
  },
  surface: { flex: 1, overflow: 'hidden', backgroundColor: '#fff', ...corners },
  scrim: { ...StyleSheet.absoluteFill, ...corners, pointerEvents: 'none', backgroundColor: Colors.primary },
});
