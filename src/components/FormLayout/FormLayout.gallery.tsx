import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import {
  ButtonsContainer,
  DescriptionContainer,
  DescriptionText,
  DividerStyled,
  TextFieldContainer,
} from '#/components/FormLayout';
import type { Samples } from '#/components/gallery';
import { PhoneRow } from '#/components/PhoneRow';
import { FabSpacer, StyledFAB } from '#/components/StyledFAB';
import { TextField } from '#/components/TextField';

function Contact() {
  const [values, setValues] = useState({ country: 'NO', phone: '' });
  const field = (name: keyof typeof values) => ({
    name,
    value: values[name],
    onChangeFieldValue: (_: string, value: string) => setValues({ ...values, [name]: value }),
  });
  const clear = () => setValues({ ...values, phone: '' });
  return (
    <View style={{ marginHorizontal: -16 }}>
      <DescriptionContainer>
        <DescriptionText>Who should be called first?</DescriptionText>
      </DescriptionContainer>
      <DividerStyled />
      <TextFieldContainer first>
        <TextField label="Name" />
      </TextFieldContainer>
      <PhoneRow country={field('country')} phone={field('phone')} />
      <ButtonsContainer>
        <Button onPress={clear}>Clear</Button>
      </ButtonsContainer>
      <FabSpacer />
      <StyledFAB accessibilityLabel="New contact" onPress={clear} />
    </View>
  );
}

export const samples: Samples = { form: Contact };
