import type { ReactNode } from 'react';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { WizardButtons } from '#/components/Wizard';
import type { Submittable } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { keyboard } from '#/platform/keyboard';
import { exitIcon } from '#/screens/installation/flow';
import { DescriptionText, labelled } from './parts';
import { arcErrors, selectArcLoading } from './state/areas';

type Props = { title: string; advice: string; form: Submittable; isInstallationFlow?: boolean; children: ReactNode };

/** Frame of the code word and door code screens. */
export function CodeForm({ title, advice, form, isInstallationFlow, children }: Props) {
  const t = useTexts();
  const loading = useAppSelector(selectArcLoading);
  // A failed sign-up is shown by the dashboard.
  const snackbar = useSnackbar(isInstallationFlow ? [] : [arcErrors]);
  useLeaveGuard(form.dirty);

  function finish() {
    keyboard.dismiss();
    form.submit();
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={title} {...(isInstallationFlow && exitIcon)} />
      <FullScreen.Body noPadding>
        {children}
        <DescriptionText information>{advice}</DescriptionText>
      </FullScreen.Body>
      <FullScreen.Footer>
        {isInstallationFlow ? (
          <WizardButtons
            {...labelled('Submit Button')}
            form={form}
            onPress={finish}
            disabled={!form.dirty || loading}
            back={labelled('Back Button')}
          >
            {t('finish')}
          </WizardButtons>
        ) : (
          <SaveButton {...labelled('Submit Button')} form={form} disabled={loading} />
        )}
      </FullScreen.Footer>
    </FullScreen>
  );
}
