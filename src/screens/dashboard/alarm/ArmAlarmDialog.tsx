import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '#/components/Button';
import { Checkbox } from '#/components/Checkbox';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import type { GlyphName } from '#/components/Icon/glyphs';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { markColour, readable, withAlpha } from '#/components/theme/contrast';
import { alarmProfileKey } from '#/core/api/requests';
import { AlarmProfiles } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { stateValue } from '#/core/utils/devices';
import { useCertifiedModeActive } from '#/homes/hooks';
import { useAdminPermissions } from '#/homes/permissions';
import { selectCurrentLocationGateway, selectHome } from '#/homes/selectors';
import { upperCase } from '../widgets/parts';
import { alarmTexts, armingProfileOptions } from './presentation';

// One edition's colour is too pale for the dialog.
const selectedText = readable(markColour(Colors.selectedAlarmModeText, Colors.selectedAlarmModeBorder));

const texts = `${alarmTexts}.armingDialog`;

const selectHasZones = (root: RootState, profile: AlarmProfiles) =>
  profile === AlarmProfiles.MAINTENANCE ||
  (selectHome(root)?.devices.some((device) => device.isAlarmDevice && device[alarmProfileKey[profile]]) ?? false);

const selectGatewaySabotage = (root: RootState) =>
  Boolean(stateValue(selectCurrentLocationGateway(root), 'status', 'sabotage'));

type BoxProps = { icon: GlyphName; label: string; selected: boolean; disabled: boolean; onPress: () => void };

function ProfileBox({ icon, label, selected, disabled, onPress }: BoxProps) {
  const color = selected ? selectedText : Colors.primaryText;
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.box, selected ? styles.selected : (pressed || disabled) && styles.dimmed]}
    >
      <FontelloIcon name={icon} size={16} color={color} style={styles.icon} />
      <Typography numberOfLines={1} style={[styles.label, { color }, selected && styles.bold]}>
        {label}
      </Typography>
      {selected && <MaterialCommunityIcons aria-hidden name="check" size={20} color={color} />}
    </Pressable>
  );
}

type ArmAlarmDialogProps = {
  open: boolean;
  /** Read on mount only. */
  defaultProfile: AlarmProfiles;
  /** The last attempt was refused because the gateway's log has unread entries. */
  unreadLogs?: boolean;
  busy: boolean;
  onArm: (profile: AlarmProfiles, markLogsAsRead: boolean) => void;
  /** Also stops an arming that is still being sent. */
  onDismiss: () => void;
};

export function ArmAlarmDialog({ open, defaultProfile, unreadLogs, busy, onArm, onDismiss }: ArmAlarmDialogProps) {
  const t = useTexts();
  const [profile, setProfile] = useState(defaultProfile);
  const [markLogs, setMarkLogs] = useState(false);
  const certified = useCertifiedModeActive();
  const admin = useAdminPermissions();
  const hasZones = useAppSelector((root) => !open || selectHasZones(root, profile));
  const sabotage = useAppSelector((root) => open && certified && selectGatewaySabotage(root));
  const options = armingProfileOptions.filter(({ restricted }) => !restricted || (certified && admin));
  const leaveFor = (route: 'AlarmProfiles' | 'EventLog') => () => {
    onDismiss();
    NavigationService.navigate(route);
  };
  const warning = (name: 'sabotageOnGateway' | 'noZonesAdded' | 'unacknowledgedGatewayLogs') => (
    <Typography role="alert" style={styles.warning}>
      {t(`${texts}.warning.${name}`)}
    </Typography>
  );

  return (
    <Dialog
      visible={open}
      title={t(`${texts}.title`)}
      onDismiss={onDismiss}
      // A tap beside the dialog must not stop an arming by accident.
      dismissable={!busy}
      scrollToEnd={sabotage || !hasZones || unreadLogs}
      actions={
        <DialogButtons
          testID="ArmAlarmButton"
          loading={busy}
          disabled={busy || !hasZones || sabotage || (unreadLogs && !markLogs)}
          onCancel={onDismiss}
          onPress={() => onArm(profile, markLogs)}
        >
          {t(`${texts}.armButtonLabel`)}
        </DialogButtons>
      }
    >
      <Typography colorVariant="secondaryText" style={styles.description}>
        {t(`${texts}.description`)}
      </Typography>
      <View role="radiogroup" style={styles.boxes}>
        {options.map((option) => (
          <ProfileBox
            key={option.profile}
            icon={option.icon}
            label={t(`${texts}.${option.label}`)}
            selected={option.profile === profile}
            disabled={busy}
            onPress={() => setProfile(option.profile)}
          />
        ))}
      </View>
      {sabotage && warning('sabotageOnGateway')}
      {!hasZones && (
        <>
          {warning('noZonesAdded')}
          <Button onPress={leaveFor('AlarmProfiles')} style={styles.link}>
            {t(`${texts}.alarmSettingsButtonLabel`)}
          </Button>
        </>
      )}
      {hasZones && unreadLogs && (
        <>
          {warning('unacknowledgedGatewayLogs')}
          <Checkbox boxPosition="right" value={markLogs} onPress={setMarkLogs}>
            <Checkbox.Label>{t(`${texts}.markAllLogsAsReadCheckboxLabel`)}</Checkbox.Label>
          </Checkbox>
          <Button onPress={leaveFor('EventLog')} style={styles.link}>
            {t(`${texts}.reviewLogsButtonLabel`)}
          </Button>
        </>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: 14, lineHeight: 18, marginBottom: Metrics.baseMargin },
  boxes: { gap: Metrics.smallMargin },
  box: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfLargeMargin,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: 'rgba(0,0,0,0.2)',
  },
  selected: {
    borderColor: Colors.selectedAlarmModeBorder,
    backgroundColor: withAlpha(Colors.selectedAlarmModeBorder, 0.07),
  },
  dimmed: { opacity: 0.38 },
  icon: { width: 24, textAlign: 'center' },
  label: { ...upperCase, flex: 1, fontSize: 16, lineHeight: 20 },
  bold: { fontWeight: 'bold' },
  warning: { fontSize: 14, lineHeight: 20, marginTop: Metrics.baseMargin, color: readable(Colors.error) },
  link: { alignSelf: 'flex-end', marginTop: Metrics.smallMargin },
});
