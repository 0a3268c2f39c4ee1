import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '#/components/FieldFrame';
import type { AssistiveTexts } from '#/components/FieldFrame/AssistiveText';

export type TextFieldRefObject = { focus: () => void; blur: () => void };
export type EndEditingEvent = { nativeEvent: { text: string } };

export type TextFieldProps = Omit<TextInputProps, 'onEndEditing' | 'style'> &
  AssistiveTexts & {
    ref?: Ref<TextFieldRefObject>;
    /** Outlined variant, used on the signed-out screens. */
    outlined?: boolean;
    label?: string;
    /** Called on blur with the final text. */
    onEndEditing?: (event: EndEditingEvent) => void;
    /** Reports trimmed text, and trims the displayed text on blur. */
    autoTrim?: boolean;
    leftIcon?: IconName;
    leftIconComponent?: ReactNode;
    rightIcon?: IconName;
    rightIconComponent?: ReactNode;
    /** Masks the text and shows a button that reveals it. */
    showSecureTextEntrySwitch?: boolean;
    /** When false, the label is aligned with the left icon instead of the text. */
    labelIndent?: boolean;
    alwaysShowUnderline?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
    /** An outlined field on a dark background. */
    dark?: boolean;
    /** Style of the input's text. */
    style?: StyleProp<TextStyle>;
  };
