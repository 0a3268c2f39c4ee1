import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { type TextTag, textRuns } from '#/core/i18n';
import { links } from '#/platform/links';
import { injectFontFamily } from './injectFontFamily';

const styles: Record<TextTag, TextStyle> = {
  b: { fontWeight: '500' },
  u: { textDecorationLine: 'underline' },
  i: { fontStyle: 'italic' },
  primaryBold: { fontWeight: 'bold', color: Colors.primary },
  link: { color: Colors.auxiliaryLight, textDecorationLine: 'underline' },
};
const isKnown = (tag: string): tag is TextTag => Object.hasOwn(styles, tag);

async function open(url: string) {
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch {
    // The text stays readable; there is nothing else to offer.
  }
}

/**
 * The runs of a text with inline tags, to be placed inside a text component; null when there is nothing to show. With
 * an address, every tagged run opens it.
 */
export function formatText(text: string, url?: string): ReactNode[] | null {
  const runs = textRuns(text).map(({ text: content, tag }, at) => {
    if (!tag) return content;
    if (!isKnown(tag) && !url) return `<${tag}>${content}</${tag}>`;
    const style = isKnown(tag) ? styles[tag] : undefined;
    return (
      <Text
        key={at}
        allowFontScaling={false}
        // A run that keeps the weight around it keeps the face, too.
        style={style?.fontWeight ? injectFontFamily(style) : style}
        {...(url && { accessibilityRole: 'link' as const, onPress: () => open(url) })}
      >
        {content}
      </Text>
    );
  });
  return runs.length ? runs : null;
}
