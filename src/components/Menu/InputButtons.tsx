import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { SmallSpacer } from '#/components/Spacer';
import { useTexts } from '#/core/i18n';

type InputButtonsProps = { onCancel: () => void; onSubmit: () => void };

/** What ends the dialogs in which a row's value is typed. */
export function InputButtons({ onCancel, onSubmit }: InputButtonsProps) {
  const t = useTexts();
  return (
    <BottomButtonsContainer>
      <Button onPress={onCancel}>{t('cancel')}</Button>
      <SmallSpacer vertical />
      <Button mode="contained" dark onPress={onSubmit}>
        {t('submit')}
      </Button>
    </BottomButtonsContainer>
  );
}
