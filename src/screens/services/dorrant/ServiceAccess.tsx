/*
 * Creates, edits or deletes one service access, depending on whether the route has an id. A single
 * form holds the whole request body, including the address and the contacts, which are edited on
 * screens of their own. Those screens get the current value as a param, and the changed one comes
 * back through this route's params into the form. Nothing is sent to the backend until the form is
 * saved; only deleting is a separate request, made at once after its confirmation.
 */
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { SaveButton } from '#/components/SaveButton';
import { Colors } from '#/components/theme/colors';
import type { DorrantContact, ServiceAccessBody } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { formatPhone } from '#/core/countries';
import { type Form, useForm } from '#/core/forms/useForm';
import { useReturnedValue } from '#/core/forms/useReturnedValue';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, requiredRule } from '#/core/utils/validation';
import { showSaved, toBody, typeKeys, useAddressLine } from './access';
import { RemoveButton } from './RemoveButton';
import {
  accessErrors,
  createDorrantServiceAccess,
  deleteDorrantServiceAccess,
  selectServiceAccess,
  updateDorrantServiceAccess,
} from './state';

const texts = 'screens.dorrant.serviceAccess';
const details = `${texts}.serviceAccessDetails`;
/**
 * The contacts and the type have no rule here. The four address parts are required one by one, but
 * the user sees the result as one error on the address row.
 */
const schema = object({
  customName: nameRule,
  description: requiredRule,
  address: object({ street: requiredRule, city: requiredRule, countryCode: requiredRule, postalCode: requiredRule }),
});

/**
 * Edits the texts in place but the address on another screen, so its row shows the form's error
 * for it in the value position. A type without an entry in `typeKeys` is shown as unknown.
 */
function Details({ form }: { form: Form<ServiceAccessBody> }) {
  const t = useTexts();
  // Applied only once the address has a city, so an address not yet filled in gives no half-empty
  // line.
  const addressLine = useAddressLine(`${details}.addressTemplate`);
  const { type, description, address } = form.values;
  return (
    <Menu.Section title={t(`${details}.sectionTitle`)}>
      <Menu.Item
        label={t(`${details}.serviceAccessType`)}
        value={t(`${details}.type.${typeKeys[type] ?? 'unknown'}`)}
      />
      <Menu.TextInputItem
        label={t(`${details}.customName`)}
        fieldValidationSchema={nameRule}
        textFieldProps={{ autoTrim: true }}
        onChange={() => form.setErrors({ customName: undefined })}
        {...form.field('customName')}
      />
      <Menu.TextInputItem
        label={t(`${details}.descriptionTitle`)}
        description={description ? undefined : t(`${details}.description`)}
        textFieldProps={{ autoTrim: true }}
        onChange={() => form.setErrors({ description: undefined })}
        {...form.field('description')}
      />
      <Menu.Item
        withArrow
        label={t(`${details}.addressLabel`)}
        description={address?.city ? addressLine(address) : undefined}
        value={form.field('address').error}
        valueStyle={{ color: Colors.error }}
        onPress={() => NavigationService.navigate('ServiceAccessAddress', { address })}
      />
    </Menu.Section>
  );
}

/**
 * Lists the contacts and opens one for editing. The other screen gets the whole list along with
 * either the index of the person or `isNewPerson`, so it can return a complete list. The rows use
 * the index as key, as it is also what identifies a contact here. A missing name part is dropped,
 * so '' and 'Berg' give 'Berg' without a leading space.
 */
function Contacts({ contacts }: { contacts?: DorrantContact[] }) {
  const t = useTexts();
  // `Boolean` is needed around the length: a bare 0 would be rendered as text, which React Native
  // does not allow outside a text element.
  return (
    <Menu.Section title={t(`${texts}.additionalContacts.sectionTitle`)}>
      <Menu.Item
        withArrow
        label={t(`${texts}.additionalContacts.addContactPerson`)}
        onPress={() => NavigationService.navigate('ServiceAccessContactPerson', { contacts, isNewPerson: true })}
      />
      {Boolean(contacts?.length) && <Menu.Separator />}
      {contacts?.map(({ firstName, lastName, countryCode, phoneNumber }, contactIndex) => (
        <Menu.Item
          key={contactIndex}
          withArrow
          label={[firstName, lastName].filter(Boolean).join(' ')}
          secondaryText={formatPhone(countryCode, phoneNumber)}
          onPress={() => NavigationService.navigate('ServiceAccessContactPerson', { contacts, contactIndex })}
        />
      ))}
    </Menu.Section>
  );
}

export function ServiceAccess({ route }: ScreenProps<'ServiceAccess'>) {
  const t = useTexts();
  // `address` and `contacts` are set when an edited value comes back from the screens opened by
  // `Details` and `Contacts`.
  const { dorrantServiceAccessId: id, address, contacts } = route.params ?? {};
  const access = useAppSelector((root) => selectServiceAccess(root, id));
  const form = useForm({
    values: toBody(access),
    schema,
    // `active` is taken out of the body for a new access and put back for an existing one. This
    // matches the status switch, which is shown only when there is an id.
    save: ({ active, ...body }) =>
      id ? updateDorrantServiceAccess(id, { ...body, active }) : createDorrantServiceAccess(body),
    onSaved: () => showSaved(),
  });
  // Each returned value replaces its field in the form, so it is sent together with the other
  // edits on saving.
  useReturnedValue(form, 'address', address);
  useReturnedValue(form, 'contacts', contacts);
  const removal = useRequest();
  // Saving and deleting each count as busy for the screen and the leave guard, so it is not left
  // in the middle of either. The remove button gets `removal.busy` alone and does not spin during
  // a save.
  const busy = form.busy || removal.busy;
  const snackbar = useSnackbar([accessErrors]);
  useLeaveGuard(form.dirty, { blocked: busy });

  // The status switch and the remove button need an existing access, so both are hidden while
  // creating. The success message of the removal replaces the default one of `showSaved`.
  return (
    <FullScreen {...snackbar} loading={busy}>
      <FullScreen.Header title={t(`${texts}.screenTitle.${id ? 'edit' : 'add'}`)} />
      <FullScreen.Body noPadding>
        {id ? (
          <Menu.Section title={t(`${texts}.status.sectionTitle`)}>
            <Menu.SwitchItem
              label={t(`${texts}.status.${form.values.active ? 'enabled' : 'disabled'}`)}
              {...form.field('active')}
            />
          </Menu.Section>
        ) : null}
        <Details form={form} />
        <Contacts contacts={form.values.contacts} />
        <Menu.Section
          title={t(`${texts}.serviceAccessDevices.sectionTitle`)}
          description={t(`${texts}.serviceAccessDevices.sectionDescription`, { appName: EditionConfig.APP_NAME })}
        >
          <Menu.Item withArrow disabled label={t(`${texts}.serviceAccessDevices.assignDevices`)} />
        </Menu.Section>
        {id ? (
          <RemoveButton
            texts={`${texts}.removeServiceAccess`}
            busy={removal.busy}
            onConfirmed={() =>
              removal.send(deleteDorrantServiceAccess(id), () => showSaved(t(`${texts}.serviceAccessDeleted`)))
            }
          />
        ) : null}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
