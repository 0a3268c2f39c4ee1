/*
 * Renders one row of the timeline: a dot with a connecting line at the left, and the message,
 * time, details, error and custom content at the right. The row draws only the line down to the
 * next dot, so a list has to set `last` on its final row. The geometry constants and the styles
 * depend on each other, since the line of one row ends behind the dot of the next.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { Typography, type TypographyProps } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { withAlpha } from '#/components/theme/contrast';
import { secondaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { spokenName } from '#/core/utils/spokenName';

const CIRCLE_SIZE = 12;
/**
 * Leaves a gap of (12 - 8) / 2 = 2 around the coloured point, as wide as the border of the empty
 * ring.
 */
const POINT_SIZE = 8;
const LINE_WIDTH = 2;
const PRIMARY_TEXT_FONT_SIZE = 12;
const PRIMARY_TEXT_LINE_HEIGHT = 16;
/**
 * Centres the dot on the first line of text: (16 - 12) / 2 = 2. Change it along with the line
 * height or the circle.
 */
const BORDER_ITEM_OFFSET = 2;

export type TimelineEntry = {
  /** Unique in its list. */
  id: string | number;
  message?: string;
  /**
   * Without it no time is shown. The check is against undefined, so a timestamp of 0 still counts
   * as a time.
   */
  timestamp?: Date | string | number;
  /** Fills the dot; without one it is a ring. */
  color?: string;
  lineColor?: string;
  /** User, device and room names, rendered verbatim. */
  details?: string;
  /** Already translated. */
  error?: string;
  /**
   * Shows the options button and stops the row from being a single element for screen readers. A
   * new function on each render defeats the memoization of the row.
   */
  onOptionsPress?: () => void;
  /**
   * Placed below the details and the error. Affects screen readers and memoization in the same way
   * as a handler.
   */
  children?: ReactNode;
};
/**
 * The list uses `id` as the key and does not pass it to the row.
 */
export type EventsTimelineItemProps = Omit<TimelineEntry, 'id'> & {
  /** Omits the line to the next item. */
  last?: boolean;
  /** Colour of the surface behind the list. */
  backgroundColor?: string;
};

export const ListItemDetailsText = ({ style, ...rest }: TypographyProps) => (
  <Typography colorVariant="secondaryText" {...rest} style={[styles.details, style]} />
);

/**
 * Filled with the surface colour even as a ring, because it is drawn over the line, which would
 * otherwise show through.
 */
const Dot = ({ color, backgroundColor }: { color?: string; backgroundColor: string }) => (
  <View style={[styles.dot, { backgroundColor }, !color && styles.ring]}>
    {color && <View style={[styles.point, { backgroundColor: color }]} />}
  </View>
);

const ErrorCard = ({ children }: { children: string }) => (
  <View style={styles.card}>
    <MaterialCommunityIcons aria-hidden name="alert" size={16} color={Colors.error} />
    <Typography style={styles.error}>{children}</Typography>
  </View>
);

/** One event of the timeline. Memoized, since lists hold hundreds. */
export const EventsTimelineItem = memo(function EventsTimelineItem({
  message,
  timestamp,
  color,
  lineColor = secondaryMark,
  details,
  error,
  onOptionsPress,
  children,
  last = false,
  backgroundColor = '#fff',
}: EventsTimelineItemProps) {
  const t = useTexts();
  const { formatDateRelative } = useFormats();
  // The details text is rendered even when only the options button is there, since its flex pushes
  // the button to the right edge.
  return (
    <View style={[styles.row, !last && styles.connected]}>
      <View style={styles.dotColumn}>
        {!last && <View style={[styles.line, { backgroundColor: lineColor }]} />}
        <Dot color={color} backgroundColor={backgroundColor} />
      </View>
      {/* One element for screen readers, unless it contains controls. */}
      <View accessible={!onOptionsPress && !children} style={styles.content}>
        <View style={styles.between}>
          <Typography verbatim style={[styles.primary, styles.grows]}>
            {message}
          </Typography>
          {timestamp !== undefined && (
            <Typography colorVariant="secondaryText" style={[styles.primary, styles.time]}>
              {formatDateRelative(timestamp)}
            </Typography>
          )}
        </View>
        {(details || onOptionsPress) && (
          <View style={styles.between}>
            <ListItemDetailsText verbatim style={styles.grows}>
              {details?.trim()}
            </ListItemDetailsText>
            {onOptionsPress && (
              <IconButton.MaterialCommunity
                icon="dots-vertical"
                size={22}
                color={Colors.primaryIcon}
                accessibilityLabel={spokenName(t('accessibility.options'), message)}
                onPress={onOptionsPress}
                style={styles.options}
              />
            )}
          </View>
        )}
        {error && <ErrorCard>{error}</ErrorCard>}
        {children}
      </View>
    </View>
  );
});

/**
 * The line starts 6 below the top of its column, behind its own dot, and (12 - 2) / 2 = 5 from the
 * left, so it runs through the middle of the circle. At the bottom it crosses the gap of
 * `baseMargin` and goes 6 into the next row, where the dot covers 2 to 14.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  connected: { paddingBottom: Metrics.baseMargin },
  dotColumn: { width: CIRCLE_SIZE, marginRight: Metrics.baseMargin, paddingTop: BORDER_ITEM_OFFSET },
  // Extends to the centre of the next dot, which covers the line's end.
  line: {
    position: 'absolute',
    top: CIRCLE_SIZE / 2,
    bottom: -(Metrics.baseMargin + CIRCLE_SIZE / 2),
    left: (CIRCLE_SIZE - LINE_WIDTH) / 2,
    width: LINE_WIDTH,
  },
  dot: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { borderWidth: 2, borderColor: secondaryMark },
  point: { width: POINT_SIZE, height: POINT_SIZE, borderRadius: POINT_SIZE / 2 },
  content: { flex: 1 },
  between: { flexDirection: 'row' },
  grows: { flex: 1 },
  primary: { fontSize: PRIMARY_TEXT_FONT_SIZE, lineHeight: PRIMARY_TEXT_LINE_HEIGHT },
  time: { marginLeft: Metrics.baseMargin, textAlign: 'right' },
  // Aligns the glyph with the time; negative margins keep the touch area out of the layout.
  options: { alignSelf: 'flex-end', marginRight: -14, marginTop: -4, marginBottom: -8 },
  details: { fontSize: 10, lineHeight: 14 },
  card: {
    flexDirection: 'row',
    marginTop: Metrics.smallMargin,
    padding: Metrics.smallMargin,
    borderRadius: Metrics.roundness,
    backgroundColor: withAlpha(Colors.error, 0.07),
  },
  error: {
    flex: 1,
    marginLeft: Metrics.baseMargin,
    fontSize: PRIMARY_TEXT_FONT_SIZE,
    lineHeight: PRIMARY_TEXT_LINE_HEIGHT,
    color: Colors.error,
  },
});
