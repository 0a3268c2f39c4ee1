import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { TextField } from '#/components/TextField';
import { UserLocationRole } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { entryById } from '#/core/utils/records';
import { useLocation } from '#/homes/hooks';
import { useAssignableRoles } from './roles';
import { changePermission, changePermissionErrors } from './state/changePermission';
import { selectLocationUsers } from './state/usersManagement';
import { UserRow } from './UserRow';

const texts = 'screens.settings.changePermissions';

export function ChangePermissions({ route }: ScreenProps<'ChangePermissions'>) {
  const t = useTexts();
  const { userId } = route.params;
  const user = useAppSelector((root) => entryById(selectLocationUsers(root), userId));
  const locationName = useLocation((home) => home.location.name);
  const roles = useAssignableRoles();
  const form = useForm({
    values: { role: user?.role ?? UserLocationRole.User },
    save: (body) => changePermission(userId, body),
  });
  const snackbar = useSnackbar([changePermissionErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.header`)} />
      <FullScreen.Body noPadding>
        {user && (
          <UserRow
            user={user}
            primaryText={user.firstName && user.lastName ? `${user.firstName} ${user.lastName}` : user.email}
          />
        )}
        {locationName ? (
          <TextFieldContainer first>
            <TextField editable={false} label={t(`${texts}.location`)} value={locationName} />
          </TextFieldContainer>
        ) : null}
        {user && (
          <TextFieldContainer>
            <FormikSelectField label={t(`${texts}.role`)} items={roles} {...form.field('role')} />
          </TextFieldContainer>
        )}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} disabled={!user} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
