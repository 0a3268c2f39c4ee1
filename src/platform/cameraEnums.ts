// Values in the camera SDK's device records. Each maps names to numbers and back.

function twoWay<const Members extends Record<string, number>>(members: Members) {
  const names = Object.fromEntries(Object.entries(members).map(([name, value]) => [value, name]));
  return { ...members, ...names } as Members & Record<number, keyof Members | undefined>;
}

export const EzvizCameraShareStatus = twoWay({ UNSHARED: 0, SHARER: 1, RECEIVER: 2 });
export const EzvizCameraVideoLevel = twoWay({ FLUENT: 0, SD: 1, HD: 2, ULTRA_HD: 3 });
export const EzvizDeviceDefence = twoWay({ DISARMED_OR_SLEEPING: 0, ARMED: 1, AT_HOME: 8, LEAVING_HOME: 16 });
export const EzvizDeviceTwoWayAudioSupport = twoWay({ NOT_SUPPORTED: 0, FULL_DUPLEX: 1, HALF_DUPLEX: 2 });
export const EzvizDeviceStatus = twoWay({ ONLINE: 1, OFFLINE: 2 });
