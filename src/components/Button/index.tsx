import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button as PaperButton } from 'react-native-paper';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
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
  backgroundColor = Colors.primary,
  textColor,
  theme,
  style,
  contentStyle,
  labelStyle,
  ...rest
}: ButtonProps) {
  const hasLabel = children !== undefined && children !== null && children !== '';
  const label = textColor && buttonLabelUppercase && typeof children === 'string' ? children.toUpperCase() : children;
  return (
    <PaperButton
      hitSlop={styles.touch}
      {...rest}
      mode={forceOutlinedButtons && mode === 'text' && hasLabel ? 'outlined' : mode}
      uppercase={buttonLabelUppercase}
      theme={{ colors: { ...theme?.colors, primary: backgroundColor } }}
      style={[style, styles.edition]}
      contentStyle={[contentStyle, styles.content]}
      labelStyle={labelStyle}
    >
      <Typography
        inheritColorFromParent={!textColor}
        style={[styles.label, { fontWeight: StyleSheet.flatten(labelStyle)?.fontWeight ?? '500', color: textColor }]}
      >
        {label}
      </Typography>
    </PaperButton>
  );
}

const styles = StyleSheet.create({
  edition: { borderRadius: buttonBorderRadius, height: buttonHeight, ...(suppressElevations && { elevation: 0 }) },
  content: { height: buttonHeight },
  label: { letterSpacing: 0.4 },
  touch: { top: 4, bottom: 4 },
});
