import { type ReactNode, useRef } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonsOverhang } from '#/components/BottomButtonsContainer';
import { usePresence } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useReducedMotion } from '#/platform/motion';
import { Layer, type LayerProps } from './Layer';

export type DialogProps = {
  visible: boolean;
  /** Asks the parent to close the dialog. Without it, only the dialog's buttons can. */
  onDismiss?: () => void;
  /** False ignores taps on the backdrop. Escape and the back button still call `onDismiss`. */
  dismissable?: boolean;
  /**
   * Cover only the enclosing screen, so that header, tabs and back arrow stay usable. Use it for dialogs that cannot be
   * dismissed, unless they ask a question that must be answered first.
   */
  inScreen?: boolean;
  title?: string;
  children?: ReactNode;
  /** The buttons, primary one last. They stay visible while the content scrolls. */
  actions?: ReactNode;
  /** No padding and no scroll view around the children. */
  bare?: boolean;
  /** Scrolls to the end whenever the content's size changes, so that a warning there shows on a short phone. */
  scrollToEnd?: boolean;
  /** Style of the card. */
  style?: StyleProp<ViewStyle>;
} & Partial<Pick<LayerProps, 'dim' | 'label' | 'testID'>>;

/** Base of all dialogs. */
export function Dialog({
  visible,
  onDismiss,
  dismissable = true,
  inScreen = false,
  title,
  children,
  actions,
  bare = false,
  scrollToEnd = false,
  style,
  dim = 0.5,
  label = title,
  testID,
}: DialogProps) {
  const inFront = useScreenFocused();
  const shown = visible && (inScreen || inFront);
  const { present, progress } = usePresence(shown);
  const reduceMotion = useReducedMotion();
  const scroller = useRef<ScrollView>(null);
  if (!present) return null;
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [reduceMotion ? 0 : 8, 0] });
  return (
    <Layer
      shown={shown}
      progress={progress}
      dim={dim}
      inScreen={inScreen}
      onBackdropPress={dismissable ? onDismiss : undefined}
      onClose={onDismiss}
      backdropCloses={dismissable && onDismiss !== undefined && !actions}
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
            ref={scroller}
            onContentSizeChange={() => scrollToEnd && scroller.current?.scrollToEnd({ animated: !reduceMotion })}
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
        {actions && (
          <View style={styles.actions}>
            <ButtonsOverhang value={OVERHANG}>{actions}</ButtonsOverhang>
          </View>
        )}
      </Animated.View>
    </Layer>
  );
}

const OVERHANG = Metrics.baseMargin;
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
  // Adds to the action row's padding, to keep scrolling content clear of the buttons.
  overActions: { paddingBottom: Metrics.smallMargin },
  // Buttons are right-aligned; the small left padding gives long labels more room on small phones.
  actions: {
    padding: Metrics.largeMargin,
    paddingTop: Metrics.baseMargin,
    paddingLeft: Metrics.largeMargin - OVERHANG,
  },
});
