// What a home without known devices shows in their place.
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { TouchableWrapper } from '#/components/TouchableWrapper';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { primaryMark } from '#/components/theme/marks';
import { type TextKey, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { handleAddDevicesPress } from '#/Devices/addDevice';
import { ratio, scaledText, WIDGET_ICON_SIZE } from './metrics';
import { upperCase } from './parts';
import { IconContainer, Widget, WidgetIcon } from './Widget';

const texts = 'screens.dashboard.widgets.smartAdvice';

type AdviceProps = { message: TextKey; label: TextKey; icon: 'plus' | 'arrow-right'; testID: string; onPress(): void };

function Advice({ message, label, icon, testID, onPress }: AdviceProps) {
  const t = useTexts();
  return (
    <>
      <Typography style={styles.message}>{t(message)}</Typography>
      <TouchableWrapper accessibilityRole="button" testID={testID} onPress={onPress} style={styles.button}>
        <View style={styles.footer}>
          <Typography style={styles.label}>{t(label)}</Typography>
          <View style={styles.disc}>
            <MaterialCommunityIcons aria-hidden name={icon} size={24} color="#fff" />
          </View>
        </View>
      </TouchableWrapper>
    </>
  );
}

export const SmartAdvice = ({ showUnknownDeviceInfo }: { showUnknownDeviceInfo: boolean }) => (
  <Widget large responsiveHeight contentContainerStyle={styles.advice}>
    <IconContainer>
      <WidgetIcon name="information" color={primaryMark} />
    </IconContainer>
    <Advice
      message={`${texts}.noDevicesMessage`}
      label={`${texts}.addDevice`}
      icon="plus"
      testID="widgetSmartAdviceNoDevicesAddDeviceButton"
      onPress={handleAddDevicesPress}
    />
    {showUnknownDeviceInfo && (
      <Advice
        message={`${texts}.unknownDeviceDetectedMessage`}
        label={`${texts}.seeUnknownDevicesButtonLabel`}
        icon="arrow-right"
        testID="widgetSmartAdviceUnknownDeviceDetectedSeeDevicesButton"
        onPress={() => NavigationService.navigate('Devices')}
      />
    )}
  </Widget>
);

export const Infobar = ({ message }: { message: string }) => (
  <Widget large responsiveHeight contentContainerStyle={styles.bar}>
    <WidgetIcon name="information" color={primaryMark} />
    <Typography style={styles.info}>{message}</Typography>
  </Widget>
);

const styles = StyleSheet.create({
  advice: { gap: Metrics.smallMargin },
  message: scaledText(16),
  button: { alignSelf: 'flex-end', maxWidth: '100%' },
  footer: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: Metrics.halfLargeMargin },
  label: { ...scaledText(14), ...upperCase, flexShrink: 1, fontWeight: 'bold', textAlign: 'right', color: primaryMark },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.success,
  },
  bar: { flexDirection: 'row', gap: Metrics.halfLargeMargin },
  info: { flex: 1, fontSize: 16 * ratio, lineHeight: WIDGET_ICON_SIZE },
});
