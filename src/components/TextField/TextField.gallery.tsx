import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { TextField, type TextFieldProps } from '#/components/TextField';
import { Colors } from '#/components/theme/colors';

const Field = ({ value = 'Anna Berg', ...rest }: TextFieldProps) => {
  const [text, setText] = useState(value);
  return <TextField label="Name" {...rest} value={text} onChangeText={setText} />;
};

const Trimmed = () => {
  const [text, setText] = useState('');
  return <TextField autoTrim label="Nickname" helper={`Told: "${text}"`} value={text} onChangeText={setText} />;
};

const Shaken = () => {
  const [error, setError] = useState<string>();
  return (
    <View>
      <Field error={error} />
      <Button onPress={() => setError(error ? undefined : 'Required')}>Submit</Button>
    </View>
  );
};

const Outlined = (props: TextFieldProps) => (
  <View style={{ padding: 16, backgroundColor: props.dark ? Colors.primary : '#fff' }}>
    <Field outlined label="Email" value="anna@example.com" {...props} />
    <Field outlined label="Password" value="" {...props} showSecureTextEntrySwitch />
  </View>
);

export const samples: Samples = {
  empty: () => <Field value="" />,
  filled: () => <Field />,
  'placeholder, helper': () => <Field value="" placeholder="First and last name" helper="As on the letter box" />,
  error: () => <Field error="Required" />,
  'soft error': () => <Field softError="Offline" />,
  success: () => <Field success="Saved" />,
  trimmed: Trimmed,
  'becomes wrong': Shaken,
  'icon, label over it': () => <Field leftIcon="person" labelIndent={false} />,
  secret: () => <Field leftIcon="lock" label="Password" value="Demo-1234" showSecureTextEntrySwitch />,
  'read only': () => <Field editable={false} />,
  'several lines': () => (
    <Field multiline numberOfLines={3} label="Comment" value={'Beware of the dog.\nKey at the neighbour.'} />
  ),
  'long text': () => (
    <Field
      label="Bezeichnung der Alarmempfangszentrale für diesen Standort"
      value="Sicherheitszentrale Schleswig-Holstein Nord"
      error="Die Bezeichnung darf keine Emojis enthalten. Bitte geben Sie eine andere ein."
    />
  ),
  outlined: () => <Outlined />,
  'outlined, dark': () => <Outlined dark />,
  'outlined, error': () => <Outlined error="Invalid password" />,
};
