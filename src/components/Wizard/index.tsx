import { NavigationContext, NavigationRouteContext } from '@react-navigation/core';
import { type ComponentProps, useContext } from 'react';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button, type ButtonProps } from '#/components/Button';
import { FullScreen } from '#/components/FullScreen';
import type { Submittable } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { NavigationService, type RouteName } from '#/core/navigation';
import { useBackGuard } from '#/core/navigation/useLeaveGuard';

export type WizardStepProps = ComponentProps<typeof FullScreen> & {
  title: string;
  icon?: 'close' | 'arrow-left';
  /** The cancel question; resolves with whether to close. Without one the wizard closes at once. */
  ask?: (() => Promise<boolean | undefined>) | false;
  /** Called instead of closing the enclosing stack. */
  onClose?: () => void;
  /** The step cannot be left, e.g. while its request is running. */
  blocked?: boolean;
  /** Going back does what the icon does, even though there is a step beneath. */
  backCloses?: boolean;
};

/**
 * Frame of a step in a nested stack; its children are `FullScreen.Body` and `FullScreen.Footer`. The header's icon asks
 * and closes the whole stack. Going back returns one step, and on the first step does what the icon does.
 */
export function WizardStep({
  title,
  icon = 'close',
  ask,
  onClose,
  blocked = false,
  backCloses = false,
  children,
  ...frame
}: WizardStepProps) {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isFirst = navigation?.getState().routes[0]?.key === route?.key;

  function close() {
    if (onClose) return onClose();
    const parent = navigation?.getParent()?.getState();
    if (parent) NavigationService.goBack(parent.routes[parent.index].name as RouteName);
  }
  const mayClose = ask || (() => true);
  useBackGuard(backCloses || (isFirst && Boolean(ask || onClose)), { ask: mayClose, blocked, onLeave: close });

  async function cancel() {
    if (!blocked && (await mayClose()) && navigation?.isFocused()) close();
  }
  return (
    <FullScreen {...frame}>
      <FullScreen.Header title={title} navigationIconName={icon} onNavigationIconPress={cancel} />
      {children}
    </FullScreen>
  );
}

export type WizardButtonsProps = ButtonProps & {
  /** The primary button submits it, and is busy while it submits. */
  form?: Submittable;
  /** Overrides for the left button, which by default reads "Back" and goes back one step. `false` omits it. */
  back?: ButtonProps | false;
};

/** A step's footer: "Back", and a primary button that takes the other props and reads "Next" by default. */
export function WizardButtons({ form, back, disabled, loading, children, ...primary }: WizardButtonsProps) {
  const t = useTexts();
  const navigation = useContext(NavigationContext);
  // A second tap during the transition must not go back another step.
  const goBack = () => navigation?.isFocused() && NavigationService.back();
  return (
    <BottomButtonsContainer>
      {back !== false && (
        <Button onPress={goBack} {...back}>
          {back?.children ?? t('back')}
        </Button>
      )}
      <Button
        mode="contained"
        onPress={form?.submit}
        {...primary}
        loading={form?.busy || loading}
        disabled={form?.busy || disabled}
      >
        {children ?? t('next')}
      </Button>
    </BottomButtonsContainer>
  );
}
