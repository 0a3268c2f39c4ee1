import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '#/components/Dialog';
import { Divider } from '#/components/Divider';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { OptionButton } from '#/components/OptionSelectionScreen/OptionButton';
import { formatRuns, Typography } from '#/components/Typography';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useToday } from '#/core/utils/hooks/time';
import { selectRootId } from '#/homes/selectors';
import { FormScrollView } from '#/platform/keyboardViews';
import { useAlarmConfirmation } from '#/screens/services/aubrel/AlarmConfirmation';
import { AubrelBlock } from './AubrelBlock';
import { actionsAt } from './content';
import { ExtraView } from './ExtraView';
import { NotificationFeature } from './notificationTypes';
import type { QueuedNotification } from './queue';
import { Subjects } from './Subjects';
import { getMessage, getTitle } from './texts';

type Props = { entry: QueuedNotification; onClose: () => void };

/** Only its buttons close it. It stays open between entries; each entry gets a fresh form and scroll position. */
export function NotificationDialog({ visible, entry, onClose }: Props & { visible: boolean }) {
  const t = useTexts();
  // Not selected in `Content`, where the pressed button would vanish during the fade-out.
  const actions = actionsAt(useAppSelector(selectRootId), entry);
  return (
    <Dialog bare visible={visible} label={getTitle(entry, t)} testID="NotificationDialog">
      <Content key={entry.id} entry={entry} actions={actions} onClose={onClose} />
    </Dialog>
  );
}

function Content({ entry, actions, onClose }: Props & Pick<QueuedNotification, 'actions'>) {
  const t = useTexts();
  const { formatDate } = useFormats();
  // The dialog covers the snackbar, so the Aubrel block shows a failure itself.
  const form = useAlarmConfirmation(
    { alarmId: entry.aubrelAlarmId, homeId: entry.rootLocationId },
    { onError: () => true },
  );
  const [bodyHeight, setBodyHeight] = useState(Number.POSITIVE_INFINITY);
  const [contentHeight, setContentHeight] = useState(0);
  const scrolls = contentHeight > bodyHeight + 1;
  const { icon, timestamp } = entry;
  const aubrel = entry.feature === NotificationFeature.AUBREL_ALARM;
  // A dialog may stay open overnight.
  const message = formatRuns(getMessage(entry, t, useToday()));

  return (
    <>
      <View style={styles.header}>
        {icon && <FontelloIcon name={icon} size={28} color={primaryMark} />}
        <Typography verbatim role="heading" aria-live="assertive" numberOfLines={4} style={styles.title}>
          {getTitle(entry, t)}
        </Typography>
      </View>
      <Divider />
      <FormScrollView
        keyboardShouldPersistTaps="handled"
        scrollEnabled={scrolls}
        style={styles.body}
        onLayout={({ nativeEvent }) => setBodyHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.inset, styles.lines]}>
          {timestamp && (
            <Typography colorVariant="auxiliaryLight" style={styles.time}>
              {`${formatDate(timestamp, 'LT')} | `}
              <Typography colorVariant="auxiliary" style={styles.time}>
                {formatDate(timestamp)}
              </Typography>
            </Typography>
          )}
          <ExtraView entry={entry} />
          {message && (
            <Typography colorVariant="secondaryText" style={styles.message}>
              {message}
            </Typography>
          )}
        </View>
        <Subjects entry={entry} />
        {aubrel && (
          <View style={styles.inset}>
            <AubrelBlock entry={entry} form={form} onConfirmed={onClose} />
          </View>
        )}
      </FormScrollView>
      {scrolls && <Divider within />}
      <View style={[styles.inset, styles.footer]}>
        {actions.map(({ key, onAction }) => (
          <OptionButton
            key={key}
            outlined
            disabled={aubrel && !form.dirty}
            onPress={() => {
              onClose();
              onAction();
            }}
          >
            {t(`alerts.${key}`)}
          </OptionButton>
        ))}
        <OptionButton onPress={onClose}>{t('dismiss')}</OptionButton>
      </View>
    </>
  );
}

const { smallMargin, baseMargin, largeMargin } = Metrics;
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: largeMargin, paddingBottom: baseMargin },
  title: { flex: 1, fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { paddingVertical: baseMargin },
  inset: { paddingHorizontal: largeMargin },
  lines: { gap: smallMargin },
  time: { fontSize: 12, lineHeight: 16, fontWeight: 'bold' },
  message: { fontSize: 14, lineHeight: 22 },
  footer: { gap: smallMargin, paddingTop: smallMargin, paddingBottom: largeMargin },
});
