import type { gatewayFirmwareUpdate as english } from '../en/gatewayFirmwareUpdate';
import type { Some } from '../types';

export const gatewayFirmwareUpdate: Some<typeof english> = {
  title: 'Installerar uppdateringar',
  updatingMessage: 'Vänligen vänta medan Hemcentralens programvara uppdateras.',
  gatewayRebootMessage: 'Hemcentralen installerar och startar på nytt. Detta kan ta upp till 10 minuter.',
  unknown: 'Okänd',
  updateRequested: 'Uppdatering begärd',
  upToDate: 'Uppdaterad',
  cannotStartMissingVersion: 'Kan inte starta eftersom versionen saknas',
  updateRequestFailed: 'Uppdateringsförfrågan misslyckades',
  pending: 'Väntar',
  downloading: 'Laddar ned',
  applying: 'Installerar',
  complete: 'Slutför',
  validating: 'Kontrollerar',
  failed: 'Misslyckades',
};
