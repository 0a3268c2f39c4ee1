/*
 * Shows or collects the data of the organisation that owns a building. `OwnerOrganizationData`
 * chooses between two components with forms of their own: `OrganizationStep` for the installation
 * and `OrganizationView` for an existing home. In the step, each new country or number restarts
 * `useNumberCheck`, whose result fills the other fields; saving then leads to the form for the
 * location holder. The view loads the organisation on focus and can at most save a phone. Both
 * draw the same `OrganizationFields`.
 */
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { WizardButtons } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { formatError } from '#/core/errors/format';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchOrganization, updateOrganization } from '#/homes/access/organization';
import { organizationErrors } from '#/homes/errorSources';
import { useLocation } from '#/homes/hooks';
import { selectRootId } from '#/homes/selectors';
import type { OwnerOrganizationParams } from '../routes';
import { selectOrganizationData } from '../state/areas';
import { formValues, organizationCountry, phoneSchema, saveRequest, schema } from './form';
import { OrganizationFields } from './OrganizationFields';
import { useNumberCheck } from './useNumberCheck';

const texts = 'screens.organizationOwnerData';

/** The organisation that owns a building: an installation step, or with `organizationId` an existing home's owner. */
export function OwnerOrganizationData({ route }: { route: { params?: OwnerOrganizationParams } }) {
  // The id is split off because it helps to choose the component; the other params are passed on
  // as they are.
  const { organizationId, ...params } = route.params ?? {};
  // The tab of a building without an organisation must not turn into an installation step.
  if (organizationId || params.noHeader) return <OrganizationView {...params} organizationId={organizationId} />;
  return <OrganizationStep {...params} />;
}

/**
 * With an `installationCountry` the country is fixed, and it also becomes the phone prefix of the
 * holder form.
 */
function OrganizationStep({ installationCountry, partnerNumberCode }: OwnerOrganizationParams) {
  const t = useTexts();
  const snackbar = useSnackbar();
  // Organisation data already in the store. Each of name, email and phone that it contains is
  // read-only, and a missing one can be typed: with a stored name and email but no phone, only the
  // phone is open.
  const stored = useAppSelector(selectOrganizationData);
  // Reached by two ways: after a successful save, or directly when there is nothing to save.
  const openHolderForm = () =>
    NavigationService.navigate('LocationHolderData', {
      isAdmin: true,
      initialValues: { phoneCountryCode: installationCountry },
    });

  const form = useForm({
    values: formValues(organizationCountry(installationCountry)),
    schema,
    chain: ['organizationNumber', 'name', 'email', 'phone'],
    // `saveRequest` compares the values with the stored organisation. Without a request there is
    // no save to wait for, so the holder form is opened from here.
    save: (values) => {
      const request = saveRequest(values, stored, partnerNumberCode);
      if (!request) openHolderForm();
      return request;
    },
    onSaved: openHolderForm,
  });
  const { country, organizationNumber } = form.values;
  // The country and number in the form are kept and the details found for them are laid on top.
  // Errors are cleared because they belonged to the values just replaced.
  const check = useNumberCheck((found) => {
    form.setValues(formValues(country, { organizationNumber, ...found }));
    form.clearErrors();
  });

  // A different country empties the number and the details, since they belong to the old country,
  // and restarts the check with an empty number.
  function changeCountry(_: string, picked: unknown) {
    const next = organizationCountry(String(picked));
    // Picking the current country again must not wipe what has been entered.
    if (next === country) return;
    form.setValues(formValues(next));
    form.clearErrors();
    check.restart(next, '');
  }
  // With a stored organisation the details are emptied along with the change. Without one, what
  // the user typed into the other fields stays.
  function changeNumber(_: string, next: string) {
    if (next === organizationNumber) return;
    // What was found belongs to the organisation with the previous number.
    form.setValues(stored ? formValues(country, { organizationNumber: next }) : { organizationNumber: next });
    // Errors of the other fields remain, as their values may be unchanged.
    form.setErrors({ organizationNumber: undefined });
    // Uses `next`, because `organizationNumber` still holds the value of the last render. Next
    // stays disabled while the check's `blocksNext` is set.
    check.restart(country, next);
  }

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.title`)} />
      <FullScreen.Body noPadding>
        <OrganizationFields
          form={form}
          editable={{
            country: EditionConfig.organizationCountries.length > 1 && !installationCountry && !form.busy,
            organizationNumber: !form.busy,
            name: !stored?.name,
            email: !stored?.email,
            phone: !stored?.phone,
          }}
          countryProps={{ onChangeFieldValue: changeCountry }}
          numberProps={{
            onChangeFieldValue: changeNumber,
            helper: check.running ? t(`${texts}.checkingOrganizationNumber`) : undefined,
            ...(check.error && { error: formatError(check.error, t) }),
          }}
        />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} disabled={check.blocksNext || !(stored || form.dirty)} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

/** The only possible change is adding a phone to an organisation that has none. */
function OrganizationView({ organizationId = '', readOnly, noHeader }: OwnerOrganizationParams) {
  // An empty `organizationId` is possible here, namely for a tab without a header whose building
  // has no organisation. The fields are then empty and read-only.
  const t = useTexts();
  const snackbar = useSnackbar([organizationErrors]);
  const homeId = useAppSelector(selectRootId) ?? '';
  const organization = useLocation((home) => home.organization);
  // If either id is empty the expression yields '' instead of a request, so there is nothing to
  // load.
  const load = useLoadOnFocus(homeId && organizationId && fetchOrganization(homeId, organizationId), { once: true });
  const form = useForm({
    values: formValues(organizationCountry(), organization ?? undefined),
    schema: phoneSchema,
    // Sends the prefix and the phone alone, although the form holds all the fields. `phoneSchema`
    // likewise replaces the full schema.
    save: ({ phoneCountryCode, phone }) => updateOrganization(homeId, organizationId, { phoneCountryCode, phone }),
  });
  // Active while a phone has been typed but not saved.
  useLeaveGuard(form.dirty);
  // Until the organisation has loaded, a saved phone might replace one that it has.
  const lacksPhone = !readOnly && Boolean(organization) && !organization?.phone;

  return (
    <FullScreen {...snackbar} loading={load.busy && !organization}>
      {!noHeader && <FullScreen.Header title={t(`${texts}.title`)} />}
      <FullScreen.Body noPadding>
        <OrganizationFields form={form} editable={{ phone: lacksPhone }} />
      </FullScreen.Body>
      {lacksPhone && (
        <FullScreen.Footer>
          <SaveButton form={form} disabled={!form.values.phone || load.busy} />
        </FullScreen.Footer>
      )}
    </FullScreen>
  );
}
