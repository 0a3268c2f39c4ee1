// The layout shared by the sign-in and reset-password screens.
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { styledView } from '#/components/FormLayout';
import type { FrameProps } from '#/components/Frame';
import { FrameSnackbar } from '#/components/Frame/FrameSnackbar';
import {
  blendsIntoLogin,
  isLoginBackgroundDark,
  LoginViewBackground,
  lowerLoginText,
} from '#/components/LoginBackground';
import { Logo } from '#/components/Logo';
import { SubmitButton, type SubmitButtonProps } from '#/components/SaveButton';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { withoutTags } from '#/core/i18n';
import { FormScrollView } from '#/platform/keyboardViews';

const linkStyle = (color?: string) => (color ? { color } : lowerLoginText);
const needsOutline = blendsIntoLogin(Colors.signInButton ?? Colors.primary);
const footerHeight = 58;

type LoginFrameProps = Pick<FrameProps, 'children' | 'snackbar' | 'snackbarKey' | 'onSnackbarDismiss'> & {
  snackbarId: string;
  snackbarLabel: string;
  /** Keeps the `Footer` reachable while a message shows, where the screen has room above it. */
  snackbarAboveFooter?: boolean;
};

/** A centred, keyboard-aware column on the sign-in background. */
export function LoginFrame({
  children,
  snackbar,
  snackbarKey,
  onSnackbarDismiss,
  snackbarId,
  snackbarLabel,
  snackbarAboveFooter,
}: LoginFrameProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <LoginViewBackground dark={isLoginBackgroundDark}>
      <FormScrollView
        bounces={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </FormScrollView>
      <FrameSnackbar
        eachMessage
        message={snackbar}
        messageKey={snackbarKey}
        onDismiss={onSnackbarDismiss}
        bottomOffset={Metrics.smallMargin + bottom + (snackbarAboveFooter ? footerHeight : 0)}
        testID={snackbarId}
        accessibilityLabel={snackbarLabel}
      />
    </LoginViewBackground>
  );
}

export const logoContainerStyles = {
  flexGrow: 1,
  width: EditionConfig.loginScreenLogoWidth,
  justifyContent: 'center',
  paddingVertical: Metrics.smallMargin,
} as const;
export const LogoContainer = styledView(logoContainerStyles);
export const StyledLogo = () => (
  <Logo testID="Logo" accessibilityLabel="Logo" resizeMode="contain" style={styles.logo} />
);

export const FormContainer = ({ expand, children }: { expand?: boolean; children: ReactNode }) => (
  <View style={[styles.form, expand && styles.expand]}>{children}</View>
);

/** Props of a text field on the sign-in background. */
export const loginField = { outlined: true, dark: isLoginBackgroundDark };

export const StyledButton = (props: SubmitButtonProps) => (
  <SubmitButton
    style={[styles.button, needsOutline && styles.outline]}
    backgroundColor={Colors.signInButton}
    textColor={Colors.signInButtonText}
    {...props}
  />
);

export const ForgotPasswordText = (props: TypographyProps) => (
  <Typography {...props} style={[styles.text, linkStyle(Colors.forgotPasswordText)]} />
);

/** The link at the bottom edge. Its whole row is the touch area. */
export function Footer({ bold, children, ...rest }: TouchableOpacityProps & { bold?: boolean; children: string }) {
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, Metrics.largeMargin);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      // A label replaces the visible text for screen readers.
      accessibilityHint={rest.accessibilityLabel && withoutTags(children)}
      {...rest}
      style={[styles.footer, { paddingBottom }]}
    >
      <Typography style={[styles.text, linkStyle(Colors.loginFooterText), bold && styles.bold]}>{children}</Typography>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center' },
  logo: { width: '100%', height: 128 },
  form: { width: EditionConfig.loginScreenFormWidth },
  button: { marginTop: Metrics.halfLargeMargin },
  outline: { borderWidth: 1, borderColor: '#fff' },
  expand: { flexGrow: 1 },
  footer: { alignSelf: 'stretch', padding: Metrics.baseMargin, backgroundColor: Colors.loginFooter },
  text: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
  bold: { fontWeight: '500' },
});
