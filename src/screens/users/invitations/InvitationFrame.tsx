import type { ReactNode } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { SubmitButton } from '#/components/SaveButton';
import type { InvitationBody } from '#/core/api/requests';
import { type Submittable, useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { object, requiredEmailRule, requiredRule } from '#/core/utils/validation';
import { createEmailInvitation, usersManagementErrors } from '../state/usersManagement';

/** A form whose values are the invitation. The confirmation replaces its screen. */
export function useInvitationForm(values: Omit<InvitationBody, 'email'>) {
  const ownEmail = useAppSelector(({ user }) => user.data.email);
  const email = requiredEmailRule.notOneOf([ownEmail], 'validations.ownEmailNotAvailable');
  return useForm({
    values: { ...values, email: '' },
    refill: 'all',
    schema: object({ locationId: requiredRule, role: requiredRule, email }),
    save: (body) => createEmailInvitation(body),
    onSaved: (_, sent) => NavigationService.replace('EmailConfirmation', { email: sent.email }),
  });
}

export function InvitationFrame({ title, form, children }: { title: string; form: Submittable; children: ReactNode }) {
  const t = useTexts();
  const snackbar = useSnackbar([usersManagementErrors]);
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={title} />
      <FullScreen.Body noPadding>{children}</FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form}>{t('screens.settings.usersManagement.sendInvitation')}</SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
