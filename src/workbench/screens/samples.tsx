import { useDispatch } from 'react-redux';
import { Button } from '#/components/Button';
import { TextField } from '#/components/FormFields';
import { FormikCheckbox } from '#/components/FormikCheckbox';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { PinInputField } from '#/components/PinInputField';
import { SaveButton } from '#/components/SaveButton';
import { Typography } from '#/components/Typography';
import { WizardButtons, WizardStep } from '#/components/Wizard';
import { RemoteErrorCode } from '#/core/errors';
import { useForm } from '#/core/forms/useForm';
import { NavigationService } from '#/core/navigation';
import { type RouteMap, stack, topSwitch } from '#/core/navigation/navigators';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { fetchBackendVersion } from '#/core/store/info';
import { useAppSelector } from '#/core/store/rootState';
import { selectUserData, setUserDetails, updateUserDetails, userErrors } from '#/core/store/user';
import { confirmAction } from '#/core/utils/dialogs';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { usePasswordGate } from '#/core/utils/hooks/usePasswordGate';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { object, string } from '#/core/utils/validation';

// These routes are not the app's, so they stay out of its route types.
const open = NavigationService.navigate as (name: string) => void;
const routes = (map: object) => map as RouteMap;

function Start() {
  const { firstName } = useAppSelector(selectUserData);
  const load = useLoadOnFocus(fetchBackendVersion());
  const gate = usePasswordGate();
  const snackbar = useSnackbar([userErrors]);
  return (
    <FullScreen {...snackbar} loading={gate.busy}>
      <FullScreen.Header title="Start" />
      <FullScreen.Body noPadding>
        <Menu.Item label="Load" value={load.busy ? 'busy' : load.done ? 'done' : 'failed'} />
        <Menu.Item label="Form" withArrow onPress={() => open('Form')} />
        <Menu.Item label="Wizard" withArrow onPress={() => open('Pin')} />
        <Menu.Item label="Back button" withArrow onPress={() => open('BackButton')} />
        <Menu.Item label="Password gate" withArrow onPress={() => gate.open({ title: 'Gate' }, () => open('Form'))} />
        <Menu.TextInputItem label="Name" value={firstName} save={(name) => updateUserDetails({ firstName: name })} />
      </FullScreen.Body>
    </FullScreen>
  );
}

const name = string().required('validations.required').noEmoji('validations.invalidSymbol');
const schema = object({ firstName: name, lastName: name });

function Form() {
  const dispatch = useDispatch();
  const { firstName, lastName } = useAppSelector(selectUserData);
  const form = useForm({
    values: { firstName, lastName, close: false },
    schema,
    chain: ['firstName', 'lastName'],
    save: ({ close: _, ...names }) => updateUserDetails(names),
    onSaved: (_, { close }) => close && NavigationService.pop(),
    fieldErrors: { [RemoteErrorCode.INVALID_POSTCODE]: 'lastName' },
  });
  const snackbar = useSnackbar([userErrors]);
  useLeaveGuard(form.dirty, { blocked: form.busy });
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title="Form" />
      <FullScreen.Body>
        <TextField autoTrim label="First name" {...form.field('firstName')} />
        <TextField autoTrim label="Last name" {...form.field('lastName')} />
        <Menu.SwitchItem label="Close when saved" {...form.field('close')} />
        <Button onPress={() => dispatch(setUserDetails({ firstName: 'Remote', lastName: 'Change' }))}>
          Change in the store
        </Button>
        <Button onPress={() => open('SignedOut')}>Sign out</Button>
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const askToCancel = () => confirmAction({ title: 'Cancel the wizard', confirmLabel: 'yes', cancelLabel: 'no' });

function Pin() {
  const form = useForm({ values: { pin: '', repeat: '' }, chain: ['pin', 'repeat'], onSubmit: () => open('Accept') });
  return (
    <WizardStep title="Step 1" icon="arrow-left" ask={askToCancel}>
      <FullScreen.Body>
        <PinInputField label="PIN" {...form.field('pin')} />
        <PinInputField label="Repeat" {...form.field('repeat')} />
        <Button onPress={form.reset}>Reset</Button>
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} disabled={!form.values.repeat} />
      </FullScreen.Footer>
    </WizardStep>
  );
}

function Accept() {
  const form = useForm({ values: { accepted: false }, onSubmit: () => open('Start') });
  return (
    <WizardStep title="Step 2" ask={askToCancel}>
      <FullScreen.Body>
        <FormikCheckbox accessibilityLabel="Accept" {...form.field('accepted')} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <WizardButtons form={form} disabled={!form.values.accepted}>
          Finish
        </WizardButtons>
      </FullScreen.Footer>
    </WizardStep>
  );
}

function BackButton() {
  useBackButton(() => showSnackbar('Back button taken over'));
  return (
    <FullScreen {...useSnackbar()}>
      <FullScreen.Header title="Back button" />
      <FullScreen.Body>
        <Button onPress={() => open('Form')}>Cover</Button>
      </FullScreen.Body>
    </FullScreen>
  );
}

const SignedOut = () => <Typography>Signed out</Typography>;

const Wizard = stack(routes({ Pin, Accept }));
export const Tree = topSwitch(routes({ SignedIn: stack(routes({ Start, Form, BackButton, Wizard })), SignedOut }));
