import type { ReactNode } from 'react';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import type { Field, Submittable } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object } from '#/core/utils/validation';
import { deviceRecordErrors } from '#/Devices/state/device';
import { deviceErrors } from '#/homes/errorSources';

export const definitionSchema = object({
  name: nameRule,
});

type Props = {
  kind: 'inputDefinition' | 'outputDefinition';
  form: Submittable;
  name: Field<string>;
  online: boolean | undefined;
  children: ReactNode;
};

/** What the input and output forms share: header, name field and Save. */
export function DefinitionFrame({ kind, form, name, online, children }: Props) {
  const t = useTexts();
  const snackbar = useSnackbar([deviceErrors, deviceRecordErrors]);
  return (
    <FullScreen {...snackbar} loading={form.busy}>
      <FullScreen.Header title={t(`screens.ioModule.advancedSettings.${kind}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <TextFieldContainer first>
          <TextField {...name} label={t(`screens.ioModule.advancedSettings.${kind}.nameInput`)} />
        </TextFieldContainer>
        {children}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton testID="SaveButton" form={form} disabled={!online || !name.value} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
