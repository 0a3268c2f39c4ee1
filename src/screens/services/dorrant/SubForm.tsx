import type { ReactNode } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import type { Submittable } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';

/** Frame of a form that sends no request, but returns its values to the service access form. */
export function SubForm({ title, form, children }: { title: string; form: Submittable; children: ReactNode }) {
  const t = useTexts();
  useLeaveGuard(form.dirty);
  return (
    <FullScreen>
      <FullScreen.Header title={title} />
      <FullScreen.Body noPadding>{children}</FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false}>
          {t('submit')}
        </SaveButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
