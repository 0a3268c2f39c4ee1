import WheelPicker from '@quidone/react-native-wheel-picker';
import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { NativeThemeIOS } from '#/components/theme/nativeThemeIOS';

type DrumProps = {
  items: readonly { value: string | number; label: string }[];
  index: number;
  onPass: (index: number) => void;
  onSettle: (index: number) => void;
};

const itemHeight = NativeThemeIOS.pickerItemHeight;

/** The scrolling part of `Wheel`. */
export function Drum({ items, index, onPass, onSettle }: DrumProps) {
  const container = useRef<View>(null);
  const [initialOffset] = useState(index * itemHeight);
  // React Native Web ignores `contentOffset`, so scroll to the initial item before the first paint.
  useLayoutEffect(() => {
    if (Platform.OS !== 'web') return;
    const list = (container.current as unknown as HTMLElement).firstElementChild?.firstElementChild;
    if (list) list.scrollTop = initialOffset;
  }, [initialOffset]);
  return (
    // TalkBack would stop at every item: the wheel around them speaks the chosen one.
    <View ref={container} aria-hidden>
      <WheelPicker
        data={items}
        value={items[index]?.value}
        itemHeight={itemHeight}
        enableScrollByTapOnItem
        onValueChanging={(event) => onPass(event.index)}
        onValueChanged={(event) => onSettle(event.index)}
        // The library's own text grows with the system's font size, out of its row.
        renderItem={({ item }) => (
          <Typography verbatim style={styles.item}>
            {item.label}
          </Typography>
        )}
        width="100%"
      />
    </View>
  );
}

const styles = StyleSheet.create({ item: { fontSize: 20, lineHeight: itemHeight, textAlign: 'center' } });
