import { type BarcodeScanningResult, type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { appState } from './appState';

export type CodeType = Extract<BarcodeType, 'qr' | 'datamatrix'>;
export type CodeCameraRef = { pausePreview: () => void; resumePreview: () => void };
export type CodeCameraProps = ViewProps & {
  ref?: Ref<CodeCameraRef>;
  barCodeTypes: CodeType[];
  /** Side of the square in the middle of the picture in which a code counts. */
  maskSize: number;
  /** Called as often as the camera sees a code. */
  onBarCodeRead: (code: { data: string }) => void;
  /** In place of the picture while the user may not, or not yet, be filmed. */
  notAuthorizedView: ReactNode;
  pendingAuthorizationView: ReactNode;
  /** Lies over the picture. */
  children?: ReactNode;
};

type Size = { width: number; height: number };

/** Is the middle of the code inside the square? Phones that can't tell where it is have the benefit of the doubt. */
function isInside({ bounds }: BarcodeScanningResult, { width, height }: Size, side: number) {
  if (!bounds?.size.width || !bounds.size.height) return true;
  const x = bounds.origin.x + bounds.size.width / 2;
  const y = bounds.origin.y + bounds.size.height / 2;
  return Math.abs(x - width / 2) <= side / 2 && Math.abs(y - height / 2) <= side / 2;
}

/** The camera's picture, which reads codes. It asks for the permission by itself, and records no sound. */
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
  // It may have been given in the phone's settings.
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
          if (isInside(code, size, maskSize)) onBarCodeRead({ data: code.data });
        }}
      />
      {children}
    </View>
  );
}
