import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { TextField as PlainTextField } from '#/components/TextField';
import { contactEmailInput } from '#/components/TextField/inputs';
import { UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { entryById } from '#/core/utils/records';
import { selectLocationUsers } from '../state/usersManagement';
import { InvitationFrame, useInvitationForm } from './InvitationFrame';

const texts = 'screens.settings.inviteApartmentResident';

export function InviteApartmentResident({ route }: ScreenProps<'InviteApartmentResident'>) {
  const t = useTexts();
  const { apartmentOwnerId, locationId } = route.params;
  const owner = useAppSelector((root) => entryById(selectLocationUsers(root), apartmentOwnerId));
  const form = useInvitationForm({
    locationId,
    role: UserLocationRole.ApartmentResident,
    apartmentResidentOwner: apartmentOwnerId,
  });

  return (
    <InvitationFrame title={t(`${texts}.screenTitle`)} form={form}>
      <TextFieldContainer first>
        <PlainTextField
          editable={false}
          label={t(`${texts}.apartmentOwnerFieldLabel`)}
          value={[owner?.firstName, owner?.lastName].join(' ')}
        />
      </TextFieldContainer>
      <TextFieldContainer>
        <TextField
          {...contactEmailInput}
          label={t(`${texts}.apartmentResidentEmailFieldLabel`)}
          {...form.field('email')}
        />
      </TextFieldContainer>
    </InvitationFrame>
  );
}
