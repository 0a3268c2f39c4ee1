/*
 * Offers account deletion and explains why it is refused while the user still has homes. The homes
 * in the store are checked on the tap, and the server's answer is checked again after the request;
 * both refusals end in the same alert. Otherwise the dialog asks for confirmation, and `onConfirm`
 * sends the deletion through the request passed in by the screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AccountDeletionDialog } from '#/components/AccountDeletionDialog';
import { Button } from '#/components/Button';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { ErrorCodes } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import type { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { deleteAccount } from '#/core/store/user';
import { markErrorHandled, showError } from '#/core/utils/snackbar';
import { systemAlert } from '#/platform/alert';

const texts = 'screens.settings.userProfile.deleteAccount';

/** The button and its dialog. The screen owns `request`, to show its loader. */
export function DeleteAccount({ email, request }: { email: string; request: ReturnType<typeof useRequest> }) {
  const t = useTexts();
  // Reflects the homes known to the store. The server may know of others, which is why `onError`
  // handles `USER_HAS_LOCATION` as well.
  const hasHomes = useAppSelector(({ homes }) => Object.keys(homes.locations).length > 0);
  const [asking, setAsking] = useState(false);

  const showCannotDelete = () =>
    systemAlert({ title: t(`${texts}.cannotDeleteAlert.title`), message: t(`${texts}.cannotDeleteAlert.message`) });
  function onError(code: number) {
    // Other codes take the usual route through `showError`; this one gets the alert with its
    // explanation instead.
    if (code !== ErrorCodes.USER_HAS_LOCATION) return showError(code);
    markErrorHandled(code);
    showCannotDelete();
  }
  function onConfirm() {
    // The dialog is closed before sending, so that it is not open when `onError` raises an alert.
    setAsking(false);
    request.send(deleteAccount(), { onError });
  }

  return (
    <>
      <Button
        mode="outlined"
        backgroundColor={Colors.negative}
        style={styles.button}
        onPress={() => (hasHomes ? showCannotDelete() : setAsking(true))}
      >
        {t(`${texts}.buttonLabel`)}
      </Button>
      <AccountDeletionDialog
        visible={asking}
        currentUsersEmail={email}
        onDismiss={() => setAsking(false)}
        onConfirm={onConfirm}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { margin: Metrics.baseMargin, marginTop: Metrics.largeMargin } });
