import { useLayoutEffect, useState } from 'react';
import { Image, PixelRatio, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import withLogo from '#/assets/services/arc.png';
import withoutLogo from '#/assets/services/arc-without-logo.png';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { Menu } from '#/components/Menu';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { visible } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { ArcStatus } from '#/core/enums';
import { type TextKey, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { selectHome } from '#/homes/selectors';
import { exitIcon } from '#/screens/installation/flow';
import { selectInstallation } from '#/screens/installation/state/areas';
import { completeInstallation } from '#/screens/installation/state/completion';
import { ContactList } from './ContactList';
import { labelled } from './parts';
import { arcErrors, openSignUp, selectArcLoading, selectInstallationPayload, selectMembership } from './state/areas';
import { selectSignUpSubject } from './state/signUp';

const texts = 'screens.services.arc';

function PhoneNumber() {
  const t = useTexts();
  return (
    <View style={styles.phone}>
      <View style={styles.phoneRow}>
        <FontelloIcon name="phone" size={20} color={visible(Colors.positive)} />
        <Typography selectable numberOfLines={1} style={styles.phoneNumber}>
          {t(`arcPhoneNumber.${EditionConfig.env}` as TextKey)}
        </Typography>
      </View>
      <Typography colorVariant="secondaryText" style={styles.caption}>
        {t(`${texts}.phoneNumber`)}
      </Typography>
    </View>
  );
}

/** The footer of the sign-up's first step. Mounting it claims the gathered data for this sign-up. */
function SignUpButtons({ isInstallationResumed }: { isInstallationResumed: boolean }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const isFocused = useFocusCheck();
  const completion = useRequest();
  const { gateway, arcServiceStatus, loading } = useAppSelector(selectInstallation);
  const { contacts } = useAppSelector(selectInstallationPayload);
  const [subject] = useState(useAppSelector((root) => selectSignUpSubject(root, isInstallationResumed)));
  useLayoutEffect(() => void dispatch(openSignUp(subject)), [dispatch, subject]);
  const home = useAppSelector(selectHome);
  // Without a new gateway, there is nothing to complete but the sign-up.
  const canSkip = (isInstallationResumed ? gateway && home?.arcServiceStatus : arcServiceStatus) === ArcStatus.Optional;

  return (
    <BottomButtonsContainer>
      {(gateway || !isInstallationResumed) && (
        <Button {...labelled('Back Button')} onPress={() => isFocused() && NavigationService.back()}>
          {t('back')}
        </Button>
      )}
      {canSkip && (
        <Button
          {...labelled('Skip Button')}
          mode="contained"
          loading={loading}
          disabled={loading}
          onPress={() => completion.send(completeInstallation(isInstallationResumed, true))}
        >
          {t('skip')}
        </Button>
      )}
      <Button
        {...labelled('Next Button')}
        mode="contained"
        disabled={contacts.length === 0 || loading}
        onPress={() => NavigationService.navigate('CodeWord', { isInstallationFlow: true, isInstallationResumed })}
      >
        {t('next')}
      </Button>
    </BottomButtonsContainer>
  );
}

/** The selected home's membership, or the first step of a sign-up. */
export function EnableARC({ route }: ScreenProps<'ARC'>) {
  const t = useTexts();
  const [{ isInstallationFlow = false, isInstallationResumed = false }] = useState(route.params ?? {});
  const loading = useAppSelector(selectArcLoading);
  const fetched = useAppSelector((root) => selectMembership(root) !== undefined);
  // A technician's fetch starts before this screen mounts, and may already have failed.
  const snackbar = useSnackbar([{ ...arcErrors, includeStored: !isInstallationFlow }]);

  return (
    <FullScreen {...snackbar} loading={loading}>
      <FullScreen.Header title={t(`${texts}.headerTitle`)} {...(isInstallationFlow && exitIcon)} />
      <FullScreen.Body noPadding>
        <View style={[styles.band, { height: (isInstallationFlow ? 80 : 50) * density }]}>
          <Image
            source={EditionConfig.arcImageWithLogo ? withLogo : withoutLogo}
            resizeMode="cover"
            style={styles.illustration}
          />
          {!isInstallationFlow && <PhoneNumber />}
        </View>
        <Typography colorVariant="secondaryText" style={styles.information}>
          {t(`${texts}.additionalInformation`)}
        </Typography>
        {!isInstallationFlow && (
          <Menu.Section>
            <Menu.Item
              withArrow
              disabled={!fetched}
              label={t(`${texts}.codeWord`)}
              onPress={() => NavigationService.navigate('CodeWord')}
            />
            <Menu.Item
              withArrow
              disabled={!fetched}
              label={t(`${texts}.emergencyDoorCode`)}
              onPress={() => NavigationService.navigate('EmergencyDoorCode')}
            />
          </Menu.Section>
        )}
        <ContactList isInstallationFlow={isInstallationFlow} canAdd={isInstallationFlow || fetched} />
      </FullScreen.Body>
      {isInstallationFlow && (
        <FullScreen.Footer>
          <SignUpButtons isInstallationResumed={isInstallationResumed} />
        </FullScreen.Footer>
      )}
    </FullScreen>
  );
}

/** No phone is below 2; at a desktop's 1 the band would be too low for the phone number. */
const density = Math.max(2, PixelRatio.get());

const styles = StyleSheet.create({
  band: { flexDirection: 'row', margin: Metrics.baseMargin, marginBottom: 0, gap: Metrics.baseMargin },
  illustration: { flex: 1, width: 'auto', height: '100%', borderRadius: Metrics.widgetRoundness },
  phone: { maxWidth: '62%', alignItems: 'center', justifyContent: 'center', gap: Metrics.tinyMargin },
  phoneRow: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin },
  phoneNumber: { flexShrink: 1, fontSize: 18, lineHeight: 24, fontWeight: '500' },
  caption: { fontSize: 12, textAlign: 'center' },
  information: { margin: Metrics.baseMargin, fontSize: 14, lineHeight: 20 },
});
