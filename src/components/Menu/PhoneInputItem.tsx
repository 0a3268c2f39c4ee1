import { StyleSheet, View } from 'react-native';
import { FormDialog, useDialogForm } from '#/components/FormDialog';
import { PhoneRow } from '#/components/PhoneRow';
import type { TextFieldProps } from '#/components/TextField';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { findCountryByCode } from '#/core/countries';
import type { SaveRequests } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { type AnyObjectSchema, object, string } from '#/core/utils/validation';
import { Item, type MenuItemProps } from './Item';

export type PhoneNumber = { phone: string; phoneCountryCode: string };
export type PhoneInputItemProps = Omit<MenuItemProps, 'onPress' | 'withArrow' | 'value'> & {
  phoneDefaultValue?: string | null;
  phoneCountryCodeDefaultValue?: string | null;
  onChange?: (number: PhoneNumber) => void;
  /** Builds a request. The dialog stays open until it has succeeded, and only then calls `onChange`. */
  save?: (number: PhoneNumber) => SaveRequests;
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
  save,
  onDismiss,
  validationSchema = defaultSchema,
  textFieldProps,
  ...row
}: PhoneInputItemProps) {
  const t = useTexts();
  const form = useDialogForm<PhoneNumber>({
    values: {
      phone: phoneDefaultValue || '',
      phoneCountryCode: phoneCountryCodeDefaultValue || EditionConfig.defaultPhonePrefixCountryCode,
    },
    schema: validationSchema,
    save: save && ((number) => save(number)),
    onSaved: (_, number) => onChange?.(number),
    onSubmit: onChange,
  });
  const prefix = findCountryByCode(phoneCountryCodeDefaultValue ?? undefined)?.dialling_code;
  return (
    <>
      <Item {...row} value={[prefix, phoneDefaultValue].filter(Boolean).join(' ')} withArrow onPress={form.open} />
      <FormDialog form={form} label={row.label} onDismiss={onDismiss}>
        <View style={styles.fields}>
          <PhoneRow
            noMargin
            country={{ ...form.field('phoneCountryCode'), label: t('countryPrefix') }}
            phone={{ ...form.field('phone'), autoFocus: true, label: row.label, ...textFieldProps }}
          />
        </View>
      </FormDialog>
    </>
  );
}

const styles = StyleSheet.create({
  // Extend into the dialog's padding, so that the number fits on small phones.
  fields: { marginHorizontal: -Metrics.smallMargin },
});
