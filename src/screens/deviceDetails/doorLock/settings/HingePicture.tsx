import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { primaryMark } from '#/components/theme/marks';

/** A door with its hinges highlighted. Drawn hinged on the left, and mirrored for the right. */
export const HingePicture = ({ side }: { side: 'left' | 'right' }) => (
  <View aria-hidden style={[styles.frame, side === 'right' && styles.mirrored]}>
    <Svg width="100%" height="100%" viewBox="0 0 200 300">
      <Rect x={26} y={10} width={148} height={280} rx={3} fill="#d9dde1" />
      <Rect x={36} y={20} width={128} height={270} fill="#f7f8f9" stroke="#b4bbc2" />
      <Path d="M64 42h64v84H64zM64 184h64v84H64z" fill="none" stroke="#d9dde1" strokeWidth={2} />
      <Rect x={141} y={126} width={15} height={52} rx={5} fill="#3b4249" />
      <Circle cx={148.5} cy={137} r={3} fill="#d9dde1" />
      <Path d="M149 164h-27" stroke="#8a939b" strokeWidth={6} strokeLinecap="round" />
      <Path d="M4 290h192" stroke="#b4bbc2" strokeWidth={2} strokeLinecap="round" />
      {[62, 155, 248].map((y) => (
        <G key={y} fill={primaryMark}>
          <Circle cx={36} cy={y} r={20} opacity={0.16} />
          <Rect x={32} y={y - 12} width={8} height={24} rx={3} />
        </G>
      ))}
    </Svg>
  </View>
);

const styles = StyleSheet.create({ frame: { height: 300 }, mirrored: { transform: [{ scaleX: -1 }] } });
