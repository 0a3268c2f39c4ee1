import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Metrics } from '#/components/theme/metrics';

const finder = (x: number, y: number) => `M${x} ${y}h7v7h-7zm1 1v5h5v-5zm1 1h3v3h-3z`;
const modules =
  'M8 0h1v3H8zm2 1h1v4h-1zM8 5h2v2H8zM0 8h3v1H0zm4 0h2v3H4zm-3 2h2v1H1zm6-1h3v2H7zm4-2h2v2h-2zm3 1h2v2h-2zm3 0h2v1h-2z' +
  'M8 12h2v2H8zm3-1h2v4h-2zm4 0h4v2h-4zM8 16h2v3H8zm6-2h2v2h-2zm-3 3h4v2h-4zm6-2h2v4h-2z';
const path = finder(0, 0) + finder(12, 0) + finder(0, 12) + modules;

/** Shows what a QR code looks like; it encodes nothing. */
export const CodePicture = () => (
  <View aria-hidden style={styles.frame}>
    <Svg width={56} height={56} viewBox="0 0 19 19">
      <Path d={path} fill="#2b323c" fillRule="evenodd" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ frame: { marginTop: Metrics.tinyMargin, marginLeft: Metrics.baseMargin } });
