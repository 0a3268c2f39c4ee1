/*
 * Shows one month as a grid of selectable days and moves between months by arrow or by swipe. Only
 * the visible month and the slide animation are kept here; the selected day belongs to the parent,
 * which gets each press through `onSelect` and must pass the new `selected` back. Both ways of
 * paging go through `changeMonth`, and the same bounds limit the first month, the paging and the
 * single days.
 */
import { useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/IconButton';
import { moves, moveTo, useAnimatedValue } from '#/components/motion';
import { Typography } from '#/components/Typography';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { NativeThemeIOS } from '#/components/theme/nativeThemeIOS';
import { type dayjs, useTexts } from '#/core/i18n';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useToday } from '#/core/utils/hooks/time';
import { runtime } from '#/platform/runtime';
import { isWithin, nearest, weeksOf } from './days';

type Day = ReturnType<typeof dayjs>;
export type MonthCalendarProps = {
  /**
   * Compared by day only, so its time of day does not matter here.
   */
  selected: Day;
  /** Any day of the month to show first. */
  opensAt?: Day;
  min?: Day;
  max?: Day;
  /**
   * The day is derived from the start of the month, so it does not carry the time of `selected`.
   */
  onSelect: (day: Day) => void;
};

const ios = runtime.os === 'ios';
const accent = ios ? NativeThemeIOS.colors.systemBlue.light : primaryMark;

/** Month grid, paged with arrows or by swiping. */
export function MonthCalendar({ selected, opensAt = selected, min, max, onSelect }: MonthCalendarProps) {
  const t = useTexts();
  const { formatDate } = useFormats();
  const today = useToday();
  const bounds = { min, max };
  // Read only on the first render: later changes of `opensAt` or `selected` do not turn the page.
  // Clamping first keeps the calendar from opening on a month outside the bounds.
  const [month, setMonth] = useState(() => nearest(opensAt, bounds).startOf('month'));
  const slide = useAnimatedValue(0);

  // Compares whole months, so a partly allowed month can be reached. With a `max` of 20 February,
  // January can page on to February, where the days from the 21st are disabled.
  const canPage = (by: number) => isWithin(month.add(by, 'month'), bounds, 'month');
  const changeMonth = (by: number) => {
    // The arrows are disabled at the bounds, but a swipe has no such state and is stopped here.
    if (!canPage(by)) return;
    setMonth(month.add(by, 'month'));
    // The new month starts transparent and 48 to the side it comes from, right for 1 and left for
    // -1, then moves to 0 as it fades in.
    slide.setValue(by);
    moveTo(slide, 0, moves.change).start();
  };
  // Made anew on each render, so its handlers see the current month. It takes over a touch only
  // when the movement is clearly sideways: 30 across and 10 down is a swipe, while 30 across and
  // 20 down is not.
  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => {
      // A drag of 40 or less changes nothing. Dragging to the left, with a negative `dx`, goes to
      // the next month.
      if (Math.abs(dx) > 40) changeMonth(dx < 0 ? 1 : -1);
    },
  });
  const arrow = (by: 1 | -1) => (
    <IconButton.MaterialCommunity
      icon={by > 0 ? 'chevron-right' : 'chevron-left'}
      color={accent}
      accessibilityLabel={by > 0 ? t('next') : t('back')}
      disabled={!canPage(by)}
      onPress={() => changeMonth(by)}
    />
  );

  // The weekday letters are taken from the second week, which is full in every month, while the
  // first may have gaps.
  const weeks = weeksOf(month);
  return (
    <View style={styles.calendar} {...swipe.panHandlers}>
      <View style={styles.head}>
        {arrow(-1)}
        <Typography verbatim role="heading" aria-live="polite" style={styles.month}>
          {formatDate(month, 'MMMM YYYY')}
        </Typography>
        {arrow(1)}
      </View>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.week}>
        {weeks[1]?.map((day) => (
          <Typography verbatim key={day?.day()} style={styles.weekday}>
            {formatDate(day, 'dd').charAt(0).toUpperCase()}
          </Typography>
        ))}
      </View>
      <Animated.View
        role="radiogroup"
        aria-label={formatDate(month, 'MMMM YYYY')}
        style={{
          opacity: slide.interpolate({ inputRange: [-1, 0, 1], outputRange: [0, 1, 0] }),
          transform: [{ translateX: slide.interpolate({ inputRange: [-1, 1], outputRange: [-48, 48] }) }],
        }}
      >
        {/* Always six rows, so that the height does not change between months. */}
        {Array.from({ length: 6 }, (_, row) => (
          <View key={row} style={styles.week}>
            {weeks[row]?.map((day, column) => {
              // An empty cell keeps the days after it under their weekdays.
              if (!day) return <View key={column} style={styles.day} />;
              const isToday = day.isSame(today, 'day');
              const chosen = day.isSame(selected, 'day');
              const disabled = !isWithin(day, bounds);
              // On iOS the chosen day is marked in black, unless it is today, which keeps the
              // accent. The `chosen` text style comes last so that its white wins over the accent
              // colour of today.
              return (
                <Pressable
                  key={day.date()}
                  role="radio"
                  aria-label={formatDate(day, 'dddd LL')}
                  aria-checked={chosen}
                  disabled={disabled}
                  onPress={() => onSelect(day)}
                  style={styles.day}
                >
                  {({ pressed }) => (
                    <View
                      style={[
                        styles.mark,
                        pressed && styles.pressed,
                        chosen && { backgroundColor: ios && !isToday ? '#000' : accent },
                      ]}
                    >
                      <Typography
                        verbatim
                        colorVariant={disabled ? 'hintText' : 'primaryText'}
                        style={[styles.number, isToday && !disabled && { color: accent }, chosen && styles.chosen]}
                      >
                        {String(day.date())}
                      </Typography>
                    </View>
                  )}
                </Pressable>
              );
            })}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * `overflow` clips the grid while it slides. A radius of 18 on a mark of 36 makes it a circle.
 */
const styles = StyleSheet.create({
  calendar: { paddingHorizontal: Metrics.smallMargin, paddingVertical: Metrics.smallMargin, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 4 },
  month: { fontSize: 18, lineHeight: 24, fontWeight: '500' },
  week: { flexDirection: 'row', minHeight: 0 },
  weekday: { flex: 1, fontSize: 10, lineHeight: 20, textAlign: 'center' },
  day: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: 'rgba(0,0,0,0.08)' },
  number: { fontSize: 16, lineHeight: 20 },
  chosen: { color: '#fff', fontWeight: 'bold' },
});
