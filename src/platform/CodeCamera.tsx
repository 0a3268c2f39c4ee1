import { type BarcodeScanningResult, type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { appState } from './appState';

export type CodeType = Extract<BarcodeType, 'qr' | 'datamatrix'>;
export type CodeCameraRef = { pausePreview: () => void; resumePreview: () => void };
export type CodeCameraProps = ViewProps & {
  ref?: Ref<CodeCameraRef>;
  barCodeTypes: CodeType[];
  /** Side length of the centred square in which codes are accepted. */
  maskSize: number;
  /** Called for every frame that contains a code. */
  onBarCodeRead: (code: { data: string }) => void;
  /** Rendered instead of the preview while permission is denied or pending. */
  notAuthorizedView: ReactNode;
  pendingAuthorizationView: ReactNode;
  /** Rendered over the preview. */
  children?: ReactNode;
};

type Size = { width: number; height: number };

/** Whether the code's centre is inside the square. True if the phone reports no bounds. */
function isInside({ bounds }: BarcodeScanningResult, { width, height }: Size, side: number) {
  if (!bounds?.size.width || !bounds.size.height) return true;
  const x = bounds.origin.x + bounds.size.width / 2;
  const y = bounds.origin.y + bounds.size.height / 2;
  return Math.abs(x - width / 2) <= side / 2 && Math.abs(y - height / 2) <= side / 2;
}

/** Camera preview that scans codes. Requests the camera permission itself. */
export function CodeCamera({
  ref,
  barCodeTypes,
  maskSize,
  onBarCodeRead,
  notAuthorizedView,
  pendingAuthorizationView,
  children,
  ...rest
}: CodeCameraProps) {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    pausePreview: () => void camera.current?.pausePreview(),
    resumePreview: () => void camera.current?.resumePreview(),
  }));
  const [permission, , readPermission] = useCameraPermissions({ request: true });
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const read = useEffectEvent(() => void readPermission());
  // Permission may have been granted in the system settings meanwhile.
  useEffect(() => appState.onChange((status) => status === 'active' && read()), []);

  if (!permission || permission.status === 'undetermined') return pendingAuthorizationView;
  if (!permission.granted) return notAuthorizedView;
  return (
    <View {...rest}>
      <CameraView
        ref={camera}
        mute
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        barcodeScannerSettings={{ barcodeTypes: barCodeTypes }}
        onBarcodeScanned={(code) => {
          // On Android `data` is a display value, which may omit parts of the code.
          if (isInside(code, size, maskSize)) onBarCodeRead({ data: code.raw ?? code.data });
        }}
      />
      {children}
    </View>
  );
}
