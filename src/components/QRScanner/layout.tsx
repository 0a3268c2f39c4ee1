import { Image, type ImageProps, Pressable, type PressableProps, StyleSheet } from 'react-native';
import { styledView } from '#/components/FormLayout';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';

const { baseMargin, screenWidth } = Metrics;

/** Body of a scanner screen. */
export const Container = styledView({ flex: 1, paddingHorizontal: baseMargin, paddingBottom: baseMargin });
export const CameraContainer = styledView({
  flex: 1,
  maxHeight: screenWidth,
  overflow: 'hidden',
  backgroundColor: '#000',
});

/** Row under the camera: instructions and an example image. */
export const DescriptionContainer = styledView({ flexDirection: 'row', alignItems: 'flex-start', padding: baseMargin });
export const DescriptionTextContainer = styledView({ flex: 1 });
export const Header = ({ style, ...rest }: TypographyProps) => (
  <Typography role="heading" {...rest} style={[styles.header, style]} />
);
export const Description = ({ style, ...rest }: TypographyProps) => (
  <Typography {...rest} style={[styles.description, style]} />
);
export const DescriptionImage = ({ style, ...rest }: ImageProps) => <Image {...rest} style={[styles.image, style]} />;

export type LinkTextProps = Omit<PressableProps, 'children' | 'style'> & { children: string };
/** Link to an alternative to scanning. */
export const LinkText = ({ children, ...rest }: LinkTextProps) => (
  <Pressable
    role="button"
    hitSlop={{ top: 10 }}
    {...rest}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Typography style={styles.linkText}>{children}</Typography>
  </Pressable>
);

const ScannerMessageContainer = styledView({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: baseMargin,
  backgroundColor: '#fff',
});
const ScannerMessageText = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.message, style]} />
);

/** Message shown in place of the camera preview. */
export function Placeholder({ message }: { message: TextKey }) {
  const t = useTexts();
  return (
    <ScannerMessageContainer>
      <ScannerMessageText>{t(message)}</ScannerMessageText>
    </ScannerMessageContainer>
  );
}

const styles = StyleSheet.create({
  header: { fontSize: 16, lineHeight: 20, fontWeight: '500' },
  description: { marginTop: 6, fontSize: 14, lineHeight: 20, color: Colors.qrScannerDescription },
  image: { width: 64, height: 64, marginTop: 4, marginLeft: baseMargin },
  link: { alignSelf: 'flex-start', padding: baseMargin, paddingTop: 0 },
  pressed: { opacity: 0.5 },
  linkText: { fontSize: 14, lineHeight: 18, color: primaryMark },
  message: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
