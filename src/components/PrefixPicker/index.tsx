import { useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { DialogPicker, type PickerItemType } from '#/components/DialogPicker';
import { Flag } from '#/components/Flag';
import type { FieldBinding } from '#/components/FormFields';
import { TextField, type TextFieldProps } from '#/components/TextField';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { type CountryItem, findCountryByCode, useSortedCountries } from '#/core/countries';

export type PrefixPickerProps = Omit<TextFieldProps, 'ref' | 'value' | 'defaultValue'> &
  FieldBinding<string> & {
    /** Country whose flag and dialling code are shown. */
    countryCode?: string | null;
  };

// Only iOS reliably renders flag emoji.
const flagsAreText = Platform.OS === 'ios';

function entry({ value, label }: CountryItem): PickerItemType {
  const country = findCountryByCode(value);
  return {
    value,
    label,
    metaText: country?.dialling_code,
    leftImageComponent: flagsAreText ? (
      <Typography verbatim aria-hidden style={styles.emoji}>
        {country?.country_flag}
      </Typography>
    ) : (
      <View style={styles.picture}>
        <Flag code={value} />
      </View>
    ),
  };
}

/** Country code field for a phone number; opens a searchable list of countries. */
export function PrefixPicker({
  countryCode,
  name,
  onChangeFieldValue,
  editable = true,
  accessibilityLabel,
  testID,
  ...rest
}: PrefixPickerProps) {
  const [open, setOpen] = useState(false);
  const countries = useSortedCountries(open);
  const country = findCountryByCode(countryCode ?? undefined);
  const prefix = country?.dialling_code ?? '';
  return (
    <View style={styles.field}>
      <View aria-hidden pointerEvents="none">
        <TextField
          {...rest}
          {...(flagsAreText
            ? { value: country && `${country.country_flag} ${prefix}` }
            : {
                value: prefix,
                leftIconComponent: country && <Flag code={country.country_code} />,
                labelIndent: false,
              })}
          editable={false}
          alwaysShowUnderline={editable}
          // A placeholder keeps the label floating; at full size it would not fit.
          placeholder=" "
          labelStyle={styles.label}
          style={[styles.text, { color: editable ? Colors.primaryText : Colors.secondaryText }]}
        />
      </View>
      {/* A sibling that covers the field, so that the input is not nested in a button. */}
      <Pressable
        role="button"
        aria-label={accessibilityLabel ?? rest.label}
        accessibilityValue={{ text: prefix }}
        testID={testID}
        disabled={!editable}
        onPress={() => setOpen(true)}
        accessibilityHint={rest.error}
        style={StyleSheet.absoluteFill}
      />
      <DialogPicker
        searchable
        open={open}
        items={countries.map(entry)}
        onChange={(code) => onChangeFieldValue(name, String(code))}
        onDismiss={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: 115, marginRight: Metrics.smallMargin },
  // The longest dialling codes need the padding too.
  text: { marginRight: -Metrics.baseMargin },
  label: { minWidth: 100 },
  emoji: { fontSize: 14, lineHeight: 20, marginRight: Metrics.smallMargin },
  picture: { marginRight: Metrics.baseMargin },
});
