import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '#/components/FieldFrame';
import type { AssistiveTexts } from '#/components/FieldFrame/AssistiveText';

export type TextFieldRefObject = { focus: () => void; blur: () => void };
export type EndEditingEvent = { nativeEvent: { text: string } };

export type TextFieldProps = Omit<TextInputProps, 'onEndEditing' | 'style'> &
  AssistiveTexts & {
    ref?: Ref<TextFieldRefObject>;
    /** A box with a thin outline, for the pages before the sign-in. */
    outlined?: boolean;
    label?: string;
    /** With the final text. */
    onEndEditing?: (event: EndEditingEvent) => void;
    /** Reports, and in the end keeps, the text without blanks around it. */
    autoTrim?: boolean;
    leftIcon?: IconName;
    leftIconComponent?: ReactNode;
    rightIcon?: IconName;
    rightIconComponent?: ReactNode;
    /** The entry is hidden, and an eye at the right shows it. */
    showSecureTextEntrySwitch?: boolean;
    /** False: the label stands over the icon at the left. */
    labelIndent?: boolean;
    alwaysShowUnderline?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
    /** An outlined field on a dark background. */
    dark?: boolean;
    /** Of the text that is typed. */
    style?: StyleProp<TextStyle>;
  };
