import * as Location from 'expo-location';

export type Position = { latitude: number; longitude: number };
export type PositionFacility = {
  /** Prompts if needed; resolves with whether permission is granted. */
  requestPermission(): Promise<boolean>;
  /** Rejects if permission is denied, or after `timeout` milliseconds. */
  current(options: { timeout: number; maximumAge: number }): Promise<Position>;
};

async function requestPermission() {
  return (await Location.requestForegroundPermissionsAsync()).granted;
}

async function read(maximumAge: number) {
  const known = await Location.getLastKnownPositionAsync({ maxAge: maximumAge }).catch(() => null);
  const { latitude, longitude } = (known ?? (await Location.getCurrentPositionAsync())).coords;
  return { latitude, longitude };
}

export const position: PositionFacility = {
  requestPermission,
  async current({ timeout, maximumAge }) {
    if (!(await requestPermission())) throw new Error('The position may not be read');
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, fail) => {
      timer = setTimeout(() => fail(new Error('No position in time')), timeout);
    });
    return Promise.race([read(maximumAge), late]).finally(() => clearTimeout(timer));
  },
};
