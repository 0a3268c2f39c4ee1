import { useRef } from 'react';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import {
  Container,
  Description,
  DescriptionContainer,
  DescriptionTextContainer,
  Header,
  LinkText,
  QRScanner,
  type QRScannerRef,
} from '#/components/QRScanner';
import { BaseSpacer } from '#/components/Spacer';
import { LocalErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { vibrate } from '#/platform/vibration';
import { exitIcon } from '../flow';
import { storeGateway } from '../requests';
import { CodePicture } from './CodePicture';
import { readGatewayLabel } from './label';
import { useGatewayAccepted } from './useGatewayAccepted';

const texts = 'screens.installation.scanQR';
const UNTIL_DISMISSED = 99_999_999;

export function ScanGatewayQRCode({ route }: ScreenProps<'ScanGatewayQRCode'>) {
  const t = useTexts();
  const { isInstallationResumed = false } = route.params ?? {};
  const snackbar = useSnackbar();
  const check = useRequest();
  const { onAccepted } = useGatewayAccepted(isInstallationResumed);
  const scanner = useRef<QRScannerRef>(null);
  // A ref: the camera reports one label many times before the next render.
  const armed = useRef(true);

  function onBarCodeRead({ data }: { data: string }) {
    if (!armed.current) return;
    armed.current = false;
    vibrate(400);
    scanner.current?.pausePreview();
    const label = readGatewayLabel(data);
    if (!label) return showError(LocalErrorCode.INVALID_QR_CODE);
    check.send(storeGateway(label.serialNumber, label.installationCode, isInstallationResumed), {
      onDone: onAccepted,
      onError: showError,
    });
  }
  function retry() {
    armed.current = true;
    scanner.current?.resumePreview();
  }
  // The camera starts anew at every focus.
  const focused = useScreenFocused();
  useDidMountEffect(() => {
    if (focused) armed.current = true;
    else snackbar.onSnackbarDismiss();
  }, [focused]);

  return (
    <FullScreen
      {...snackbar}
      snackbarProps={{ duration: UNTIL_DISMISSED, action: { label: t(`${texts}.retry`), onPress: retry } }}
    >
      <FullScreen.Header title={t(`${texts}.header`)} {...exitIcon} />
      <BaseSpacer />
      <Container>
        <QRScanner ref={scanner} barCodeTypes={['qr', 'datamatrix']} onBarCodeRead={onBarCodeRead} />
        <DescriptionContainer>
          <DescriptionTextContainer>
            <Header>{t(`${texts}.subheader`)}</Header>
            <Description>{t(`${texts}.description`)}</Description>
          </DescriptionTextContainer>
          <CodePicture />
        </DescriptionContainer>
        <LinkText onPress={() => NavigationService.navigate('GatewaySerialNumber', { isInstallationResumed })}>
          {t(`${texts}.link`)}
        </LinkText>
      </Container>
      <FullScreen.Footer>
        <BottomButtonsContainer>
          <Button onPress={() => focused && NavigationService.back()}>{t('back')}</Button>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </FullScreen>
  );
}
