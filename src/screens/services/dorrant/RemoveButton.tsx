/*
 * Draws a red outlined button that asks for confirmation and calls `onConfirmed` only if the user
 * agrees. The deletion itself is up to the parent, which reports it back through `busy`.
 */
import { Button } from '#/components/Button';
import { DescriptionContainer } from '#/components/FormLayout';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { confirmAction } from '#/core/utils/dialogs';

type Props = {
  /** Where the texts of the button and its question are. */
  texts: `screens.dorrant.serviceAccess.${'removeServiceAccess' | 'contactPerson.removeContactPerson'}`;
  /**
   * Shows the spinner and also blocks a second press while the removal runs.
   */
  busy?: boolean;
  onConfirmed: () => void;
};

export function RemoveButton({ texts, busy, onConfirmed }: Props) {
  const t = useTexts();
  async function ask() {
    // `confirmLabel` takes the text key, not the translation.
    const confirmed = await confirmAction({
      title: t(`${texts}.alert.title`),
      message: t(`${texts}.alert.description`),
      confirmLabel: `${texts}.alert.deleteButtonText`,
    });
    if (confirmed) onConfirmed();
  }
  return (
    <DescriptionContainer>
      <Button mode="outlined" backgroundColor={Colors.negative} loading={busy} disabled={busy} onPress={ask}>
        {t(`${texts}.buttonText`)}
      </Button>
    </DescriptionContainer>
  );
}
