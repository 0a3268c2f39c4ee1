import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onDemand } from '#/core/navigation/onDemand';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import type { CodeCameraProps, CodeCameraRef } from '#/platform/CodeCamera';
import {
  CameraContainer,
  Container,
  Description,
  DescriptionContainer,
  DescriptionTextContainer,
  Header,
  LinkText,
  Placeholder,
} from './layout';

export type { CodeCameraRef as QRScannerRef } from '#/platform/CodeCamera';
export * from './layout';
export { useSingleScan } from './useSingleScan';

const CodeCamera = onDemand(() => import('#/platform/CodeCamera'), 'CodeCamera');

export type QRScannerProps = Pick<CodeCameraProps, 'barCodeTypes' | 'onBarCodeRead'> & Partial<CodeCameraProps>;

/** Camera preview with a scan window. Runs only while its screen is focused; the ref pauses the preview. */
export function QRScanner({ maskSize = 100, ...rest }: QRScannerProps) {
  const inFront = useScreenFocused();
  const [measured, setMeasured] = useState(false);
  return (
    <CameraContainer onLayout={({ nativeEvent }) => nativeEvent.layout.height > 0 && setMeasured(true)}>
      {inFront && measured && (
        <CodeCamera
          maskSize={maskSize}
          notAuthorizedView={<Placeholder message="screens.installation.scanQR.permissionUnauthorized" />}
          pendingAuthorizationView={<Placeholder message="screens.installation.scanQR.permissionPending" />}
          style={styles.picture}
          {...rest}
        >
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.shade]}>
            <View style={[styles.window, { width: maskSize + 2 * SHADE, height: maskSize + 2 * SHADE }]}>
              <View style={styles.outline} />
            </View>
          </View>
        </CodeCamera>
      )}
    </CameraContainer>
  );
}

type ScannerContentProps = Omit<QRScannerProps, 'barCodeTypes'> & {
  ref: Ref<CodeCameraRef>;
  title: string;
  description: string;
  /** Shows what the code looks like. */
  picture: ReactNode;
  /** Leads to typing the code. */
  link?: { label: string; onPress: () => void };
};

/** Fills the frame of a screen that scans a label; give that frame `clearsSnackbar`. */
export const ScannerContent = ({ title, description, picture, link, ...scanner }: ScannerContentProps) => (
  <Container style={styles.content}>
    <QRScanner {...scanner} barCodeTypes={['qr', 'datamatrix']} />
    <DescriptionContainer>
      <DescriptionTextContainer>
        <Header>{title}</Header>
        <Description>{description}</Description>
      </DescriptionTextContainer>
      {picture}
    </DescriptionContainer>
    {link && <LinkText onPress={link.onPress}>{link.label}</LinkText>}
  </Container>
);

/** Border width of the mask: large enough to reach every edge of the preview. */
const SHADE = 1000;
const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingBottom: 0 },
  picture: { flex: 1 },
  shade: { alignItems: 'center', justifyContent: 'center' },
  // Unless a view clips, iOS paints its border as a bitmap, which would take 144 MB here.
  window: { flexShrink: 0, overflow: 'hidden', borderWidth: SHADE, borderColor: 'rgba(0,0,0,0.4)' },
  // The shade alone does not show the window in a dark room.
  outline: { flex: 1, borderWidth: 2, borderColor: '#fff' },
});
