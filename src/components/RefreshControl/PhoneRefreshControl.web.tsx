import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';

/** Drag distances in points: where a press turns into a pull, and where releasing refreshes. */
const slop = 10;
const threshold = 80;

type Point = { clientX: number; clientY: number };
const pointOf = (event: MouseEvent | TouchEvent): Point => ('touches' in event ? event.changedTouches[0]! : event);

/** Reports downward drags, by finger or mouse, that start while the container's scroll view is at its top. */
function trackPull(container: HTMLElement, onPull: (distance: number) => void, onRelease: (distance: number) => void) {
  const listeners = new AbortController();
  const options = { signal: listeners.signal, capture: true, passive: false };
  let origin: Point | undefined;
  let distance = 0;
  let pulled = false;

  function start(event: MouseEvent | TouchEvent) {
    const atTop = (container.firstElementChild?.scrollTop ?? 0) <= 0;
    origin = atTop && !('button' in event && event.button) ? pointOf(event) : undefined;
    distance = 0;
    pulled = false;
  }
  function move(event: MouseEvent | TouchEvent) {
    if (!origin) return;
    const { clientX, clientY } = pointOf(event);
    const down = clientY - origin.clientY;
    if (!pulled && (down < -slop || Math.abs(clientX - origin.clientX) > Math.max(down, slop))) origin = undefined;
    else if (pulled || down > slop) {
      pulled = true;
      distance = Math.max(down, 0);
      if (event.cancelable) event.preventDefault();
      getSelection()?.removeAllRanges();
      onPull(distance);
    }
  }
  function end(event: Event) {
    if (origin && pulled) onRelease(event.type === 'touchcancel' ? 0 : distance);
    origin = undefined;
    // The click that ends a mouse drag is dispatched before this timer fires.
    setTimeout(() => {
      pulled = false;
    });
  }
  for (const type of ['mousedown', 'touchstart'] as const) container.addEventListener(type, start, options);
  container.addEventListener('touchmove', move, options);
  window.addEventListener('mousemove', move, options);
  for (const type of ['mouseup', 'touchend', 'touchcancel']) window.addEventListener(type, end, options);
  // A pull that starts on a row must not press it.
  container.addEventListener('click', (event) => pulled && event.stopPropagation(), options);
  return () => listeners.abort();
}

// React Native Web's own control ignores its props. A scroll view passes itself as `children`.
export function PhoneRefreshControl({ refreshing, onRefresh, enabled = true, style, children }: RefreshControlProps) {
  const container = useRef<View>(null);
  const [distance, setDistance] = useState(0);
  const release = useEffectEvent((pulled: number) => {
    setDistance(0);
    if (pulled >= threshold && !refreshing) onRefresh?.();
  });
  useEffect(() => {
    if (enabled)
      return trackPull(container.current as unknown as HTMLElement, setDistance, (pulled) => release(pulled));
  }, [enabled]);

  const progress = refreshing ? 1 : Math.min(distance / threshold, 1);
  // The scroll view has the same `style`, so only its flex sizing is repeated here.
  const { flex, flexGrow = flex ?? 1 } = StyleSheet.flatten(style) ?? {};
  return (
    <View ref={container} style={{ flex, flexGrow, flexShrink: 1 }}>
      {children}
      {progress > 0 && (
        <View aria-hidden={!refreshing} style={[styles.badge, { top: 16 * progress, opacity: progress }]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 10,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0,0,0,0.28)',
    pointerEvents: 'none',
  },
});
