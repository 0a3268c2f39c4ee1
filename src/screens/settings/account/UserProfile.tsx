/*
 * Edits the user's name, phone number and language, and hosts the account deletion. User data from
 * the store becomes form values through `profileValues`, is checked by `profileSchema` and returns
 * to the store's update action through `profilePatch`. The email is shown read-only and is not
 * part of the form. The deletion request is created here and lent to `DeleteAccount`, because its
 * progress covers the whole screen.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { TextField } from '#/components/FormFields';
import { FormikSelectField } from '#/components/FormikSelectField';
import { DividerStyled, TextFieldContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { PhoneRow } from '#/components/PhoneRow';
import { SaveButton } from '#/components/SaveButton';
import { TextField as ReadOnlyField } from '#/components/TextField';
import { Metrics } from '#/components/theme/metrics';
import { UserImage } from '#/components/UserImage';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { fetchUserDetails, selectUserData, updateUserDetails, userErrors } from '#/core/store/user';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { loginLanguageOptions } from '#/screens/login/languages';
import { DeleteAccount } from './DeleteAccount';
import { profilePatch, profileSchema, profileValues } from './profileForm';

const texts = 'screens.settings.userProfile';
/**
 * Built once for the module. `flag` holds SVG markup, so it is taken out and turned into the image
 * element, and the remaining properties pass through unchanged.
 */
const languages = loginLanguageOptions.map(({ flag, ...language }) => ({
  ...language,
  leftImageComponent: <SvgXml xml={flag} width={25} height={17} />,
}));

export function UserProfile() {
  const t = useTexts();
  const user = useAppSelector(selectUserData);
  const load = useLoadOnFocus(fetchUserDetails(), { once: true });
  // The schema is built from the stored user so that it can tell an untouched phone number from a
  // changed one.
  const form = useForm({
    values: profileValues(user),
    schema: profileSchema(user),
    save: (values) => updateUserDetails(profilePatch(values)),
    // The screen closes itself if the second argument carries a language; with none it stays open
    // after the save.
    onSaved: (_, { language }) => language && NavigationService.pop(),
  });
  const deletion = useRequest();
  const snackbar = useSnackbar([userErrors]);
  useLeaveGuard(form.dirty);
  // Taken from the form rather than from `user`, so the avatar follows the typing. When the first
  // name is emptied, the email stands in for it.
  const { firstName, lastName, language } = form.values;

  // The language field appears from two languages up, as one leaves nothing to choose. Saving is
  // blocked while the details load, but the button shows its loader only if the user has already
  // changed something, so an ordinary opening of the screen does not look like a save.
  return (
    // After the deletion the loader stays until the sign-out.
    <FullScreen {...snackbar} loading={form.busy || deletion.busy || deletion.done}>
      <FullScreen.Header title={t(`${texts}.header`)} />
      <FullScreen.Body noPadding>
        <View aria-hidden style={styles.avatar}>
          <UserImage firstName={firstName || user.email} lastName={lastName} />
        </View>
        <DividerStyled />
        <TextFieldContainer first>
          <ReadOnlyField editable={false} label={t('screens.createCustomer.email')} value={user.email} />
        </TextFieldContainer>
        {(['firstName', 'lastName'] as const).map((name) => (
          <TextFieldContainer key={name}>
            <TextField autoTrim label={t(`screens.createCustomer.${name}`)} {...form.field(name)} />
          </TextFieldContainer>
        ))}
        <PhoneRow country={form.field('phoneCountryCode')} phone={form.field('phone')} />
        {languages.length > 1 && (
          <TextFieldContainer>
            <FormikSelectField
              label={t(language ? `${texts}.language` : `${texts}.selectLanguage`)}
              items={languages}
              {...form.field('language')}
            />
          </TextFieldContainer>
        )}
        <DeleteAccount email={user.email} request={deletion} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} message={false} disabled={load.busy} loading={load.busy && form.dirty} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ avatar: { alignItems: 'center', padding: Metrics.baseMargin } });
