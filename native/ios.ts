import { type ConfigPlugin, withInfoPlist } from 'expo/config-plugins';

/** expo-task-manager adds the background mode "fetch", but the app runs its task on Android only. */
export const withoutBackgroundFetch: ConfigPlugin = (config) =>
  withInfoPlist(config, (change) => {
    const modes = (change.modResults.UIBackgroundModes ?? []) as string[];
    const others = modes.filter((mode) => mode !== 'fetch');
    change.modResults.UIBackgroundModes = others.length ? others : undefined;
    return change;
  });
