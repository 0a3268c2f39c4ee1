import { useFormik } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogButtons } from '#/components/DialogButtons';
import { TextField } from '#/components/FormFields';
import { KeyboardInputDialog } from '#/components/KeyboardInputDialog';
import { PrefixPicker } from '#/components/PrefixPicker';
import type { TextFieldProps } from '#/components/TextField';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { findCountryByCode } from '#/core/countries';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { type AnyObjectSchema, object, string } from '#/core/utils/validation';
import { Item, type MenuItemProps } from './Item';

export type PhoneNumber = { phone: string; phoneCountryCode: string };
export type PhoneInputItemProps = Omit<MenuItemProps, 'onPress' | 'withArrow' | 'value'> & {
  phoneDefaultValue?: string | null;
  phoneCountryCodeDefaultValue?: string | null;
  onChange?: (number: PhoneNumber) => void;
  onDismiss?: () => void;
  /** Validates `phone` and `phoneCountryCode`. By default the number is optional. */
  validationSchema?: AnyObjectSchema;
  textFieldProps?: Partial<TextFieldProps>;
};

const defaultSchema = object({
  phoneCountryCode: string(),
  phone: string().phone('phoneCountryCode', 'validations.invalidPhoneNumber'),
});

/** Row that edits a phone number and its country in a dialog. */
export function PhoneInputItem({
  phoneDefaultValue,
  phoneCountryCodeDefaultValue,
  onChange,
  onDismiss,
  validationSchema = defaultSchema,
  textFieldProps,
  ...row
}: PhoneInputItemProps) {
  const t = useTexts();
  const { getValidationMessage } = useFormats();
  const [open, setOpen] = useState(false);
  const initial: PhoneNumber = {
    phone: phoneDefaultValue || '',
    phoneCountryCode: phoneCountryCodeDefaultValue || EditionConfig.defaultPhonePrefixCountryCode,
  };
  const { values, errors, setFieldValue, resetForm, submitForm } = useFormik({
    initialValues: initial,
    validationSchema,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: (number) => {
      onChange?.(number);
      setOpen(false);
    },
  });
  const cancel = () => {
    setOpen(false);
    onDismiss?.();
  };
  const prefix = findCountryByCode(phoneCountryCodeDefaultValue ?? undefined)?.dialling_code;
  return (
    <>
      <Item
        {...row}
        value={[prefix, phoneDefaultValue].filter(Boolean).join(' ')}
        withArrow
        onPress={() => {
          resetForm({ values: initial });
          setOpen(true);
        }}
      />
      <KeyboardInputDialog
        visible={open}
        dismissable={false}
        label={row.label}
        actions={
          <DialogButtons onCancel={cancel} onPress={submitForm}>
            {t('submit')}
          </DialogButtons>
        }
      >
        <View style={styles.fields}>
          <PrefixPicker
            countryCode={values.phoneCountryCode}
            error={getValidationMessage(errors.phoneCountryCode)}
            label={t('countryPrefix')}
            name="phoneCountryCode"
            onChangeFieldValue={setFieldValue}
          />
          <TextField
            autoTrim
            autoFocus
            keyboardType="number-pad"
            returnKeyType="done"
            label={row.label}
            value={values.phone}
            error={getValidationMessage(errors.phone)}
            containerStyle={styles.number}
            {...textFieldProps}
            name="phone"
            onChangeFieldValue={setFieldValue}
          />
        </View>
      </KeyboardInputDialog>
    </>
  );
}

const styles = StyleSheet.create({
  // Extend into the dialog's padding, so that the number fits on small phones.
  fields: { flexDirection: 'row', marginHorizontal: -Metrics.smallMargin },
  number: { flex: 1 },
});
