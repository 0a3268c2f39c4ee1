import { createAction } from '@reduxjs/toolkit';
import type { ArcContact, ArcMembership } from '#/core/api/requests';
import { ArcServiceLevel } from '#/core/enums';
import { area, type Status } from '#/core/store/area';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { selectRootId } from '#/homes/selectors';
import type { WithHomes } from '#/homes/state';
import { addContactToList, type ContactChange, deleteContactFromList, replaceContactOnList } from '../contacts';

/** Whose sign-up it is: a home's id, or the `attempt` of the installation that will create the home. */
type SignUpSubject = string | number | null;

/** A home's membership of the alarm receiving centre, as last fetched, and the sign-up for one. */
export type ArcState = Status &
  ArcMembership & {
    /** The home that the membership belongs to. */
    locationId: string | null;
    /** The account password of the last successful fetch, which every later call sends. Never persisted. */
    password?: string;
    /** Gathered during a sign-up, before the membership exists. */
    installation: ArcMembership;
    installationSubject: SignUpSubject;
    availability: Status & { value: ArcServiceLevel };
  };
const empty: ArcMembership = { codeWord: '', contacts: [], doorCode: '' };
export const initialState: ArcState = {
  loading: false,
  error: null,
  ...empty,
  locationId: null,
  installation: empty,
  installationSubject: null,
  availability: { loading: false, error: null, value: ArcServiceLevel.NOT_AVAILABLE },
};

type Root = WithHomes & { arc: ArcState };

export const arc = area<Root, ArcState>({ status: (slice) => slice, selectSubject: selectRootId });
export const availability = area<Root, ArcState>({
  status: (slice) => slice.availability,
  selectSubject: selectRootId,
});

export const clearArcError = arc.clear('ARC/CLEAR_ARC_ERROR');
export const arcErrors: ErrorSource = { select: (root) => root.arc.error, clear: clearArcError };

/** Declares an action that changes the gathered data. */
function gather<Payload>(type: string, change: (gathered: ArcMembership, payload: Payload) => Partial<ArcMembership>) {
  const action = createAction(type, (payload: Payload) => ({ payload }));
  arc.on(action, (slice, { payload }) => {
    slice.installation = { ...slice.installation, ...change(slice.installation, payload) };
  });
  return action;
}
export const addInstallationContact = gather('ARC/ADD_INSTALLATION_CONTACT', ({ contacts }, contact: ArcContact) => ({
  contacts: addContactToList(contacts, contact),
}));
export const updateInstallationContact = gather(
  'ARC/UPDATE_INSTALLATION_CONTACT',
  ({ contacts }, change: ContactChange) => ({ contacts: replaceContactOnList(contacts, change) }),
);
export const deleteInstallationContact = gather('ARC/DELETE_INSTALLATION_CONTACT', ({ contacts }, phone: string) => ({
  contacts: deleteContactFromList(contacts, phone),
}));
export const setInstallationCodeWord = gather('ARC/SET_INSTALLATION_CODE_WORD', (_, codeWord: string) => ({
  codeWord,
}));
export const setInstallationDoorCode = gather('ARC/SET_INSTALLATION_DOOR_CODE', (_, doorCode: string) => ({
  doorCode,
}));

export const clearInstallationData = createAction('ARC/CLEAR_INSTALLATION_DATA');
arc.on(clearInstallationData, (slice) => {
  // A cancelled sign-up may still run.
  slice.loading = false;
  slice.installation = empty;
});

/** Drops what was gathered for any other subject. */
export const openSignUp = createAction<SignUpSubject>('ARC/OPEN_SIGN_UP');
arc.on(openSignUp, (slice, { payload }) => {
  if (slice.installationSubject !== payload) slice.installation = empty;
  slice.installationSubject = payload;
});

/** Hands the gathered data to the home that was just created for it. */
export const assignSignUp = createAction<string>('ARC/ASSIGN_SIGN_UP');
arc.on(assignSignUp, (slice, { payload }) => {
  slice.installationSubject = payload;
});

/** The household may change the membership between two visits, so each visit starts without the earlier one's. */
export const forgetMembership = createAction('ARC/FORGET_MEMBERSHIP');
arc.on(forgetMembership, (slice) => {
  slice.locationId = null;
});

/** The selected home's membership, once this visit has fetched it. */
export const selectMembership = (root: Root): ArcMembership | undefined =>
  root.arc.locationId !== null && root.arc.locationId === selectRootId(root) ? root.arc : undefined;
export const selectPassword = (root: Root) => root.arc.password;
export const selectContacts = (root: Root) => (selectMembership(root) ?? empty).contacts;
export const selectInstallationPayload = (root: Root) => root.arc.installation;
/** The gathered contacts in a sign-up, otherwise the membership's. */
export const selectShownContacts = (root: Root, isInstallationFlow?: boolean) =>
  isInstallationFlow ? root.arc.installation.contacts : selectContacts(root);
export const selectArcLoading = (root: Root) => root.arc.loading;
