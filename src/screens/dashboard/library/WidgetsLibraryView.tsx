import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/Checkbox';
import { FullScreen } from '#/components/FullScreen';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { List } from '#/components/List';
import { SaveButton } from '#/components/SaveButton';
import { Typography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import type { Form } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import { useLeaveGuard } from '#/core/navigation/useLeaveGuard';
import { type ErrorSource, useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useStableCallback } from '#/core/utils/hooks/useStableCallback';
import { WidgetType } from '#/homes/locations/widgets';
import type { DashboardWidget } from '#/homes/records';
import { fromRows, toRows } from './rows';
import { useWidgetName } from './useWidgetName';

const texts = 'screens.dashboard.widgetsLibrary';

type ItemProps = {
  item: DashboardWidget;
  dragged: boolean;
  showDivider: boolean;
  onChange: (id: string, visible: boolean) => void;
};

/** Memoized, so that a tick re-renders one row of hundreds. */
const WidgetsLibraryListItem = memo(function WidgetsLibraryListItem({
  item,
  dragged,
  showDivider,
  onChange,
}: ItemProps) {
  const name = useWidgetName(item);
  return (
    <List.Item
      testID={`WidgetsLibraryItem-${item.id}`}
      primaryText={name}
      labelsControl
      draggable
      dragged={dragged}
      showDivider={showDivider}
      supportingVisualComponentContainerStyle={styles.checkbox}
      supportingVisualComponent={
        <Checkbox
          accessibilityLabel={name}
          value={item.visible}
          onPress={(visible) => onChange(item.id, visible)}
          {...(item.type === WidgetType.ALARM && { color: Colors.widgetsLibraryAlarmItemCheckbox })}
        />
      }
      actionComponent={<List.DragHandle label={name} />}
    />
  );
});

type ViewProps = { form: Form<{ widgets: DashboardWidget[] }>; errors: ErrorSource; tabs?: ReactNode };

/** The editor of one widget list: which entries show, on which page, in which order. */
export function WidgetsLibraryView({ form, errors, tabs }: ViewProps) {
  const t = useTexts();
  const snackbar = useSnackbar([errors]);
  useLeaveGuard(form.dirty);
  const { widgets } = form.values;
  const rows = toRows(widgets);
  const setVisible = useStableCallback((id: string, visible: boolean) =>
    form.setValues({ widgets: widgets.map((widget) => (widget.id === id ? { ...widget, visible } : widget)) }),
  );

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(`${texts}.title`)} tabs={tabs} />
      <View style={styles.information}>
        <FontelloIcon name="information" size={Metrics.icons.small} color={Colors.primaryIcon} />
        <Typography colorVariant="secondaryText" style={styles.informationText}>
          {t(`${texts}.informationText`)}
        </Typography>
      </View>
      <View style={styles.list}>
        <List.Draggable
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item: { page, widget }, index, dragged }) =>
            widget ? (
              <WidgetsLibraryListItem
                item={widget}
                dragged={dragged}
                showDivider={rows[index + 1]?.widget !== undefined}
                onChange={setVisible}
              />
            ) : (
              <Typography role="heading" style={styles.page}>
                {t(`${texts}.dashboard`, { number: page + 1 })}
              </Typography>
            )
          }
          // Nothing can stand above the first page's header.
          onDragEnd={({ data, to }) => to > 0 && form.setValues({ widgets: fromRows(data) })}
        />
      </View>
      <FullScreen.Footer>
        <SaveButton form={form} />
      </FullScreen.Footer>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  information: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin, padding: Metrics.baseMargin },
  informationText: { flex: 1, fontSize: 12, lineHeight: 16 },
  list: { flex: 1 },
  page: {
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '500',
    paddingHorizontal: Metrics.baseMargin,
    paddingVertical: Metrics.halfLargeMargin,
    backgroundColor: Colors.canvas,
  },
  checkbox: { marginVertical: 0, marginLeft: Metrics.smallMargin },
});
