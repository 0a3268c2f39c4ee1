import { DeviceStatusSwitch } from '#/components/DeviceStatusSwitch';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { List } from '#/components/List';
import { primaryMark } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { useLocalizedDeviceName } from '#/homes/hooks';
import type { RuleAction } from '#/homes/records';
import { DeviceSections, type DeviceSectionsProps, useGroupedDevices } from '../../shared/DeviceSections';
import { type DeviceSummary, selectDeviceSummaries } from '../../shared/selectors';
import { isSwitchable, ruleEngineActionsOf } from '../capabilities';
import { changeSelection, getDeviceSelection, toActions } from './selection';

type Props = Pick<DeviceSectionsProps<DeviceSummary>, 'header' | 'footer'> & {
  actions: readonly RuleAction[];
  onChange: (actions: RuleAction[]) => void;
  editable?: boolean;
};

/** Every switchable feature of the home, each with an off and an on button. */
export function SelectDeviceList({ actions, onChange, editable = true, ...list }: Props) {
  const t = useTexts();
  const nameOf = useLocalizedDeviceName();
  const devices = useAppSelector(selectDeviceSummaries).filter(isSwitchable);
  const groupedDevices = useGroupedDevices(devices);
  const selection = getDeviceSelection(devices, actions);

  const renderDevice = ({ id, name, modelId, manualName }: DeviceSummary) => {
    const deviceName = nameOf(name, modelId, manualName);
    const rows = ruleEngineActionsOf({ modelId }).map(({ feature, name: outlet }) => {
      const outletName = outlet && t(outlet.key, { outletNumber: outlet.outletNumber });
      return (
        <List.Item
          key={feature}
          testID={`RuleDevice-${id}-${feature}`}
          primaryText={deviceName}
          numberOfLines={2}
          secondaryText={outletName}
          leftImageComponent={<DeviceTypeIcon model={modelId} size={22} color={primaryMark} />}
          rightIconComponent={
            <DeviceStatusSwitch
              allowUnselect
              subject={outletName ? `${deviceName}, ${outletName}` : deviceName}
              value={selection.find((entry) => entry.id === id && entry.feature === feature)?.status}
              disabled={!editable}
              onChange={(value) => onChange(toActions(changeSelection(selection, { id, feature, value })))}
            />
          }
        />
      );
    });
    return <>{rows}</>;
  };
  return <DeviceSections {...list} groupedDevices={groupedDevices} renderDevice={renderDevice} />;
}
