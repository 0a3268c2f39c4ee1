export { Colors } from './colors';
export { Metrics } from './metrics';
export { NativeThemeIOS } from './nativeThemeIOS';
export { PaperTheme } from './paperTheme';
