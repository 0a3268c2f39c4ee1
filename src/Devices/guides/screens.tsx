// Both screens are in one module, so that the guides and their pictures load as one chunk, when a guide is opened.
import { useNavigation } from '@react-navigation/core';
import { useState } from 'react';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import { PaperTheme } from '#/components/theme';
import { WizardStep } from '#/components/Wizard';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService, type Routes } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { AddDeviceStep } from '../adding/AddDeviceStep';
import { Confirmation } from '../adding/Confirmation';
import type { DeviceModel } from '../catalog';
import { GuidePageView } from './GuidePageView';
import { pagesOf } from './pagesOf';

/**
 * These are called detached from NavigationService, as is back in the buttons below, so they must
 * not depend on `this`.
 */
const { navigate, push } = NavigationService;
const icon = EditionConfig.vendorSelectionEnabled ? 'close' : 'arrow-left';

/**
 * `closes` changes only the label and colour of the forward button; where it leads is up to
 * onForward. Leaving out onSkip removes the skip button.
 */
type ButtonsProps = { closes: boolean; disabled?: boolean; onForward: () => void; onSkip?: () => void };

function GuideButtons({ closes, disabled, onForward, onSkip }: ButtonsProps) {
  const t = useTexts();
  // A function, called inside each press handler, so focus is checked at the moment of the tap and
  // not at the last render.
  const isFocused = useFocusCheck();
  // A second tap during the transition must not turn another page.
  const once = (turn: () => void) => () => isFocused() && turn();
  const { accent, primary, skipButton } = PaperTheme.colors;
  // `disabled` reaches the skip and forward buttons but not the back button, so a user can leave a
  // page without confirming it.
  return (
    <BottomButtonsContainer>
      <Button onPress={once(NavigationService.back)}>{t('back')}</Button>
      {onSkip && (
        <Button mode="contained" backgroundColor={skipButton} disabled={disabled} onPress={once(onSkip)}>
          {t('skip')}
        </Button>
      )}
      <Button
        mode="contained"
        backgroundColor={closes ? accent : primary}
        disabled={disabled}
        onPress={once(onForward)}
      >
        {t(closes ? 'close' : 'next')}
      </Button>
    </BottomButtonsContainer>
  );
}

/** A page of a pairing instruction: on its own, or as the step before the open scan. */
export function PairingInstruction({ route }: ScreenProps<'PairingInstruction' | 'AddDevicePairingInstruction'>) {
  const t = useTexts();
  // A route opened without an index starts at the first page. An absent isAddDeviceStack counts as
  // the standalone guide.
  const { device, index = 0, isAddDeviceStack } = route.params;
  // Held by this screen instance, so a page that is pushed on top starts unconfirmed, while this
  // one keeps its answer for when the user comes back.
  const [isConfirmed, setConfirmed] = useState(false);
  const pages = pagesOf(device, 'pairingInstruction');
  // Undefined for an index past the end or a model without a guide; the screen then has an empty
  // body but still shows its buttons.
  const page = pages.at(index);
  // With four pages, index 2 gives 3 >= 4, so there is a next page, and index 3 gives 4 >= 4, the
  // last. An empty guide gives 1 >= 0 and so counts as being on its last page, which lets the user
  // move on.
  const isLast = index + 1 >= pages.length;
  const statement = page?.confirmationMessageI18nKey;
  // Skipping leads to the open scan, so it exists only while adding a device. A guide with one
  // page or none gets no skip button, since its forward button already goes there. With three
  // pages, the button shows on each one that doesn't set withoutSkip.
  const skippable = isAddDeviceStack && !(index === 0 && isLast) && !page?.withoutSkip;

  // Pushing under the current route name keeps the user in the same flow, as this component serves
  // two routes. isAddDeviceStack has to be passed along: without it, later pages would lose their
  // skip button and the last one would end at the device selection instead of the scan.
  function forward() {
    if (!isLast) push(route.name, { device, index: index + 1, isAddDeviceStack });
    else navigate(isAddDeviceStack ? 'OpenScan' : 'PairingInstructionDeviceSelection');
  }
  // The cast on the device is for the compiler only and checks nothing at run time; a model that
  // isn't in the catalog has no pages, so the view isn't rendered for it.
  const body = (
    <FullScreen.Body>
      {page && (
        <GuidePageView
          page={page}
          guideI18nKey="pairingInstruction"
          displayDevice={device as DeviceModel}
          showHeading
        />
      )}
    </FullScreen.Body>
  );
  // A page with a statement blocks both skip and forward until the box is ticked; a page without
  // one is never blocked. In the add-device flow the last page says "next" rather than "close",
  // because the scan follows.
  const footer = (
    <FullScreen.Footer>
      {statement && <Confirmation label={t(statement)} value={isConfirmed} onChange={setConfirmed} />}
      <GuideButtons
        closes={isLast && !isAddDeviceStack}
        disabled={Boolean(statement) && !isConfirmed}
        onForward={forward}
        onSkip={skippable ? () => navigate('OpenScan') : undefined}
      />
    </FullScreen.Footer>
  );

  // The same body and footer go into a different frame for each route. Only the standalone frame
  // below is given a title and a close action, which leads to the settings.
  if (route.name === 'AddDevicePairingInstruction')
    return (
      <AddDeviceStep>
        {body}
        {footer}
      </AddDeviceStep>
    );
  return (
    <WizardStep
      title={t('screens.devices.pairingInstructionStack.headerTitle')}
      icon={icon}
      onClose={() => navigate('Settings')}
    >
      {body}
      {footer}
    </WizardStep>
  );
}

/** A page of an installation guide. */
export function InstallationGuide({ route }: ScreenProps<'InstallationGuide'>) {
  const t = useTexts();
  const navigation = useNavigation();
  const { device, index = 0 } = route.params;
  const pages = pagesOf(device, 'installationGuide');
  const page = pages.at(index);
  const isLast = index + 1 >= pages.length;

  // Leaves the guide from whatever page is open, unlike the forward button on the last page, which
  // returns to the model selection.
  function close() {
    // The model list at the bottom of the stack has the stack's params.
    const params = navigation.getState()?.routes[0]?.params as Routes['InstallationGuideStack'];
    // If the first route has no params, the optional access yields undefined and the user lands in
    // the settings.
    navigate(params?.isAddDeviceStack ? 'Devices' : 'Settings');
  }
  // Each page is a route of its own, so the back button returns to the previous page rather than
  // leaving the guide.
  function forward() {
    if (isLast) navigate('InstallationGuideDeviceSelection');
    else push('InstallationGuide', { device, index: index + 1 });
  }
  // Neither onSkip nor disabled is passed, so this guide shows just back and forward, and a
  // confirmation key on one of its pages has no effect here.
  return (
    <WizardStep title={t('screens.devices.installationGuideStack.headerTitle')} icon={icon} onClose={close}>
      <FullScreen.Body>
        {page && <GuidePageView page={page} guideI18nKey="installationGuide" displayDevice={device as DeviceModel} />}
      </FullScreen.Body>
      <FullScreen.Footer>
        <GuideButtons closes={isLast} onForward={forward} />
      </FullScreen.Footer>
    </WizardStep>
  );
}
