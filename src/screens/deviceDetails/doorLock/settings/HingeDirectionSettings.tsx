import { View } from 'react-native';
import { FullScreen } from '#/components/FullScreen';
import { RadioButton } from '#/components/RadioButton';
import { SaveButton } from '#/components/SaveButton';
import { BaseSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { useForm } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { findDevice, useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { commandErrors } from '#/homes/errorSources';
import { selectDeviceId, updateSettings } from '../state';
import { HingePicture } from './HingePicture';

const texts = 'screens.deviceDetails.doorLock.settings.hingeDirection';
const sides = ['right', 'left'] as const;

export function HingeDirectionSettings() {
  const t = useTexts();
  const stored = useAppSelector((root): (typeof sides)[number] =>
    findDevice(root, selectDeviceId(root) ?? '')?.settings?.hingemode === true ? 'left' : 'right',
  );
  const form = useForm({
    values: { hingeDirection: stored },
    save: ({ hingeDirection }) => updateSettings({ hingemode: hingeDirection === 'left' }),
  });
  const snackbar = useSnackbar([commandErrors]);
  useLeaveGuard(form.dirty);

  const { hingeDirection } = form.values;
  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body>
        <Typography>{t(`${texts}.currentlySetDirectionDescription`)}</Typography>
        <BaseSpacer />
        <View role="radiogroup">
          {sides.map((side) => (
            <RadioButton
              key={side}
              value={side}
              label={t(`${texts}.${side}`)}
              checked={side === hingeDirection}
              onCheck={() => form.setValues({ hingeDirection: side })}
            />
          ))}
        </View>
        <BaseSpacer />
        <Typography colorVariant="secondaryText">{t(`${texts}.viewPointInfo`)}</Typography>
        <BaseSpacer />
        <HingePicture side={hingeDirection} />
      </FullScreen.Body>
      <FullScreen.Footer>
        <SaveButton form={form} />
      </FullScreen.Footer>
    </FullScreen>
  );
}
