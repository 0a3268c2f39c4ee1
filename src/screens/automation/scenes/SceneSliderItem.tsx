import { useState } from 'react';
import { Level } from '#/components/ColorSlider';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { Menu } from '#/components/Menu';
import { Colors } from '#/components/theme/colors';
import { useTexts } from '#/core/i18n';
import { SliderCaption } from '../shared/SliderCaption';
import { DialogHeading } from './DialogHeading';

const texts = 'screens.automation.sceneConfiguration';

type Props = { value?: number | null; title?: string; deviceModel?: string; onChange: (value: number) => void };

/** A row with a brightness, which opens a slider in a dialog. */
export function SceneSliderItem({ value, title, deviceModel, onChange }: Props) {
  const t = useTexts();
  const label = t(`${texts}.deviceItemBrightnessLabel`);
  // The slider gets only `initial`: a report from the device must not move the thumb under the finger.
  const [dialog, setDialog] = useState({ open: false, initial: 0, current: 0 });
  const open = () => setDialog({ open: true, initial: value ?? 0, current: value ?? 0 });
  const close = () => setDialog({ ...dialog, open: false, initial: dialog.current });
  const slide = (current: number) => setDialog((previous) => ({ ...previous, current }));
  function confirm() {
    onChange(dialog.current);
    close();
  }

  return (
    <>
      <Menu.Item
        withArrow
        label={label}
        value={`${value ?? '--'}%`}
        valueContainerStyle={{ flex: undefined }}
        onPress={open}
      />
      <Dialog
        visible={dialog.open}
        onDismiss={close}
        label={title}
        actions={
          <DialogButtons onCancel={close} cancelProps={{ mode: 'outlined' }} onPress={confirm}>
            {t(`${texts}.setValueButtonLabel`)}
          </DialogButtons>
        }
      >
        <DialogHeading
          icon={deviceModel ? <DeviceTypeIcon model={deviceModel} size={24} color={Colors.primaryIcon} /> : undefined}
          title={title}
        />
        <SliderCaption label={label} value={`${dialog.current}%`} />
        <Level label={label} value={dialog.initial} onChange={slide} onSlidingComplete={slide} />
      </Dialog>
    </>
  );
}
