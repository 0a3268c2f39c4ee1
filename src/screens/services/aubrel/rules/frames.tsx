// The frames of the rule screens: a wizard's first step, its later steps, and an edit screen.
import type { ReactNode } from 'react';
import { Button } from '#/components/Button';
import { DescriptionContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton, type SaveButtonProps } from '#/components/SaveButton';
import { Colors } from '#/components/theme/colors';
import { WizardButtons, type WizardButtonsProps, WizardStep, type WizardStepProps } from '#/components/Wizard';
import type { AubrelRuleType } from '#/core/enums';
import type { Submittable } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useBackGuard, useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { confirmAction, confirmUnsavedChanges } from '#/core/utils/dialogs';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { type AubrelRule, deleteAubrelRule } from '#/homes';
import { aubrelErrors } from '#/homes/errorSources';
import { showOverview } from './kinds';

type Frame = { title: string; children: ReactNode };

type FirstStepProps = Frame & { dirty: boolean; valid: boolean; onNext: () => void };

/**
 * `dirty` comes from the caller and not from a form, because a first step can hold a choice
 * outside its form, such as the room that the room occupancy setup reads from its route params.
 */
export function FirstStep({ title, dirty, valid, onNext, children }: FirstStepProps) {
  const t = useTexts();
  const snackbar = useSnackbar([aubrelErrors]);
  useLeaveGuard(dirty);
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={title} />
      <FullScreen.Body noPadding>{children}</FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons back={{ children: t('cancel') }} disabled={!valid} onPress={onNext} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

/**
 * `type` selects the overview to which the step closes; `next` configures the footer button, and
 * its optional `form` also tells whether the step is blocked.
 */
type LaterStepProps = WizardStepProps & { type: AubrelRuleType; next: WizardButtonsProps };

/** The header's icon asks, then returns to the overview. The step cannot be left while the rule is being created. */
export function LaterStep({ type, next, children, ...step }: LaterStepProps) {
  // The caller's own step props are spread last, so they override the defaults set before them:
  // the device choices pass `ask: false` and their own `onClose` while editing. Steps that merely
  // navigate have no `next.form`, which leaves `blocked` undefined.
  const snackbar = useSnackbar([aubrelErrors]);
  return (
    <WizardStep
      {...snackbar}
      ask={confirmUnsavedChanges}
      onClose={() => showOverview(type)}
      blocked={next.form?.busy}
      {...step}
    >
      <FullScreen.Body noPadding>{children}</FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons {...next} />
      </FullScreen.Footer>
    </WizardStep>
  );
}

/** Asks, deletes the rule and returns to its overview. */
function useDeleteAubrelRuleAlert() {
  const t = useTexts();
  const { busy, send } = useRequest();
  async function ask({ id, name, type }: AubrelRule) {
    // The message includes the rule's name, so that the user can tell which rule is about to go.
    const confirmed = await confirmAction({
      title: t('screens.aubrel.deleteRuleAlertTitle'),
      message: t('screens.aubrel.deleteRuleAlertDescription', { name }),
      confirmLabel: 'delete',
    });
    // The return to the overview is handed to `send` as its callback, not called on the next line,
    // because the request has only been started at that point. Without confirmation nothing is
    // sent and the screen stays as it is.
    if (confirmed) send(deleteAubrelRule(id), () => showOverview(type));
  }
  return { busy, ask };
}

type EditRuleFrameProps = Frame & {
  /** Undefined once the rule is gone, which disables "Save" and "Delete". */
  rule: AubrelRule | undefined;
  /**
   * Its `dirty` flag drives the leave guards and its `busy` flag locks both buttons.
   */
  form: Submittable;
  /**
   * Gates saving only: a rule whose fields are incomplete can still be deleted.
   */
  valid: boolean;
  savedMessage?: SaveButtonProps['message'];
  /** Called instead of going back to the overview. */
  onLeave?: () => void;
};

export function EditRuleFrame({
  title,
  rule,
  form,
  valid,
  savedMessage = false,
  onLeave,
  children,
}: EditRuleFrameProps) {
  const t = useTexts();
  const deletion = useDeleteAubrelRuleAlert();
  const snackbar = useSnackbar([aubrelErrors]);
  useLeaveGuard(form.dirty, { onLeave });
  // Complements the guard above, and the two are never active together: that one needs a dirty
  // form, this one a clean form. With nothing to lose, `ask` answers true without a dialog, so
  // that going back still ends in `onLeave`. When no `onLeave` is given, this guard stays off.
  useBackGuard(!form.dirty && onLeave !== undefined, { ask: () => true, onLeave });
  // Shared by both buttons, so a save cannot start during a deletion, nor a deletion during a
  // save. "Save" also needs `valid`.
  const disabled = !rule || form.busy || deletion.busy;

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={title} />
      <FullScreen.Body noPadding>
        {children}
        <DescriptionContainer>
          <Button
            mode="outlined"
            backgroundColor={Colors.negative}
            loading={deletion.busy}
            disabled={disabled}
            onPress={() => rule && deletion.ask(rule)}
          >
            {t('delete')}
          </Button>
        </DescriptionContainer>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={savedMessage} disabled={disabled || !valid} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
