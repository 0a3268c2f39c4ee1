import { useState } from 'react';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { TextField } from '#/components/TextField';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';

/** Opens the developer options for the right code; closes without a message for any other. */
export function SecretCode({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useTexts();
  const [code, setCode] = useState('');
  function submit() {
    onClose();
    if (code === EditionConfig.developerAccessCode) NavigationService.navigate('DeveloperOptions');
  }
  return (
    <Dialog
      visible={visible}
      onDismiss={onClose}
      label={t('developerOptions.screenTitle')}
      actions={
        <DialogButtons onCancel={onClose} onPress={submit}>
          {t('ok')}
        </DialogButtons>
      }
    >
      <TextField
        autoFocus
        testID="SecretCodeInput"
        accessibilityLabel="Secret Code Input"
        keyboardType="number-pad"
        value={code}
        onChangeText={setCode}
        onSubmitEditing={submit}
      />
    </Dialog>
  );
}
