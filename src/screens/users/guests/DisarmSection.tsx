import { useState } from 'react';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { AssistiveText } from '#/components/Menu/styles';
import { SectionInfo } from '#/components/SectionInfo';
import { DeviceAccessMethodType } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { type DoorLockUser, updateUserAccess } from '#/screens/deviceDetails/doorLock/state';
import { checkGatewayOnline } from './guest';

const texts = 'screens.settings.guestUserDetails.doorAccess';
const { PIN, TAG } = DeviceAccessMethodType;

type Props = {
  /** Undefined until the lock's users are loaded. */
  user: DoorLockUser | undefined;
  rootLocationId: string;
};

function hintOf({ hasAlarmPin, accessTypes }: DoorLockUser) {
  if (!hasAlarmPin) return `${texts}.accessDisarmsLocationNoAlarmPinInfo` as const;
  return accessTypes.length === 0 && (`${texts}.accessDisarmsLocationNoDoorAccessInfo` as const);
}

/** The switch that makes a guest's code or tag on the held lock disarm the home too. */
export function DisarmSection({ user, rootLocationId }: Props) {
  const t = useTexts();
  const update = useRequest();
  const [sent, setSent] = useState(false);
  const value = update.busy ? sent : Boolean(user?.partOfAlarmSystem);
  const possible = user?.hasAlarmPin && user.accessTypes.some((type) => type === PIN || type === TAG);
  const hint = user && !value && hintOf(user);

  function change(partOfAlarmSystem: boolean) {
    if (!user || !checkGatewayOnline(rootLocationId)) return;
    setSent(partOfAlarmSystem);
    update.send(updateUserAccess({ userId: user.id, partOfAlarmSystem, rootLocationId }));
  }

  return (
    <Menu.Section
      title={t(`${texts}.accessDisarmsLocationSectionTitle`)}
      rightComponent={
        <SectionInfo title={t(`${texts}.accessDisarmsInfo.title`)}>
          <InfoSection description={t(`${texts}.accessDisarmsInfo.message`)} />
        </SectionInfo>
      }
    >
      <Menu.SwitchItem
        label={t(`${texts}.accessDisarmsLocationLabel`)}
        value={value}
        disabled={!possible || update.busy}
        onChange={change}
      />
      {hint && <AssistiveText>{t(hint)}</AssistiveText>}
    </Menu.Section>
  );
}
