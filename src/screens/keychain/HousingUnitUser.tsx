import { StyleSheet } from 'react-native';
import { Button } from '#/components/Button';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { PhoneRow } from '#/components/PhoneRow';
import { PlaceholderText } from '#/components/PlaceholderText';
import { SaveButton } from '#/components/SaveButton';
import { contactEmailInput } from '#/components/TextField/inputs';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import type { HousingUnitAccessPoint, HousingUnitMember, NewHousingUnitMember } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { HousingUnitUserRole } from '#/core/enums';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { confirmAction } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { rolesMessages } from '#/core/utils/rolesMessages';
import { emailRule, nameRule, object, string } from '#/core/utils/validation';
import {
  createHousingUnitUser,
  deleteHousingUnitUser,
  fetchHousingUnitAccessPoints,
  housingUnitErrors,
  memberErrors,
  selectAmsExternalUserId,
  updateHousingUnitUser,
} from './state';
import { describeAccessPoint, useHousingUnit } from './units';
import { usePhoneLookup } from './usePhoneLookup';

const texts = 'screens.keychain.housingUnitUser';
const roles = [HousingUnitUserRole.User, HousingUnitUserRole.SuperUser];

const schema = object({
  phoneNumber: string().phone('countryCode', 'validations.invalidPhoneNumber').required('validations.required'),
  firstName: nameRule,
  lastName: nameRule,
  email: emailRule.required('validations.required'),
});

const valuesOf = (member?: HousingUnitMember): NewHousingUnitMember => ({
  userRole: member?.userRole ?? HousingUnitUserRole.User,
  countryCode: member?.countryCode ?? EditionConfig.defaultPhonePrefixCountryCode,
  phoneNumber: member?.phoneNumber ?? '',
  firstName: member?.firstName ?? '',
  lastName: member?.lastName ?? '',
  email: member?.email ?? '',
  accessPointIds: member?.accessPointIds ?? [],
});

type AccessPointChoiceProps = { points: HousingUnitAccessPoint[]; ids: string[]; onChange: (ids: string[]) => void };

function AccessPointChoice({ points, ids, onChange }: AccessPointChoiceProps) {
  const t = useTexts();
  const toggle = (id: string) => onChange(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]);
  return (
    <List.Section title={t(`${texts}.selectAccessPoints`)}>
      {points.map((point) => (
        <List.Item
          key={point.id}
          primaryText={point.name}
          labelsControl
          numberOfLines={2}
          secondaryText={describeAccessPoint(point, t)}
          leftImageComponent={
            <List.Checkbox
              accessibilityLabel={point.name}
              value={ids.includes(point.id)}
              onPress={() => toggle(point.id)}
            />
          }
        />
      ))}
    </List.Section>
  );
}

