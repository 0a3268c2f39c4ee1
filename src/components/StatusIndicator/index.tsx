import { View, type ViewProps } from 'react-native';
import { Colors } from '#/components/theme/colors';

const { online, offline } = Colors.deviceStatusIndicator;

/** A small glowing dot: online or offline. */
export function StatusIndicator({ positive, style, ...rest }: ViewProps & { positive: boolean }) {
  const colour = positive ? online : offline;
  return (
    <View
      {...rest}
      style={[
        {
          width: 6,
          height: 6,
          borderRadius: 3,
          backgroundColor: colour,
          shadowColor: colour,
          shadowOffset: { width: 0, height: 0 },
          shadowRadius: 1,
          shadowOpacity: 1,
          elevation: 4,
        },
        style,
      ]}
    />
  );
}
