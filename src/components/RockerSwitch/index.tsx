import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DisableableView } from '#/components/DisableableView';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { readable, whiteTextOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { spokenName } from '#/core/utils/spokenName';

export type RockerSwitchProps = {
  /** Height in points. */
  size?: number;
  labelFontSize?: number;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  labels?: readonly [off?: string, on?: string];
  /** What it switches, for screen readers. */
  subject?: string;
  onAction: (on: boolean) => void;
};

const { rockerSwitchBorder, rockerSwitchLabelActive, rockerSwitchLabelInactive } = Colors;
const litLabel =
  rockerSwitchLabelActive === '#fff' ? whiteTextOn(rockerSwitchBorder) : { color: rockerSwitchLabelActive };

/** Off/on buttons for a target without a known state. The pressed half is highlighted for three seconds. */
export function RockerSwitch({
  size = 36,
  labelFontSize = 14,
  style,
  disabled = false,
  labels = [],
  subject,
  onAction,
}: RockerSwitchProps) {
  const t = useTexts();
  const [lit, setLit] = useState<boolean | null>(null);
  useEffect(() => {
    if (lit === null) return;
    const timer = setTimeout(() => setLit(null), 3000);
    return () => clearTimeout(timer);
  }, [lit]);

  const texts = [
    labels[0] || t('screens.dashboard.widgets.switch.off'),
    labels[1] || t('screens.dashboard.widgets.switch.on'),
  ];
  const slop = Math.max(0, (44 - size) / 2);
  return (
    <DisableableView disabled={disabled} style={[styles.frame, style]}>
      {[false, true].map((on) => (
        <Pressable
          key={String(on)}
          role="button"
          aria-label={spokenName(texts[Number(on)]!, subject)}
          disabled={disabled || lit === on}
          hitSlop={{ top: slop, bottom: slop }}
          onPress={() => {
            onAction(on);
            setLit(on);
          }}
          style={({ pressed }) => [
            styles.half,
            { height: size },
            on
              ? { borderTopRightRadius: size / 2, borderBottomRightRadius: size / 2, borderLeftWidth: 0.5 }
              : { borderTopLeftRadius: size / 2, borderBottomLeftRadius: size / 2, borderRightWidth: 0.5 },
            lit === on && styles.lit,
            pressed && styles.pressed,
          ]}
        >
          <Typography
            numberOfLines={1}
            style={[
              styles.label,
              { fontSize: labelFontSize, lineHeight: labelFontSize * 1.25 },
              lit === on && litLabel,
            ]}
          >
            {texts[Number(on)]}
          </Typography>
        </Pressable>
      ))}
    </DisableableView>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row' },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: rockerSwitchBorder,
  },
  lit: { backgroundColor: rockerSwitchBorder },
  pressed: { opacity: 0.6 },
  label: {
    color: readable(rockerSwitchLabelInactive),
    fontWeight: EditionConfig.rockerSwitchLabelFontWeight,
    ...(EditionConfig.buttonLabelUppercase && { textTransform: 'uppercase', letterSpacing: 0.4 }),
  },
});
