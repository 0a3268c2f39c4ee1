import { Animated, StyleSheet, TextInput } from 'react-native';
import { FieldFrame, FieldIcon, fieldTextStyles } from '#/components/FieldFrame';
import { assistiveText } from '#/components/FieldFrame/AssistiveText';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { injectFontFamily } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { runtime } from '#/platform/runtime';
import { EyeButton } from './EyeButton';
import { verbatimInput } from './inputs';
import { OutlinedFrame } from './OutlinedFrame';
import type { TextFieldProps } from './types';
import { useEntry } from './useEntry';

export type { EndEditingEvent, TextFieldProps, TextFieldRefObject } from './types';

/** The app's text input. For codes use `PinInput` or `CodeInput`. */
export function TextField(props: TextFieldProps) {
  const {
    ref: _ref,
    outlined = false,
    label,
    autoTrim: _autoTrim,
    leftIcon,
    leftIconComponent,
    rightIcon,
    rightIconComponent,
    showSecureTextEntrySwitch: _switch,
    labelIndent = true,
    alwaysShowUnderline = false,
    containerStyle,
    labelStyle,
    dark = false,
    error,
    softError,
    success,
    helper,
    style,
    ...rest
  } = props;
  const { text, isFocused, focus, shake, eye, onPress, inputProps } = useEntry(props);
  const { value, placeholder, multiline = false, editable = true } = rest;
  const light = outlined && dark;
  const texts = { error, softError, success, helper };

  const raised = Boolean(value || text || (placeholder && !outlined));
  const colour = light ? '#fff' : editable || outlined ? Colors.primaryText : Colors.secondaryText;
  const marked = !outlined && error ? errorColour : light ? '#fff' : Colors.textFieldColor;
  const touched = light ? 'rgba(255,255,255,0.2)' : 'rgba(0,0,0,0.2)';
  const input = (
    <Animated.View
      // While unfocused, touches go to the frame, which focuses the input.
      pointerEvents={isFocused ? 'auto' : 'none'}
      style={[
        !outlined && fieldTextStyles.holder,
        // Never 0: mobile screen readers would skip the input.
        { opacity: raised || !label ? 1 : focus.interpolate({ inputRange: [0, 1], outputRange: [0.02, 1] }) },
      ]}
    >
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={label}
        accessibilityHint={assistiveText(texts).text}
        placeholderTextColor={light ? '#fff' : Colors.secondaryText}
        selectionColor={runtime.os === 'ios' || (!outlined && error) ? marked : touched}
        {...(!editable && { tabIndex: -1 })}
        // Only hidden text is safe from the keyboard by itself: once shown, it would be capitalised, corrected and learned.
        {...(eye && verbatimInput)}
        {...rest}
        {...inputProps}
        defaultValue={undefined}
        style={injectFontFamily([styles.input, multiline ? styles.lines : styles.line, { color: colour }, style])}
      />
    </Animated.View>
  );
  const right = eye ? (
    <EyeButton {...eye} label={label} color={light ? '#fff' : outlined ? '#888' : undefined} />
  ) : (
    rightIconComponent
  );

  if (outlined)
    return (
      <OutlinedFrame
        {...texts}
        label={label}
        dark={dark}
        focused={isFocused}
        raised={raised}
        focus={focus}
        right={right}
        indentMessage={Boolean(leftIcon)}
        onPress={onPress}
      >
        {input}
      </OutlinedFrame>
    );

  const left = leftIcon || leftIconComponent;
  return (
    <FieldFrame
      {...texts}
      label={label}
      labelStyle={labelStyle}
      labelColour={focus.interpolate({
        inputRange: [0, 1],
        outputRange: [Colors.secondaryText, Colors.textFieldColor],
      })}
      labelLines={raised || isFocused ? 1 : 2}
      labelOverIcon={Boolean(left) && !labelIndent}
      raised={raised ? 1 : focus}
      shake={shake}
      left={
        left && (
          <>
            {leftIcon && <FieldIcon name={leftIcon} />}
            {leftIconComponent}
          </>
        )
      }
      right={
        rightIcon || right ? (
          <>
            {rightIcon && <FieldIcon name={rightIcon} />}
            {right}
          </>
        ) : undefined
      }
      underline={editable || alwaysShowUnderline}
      focusBar={focus}
      containerStyle={containerStyle}
      assistive={{ testID: 'TextFieldHelperText', accessibilityLabel: 'Text Field Helper Text' }}
      // Screen readers and the Tab key focus the inner input, not the frame.
      press={{ accessible: false, tabIndex: -1, onPress, disabled: !editable }}
    >
      {input}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // No browser focus ring: the underline and the label show the focus.
  input: { padding: 0, fontSize: 16, outlineStyle: 'solid', outlineWidth: 0, includeFontPadding: false },
  line: { height: 24 },
  lines: { minHeight: 24, lineHeight: 24, textAlignVertical: 'top' },
});
