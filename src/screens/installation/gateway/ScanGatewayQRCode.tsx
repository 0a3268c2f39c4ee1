import { useState } from 'react';
import { StyleSheet } from 'react-native';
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
  useSingleScan,
} from '#/components/QRScanner';
import { LocalErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showError } from '#/core/utils/snackbar';
import { exitIcon } from '../flow';
import { storeGateway } from '../state/requests';
import { CodePicture } from './CodePicture';
import { readGatewayLabel } from './label';
import { useGatewayAccepted } from './useGatewayAccepted';

const texts = 'screens.installation.scanQR';
const UNTIL_DISMISSED = 99_999_999;

export function ScanGatewayQRCode({ route }: ScreenProps<'ScanGatewayQRCode'>) {
  const t = useTexts();
  const { isInstallationResumed = false } = route.params ?? {};
  const snackbar = useSnackbar();
  const [snackbarHeight, setSnackbarHeight] = useState(0);
  const check = useRequest();
  const { onAccepted, completing } = useGatewayAccepted(isInstallationResumed);
  const { scannerProps, resume } = useSingleScan((data) => {
    const label = readGatewayLabel(data);
    if (!label) return showError(LocalErrorCode.INVALID_QR_CODE);
    check.send(storeGateway(label.serialNumber, label.installationCode, isInstallationResumed), {
      onDone: onAccepted,
      onError: showError,
    });
  });
  // The camera starts anew at the next focus, so an earlier failure has nothing left to retry.
  const focused = useScreenFocused();
  useDidMountEffect(() => {
    if (!focused) snackbar.onSnackbarDismiss();
  }, [focused]);

  return (
    <FullScreen
      {...snackbar}
      loading={completing}
      snackbarProps={{
        duration: UNTIL_DISMISSED,
        action: { label: t(`${texts}.retry`), onPress: resume },
        onLayout: ({ nativeEvent }) => setSnackbarHeight(nativeEvent.layout.height),
      }}
    >
      <FullScreen.Header title={t(`${texts}.header`)} {...exitIcon} />
      {/* The snackbar stays, so it must not cover the link. */}
      <Container style={[styles.body, { paddingBottom: snackbar.snackbar ? snackbarHeight : 0 }]}>
        <QRScanner {...scannerProps} barCodeTypes={['qr', 'datamatrix']} />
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
        <BottomButtonsContainer withoutMain>
          <Button onPress={() => focused && NavigationService.back()}>{t('back')}</Button>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0 },
});
