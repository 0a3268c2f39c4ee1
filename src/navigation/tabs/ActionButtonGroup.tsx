import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import type { ActionButtonParams, FABAction } from '#/components/ActionButton/params';
import { usePresence } from '#/components/motion';
import { StyledFAB } from '#/components/StyledFAB';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { contrast, glyphOn } from '#/components/theme/contrast';
import { useBottomTabsHeight } from '#/components/theme/useBottomTabsHeight';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { useBackButton } from '#/core/navigation/useBackButton';

function Action({ icon, label, color = Colors.listAddFabIcon, style, onPress }: FABAction) {
  const t = useTexts();
  const text = t(label);
  const fill = style?.backgroundColor ?? Colors.listAddFAB;
  return (
    <Pressable
      role="button"
      aria-label={text}
      onPress={onPress}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <View style={styles.card}>
        <Typography style={styles.label}>{text}</Typography>
      </View>
      <View style={[styles.disc, { backgroundColor: fill }]}>
        <MaterialCommunityIcons
          aria-hidden
          name={icon}
          size={24}
          color={contrast(color, fill) >= 3 ? color : glyphOn(fill)}
        />
      </View>
    </Pressable>
  );
}

/** The floating button above the tab bar. A press runs `onFABPress` or, without it, unfolds `FABActions`. */
export function ActionButtonGroup({ onFABPress, FABActions = [] }: ActionButtonParams) {
  const t = useTexts();
  const bottom = useBottomTabsHeight() + Metrics.baseMargin;
  const [open, setOpen] = useState(false);
  const { present, progress } = usePresence(open);
  const fold = () => setOpen(false);
  useBackButton(fold, open);

  const label = FABActions.length === 1 ? FABActions[0].label : 'accessibility.options';
  return (
    <View collapsable={false} accessibilityViewIsModal={open} style={styles.group}>
      {present && (
        <Animated.View style={[styles.unfolded, { opacity: progress, pointerEvents: open ? 'auto' : 'none' }]}>
          <Pressable accessible={false} tabIndex={-1} onPress={fold} style={StyleSheet.absoluteFill} />
          <View style={[styles.actions, { marginBottom: bottom + Metrics.FAB.large + Metrics.smallMargin }]}>
            {FABActions.map((action) => (
              <Action
                key={action.label}
                {...action}
                onPress={() => {
                  fold();
                  action.onPress();
                }}
              />
            ))}
          </View>
        </Animated.View>
      )}
      <StyledFAB
        testID="ActionButton"
        icon={open ? 'close' : 'plus'}
        color={Colors.mainFabButtonIcon ?? glyphOn(Colors.mainFabButton)}
        accessibilityLabel={t(open ? 'close' : label)}
        onPress={onFABPress ?? (() => setOpen(!open))}
        style={[styles.main, { bottom }]}
      />
    </View>
  );
}

const DISC_SIZE = 40;
const styles = StyleSheet.create({
  group: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  main: { marginBottom: 0, backgroundColor: Colors.mainFabButton },
  unfolded: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: 'rgba(0,0,0,0.5)' },
  actions: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    maxWidth: '90%',
    // Centres the discs above the main button.
    marginRight: Metrics.baseMargin + (Metrics.FAB.large - DISC_SIZE) / 2,
  },
  action: { maxWidth: '100%', minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  pressed: { opacity: 0.7 },
  card: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: Metrics.roundness,
    backgroundColor: '#fff',
  },
  label: {
    fontSize: 14,
    fontWeight: EditionConfig.listAddFABBold ? '500' : '400',
    color: EditionConfig.listAddFABDarkTextTheme ? Colors.primaryText : Colors.secondaryText,
  },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC_SIZE / 2,
  },
});
