import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button as PaperButton } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { contrast, readable } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { EditionConfig } from '#/core/config';

type PaperProps = ComponentProps<typeof PaperButton>;
export type ButtonProps = Omit<PaperProps, 'uppercase' | 'mode' | 'children'> & {
  children?: PaperProps['children'];
  mode?: 'text' | 'outlined' | 'contained';
  /** Fills a contained button; colours label and outline of the others. */
  backgroundColor?: string;
  textColor?: string;
};

const { buttonHeight, buttonBorderRadius, buttonLabelUppercase, forceOutlinedButtons, suppressElevations } =
  EditionConfig;

export function Button({
  children,
  mode = 'text',
  backgroundColor,
  textColor,
  theme,
  style,
  contentStyle,
  labelStyle,
  ...rest
}: ButtonProps) {
  const hasLabel = children !== undefined && children !== null && children !== '';
  const effectiveMode = forceOutlinedButtons && mode === 'text' && hasLabel ? 'outlined' : mode;
  // One edition's primary colour works as a fill but is too pale for a label.
  const colour = backgroundColor ?? (effectiveMode === 'contained' ? Colors.primary : primaryMark);
  const primary = mode === 'outlined' ? readable(colour) : colour;
  // Use a white label only where it has enough contrast.
  const dark = (rest.dark ?? true) && contrast('#fff', primary) >= 3;
  const onPaleFill = effectiveMode === 'contained' && !dark && !rest.disabled ? Colors.primaryText : undefined;
  const label = textColor && buttonLabelUppercase && typeof children === 'string' ? children.toUpperCase() : children;
  return (
    <PaperButton
      hitSlop={styles.touch}
      // A label replaces the visible text for screen readers.
      accessibilityHint={rest.accessibilityLabel && typeof children === 'string' ? children : undefined}
      // Paper's own text, around the label, has no switch for scaling.
      maxFontSizeMultiplier={1}
      {...rest}
      dark={dark}
      mode={effectiveMode}
      uppercase={buttonLabelUppercase}
      theme={{ colors: { ...theme?.colors, primary } }}
      style={[
        effectiveMode === 'outlined' && !rest.disabled && { borderColor: primary },
        style,
        rest.disabled && styles.flat,
        styles.edition,
      ]}
      contentStyle={[contentStyle, styles.content, effectiveMode === 'outlined' && styles.overBorder]}
      labelStyle={[styles.labelBox, labelStyle]}
    >
      <Typography
        inheritColorFromParent={!textColor}
        style={[
          styles.label,
          { fontWeight: StyleSheet.flatten(labelStyle)?.fontWeight ?? '500', color: textColor ?? onPaleFill },
        ]}
      >
        {label}
      </Typography>
    </PaperButton>
  );
}

const styles = StyleSheet.create({
  edition: { borderRadius: buttonBorderRadius, height: buttonHeight, ...(suppressElevations && { elevation: 0 }) },
  content: { height: buttonHeight },
  // Compensates for the border, which would push the label down.
  overBorder: { marginVertical: -StyleSheet.hairlineWidth },
  // Paper gives disabled buttons an elevation.
  flat: { elevation: 0 },
  // Paper's margins would leave a tall font 18 points of the fixed height.
  labelBox: { marginVertical: 0 },
  label: { letterSpacing: 0.4 },
  touch: { top: 4, bottom: 4 },
});
