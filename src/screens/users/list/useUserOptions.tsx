import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { type ActionSheetOption, useActionSheet } from '#/components/ActionSheet';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Colors } from '#/components/theme/colors';
import { UserLocationRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useLocation } from '#/homes/hooks';
import { selectRootId } from '#/homes/selectors';
import { confirmRemoval, showNotice } from '../dialogs';
import { deleteAlarmTag, deleteInvitation, deleteLocationUser } from '../state/usersManagement';
import { isLastAdmin, removalTexts, type UserListOptionKey } from './options';
import type { People, Person, Viewer } from './people';

const texts = 'screens.settings.usersManagement';

const icon = (name: 'account-edit' | 'account-remove' | 'close', color = Colors.primaryIcon) => (
  <MaterialCommunityIcons aria-hidden name={name} size={24} color={color} />
);
const tagIcon = (color: string) => <FontelloIcon name="alarm-tag" size={24} color={color} />;

/** The option sheet of a row, and the requests that its entries send. */
export function useUserOptions(people: People, viewer: Viewer, onAddTag: (userId: string) => void) {
  const t = useTexts();
  const sheet = useActionSheet();
  const request = useRequest();
  const locationId = useAppSelector(selectRootId);
  const locationType = useLocation((home) => home.location.locationType);
  const [leaveFailed, setLeaveFailed] = useState(false);

  async function remove(person: Person) {
    const own = person.id === viewer.id;
    if (isLastAdmin(person, people, locationType)) {
      const title = own ? 'cannotLeaveAlertTitle' : 'cannotDeleteUserAlertTitle';
      return showNotice(`${texts}.${title}`, `${texts}.cannotDeleteLastAdminAlertMessage`);
    }
    const [title, message] = removalTexts(person, own);
    if (!locationId || !(await confirmRemoval(`${texts}.${title}`, `${texts}.${message}`))) return;
    request.send(person.pending ? deleteInvitation(person.id) : deleteLocationUser(locationId, person.id), {
      onError: () => setLeaveFailed(own),
      onDone() {
        if (own) NavigationService.navigate('Dashboard');
        // An apartment owner has options only in the apartment's list, which is gone now.
        else if (person.role === UserLocationRole.ApartmentOwner) NavigationService.pop();
      },
    });
  }

  async function removeTag(userId: string) {
    const question = `${texts}.deleteAlarmTagConfirmation`;
    if (locationId && (await confirmRemoval(`${question}Title`, `${question}Message`)))
      request.send(deleteAlarmTag({ userId, locationId }));
  }

  function entriesOf(person: Person): Record<UserListOptionKey, ActionSheetOption> {
    const { id: userId, firstName, lastName, email, phoneCountryCode, phone } = person;
    const initialValues = { firstName, lastName, email, phoneCountryCode, phone };
    const removal = { destructive: true, onPress: () => remove(person) };
    return {
      MANAGE_ALARM_TAG: person.hasAlarmTag
        ? { title: t(`${texts}.deleteAlarmTag`), icon: tagIcon(Colors.negative), onPress: () => removeTag(userId) }
        : { title: t(`${texts}.createAlarmTag`), icon: tagIcon(Colors.primaryIcon), onPress: () => onAddTag(userId) },
      EDIT_ROLE: {
        title: t(`${texts}.editPermissions`),
        icon: icon('account-edit'),
        onPress: () => NavigationService.navigate('ChangePermissions', { userId }),
      },
      EDIT_OWNER_DATA: {
        title: t(`${texts}.editUser`),
        icon: icon('account-edit'),
        onPress: () => NavigationService.navigate('LocationHolderData', { userId, initialValues }),
      },
      DELETE_USER: {
        ...removal,
        title: t(userId === viewer.id ? 'leave' : `${texts}.deleteUser`),
        icon: icon('account-remove', Colors.negative),
      },
      REVOKE_INVITATION: { ...removal, title: t(`${texts}.revokeInvitation`), icon: icon('close', Colors.negative) },
    };
  }

  function showOptions(person: Person, keys: UserListOptionKey[]) {
    const entries = entriesOf(person);
    sheet.show(keys.map((key) => entries[key]));
  }
  return { showOptions, leaveFailed, busy: request.busy };
}
