import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import dataMatrix from '#/assets/images/datamatrix.png';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import {
  Container,
  Description,
  DescriptionContainer,
  DescriptionImage,
  DescriptionTextContainer,
  Header,
  LinkText,
  QRScanner,
  useSingleScan,
} from '#/components/QRScanner';
import { Metrics } from '#/components/theme';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useFocusCheck, useScreenFocused } from '#/core/navigation/useScreenFocused';
import { AddDeviceStep } from './AddDeviceStep';
import { serialInCode } from './serialNumber';

const texts = 'screens.devices.scanQR';

/** Reads a new device's serial number from the code on its label. */
export function ScanQR({ route: { params } }: ScreenProps<'ScanDeviceQR'>) {
  const t = useTexts();
  const focused = useScreenFocused();
  const isFocused = useFocusCheck();
  const [unreadable, setUnreadable] = useState(false);
  const screenToGoBack = params?.screenToGoBack;
  useEffect(() => {
    if (!focused) setUnreadable(false);
  }, [focused]);

  const { scannerProps, resume } = useSingleScan((data) => {
    const serialNumber = serialInCode(data);
    if (serialNumber) NavigationService.navigate('NewDeviceConfiguration', { ...params, serialNumber });
    else setUnreadable(true);
  });
  function reactivate() {
    setUnreadable(false);
    resume();
  }

  return (
    <AddDeviceStep
      icon="arrow-left"
      ask={false}
      onClose={screenToGoBack && (() => NavigationService.navigate(screenToGoBack))}
      // Coming from the quick actions, the model list beneath was never shown.
      backCloses={screenToGoBack !== undefined}
      snackbar={unreadable && t(`${texts}.noScan`)}
      snackbarProps={{ action: { label: t(`${texts}.retry`) } }}
      onSnackbarDismiss={reactivate}
    >
      <Container style={styles.body}>
        <QRScanner {...scannerProps} barCodeTypes={['qr', 'datamatrix']} maskSize={Metrics.screenWidth / 5} />
        <DescriptionContainer>
          <DescriptionTextContainer>
            <Header>{t(`${texts}.header`)}</Header>
            <Description>{t(`${texts}.description`)}</Description>
          </DescriptionTextContainer>
          <DescriptionImage aria-hidden source={dataMatrix} />
        </DescriptionContainer>
        {params?.modelId ? (
          <LinkText onPress={() => NavigationService.navigate('EnterDeviceEUI', params)}>{t(`${texts}.link`)}</LinkText>
        ) : null}
      </Container>
      <FullScreen.Footer>
        <BottomButtonsContainer withoutMain>
          <Button onPress={() => isFocused() && NavigationService.back()}>{t('back')}</Button>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </AddDeviceStep>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0, paddingBottom: 0 },
});
