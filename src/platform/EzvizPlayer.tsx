import { type Component, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  findNodeHandle,
  NativeModules,
  type NativeSyntheticEvent,
  requireNativeComponent,
  type StyleProp,
  StyleSheet,
  UIManager,
  View,
  type ViewStyle,
} from 'react-native';
import { hasCameraSdk } from './cameraService';
import { runtime } from './runtime';

type PlayerControlProps = {
  deviceSerial: string;
  cameraNo: number;
  /** Decrypts an encrypted video. */
  verificationCode?: string;
  autoplay?: boolean;
  zoomEnabled?: boolean;
  /** Android: draws the video above the window's other surfaces. */
  setZOrderOnTop?: boolean;
};
/** Commands report nothing, and do nothing once the view is gone. */
export type EzvizPlayerHandle = {
  start(value?: unknown): void;
  stop(): void;
  enableZoom(enabled: boolean): void;
  setZOrderOnTop(onTop: boolean): void;
  /** Returns before the file is written. */
  capturePicture(path: string): void;
};
export type EzvizPlayerProps = PlayerControlProps & {
  ref?: Ref<EzvizPlayerHandle>;
  /** Its size is the video's. */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onPlaySuccess?: () => void;
  onPlayFailure?: (code: number) => void;
  /** Rendered over the video. */
  children?: ReactNode;
};

type NativeProps = PlayerControlProps &
  Pick<EzvizPlayerProps, 'style'> & {
    playerControlProps?: PlayerControlProps;
    onPlaySuccess: () => void;
    onPlayFailure: (event: NativeSyntheticEvent<{ errorCode: number }>) => void;
  };

const VIEW = 'RNTEzvizView';
const NativeView = hasCameraSdk() ? requireNativeComponent<NativeProps>(VIEW) : undefined;
const android = runtime.os === 'android';

/** Android takes view commands; iOS has a module of the view's name, whose methods take the view's tag. */
function send(view: Component | null, command: keyof EzvizPlayerHandle, ...args: unknown[]) {
  const tag = view && findNodeHandle(view);
  if (!tag) return;
  if (android) UIManager.dispatchViewManagerCommand(tag, command, args);
  else if (command !== 'setZOrderOnTop') NativeModules[VIEW][command](tag, ...args);
}

/** A camera's live video. */
export function EzvizPlayer({
  ref,
  containerStyle,
  style,
  onPlaySuccess,
  onPlayFailure,
  children,
  ...control
}: EzvizPlayerProps) {
  const view = useRef<InstanceType<NonNullable<typeof NativeView>>>(null);
  useImperativeHandle(
    ref,
    () => ({
      start: (value) => send(view.current, 'start', value),
      stop: () => send(view.current, 'stop'),
      enableZoom: (enabled) => send(view.current, 'enableZoom', enabled),
      setZOrderOnTop: (onTop) => send(view.current, 'setZOrderOnTop', onTop),
      capturePicture: (path) => send(view.current, 'capturePicture', path),
    }),
    [],
  );
  return (
    <View style={containerStyle}>
      {NativeView && (
        <NativeView
          {...control}
          {...(android && { playerControlProps: control })}
          ref={view}
          style={[StyleSheet.absoluteFill, style]}
          onPlaySuccess={() => onPlaySuccess?.()}
          onPlayFailure={({ nativeEvent }) => onPlayFailure?.(Number(nativeEvent.errorCode))}
        />
      )}
      {children}
    </View>
  );
}
