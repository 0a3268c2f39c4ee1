import type { ReactNode } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { WizardButtons, type WizardButtonsProps, WizardStep } from '#/components/Wizard';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { automationErrors } from '#/homes/errorSources';
import { cancelAddingRules } from '../../shared/questions';
import type { RuleValues } from '../kinds';
import type { RuleForm } from './useRuleForm';

type Props<Values extends RuleValues> = Pick<WizardButtonsProps, 'back' | 'disabled'> & {
  rule: RuleForm<Values>;
  title?: string;
  primary: 'next' | 'save';
  /** Going back from a changed form asks first. */
  guarded?: boolean;
  children: ReactNode;
};

/** A wizard step with a form. */
export function RuleStep<Values extends RuleValues>({
  rule: { form, defaultName },
  title,
  primary,
  guarded = true,
  children,
  ...buttons
}: Props<Values>) {
  const t = useTexts();
  const snackbar = useSnackbar([automationErrors]);
  useLeaveGuard(guarded && form.dirty, { blocked: form.busy });
  return (
    <WizardStep {...snackbar} title={title || defaultName} ask={cancelAddingRules} blocked={form.busy}>
      <FullScreen.Body noPadding>{children}</FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} {...buttons}>
          {t(primary)}
        </WizardButtons>
      </FullScreen.Footer>
    </WizardStep>
  );
}
