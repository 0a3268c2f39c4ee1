import { useState } from 'react';
import { View } from 'react-native';
import type { Samples } from '#/components/gallery';
import { PrefixPicker, type PrefixPickerProps } from '#/components/PrefixPicker';
import { TextField } from '#/components/TextField';
import { useTexts } from '#/core/i18n';

const Phone = ({ countryCode = 'NO', ...rest }: Partial<PrefixPickerProps>) => {
  const t = useTexts();
  const [code, setCode] = useState(countryCode);
  return (
    <View style={{ flexDirection: 'row' }}>
      <PrefixPicker
        label={t('countryPrefix')}
        name="code"
        {...rest}
        countryCode={code}
        onChangeFieldValue={(_, next) => setCode(next)}
      />
      <TextField label="Phone number" defaultValue="91 23 45 67" containerStyle={{ flex: 1 }} />
    </View>
  );
};

export const samples: Samples = {
  rest: () => <Phone />,
  'no country': () => <Phone countryCode="" />,
  'long code': () => <Phone countryCode="BG" />,
  error: () => <Phone error="Required" />,
  'read only': () => <Phone editable={false} />,
};
