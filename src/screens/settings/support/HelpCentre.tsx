import { FullScreen } from '#/components/FullScreen';
import { EditionConfig } from '#/core/config';
import { useLanguage } from '#/core/i18n';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { PdfViewer } from '#/platform/PdfViewer';
import { runtime } from '#/platform/runtime';
import { helpDocumentPath } from './helpDocument';

export function HelpCentre() {
  const { t, language } = useLanguage();
  const snackbar = useSnackbar();
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t('screens.settings.menu.helpCentre')} />
      <PdfViewer
        uri={`bundle-assets://${helpDocumentPath(runtime.os, EditionConfig.env, language)}`}
        onError={() => showSnackbar(t('errors.defaultMessage'))}
      />
    </FullScreen>
  );
}