/** Adds a member to a housing unit, or changes a member's role and access points. */
export function HousingUnitUser({ route }: ScreenProps<'HousingUnitUser'>) {
  const t = useTexts();
  const { housingUnitId, userId, isEditView } = route.params;
  const editedId = isEditView ? userId : undefined;
  const unit = useHousingUnit(housingUnitId);
  const member = unit?.users?.find(({ id }) => id === editedId);
  const isOwnEntry = useAppSelector(selectAmsExternalUserId) === editedId;
  const points = unit?.accessPoints ?? [];
  const load = useLoadOnFocus(fetchHousingUnitAccessPoints(housingUnitId), { once: true });
  const backToUnit = (message?: string) => NavigationService.navigate('HousingUnitDetails', { housingUnitId, message });

  const lookup = usePhoneLookup();
  const form = useForm({
    values: valuesOf(member),
    refill: 'never',
    // The validated fields of a member are read-only, so a gap in them must not block saving.
    schema: editedId ? undefined : schema,
    save: ({ userRole, ...values }, { accessPointIds }) =>
      editedId
        ? // Somebody else may have changed the list since it was shown.
          updateHousingUnitUser(housingUnitId, editedId, { userRole, ...(accessPointIds && { accessPointIds }) })
        : createHousingUnitUser(housingUnitId, { ...lookup.found?.extra, userRole, ...values }),
    onSaved: () => backToUnit(),
  });
  const removal = useRequest();
  const snackbar = useSnackbar([memberErrors, housingUnitErrors]);
  useLeaveGuard(form.dirty);

  const { firstName, lastName, email } = lookup.found?.identity ?? {};
  /** A change of the number empties what was found for the previous one, and keeps what the user has typed. */
  const emptied = {
    ...(firstName && { firstName: '' }),
    ...(lastName && { lastName: '' }),
    ...(email && { email: '' }),
  };
  function changeCountry(_: string, countryCode: string) {
    if (countryCode === form.values.countryCode) return;
    form.setValues({ ...emptied, countryCode });
    lookup.forget();
  }
  function changeNumber(_: string, phoneNumber: string) {
    if (phoneNumber === form.values.phoneNumber) return;
    form.setValues({ ...emptied, phoneNumber });
    lookup.lookUp(form.values.countryCode, phoneNumber, {
      onStart: () => form.setErrors({ phoneNumber: undefined }),
      onFound: form.setValues,
    });
  }
  const personField = (name: 'firstName' | 'lastName' | 'email') => ({
    ...form.field(name),
    autoTrim: true,
    editable: !editedId && !lookup.found?.identity[name],
  });

  async function askToRemove(id: string) {
    const question = `${texts}.deleteUserConfirmationDialog`;
    const confirmed = await confirmAction({
      title: t(`${question}.title`),
      message: t(`${question}.message`),
      confirmLabel: `${question}.removeButtonLabel`,
      cancelLabel: 'no',
    });
    if (!confirmed) return;
    removal.send(deleteHousingUnitUser(housingUnitId, id), () => backToUnit(t(`${texts}.userDeletedSuccessMessage`)));
  }

  const { accessPointIds } = form.values;
  return (
    <FullScreen {...snackbar} loading={removal.busy}>
      <FullScreen.Header title={t(editedId ? `${texts}.headerTitle.edit` : `${texts}.headerTitle.add`)} />
      <FullScreen.Body noPadding>
        <TextFieldContainer first>
          <FormikSelectField
            label={t(`${texts}.userRole`)}
            items={roles.map((role) => ({ value: role, label: t(rolesMessages[role]) }))}
            disabled={isOwnEntry && member?.userRole !== HousingUnitUserRole.Owner}
            {...form.field('userRole')}
          />
        </TextFieldContainer>
        <PhoneRow
          country={{
            ...form.field('countryCode'),
            label: t(`${texts}.phonePrefix`),
            editable: !editedId,
            onChangeFieldValue: changeCountry,
          }}
          phone={{
            ...form.field('phoneNumber'),
            label: t(`${texts}.phone`),
            editable: !editedId,
            helper: lookup.checking ? t(`${texts}.checkingPhoneNumber`) : undefined,
            onChangeFieldValue: changeNumber,
          }}
        />
        <TextFieldContainer>
          <TextField label={t(`${texts}.firstName`)} {...personField('firstName')} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField label={t(`${texts}.lastName`)} {...personField('lastName')} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField {...contactEmailInput} label={t(`${texts}.emailAddress`)} {...personField('email')} />
        </TextFieldContainer>
        {points.length > 0 ? (
          <AccessPointChoice
            points={points}
            ids={accessPointIds}
            onChange={(ids) => form.setValues({ accessPointIds: ids })}
          />
        ) : (
          load.done && <PlaceholderText>{t(`${texts}.noAccessPoints`)}</PlaceholderText>
        )}
        {editedId ? (
          <Button
            mode="outlined"
            backgroundColor={Colors.negative}
            loading={removal.busy}
            disabled={removal.busy}
            onPress={() => askToRemove(editedId)}
            style={styles.remove}
          >
            {t(`${texts}.removeUser`)}
          </Button>
        ) : null}
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false} disabled={accessPointIds.length === 0} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ remove: { margin: Metrics.baseMargin } });
