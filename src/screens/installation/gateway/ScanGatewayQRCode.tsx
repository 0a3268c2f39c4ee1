/*
 * Scans the label of a gateway and hands its codes to the backend. A scan goes from
 * `useSingleScan` through `readGatewayLabel` to the `storeGateway` request, and the answer goes to
 * `onAccepted`, which either opens the choice of the mode or completes the installation while
 * `completing` shows the loading state. A failure ends in a snackbar whose retry action is
 * `resume`, so the user decides when the next scan begins. The link leads to typing the serial
 * number instead.
 */
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { ScannerContent, useSingleScan } from '#/components/QRScanner';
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
/**
 * Outlasts a normal stay on the screen, so the message and its retry action remain until they are
 * used or dismissed.
 */
const UNTIL_DISMISSED = 99_999_999;

export function ScanGatewayQRCode({ route }: ScreenProps<'ScanGatewayQRCode'>) {
  const t = useTexts();
  // Missing params count as a new installation. The flag travels with the stored codes, the
  // completion and the link to the typed entry.
  const { isInstallationResumed = false } = route.params ?? {};
  const snackbar = useSnackbar();
  const check = useRequest();
  const { onAccepted, completing } = useGatewayAccepted(isInstallationResumed);
  const { scannerProps, resume } = useSingleScan((data) => {
    const label = readGatewayLabel(data);
    if (!label) return showError(LocalErrorCode.INVALID_QR_CODE);
    // A label without an installation code gets this far too: "[SN: 7KQ2M9XT4LB0RV5H]" is sent
    // with an empty string as its code.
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
      clearsSnackbar
      snackbarProps={{ duration: UNTIL_DISMISSED, action: { label: t(`${texts}.retry`), onPress: resume } }}
    >
      <FullScreen.Header title={t(`${texts}.header`)} {...exitIcon} />
      <ScannerContent
        {...scannerProps}
        title={t(`${texts}.subheader`)}
        description={t(`${texts}.description`)}
        picture={<CodePicture />}
        link={{
          label: t(`${texts}.link`),
          onPress: () => NavigationService.navigate('GatewaySerialNumber', { isInstallationResumed }),
        }}
      />
      <FullScreen.Footer>
        <BottomButtonsContainer withoutMain>
          <Button onPress={() => focused && NavigationService.back()}>{t('back')}</Button>
        </BottomButtonsContainer>
      </FullScreen.Footer>
    </FullScreen>
  );
}
