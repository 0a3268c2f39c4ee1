// The requests of the single steps. Each step's screen follows the outcome of its own request and moves on.
import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';
import {
  createOrganizationRequest,
  getArcAvailabilityRequest,
  getPartnerArcServiceStatusRequest,
  type OrganizationBody,
  updateOrganizationRequest,
  validateGatewayRequest,
  validateOrganizationNumberRequest,
} from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { ArcStatus, type OrganizationCountryCode } from '#/core/enums';
import { getErrorCode, LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import type { TextKey } from '#/core/i18n';
import { call, select } from '#/core/store/effects';
import { gateways } from '#/Devices/catalog/gateways';
import {
  applyArcStatus,
  clearInstallationError,
  type InstallationAddress,
  installation,
  isArcOffered,
  selectArcServiceStatus,
  selectLocationData,
  selectOrganizationData,
} from './areas';

export const [setInstallationPartnerCode, setInstallationPartnerCodeSuccess, setInstallationPartnerCodeFailure] =
  installation.request('Installation/SET_INSTALLATION_PARTNER_CODE', {
    read: true,
    payload: (partnerCode: string, countryCode?: string, partnerNumberCode?: number) => ({
      partnerCode,
      countryCode,
      partnerNumberCode,
    }),
    latest: true,
    call: async ({ partnerCode }) => {
      const { data } = await getPartnerArcServiceStatusRequest(EditionConfig.COMPANY_ID, partnerCode);
      return { code: partnerCode, arcServiceStatus: data.arcServiceStatus };
    },
    reduce: (slice, { code, arcServiceStatus }) => {
      applyArcStatus(slice, arcServiceStatus);
      slice.location.partnerCode = code;
    },
  });

type RootLocationData = { name: string; gatewayLocationInfo?: string; address: InstallationAddress };
type ArcQuestion = { title: TextKey; message: TextKey };

const texts = 'screens.installation';
/** Where the alarm receiving centre is optional, these failures only ask whether to go on. */
const arcQuestions: Partial<Record<number, ArcQuestion>> = {
  [LocalErrorCode.ARC_NOT_AVAILABLE]: {
    title: `${texts}.arcOptionalConfirmationDialogTitle`,
    message: `${texts}.arcOptionalConfirmationDialogMessage`,
  },
  [RemoteErrorCode.INVALID_POSTCODE]: {
    title: `${texts}.arcInvalidPostalCodeDialog.title`,
    message: `${texts}.arcInvalidPostalCodeDialog.message`,
  },
  [RemoteErrorCode.NOT_HANDLED_COUTRY_POSTCODE_VALIDATION]: {
    title: `${texts}.arcUnhandledCountryDialog.title`,
    message: `${texts}.arcUnhandledCountryDialog.message`,
  },
};

function* checkArcAvailability({ countryCode, zipCode }: InstallationAddress): SagaIterator<ArcQuestion | undefined> {
  const arcServiceStatus = yield* select(selectArcServiceStatus);
  const location = yield* select(selectLocationData);
  if (!isArcOffered(arcServiceStatus)) return;
  try {
    const { data } = yield* call(getArcAvailabilityRequest, {
      countryCode,
      postcode: zipCode,
      partnerCode: location.partnerCode,
      companyId: EditionConfig.COMPANY_ID,
    });
    if (data === 'NOT_AVAILABLE') throw LocalErrorCode.ARC_NOT_AVAILABLE;
  } catch (reason) {
    const question = arcQuestions[getErrorCode(reason)];
    if (!question || arcServiceStatus !== ArcStatus.Optional) throw reason;
    return question;
  }
}

/** With a `question` in the result, the screen moves on only after a "yes". */
export const [storeRootLocation, storeRootLocationSuccess, storeRootLocationFailure] = installation.request(
  'Installation/STORE_ROOT_LOCATION',
  {
    read: true,
    latest: true,
    *call(data: RootLocationData): SagaIterator<RootLocationData & { question?: ArcQuestion }> {
      return { ...data, question: yield* checkArcAvailability(data.address) };
    },
    reduce: ({ location }, { name, gatewayLocationInfo, address }) => {
      Object.assign(location, { name, gatewayLocationInfo, address });
    },
  },
);

/** Has the backend check the gateway's label. The completion registers the gateway. */
export const [storeGateway, storeGatewaySuccess, storeGatewayFailure] = installation.request(
  'Installation/STORE_GATEWAY',
  {
    read: true,
    payload: (serialNumber: string, installationCode: string, isInstallationResumed: boolean) => ({
      serialNumber,
      installationCode,
      isInstallationResumed,
    }),
    latest: true,
    call: async ({ serialNumber, installationCode }) => {
      const gateway = { installationCode, serialNumber, modelId: gateways[0].id };
      const { data } = await validateGatewayRequest(gateway);
      return { ...gateway, supportCertifiedMode: data?.supportCertifiedMode };
    },
    reduce: (slice, { installationCode, serialNumber, modelId }) => {
      slice.gateway = { installationCode, serialNumber, modelId };
    },
  },
);

export const [validateOrganizationNumber, validateOrganizationNumberSuccess, validateOrganizationNumberFailure] =
  installation.request('Installation/VALIDATE_ORGANIZATION_NUMBER', {
    read: true,
    payload: (countryCode: OrganizationCountryCode, organizationNumber: string) => ({
      countryCode,
      organizationNumber,
    }),
    call: async (body) => (await validateOrganizationNumberRequest(body)).data?.payload ?? undefined,
  });

export const [createOrganization, createOrganizationSuccess, createOrganizationFailure] = installation.request(
  'Installation/CREATE_ORGANIZATION',
  {
    async call(body: OrganizationBody) {
      try {
        return (await createOrganizationRequest(body)).data;
      } catch (reason) {
        if (getErrorCode(reason) !== RemoteErrorCode.ORGANIZATION_ALREADY_EXIST) throw reason;
        // The response to an earlier attempt was lost.
        const { country: countryCode, organizationNumber } = body;
        const { data } = await validateOrganizationNumberRequest({ countryCode, organizationNumber });
        if (!data?.payload) throw reason;
        return data.payload;
      }
    },
  },
);

type OrganizationChanges = Parameters<typeof updateOrganizationRequest>[1];
export const [updateOrganization, updateOrganizationSuccess, updateOrganizationFailure] = installation.request(
  'Installation/UPDATE_ORGANIZATION',
  {
    *call(changes: OrganizationChanges): SagaIterator<OrganizationChanges> {
      const id = (yield* select(selectOrganizationData))?.id;
      if (!id) throw LocalErrorCode.MISSING_ORGANIZATION_ID;
      yield* call(updateOrganizationRequest, id, changes);
      return changes;
    },
  },
);

// A response for a number that was edited since must not bring its organisation back.
for (const request of [validateOrganizationNumber, createOrganization, updateOrganization]) {
  installation.on(request, (slice, { meta }) => {
    slice.organizationRequestId = meta.id;
  });
}
for (const success of [validateOrganizationNumberSuccess, createOrganizationSuccess]) {
  installation.on(success, (slice, { payload, meta }) => {
    if (meta.id === slice.organizationRequestId) slice.organization = payload;
  });
}
installation.on(validateOrganizationNumberFailure, (slice, { meta }) => {
  if (meta.id === slice.organizationRequestId) delete slice.organization;
});
installation.on(updateOrganizationSuccess, ({ organization, organizationRequestId }, { payload, meta }) => {
  if (organization && meta.id === organizationRequestId) Object.assign(organization, payload);
});

// The dashboard shows whatever error it finds in the slice, so a step leaves none there.
for (const failure of [
  setInstallationPartnerCodeFailure,
  storeRootLocationFailure,
  storeGatewayFailure,
  validateOrganizationNumberFailure,
  createOrganizationFailure,
  updateOrganizationFailure,
]) {
  installation.follow(failure, function* ({ meta }): SagaIterator {
    if (!meta.silent) yield put(clearInstallationError());
  });
}
