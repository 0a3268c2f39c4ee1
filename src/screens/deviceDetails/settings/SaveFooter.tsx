import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { SaveButton, type SaveButtonProps } from '#/components/SaveButton';

export const SaveFooter = (props: SaveButtonProps) => (
  <BottomButtonsContainer>
    <SaveButton dark mode="contained" testID="SaveButton" {...props} />
  </BottomButtonsContainer>
);
