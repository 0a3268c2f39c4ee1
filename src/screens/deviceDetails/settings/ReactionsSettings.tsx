import { FullScreen } from '#/components/FullScreen';
import { SaveButton } from '#/components/SaveButton';
import { useForm } from '#/core/forms/useForm';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { homeErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import { AlarmReactionSection } from './AlarmReactionSection';
import { reactionsOf, saveReactions } from './sensorSettings';

export function ReactionsSettings({ route }: ScreenProps<'Advanced'>) {
  const device = useDevice(route.params!.id);
  const form = useForm({
    values: reactionsOf(device),
    save: (reactions) => device && saveReactions(device, reactions),
  });
  const snackbar = useSnackbar([homeErrors]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Body noPadding>
        <AlarmReactionSection field={form.field} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton testID="SaveButton" form={form} disabled={!device} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
