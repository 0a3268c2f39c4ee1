import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { ImageWithFallback } from '#/components/ImageWithFallback';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { type FoundFile, files } from '#/platform/files';

type InfoBarProps = ViewProps & { name: string; expandId: string; onExpand: () => void };

/** A camera's name and its buttons, under its picture or video. */
export function InfoBar({ name, expandId, onExpand, children, style }: InfoBarProps) {
  const t = useTexts();
  return (
    <View style={[styles.bar, style]}>
      <Typography verbatim numberOfLines={1} style={styles.name}>
        {name}
      </Typography>
      {children}
      <IconButton.MaterialCommunity
        testID={expandId}
        icon="arrow-expand"
        accessibilityLabel={t('accessibility.fullScreen')}
        onPress={onExpand}
      />
    </View>
  );
}

type Props = { name: string; preview?: FoundFile; onOpen: (fullScreen: boolean) => void };

export function CameraTile({ name, preview, onOpen }: Props) {
  const t = useTexts();
  const placeholder = (
    <Typography colorVariant="secondaryText" style={styles.placeholder}>
      {t('screens.services.ezviz.previewUnavailablePlaceholder')}
    </Typography>
  );
  return (
    // Screen readers get the picture as the button, which keeps the bar's own button reachable.
    <Pressable accessible={false} tabIndex={-1} testID="CameraTile" onPress={() => onOpen(false)} style={styles.card}>
      <Pressable role="button" aria-label={name} onPress={() => onOpen(false)} style={styles.picture}>
        {preview ? (
          <ImageWithFallback
            key={preview.time.getTime()}
            source={{ uri: files.address(preview) }}
            fallbackComponent={placeholder}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          placeholder
        )}
      </Pressable>
      <InfoBar name={name} expandId="ExpandCamera" onExpand={() => onOpen(true)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: Metrics.smallMargin,
    borderRadius: Metrics.widgetRoundness,
    overflow: 'hidden',
    boxShadow: '0 2px 4px rgba(0,0,0,0.2), 0 0 1px rgba(0,0,0,0.14)',
  },
  picture: { aspectRatio: 16 / 9, justifyContent: 'center', backgroundColor: Colors.canvas },
  placeholder: { margin: Metrics.baseMargin, textAlign: 'center' },
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.smallMargin,
    paddingLeft: Metrics.baseMargin,
    paddingRight: Metrics.smallMargin,
    backgroundColor: '#fff',
  },
  name: { flex: 1, fontSize: 16 },
});
