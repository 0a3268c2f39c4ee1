import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { ListItem } from '#/components/Guide/parts';
import { contactEmailInput } from '#/components/TextField/inputs';
import { EditionConfig } from '#/core/config';
import { UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { selectRootId, selectRootLocations } from '#/homes/selectors';
import { useAssignableRoles } from '../roles';
import { InvitationFrame, useInvitationForm } from './InvitationFrame';

const texts = 'screens.settings.qrCodeInvitation';

export function InviteUser() {
  const t = useTexts();
  const homes = useAppSelector(selectRootLocations).map(({ locationId, name }) => ({ value: locationId, label: name }));
  const roles = useAssignableRoles();
  const form = useInvitationForm({ locationId: useAppSelector(selectRootId) ?? '', role: UserLocationRole.User });

  return (
    <InvitationFrame title={t(`${texts}.header`)} form={form}>
      <TextFieldContainer first>
        <FormikSelectField label={t(`${texts}.location`)} items={homes} {...form.field('locationId')} />
      </TextFieldContainer>
      <TextFieldContainer>
        <FormikSelectField label={t(`${texts}.roleInHome`)} items={roles} {...form.field('role')} />
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField {...contactEmailInput} label={t('screens.createCustomer.email')} {...form.field('email')} />
      </TextFieldContainer>
      {form.values.role === UserLocationRole.ApartmentOwner && EditionConfig.amsServiceEnabled && (
        <TextFieldContainer first>
          <ListItem message="screens.settings.usersManagement.inviteApartmentOwnerInfo" />
        </TextFieldContainer>
      )}
    </InvitationFrame>
  );
}
