import { useState } from 'react';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { selectSelectedLocationId } from '#/homes/selectors';
import { useGroupedDevices } from '../../shared/DeviceSections';
import { type DeviceSummary, selectDeviceSummaries } from '../../shared/selectors';
import { type ChoicePosition, ChoiceStep } from './ChoiceStep';
import { Description } from './Description';
import { type Preselect, preselectedId } from './preselection';
import { SelectDeviceRadioButtonsList } from './SelectDeviceRadioButtonsList';

type Props = {
  title: string;
  description: string;
  position?: ChoicePosition;
  offers: (device: DeviceSummary) => boolean;
  preselect?: Preselect;
  /** The rule's present device, which may stand in another room; '' is none. Replaces `preselect`. */
  currentId?: string;
  useIOModuleOutput1NameAsDeviceName?: boolean;
  disabled?: boolean;
  onNext: (deviceId: string) => void;
};

/** The step that picks one device, among those of the room that is selected on the dashboard. */
export function DeviceChoice({
  description,
  offers,
  preselect = 'first',
  currentId,
  useIOModuleOutput1NameAsDeviceName: byOutputName,
  disabled = false,
  onNext,
  ...step
}: Props) {
  const t = useTexts();
  const roomId = useAppSelector(selectSelectedLocationId);
  const devices = useAppSelector(selectDeviceSummaries);
  const candidates = devices.filter((device) => offers(device) && (!roomId || device.locationId === roomId));
  const groupedDevices = useGroupedDevices(candidates);
  const [chosenId, setChosenId] = useState(() => currentId ?? preselectedId(candidates, groupedDevices, preselect));
  const chosen = chosenId !== '' && (chosenId === currentId || candidates.some(({ id }) => id === chosenId));

  return (
    <ChoiceStep {...step} disabled={disabled || !chosen} onNext={() => onNext(chosenId)}>
      <SelectDeviceRadioButtonsList
        header={<Description>{description}</Description>}
        emptyText={t('screens.automation.groupConfiguration.noComponentsAvailable')}
        groupedDevices={groupedDevices}
        selectedDeviceId={chosenId}
        useIOModuleOutput1NameAsDeviceName={byOutputName}
        onChange={setChosenId}
      />
    </ChoiceStep>
  );
}
