import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Divider } from '#/components/Divider';
import { Frame, type FrameProps } from '#/components/Frame';
import { Body } from '#/components/Frame/Body';
import { Footer } from '#/components/Frame/Footer';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';

type HeaderProps = {
  title?: string;
  /** After the title. */
  children?: ReactNode;
  /** Above the title; usually `Tabs`. */
  tabs?: ReactNode;
  /** By default the divider shows only when the body scrolls. */
  alwaysShowDivider?: boolean;
  _scrollableContent?: boolean;
};

function Header({ title, children, tabs, alwaysShowDivider = false, _scrollableContent = false }: HeaderProps) {
  return (
    <>
      {tabs && (
        <View style={styles.tabs}>
          {tabs}
          <Divider />
        </View>
      )}
      {(title || children) && (
        <View style={styles.header}>
          {title && (
            <Typography role="heading" colorVariant="secondaryText" style={styles.title}>
              {title}
            </Typography>
          )}
          {children}
        </View>
      )}
      {(alwaysShowDivider || _scrollableContent) && <Divider />}
    </>
  );
}
Header.displayName = 'Header';

const kind = {
  snackbarId: 'FrontLayerSnackbar',
  eachMessage: false,
  fixedHeader: false,
  scrollsForKeyboard: false,
  toLowerEdge: false,
};

/** Frame for screens on the sheet below the app bar. The sheet provides background, corners and shadow. */
export function FrontLayer({ style, ...rest }: FrameProps & { style?: StyleProp<ViewStyle> }) {
  return <Frame {...rest} kind={kind} style={[styles.container, style]} />;
}
FrontLayer.Header = Header;
FrontLayer.Body = Body;
FrontLayer.Footer = Footer;

/** For screens that lay out such a sheet by themselves. */
export const FrontLayerContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.container, style]} />
);

const styles = StyleSheet.create({
  container: { flex: 1 },
  // Above the loading overlay, so that the tabs stay usable.
  tabs: { zIndex: 2 },
  header: { padding: Metrics.baseMargin },
  title: { fontSize: 14, lineHeight: 16 },
});
