import { type ReactNode, startTransition, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { Provider, useStore } from 'react-redux';
import { useAnimatedValue } from '#/components/motion';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { adjustable } from '#/components/Wheel/adjustable';
import { useTexts } from '#/core/i18n';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { hideableStore } from '#/core/store/batchReadings';
import { hasNativeDriver } from '#/platform/motion';
import { useOnReturn } from './useOnReturn';

/** Milliseconds after which the second page mounts, so that it does not delay the first. */
const SECOND_PAGE_DELAY = 300;

/** Spares a page that is out of sight the renders of a burst of readings. */
function PageStore({ hidden, children }: { hidden: boolean; children: ReactNode }) {
  const appStore = useStore();
  const [store] = useState(() => hideableStore(appStore));
  useLayoutEffect(() => store.setHidden(hidden), [store, hidden]);
  return <Provider store={store}>{children}</Provider>;
}

type IndicatorProps = {
  shown: number;
  count: number;
  width: number;
  offset: Animated.Value;
  onTurn: (by: 1 | -1) => void;
};

/** Screen readers hear only the shown page, so they turn the pages here. */
function PageIndicator({ shown, count, width, offset, onTurn }: IndicatorProps) {
  const t = useTexts();
  return (
    <View
      {...adjustable(onTurn)}
      aria-label={t('bottomNavigation.dashboard')}
      aria-valuetext={`${shown + 1} / ${count}`}
      style={styles.strip}
    >
      <Animated.View
        testID="DashboardPageIndicator"
        style={[
          styles.indicator,
          { width: width / count, transform: [{ translateX: Animated.divide(offset, count) }] },
        ]}
      />
    </View>
  );
}

const atLeast = (page: number) => (previous: number) => Math.max(previous, page);

/** Horizontal pages over a page indicator. Returns to the first page whenever its screen gains focus. */
export function Swiper({ children: pages }: { children: ReactNode[] }) {
  // Measured: after a screen in landscape, iOS may not report the window's width again.
  const [width, setWidth] = useState<number>(Metrics.screenWidth);
  const focused = useScreenFocused();
  const scroller = useRef<ScrollView>(null);
  const offset = useAnimatedValue(0);
  const [current, setCurrent] = useState(0);
  // The pages in sight: two during a swipe.
  const [left, setLeft] = useState(0);
  const [right, setRight] = useState(0);
  // A page mounts when its neighbour is reached, and then stays.
  const [lastMounted, setLastMounted] = useState(0);

  useEffect(() => {
    const timer = setTimeout(setLastMounted, SECOND_PAGE_DELAY, atLeast(1));
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // A transition yields to the end of the swipe and to live events.
    if (left > 0) startTransition(() => setLastMounted(atLeast(left + 1)));
  }, [left]);
  useOnReturn(() => {
    scroller.current?.scrollTo({ x: 0, animated: false });
    offset.setValue(0);
    setCurrent(0);
    setLeft(0);
    setRight(0);
  });

  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
    useNativeDriver: hasNativeDriver,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const position = nativeEvent.contentOffset.x / width;
      setCurrent(Math.round(position));
      setLeft(Math.floor(position + 0.01));
      setRight(Math.ceil(position - 0.01));
    },
  });
  const shown = Math.min(current, pages.length - 1);
  const turn = (by: 1 | -1) => scroller.current?.scrollTo({ x: (shown + by) * width });
  const inSight = (index: number) => focused && (index === shown || index === left || index === right);

  return (
    <>
      <Animated.ScrollView
        ref={scroller}
        testID="DashboardPager"
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={10}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        onScroll={onScroll}
        style={styles.pager}
        contentContainerStyle={styles.fullHeight}
      >
        {pages.map((page, index) => (
          <View
            key={index}
            aria-hidden={index !== shown}
            // Otherwise a page's native views would be detached and attached again whenever it is turned to.
            collapsable={false}
            style={[styles.fullHeight, { width }]}
          >
            {index <= Math.max(lastMounted, right) && <PageStore hidden={!inSight(index)}>{page}</PageStore>}
          </View>
        ))}
      </Animated.ScrollView>
      {pages.length > 1 && (
        <PageIndicator shown={shown} count={pages.length} width={width} offset={offset} onTurn={turn} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  fullHeight: { height: '100%' },
  strip: { height: 2, overflow: 'hidden', backgroundColor: '#fff' },
  indicator: { height: 2, backgroundColor: Colors.dashboardPageIndicator },
});
