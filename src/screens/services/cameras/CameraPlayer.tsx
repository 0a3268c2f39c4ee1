import { type Ref, useImperativeHandle, useReducer } from 'react';
import { StyleSheet } from 'react-native';
import { Layer } from '#/components/Dialog/Layer';
import { useAnimatedValue } from '#/components/motion';
import { PasswordInputDialog } from '#/components/PasswordInputDialog';
import { Typography } from '#/components/Typography';
import { useTexts } from '#/core/i18n';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import type { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { PlayerWindow } from './PlayerWindow';
import { idle, type PlayerEvent, playerReducer } from './playerState';
import type { Previews } from './previews';

export type CameraPlayerHandle = { send: (event: PlayerEvent) => void };

type Props = {
  ref: Ref<CameraPlayerHandle>;
  previews: Previews;
  onCaptured: (path: string, deviceSerial: string) => void;
  onCodeEntered: (deviceSerial: string, code: string) => void;
  snackbar: ReturnType<typeof useSnackbar>;
};

/** The player and its verification-code dialog. It owns its state, so that playing re-renders no tile. */
export function CameraPlayer({ ref, previews, onCaptured, onCodeEntered, snackbar }: Props) {
  const t = useTexts();
  const opaque = useAnimatedValue(1);
  const [state, send] = useReducer(playerReducer, idle);
  const focused = useScreenFocused();
  useImperativeHandle(ref, () => ({ send }), []);
  if (!focused && state.status !== 'idle') send({ type: 'close' });

  const close = () => send({ type: 'close' });
  function submitCode(code: string) {
    if (state.status !== 'asking') return;
    onCodeEntered(state.camera.deviceSerial, code);
    send({ type: 'code', code });
  }

  return (
    <>
      {(state.status === 'starting' || state.status === 'playing') && (
        <Layer
          shown
          progress={opaque}
          dim={0.8}
          label={state.camera.cameraName}
          testID="CameraPlayer"
          onClose={close}
          contentStyle={styles.edgeToEdge}
        >
          <PlayerWindow
            state={state}
            send={send}
            hasPreview={previews.has(state.camera.deviceSerial)}
            onCaptured={(path) => onCaptured(path, state.camera.deviceSerial)}
            snackbar={snackbar}
          />
        </Layer>
      )}
      <PasswordInputDialog visible={state.status === 'asking'} onDismiss={close} onSubmit={submitCode}>
        <Typography colorVariant="secondaryText">
          {t('screens.services.ezviz.encryptedVideoPasswordInstruction')}
        </Typography>
      </PasswordInputDialog>
    </>
  );
}

const styles = StyleSheet.create({ edgeToEdge: { marginTop: 0, marginBottom: 0 } });
