/*
 * Takes the external id for a new access point, has it checked, and reacts when the check finds an
 * existing one. The check object belongs to the parent, which also reads it to decide on saving,
 * whereas the memory of an adoption is local to this component. Entering another id first reverses
 * an earlier adoption, so the form does not keep values from an access point that no longer
 * matches.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { errorColour } from '#/components/FieldFrame/errorColour';
import { Paragraph } from '#/components/FormLayout';
import { Menu } from '#/components/Menu';
import { Metrics } from '#/components/theme/metrics';
import type { AmsAccessPoint } from '#/core/api/records';
import { useAddressText } from '#/core/countries/useAddressText';
import type { Form } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useLocalizedDeviceName } from '#/homes/hooks';
import { type AccessPointValues, type Adoption, texts, undoAdoption } from './form';
import type { useExternalIdCheck } from './useExternalIdCheck';

const alertTexts = `${texts}.invalidExternalIdAlert`;

type Props = {
  form: Form<AccessPointValues>;
  check: ReturnType<typeof useExternalIdCheck>;
  /**
   * Must be the mapping that filled the form at the start, so that adopted values have the same
   * shape as the ones they replace.
   */
  valuesOf: (point: AmsAccessPoint) => AccessPointValues;
  amsOrganizationProfileId?: string;
};

/** A new access point's external id. If an access point has that id already, offers to view or adopt it. */
export function ExternalIdItem({ form, check, valuesOf, amsOrganizationProfileId }: Props) {
  const t = useTexts();
  // Makes the input open again by itself after the user has declined a found access point.
  const [reopened, setReopened] = useState(false);
  // Holds the form values from before and after an adoption, which undoAdoption needs in order to
  // reverse it. Undefined means there is nothing to reverse.
  const [adoption, setAdoption] = useState<Adoption>();

  function handleExternalIdInputSubmit(text: string) {
    const externalId = text.trim();
    setReopened(false);
    // The new id comes after the undone values, so it wins over any external id among them.
    // Spreading undefined adds nothing, which covers the case without an adoption.
    form.setValues({ ...(adoption && undoAdoption(form.values, adoption)), externalId });
    setAdoption(undefined);
    // The same trimmed text goes to the form and to the check, so the answer applies to exactly
    // what would be saved.
    check.run(externalId);
  }
  function accept(accessPoint: AmsAccessPoint) {
    check.closeAlert();
    const { amsId, device } = accessPoint;
    // An access point that already has a device is opened on a second AMSEnableDevice. Push is
    // used because this screen has the same route name, and the form here should remain
    // underneath.
    if (device)
      return NavigationService.push('AMSEnableDevice', { amsId, device, accessPoint, amsOrganizationProfileId });
    const after = valuesOf(accessPoint);
    // The earlier values are captured together with the adopted ones before the form is
    // overwritten; afterwards they could not be recovered.
    setAdoption({ before: form.values, after });
    form.setValues(after);
    // Messages still showing belong to the values that were just replaced.
    form.clearErrors();
  }
  function decline() {
    // With a taken id, closing is all that happens: the id stays in the field, marked as an error,
    // for the user to change.
    if (check.taken) return check.closeAlert();
    // Submitting an empty id clears the field and runs the check again for the empty text,
    // replacing the previous request.
    handleExternalIdInputSubmit('');
    // Has to follow the submit, which sets the same state to false; in the other order the input
    // would stay closed.
    setReopened(true);
  }

  return (
    <>
      <Menu.TextInputItem
        testID="ExternalIdItem"
        label={t(`${texts}.externalIdItemLabel`)}
        value={form.values.externalId}
        valueNumberOfLines={1}
        nullable
        textFieldProps={{ testID: 'ExternalIdInput', autoTrim: true, autoCapitalize: 'none', autoCorrect: false }}
        loading={check.validating}
        open={reopened}
        onDismiss={() => setReopened(false)}
        onChange={handleExternalIdInputSubmit}
        {...(check.taken && {
          error: t(`${texts}.externalIdValidation.errorMessage.invalidValue`),
          labelStyle: styles.error,
          valueStyle: styles.error,
        })}
      />
      {check.accessPoint && (
        <FoundDialog visible={check.alertVisible} point={check.accessPoint} onAccept={accept} onDecline={decline} />
      )}
    </>
  );
}

type FoundDialogProps = {
  visible: boolean;
  point: AmsAccessPoint;
  onAccept: (point: AmsAccessPoint) => void;
  onDecline: () => void;
};

/**
 * Whether the found access point has a device decides the whole dialog. With one, the buttons
 * offer to view it or just acknowledge; without one, they offer to add the device or change the
 * id. Both handlers are the same in either case, so accept and decline have to make the
 * distinction themselves.
 */
function FoundDialog({ visible, point, onAccept, onDecline }: FoundDialogProps) {
  const t = useTexts();
  const addressText = useAddressText();
  const deviceName = useLocalizedDeviceName();
  const { device } = point;
  const variant = device ? 'hasDevicesAssigned' : 'noDevicesAssigned';
  return (
    <Dialog
      visible={visible}
      title={t(`${alertTexts}.${variant}.title`)}
      actions={
        <View style={styles.buttons}>
          <Button mode="contained" onPress={() => onAccept(point)}>
            {t(`${alertTexts}.${device ? 'viewDeviceButtonLabel' : 'addDeviceButtonLabel'}`)}
          </Button>
          <Button mode="outlined" onPress={onDecline}>
            {t(device ? 'ok' : `${alertTexts}.changeIdButtonLabel`)}
          </Button>
        </View>
      }
    >
      <Paragraph>
        {t(`${alertTexts}.${variant}.message`, {
          deviceName: point.name ?? '',
          productType: deviceName(undefined, device?.modelId) ?? '',
          address: addressText(`${alertTexts}.addressTemplate`, point.address),
        })}
      </Paragraph>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  error: { color: errorColour },
  buttons: { gap: Metrics.smallMargin, paddingLeft: Metrics.largeMargin - Metrics.smallMargin },
});
