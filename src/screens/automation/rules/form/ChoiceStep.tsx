import type { ReactNode } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { WizardButtons, WizardStep } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { cancelAddingRules } from '../../shared/questions';

/** Where a choice stands: at the start of a wizard, later in it, or above an existing rule's form. */
export type ChoicePosition = 'first' | 'later' | 'edit';

type Props = { title: string; position?: ChoicePosition; disabled: boolean; onNext: () => void; children: ReactNode };

async function backToTemplates() {
  if (await cancelAddingRules()) NavigationService.navigate('PredefinedRulesList');
}

/** A wizard step whose body is a list of devices. */
export function ChoiceStep({ title, position = 'first', disabled, onNext, children }: Props) {
  const t = useTexts();
  const editing = position === 'edit';
  return (
    <WizardStep
      title={title}
      icon={position === 'later' ? 'close' : 'arrow-left'}
      ask={!editing && cancelAddingRules}
      onClose={editing ? NavigationService.pop : undefined}
    >
      {children}
      <FullScreen.Footer alwaysShowDivider>
        <WizardButtons
          back={position === 'first' ? { children: t('cancel'), onPress: backToTemplates } : undefined}
          disabled={disabled}
          onPress={onNext}
        >
          {t(editing ? 'ok' : 'next')}
        </WizardButtons>
      </FullScreen.Footer>
    </WizardStep>
  );
}
