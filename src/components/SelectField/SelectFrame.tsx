import type { ReactNode } from 'react';
import type { Animated, PressableProps } from 'react-native';
import { View } from 'react-native';
import { FieldFrame, type FieldFrameProps, FieldIcon, fieldTextStyles, type IconName } from '#/components/FieldFrame';
import type { AssistiveTexts } from '#/components/FieldFrame/AssistiveText';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';

export type SelectLook = AssistiveTexts &
  Pick<PressableProps, 'testID' | 'accessibilityLabel'> & {
    label?: string;
    leftIcon?: IconName;
    disabled?: boolean;
  };

type SelectFrameProps = SelectLook &
  Pick<FieldFrameProps, 'containerStyle'> & {
    raised: Animated.Value | 1;
    shake: Animated.Value;
    /** Label of the selected item. */
    text: string;
    prompt?: string;
    /** Shows the value without the arrow, and is not pressable. */
    readOnly?: boolean;
    open: boolean;
    onPress: () => void;
    /** The picker. */
    children: ReactNode;
  };

/** Presentation shared by the controlled and the uncontrolled select field. */
export function SelectFrame({
  leftIcon,
  disabled = false,
  readOnly = false,
  text,
  prompt,
  open,
  onPress,
  testID,
  accessibilityLabel,
  children,
  ...frame
}: SelectFrameProps) {
  const fixed = disabled || readOnly;
  return (
    <>
      <FieldFrame
        {...frame}
        labelColour={disabled ? Colors.hintText : undefined}
        left={leftIcon && <FieldIcon name={leftIcon} />}
        right={
          readOnly ? undefined : (
            <FieldIcon name="arrow-drop-down" color={disabled ? Colors.hintText : Colors.primaryIcon} />
          )
        }
        underline={!fixed}
        assistive={{
          testID: 'SelectFieldHelperText',
          accessibilityLabel: 'Select Field Helper Text',
          leftIconIndent: Boolean(leftIcon),
        }}
        press={{
          role: readOnly ? undefined : 'button',
          disabled: fixed,
          'aria-expanded': readOnly ? undefined : open,
          testID,
          accessibilityLabel,
          // An explicit label hides the inner text from screen readers, so expose it as the value.
          accessibilityValue: accessibilityLabel ? { text } : undefined,
          onPress,
        }}
      >
        <View style={fieldTextStyles.holder}>
          <Typography
            verbatim
            numberOfLines={1}
            colorVariant={fixed || !text ? 'secondaryText' : 'primaryText'}
            style={fieldTextStyles.text}
          >
            {text || prompt}
          </Typography>
        </View>
      </FieldFrame>
      {children}
    </>
  );
}
