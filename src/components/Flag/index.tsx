import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { loadFlags } from '#/core/countries';

type Flags = Awaited<ReturnType<typeof loadFlags>>;
let loaded: Flags | undefined;

/** A country's flag. The images load on demand. */
export function Flag({ code, width = 20, height = 15 }: { code?: string; width?: number; height?: number }) {
  const [flags, setFlags] = useState(loaded);
  useEffect(() => {
    if (flags) return;
    let mounted = true;
    loadFlags().then(
      (all) => {
        loaded = all;
        if (mounted) setFlags(all);
      },
      () => {
        // The flag is decorative: the dialling code next to it is enough.
      },
    );
    return () => {
      mounted = false;
    };
  }, [flags]);
  const picture = code && flags?.[code];
  return (
    <View aria-hidden style={{ width, height }}>
      {picture && <SvgXml xml={picture} width={width} height={height} />}
    </View>
  );
}
