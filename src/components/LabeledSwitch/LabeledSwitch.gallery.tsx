import { useState } from 'react';
import type { Samples } from '#/components/gallery';
import { LabeledSwitch, type LabeledSwitchProps } from '#/components/LabeledSwitch';
import { PasswordInformation } from '#/components/PasswordInformation';
import { SectionInfo } from '#/components/SectionInfo';
import { Typography } from '#/components/Typography';
import { useTexts } from '#/core/i18n';

const Labeled = (props: LabeledSwitchProps) => {
  const [value, setValue] = useState(true);
  return <LabeledSwitch label="Notifications" value={value} onValueChange={setValue} {...props} />;
};
const Information = ({ wrong = false }) => {
  const t = useTexts();
  return <PasswordInformation validationError={wrong}>{t('passwordInformation')}</PasswordInformation>;
};

export const samples: Samples = {
  rest: () => <Labeled />,
  disabled: () => <Labeled disabled />,
  busy: () => <Labeled loading />,
  'with information': () => (
    <Labeled
      labelSupportingItem={
        <SectionInfo title="Notifications">
          <Typography>Sent to every phone that is signed in.</Typography>
        </SectionInfo>
      }
    />
  ),
  'long text': () => <Labeled label="Benachrichtigungen aller Sicherheitseinrichtungen dieses Hauses erhalten" />,
  'rule of a new password': () => <Information />,
  'rule that is broken': () => <Information wrong />,
};
