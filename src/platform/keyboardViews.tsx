// Android shrinks the whole app above the keyboard, so footers stay visible and scroll views reveal the focused field
// natively. On iOS the keyboard overlays the app, and scroll views and dialogs avoid it themselves.
import type { ComponentType, ReactNode, RefAttributes } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { KeyboardAvoidingView, KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
import { runtime } from './runtime';

const ios = runtime.os === 'ios';
/** Room below the focused field for its helper or error text. */
const FIELD_CLEARANCE = 48;

/** Wraps the app once, outside the safe-area provider, so that the bottom inset is 0 above Android's keyboard. */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => (
  // Preloading can flash the keyboard over the splash screen.
  <KeyboardProvider preload={false}>
    <KeyboardAvoidingView behavior="padding" enabled={!ios} style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  </KeyboardProvider>
);

/** A scroll view that keeps the focused field above the keyboard. */
export const FormScrollView: ComponentType<ScrollViewProps> = ios
  ? (props) => <KeyboardAwareScrollView bottomOffset={FIELD_CLEARANCE} {...props} />
  : ScrollView;

/** A view whose content stays above the keyboard. Overrides `paddingBottom`. */
export const AboveKeyboard: ComponentType<ViewProps & RefAttributes<View>> = ios
  ? (props) => <KeyboardAvoidingView behavior="padding" automaticOffset {...props} />
  : View;

const styles = StyleSheet.create({ fill: { flex: 1 } });
