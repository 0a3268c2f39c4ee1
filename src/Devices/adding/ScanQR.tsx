import { useEffect, useState } from 'react';
import dataMatrix from '#/assets/images/datamatrix.png';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { DescriptionImage, ScannerContent, useSingleScan } from '#/components/QRScanner';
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
      clearsSnackbar
      snackbar={unreadable && t(`${texts}.noScan`)}
      snackbarProps={{ action: { label: t(`${texts}.retry`) } }}
      onSnackbarDismiss={reactivate}
    >
      <ScannerContent
        {...scannerProps}
        maskSize={Metrics.screenWidth / 5}
        title={t(`${texts}.header`)}
        description={t(`${texts}.description`)}
        picture={<DescriptionImage aria-hidden source={dataMatrix} />}
        link={
          params?.modelId
            ? { label: t(`${texts}.link`), onPress: () => NavigationService.navigate('EnterDeviceEUI', params) }
            : undefined
        }
      />
      <FullScreen.Footer>
        <BottomButtonsContainer withoutMain>
          <Button onPress={() => isFocused() && NavigationService.back()}>{t('back')}</Button>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </AddDeviceStep>
  );
}
