import { useState } from 'react';
import { CodeInput, type CodeInputProps } from '#/components/CodeInput';
import type { Samples } from '#/components/gallery';

const Code = ({ value = '', ...rest }: Partial<CodeInputProps>) => {
  const [code, setCode] = useState(value);
  const [complete, setComplete] = useState('');
  return (
    <CodeInput
      label="Door code"
      length={4}
      helper={complete && `Fulfilled: ${complete}`}
      {...rest}
      value={code}
      onChangeText={setCode}
      onFulfill={setComplete}
    />
  );
};

export const samples: Samples = {
  'one length': () => <Code />,
  '4 to 6 digits': () => <Code maxLength={6} label="Door code with 4 to 6 digits" />,
  filled: () => <Code value="12" />,
  error: () => <Code value="1234" error="This code is taken" />,
  'error, 4 to 6 digits': () => <Code maxLength={6} value="1234" error="This code is taken" />,
  disabled: () => <Code disabled value="1234" />,
};
