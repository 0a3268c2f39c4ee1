/*
 * Shows the video of one opened camera, either above an info bar or filling a landscape screen.
 * The mode lives outside the component: a button only sends an event, the new `fullScreen` comes
 * back in `state`, and effects then command the native player through its ref. The automatic first
 * picture and the picture taken by hand share one capture path, which is handed out through
 * `onCaptured`. Unmounting is the single exit, where the clean-up undoes rotation and zoom, stops
 * the video and hands over a first preview.
 */
import { useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { CoveredLayers } from '#/components/Dialog/Layer';
import { FrameSnackbar } from '#/components/Frame/FrameSnackbar';
import { IconButton } from '#/components/IconButton';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';
import type { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { EzvizPlayer, type EzvizPlayerHandle } from '#/platform/EzvizPlayer';
import { OrientedView } from '#/platform/OrientedView';
import { lockOrientation } from '#/platform/orientation';
import { runtime } from '#/platform/runtime';
import { InfoBar } from './CameraTile';
import { isWrongCode, type PlayerEvent, type Playing } from './playerState';
import { newCapturePath, removeCaptures } from './previews';

/**
 * The title below this key also serves as the accessibility label of the camera button.
 */
const alertTexts = 'screens.services.ezviz.captureReferencePictureConfirmationAlert';
const { baseMargin, screenWidth } = Metrics;
const WHITE = 'rgba(255,255,255,0.8)';
/** Keeps a message off the button in the corner. */
const BUTTON_ROOM = 56;

/**
 * Zoom and orientation change together, so that zooming is possible only in full screen. Without a
 * player the zoom command is skipped, but the orientation is still set.
 */
function turn(player: EzvizPlayerHandle | null, landscape: boolean) {
  player?.enableZoom(landscape);
  lockOrientation(landscape ? (runtime.os === 'android' ? 'landscape-left' : 'landscape-right') : 'portrait');
}

type Props = {
  state: Playing;
  send: (event: PlayerEvent) => void;
  /**
   * When true, no picture is taken at the start of the video and none is handed over on
   * unmounting.
   */
  hasPreview: boolean;
  /** Makes the file the playing device's preview. */
  onCaptured: (path: string) => void;
  /** The screen's, which the player covers. */
  snackbar: ReturnType<typeof useSnackbar>;
};

/** One opening of a camera. However it ends, unmounting stops the video and restores portrait. */
export function PlayerWindow({
  state: { status, camera, code, fullScreen },
  send,
  hasPreview,
  onCaptured,
  snackbar,
}: Props) {
  const t = useTexts();
  const insets = useSafeAreaInsets();
  const player = useRef<EzvizPlayerHandle>(null);
  // The function is passed, not called, so React runs it once per mount. Calling it during each
  // render would give later captures a new name, and the clean-up would hand over a path the
  // player never wrote to.
  const [capturePath] = useState(newCapturePath);
  // Later modes are set by commands, which do not restart the video.
  const [openedFullScreen] = useState(fullScreen);

  // Runs after the first render as well, so an opening that starts in full screen is rotated at
  // once.
  useEffect(() => turn(player.current, fullScreen), [fullScreen]);
  // Android draws a video that is on top above a notification, too.
  const covered = useContext(CoveredLayers);
  // In full screen the close and collapse buttons lie over the video, so it must not be drawn on
  // top of them.
  useEffect(() => player.current?.setZOrderOnTop(!fullScreen && !covered), [fullScreen, covered]);

  // The clean-up below is created once, on mount, yet must see the `hasPreview` of the moment of
  // closing; an effect event reads the latest value. The path is handed over even if no picture
  // was written, and `storePreview` changes nothing when the file does not exist.
  const storeFirstPreview = useEffectEvent(() => hasPreview || onCaptured(capturePath));
  // A layout effect, whose clean-up runs while the native view still exists.
  useLayoutEffect(() => {
    // Kept in a variable so that the clean-up does not depend on what the ref holds by then.
    const handle = player.current;
    // Must come before this opening asks for a picture, because it deletes every `temp.` file and
    // not just those of earlier openings.
    removeCaptures();
    return () => {
      turn(handle, false);
      handle?.stop();
      storeFirstPreview();
    };
  }, []);

  // The first picture can be requested only once there is video. It is not handed over here,
  // because the SDK may write the file later; that waits until unmounting.
  function onPlaySuccess() {
    send({ type: 'started' });
    if (!hasPreview) player.current?.capturePicture(capturePath);
  }
  // Every failure goes to the reducer, which returns to asking after a wrong code and to idle
  // after anything else. Only the second kind gets a message, as the first leads to a new
  // question.
  function onPlayFailure(error: number) {
    send({ type: 'failed', error });
    if (!isWrongCode(error)) showError(error);
  }
  // The picture is requested before the question, so it shows the moment of the press and not that
  // of the answer. Declining leaves the file where it is.
  async function capture() {
    player.current?.capturePicture(capturePath);
    const question = { title: t(`${alertTexts}.title`), message: t(`${alertTexts}.message`), destructive: false };
    // The label goes in as a text key, while title and message are already translated.
    if (await confirmAction({ ...question, confirmLabel: `${alertTexts}.captureButtonLabel` })) onCaptured(capturePath);
  }
  const switchMode = () => send({ type: 'switchMode' });
  // The insets are added to the margin to keep the buttons clear of notches and system bars.
  // Outside full screen only `bottom` is used, for the snackbar.
  const edges = { right: baseMargin + insets.right, top: baseMargin + insets.top, bottom: baseMargin + insets.bottom };

  // `EzvizPlayer` keeps the same position among its siblings in both modes, so React updates one
  // native view. Moving it into the branches of a condition would mount it anew on each switch and
  // restart the video.
  return (
    <OrientedView landscape={fullScreen} pointerEvents="box-none" style={[styles.screen, fullScreen && styles.black]}>
      <View style={fullScreen ? [styles.overlayButton, { top: edges.top, right: edges.right }] : styles.above}>
        <IconButton.MaterialCommunity
          testID="ClosePlayer"
          icon="close"
          color={WHITE}
          accessibilityLabel={t('close')}
          onPress={() => send({ type: 'close' })}
        />
      </View>
      <EzvizPlayer
        ref={player}
        autoplay
        deviceSerial={camera.deviceSerial}
        cameraNo={camera.cameraNo}
        verificationCode={code}
        zoomEnabled={openedFullScreen}
        setZOrderOnTop={!openedFullScreen}
        containerStyle={[styles.video, styles.black, fullScreen ? styles.landscape : styles.portrait]}
        onPlaySuccess={onPlaySuccess}
        onPlayFailure={onPlayFailure}
      >
        {status === 'starting' && <ActivityIndicator size="large" color={WHITE} />}
      </EzvizPlayer>
      {fullScreen ? (
        <View style={[styles.overlayButton, { bottom: edges.bottom, right: edges.right }]}>
          <IconButton.MaterialCommunity
            testID="CollapsePlayer"
            icon="arrow-collapse"
            color={WHITE}
            accessibilityLabel={t('accessibility.exitFullScreen')}
            onPress={switchMode}
          />
        </View>
      ) : (
        <InfoBar name={camera.cameraName} expandId="ExpandPlayer" onExpand={switchMode} style={styles.bar}>
          <IconButton.MaterialCommunity
            icon="camera"
            accessibilityLabel={t(`${alertTexts}.title`)}
            disabled={status !== 'playing'}
            onPress={capture}
          />
        </InfoBar>
      )}
      <FrameSnackbar
        eachMessage
        message={snackbar.snackbar}
        messageKey={snackbar.snackbarKey}
        onDismiss={snackbar.onSnackbarDismiss}
        bottomOffset={edges.bottom + (fullScreen ? BUTTON_ROOM : 0)}
        testID="PlayerSnackbar"
      />
    </OrientedView>
  );
}

/**
 * Both video sizes are 16:9. With a `screenWidth` of 360, portrait gives 360 x 202.5 and landscape
 * 640 x 360, where `maxWidth` narrows the view if less than 640 is available.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  black: { backgroundColor: '#000' },
  video: { alignItems: 'center', justifyContent: 'center' },
  portrait: { width: screenWidth, height: (screenWidth * 9) / 16 },
  landscape: { width: (screenWidth * 16) / 9, maxWidth: '100%', height: screenWidth },
  above: { width: screenWidth, alignItems: 'flex-end', padding: Metrics.smallMargin },
  bar: { width: screenWidth },
  overlayButton: { position: 'absolute', zIndex: 1, borderRadius: 4, backgroundColor: 'rgba(0,0,0,0.5)' },
});
