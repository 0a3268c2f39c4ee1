/*
 * Creates or edits the user's Dorrant profile in one form. The route's `profileId` picks the mode,
 * while the values come from the store, filled up from the user's account. Saving sends only the
 * names to the profile; phone and email are shown for information, except that a number missing
 * from the account can be entered when creating and is saved to the account first.
 */
import { TextField } from '#/components/FormFields';
import { TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PhoneRow } from '#/components/PhoneRow';
import { SubmitButton } from '#/components/SaveButton';
import { EditionConfig } from '#/core/config';
import { getPrefixFormattedValue } from '#/core/countries';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { selectUserData, updateUserDetails, userErrors } from '#/core/store/user';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { nameRule, object, phoneRule } from '#/core/utils/validation';
import { showSaved } from './access';
import { createDorrantProfile, profileErrors, selectDorrantProfile, updateDorrantProfile } from './state';

const texts = 'screens.dorrantProfile';
const namesSchema = object({ firstName: nameRule, lastName: nameRule });
/**
 * Used only when the number has to be entered. Otherwise the phone fields are not checked, so a
 * number the user cannot edit here does not block saving.
 */
const phoneSchema = namesSchema.shape({ phoneNumber: phoneRule('countryCode') });

export function DorrantProfile({ route }: ScreenProps<'DorrantProfile'>) {
  const t = useTexts();
  // Only tells the modes apart; the id itself is not used in the requests.
  const editing = Boolean(route.params?.profileId);
  const profile = useAppSelector(selectDorrantProfile);
  const user = useAppSelector(selectUserData);
  const account = useRequest();
  // The backend takes a new profile's number from the account, so a missing one is saved there first.
  const needsPhone = !editing && !(user.phone && user.phoneCountryCode);
  // Each value falls back from profile to account to a default. `||` is used so that an empty
  // string falls through too: a profile with the first name '' shows the account's.
  const form = useForm({
    values: {
      firstName: profile?.firstName || user.firstName || '',
      lastName: profile?.lastName || user.lastName || '',
      countryCode: profile?.countryCode || user.phoneCountryCode || EditionConfig.defaultPhonePrefixCountryCode,
      phoneNumber: profile?.phoneNumber || user.phone || '',
      email: profile?.email || user.email || '',
    },
    schema: needsPhone ? phoneSchema : namesSchema,
    chain: ['firstName', 'lastName'],
    // The order matters: the profile request must find the number in the account. If the account
    // update does not succeed, `false` ends the save before any profile is created.
    save: async ({ firstName, lastName, phoneNumber: phone, countryCode: phoneCountryCode }) => {
      if (needsPhone) {
        const phonePrefix = getPrefixFormattedValue(phoneCountryCode);
        const { done } = await account.sendAsync(updateUserDetails({ phone, phoneCountryCode, phonePrefix }));
        if (!done) return false;
      }
      return editing ? updateDorrantProfile({ firstName, lastName }) : createDorrantProfile({ firstName, lastName });
    },
    // Wrapped so that no argument given to `onSaved` can reach `showSaved`, which takes a message
    // text.
    onSaved: () => showSaved(),
  });
  // Saving can fail in either of two requests, so the errors of both are shown.
  const snackbar = useSnackbar([profileErrors, userErrors]);
  // After editing, the start screen is told to fetch again; after creating, it is told not to.
  const leave = () => NavigationService.navigate('Dorrant', { fetchOnInitialization: editing });
  useLeaveGuard(form.dirty, { blocked: form.busy, onLeave: leave });

  // Prefix and number are unlocked separately, so an account that has only a prefix lets the user
  // enter just the number. The submit button needs a change only when editing, because a new
  // profile may be created from the prefilled names as they are.
  return (
    <FullScreen {...snackbar} loading={form.busy}>
      <FullScreen.Header
        title={t(`${texts}.headerTitle.${editing ? 'edit' : 'create'}`)}
        onNavigationIconPress={form.dirty || form.busy ? undefined : leave}
      />
      <FullScreen.Body noPadding>
        <PhoneRow
          first
          country={{
            ...form.field('countryCode'),
            label: t(`${texts}.phonePrefix`),
            editable: !editing && !user.phoneCountryCode,
          }}
          phone={{ ...form.field('phoneNumber'), label: t(`${texts}.phone`), editable: !editing && !user.phone }}
        />
        <TextFieldContainer>
          <TextField autoTrim label={t(`${texts}.firstName`)} {...form.field('firstName')} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField autoTrim label={t(`${texts}.lastName`)} {...form.field('lastName')} />
        </TextFieldContainer>
        <TextFieldContainer>
          <TextField editable={false} label={t(`${texts}.emailAddress`)} {...form.field('email')} />
        </TextFieldContainer>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SubmitButton form={form} disabled={editing && !form.dirty}>
          {t('save')}
        </SubmitButton>
      </FullScreen.Footer>
    </FullScreen>
  );
}
