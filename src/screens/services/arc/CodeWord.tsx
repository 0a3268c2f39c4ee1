import { useDispatch } from 'react-redux';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { TextField as PlainTextField } from '#/components/TextField';
import { EditionConfig } from '#/core/config';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { CodeForm } from './CodeForm';
import { DescriptionText, labelled } from './parts';
import { cleanCodeWord, codeWordSchema } from './schemas';
import { selectMembership, setInstallationCodeWord } from './state/areas';
import { updateArc } from './state/membership';
import { createArc } from './state/signUp';

const texts = 'screens.services.codeWord';
const schema = codeWordSchema(EditionConfig.arcMaxCodeWordLength);

export function CodeWord({ route }: ScreenProps<'CodeWord'>) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { isInstallationFlow, isInstallationResumed } = route.params ?? {};
  const stored = useAppSelector((root) => selectMembership(root)?.codeWord ?? '');
  const form = useForm({
    values: { newCodeWord: '' },
    schema,
    save({ newCodeWord: codeWord }) {
      if (!isInstallationFlow) return updateArc({ codeWord });
      dispatch(setInstallationCodeWord(codeWord));
      return createArc(isInstallationResumed);
    },
    onSaved: isInstallationFlow ? undefined : NavigationService.pop,
  });
  const cleaned = { newCodeWord: cleanCodeWord(form.values.newCodeWord) };

  return (
    <CodeForm
      title={t(`${texts}.headerTitle`)}
      advice={t(`${texts}.advice`)}
      form={{ ...form, submit: () => form.submitWith(cleaned) }}
      isInstallationFlow={isInstallationFlow}
    >
      <DescriptionText>{t(`${texts}.description`)}</DescriptionText>
      {!isInstallationFlow && (
        <TextFieldContainer>
          <PlainTextField
            {...labelled('Current Code Word Field')}
            label={t(`${texts}.currentCodeWord`)}
            value={stored}
            editable={false}
            showSecureTextEntrySwitch
          />
        </TextFieldContainer>
      )}
      <TextFieldContainer>
        <TextField
          {...form.field('newCodeWord')}
          {...labelled('New Code Word Field')}
          label={t(`${texts}.setNewCodeWord`)}
          autoCorrect={false}
          returnKeyType="done"
          textContentType="password"
          showSecureTextEntrySwitch
          onEndEditing={() => form.setValues(cleaned)}
        />
      </TextFieldContainer>
    </CodeForm>
  );
}
