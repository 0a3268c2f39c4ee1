import { useRef, useState } from 'react';
import { isHttpResponse } from '#/core/api/http';
import { fetchUserRequest, type NewHousingUnitMember } from '#/core/api/requests';
import { handleErrorSilently } from '#/core/errors';
import { formatError } from '#/core/errors/format';
import { formatMessage } from '#/core/i18n';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { showSnackbar } from '#/core/utils/snackbar';
import { isPhoneOfAnyCountry } from '#/core/utils/validation/rules';

const MIN_LENGTH = 4;

type Identity = Partial<Omit<NewHousingUnitMember, 'userRole' | 'accessPointIds'>>;
/** `identity` fills the form; `extra` has no field there and only joins the request body. */
type Found = { identity: Identity; extra: object };

/** Drops empty fields, which the user must be able to fill in, and the rights, which only the form may grant. */
function splitRecord({ id, userRole, accessPointIds, ...record }: Record<string, unknown>): Found {
  const { firstName, lastName, email, countryCode, phoneNumber, ...extra } = record;
  const fields = Object.entries({ firstName, lastName, email, countryCode, phoneNumber });
  return { identity: Object.fromEntries(fields.filter(([, value]) => value && typeof value === 'string')), extra };
}

function describeFailure(reason: unknown) {
  const code = handleErrorSilently(reason);
  return isHttpResponse(reason) ? formatError(code) : formatMessage('errors.defaultMessage');
}

type Callbacks = { onStart: () => void; onFound: (identity: Identity) => void };
type Lookup = { checking?: boolean; found?: Found };

/** Finds the person with a phone number. Only the latest `lookUp` counts, and none after `forget`. */
export function usePhoneLookup() {
  const [state, setState] = useState<Lookup>({});
  const latest = useRef(0);
  const isFocused = useFocusCheck();

  function forget() {
    latest.current += 1;
    setState({});
  }

  function lookUp(countryCode: string, phoneNumber: string, { onStart, onFound }: Callbacks) {
    forget();
    const own = latest.current;
    const isLatest = () => own === latest.current;
    async function run() {
      if (phoneNumber.length < MIN_LENGTH || !(await isPhoneOfAnyCountry(phoneNumber, countryCode)) || !isLatest())
        return;
      onStart();
      setState({ checking: true });
      const { data } = await fetchUserRequest(countryCode, phoneNumber);
      if (!isLatest()) return;
      const found = data ? splitRecord(data) : undefined;
      setState({ found });
      if (found) onFound(found.identity);
    }
    run().catch((reason) => {
      const text = describeFailure(reason);
      if (!isLatest()) return;
      setState({});
      if (isFocused()) showSnackbar(text);
    });
  }

  return { ...state, lookUp, forget };
}
