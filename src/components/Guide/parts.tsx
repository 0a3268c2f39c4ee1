import type { ReactElement, ReactNode } from 'react';
import { Children, cloneElement, Fragment, isValidElement } from 'react';
import {
  type ImageURISource,
  Image as Picture,
  type ImageProps as PictureProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
} from 'react-native';
import { Button } from '#/components/Button';
import { displayName } from '#/components/Frame/parts';
import { BaseSpacer } from '#/components/Spacer';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { markColour, whiteTextOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, type TextOptions, useTexts } from '#/core/i18n';
import { openLink } from '#/core/utils/openLink';

/** Key prefix and interpolation values of a page's texts. `Guide` injects both into its children. */
export type TextSource = { i18nKey?: string; i18nOptions?: TextOptions };

/** The prefix is built from the device, the guide and the page. */
const keyOf = (i18nKey: string | undefined, message: string) =>
  (i18nKey ? `${i18nKey}.${message}` : message) as TextKey;

export const GUIDE_WIDTH = Metrics.screenWidth - 2 * Metrics.doubleBaseMargin;
const PICTURE_HEIGHT = 150;

export const isKind = (kind: string, child: ReactNode): child is ReactElement<Record<string, unknown>> =>
  isValidElement(child) && displayName(child) === kind;

/** Limits an image's width, and its height to what it fills at that width. */
export function fitPicture(picture: ReactElement<Record<string, unknown>>, maxWidth: number) {
  const { source, maxHeight = PICTURE_HEIGHT } = picture.props as Partial<ImageProps>;
  // On the web a source carries its size itself.
  const size = typeof source === 'number' ? Picture.resolveAssetSource(source) : (source as ImageURISource | undefined);
  const filled = size?.width && size.height ? Math.ceil((maxWidth * size.height) / size.width) : maxHeight;
  return cloneElement(picture, { maxWidth, maxHeight: Math.min(maxHeight, filled) });
}

const InstructionText = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.text, style]} />
);

export type HeadingProps = TextSource & {
  message?: string;
  /** Second level. */
  h2?: boolean;
  center?: boolean;
  uppercase?: boolean;
  children?: ReactNode;
};
export function Heading({ message, i18nKey, h2, center, uppercase, children }: HeadingProps) {
  const t = useTexts();
  return (
    <Typography
      role="heading"
      style={[styles.heading, h2 && styles.h2, center && styles.center, uppercase && styles.uppercase]}
    >
      {message ? t(keyOf(i18nKey, message)) : children}
    </Typography>
  );
}
Heading.displayName = 'Heading';

export type ListItemProps = ViewProps &
  TextSource & {
    /** In a badge before the text. */
    number?: number | string;
    message?: string;
    /** The URL that the text's tagged parts open. */
    link?: string;
    center?: boolean;
    warning?: boolean;
    bold?: boolean;
    textStyle?: StyleProp<TextStyle>;
  };
export function ListItem({
  number,
  message,
  i18nKey,
  i18nOptions,
  link,
  center,
  warning,
  bold,
  textStyle,
  style,
  children,
  ...rest
}: ListItemProps) {
  const t = useTexts();
  return (
    <View {...rest} style={[styles.item, style]}>
      {Boolean(number) && (
        <View style={styles.badge}>
          <Typography style={styles.number}>{String(number)}</Typography>
        </View>
      )}
      <InstructionText
        link={link}
        style={[styles.grows, center && styles.center, warning && styles.warning, bold && styles.bold, textStyle]}
      >
        {message ? t(keyOf(i18nKey, message), i18nOptions) : children}
      </InstructionText>
    </View>
  );
}
ListItem.displayName = 'ListItem';

export type ImageProps = PictureProps & {
  maxHeight?: number;
  maxWidth?: number;
  /** Already translated. */
  caption?: string;
  captionPosition?: 'top' | 'bottom';
};
export function Image({ maxHeight, maxWidth, caption, captionPosition = 'bottom', style, ...rest }: ImageProps) {
  const words = caption && <InstructionText style={styles.caption}>{caption}</InstructionText>;
  return (
    <View style={styles.picture}>
      {captionPosition === 'top' && words}
      <Picture
        accessibilityLabel={caption}
        resizeMode="contain"
        {...rest}
        style={[{ width: '100%', maxWidth, height: maxHeight }, style]}
      />
      {captionPosition === 'bottom' && words}
    </View>
  );
}
Image.displayName = 'Image';

const Column = ({ children }: { children: ReactElement[] }) => (
  <View style={styles.column}>
    {children.map((child, index) => (
      <Fragment key={child.key}>
        {index > 0 && <BaseSpacer />}
        {child}
      </Fragment>
    ))}
  </View>
);

/** Texts at the left, pictures at the right. */
export function Section({ i18nKey, i18nOptions, children }: TextSource & { children?: ReactNode }) {
  const parts = Children.toArray(children);
  const texts = parts
    .filter((child) => isKind('ListItem', child))
    .map((item) => cloneElement(item, { i18nKey, i18nOptions }));
  const pictures = parts
    .filter((child) => isKind('Image', child))
    .map((picture) => fitPicture(picture, GUIDE_WIDTH / 2));
  return (
    <View style={styles.section}>
      {texts.length > 0 && <Column>{texts}</Column>}
      {pictures.length > 0 && <Column>{pictures}</Column>}
    </View>
  );
}

/** Pictures side by side, in cells of equal width. */
export function Row({ align = 'center', children }: { align?: 'center' | 'bottom'; children?: ReactNode }) {
  const pictures = Children.toArray(children).filter((child) => isKind('Image', child));
  return (
    <View style={[styles.section, { alignItems: align === 'bottom' ? 'flex-end' : 'center' }]}>
      {pictures.map((picture) => (
        <View key={picture.key} style={styles.grows}>
          {fitPicture(picture, GUIDE_WIDTH / pictures.length)}
        </View>
      ))}
    </View>
  );
}

/** Does nothing if the phone cannot open `link`. */
export const LinkButton = ({ label, link }: { label: string; link?: string }) => (
  <Button onPress={() => openLink(link)} style={styles.link}>
    {label}
  </Button>
);

const styles = StyleSheet.create({
  text: { fontSize: 12, lineHeight: 18 },
  center: { textAlign: 'center' },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  h2: { fontSize: 14, lineHeight: 20 },
  uppercase: { textTransform: 'uppercase' },
  item: { flexDirection: 'row' },
  badge: {
    width: 18,
    height: 18,
    borderRadius: 9,
    marginRight: Metrics.baseMargin,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.guideNumberBackground,
  },
  number: { fontSize: 10, lineHeight: 14, ...whiteTextOn(Colors.guideNumberBackground) },
  grows: { flex: 1 },
  warning: { color: markColour(Colors.primary, Colors.error) },
  bold: { fontSize: 14, fontWeight: '500', color: Colors.primaryText },
  picture: { alignItems: 'center' },
  caption: { textAlign: 'center', marginTop: Metrics.smallMargin },
  section: { flexDirection: 'row', gap: Metrics.baseMargin },
  link: { alignSelf: 'flex-end', maxWidth: '100%' },
  column: { flex: 1, justifyContent: 'center' },
});
