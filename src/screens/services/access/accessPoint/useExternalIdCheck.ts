import { useState } from 'react';
import type { AmsAccessPoint } from '#/core/api/records';
import { checkAccessPointRequest } from '#/core/api/requests';
import { handleError } from '#/core/errors';
import { useAbortController } from '#/core/utils/hooks/effects';
import { withoutNulls } from '#/core/utils/records';
import { showError } from '#/core/utils/snackbar';

type Check = { validating?: boolean; alertVisible?: boolean; accessPoint?: AmsAccessPoint };

/** Asks the backend whether an access point already has an external id. */
export function useExternalIdCheck(scope: { locationId: string; amsOrganizationProfileId?: string }) {
  const [{ validating = false, alertVisible = false, accessPoint }, setCheck] = useState<Check>({});
  const signal = useAbortController();

  async function run(externalId: string) {
    setCheck({ validating: externalId !== '' });
    if (!externalId) return;
    const found = await checkAccessPointRequest({ ...scope, externalId }).then(
      ({ data }) => withoutNulls(data),
      async (reason) => {
        const code = await handleError(reason);
        if (!signal?.aborted) showError(code);
      },
    );
    setCheck(found?.amsId ? { accessPoint: found, alertVisible: true } : {});
  }

  return {
    validating,
    alertVisible,
    /** The access point that has the id. */
    accessPoint,
    /** That access point already has a device, so the id cannot be used. */
    taken: Boolean(accessPoint?.device),
    /** An empty id only resets the check. */
    run,
    closeAlert: () => setCheck({ accessPoint }),
  };
}
