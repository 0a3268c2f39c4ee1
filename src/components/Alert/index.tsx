import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { BaseSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { primaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { hideAlert } from '#/core/store/alert';
import { useAppSelector } from '#/core/store/rootState';
import { followSubject } from '#/core/utils/subject';

/** Confirmation before a door is unlocked. Mounted once, controlled by the `alert` slice. */
export function Alert() {
  const t = useTexts();
  const dispatch = useDispatch();
  const data = useAppSelector(({ alert }) => alert.data);
  const close = () => void dispatch(hideAlert());
  useEffect(() => (data ? followSubject(() => void dispatch(hideAlert())).release : undefined), [data, dispatch]);
  const title = t('screens.dashboard.widgets.doorLockUnlockAlert.title');
  return (
    <Dialog
      visible={data !== null}
      onDismiss={close}
      label={title}
      actions={
        <BottomButtonsContainer>
          <Button mode="outlined" onPress={close}>
            {t('cancel')}
          </Button>
          <Button
            mode="contained"
            dark
            onPress={() => {
              close();
              data?.onUnlockPress();
            }}
          >
            {t('unlock')}
          </Button>
        </BottomButtonsContainer>
      }
    >
      <View style={styles.header}>
        {data && <DeviceTypeIcon model={data.modelId} size={30} color={primaryMark} />}
        <BaseSpacer vertical />
        <Typography role="heading" style={styles.title}>
          {title}
        </Typography>
      </View>
      <BaseSpacer />
      <Divider />
      <BaseSpacer />
      {data && (
        <Typography colorVariant="secondaryText" style={styles.message}>
          {t('screens.dashboard.widgets.doorLockUnlockAlert.message', { deviceName: data.name })}
        </Typography>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 18, lineHeight: 24, fontWeight: '500' },
  message: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
