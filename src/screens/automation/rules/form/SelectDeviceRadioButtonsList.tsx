import { List } from '#/components/List';
import { useTexts } from '#/core/i18n';
import { useLocalizedDeviceName } from '#/homes/hooks';
import { DeviceSections, type DeviceSectionsProps } from '../../shared/DeviceSections';
import type { DeviceSummary } from '../../shared/selectors';

type Props = DeviceSectionsProps<DeviceSummary> & {
  selectedDeviceId?: string;
  useIOModuleOutput1NameAsDeviceName?: boolean;
  onChange: (deviceId: string) => void;
};

export function SelectDeviceRadioButtonsList({
  selectedDeviceId,
  useIOModuleOutput1NameAsDeviceName: byOutputName,
  onChange,
  ...list
}: Props) {
  const t = useTexts();
  const nameOf = useLocalizedDeviceName();
  return (
    <DeviceSections
      {...list}
      renderDevice={({ id, name, modelId, manualName, outputName }) => (
        <List.RadioButtonGroupSection value={selectedDeviceId} onValueChange={onChange}>
          <List.Item
            itemKey={id}
            primaryText={
              byOutputName ? outputName || t('ioModule.widget.output1') : (nameOf(name, modelId, manualName) ?? name)
            }
            numberOfLines={2}
            withArrow={false}
            onPress={onChange}
          />
        </List.RadioButtonGroupSection>
      )}
    />
  );
}
