/*
 * Draws one service of the list: the entry says what it is, whether it is active and what a tap
 * does, and this component adds the logo, texts and progress. Only the arc row depends on the
 * store beyond that.
 */
import type { ImageSourcePropType } from 'react-native';
import access from '#/assets/services/access.png';
import alarmCentre from '#/assets/services/alarm-centre.png';
import ustrel from '#/assets/services/alarm-centre-ustrel.png';
import zibb from '#/assets/services/alarm-centre-zibb.png';
import aubrel from '#/assets/services/aubrel.png';
import cameras from '#/assets/services/cameras.png';
import liveMonitoring from '#/assets/services/live-monitoring.png';
import onlineStore from '#/assets/services/online-store.png';
import remoteConnection from '#/assets/services/remote-connection.png';
import retailer from '#/assets/services/retailer.png';
import shop from '#/assets/services/shop.png';
import { Menu } from '#/components/Menu';
import { EditionConfig, type Env } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import type { Entry, EntryKey } from './entries';

const texts = 'screens.services.list';

/**
 * Editions with an arc logo of their own; the rest fall back to the general one. In 'zibb' the row
 * shows the `zibb` image, in 'varnik' `alarmCentre`.
 */
const alarmCentres: Partial<Record<Env, ImageSourcePropType>> = { zibb, ustrel };
/**
 * The Record type demands an item for each key, so a new service fails type checking until it is
 * added here. An empty object means no logo.
 */
const looks: Record<EntryKey, { logo?: ImageSourcePropType; fullSizeLogo?: true }> = {
  remoteConnection: { logo: remoteConnection, fullSizeLogo: true },
  onlineStore: { logo: onlineStore, fullSizeLogo: true },
  arc: { logo: alarmCentres[EditionConfig.env] ?? alarmCentre },
  ustrelMyPages: { logo: ustrel },
  accessManagementSystem: { logo: access },
  ezviz: { logo: cameras },
  varnikNo: { logo: shop },
  movrasen: { logo: retailer },
  aubrel: { logo: aubrel },
  dorrant: {},
  liveMonitoring: { logo: liveMonitoring, fullSizeLogo: true },
};

export function ServiceRow({ entry: { key, active, onPress } }: { entry: Entry }) {
  const t = useTexts();
  // For the other rows this is false whatever the store holds, so progress in the arc area does
  // not render them again.
  const busy = useAppSelector(({ arc }) => key === 'arc' && arc.loading);
  const checking = useAppSelector(({ homes }) => key === 'arc' && homes.arc.loading);
  // An entry whose `active` is undefined shows no status, whereas false shows an inactive one.
  // `busy` also blocks taps, while a running status check only shows progress.
  return (
    <Menu.ServicesListItem
      testID={`Service-${key}`}
      {...looks[key]}
      primaryText={key === 'movrasen' ? 'Movrasen' : t(`${texts}.${key}`)}
      secondaryText={key === 'movrasen' ? t(`${texts}.movrasen.subtitle`) : undefined}
      activeStatusLabel={key === 'varnikNo' ? t(`${texts}.varnikNoStatusText`) : undefined}
      showStatus={active !== undefined}
      active={active}
      onPress={onPress}
      loading={busy || checking}
      disabled={busy}
    />
  );
}
