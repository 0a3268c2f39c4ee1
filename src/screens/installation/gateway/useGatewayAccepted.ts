/*
 * Decides where an installation goes once the backend has accepted the gateway, so that scanning
 * and typing the code continue alike.
 */
import { EditionConfig } from '#/core/config';
import { Api } from '#/core/config/environment';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { completeInstallation } from '../state/completion';

/**
 * The three conditions must hold together; if one fails, the installation is completed without
 * asking.
 */
const selectChoosesMode = (root: RootState) =>
  EditionConfig.certifiedModeEnabled && root.app.api !== Api.PROD && selectIsTechnician(root);

/** What follows a scanned or typed code that the backend accepted: the choice of the mode, or the completion. */
export function useGatewayAccepted(isInstallationResumed: boolean) {
  const choosesMode = useAppSelector(selectChoosesMode);
  const completion = useRequest();
  function onAccepted({ supportCertifiedMode }: { supportCertifiedMode?: boolean }) {
    if (choosesMode)
      NavigationService.navigate('GatewayInstallationMode', { isInstallationResumed, supportCertifiedMode });
    else completion.send(completeInstallation(isInstallationResumed));
  }
  // `completing` stays false when the mode is to be chosen, since then no completion is sent from
  // here.
  return { onAccepted, completing: completion.busy };
}
