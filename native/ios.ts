import { type ConfigPlugin, withAppDelegate, withInfoPlist } from 'expo/config-plugins';

/** expo-task-manager adds the background mode "fetch", but the app runs its task on Android only. */
export const withoutBackgroundFetch: ConfigPlugin = (config) =>
  withInfoPlist(config, (change) => {
    const modes = (change.modResults.UIBackgroundModes ?? []) as string[];
    const others = modes.filter((mode) => mode !== 'fetch');
    change.modResults.UIBackgroundModes = others.length ? others : undefined;
    return change;
  });

/**
 * By default iOS writes requests and responses, with the passwords and codes in them, to an unencrypted database. The
 * cache is replaced before React Native starts, since a URL session keeps the cache that it was created with.
 */
export const withoutUrlCache: ConfigPlugin = (config) =>
  withAppDelegate(config, (change) => {
    const emptyCache = 'URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0, directory: nil)';
    const { contents } = change.modResults;
    const firstLine = 'let delegate = ReactNativeDelegate()';
    if (!contents.includes(firstLine)) throw new Error("The template's AppDelegate has changed");
    if (!contents.includes(emptyCache))
      change.modResults.contents = contents.replace(firstLine, `${emptyCache}\n    ${firstLine}`);
    return change;
  });
