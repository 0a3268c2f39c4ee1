import type { ReactNode } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePresence } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useInFront } from '#/core/navigation/useInFront';
import { useReducedMotion } from '#/platform/motion';
import { Layer, type LayerProps } from './Layer';

export type DialogProps = {
  visible: boolean;
  /** Asks its owner to close it. Without this, only its own buttons do. */
  onDismiss?: () => void;
  /** False: a tap beside it does nothing. Escape and the back button still ask to close it. */
  dismissable?: boolean;
  /**
   * It belongs to the screen in whose frame it stands: header, tabs and back arrow stay reachable. For all that can't be
   * dismissed, unless it is a question that has to be answered first.
   */
  inScreen?: boolean;
  title?: string;
  children?: ReactNode;
  /** Its buttons, the filled one last. They stay in sight while the rest scrolls. */
  actions?: ReactNode;
  /** The children fill the card from edge to edge and scroll by themselves. */
  bare?: boolean;
  /** The card's. */
  style?: StyleProp<ViewStyle>;
} & Partial<Pick<LayerProps, 'dim' | 'label' | 'testID'>>;

/** The one form of all dialogs. */
export function Dialog({
  visible,
  onDismiss,
  dismissable = true,
  inScreen = false,
  title,
  children,
  actions,
  bare = false,
  style,
  dim = 0.5,
  label = title,
  testID,
}: DialogProps) {
  const inFront = useInFront();
  const shown = visible && (inScreen || inFront);
  const { present, progress } = usePresence(shown);
  const still = useReducedMotion();
  if (!present) return null;
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [still ? 0 : 8, 0] });
  return (
    <Layer
      shown={shown}
      progress={progress}
      dim={dim}
      inScreen={inScreen}
      onPressBeside={dismissable ? onDismiss : undefined}
      onClose={onDismiss}
      closesBeside={dismissable && onDismiss !== undefined && !actions}
      label={label}
      testID={testID}
      contentStyle={styles.around}
    >
      <Animated.View style={[styles.card, { opacity: progress, transform: [{ translateY: rise }] }, style]}>
        {title !== undefined && (
          <Typography verbatim role="heading" style={styles.title}>
            {title}
          </Typography>
        )}
        {bare ? (
          children
        ) : (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={styles.scroller}
            contentContainerStyle={[
              styles.content,
              title !== undefined && styles.underTitle,
              actions !== undefined && styles.overActions,
            ]}
          >
            {children}
          </ScrollView>
        )}
        {actions && <View style={styles.actions}>{actions}</View>}
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  around: { paddingHorizontal: 26 },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    marginVertical: Metrics.largeMargin,
    borderRadius: 10,
    backgroundColor: '#fff',
    ...(!EditionConfig.suppressElevations && { boxShadow: '0 12px 32px rgba(0,0,0,0.28)' }),
  },
  title: {
    fontSize: 20,
    lineHeight: 24,
    fontWeight: 'bold',
    paddingTop: Metrics.largeMargin,
    paddingHorizontal: Metrics.largeMargin,
  },
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { padding: Metrics.largeMargin },
  underTitle: { paddingTop: Metrics.smallMargin },
  // With the row's own: what scrolls beneath keeps a distance from the buttons.
  overActions: { paddingBottom: Metrics.smallMargin },
  // They stand at the right: on small phones long words have the space at their left, too.
  actions: { padding: Metrics.largeMargin, paddingTop: Metrics.baseMargin, paddingLeft: Metrics.smallMargin },
});
