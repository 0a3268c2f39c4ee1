import { StyleSheet } from 'react-native';
import { DisableableView } from '#/components/DisableableView';
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { TextField as PlainTextField } from '#/components/TextField';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { runtime } from '#/platform/runtime';
import { CodeForm } from './CodeForm';
import { DescriptionText, labelled } from './parts';
import { doorCodeSchema } from './schemas';
import { selectMembership } from './state/areas';
import { updateArc } from './state/membership';

const texts = 'screens.services.emergencyDoorCode';

export function EmergencyDoorCode() {
  const t = useTexts();
  const stored = useAppSelector((root) => selectMembership(root)?.doorCode ?? '');
  const form = useForm({
    values: { newDoorCode: '' },
    schema: doorCodeSchema,
    validateOnChange: true,
    save: ({ newDoorCode }) => updateArc({ doorCode: newDoorCode }),
    onSaved: NavigationService.pop,
  });

  return (
    <CodeForm title={t(`${texts}.headerTitle`)} advice={t(`${texts}.advice`)} form={form}>
      <DescriptionText information style={styles.description}>
        {t(`${texts}.description`)}
      </DescriptionText>
      <TextFieldContainer>
        <DisableableView disabled={!stored}>
          <PlainTextField label={t(`${texts}.currentDoorCode`)} value={stored} editable={false} />
        </DisableableView>
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField
          {...form.field('newDoorCode')}
          {...labelled('New Door Code Field')}
          label={t(`${texts}.setNewDoorCode`)}
          autoCorrect={false}
          returnKeyType="done"
          keyboardType={runtime.os === 'android' ? 'visible-password' : 'numbers-and-punctuation'}
        />
      </TextFieldContainer>
    </CodeForm>
  );
}

const styles = StyleSheet.create({ description: { fontSize: 12, lineHeight: 17, textAlign: 'left' } });
