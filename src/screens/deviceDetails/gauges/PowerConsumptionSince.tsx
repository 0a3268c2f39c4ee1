import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { GAUGE_SIZE } from './parts';
import { PowerConsumption, type ReadingGaugeProps } from './readings';

type Props = ReadingGaugeProps & {
  lastReset?: string;
  pending?: boolean;
  /** Called once the user has confirmed the reset. */
  onLastReset: () => void;
};

const texts = 'screens.deviceDetails.consumptionSince';

/** The energy used since the last reset, and the button that resets it. */
export function PowerConsumptionSince({ lastReset, pending = false, onLastReset, ...gauge }: Props) {
  const t = useTexts();
  const { formatDate } = useFormats();

  async function reset() {
    const confirmed = await confirmAction({
      title: t(`${texts}.resetConfirmationAlert.title`),
      message: t(`${texts}.resetConfirmationAlert.message`, { dateTime: formatDate(lastReset, 'LT L') }),
      confirmLabel: `${texts}.resetButtonLabel`,
    });
    if (confirmed) onLastReset();
  }
  return (
    <>
      <PowerConsumption {...gauge} />
      <Button
        compact
        mode="contained"
        loading={pending}
        disabled={pending || !lastReset}
        style={styles.button}
        onPress={reset}
      >
        {t(`${texts}.resetButtonLabel`)}
      </Button>
    </>
  );
}

const styles = StyleSheet.create({ button: { minWidth: GAUGE_SIZE, marginTop: Metrics.halfLargeMargin } });
