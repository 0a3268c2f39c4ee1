import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectField } from '#/components/ControlledSelectField';
import { DescriptionText } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { stateValue } from '#/core/utils/devices';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useDashboardType } from '#/homes/dashboardType';
import { makeDeviceAction } from '#/homes/devices/commands';
import { deviceErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import { amountConfig, amountItems, getUnit, onTimeOf, type Unit, units } from './onTime';

const texts = 'screens.ioModule.advancedSettings.onTimeSettings';

export function OnTimeSettings({ route }: ScreenProps<'OnTimeSettings'>) {
  const t = useTexts();
  const { id, output, onTimeChange } = route.params;
  const device = useDevice(id);
  const { isKeychainDashboard } = useDashboardType();
  const feature = `output${output}`;
  const form = useForm({
    values: { amount: onTimeOf(device, output) },
    save: ({ amount }) =>
      makeDeviceAction(id, {
        feature,
        action: 'confontime',
        params: { value: amount },
        ...(isKeychainDashboard && { dashboardType: 'keychain' }),
      }),
    onSaved: (_, { amount }) => onTimeChange?.(amount),
  });
  const { amount } = form.values;
  const [chosenUnit, setChosenUnit] = useState(getUnit(amount));
  const unit = amount ? getUnit(amount) : chosenUnit;
  const snackbar = useSnackbar([deviceErrors]);
  useLeaveGuard(form.dirty);

  function handleUnitChange(next: Unit) {
    if (next === unit) return;
    setChosenUnit(next);
    form.setValues({ amount: 0 });
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body>
        <DescriptionText role="heading">{t(`${texts}.onTimeTitle`)}</DescriptionText>
        <Typography colorVariant="secondaryText" style={styles.description}>
          {t(`${texts}.onTimeDescription`)}
        </Typography>
        <View style={styles.row}>
          <View style={styles.amount}>
            <SelectField
              dismissOnChange
              label={t(`${texts}.amountSelectFieldLabel`)}
              items={amountItems(unit)}
              value={amount}
              onChange={(value = 0) => form.setValues({ amount: Number(value) })}
            />
          </View>
          <View style={styles.unit}>
            <SelectField
              dismissOnChange
              label={t(`${texts}.unitSelectFieldLabel`)}
              items={units.map((value) => ({ value, label: t(`${texts}.${amountConfig[value].text}`) }))}
              value={unit}
              onChange={(value) => handleUnitChange(value as Unit)}
            />
          </View>
        </View>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton
          testID="SaveButton"
          form={form}
          // A new unit leaves the amount empty. Saved as 0, the output would stay on instead of turning off again.
          disabled={!amount || !device?.online || stateValue(device, feature, 'confontime') == null}
        />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: Metrics.smallMargin, marginBottom: Metrics.baseMargin, lineHeight: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Metrics.smallMargin },
  amount: { flexGrow: 1000, flexBasis: 130 },
  // Fills its own line where the two do not fit side by side.
  unit: { flexGrow: 1, flexBasis: 190 },
});
