import { Fragment } from 'react';
import { ErrorBoundary } from '#/components/ErrorBoundary';
import { findDevice, useAppSelector } from '#/core/store/rootState';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { WidgetType } from '#/homes/locations/widgets';
import { selectHome } from '#/homes/selectors';
import { AlarmWidget } from '../alarm/AlarmWidget';
import type { Row, WidgetDescriptor } from '../pages/descriptors';
import { Infobar, SmartAdvice } from './advice';
import { AubrelLastMovementWidget, AubrelTemperatureWidget, AubrelWidget } from './aubrel';
import { Group, Scene, TemperatureRule } from './automation';
import { AMSDevice, Separator } from './commonDoors';
import { DeviceTile } from './devices/DeviceTile';
import { AccessManagementSystem, EzvizService, Gateway } from './services';
import { Widget } from './Widget';

function tileOf(tile: WidgetDescriptor) {
  switch (tile.type) {
    case WidgetType.DEVICE:
    case WidgetType.IO_MODULE:
      return tile.widget && <DeviceTile {...tile} widget={tile.widget} />;
    case WidgetType.ALARM:
      return <AlarmWidget />;
    case WidgetType.GATEWAY:
      return <Gateway />;
    case WidgetType.ACCESS_MANAGEMENT_SYSTEM:
      return <AccessManagementSystem />;
    case WidgetType.EZVIZ_SERVICE:
      return <EzvizService />;
    case WidgetType.TEMPERATURE_RULE:
      return <TemperatureRule {...tile} />;
    case WidgetType.GROUP:
      return <Group {...tile} />;
    case WidgetType.SCENE:
      return <Scene {...tile} />;
    case WidgetType.AUBREL:
      return <AubrelWidget />;
    case WidgetType.AUBREL_MOVEMENT:
      return <AubrelLastMovementWidget {...tile} />;
    case WidgetType.AUBREL_TEMPERATURE:
      return <AubrelTemperatureWidget {...tile} />;
    case WidgetType.SMART_ADVICE:
      return <SmartAdvice {...tile} />;
    case WidgetType.INFOBAR:
      return <Infobar {...tile} />;
    case WidgetType.SEPARATOR:
      return <Separator />;
    case WidgetType.AMS_DEVICE: {
      const { name, address, deviceId, accessPointId } = tile;
      if (!name || !address || !deviceId || !accessPointId) return <Widget />;
      return <AMSDevice {...tile} {...{ name, address, deviceId, accessPointId }} />;
    }
    default:
      return <Widget />;
  }
}

/** Leaves the place of a failed tile empty until its device, or else the home or keychain, has changed. */
function FailedTile({ tile, retry }: { tile: WidgetDescriptor; retry: () => void }) {
  const data = useAppSelector((root) =>
    'deviceId' in tile && tile.deviceId ? findDevice(root, tile.deviceId) : (selectHome(root) ?? root.keychain),
  );
  useDidMountEffect(retry, [data, tile]);
  return <Widget large={tile.large} />;
}

/**
 * The key includes the tile's identity, so that a running command does not pass to the next tile in that slot. The alarm
 * tile has no error boundary: without it, the home cannot be disarmed here.
 */
export function renderWidget({ key, ...tile }: Row[number]) {
  const content = tileOf(tile);
  return (
    <Fragment key={`${key} ${tile.testID}`}>
      {tile.type === WidgetType.ALARM ? (
        content
      ) : (
        <ErrorBoundary fallback={(retry) => <FailedTile tile={tile} retry={retry} />}>{content}</ErrorBoundary>
      )}
    </Fragment>
  );
}
