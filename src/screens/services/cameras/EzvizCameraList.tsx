import { useEffect, useRef, useState } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { IconButton } from '#/components/IconButton';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Colors } from '#/components/theme/colors';
import { EzvizErrorCode, RemoteErrorCode } from '#/core/errors';
import { formatMessage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { fetchEzvizDevices, updateEzvizDeviceCache } from '#/homes/cameras';
import { useLocation } from '#/homes/hooks';
import { selectRootId } from '#/homes/selectors';
import { hasCameraSdk } from '#/platform/cameraService';
import { CameraPlayer, type CameraPlayerHandle } from './CameraPlayer';
import { CameraTile } from './CameraTile';
import { EzvizAppLinkingButton } from './EzvizAppLinkingButton';
import { type Previews, readPreviews, storePreview } from './previews';

const texts = 'screens.services.ezviz';

async function offerNewSignIn() {
  const signsIn = await confirmAction({
    title: formatMessage(`${texts}.tokenExpiredAlert.title`),
    message: formatMessage(`${texts}.tokenExpiredAlert.message`),
    confirmLabel: `${texts}.tokenExpiredAlert.loginButtonLabel`,
    destructive: false,
  });
  if (signsIn !== undefined) NavigationService.navigate(signsIn ? 'EzvizSignIn' : 'Dashboard');
}

function showFailure(code: number) {
  if (code === RemoteErrorCode.SERVICE_NOT_ENABLED_IN_LOCATION) NavigationService.navigate('EzvizSignIn');
  // How the SDK rejects an expired access token.
  else if (code === EzvizErrorCode.EZ_HTTPS_PARAM_ERROR) offerNewSignIn();
  else showError(code);
  return true;
}

function usePreviews() {
  const [previews, setPreviews] = useState<Previews>(new Map());
  useEffect(() => void readPreviews().then((read) => read && setPreviews(read)), []);
  const store = (path: string, serial: string) => storePreview(path, serial).then((read) => read && setPreviews(read));
  return { previews, store };
}

export function EzvizCameraList() {
  const t = useTexts();
  const homeId = useAppSelector(selectRootId);
  const devices = useLocation((home) => home.ezvizDevices);
  const snackbar = useSnackbar();
  const load = useLoadOnFocus(homeId && fetchEzvizDevices(homeId), { once: true, onError: showFailure });
  const saveCode = useRequest();
  const { previews, store } = usePreviews();
  const player = useRef<CameraPlayerHandle>(null);

  const tiles = devices?.flatMap((device) =>
    device.cameraInfo.map((camera) => (
      <CameraTile
        key={`${camera.deviceSerial} ${camera.cameraNo}`}
        name={camera.cameraName}
        preview={previews.get(camera.deviceSerial)}
        onOpen={(fullScreen) => player.current?.send({ type: 'open', camera, device, fullScreen })}
      />
    )),
  );

  return (
    <FullScreen {...snackbar} loading={load.loading}>
      <FullScreen.Header
        title={t(`${texts}.screenTitle`)}
        actions={
          <IconButton.MaterialCommunity
            icon="cog"
            color={Colors.primaryTextLight}
            accessibilityLabel={t(`${texts}.settings.screenTitle`)}
            onPress={() => NavigationService.navigate('EzvizServiceSettings')}
          />
        }
      />
      <FullScreen.Body refreshControl={<RefreshControl {...load.refreshControl} />}>
        <EzvizAppLinkingButton onError={showError} />
        {hasCameraSdk() ? tiles : <PlaceholderText>{t(`${texts}.camerasNotInBuild`)}</PlaceholderText>}
      </FullScreen.Body>
      <CameraPlayer
        ref={player}
        previews={previews}
        snackbar={snackbar}
        onCaptured={store}
        onCodeEntered={(serial, password) =>
          homeId && saveCode.send(updateEzvizDeviceCache(homeId, serial, { password }), { onError: showFailure })
        }
      />
    </FullScreen>
  );
}
