import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';

const title = EditionConfig.emsSmallOrganization ? 'screenTitleSmallOrganization' : 'screenTitle';

export const closePartnerSelection = () => NavigationService.goBack('AMSPartnerSelection');

/** The header props of both steps: the arrow leaves the selection as a whole. */
export function usePartnerHeader() {
  const t = useTexts();
  return { title: t(`screens.services.ams.selectPartner.${title}`), onNavigationIconPress: closePartnerSelection };
}
