import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button, type ButtonProps } from '#/components/Button';
import { useTexts } from '#/core/i18n';

type DialogButtonsProps = Omit<ButtonProps, 'mode'> & {
  onCancel?: () => void;
  cancelProps?: Pick<ButtonProps, 'testID' | 'accessibilityLabel' | 'mode'>;
};

/** A dialog's usual actions: cancel, and a primary button that takes the other props. */
export function DialogButtons({ onCancel, cancelProps, ...rest }: DialogButtonsProps) {
  const t = useTexts();
  return (
    <BottomButtonsContainer>
      <Button {...cancelProps} onPress={onCancel}>
        {t('cancel')}
      </Button>
      <Button {...rest} mode="contained" />
    </BottomButtonsContainer>
  );
}
