import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { CodeInput } from '#/components/CodeInput';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { KeyboardInputDialog } from '#/components/KeyboardInputDialog';
import { Typography } from '#/components/Typography';
import { secondaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { hideDoorCodeInput, submitDoorCode } from './state';

type CodeFormProps = { lengths?: readonly number[]; onSubmit: (code: string) => void; onCancel: () => void };

function CodeForm({ lengths = [], onSubmit, onCancel }: CodeFormProps) {
  const t = useTexts();
  const [code, setCode] = useState('');
  const shortest = Math.min(...lengths);
  const variable = lengths.length > 1;
  return (
    <>
      {lengths.length > 0 && (
        <CodeInput
          autoFocus
          accessibilityLabel={t('screens.deviceDetails.doorLock.accessManagement.doorCodeLabel')}
          value={code}
          length={shortest}
          maxLength={Math.max(...lengths)}
          onChangeText={setCode}
          onFulfill={onSubmit}
        />
      )}
      <BottomButtonsContainer>
        <Button mode={variable ? 'outlined' : 'contained'} onPress={onCancel}>
          {t('cancel')}
        </Button>
        {variable && (
          <Button mode="contained" disabled={code.length < shortest} onPress={() => onSubmit(code)}>
            {t('submit')}
          </Button>
        )}
      </BottomButtonsContainer>
    </>
  );
}

/** Asks for the code that some locks need to unlock. Mounted once; `requestLockAction` opens it. */
export function DoorCodeInputDialog() {
  const t = useTexts();
  const dispatch = useDispatch();
  const current = useAppSelector(({ doorLock }) => doorLock.doorCodeInput);
  // The last prompt stays rendered while the dialog fades out.
  const [prompt, setPrompt] = useState(current);
  if (current.visible && current !== prompt) setPrompt(current);

  const close = () => dispatch(hideDoorCodeInput());
  function submit(pin: string) {
    dispatch(submitDoorCode({ id: prompt.id, pin }));
    close();
  }
  const title = t('screens.deviceDetails.doorLock.enterDoorCodeDialogTitle');
  return (
    <KeyboardInputDialog visible={current.visible} onDismiss={close} label={title}>
      <View style={styles.header}>
        <FontelloIcon name="door-lock" size={28} color={secondaryMark} />
        <Typography role="heading" style={styles.title}>
          {title}
        </Typography>
      </View>
      <CodeForm key={prompt.id} lengths={prompt.supportedCodeLengths} onSubmit={submit} onCancel={close} />
    </KeyboardInputDialog>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin, marginBottom: Metrics.baseMargin },
  title: { flex: 1, fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
});
