import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { linkColour } from '#/components/theme/marks';
import { type TextRun, type TextTag, textRuns } from '#/core/i18n';
import { openLink } from '#/core/utils/openLink';
import { injectFontFamily } from './injectFontFamily';

const styles: Record<TextTag, TextStyle> = {
  b: { fontWeight: '500' },
  u: { textDecorationLine: 'underline' },
  i: { fontStyle: 'italic' },
  primaryBold: { fontWeight: 'bold', color: readable(Colors.primary) },
  link: { color: linkColour, textDecorationLine: 'underline' },
};
const isKnown = (tag: string): tag is TextTag => Object.hasOwn(styles, tag);

/** Renders inline tags as nested `Text` elements; null for empty text. With `url`, every tagged run is a link. */
export const formatText = (text: string, url?: string) => formatRuns(textRuns(text), url);

/** The same for a text that is already split, e.g. so that inserted names are not parsed for tags. */
export function formatRuns(runs: readonly TextRun[], url?: string): ReactNode[] | null {
  const nodes = runs.map(({ text: content, tag }, index) => {
    if (!tag) return content;
    if (!isKnown(tag) && !url) return `<${tag}>${content}</${tag}>`;
    const style = isKnown(tag) ? styles[tag] : undefined;
    return (
      <Text
        key={index}
        allowFontScaling={false}
        // Without its own weight a run inherits the font family.
        style={style?.fontWeight ? injectFontFamily(style) : style}
        {...(url && { accessibilityRole: 'link' as const, onPress: () => openLink(url) })}
      >
        {content}
      </Text>
    );
  });
  return nodes.length ? nodes : null;
}
