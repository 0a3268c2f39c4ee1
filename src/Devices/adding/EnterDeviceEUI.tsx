import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { TextField } from '#/components/TextField';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme';
import { WizardButtons } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { keyboard } from '#/platform/keyboard';
import { FormScrollView } from '#/platform/keyboardViews';
import { pairByOpenScan } from '../addDevice';
import { AddDeviceStep } from './AddDeviceStep';
import { isValidEUI, readTypedEUI } from './serialNumber';

const texts = 'screens.devices.enterEUI';

/** Takes a new device's serial number by hand. */
export function EnterDeviceEUI({ route: { params } }: ScreenProps<'EnterDeviceEUI'>) {
  const t = useTexts();
  const [text, setText] = useState('');
  /** The verdict of the last "Next"; typing does not change it. */
  const [valid, setValid] = useState<boolean>();

  function next() {
    const serialNumber = readTypedEUI(text);
    const accepted = isValidEUI(serialNumber);
    setValid(accepted);
    if (!accepted) return;
    keyboard.dismiss();
    NavigationService.navigate('NewDeviceConfiguration', { ...params, serialNumber });
  }
  return (
    <AddDeviceStep>
      <FormScrollView keyboardShouldPersistTaps="handled" style={styles.body} contentContainerStyle={styles.content}>
        <View style={styles.entry}>
          <Typography role="heading" style={styles.title}>
            {t(`${texts}.screenTitle`)}
          </Typography>
          <Typography colorVariant="secondaryText" style={styles.text}>
            {t(`${texts}.description`)}
          </Typography>
          <TextField
            testID="DeviceEUI"
            label={t(`${texts}.EUIDeviceNumber`)}
            returnKeyType="done"
            autoCorrect={false}
            value={text}
            onChangeText={setText}
            success={valid ? t(`${texts}.correctEUI`) : undefined}
            error={valid === false ? t(`${texts}.invalidEUI`) : undefined}
          />
        </View>
        <View style={styles.alternative}>
          <Typography colorVariant="secondaryText" style={styles.text}>
            {t(`${texts}.dontHaveEUI`)}
          </Typography>
          <Button mode="contained" onPress={() => pairByOpenScan(params?.modelId)}>
            {t(`${texts}.openScan`)}
          </Button>
        </View>
      </FormScrollView>
      <FullScreen.Footer>
        <WizardButtons onPress={next} />
      </FullScreen.Footer>
    </AddDeviceStep>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { flexGrow: 1, padding: Metrics.baseMargin },
  entry: { flexGrow: 0.6, gap: Metrics.baseMargin, paddingBottom: Metrics.baseMargin },
  alternative: { flexGrow: 0.4, gap: Metrics.baseMargin, alignItems: 'center' },
  title: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
