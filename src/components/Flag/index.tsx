import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { loadFlags } from '#/core/countries';

type Flags = Awaited<ReturnType<typeof loadFlags>>;
let loaded: Flags | undefined;

const width = 20;
const height = 15;

/** A country's flag, as soon as the pictures are there. */
export function Flag({ code }: { code?: string }) {
  const [flags, setFlags] = useState(loaded);
  useEffect(() => {
    if (flags) return;
    let here = true;
    loadFlags().then(
      (all) => {
        loaded = all;
        if (here) setFlags(all);
      },
      () => {
        // The dialling code beside it tells enough.
      },
    );
    return () => {
      here = false;
    };
  }, [flags]);
  const picture = code && flags?.[code];
  return (
    <View aria-hidden style={{ width, height }}>
      {picture && <SvgXml xml={picture} width={width} height={height} />}
    </View>
  );
}
